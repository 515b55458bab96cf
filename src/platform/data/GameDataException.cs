namespace Driftward.Platform;

/// <summary>The game-data resource is missing or damaged.</summary>
public sealed class GameDataException(string message, Exception? cause = null) : StartupException(message, cause)
{
    /// <summary>The key of the damaged row, when it is a row's fault.</summary>
    public string? Row { get; init; }
}
