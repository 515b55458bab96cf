using Raylib_cs;

namespace Driftward.Desktop;

/// <summary>Packs rasters into large textures, shelf by shelf, so that most of a frame is drawn in a few calls.</summary>
internal sealed class Atlas : IDisposable
{
    /// <summary>Where a raster lies: a point of its picture has the texture coordinates <c>Origin + point * Step</c>.</summary>
    public sealed record Region(uint Texture, Rect Area, Vector2 Origin, Vector2 Step)
    {
        public Vector2 At(Vector2 point) => Origin + point * Step;
    }

    public const int PageSize = 2048;

    private static readonly Raster WhitePixel = new([.. Enumerable.Repeat(uint.MaxValue, 9)], 3, 3, new Rect(0, 0, 1, 1));

    private readonly List<Page> pages = [];

    public int PageCount => pages.Count;

    /// <summary>Plain white, on the same page as a texture where possible, so that a plain shape does not break the batch.</summary>
    public Region WhiteBeside(uint texture)
    {
        foreach (var page in pages)
            if (page.Texture == texture) return page.White;
        return (pages.Count > 0 ? pages[0] : AddPage()).White;
    }

    public Region Add(Raster raster)
    {
        foreach (var page in pages)
            if (page.TryAdd(raster) is { } region) return region;
        return AddPage().TryAdd(raster)!;
    }

    public void Dispose()
    {
        foreach (var page in pages) Rlgl.UnloadTexture(page.Texture);
        pages.Clear();
    }

    private Page AddPage()
    {
        pages.Add(new Page());
        return pages[^1];
    }

    private sealed class Page
    {
        private readonly List<(int Top, int Height, int Used)> shelves = [];

        public unsafe Page()
        {
            Texture = Rlgl.LoadTexture(null, PageSize, PageSize, PixelFormat.UncompressedR8G8B8A8, 1);
            Raylib.SetTextureFilter(new Texture2D { Id = Texture, Mipmaps = 1 }, TextureFilter.Bilinear);
            Raylib.SetTextureWrap(new Texture2D { Id = Texture }, TextureWrap.Clamp);
            White = Upload(WhitePixel, PageSize - WhitePixel.Width, PageSize - WhitePixel.Height) with { Step = Vector2.Zero };
        }

        public uint Texture { get; }

        public Region White { get; }

        public Region? TryAdd(Raster raster)
        {
            int index = shelves.FindIndex(shelf =>
                shelf.Height >= raster.Height && shelf.Height <= raster.Height * 1.5f + 8 && shelf.Used + raster.Width <= PageSize);
            if (index < 0)
            {
                int top = shelves.Count == 0 ? 0 : shelves[^1].Top + shelves[^1].Height;
                if (top + raster.Height > PageSize - WhitePixel.Height) return null;
                index = shelves.Count;
                shelves.Add((top, raster.Height, 0));
            }
            var found = shelves[index];
            shelves[index] = found with { Used = found.Used + raster.Width };
            return Upload(raster, found.Used, found.Top);
        }

        private unsafe Region Upload(Raster raster, int x, int y)
        {
            fixed (uint* pixels = raster.Pixels)
                Rlgl.UpdateTexture(Texture, x, y, raster.Width, raster.Height, PixelFormat.UncompressedR8G8B8A8, pixels);
            var step = new Vector2(raster.Width - 2, 2 - raster.Height) / raster.Area.Size / PageSize;
            return new Region(Texture, raster.Area, new Vector2(x + 1, y + raster.Height - 1) / PageSize - raster.Area.Min * step, step);
        }
    }
}
