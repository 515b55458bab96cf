namespace Driftward.Game;

/// <summary>Tried whenever the wearer begins an attack.</summary>
public sealed class EquipOptionPartData_Begin_OnAttack()
    : EquipOptionPartData_Begin(PoolingType.SkillData_Begin_OnAttack, BeginType.OnAttack);
