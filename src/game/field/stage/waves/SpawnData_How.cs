namespace Driftward.Game;

/// <summary>A way of arriving. It takes <paramref name="spawnTime"/> seconds, under a warning circle.</summary>
public abstract record SpawnData_How(float spawnTime, float warningRadius)
{
    public enum HowType { None = 0, StandOnGround = 1, Jump = 2 }

    public abstract HowType GetHowType { get; }
}
