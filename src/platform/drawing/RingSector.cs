namespace Driftward.Platform;

/// <summary>A disc, ring, fan or arc in two colours, centred on the node's X axis.</summary>
public sealed class RingSector : Visual
{
    private const float DegreesPerPiece = 5;

    public float InnerRadius { get; set; }
    public float OuterRadius { get; set; } = 1;

    /// <summary>The opening, in degrees.</summary>
    public float Arc { get; set; } = 360;

    /// <summary>Where the middle of the arc points, in degrees anticlockwise.</summary>
    public float Rotation { get; set; }

    public Color InnerColor { get; set; } = Color.White;
    public Color OuterColor { get; set; } = Color.White;

    protected internal override void Draw(Painter painter)
    {
        int pieces = (int)MathF.Ceiling(Arc / DegreesPerPiece);
        for (int i = 0; i < pieces; i++)
        {
            var from = Vector2.UnitX.Rotated(Rotation + Arc * ((float)i / pieces - .5f));
            var to = Vector2.UnitX.Rotated(Rotation + Arc * ((i + 1f) / pieces - .5f));
            painter.Polygon(null, [Inner(from), Outer(from), Outer(to), Inner(to)]);
        }
    }

    private Vertex Inner(Vector2 direction) => new(direction * InnerRadius, default, Color * InnerColor);
    private Vertex Outer(Vector2 direction) => new(direction * OuterRadius, default, Color * OuterColor);
}
