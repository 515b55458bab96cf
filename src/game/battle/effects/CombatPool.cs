namespace Driftward.Game;

/// <summary>Takes and returns the pooled objects that no fight can do without.</summary>
internal static class CombatPool
{
    public static T Take<T>(PoolingType key) where T : class =>
        PoolingSystem_Manager.Instance.Spawn_Func<T>(key) ?? throw new InvalidOperationException($"No pool of {typeof(T).Name} for {key}.");

    public static void Return<T>(PoolingType key, T component) where T : class =>
        PoolingSystem_Manager.Instance.Despawn_Func(key, component);

    /// <summary>Ends the members of a live list from the first on, also those that ending another one adds.</summary>
    public static void Drain<T>(List<T> live, Action<T> end)
    {
        while (live.Count > 0)
            end(live.GetTakeItem_Func());
    }
}
