namespace Driftward.Game;

/// <summary>The pools as fields and fights use them: neither can go on without what it asks for.</summary>
internal static class FieldPool
{
    public static T Take<T>(PoolingType key) where T : class => PoolingSystem_Manager.Instance.Spawn_Func<T>(key) ?? throw Missing<T>(key);

    public static T Take<T>(string key) where T : class => PoolingSystem_Manager.Instance.Spawn_Func<T>(key) ?? throw Missing<T>(key);

    public static void Return<T>(PoolingType key, T item, bool isSetParent = true) where T : class =>
        PoolingSystem_Manager.Instance.Despawn_Func(key, item, isSetParent);

    /// <summary>Ends the members of a live list from the first on, also those that ending another one adds.</summary>
    public static void Drain<T>(List<T> live, Action<T> end)
    {
        while (live.Count > 0)
            end(live.GetTakeItem_Func());
    }

    private static InvalidOperationException Missing<T>(object key) => new($"The pool {key} gives no {typeof(T).Name}.");
}
