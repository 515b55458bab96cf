using System.Runtime.InteropServices;
using SkiaSharp;

namespace Driftward.Desktop;

/// <summary>A picture turned into premultiplied pixels, with a border of one pixel so that filtering never reads a neighbour.</summary>
/// <param name="bitmap">Outside the collected heap, where large pictures would set off full collections.</param>
internal sealed class Raster(SKBitmap bitmap, Rect area) : IDisposable
{
    private const int LongestSide = 2046;

    public nint Pixels => bitmap.GetPixels();
    public int Width => bitmap.Width;
    public int Height => bitmap.Height;

    /// <summary>The part of the picture that the pixels inside the border show.</summary>
    public Rect Area => area;

    public static Raster Plain(SKColor color) => Paint(Vector2.One, 1, trim: false, canvas => canvas.Clear(color));

    /// <summary>Paints a picture, whose own pixels have Y down, at a scale.</summary>
    /// <param name="trim">Drops the empty margin, for pictures that are only ever drawn whole.</param>
    public static Raster Paint(Vector2 size, float scale, bool trim, Action<SKCanvas> paint)
    {
        scale = Math.Min(scale, LongestSide / Math.Max(size.X, size.Y));
        int width = Math.Max(1, (int)MathF.Round(size.X * scale)), height = Math.Max(1, (int)MathF.Round(size.Y * scale));
        using var bitmap = NewBitmap(width, height);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            canvas.Scale(width / size.X, height / size.Y);
            paint(canvas);
        }

        var source = PixelsOf(bitmap);
        var box = trim ? PaintedBox(source, width, height) : new SKRectI(0, 0, width, height);
        var pixel = size / new Vector2(width, height);
        var area = new Rect(new Vector2(box.Left, height - box.Bottom) * pixel, new Vector2(box.Width, box.Height) * pixel);
        return new Raster(CopyWithBorder(source, width, box), area);
    }

    public void Dispose() => bitmap.Dispose();

    private static SKBitmap NewBitmap(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    private static Span<uint> PixelsOf(SKBitmap bitmap) => MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());

    private static SKRectI PaintedBox(ReadOnlySpan<uint> pixels, int width, int height)
    {
        int left = width, top = height, right = 0, bottom = 0;
        for (int y = 0; y < height; y++)
        {
            var row = pixels.Slice(y * width, width);
            if (row.IndexOfAnyExcept(0u) is not (>= 0 and var first)) continue;
            (left, top, right, bottom) = (Math.Min(left, first), Math.Min(top, y), Math.Max(right, row.LastIndexOfAnyExcept(0u)), y);
        }
        return left == width
            ? new SKRectI(0, 0, 1, 1)
            : new SKRectI(Math.Max(0, left - 1), Math.Max(0, top - 1), Math.Min(width, right + 2), Math.Min(height, bottom + 2));
    }

    private static SKBitmap CopyWithBorder(ReadOnlySpan<uint> source, int stride, SKRectI box)
    {
        var copy = NewBitmap(box.Width + 2, box.Height + 2);
        var pixels = PixelsOf(copy);
        for (int y = 0; y < box.Height + 2; y++)
        {
            var from = source.Slice(Math.Clamp(box.Top + y - 1, box.Top, box.Bottom - 1) * stride + box.Left, box.Width);
            var to = pixels.Slice(y * (box.Width + 2), box.Width + 2);
            from.CopyTo(to[1..]);
            (to[0], to[^1]) = (from[0], from[^1]);
        }
        return copy;
    }
}
