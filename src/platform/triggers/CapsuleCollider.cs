/*
 * Reduces the size to a segment and a radius, which the base class places in the world.
 */
namespace Driftward.Platform;

/// <summary>A box whose shorter sides are fully rounded.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector2 Size { get; set => Reshape(ref field, value); } = Vector2.One;

    protected override (Vector2[] Points, float Radius) Outline()
    {
        float radius = Math.Min(Size.X, Size.Y) / 2;
        // For 4 by 2 the radius is 1 and the segment runs from (-1, 0) to (1, 0).
        var end = Size / 2 - new Vector2(radius);
        return ([-end, end], radius);
    }
}
