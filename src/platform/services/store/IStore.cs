namespace Driftward.Platform;

/// <summary>The in-app purchase service. It answers through its listener, on the main thread, at any later time or never.</summary>
public interface IStore
{
    /// <summary>The store's own dialog is open, so it is the player who is taking time.</summary>
    bool IsAskingPlayer { get; }

    void Initialize(IReadOnlyList<ProductDefinition> products, IStoreListener listener);

    void Purchase(string productId);

    /// <summary>Tells the store that a delivered purchase has been dealt with and must not be delivered again.</summary>
    void Finish(StoreProduct product);

    /// <summary>Delivers earlier purchases to the listener again, then calls <paramref name="done"/>.</summary>
    void Restore(Action done);
}
