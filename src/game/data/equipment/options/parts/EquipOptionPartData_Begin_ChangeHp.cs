namespace Driftward.Game;

/// <summary>Tried whenever the wearer's HP changes.</summary>
public sealed class EquipOptionPartData_Begin_ChangeHp()
    : EquipOptionPartData_Begin(PoolingType.SkillData_Begin_ChangeHp, BeginType.None);
