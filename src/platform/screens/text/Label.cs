namespace Driftward.Platform;

/// <summary>
/// Rich text in its node's rectangle. It wraps, shrinks as far as <see cref="MinSize"/> to fit, and then grows a little slimmer. A side of
/// size 0 sets no limit.
/// </summary>
public sealed class Label : Visual
{
    private const float ShrinkStep = .94f, Slimmest = .9f;

    private readonly List<RichText.Letter> letters = [];
    private readonly TextLayout layout = new();
    private (string Text, float Size, float MinSize, bool Wrap, Vector2 Box, ITypeface? Typeface) laidOutFor;

    public string Text { get; set => field = value ?? ""; } = "";

    /// <summary>In the node's units.</summary>
    public float Size { get; set; } = 40;

    public float MinSize { get; set; } = 28;
    public bool Wrap { get; set; } = true;

    /// <summary>Where the text sits in the rectangle, as fractions from the bottom left.</summary>
    public Vector2 Align { get; set; } = new(.5f);

    public Color Outline { get; set; } = Color.Clear;

    /// <summary>How many characters show, for text that types itself.</summary>
    public int VisibleCount { get; set; } = int.MaxValue;

    /// <summary>The room that the text takes as it is laid out now.</summary>
    public Vector2 TextSize => Arranged().Size;

    /// <summary>The size of its smallest letter as it is laid out now.</summary>
    public float SmallestLetter => Arranged().Glyphs.Select(glyph => glyph.Size).DefaultIfEmpty(Size).Min();

    /// <summary>True when even the smallest and slimmest letters do not fit.</summary>
    public bool Overflows => !Fits(Arranged());

    protected internal override void Draw(Painter painter)
    {
        if (Text.Length == 0 || Color.A <= 0 || Node.Size is { X: > 0, Y: > 0 } && !painter.Sees(Node.Rect)) return;
        var glyphs = Arranged().Glyphs;
        var rect = Node.Rect;
        float top = rect.Y + (rect.Height - layout.Size.Y) * Align.Y + layout.Size.Y;
        // All outlines come first, so that none covers a neighbouring letter.
        for (int pass = Outline.A > 0 ? 0 : 1; pass < 2; pass++)
        {
            for (int i = 0; i < Math.Min(glyphs.Count, VisibleCount); i++)
            {
                var (glyph, pen, size, tagColor, lineWidth) = glyphs[i];
                var placement = Matrix3x2.CreateScale(size / Glyph.Em * layout.Slimness, size / Glyph.Em);
                var lineStart = new Vector2(rect.X + (rect.Width - lineWidth) * Align.X, top);
                placement.Translation = pen + lineStart - Vector2.TransformNormal(Glyph.Origin, placement);
                var color = pass == 0 ? Outline : tagColor ?? Color.WithAlpha(1);
                painter.Picture(pass == 0 ? glyph.Outline! : glyph, placement, color.WithAlpha(color.A * Color.A));
            }
        }
    }

    private TextLayout Arranged()
    {
        var wanted = (Text, Size, MinSize, Wrap, Node.Size, Glyph.Typeface);
        if (wanted == laidOutFor) return layout;
        laidOutFor = wanted;
        RichText.Parse(Text, Size, letters);
        float shrink = 1, smallest = Math.Clamp(MinSize / Size, .1f, 1), width = Wrap && Node.Size.X > 0 ? Node.Size.X : float.MaxValue;
        layout.Run(letters, Size, shrink, width);
        while (!Fits(layout) && shrink > smallest)
        {
            shrink = Math.Max(smallest, shrink * ShrinkStep);
            layout.Run(letters, Size, shrink, width);
        }
        if (!Fits(layout)) layout.Run(letters, Size, shrink, width, Slimmest);
        return layout;
    }

    private bool Fits(TextLayout text) =>
        (Node.Size.X <= 0 || text.Size.X <= Node.Size.X + .5f)
        && (Node.Size.Y <= 0 || text.Size.Y <= Node.Size.Y + Size * .2f);
}
