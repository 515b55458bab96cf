namespace Driftward.Tests;

/// <summary>Writes out what a look-up answers, so that one line of a test holds its whole table.</summary>
internal static class Listing
{
    /// <summary>The answers for all values but None, in ascending order; a dash stands for null.</summary>
    public static string Each<T>(Func<T, object?> lookUp) where T : struct, Enum => Each(Every.Value<T>(), lookUp);

    public static string Each<T>(IEnumerable<T> values, Func<T, object?> lookUp) =>
        string.Join(' ', values.Select(value => lookUp(value) ?? "-"));

    public static string Items(IEnumerable<DataBase_Manager.Item.BaseItemData> items) =>
        Each(items, item => $"{item.itemType}:{item.quantity}");

    /// <summary>Each outcome of a random draw with its share, over so many draws that whole percentages come out exact.</summary>
    public static string Percentages<T>(Func<T> draw) where T : notnull
    {
        const int draws = 300_000;
        var counts = Enumerable.Range(0, draws).CountBy(_ => draw());
        return Each(counts.OrderBy(count => count.Key), count => $"{count.Key}:{100.0 * count.Value / draws:0}");
    }
}
