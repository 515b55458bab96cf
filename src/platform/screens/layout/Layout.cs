namespace Driftward.Platform;

/// <summary>Places its node's shown children by sibling order, at the end of any step in which they changed.</summary>
public abstract class Layout : Component
{
    private static readonly PhaseList<Layout> Showing = new();

    private int arrangedFor;

    public Vector2 Spacing { get; set; }

    /// <summary>The empty margin at each side.</summary>
    public Vector2 Padding { get; set; }

    /// <summary>Where the children sit in spare room, as fractions from the bottom left.</summary>
    public Vector2 Align { get; set; } = new(.5f, 1);

    /// <summary>Makes the node as long as its children need.</summary>
    public bool FitsContent { get; set; }

    protected List<Node> Items { get; } = [];

    /// <summary>Lays out at once, on a hidden node too.</summary>
    public void Arrange()
    {
        Gather();
        foreach (var item in Items) item.Get<Layout>()?.Arrange();
        Place();
        arrangedFor = Gather();
    }

    internal static void StepAll() => Showing.Run(static layout =>
    {
        if (layout.Gather() != layout.arrangedFor) layout.Arrange();
    });

    protected abstract void Place();

    /// <summary>The top left corner of a block of the given size, in the node's space.</summary>
    protected Vector2 CornerOf(Vector2 block) =>
        Node.Rect.Min + Padding + (Node.Size - 2 * Padding - block) * Align + new Vector2(0, block.Y);

    protected static void PutTopLeft(Node item, Vector2 corner) => item.LocalPosition = corner + item.Size * (item.Pivot - Vector2.UnitY);

    protected override void OnShown()
    {
        arrangedFor = 0;
        Showing.Add(this);
    }

    protected override void OnHidden() => Showing.Remove(this);

    /// <summary>Collects the items, and gives a fingerprint of all that the arrangement depends on.</summary>
    private int Gather()
    {
        Items.Clear();
        int fingerprint = HashCode.Combine(Node.Size, Spacing, Padding, Align);
        for (int i = 0; i < Node.Children.Count; i++)
        {
            if (Node.Children[i] is not { Shown: true } child) continue;
            Items.Add(child);
            fingerprint = HashCode.Combine(fingerprint, child, child.SizeDelta, child.Placings);
        }
        return fingerprint;
    }
}
