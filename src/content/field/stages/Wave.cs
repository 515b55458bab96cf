namespace Driftward.Content;

/// <summary>
/// Monsters that come together. They follow the wave before them when that is beaten, or after their patience in seconds.
/// </summary>
public sealed record Wave(params Arrival[] Arrivals)
{
    private const float Stagger = .2f;

    public float Patience { get; init; } = 12;

    /// <summary>The wave keeps to its time even when the one before it is beaten sooner.</summary>
    public bool IsTimed { get; init; }

    /// <summary>Builds a chain of groups, each the child of the one before. The first comes while the party is still on its way.</summary>
    public static Node Plan(string name, Wave[] waves) => Group(new Node($"Plan_{name}"), waves, delay: 1.2f).Node;

    private static MonsterLevelDesign_Script Group(Node node, Wave[] waves, float delay) => node.Add(new MonsterLevelDesign_Script
    {
        groupDelay = delay,
        spawnDataList = [.. waves[0].Arrivals.Select((arrival, i) => Entry(node, arrival, i * Stagger))],
        nextSpawnDataGroupArr = waves is [_, var next, ..] ? [Group(node.AddChild("Wave"), waves[1..], next.Patience)] : [],
        isUseWaveSystem = waves is [_, { IsTimed: false }, ..],
    });

    private static MonsterLevelDesign_Script.SpawnData Entry(Node group, Arrival arrival, float delay)
    {
        float radius = arrival.Grade == MonsterGrade.Normal ? .6f : .9f;
        return new(
            new SpawnData_Who(arrival.Group, arrival.Grade, arrival.World),
            new SpawnData_When(delay),
            new SpawnData_Where(group.AddChild("Spot", arrival.Spot.X, arrival.Spot.Y)),
            arrival.LeapsFrom is { } start
                ? new SpawnData_How_Jump(group.AddChild("Start", start.X, start.Y), jumpHeight: 2.2f, spawnTime: .9f, radius)
                : new SpawnData_How_StandOnGround(spawnTime: .8f, radius),
            arrival.Prey is { } prey ? new SpawnData_Target(prey) : null);
    }
}
