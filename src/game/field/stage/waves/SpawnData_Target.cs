namespace Driftward.Game;

/// <summary>Which hero an entry's monster attacks first.</summary>
public sealed record SpawnData_Target(SkillData_FocusTarget_Character.TargetConditionType targetConditionType);
