namespace Driftward.Platform;

/// <summary>The social service's app events.</summary>
public interface ISocial
{
    bool IsInitialized { get; }

    /// <summary>Calls <paramref name="done"/> whether it succeeded or not.</summary>
    void Initialize(Action done);

    /// <summary>Reports that the game has been opened or returned to.</summary>
    void ActivateApp();

    void LogEvent(string name);

    void LogPurchase(float amount, string currencyCode, IReadOnlyDictionary<string, string> parameters);
}
