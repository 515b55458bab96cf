namespace Driftward.Platform;

/// <summary>A band through points in the node's own space, plain or with a sprite stretched along each stretch.</summary>
public sealed class LineView : Visual
{
    public List<Vector2> Points { get; } = [];
    public float Width { get; set; } = .1f;
    public Sprite? Sprite { get; set; }

    protected internal override void Draw(Painter painter)
    {
        var size = Sprite?.Size ?? Vector2.One;
        for (int i = 1; i < Points.Count; i++)
        {
            var (from, to) = (Points[i - 1], Points[i]);
            var side = (to - from).Normalized().Rotated(90) * Width / 2;
            painter.Polygon(
                Sprite,
                [new(from - side, default, Color), new(to - side, size with { Y = 0 }, Color), new(to + side, size, Color), new(from + side, size with { X = 0 }, Color)],
                Width / size.Y);
        }
    }
}
