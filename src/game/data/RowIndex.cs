namespace Driftward.Game;

/// <summary>How the sections index their rows.</summary>
internal static class RowIndex
{
    /// <summary>The first row of a key wins.</summary>
    public static Dictionary<TKey, T> IndexBy<TKey, T>(this IEnumerable<T> rows, Func<T, TKey> keyOf) where TKey : notnull =>
        rows.DistinctBy(keyOf).ToDictionary(keyOf);

    public static Dictionary<string, T> ByKey<T>(string schema, Func<string, T> build) where T : DataRow =>
        GameData.Rows(schema, build).IndexBy(row => row.key);

    /// <summary>Each list keeps the order of the rows.</summary>
    public static Dictionary<TKey, List<T>> ListsBy<TKey, T>(this IEnumerable<T> rows, Func<T, TKey> keyOf) where TKey : notnull =>
        rows.GroupBy(keyOf).ToDictionary(group => group.Key, group => group.ToList());

    /// <summary>For keys that the content check or the loading of a save has vouched for. Any other is logged, and throws.</summary>
    public static T Required<TKey, T>(this Dictionary<TKey, T> index, TKey key) where TKey : notnull where T : class =>
        index.GetValue_Func(key) ?? throw new KeyNotFoundException($"The game data has no {typeof(T).Name} for {key}.");

    /// <summary>The authored content that a row cannot be built without.</summary>
    public static T ContentFor<TKey, T>(this Dictionary<TKey, T> content, TKey type, string rowKey) where TKey : notnull =>
        content.TryGetValue(type, out var found) ? found : throw new GameDataException($"The row '{rowKey}' has no content for {type}.") { Row = rowKey };
}
