namespace Driftward.Platform;

/// <summary>What a frame is drawn on, back to front. Positions are canvas pixels from the bottom left.</summary>
public interface ISurface
{
    public readonly record struct Style(Color Flash, bool Greyscale, bool Additive);

    /// <summary>Nothing is drawn outside this rectangle.</summary>
    Rect Clip { set; }

    /// <summary>A whole picture; the matrix takes its pixels to the canvas.</summary>
    void Picture(Picture picture, in Matrix3x2 placement, Color color, in Style style);

    /// <summary>
    /// A convex piece of a picture, or of plain white. One of its pixels covers about <paramref name="scale"/> of the canvas's.
    /// </summary>
    void Polygon(Picture? picture, ReadOnlySpan<Vertex> corners, float scale, in Style style);
}
