namespace Driftward.Platform;

/// <summary>A colour for each corner of a rectangle.</summary>
public sealed record Gradient(Color TopLeft, Color TopRight, Color BottomLeft, Color BottomRight)
{
    public static Gradient Vertical(Color top, Color bottom) => new(top, top, bottom, bottom);
    public static Gradient Horizontal(Color left, Color right) => new(left, right, left, right);

    /// <summary>At a point given as fractions from the bottom left.</summary>
    public Color At(Vector2 point) =>
        Color.Lerp(Color.Lerp(BottomLeft, BottomRight, point.X), Color.Lerp(TopLeft, TopRight, point.X), point.Y);
}
