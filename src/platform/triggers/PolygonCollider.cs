namespace Driftward.Platform;

/// <summary>Any outline that does not cross itself.</summary>
public sealed class PolygonCollider : Collider
{
    public Vector2[] Points { get; set => Reshape(ref field, value); } = [];

    protected override (Vector2[] Points, float Radius) Outline() => (Points, 0);
}
