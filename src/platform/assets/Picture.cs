namespace Driftward.Platform;

/// <summary>Something that the renderer can turn into a texture. Its space is in pixels, from the bottom left corner.</summary>
public abstract class Picture
{
    public abstract Vector2 Size { get; }
}
