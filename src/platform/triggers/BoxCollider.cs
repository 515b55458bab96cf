/*
 * Gives the base class four corners and no rounding; a new size makes it rebuild them when the
 * shape is next read.
 */
namespace Driftward.Platform;

/// <summary>A rectangle about its centre.</summary>
public sealed class BoxCollider : Collider
{
    public Vector2 Size { get; set => Reshape(ref field, value); } = Vector2.One;

    protected override (Vector2[] Points, float Radius) Outline()
    {
        var half = Size / 2;
        return ([-half, new(half.X, -half.Y), half, new(-half.X, half.Y)], 0);
    }
}
