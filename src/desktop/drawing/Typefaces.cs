using System.Collections.Concurrent;
using SkiaSharp;

namespace Driftward.Desktop;

/// <summary>Lato Black, then Noto Sans CJK Bold, then whatever the system has for a character.</summary>
public sealed class Typefaces : ITypeface
{
    /// <summary>For a system that suggests no font for a character although it has one. Plain faces come first.</summary>
    private static readonly Lazy<SKTypeface?[]> All = new(() =>
        [.. SKFontManager.Default.FontFamilies.OrderBy(name => !name.Contains("Sans"))
            .Select(name => Family(name, SKFontStyleWeight.Bold))]);

    private readonly ConcurrentDictionary<int, SKTypeface?> faceOf = [];
    private readonly Lazy<SKTypeface?>[] preferred;

    private Typefaces(string cjkFamily) =>
        preferred = [new(() => Family("Lato", SKFontStyleWeight.Black)), new(() => Family(cjkFamily, SKFontStyleWeight.Bold))];

    public static Typefaces Installed { get; } = new("Noto Sans CJK JP");

    /// <summary>With the character shapes and the centred punctuation of traditional Chinese.</summary>
    public static Typefaces Chinese { get; } = new("Noto Sans CJK TC");

    /// <exception cref="StartupException">No text at all could be shown.</exception>
    public static void Require()
    {
        if (!Installed.Has('A')) throw new StartupException("Driftward found no font. Install one (fonts-lato on Debian).");
    }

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

    private static SKTypeface? FirstWith(int codePoint, IEnumerable<SKTypeface?> faces) => faces.OfType<SKTypeface>().FirstOrDefault(face =>
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(codePoint);
    });

    private SKFont FontOf(int codePoint) =>
        new(FaceOf(codePoint) ?? SKTypeface.Default, Glyph.Em) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };

    private SKTypeface? FaceOf(int codePoint) => faceOf.GetOrAdd(codePoint, Choose);

    private SKTypeface? Choose(int codePoint) =>
        FirstWith(codePoint, preferred.Select(face => face.Value))
        ?? SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, codePoint)
        ?? FirstWith(codePoint, All.Value);
}
