namespace Orvane.PoolingSystem;

/// <summary>One pool for each key. Asking with a key that has none, or for the wrong component type, does nothing.</summary>
public sealed class PoolingSystemManager<TKey>(Node mainPoolGroupTrf, IEqualityComparer<TKey>? comparer = null) where TKey : notnull
{
    public const string PrefixWord = "(PoolerGroup) ";

    private readonly Dictionary<TKey, PoolingContainer> poolingContainerDic = new(comparer);

    /// <inheritdoc cref="PoolingContainer.Lent"/>
    public IEnumerable<(IPooler Pooled, double Since)> Lent => poolingContainerDic.Values.SelectMany(pool => pool.Lent);

    /// <returns>False when the key has a pool already, which stays as it is.</returns>
    public bool TryGeneratePool<T>(
        TKey poolingKey, Func<Node> basePoolerObj, int loadCount, bool isSetParent = true, Node? poolGroupTrf = null)
        where T : class, IPooler
    {
        if (IsGeneratedPool(poolingKey))
            return false;

        poolGroupTrf ??= mainPoolGroupTrf.AddChild(PrefixWord);
        poolingContainerDic.Add(poolingKey, new PoolingContainer<T>(poolGroupTrf, basePoolerObj, loadCount, isSetParent));
        return true;
    }

    public void GeneratePool<T>(
        TKey poolingKey, Func<Node> basePoolerObj, int loadCount, bool isSetParent = true, Node? poolGroupTrf = null)
        where T : class, IPooler => TryGeneratePool<T>(poolingKey, basePoolerObj, loadCount, isSetParent, poolGroupTrf);

    public bool TryDestroyPool(TKey poolingKey)
    {
        if (!poolingContainerDic.Remove(poolingKey, out var pool))
            return false;

        pool.Dispose();
        return true;
    }

    public void DestroyPool(TKey poolingKey) => TryDestroyPool(poolingKey);

    public T? Spawn<T>(TKey poolingKey) where T : class => Find(poolingKey)?.SpawnAs<T>();

    /// <param name="isSetParent">Whether the object goes back under the pool's group; the pool decides when this is not given.</param>
    public void Despawn<T>(TKey poolingKey, T returnComponent, bool? isSetParent = null) where T : class =>
        Find(poolingKey)?.TakeBack(returnComponent, isSetParent);

    /// <summary>How many objects are idle; -1 when the key has no pool.</summary>
    public int GetLoadedCount(TKey poolingKey) => Find(poolingKey)?.LoadedPoolerNum ?? -1;

    public bool IsGeneratedPool(TKey poolingKey) => poolingContainerDic.ContainsKey(poolingKey);

    public bool IsGeneratedPool<T>(TKey poolingKey) where T : class, IPooler => Find(poolingKey) is PoolingContainer<T>;

    private PoolingContainer? Find(TKey poolingKey) => poolingContainerDic.GetValueOrDefault(poolingKey);
}
