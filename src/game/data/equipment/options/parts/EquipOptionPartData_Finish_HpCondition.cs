namespace Driftward.Game;

/// <summary>The stat change ends by the wearer's share of HP.</summary>
public sealed class EquipOptionPartData_Finish_HpCondition()
    : EquipOptionPartData_FinishContainData(PoolingType.SD_F_A_FinishCondition_HpCondition, FinishType.None);
