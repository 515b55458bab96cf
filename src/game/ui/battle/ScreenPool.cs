namespace Driftward.Game;

/// <summary>The pools as the battle and dungeon screens use them.</summary>
internal static class ScreenPool
{
    /// <summary>Shows an element as the last child of a parent, at its own size.</summary>
    public static T Take<T>(PoolingType key, Node parent) where T : Component
    {
        var elem = FieldPool.Take<T>(key);
        elem.Node.SetParent(parent, keepWorld: false);
        elem.Node.SetScale_Func(1);
        elem.Node.Shown = true;
        return elem;
    }

    public static void Return<T>(PoolingType key, T elem) where T : Component
    {
        elem.Node.Shown = false;
        FieldPool.Return(key, elem);
    }
}
