namespace Driftward.Platform;

/// <summary>A corner of a polygon. <paramref name="Source"/> is a point of the picture, in its pixels.</summary>
public readonly record struct Vertex(Vector2 Position, Vector2 Source, Color Color)
{
    public static Vertex Lerp(Vertex from, Vertex to, float t) =>
        new(Vector2.Lerp(from.Position, to.Position, t), Vector2.Lerp(from.Source, to.Source, t), Color.Lerp(from.Color, to.Color, t));
}
