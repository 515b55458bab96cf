namespace Driftward.Game;

/// <summary>Tried on entering a field.</summary>
public sealed class EquipOptionPartData_Begin_OnFieldEvent()
    : EquipOptionPartData_Begin(PoolingType.SkillData_Begin_OnFieldEvent, BeginType.OnFieldEvent);
