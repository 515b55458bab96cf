namespace Driftward.Platform;

/// <summary>A product as the store offers it, priced in the player's currency.</summary>
public sealed record StoreProduct(
    string Id, ProductType Type, decimal Price, string CurrencyCode, string PriceText, bool IsAvailable = true);
