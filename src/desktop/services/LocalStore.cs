/*
 * Acts out purchases for a listener. Initialize has to come first, since it sets both the
 * catalogue and the listener that hears each outcome. Purchase then asks the player through the
 * presenter, and the answer comes back as ProcessPurchase or OnPurchaseFailed. Finish records what
 * a later Restore hands to the listener again.
 */
namespace Driftward.Desktop;

/// <summary>A store that charges nothing: a purchase succeeds when the player confirms its dialog.</summary>
public sealed class LocalStore : IStore
{
    private const string Currency = "USD";

    private readonly List<StoreProduct> purchased = [];
    private StoreProduct[] catalogue = [];
    private IStoreListener listener = null!;

    public bool IsAskingPlayer { get; private set; }

    public void Initialize(IReadOnlyList<ProductDefinition> products, IStoreListener listener)
    {
        this.listener = listener;
        catalogue = [.. products.Select(Offer)];
        listener.OnInitialized(catalogue);
    }

    public void Purchase(string productId)
    {
        // Looked up first, so an unknown id gives ProductUnavailable even while a dialog is open.
        var product = Array.Find(catalogue, offered => offered.Id == productId);
        if (product is null)
            listener.OnPurchaseFailed(null, PurchaseFailure.ProductUnavailable);
        else if (IsAskingPlayer)
            listener.OnPurchaseFailed(product, PurchaseFailure.ExistingPurchasePending);
        else if (Services.Presenter is { } presenter)
            Ask(presenter, product);
        else
            listener.OnPurchaseFailed(product, PurchaseFailure.PurchasingUnavailable);
    }

    public void Finish(StoreProduct product)
    {
        if (!purchased.Contains(product))
            purchased.Add(product);
    }

    /// <summary>Every product is consumable, so only this run's purchases are remembered.</summary>
    public void Restore(Action done)
    {
        // Walks a copy, because ProcessPurchase may lead to Finish, which can add to the list.
        foreach (var product in purchased.ToArray())
            listener.ProcessPurchase(product);
        done();
    }

    // Written like the price before a discount, which stands beside it.
    private static StoreProduct Offer(ProductDefinition product) =>
        new(product.Id, product.Type, product.ListPrice, Currency, string.Create(Locale.Numbers, $"{product.ListPrice:F2} {Currency}"));

    private void Ask(IStandInPresenter presenter, StoreProduct product)
    {
        // Set before asking, so that an answer given within the call itself still counts.
        IsAskingPlayer = true;
        presenter.AskToPurchase(product, isConfirmed =>
        {
            // Drops an answer that comes when no question is open, such as a repeated one.
            if (!IsAskingPlayer)
                return;

            // Cleared before the listener hears, so that its callback may start another purchase.
            IsAskingPlayer = false;
            if (isConfirmed)
                listener.ProcessPurchase(product);
            else
                listener.OnPurchaseFailed(product, PurchaseFailure.UserCancelled);
        });
    }
}
