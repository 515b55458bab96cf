namespace Driftward.Content;

/// <summary>Puts pictures on the field at a size given in world units.</summary>
internal static class EffectArt
{
    private const float FigureBox = 256;

    public static SpriteView Draw(Node node, string art, float width)
    {
        var sprite = Sprite.Get(art);
        return node.Add(new SpriteView { Sprite = sprite, PixelsPerUnit = sprite.Size.X / width });
    }

    /// <param name="size">Of the figure's whole drawing box.</param>
    public static Skeleton Rig(Node node, string figure, bool isElite, float size, params PoseClip[] clips) => node.Add(new Skeleton
    {
        Figure = Figure.Get(figure), Skin = isElite ? "elite" : null, PixelsPerUnit = FigureBox / size, Clips = clips,
    });

    /// <summary>Shrinking bits that stay where a flying thing has been.</summary>
    public static ParticleEmitter Trail(string art, float size, Color color) => new()
    {
        Sprite = Sprite.Get($"effects/{art}"), Colors = [color], Size = (size, size * 1.5f), Rate = 45, Loop = true, Duration = 1,
        Life = (.18f, .32f), Area = new(size * .4f), Rotation = (0, 360), StaysBehind = true, SizeOverLife = Curve.Linear((0, 1), (1, .2f)),
    };
}
