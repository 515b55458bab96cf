namespace Driftward.Platform;

/// <summary>The time as a server gives it. Safe to read from the main thread while a request is under way.</summary>
public interface INetworkTime
{
    /// <summary>The first requests have been neither answered nor given up yet.</summary>
    bool IsUndecided { get; }

    /// <summary>The requests have failed, and none has been answered since.</summary>
    bool HasFailed { get; }

    /// <summary>The last answer plus the time gone by since; the device's time until there is an answer.</summary>
    DateTimeOffset UtcNow { get; }

    /// <summary>Starts asking. Does nothing while a request is under way.</summary>
    void Restart();
}
