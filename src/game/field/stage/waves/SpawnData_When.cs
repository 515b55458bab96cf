namespace Driftward.Game;

/// <summary>How many seconds after the start of its group an entry begins.</summary>
public sealed record SpawnData_When(float spawnDelay);
