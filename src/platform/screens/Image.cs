namespace Driftward.Platform;

/// <summary>A sprite, or plain colour without one, in its node's rectangle.</summary>
public sealed class Image : Visual
{
    public enum Fitting
    {
        /// <summary>Nine-slice when the sprite has borders; otherwise as large as fits, keeping its shape.</summary>
        Auto,
        Stretch,
        Tile,
    }

    public enum FillWay { FromLeft, FromRight, FromBottom, FromTop, Clockwise, Anticlockwise }

    private const int MostCorners = 12;
    private const float ShineSeconds = .7f, ShineWidth = .16f;

    private bool isPlain = true;

    /// <summary>Setting null draws nothing; an image that never had a sprite is a plain rectangle.</summary>
    public Sprite? Sprite
    {
        get;
        set => (field, isPlain) = (value, false);
    }

    public Fitting Fit { get; set; }

    /// <summary>How much of the image shows, from 0 to 1.</summary>
    public float Fill { get; set => field = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1); } = 1;

    public FillWay FillFrom { get; set; }

    /// <summary>The size of a tile or a nine-slice border, in the node's units for each of the sprite's pixels.</summary>
    public float PixelSize { get; set; } = 1;

    /// <summary>Slides the tiles, in the node's units.</summary>
    public Vector2 TileOffset { get; set; }

    public Gradient? Gradient { get; set; }

    /// <summary>Seconds between sweeps of a glint across the image; 0 for none.</summary>
    public float ShineInterval { get; set; }

    public void SetNativeSize()
    {
        if (Sprite is not null) Node.Size = Sprite.Size;
    }

    /// <summary>Whether this is solid colour over all of an area of the canvas.</summary>
    internal bool Hides(Rect area) =>
        isPlain && Fill >= 1 && Color.A >= 1 && !Additive && Node.Rotation == 0
        && Gradient is null or { TopLeft.A: >= 1, TopRight.A: >= 1, BottomLeft.A: >= 1, BottomRight.A: >= 1 }
        && Node.WorldRect.Contains(area.Min) && Node.WorldRect.Contains(area.Max);

    protected internal override void Draw(Painter painter)
    {
        var rect = Node.Rect;
        if (Sprite is null && !isPlain || Fill <= 0 || Color.A <= 0 || rect.Width <= 0 || rect.Height <= 0 || !painter.Sees(rect)) return;
        var whole = new Rect(Vector2.Zero, Sprite?.Size ?? Vector2.One);
        var stretch = rect.Size / whole.Size;
        if (Sprite is null || Fit == Fitting.Stretch) DrawPatch(painter, rect, rect, whole, Math.Max(stretch.X, stretch.Y));
        else if (Fit == Fitting.Tile) DrawTiles(painter, rect, whole);
        else if (Sprite.Borders != Vector4.Zero) DrawSlices(painter, rect, whole.Size, Sprite.Borders);
        else
        {
            float scale = Math.Min(stretch.X, stretch.Y);
            rect = Rect.Around(rect.Center, whole.Size * scale);
            DrawPatch(painter, rect, rect, whole, scale);
        }
    }

    private void DrawTiles(Painter painter, Rect rect, Rect whole)
    {
        var tile = whole.Size * PixelSize;
        var area = rect.Intersect(painter.VisibleArea);
        var origin = rect.Min + TileOffset;
        var first = origin + tile * Vector2.Round((area.Min - origin) / tile, MidpointRounding.ToNegativeInfinity);
        for (float y = first.Y; y < area.Max.Y; y += tile.Y)
        {
            for (float x = first.X; x < area.Max.X; x += tile.X)
            {
                var corner = new Vector2(x, y);
                var part = new Rect(corner, tile).Intersect(rect);
                DrawPatch(painter, rect, part, new Rect((part.Min - corner) / PixelSize, part.Size / PixelSize), PixelSize);
            }
        }
    }

    private void DrawSlices(Painter painter, Rect rect, Vector2 size, Vector4 borders)
    {
        var (left, top, right, bottom) = (borders.X, borders.Y, borders.Z, borders.W);
        // Borders that would not fit shrink together, so that corners keep their shape.
        float scale = Math.Min(PixelSize, Math.Min(rect.Width / (left + right), rect.Height / (top + bottom)));
        ReadOnlySpan<Vector2> source = [Vector2.Zero, new(left, bottom), size - new Vector2(right, top), size];
        ReadOnlySpan<Vector2> target = [rect.Min, rect.Min + source[1] * scale, rect.Max - new Vector2(right, top) * scale, rect.Max];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                DrawPatch(painter, rect, Cell(target, column, row), Cell(source, column, row), scale);
    }

    private static Rect Cell(ReadOnlySpan<Vector2> lines, int column, int row) =>
        new(lines[column].X, lines[row].Y, lines[column + 1].X - lines[column].X, lines[row + 1].Y - lines[row].Y);

    private void DrawPatch(Painter painter, Rect rect, Rect patch, Rect source, float scale)
    {
        if (patch.Width <= 0 || patch.Height <= 0) return;
        Span<Vertex> corners = stackalloc Vertex[MostCorners];
        bool isRound = Fill < 1 && FillFrom >= FillWay.Clockwise;
        // More than half a turn is not convex, so a round fill is drawn a half at a time.
        for (int half = 0; half < (isRound && Fill > .5f ? 2 : 1); half++)
        {
            for (int i = 0; i < 4; i++)
            {
                var at = new Vector2(i is 1 or 2 ? 1 : 0, i / 2);
                var position = patch.Min + patch.Size * at;
                var tint = Gradient?.At((position - rect.Min) / rect.Size) ?? Color.White;
                corners[i] = new Vertex(position, source.Min + source.Size * at, Color * tint);
            }
            int count = isRound ? CutToSector(corners, rect, half) : Fill < 1 ? CutToBar(corners, rect) : 4;
            painter.Polygon(Sprite, corners[..count], scale);
            if (ShineInterval > 0 && !Greyscale) DrawShine(painter, corners, count, rect, scale);
        }
    }

    private int CutToBar(Span<Vertex> corners, Rect rect)
    {
        var growth = FillFrom switch
        {
            FillWay.FromLeft => Vector2.UnitX,
            FillWay.FromRight => -Vector2.UnitX,
            FillWay.FromBottom => Vector2.UnitY,
            _ => -Vector2.UnitY,
        };
        return Painter.Cut(corners, 4, rect.Center + growth * rect.Size * (Fill - .5f), -growth);
    }

    private int CutToSector(Span<Vertex> corners, Rect rect, int half)
    {
        float way = FillFrom == FillWay.Clockwise ? -1 : 1;
        int count = Painter.Cut(corners, 4, rect.Center, Vector2.UnitY.Rotated(way * (180 * half + 90)));
        return Painter.Cut(corners, count, rect.Center, Vector2.UnitY.Rotated(way * (Math.Min(Fill * 360, 180 * half + 180) - 90)));
    }

    private void DrawShine(Painter painter, Span<Vertex> corners, int count, Rect rect, float scale)
    {
        float progress = (float)(Time.Real % (ShineInterval + ShineSeconds)) / ShineSeconds;
        if (progress >= 1) return;
        var normal = new Vector2(1, -.4f).Normalized();
        var middle = rect.Center + new Vector2((rect.Width + rect.Height) * (progress - .5f), 0);
        var reach = normal * Math.Min(rect.Width, rect.Height * 1.5f) * ShineWidth;
        count = Painter.Cut(corners, Painter.Cut(corners, count, middle - reach, normal), middle + reach, -normal);
        foreach (ref var corner in corners[..count]) corner = corner with { Color = Color.WithAlpha(corner.Color.A * .4f) };
        var style = painter.Style;
        // Adding the picture to itself lights its colours and leaves its ink and its shadow dark.
        painter.Style = style with { Additive = true };
        painter.Polygon(Sprite, corners[..count], scale);
        painter.Style = style;
    }
}
