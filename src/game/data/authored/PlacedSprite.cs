namespace Driftward.Game;

/// <summary>A picture with the place and scale at which it sits in its frame.</summary>
public sealed record PlacedSprite(Sprite Sprite, Vector2 Position, Vector2 Scale)
{
    public PlacedSprite(Sprite sprite) : this(sprite, Vector2.Zero, Vector2.One) { }

    public void ShowOn(Image image)
    {
        image.Sprite = Sprite;
        image.SetNativeSize();
        image.Node.LocalPosition = Position;
        image.Node.LocalScale = Scale;
    }
}
