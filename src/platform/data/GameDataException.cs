namespace Driftward.Platform;

/// <summary>The game-data resource is missing or damaged.</summary>
public sealed class GameDataException(string message, Exception? cause = null) : StartupException(message, cause);
