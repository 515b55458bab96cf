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

    /// <summary>The authored content that a row cannot be built without.</summary>
    public static T ContentFor<TKey, T>(this Dictionary<TKey, T> content, TKey type, string rowKey) where TKey : notnull =>
        content.TryGetValue(type, out var found) ? found : throw new GameDataException($"The row '{rowKey}' has no content for {type}.");
}
