namespace Driftward.Platform;

/// <summary>Breaks letters into lines and places them, from the top left, with Y falling.</summary>
internal sealed class TextLayout
{
    public readonly record struct Placed(Glyph Glyph, Vector2 Pen, float Size, Color? Color, float LineWidth);

    public const float LineHeight = 1.2f;
    private const float Ascent = .96f;

    public List<Placed> Glyphs { get; } = [];
    public Vector2 Size { get; private set; }

    /// <summary>The letters' width as a share of their natural one.</summary>
    public float Slimness { get; private set; }

    /// <summary>A word that is too long for a line of its own sticks out, as half a number would be misread.</summary>
    public void Run(List<RichText.Letter> letters, float baseSize, float shrink, float width, float slimness = 1)
    {
        Glyphs.Clear();
        (Size, Slimness) = (Vector2.Zero, slimness);
        float SizeAt(int i) => (letters[i].Size ?? baseSize) * shrink;
        float WidthAt(int i) => Glyph.Of(letters[i].CodePoint).Advance * SizeAt(i) * slimness;

        for (int start = 0; start < letters.Count;)
        {
            int end = start, lastBreak = start;
            for (float x = 0; end < letters.Count && letters[end].CodePoint != '\n'; end++)
            {
                if (end > start && LineBreaks.MayBreakBefore(letters, end)) lastBreak = end;
                x += WidthAt(end);
                if (x <= width || lastBreak == start || letters[end].CodePoint == ' ') continue;
                end = lastBreak;
                break;
            }
            int next = end < letters.Count && letters[end].CodePoint == '\n' ? end + 1 : end;
            while (end > start && letters[end - 1].CodePoint == ' ') end--;

            float lineWidth = 0, tallest = end == start ? baseSize * shrink : 0, pen = 0;
            for (int i = start; i < end; i++) (lineWidth, tallest) = (lineWidth + WidthAt(i), Math.Max(tallest, SizeAt(i)));
            for (int i = start; i < end; pen += WidthAt(i++))
            {
                if (Glyph.IsSpace(letters[i].CodePoint)) continue;
                var at = new Vector2(pen, -Size.Y - tallest * Ascent);
                Glyphs.Add(new Placed(Glyph.Of(letters[i].CodePoint), at, SizeAt(i), letters[i].Color, lineWidth));
            }
            Size = new Vector2(Math.Max(Size.X, lineWidth), Size.Y + tallest * LineHeight);
            start = next;
        }
    }
}
