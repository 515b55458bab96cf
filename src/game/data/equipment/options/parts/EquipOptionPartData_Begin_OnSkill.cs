namespace Driftward.Game;

/// <summary>Tried whenever the wearer uses a skill.</summary>
public sealed class EquipOptionPartData_Begin_OnSkill()
    : EquipOptionPartData_Begin(PoolingType.SkillData_Begin_OnSkill, BeginType.None);
