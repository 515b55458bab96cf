namespace Driftward.Driver;

/// <summary>
/// What a player can see and reach now. A target is a node's name or a label's text, and "A/B" is the target B somewhere under the
/// node A.
/// </summary>
public static class Sight
{
    /// <summary>Where a finger tries a rectangle, as fractions of it: the middle first.</summary>
    private static readonly Vector2[] Spots =
        [new(.5f), new(.5f, .04f), new(.5f, .96f), new(.06f, .5f), new(.94f, .5f), new(.25f), new(.75f)];

    /// <summary>The shown nodes of all screens, back to front.</summary>
    public static IEnumerable<Node> Nodes => Canvas.All.ToArray().SelectMany(canvas => canvas.Node.Subtree(shownOnly: true));

    /// <summary>The labels that show some text within the view.</summary>
    public static IEnumerable<Label> Labels => LabelsOf(Nodes)
        .Where(label => label is { Enabled: true, Text.Length: > 0 })
        .Where(label => IsOpaque(label.Node) && VisibleRect(label.Node).Overlaps(Canvas.Bounds));

    /// <summary>Every target that the finger can reach, with a point at which it does.</summary>
    public static IEnumerable<(PointerTarget Target, Vector2 Point)> Reachable =>
        from node in Nodes
        let target = node.Get<PointerTarget>()
        where target is { Enabled: true }
        let point = SpotOn(node, hit => hit == target)
        where point is not null
        select (target, point.Value);

    /// <summary>The shown nodes that answer to a target, front to back.</summary>
    public static IEnumerable<Node> Find(string target)
    {
        string[] names = target.Split('/');
        return Nodes
            .Where(node => Answers(node, target) || names.Length > 1 && Answers(node, names[^1]) && IsUnder(node.Parent, names[..^1]))
            .Where(IsOpaque).Reverse();
    }

    /// <summary>
    /// A point at which a tap lands on the node's own button, or failing that on something in it. Null while it is covered.
    /// </summary>
    public static Vector2? TapPoint(Node node) =>
        node.GetAbove<PointerTarget>() is Button or Slider || node.Get<PointerTarget>() is not null
            ? SpotOn(node, hit => hit == node.GetAbove<PointerTarget>()) ?? SpotOn(node, hit => hit.Node.IsUnder(node))
            : SpotOn(node, hit => hit.Node.IsUnder(node) || node.IsUnder(hit.Node));

    /// <summary>What can be read and tapped, for scripts and for the messages of failed tests.</summary>
    public static string Describe()
    {
        var buttons = Reachable.Select(found => found.Target).OfType<Button>().Select(button => NameOf(button.Node));
        var texts = Labels.Where(IsUncovered).Select(label => RichText.Strip(label.Text).ReplaceLineEndings(" "));
        return $"tap: {string.Join(", ", buttons)}\nread: {string.Join(" | ", texts)}";
    }

    /// <summary>The node's name after that of the screen that it is in, which makes a target.</summary>
    public static string NameOf(Node node)
    {
        for (var screen = node.Parent; screen?.Parent is not null; screen = screen.Parent)
            if (screen.Parent.Name == screen.Name + "Root") return $"{screen.Name}/{node.Name}";
        return node.Name;
    }

    /// <summary>False where something that takes the finger lies over the label.</summary>
    public static bool IsUncovered(Label label)
    {
        if (Pointer.HitTest(label.Node.WorldRect.Center) is not { } hit || label.Node.IsUnder(hit.Node)) return true;
        return Nodes.First(node => node == hit.Node || node == label.Node) == hit.Node;
    }

    internal static IEnumerable<Label> LabelsOf(IEnumerable<Node> nodes) => nodes.Select(node => node.Get<Label>()).OfType<Label>();

    private static bool Answers(Node node, string name) =>
        node.Name == name
        || node.Get<Label>() is { Enabled: true } label
            && (label.Text == name || label.Text.Contains('<') && RichText.Strip(label.Text) == name);

    private static bool IsUnder(Node? node, ReadOnlySpan<string> ancestors) =>
        ancestors.IsEmpty || node is not null && IsUnder(node.Parent, node.Name == ancestors[^1] ? ancestors[..^1] : ancestors);

    private static bool IsOpaque(Node? node) => node is null || node.Opacity > 0 && IsOpaque(node.Parent);

    private static Rect VisibleRect(Node node) =>
        node.Parent?.GetAbove<Clipper>() is { } clipper && !clipper.Node.WorldRect.Overlaps(node.WorldRect)
            ? new Rect(-1, -1, 0, 0)
            : node.WorldRect;

    private static Vector2? SpotOn(Node node, Func<PointerTarget, bool> isWanted)
    {
        var rect = node.WorldRect;
        foreach (var spot in Spots)
        {
            var point = rect.Min + rect.Size * spot;
            if (Canvas.Bounds.Contains(point) && Pointer.HitTest(point) is { } hit && isWanted(hit)) return point;
        }
        return null;
    }
}
