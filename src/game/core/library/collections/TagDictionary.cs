using System.Diagnostics.CodeAnalysis;

namespace Brumwick.TagDictionary;

/// <summary>Files each value under every tag that it reports, over a fixed set of tags.</summary>
public sealed class TagDictionary<TKey, TValue> where TKey : notnull where TValue : ITagDic<TKey>
{
    private readonly Dictionary<TKey, List<TValue>> dic;

    public TagDictionary(TKey[] keys) : this(null, keys) { }

    public TagDictionary(IEqualityComparer<TKey>? comparer, TKey[] keys)
    {
        dic = new(comparer);
        GenerateKey_Func(keys);
    }

    /// <summary>Starts again with an empty list for each of these tags.</summary>
    public void GenerateKey_Func(TKey[] keys)
    {
        dic.Clear();
        foreach (var key in keys)
            dic.Add_Func(key, []);
    }

    public void Add_Func(TValue value)
    {
        foreach (var key in value.GetTagKey_Func())
            dic.GetValue_Func(key)?.AddNewItem_Func(value);
    }

    public void Remove_Func(TValue value)
    {
        foreach (var key in value.GetTagKey_Func())
            dic.GetValue_Func(key)?.Remove_Func(value);
    }

    /// <summary>Hands out the dictionary's own list, not a copy.</summary>
    public bool TryGetListValue_Func(TKey key, [NotNullWhen(true)] out List<TValue>? list) => dic.TryGetValue(key, out list);

    public bool IsEmpty_Func() => dic.Values.All(static list => list.Count == 0);
}
