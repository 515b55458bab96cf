using System.Collections.Concurrent;
using SkiaSharp;

namespace Driftward.Desktop;

/// <summary>Lato Black, then Noto Sans CJK Bold, then whatever the system has for a character.</summary>
public sealed class Typefaces : ITypeface
{
    private readonly ConcurrentDictionary<int, SKTypeface?> faceOf = [];
    private readonly Lazy<SKTypeface?>[] preferred;

    private Typefaces(string cjkFamily) =>
        preferred = [new(() => Family("Lato", SKFontStyleWeight.Black)), new(() => Family(cjkFamily, SKFontStyleWeight.Bold))];

    public static Typefaces Installed { get; } = new("Noto Sans CJK JP");

    /// <summary>With the character shapes and the centred punctuation of traditional Chinese.</summary>
    public static Typefaces Chinese { get; } = new("Noto Sans CJK TC");

    public bool Has(int codePoint) => FaceOf(codePoint) is not null;

    public float Advance(int codePoint)
    {
        using var font = FontOf(codePoint);
        return font.MeasureText(char.ConvertFromUtf32(codePoint)) / Glyph.Em;
    }

    /// <summary>The glyph in white, to be tinted when it is drawn.</summary>
    internal Raster Paint(Glyph glyph, float scale) => Raster.Paint(glyph.Size, scale, trim: true, canvas =>
    {
        using var font = FontOf(glyph.CodePoint);
        var pen = new SKPoint(Glyph.Origin.X, glyph.Size.Y - Glyph.Origin.Y);
        using var shape = font.GetTextPath(char.ConvertFromUtf32(glyph.CodePoint), pen);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
        canvas.DrawPath(shape, paint);
        if (glyph.Outline is not null) return;
        (paint.Style, paint.StrokeWidth) = (SKPaintStyle.Stroke, 2 * Glyph.OutlineWidth);
        canvas.DrawPath(shape, paint);
    });

    private static SKTypeface? Family(string name, SKFontStyleWeight weight) =>
        SKFontManager.Default.MatchFamily(name, new SKFontStyle(weight, SKFontStyleWidth.Normal, SKFontStyleSlant.Upright));

    private SKFont FontOf(int codePoint) =>
        new(FaceOf(codePoint) ?? SKTypeface.Default, Glyph.Em) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };

    private SKTypeface? FaceOf(int codePoint) => faceOf.GetOrAdd(codePoint, Choose);

    private SKTypeface? Choose(int codePoint)
    {
        foreach (var face in preferred)
        {
            if (face.Value is null) continue;
            using var font = new SKFont(face.Value);
            if (font.ContainsGlyph(codePoint)) return face.Value;
        }
        return SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, codePoint);
    }
}
