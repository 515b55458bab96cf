namespace Driftward.Platform;

/// <summary>How long a bought product lasts.</summary>
public enum ProductType { Consumable }

/// <summary>A product as the game registers it.</summary>
/// <param name="StoreIds">Its identifier in each store, by the store's name.</param>
/// <param name="ListPrice">Dollars, for a store that keeps no price list of its own.</param>
public sealed record ProductDefinition(string Id, ProductType Type, IReadOnlyDictionary<string, string> StoreIds, decimal ListPrice);
