namespace Driftward.Game;

/// <summary>Where an entry's monster comes to stand.</summary>
public sealed record SpawnData_Where(Node spawnPosTrf);
