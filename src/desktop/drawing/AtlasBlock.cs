using Raylib_cs;

namespace Driftward.Desktop;

/// <summary>A rectangle of a texture that is filled shelf by shelf, and given up as a whole when it has long been out of use.</summary>
internal sealed class AtlasBlock(Texture2D texture, int left, int top, int width, int height)
{
    private readonly List<(int Top, int Height, int Used)> shelves = [];

    public Texture2D Texture => texture;

    public int LastFrame { get; set; } = int.MinValue;

    /// <summary>Its regions no longer show their pictures.</summary>
    public bool IsDropped { get; private set; }

    public Atlas.Region? TryAdd(Raster raster)
    {
        int index = shelves.FindIndex(shelf =>
            shelf.Height >= raster.Height && shelf.Height <= raster.Height * 1.3f + 6 && shelf.Used + raster.Width <= width);
        if (index < 0)
        {
            int below = shelves is [.., var last] ? last.Top + last.Height : 0;
            if (below + raster.Height > height) return null;
            index = shelves.Count;
            shelves.Add((below, raster.Height, 0));
        }
        var found = shelves[index];
        shelves[index] = found with { Used = found.Used + raster.Width };
        return Upload(raster, left + found.Used, top + found.Top);
    }

    /// <summary>Gives an empty block for the same rectangle.</summary>
    public AtlasBlock Drop()
    {
        IsDropped = true;
        return new AtlasBlock(texture, left, top, width, height);
    }

    private unsafe Atlas.Region Upload(Raster raster, int x, int y)
    {
        Rlgl.UpdateTexture(texture.Id, x, y, raster.Width, raster.Height, PixelFormat.UncompressedR8G8B8A8, (void*)raster.Pixels);
        var size = new Vector2(texture.Width, texture.Height);
        var step = new Vector2(raster.Width - 2, 2 - raster.Height) / raster.Area.Size / size;
        return new Atlas.Region(this, raster.Area, new Vector2(x + 1, y + raster.Height - 1) / size - raster.Area.Min * step, step);
    }
}
