namespace Driftward.Game;

/// <summary>Tried on entering a stage.</summary>
public sealed class EquipOptionPartData_Begin_EnterStage()
    : EquipOptionPartData_Begin(PoolingType.SkillData_Begin_EnterStage, BeginType.EnterStage);
