using System.Collections.Concurrent;

namespace Driftward.Desktop;

/// <summary>
/// Keeps each picture in the atlas at the sizes at which it is drawn, in steps of √2 from the window's own scale. Painting happens on
/// worker threads; until a size is ready the nearest one stands in for it.
/// </summary>
internal sealed class PictureCache(float windowScale) : IDisposable
{
    private const int LowestLevel = -8, HighestLevel = 6;

    /// <summary>A size that an animation only passes through is not worth painting.</summary>
    private const int FramesBeforeRepaint = 8;

    private static readonly TaskFactory Painters =
        new(new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(2, Environment.ProcessorCount - 2)).ConcurrentScheduler);

    private readonly Dictionary<Picture, Slot[]> slotsOf = [];
    private readonly BlockingCollection<(Slot[] Slots, int Index, Raster? Raster, string? Problem)> painted = [];
    private int frame;

    public Atlas Atlas { get; } = new();

    public float WindowScale => windowScale;

    /// <summary>How many paintings are under way.</summary>
    public int Pending { get; private set; }

    /// <summary>Whether something has been asked for in this frame for which no size is ready.</summary>
    public bool HasGaps { get; private set; }

    /// <summary>Paints every size when it is first asked for, as a still picture needs.</summary>
    public bool IsExact { get; set; }

    public void BeginFrame() => (frame, HasGaps) = (frame + 1, false);

    /// <param name="scale">Canvas pixels for each pixel of the picture.</param>
    public Atlas.Region? Find(Picture picture, float scale)
    {
        if (!slotsOf.TryGetValue(picture, out var slots)) slotsOf[picture] = slots = new Slot[HighestLevel - LowestLevel + 1];
        int wanted = (int)Math.Clamp(MathF.Ceiling(2 * MathF.Log2(scale + 1e-6f) - .15f), LowestLevel, HighestLevel) - LowestLevel;
        ref var slot = ref slots[wanted];
        if (slot.Region is not null) return slot.Region;

        if (slot.LastFrame != frame) (slot.FramesWanted, slot.LastFrame) = (slot.LastFrame == frame - 1 ? slot.FramesWanted + 1 : 1, frame);
        if (IsExact || slot.FramesWanted > FramesBeforeRepaint) Order(picture, slots, wanted);
        else if (!Array.Exists(slots, static other => other.IsOrdered)) Order(picture, slots, Math.Max(wanted, -LowestLevel));

        for (int i = wanted + 1; i < slots.Length; i++)
            if (slots[i].Region is { } larger) return larger;
        for (int i = wanted - 1; i >= 0; i--)
            if (slots[i].Region is { } smaller) return smaller;
        HasGaps = true;
        return null;
    }

    /// <summary>Takes finished paintings into the atlas, waiting at most so long for those under way.</summary>
    public void Collect(TimeSpan patience)
    {
        long start = TimeProvider.System.GetTimestamp();
        while (Pending > 0)
        {
            var left = patience - TimeProvider.System.GetElapsedTime(start);
            if (!painted.TryTake(out var done, left > TimeSpan.Zero ? left : TimeSpan.Zero)) return;
            Pending--;
            if (done.Raster is null) Log.Error(done.Problem!);
            done.Slots[done.Index].Region = Atlas.Add(done.Raster ?? new Raster(new uint[9], 3, 3, new Rect(0, 0, 1, 1)));
        }
    }

    public void Dispose() => Atlas.Dispose();

    private void Order(Picture picture, Slot[] slots, int index)
    {
        if (slots[index].IsOrdered) return;
        slots[index].IsOrdered = true;
        Pending++;
        float scale = windowScale * MathF.Pow(2, (index + LowestLevel) / 2f);
        Painters.StartNew(() =>
        {
            try
            {
                var raster = picture is Glyph glyph
                    ? (glyph.Face as Typefaces ?? Typefaces.Installed).Paint(glyph, scale)
                    : SvgArt.Paint((Sprite)picture, scale);
                painted.Add((slots, index, raster, null));
            }
            catch (Exception problem) { painted.Add((slots, index, null, problem.Message)); }
        });
    }

    private struct Slot
    {
        public Atlas.Region? Region;
        public bool IsOrdered;
        public int LastFrame, FramesWanted;
    }
}
