using Raylib_cs;

namespace Driftward.Desktop;

/// <summary>
/// Holds rasters in textures, within a fixed amount of memory: what has not been drawn for longest makes room. Small rasters share one
/// page, since every change of texture is dear in software rendering. A large one has a texture of its own.
/// </summary>
internal sealed class Atlas : IDisposable
{
    /// <summary>Where a raster lies: a point of its picture has the texture coordinates <c>Origin + point * Step</c>.</summary>
    public sealed record Region(AtlasBlock Block, Rect Area, Vector2 Origin, Vector2 Step)
    {
        public uint Texture => Block.Texture.Id;

        public Vector2 At(Vector2 point) => Origin + point * Step;
    }

    // Pixels at the default window size.
    private const int BlockWidth = 512, BlockHeight = 256, MostSharedPixels = 160 * 160, LargePixels = 4_500_000;

    private const int Columns = 7, Rows = 8, WhiteStrip = 4, OpenBlocks = 3;

    /// <summary>What was drawn within so many frames is never dropped; the atlas grows instead.</summary>
    private const int FramesInUse = 10;

    private readonly List<Region> whiteOfPages = [];
    private readonly List<AtlasBlock> shared = [], large = [];

    // New rasters go into the few newest blocks only, and letters apart from the rest, so that a block falls out of use as a whole.
    private readonly Queue<AtlasBlock> openToLetters = [], openToSprites = [];

    private readonly int blockWidth, blockHeight, mostSharedPixels;
    private long roomForLarge;

    /// <param name="zoom">The window's size, as a multiple of the default.</param>
    public Atlas(float zoom)
    {
        // Any larger, and a page would be too much for some graphics cards.
        float pageZoom = Math.Clamp(zoom, .5f, 2);
        (blockWidth, blockHeight) = ((int)(BlockWidth * pageZoom), (int)(BlockHeight * pageZoom));
        (mostSharedPixels, roomForLarge) = ((int)(MostSharedPixels * pageZoom * pageZoom), (long)(LargePixels * zoom * zoom));
        AddPage();
    }

    public int Frame { get; private set; }

    public void BeginFrame()
    {
        Frame++;
        while (roomForLarge < 0 && LongestUnused(large) is { } block)
        {
            block.Drop();
            large.Remove(block);
            roomForLarge += block.Texture.Width * block.Texture.Height;
            Rlgl.UnloadTexture(block.Texture.Id);
        }
    }

    /// <summary>Plain white, on the same page as a texture where possible, so that a plain shape does not break the batch.</summary>
    public Region WhiteBeside(uint texture)
    {
        foreach (var white in whiteOfPages)
            if (white.Texture == texture) return white;
        return whiteOfPages[0];
    }

    public Region Add(Raster raster, bool isLetter)
    {
        bool isSmall = raster.Width * raster.Height <= mostSharedPixels && raster.Width <= blockWidth && raster.Height <= blockHeight;
        var region = isSmall ? AddSmall(raster, isLetter ? openToLetters : openToSprites) : AddLarge(raster);
        region.Block.LastFrame = Frame;
        return region;
    }

    public void Dispose()
    {
        foreach (var block in large.Concat(whiteOfPages.Select(white => white.Block))) Rlgl.UnloadTexture(block.Texture.Id);
    }

    private static unsafe Texture2D NewTexture(int width, int height)
    {
        uint id = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        var texture = new Texture2D { Id = id, Width = width, Height = height, Mipmaps = 1 };
        Raylib.SetTextureFilter(texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(texture, TextureWrap.Clamp);
        return texture;
    }

    private AtlasBlock? LongestUnused(List<AtlasBlock> blocks) =>
        blocks.MinBy(block => block.LastFrame) is { } oldest && oldest.LastFrame < Frame - FramesInUse ? oldest : null;

    private Region AddSmall(Raster raster, Queue<AtlasBlock> open)
    {
        foreach (var block in open)
            if (!block.IsDropped && block.TryAdd(raster) is { } region) return region;

        if (LongestUnused(shared) is null) AddPage();
        int index = shared.IndexOf(LongestUnused(shared)!);
        open.Enqueue(shared[index] = shared[index].Drop());
        if (open.Count > OpenBlocks) open.Dequeue();
        return shared[index].TryAdd(raster)!;
    }

    private Region AddLarge(Raster raster)
    {
        large.Add(new AtlasBlock(NewTexture(raster.Width, raster.Height), 0, 0, raster.Width, raster.Height));
        roomForLarge -= raster.Width * raster.Height;
        return large[^1].TryAdd(raster)!;
    }

    private void AddPage()
    {
        var texture = NewTexture(Columns * blockWidth, Rows * blockHeight + WhiteStrip);
        for (int i = 0; i < Columns * Rows; i++)
            shared.Add(new AtlasBlock(texture, i % Columns * blockWidth, i / Columns * blockHeight, blockWidth, blockHeight));
        using var white = Raster.Plain(SkiaSharp.SKColors.White);
        whiteOfPages.Add(new AtlasBlock(texture, 0, Rows * blockHeight, WhiteStrip, WhiteStrip).TryAdd(white)! with { Step = default });
    }
}
