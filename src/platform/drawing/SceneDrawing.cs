/*
 * Paints a scene back to front through one Painter: first the field's nodes, gathered into a list
 * and sorted, then each canvas in tree order. Draw first looks for an image that hides the whole
 * view; while the cover is set, the field is skipped and canvas visuals are passed over until the
 * walk reaches that image. The recursive methods share the item list and the painter's clip, so
 * DrawSorted and DrawInTreeOrder put these back before they return.
 */
namespace Driftward.Platform;

/// <summary>Draws a frame: the field as the main camera sees it, then the canvases.</summary>
public sealed class SceneDrawing(ISurface surface)
{
    /// <summary>The view, and as much again on every side.</summary>
    private static readonly Rect Surroundings = Rect.Around(Canvas.Bounds.Center, 3 * Canvas.Size);

    private readonly Painter painter = new(surface);
    /// <summary>
    /// Works as a stack: a sort group's members are added behind the items still being drawn and
    /// removed once painted.
    /// </summary>
    private readonly List<Item> items = [];
    /// <summary>The frontmost picture that hides the whole view, until drawing has reached it. Nothing behind it is painted.</summary>
    private Image? cover;

    public void Draw()
    {
        painter.Clip = Canvas.Bounds;
        cover = null;
        // Later canvases are painted over earlier ones, so the search runs from the last and stops
        // at the first hit.
        for (int i = Canvas.All.Count - 1; i >= 0 && cover is null; i--) cover = FindCover(Canvas.All[i].Node);
        DrawAll();
    }

    /// <summary>Draws as well what is covered or lies just out of view, and so may be seen at any moment.</summary>
    public void DrawSurroundings()
    {
        (painter.Clip, cover) = (Surroundings, null);
        DrawAll();
    }

    /// <summary>Draws one node of a screen without its children, even if it is hidden.</summary>
    public void DrawAlone(Node node)
    {
        painter.Clip = node.WorldRect;
        for (int i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is Visual visual) painter.Paint(visual, Matrix3x2.Identity, 1);
    }

    private void DrawAll()
    {
        if (cover is null && Camera.Main is { } camera)
        {
            foreach (var root in Scenes.Roots) Gather(root, 1, isGroupRoot: false);
            DrawSorted(0, camera.View);
        }
        foreach (var canvas in Canvas.All) DrawInTreeOrder(canvas.Node, 1);
    }

    /// <summary>
    /// Children are painted over their parent and later siblings over earlier ones, so the search
    /// goes in reverse. A see-through node or one with a Clipper rules out its whole subtree, which
    /// may then not fill the view.
    /// </summary>
    private static Image? FindCover(Node node)
    {
        if (!node.Shown || node.Opacity < 1 || node.Get<Clipper>() is not null) return null;
        for (int i = node.Children.Count - 1; i >= 0; i--)
            if (FindCover(node.Children[i]) is { } found) return found;
        return node.Get<Image>() is { Enabled: true } image && image.Hides(Canvas.Bounds) ? image : null;
    }

    private void Gather(Node node, float opacity, bool isGroupRoot)
    {
        if (!node.Shown || node.Opacity <= 0 || node.Get<Canvas>() is not null) return;
        // A group enters as one item with the opacity from above; its own is multiplied in when
        // DrawSorted gathers it again. There isGroupRoot stops it from adding itself without end.
        if (!isGroupRoot && node.Get<SortGroup>() is { Enabled: true } group)
        {
            items.Add(new Item(group.Layer, group.Order, items.Count, group, opacity));
            return;
        }
        opacity *= node.Opacity;
        for (int i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is Visual { Enabled: true } visual)
                items.Add(new Item(visual.Layer, visual.Order, items.Count, visual, opacity));
        for (int i = 0; i < node.Children.Count; i++) Gather(node.Children[i], opacity, isGroupRoot: false);
    }

    private void DrawSorted(int first, in Matrix3x2 view)
    {
        int end = items.Count;
        System.Runtime.InteropServices.CollectionsMarshal.AsSpan(items)[first..].Sort();
        for (int i = first; i < end; i++)
        {
            // With three items and a two-member group at index 1, the members land at 3 and 4, are
            // drawn and removed, and then index 2 follows.
            var item = items[i];
            if (item.Source is Visual visual) painter.Paint(visual, view, item.Opacity);
            else
            {
                Gather(item.Source.Node, item.Opacity, isGroupRoot: true);
                DrawSorted(end, view);
            }
        }
        items.RemoveRange(first, end - first);
    }

    private void DrawInTreeOrder(Node node, float opacity)
    {
        opacity *= node.Opacity;
        if (!node.Shown || opacity <= 0) return;
        var outerClip = painter.Clip;
        for (int i = 0; i < node.Components.Count; i++)
        {
            // Cleared before the test below, so that the cover itself is painted.
            if (node.Components[i] == cover) cover = null;
            if (cover is null && node.Components[i] is Visual { Enabled: true } visual) painter.Paint(visual, Matrix3x2.Identity, opacity);
            else if (node.Components[i] is Clipper { Enabled: true }) painter.Clip = outerClip.Intersect(node.WorldRect);
        }
        for (int i = 0; i < node.Children.Count; i++) DrawInTreeOrder(node.Children[i], opacity);
        if (painter.Clip != outerClip) painter.Clip = outerClip;
    }

    private readonly record struct Item(DrawLayer Layer, int Order, int Arrival, Component Source, float Opacity) : IComparable<Item>
    {
        /// <summary>
        /// Arrival settles ties in tree order, since the sort is not stable.
        /// </summary>
        public int CompareTo(Item other) =>
            Layer != other.Layer ? Layer - other.Layer : Order != other.Order ? Order.CompareTo(other.Order) : Arrival - other.Arrival;
    }
}
