namespace Driftward.Platform;

/// <summary>What a <see cref="Visual"/> draws with, in its node's own space. Whatever lies outside the clip is dropped here.</summary>
public sealed class Painter(ISurface surface)
{
    private Matrix3x2 toCanvas;
    private float opacity;

    public ISurface.Style Style { get; set; }

    internal Rect Clip
    {
        get;
        set => surface.Clip = field = value;
    }

    /// <summary>The part of the node's space that can be seen.</summary>
    public Rect VisibleArea => Matrix3x2.Invert(toCanvas, out var inverse) ? Clip.Transformed(inverse) : default;

    /// <summary>Whether any of a rectangle in the node's space can be seen.</summary>
    public bool Sees(Rect rect) => Clip.Overlaps(rect.Transformed(toCanvas));

    /// <summary>A whole picture; the matrix takes its pixels to the node's space.</summary>
    public void Picture(Picture picture, in Matrix3x2 placement, Color color)
    {
        var onCanvas = placement * toCanvas;
        if (color.A > 0 && Clip.Overlaps(new Rect(Vector2.Zero, picture.Size).Transformed(onCanvas)))
            surface.Picture(picture, onCanvas, color.WithAlpha(color.A * opacity), Style);
    }

    /// <summary>A convex polygon, in which one pixel of the picture covers about <paramref name="scale"/> of the node's units.</summary>
    public void Polygon(Picture? picture, ReadOnlySpan<Vertex> corners, float scale = 1)
    {
        if (corners.Length < 3) return;
        Span<Vertex> placed = stackalloc Vertex[corners.Length];
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (int i = 0; i < corners.Length; i++)
        {
            var (position, source, color) = corners[i];
            placed[i] = new Vertex(Vector2.Transform(position, toCanvas), source, color.WithAlpha(color.A * opacity));
            (min, max) = (Vector2.Min(min, placed[i].Position), Vector2.Max(max, placed[i].Position));
        }
        if (Clip.Overlaps(Rect.Between(min, max))) surface.Polygon(picture, placed, scale * ScaleOf(toCanvas), Style);
    }

    /// <summary>How much a matrix stretches along the longer of its two axes.</summary>
    public static float ScaleOf(in Matrix3x2 matrix) =>
        MathF.Sqrt(Math.Max(matrix.M11 * matrix.M11 + matrix.M12 * matrix.M12, matrix.M21 * matrix.M21 + matrix.M22 * matrix.M22));

    /// <summary>
    /// Keeps, in place, the part of a convex polygon on the side of a line that its normal points to. Needs room for one more corner.
    /// </summary>
    public static int Cut(Span<Vertex> corners, int count, Vector2 pointOnLine, Vector2 normal)
    {
        Span<Vertex> before = stackalloc Vertex[count];
        corners[..count].CopyTo(before);
        int kept = 0;
        for (int i = 0; i < count; i++)
        {
            var (from, to) = (before[i], before[(i + 1) % count]);
            float fromSide = Vector2.Dot(from.Position - pointOnLine, normal), toSide = Vector2.Dot(to.Position - pointOnLine, normal);
            if (fromSide >= 0) corners[kept++] = from;
            if (fromSide * toSide < 0) corners[kept++] = Vertex.Lerp(from, to, fromSide / (fromSide - toSide));
        }
        return kept;
    }

    internal void Paint(Visual visual, in Matrix3x2 view, float groupOpacity)
    {
        (toCanvas, opacity) = (visual.Node.World * view, groupOpacity);
        Style = new ISurface.Style(visual.Flash, visual.Greyscale, visual.Additive);
        visual.Draw(this);
    }
}
