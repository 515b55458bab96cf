namespace Driftward.Platform;

/// <summary>Why a purchase did not go through.</summary>
public enum PurchaseFailure
{
    Unknown,
    PurchasingUnavailable,
    ExistingPurchasePending,
    ProductUnavailable,
    UserCancelled,
    PaymentDeclined,
    DuplicateTransaction,
}

/// <summary>Receives the store's answers.</summary>
public interface IStoreListener
{
    void OnInitialized(IReadOnlyList<StoreProduct> catalogue);

    void OnInitializeFailed(string reason);

    void ProcessPurchase(StoreProduct product);

    void OnPurchaseFailed(StoreProduct? product, PurchaseFailure reason);
}
