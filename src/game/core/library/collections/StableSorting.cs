namespace Driftward.Game;

/// <summary>Sorting that leaves equal entries in their order, so that they do not swap places on screen.</summary>
internal static class StableSorting
{
    public static void SortStably<T>(this List<T> list, IComparer<T> comparer)
    {
        T[] sorted = [.. list.Order(comparer)];
        list.Clear();
        list.AddRange(sorted);
    }
}
