namespace Driftward.Platform;

/// <summary>A sprite at its own size, with its pivot on the node. For the field; screens use <see cref="Image"/>.</summary>
public class SpriteView : Visual
{
    public Sprite? Sprite { get; set; }
    public float PixelsPerUnit { get; set; } = 100;
    public bool FlipX { get; set; }
    public Gradient? Gradient { get; set; }

    /// <summary>In the node's own space.</summary>
    public Rect Bounds => Sprite is null ? default : new Rect(-Sprite.Pivot / PixelsPerUnit, Sprite.Size / PixelsPerUnit);

    protected internal override void Draw(Painter painter)
    {
        if (Sprite is null) return;
        var placement = Matrix3x2.CreateTranslation(-Sprite.Pivot)
            * Matrix3x2.CreateScale((FlipX ? -1 : 1) / PixelsPerUnit, 1 / PixelsPerUnit);
        if (Gradient is null)
        {
            painter.Picture(Sprite, placement, Color);
            return;
        }
        Vertex Corner(float x, float y)
        {
            var source = Sprite.Size * new Vector2(x, y);
            return new Vertex(Vector2.Transform(source, placement), source, Color * Gradient.At(new Vector2(x, y)));
        }
        painter.Polygon(Sprite, [Corner(0, 0), Corner(1, 0), Corner(1, 1), Corner(0, 1)], 1 / PixelsPerUnit);
    }
}
