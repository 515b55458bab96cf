namespace Driftward.Game;

/// <summary>For indexes whose lists and events come into being on first use.</summary>
internal static class Grouping
{
    public static TValue GetOrNew<TKey, TValue>(this Dictionary<TKey, TValue> index, TKey key)
        where TKey : notnull where TValue : new() => index.TryGetValue(key, out var value) ? value : index[key] = new TValue();
}
