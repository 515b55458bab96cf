namespace Driftward.Game;

/// <summary>The monster appears in its warning circle.</summary>
public sealed record SpawnData_How_StandOnGround(float spawnTime, float warningRadius = .5f) : SpawnData_How(spawnTime, warningRadius)
{
    public override HowType GetHowType => HowType.StandOnGround;
}
