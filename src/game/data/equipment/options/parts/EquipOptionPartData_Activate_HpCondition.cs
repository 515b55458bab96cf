namespace Driftward.Game;

/// <summary>Passes by the wearer's share of HP.</summary>
public sealed class EquipOptionPartData_Activate_HpCondition()
    : EquipOptionPartData_ActivateContainData(PoolingType.SkillData_Activate_HpCondition, ActivateType.None);
