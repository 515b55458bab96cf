namespace Driftward.Platform;

/// <summary>
/// The root of screens. Its node covers the whole view; everything under it is in canvas pixels and drawn over the field.
/// </summary>
public sealed class Canvas : Component
{
    public static readonly Vector2 Size = new(1080, 1920);
    public static readonly Rect Bounds = new(Vector2.Zero, Size);

    private static readonly List<Canvas> Showing = [];

    private Canvas() { }

    /// <summary>The active canvases, from back to front.</summary>
    public static IReadOnlyList<Canvas> All => Showing;

    /// <summary>Higher is further in front.</summary>
    public int Order { get; private init; }

    /// <summary>Adds a canvas under a node that stands at the origin, and gives the canvas's node.</summary>
    public static Node Create(Node parent, string name, int order)
    {
        var node = parent.AddChild(new Node(name) { SizeDelta = Size, Offset = Size / 2 });
        node.Add(new Canvas { Order = order });
        return node;
    }

    protected override void OnShown() => Showing.Insert(Showing.FindLastIndex(other => other.Order <= Order) + 1, this);
    protected override void OnHidden() => Showing.Remove(this);
}
