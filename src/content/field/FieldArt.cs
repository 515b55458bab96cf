namespace Driftward.Content;

/// <summary>The small pieces that everything on the field is put together from. Lengths are world units.</summary>
public static class FieldArt
{
    private const int OvalCorners = 8;

    /// <summary>A picture from the folder of one kind of world.</summary>
    public static Sprite Of(WorldType world, string name) => Sprite.Get($"field/{AssetName.Of(world)}/{name}");

    public static SpriteView Draw(Node parent, Sprite? sprite, DrawLayer layer, int order, float x = 0, float y = 0) =>
        parent.AddChild(sprite?.Name ?? "Picture", x, y).Add(new SpriteView { Sprite = sprite, Layer = layer, Order = order });

    public static SpriteView Draw(Node parent, string sprite, DrawLayer layer, int order, float x = 0, float y = 0) =>
        Draw(parent, Sprite.Get(sprite), layer, order, x, y);

    /// <summary>The order at which scenery this far above the field's centre takes its place among the characters.</summary>
    public static int OrderAt(float y) => FieldSystem_Manager.SortingOrderController.GetOrderAboveCentre_Func(y);

    public static RingSector Shadow(Node parent, float radius, float y = 0)
    {
        var node = parent.AddChild("Shadow", 0, y);
        node.LocalScale = new Vector2(1, .4f);
        return node.Add(new RingSector { OuterRadius = radius, Color = Palette.Ink.WithAlpha(.22f) });
    }

    public static Node[] Marks(Node parent, string name, params IEnumerable<Vector2> points) =>
        [.. points.Select(point => parent.AddChild(name, point.X, point.Y))];

    /// <summary>A box that only describes an area, and is never touched.</summary>
    public static BoxCollider Area(Node parent, string name, Rect rect) =>
        parent.AddChild(name).Add(new BoxCollider { Offset = rect.Center, Size = rect.Size, Enabled = false });

    /// <param name="outline">Clockwise.</param>
    public static NavObstacle_Script Obstacle(Node parent, params Vector2[] outline)
    {
        var node = parent.AddChild("Obstacle");
        return node.Add(new NavObstacle_Script { thisCol = node.Add(new PolygonCollider { Points = outline }) });
    }

    public static Vector2[] Box(float left, float bottom, float right, float top) =>
        [new(left, top), new(right, top), new(right, bottom), new(left, bottom)];

    public static Vector2[] Oval(float x, float y, float halfWidth, float halfHeight) =>
    [
        .. Enumerable.Range(0, OvalCorners)
            .Select(i => new Vector2(x, y) + Vector2.UnitX.Rotated(-360f * (i + .5f) / OvalCorners) * new Vector2(halfWidth, halfHeight)),
    ];

    /// <summary>The same outline on the other side of the field, still clockwise.</summary>
    public static Vector2[] Mirrored(Vector2[] outline) => [.. Enumerable.Reverse(outline).Select(point => point with { X = -point.X })];

    /// <summary>Plays the clip whenever the node is shown.</summary>
    public static ClipPlayer Playing(Node node, Clip clip)
    {
        var player = node.Add(new ClipPlayer { PlayOnShow = true });
        player.Add(clip);
        return player;
    }

    /// <summary>Swings about a middle value a whole number of times, so that a looping clip has no seam.</summary>
    public static Curve Swing(float middle, float reach, float seconds, int times = 1) =>
        Curve.Smooth(
            [.. Enumerable.Range(0, 2 * times + 1).Select(i => (seconds * i / (2 * times), middle + (i % 2 == 0 ? -reach : reach)))]);

    /// <summary>A map that keeps the characters' feet clear of shores and walls.</summary>
    public static NavMap2D_Script NavMap(Node field) => field.Add(new NavMap2D_Script { radiusOffset = .25f });
}
