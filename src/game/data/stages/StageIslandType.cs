namespace Driftward.Game;

/// <summary>The island that stands for a stage on the stage map.</summary>
public enum StageIslandType
{
    None = 0,
    NormalA = 1,
    NormalB = 2,
    WorldBoss = 3,
}
