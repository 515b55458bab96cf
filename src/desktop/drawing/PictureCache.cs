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

    /// <summary>No painting has more pixels than so many windows. Only rays and glows are shown larger, and they bear stretching.</summary>
    private const int MostScreens = 2;

    /// <summary>How long a frame goes on taking in paintings that it can do without.</summary>
    private static readonly TimeSpan UploadTime = TimeSpan.FromMilliseconds(3);

    private static readonly TaskFactory Painters =
        new(new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(2, Environment.ProcessorCount - 2)).ConcurrentScheduler);

    private readonly Dictionary<Picture, Slot?[]> slotsOf = [];
    private readonly BlockingCollection<(Slot Slot, Raster? Raster, string? Problem)> painted = [];
    private readonly List<Slot> gaps = [];

    public Atlas Atlas { get; } = new(windowScale * Canvas.Size.Y / GameWindow.DefaultSize.Y);

    public float WindowScale => windowScale;

    /// <summary>How many paintings are under way.</summary>
    public int Pending { get; private set; }

    /// <summary>Whether something has been asked for in this frame for which no size is ready.</summary>
    public bool HasGaps => gaps.Count > 0;

    /// <summary>Paints every size when it is first asked for, as a still picture needs.</summary>
    public bool IsExact { get; set; }

    public void BeginFrame()
    {
        Atlas.BeginFrame();
        gaps.Clear();
    }

    public bool HasMet(Picture picture) => slotsOf.ContainsKey(picture);

    /// <param name="scale">Canvas pixels for each pixel of the picture.</param>
    public Atlas.Region? Find(Picture picture, float scale)
    {
        var slots = SlotsOf(picture);
        int wanted = IndexIn(slots, scale);
        var slot = slots[wanted] ??= new Slot(picture);
        if (slot.Region is null)
        {
            if (slot.WantIn(Atlas.Frame) > FramesBeforeRepaint || IsExact) Order(picture, slots, wanted);
            slot = Nearest(slots, wanted, static other => other.Region is not null) ?? Coming(picture, slots, wanted);
        }
        if (slot.Region is null) gaps.Add(slot);
        return Use(slot);
    }

    /// <summary>Sees to it that some size of a picture is there when it is asked for.</summary>
    public void Expect(Picture picture, float scale)
    {
        var slots = SlotsOf(picture);
        Use(Coming(picture, slots, IndexIn(slots, scale)));
    }

    /// <summary>Takes finished paintings into the atlas, and waits at most so long for those that this frame lacks.</summary>
    public void Collect(TimeSpan patience)
    {
        long start = TimeProvider.System.GetTimestamp();
        while (Pending > 0)
        {
            bool isWanting = IsExact || gaps.Exists(static slot => slot.IsPending);
            var spent = TimeProvider.System.GetElapsedTime(start);
            var wait = isWanting && patience > spent ? patience - spent : TimeSpan.Zero;
            if (wait == TimeSpan.Zero && spent > UploadTime || !painted.TryTake(out var done, wait)) return;
            Pending--;
            if (done.Raster is null) Log.Error(done.Problem!);
            using var raster = done.Raster ?? Raster.Plain(SkiaSharp.SKColors.Transparent);
            (done.Slot.Region, done.Slot.IsPending) = (Atlas.Add(raster, isLetter: done.Slot.Picture is Glyph), false);
        }
    }

    public void Dispose() => Atlas.Dispose();

    private static int IndexIn(Slot?[] slots, float scale) =>
        (int)Math.Clamp(MathF.Ceiling(2 * MathF.Log2(scale + 1e-6f) - .15f) - LowestLevel, 0, slots.Length - 1);

    /// <summary>A larger size looks better than a smaller one, so those come first.</summary>
    private static Slot? Nearest(Slot?[] slots, int wanted, Predicate<Slot> serves)
    {
        for (int i = wanted; i < slots.Length; i++)
            if (slots[i] is { } larger && serves(larger)) return larger;
        for (int i = wanted - 1; i >= 0; i--)
            if (slots[i] is { } smaller && serves(smaller)) return smaller;
        return null;
    }

    private Atlas.Region? Use(Slot slot)
    {
        slot.Region?.Block.LastFrame = Atlas.Frame;
        return slot.Region;
    }

    private Slot?[] SlotsOf(Picture picture)
    {
        if (slotsOf.TryGetValue(picture, out var slots)) return slots;
        // Each level has twice the pixels of the one below.
        float levelsThatFit = MathF.Log2(MostScreens * Canvas.Size.X * Canvas.Size.Y / (picture.Size.X * picture.Size.Y));
        return slotsOf[picture] = new Slot[(int)Math.Clamp(levelsThatFit, 0, HighestLevel) - LowestLevel + 1];
    }

    /// <summary>The nearest size that is ready or under way. The first is at least full size, as many things grow from nothing.</summary>
    private Slot Coming(Picture picture, Slot?[] slots, int wanted) =>
        Nearest(slots, wanted, static slot => slot.IsOrdered) ?? Order(picture, slots, Math.Max(wanted, -LowestLevel));

    private Slot Order(Picture picture, Slot?[] slots, int index)
    {
        var slot = slots[index] ??= new Slot(picture);
        if (!slot.IsOrdered) Paint(slot, windowScale * MathF.Pow(2, (index + LowestLevel) / 2f));
        return slot;
    }

    private void Paint(Slot slot, float scale)
    {
        slot.IsPending = true;
        Pending++;
        Painters.StartNew(() =>
        {
            try
            {
                var raster = slot.Picture is Glyph glyph
                    ? (glyph.Face as Typefaces ?? Typefaces.Installed).Paint(glyph, scale)
                    : SvgArt.Paint((Sprite)slot.Picture, scale);
                painted.Add((slot, raster, null));
            }
            catch (Exception problem) { painted.Add((slot, null, problem.Message)); }
        });
    }

    /// <summary>One size of one picture.</summary>
    private sealed class Slot(Picture picture)
    {
        private int lastWanted, framesWanted;

        public Picture Picture => picture;

        public Atlas.Region? Region { get => field is { Block.IsDropped: false } ? field : null; set; }

        public bool IsPending { get; set; }

        public bool IsOrdered => IsPending || Region is not null;

        /// <summary>Gives the number of frames in a row in which it has been wanted.</summary>
        public int WantIn(int frame)
        {
            if (lastWanted != frame) (framesWanted, lastWanted) = (lastWanted == frame - 1 ? framesWanted + 1 : 1, frame);
            return framesWanted;
        }
    }
}
