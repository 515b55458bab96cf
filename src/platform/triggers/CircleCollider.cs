/*
 * Hands the base class a centre point and the radius that thickens it.
 */
namespace Driftward.Platform;

/// <summary>A disc about its centre.</summary>
public sealed class CircleCollider : Collider
{
    /// <summary>
    /// One array can serve all circles because the base class only reads it.
    /// </summary>
    private static readonly Vector2[] Centre = [Vector2.Zero];

    public float Radius { get; set => Reshape(ref field, value); } = .5f;

    protected override (Vector2[] Points, float Radius) Outline() => (Centre, Radius);
}
