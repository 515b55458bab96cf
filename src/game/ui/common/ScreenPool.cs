namespace Driftward.Game;

/// <summary>The pools as the screens use them.</summary>
internal static class ScreenPool
{
    /// <summary>Shows an element as the last child of a parent, in its middle.</summary>
    public static T Take<T>(PoolingType key, Node parent, float scale = 1) where T : Component
    {
        var elem = FieldPool.Take<T>(key);
        elem.Node.SetParent(parent, keepWorld: false);
        (elem.Node.Offset, elem.Node.LocalScale, elem.Node.Shown) = (Vector2.Zero, new Vector2(scale), true);
        return elem;
    }

    public static void Return<T>(PoolingType key, T elem) where T : Component
    {
        elem.Node.Shown = false;
        FieldPool.Return(key, elem);
    }
}
