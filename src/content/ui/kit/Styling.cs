namespace Driftward.Content;

/// <summary>Finishing touches that chain after a builder of the <see cref="Kit"/>.</summary>
public static class Styling
{
    public static T Tinted<T>(this T visual, Color color) where T : Visual
    {
        visual.Color = color;
        return visual;
    }

    public static Label AlignedLeft(this Label label) => label.Aligned(0, label.Align.Y);

    public static Label AlignedRight(this Label label) => label.Aligned(1, label.Align.Y);

    /// <summary>As fractions of the label's box, from its bottom left.</summary>
    public static Label Aligned(this Label label, float x, float y)
    {
        label.Align = new Vector2(x, y);
        return label;
    }

    /// <summary>Gives a label that no rule writes its text, which then follows the player's language.</summary>
    public static Label Saying(this Label label, string textKey, params object[] values) =>
        label.Node.Add(new FixedText(label, textKey, values)).Label;

    /// <summary>For numbers and signs that are the same in every language.</summary>
    public static Label Showing(this Label label, string text)
    {
        label.Text = text;
        return label;
    }

    /// <summary>Plays a clip over and over, in real time, while the item is shown.</summary>
    public static T Looping<T>(this T item, float seconds, Action<Clip, Node> describe) where T : IHasNode
    {
        var clip = new Clip("Loop", seconds) { Loop = true };
        describe(clip, item.Node);
        item.Node.OnShow(clip);
        return item;
    }

    public static T Spinning<T>(this T item, float secondsATurn) where T : IHasNode =>
        item.Looping(secondsATurn, (clip, node) => clip.AboutMiddle(node).Rotate(node, Curve.Linear((0, 0), (secondsATurn, -360))));

    public static T Pulsing<T>(this T item, float swell = .08f, float seconds = 1.2f) where T : IHasNode =>
        item.Looping(seconds, (clip, node) =>
            clip.AboutMiddle(node).Scale(node, Curve.Smooth((0, 1), (seconds / 2, 1 + swell), (seconds, 1))));

    /// <summary>Floats about the place that the item has now, so place it first.</summary>
    public static T Bobbing<T>(this T item, float height = 10, float seconds = 2) where T : IHasNode =>
        item.Looping(seconds, (clip, node) => clip.Nudge(node, 0, Curve.Smooth((0, 0), (seconds / 2, height), (seconds, 0))));

    /// <summary>Placing an item by an edge puts its pivot there. This takes the pivot back to the middle without moving the item.</summary>
    private static Clip AboutMiddle(this Clip clip, Node node) => clip.Drive(_ =>
    {
        node.Offset += (new Vector2(.5f) - node.Pivot) * node.SizeDelta;
        node.Pivot = new Vector2(.5f);
    });
}
