namespace Driftward.Platform;

/// <summary>The picture of one character, or of the thick outline behind it, at a size of <see cref="Em"/> pixels.</summary>
public sealed class Glyph : Picture
{
    public const float Em = 64;

    /// <summary>How far the outline reaches beyond the letter, in pixels.</summary>
    public const float OutlineWidth = 7.5f;

    /// <summary>Where the pen stands on the baseline, in the picture's pixels.</summary>
    public static readonly Vector2 Origin = new(16, 26);

    private static readonly Dictionary<int, Glyph> Known = [];

    private Glyph(int codePoint, float advance, Glyph? outline) => (CodePoint, Advance, Outline) = (codePoint, advance, outline);

    /// <summary>Supplies the widths; without one, typical widths serve.</summary>
    public static ITypeface? Typeface
    {
        get;
        set
        {
            field = value;
            Known.Clear();
        }
    }

    public int CodePoint { get; }

    /// <summary>The typeface that it was measured in, and so must be painted in.</summary>
    public ITypeface? Face { get; } = Typeface;

    /// <summary>The width, as a fraction of the text size.</summary>
    public float Advance { get; }

    /// <summary>Null on the outline's own picture.</summary>
    public Glyph? Outline { get; }

    public override Vector2 Size => new(Advance * Em + 2 * Origin.X, 100);

    /// <summary>The space, and its no-break kin that group digits. Fonts may lack those, so all are as wide as the first.</summary>
    public static bool IsSpace(int codePoint) => codePoint is ' ' or '\u00A0' or '\u2007' or '\u2009' or '\u202F';

    public static Glyph Of(int codePoint)
    {
        if (Known.TryGetValue(codePoint, out var glyph)) return glyph;
        int measured = IsSpace(codePoint) ? ' ' : codePoint;
        float advance = Typeface?.Advance(measured) ?? measured switch { ' ' => .2f, < 0x2E80 => .56f, _ => 1 };
        return Known[codePoint] = new Glyph(codePoint, advance, new Glyph(codePoint, advance, null));
    }
}
