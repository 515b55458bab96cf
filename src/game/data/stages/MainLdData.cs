namespace Driftward.Game;

/// <summary>One field of a stage: the pool keys of its spawn plan and its view.</summary>
public sealed record MainLdData(StageFieldType stageType, string monsterLDkey, string viewKey);
