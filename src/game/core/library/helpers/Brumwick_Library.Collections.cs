using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

/// <summary>
/// The house helpers. Those for collections never throw on a duplicate or a missing key: they log it and carry on.
/// </summary>
public static partial class Brumwick_Library
{
    /// <summary>Appends the item, with a warning when it is in the list already.</summary>
    public static void AddNewItem_Func<T>(this List<T> list, T item) => list.InsertNewItem_Func(list.Count, item);

    public static void AddNewItem_Func<T>(this List<T> list, IReadOnlyList<T> items)
    {
        for (int i = 0, count = items.Count; i < count; i++)
            list.AddNewItem_Func(items[i]);
    }

    /// <returns>Whether the item was in the list already; it is inserted either way.</returns>
    public static bool InsertNewItem_Func<T>(this List<T> list, int index, T item)
    {
        var isDuplicate = list.Contains(item);
        if (isDuplicate)
            Log.Warning($"이미 삽입되어 있는 Item을 중복해서 삽입하였습니다. : {item}");

        list.Insert(index, item);
        return isDuplicate;
    }

    public static void Add_Func<T>(this List<T> list, IEnumerable<T> items) => list.AddRange(items);

    public static void Remove_Func<T>(this List<T> list, T item) => list.Remove(item);

    /// <summary>Does nothing when either index is out of range.</summary>
    public static void Swap_Func<T>(this IList<T> items, int index1, int index2)
    {
        if ((uint)index1 < items.Count && (uint)index2 < items.Count)
            (items[index1], items[index2]) = (items[index2], items[index1]);
    }

    public static T? GetItem_Func<T>(this T[] array, int index) => index < array.Length ? array[index] : default;

    public static T GetLastItem_Func<T>(this T[] array) => array[^1];

    public static T? GetLastItem_Func<T>(this List<T> list) => list.Count > 0 ? list[^1] : default;

    public static T GetHalfItem_Func<T>(this List<T> list) => list[list.Count / 2];

    public static T GetTakeItem_Func<T>(this List<T> list, int index = 0)
    {
        var item = list[index];
        list.RemoveAt(index);
        return item;
    }

    /// <summary>Searches by identity; -1 when absent.</summary>
    public static int GetIndex_Func<T>(this T[] array, T target, bool isSearchAscending = true) where T : class?
    {
        for (var i = 0; i < array.Length; i++)
        {
            var index = isSearchAscending ? i : array.Length - 1 - i;
            if (ReferenceEquals(array[index], target))
                return index;
        }

        return -1;
    }

    /// <summary>A key that is present keeps its first value.</summary>
    public static void Add_Func<TKey, TValue>(this Dictionary<TKey, TValue> dic, TKey key, TValue value) where TKey : notnull =>
        dic.TryAdd(key, value);

    public static void Remove_Func<TKey, TValue>(this Dictionary<TKey, TValue> dic, TKey key) where TKey : notnull => dic.Remove(key);

    public static bool TryRemove_Func<TKey, TValue>(this Dictionary<TKey, TValue> dic, TKey key, [MaybeNullWhen(false)] out TValue value)
        where TKey : notnull => dic.Remove(key, out value);

    /// <summary>A missing key logs an error and gives the default value.</summary>
    public static TValue? GetValue_Func<TKey, TValue>(this Dictionary<TKey, TValue> dic, TKey key) where TKey : notnull
    {
        if (!dic.TryGetValue(key, out var value))
            Log.Error($"Key 없음 : {key}");
        return value;
    }

    public static TValue?[] GetValue_Func<TKey, TValue>(this Dictionary<TKey, TValue> dic, TKey[] keys) where TKey : notnull =>
        Array.ConvertAll(keys, key => dic.GetValue_Func(key));

    public static TValue[] GetValue_Func<TKey, TValue>(this Dictionary<TKey, TValue> dic) where TKey : notnull => [.. dic.Values];

    /// <summary>Calls back once for every value that is not null.</summary>
    public static void GetValue_Func<TKey, TValue>(this Dictionary<TKey, TValue> dic, Action<TValue> callback) where TKey : notnull
    {
        foreach (var value in dic.Values)
        {
            if (value is not null)
                callback(value);
        }
    }

    public static TKey[] GetKeys_Func<TKey, TValue>(this Dictionary<TKey, TValue> dic) where TKey : notnull => [.. dic.Keys];

    /// <returns>The value that was replaced.</returns>
    public static TValue? ReplaceValue_Func<TKey, TValue>(this Dictionary<TKey, TValue> dic, TKey key, TValue value) where TKey : notnull
    {
        var oldValue = dic.GetValue_Func(key);
        dic[key] = value;
        return oldValue;
    }

    public static void SetClearToValue_Func<TKey, TValue>(this Dictionary<TKey, TValue[]> dic, TValue value) where TKey : notnull
    {
        foreach (var array in dic.Values)
            Array.Fill(array, value);
    }

    public static Dictionary<TKey, TValue> SetInstance_NoGC_EnumKey_Func<TKey, TValue>(IEqualityComparer<TKey> comparer)
        where TKey : struct, Enum => new(comparer);

    public static bool HasItem_Func<T>(this Queue<T> queue) => queue.Count > 0;

    public static bool TryDequeue_Func<T>(this Queue<T> queue, [MaybeNullWhen(false)] out T item) => queue.TryDequeue(out item);

    /// <summary>Draws from [startIndex, endIndex), -1 standing for the array's end. An empty array gives the default value.</summary>
    public static T GetRandItem_Func<T>(this T[]? array, int startIndex = 0, int endIndex = -1) =>
        array.GetRandItem_Func(out _, startIndex, endIndex);

    public static T GetRandItem_Func<T>(this T[]? array, out int index, int startIndex = 0, int endIndex = -1)
    {
        index = array is { Length: > 1 } ? Random_C.Random_Func(startIndex, endIndex == -1 ? array.Length : endIndex) : 0;
        return array is { Length: > 0 } ? array[index] : default!;
    }

    /// <summary>A null or empty list gives the default value.</summary>
    public static T GetRandItem_Func<T>(this List<T>? list) =>
        list is { Count: > 0 } ? list[Random_C.Random_Func(0, list.Count)] : default!;

    /// <summary>Picks distinct elements and leaves the array shuffled; null when it holds too few.</summary>
    public static T[]? GetRandomPick_Func<T>(this T[] array, int pickNum)
    {
        if (array.Length < pickNum)
        {
            LogPickTooLarge(pickNum, array.Length);
            return null;
        }

        var picked = new T[pickNum];
        array.GetRandomPickNonAlloc_Func(pickNum, picked);
        return picked;
    }

    /// <summary>Picks distinct elements and leaves the list as it is; null when it holds too few.</summary>
    public static T[]? GetRandomPick_Func<T>(this List<T> list, int pickNum) => list.ToArray().GetRandomPick_Func(pickNum);

    public static void GetRandomPickNonAlloc_Func<T>(this T[] array, int pickNum, T[] picked)
    {
        if (picked.Length < pickNum)
        {
            LogPickTooLarge(pickNum, array.Length);
            return;
        }

        for (var i = 0; i < pickNum; i++)
        {
            var drawn = Random_C.Random_Func(0, array.Length - i);
            picked[i] = array[drawn];
            array.Swap_Func(drawn, array.Length - 1 - i);
        }
    }

    private static void LogPickTooLarge(int pickNum, int length)
    {
        Log.Error($"_pickNum : {pickNum}");
        Log.Error($"_arr.Length : {length}");
    }
}
