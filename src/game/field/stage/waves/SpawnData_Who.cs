namespace Driftward.Game;

/// <summary>Which monster an entry brings. The world None stands for the field's own.</summary>
public sealed record SpawnData_Who(MonsterGroup monsterGroup, MonsterGrade monsterGrade, WorldType worldType = WorldType.None);
