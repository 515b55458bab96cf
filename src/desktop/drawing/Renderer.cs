/*
 * Draws one frame by recording the scene into a triangle batch and then submitting that batch.
 * Draw first keeps or renews the picture cache for the window's scale, and Record then runs the
 * scene drawing, which calls back through ISurface to look up pictures and append shapes under the
 * current clip. If pictures are missing, Draw may wait for them and record the whole scene a
 * second time.
 */
namespace Driftward.Desktop;

/// <summary>Draws the scenes into the open window.</summary>
internal sealed class Renderer : ISurface, IDisposable
{
    private const int FramesBeforeRescale = 20;

    /// <summary>How long a frame may be held up for pictures that would otherwise be missing from it.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMilliseconds(20);

    private readonly TriangleBatch batch = new();
    private readonly SceneDrawing drawing;
    private PictureCache? pictures;
    private Foresight? foresight;
    private (float Scale, int Frames) steady;
    private Rect clip;
    private int framesWithGaps;

    public Renderer() => drawing = new SceneDrawing(this);

    public bool LacksPictures => pictures?.HasGaps == true;

    Rect ISurface.Clip { set => clip = value; }

    /// <param name="viewport">Where the canvas lies in the window.</param>
    /// <param name="exact">Waits for every picture at its proper size, as a screenshot should.</param>
    public void Draw(Rect viewport, bool exact)
    {
        bool isNew = RenewCache(viewport.Height / Canvas.Size.Y);
        var cache = pictures!;
        cache.IsExact = exact || isNew;
        cache.Collect(TimeSpan.Zero);
        Record();
        framesWithGaps = cache.HasGaps ? framesWithGaps + 1 : 0;
        // An ordinary frame waits only when gaps first appear, or while Engine.Hurry is set, so a
        // long run of gaps does not hold up every frame.
        if (cache.IsExact ? cache.Pending > 0 : framesWithGaps == 1 || cache.HasGaps && Engine.Hurry)
        {
            cache.Collect(cache.IsExact ? TimeSpan.FromMinutes(1) : Patience);
            Record();
        }
        // This follows the recording because Record clears the batch.
        if (isNew) batch.AddWarmUp(cache.Atlas.WhiteBeside(0));
        batch.Draw(viewport);
        if (!exact) Callback.Raise(foresight!.Look);
    }

    public void Dispose()
    {
        pictures?.Dispose();
        batch.Dispose();
    }

    void ISurface.Picture(Picture picture, in Matrix3x2 placement, Color color, in ISurface.Style style)
    {
        if (pictures!.Find(picture, Painter.ScaleOf(placement)) is not { } region) return;
        var (min, max) = (region.Area.Min, region.Area.Max);
        Span<Vertex> quad = stackalloc Vertex[4];
        for (int i = 0; i < quad.Length; i++)
        {
            // The corners run around the rectangle: (min, min), (max, min), (max, max), (min,
            // max). The batch's fan needs that order.
            var source = new Vector2(i is 1 or 2 ? max.X : min.X, i < 2 ? min.Y : max.Y);
            quad[i] = new Vertex(Vector2.Transform(source, placement), source, color);
        }
        batch.Add(quad, region, clip, style);
    }

    void ISurface.Polygon(Picture? picture, ReadOnlySpan<Vertex> corners, float scale, in ISurface.Style style)
    {
        // White is taken beside the last texture used, so a plain shape need not break the run.
        if (picture is null) batch.AddPlain(corners, pictures!.Atlas.WhiteBeside(batch.LastTexture), clip, style);
        else if (pictures!.Find(picture, scale) is { } region) batch.Add(corners, region, clip, style);
    }

    /// <summary>Starts afresh when the window has come to rest at a new size.</summary>
    private bool RenewCache(float scale)
    {
        steady = (scale, steady.Scale == scale ? steady.Frames + 1 : 0);
        // While the window is being resized the count stays at 0 and the old cache serves on; the
        // 21st frame in a row at one scale reaches 20 and replaces it.
        if (pictures is not null && (pictures.WindowScale == scale || steady.Frames < FramesBeforeRescale)) return false;
        pictures?.Dispose();
        pictures = new PictureCache(scale);
        foresight = new Foresight(pictures);
        return true;
    }

    private void Record()
    {
        pictures!.BeginFrame();
        batch.Clear();
        Callback.Raise(drawing.Draw);
    }
}
