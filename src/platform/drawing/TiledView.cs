namespace Driftward.Platform;

/// <summary>
/// A rectangle on the field that hangs from its node by the middle of its top edge. A sprite is repeated over it from the bottom left,
/// so the pattern moves down as the rectangle grows; without a sprite it is a plain colour.
/// </summary>
public sealed class TiledView : SpriteView
{
    public Vector2 Size { get; set; } = Vector2.One;

    protected internal override void Draw(Painter painter)
    {
        var area = new Rect(-Size.X / 2, -Size.Y, Size.X, Size.Y);
        var seen = area.Intersect(painter.VisibleArea);
        if (seen.Width <= 0 || seen.Height <= 0) return;
        if (Sprite is null)
        {
            Fill(painter, seen, area.Min);
            return;
        }
        var tile = Sprite.Size / PixelsPerUnit;
        var first = area.Min + Vector2.Truncate((seen.Min - area.Min) / tile) * tile;
        for (float y = first.Y; y < seen.Max.Y; y += tile.Y)
            for (float x = first.X; x < seen.Max.X; x += tile.X)
                Fill(painter, new Rect(x, y, tile.X, tile.Y).Intersect(seen), new Vector2(x, y));
    }

    private void Fill(Painter painter, Rect piece, Vector2 origin)
    {
        Vertex Corner(float x, float y) => new(new Vector2(x, y), (new Vector2(x, y) - origin) * PixelsPerUnit, Color);
        var (min, max) = (piece.Min, piece.Max);
        ReadOnlySpan<Vertex> corners = [Corner(min.X, min.Y), Corner(max.X, min.Y), Corner(max.X, max.Y), Corner(min.X, max.Y)];
        painter.Polygon(Sprite, corners, 1 / PixelsPerUnit);
    }
}
