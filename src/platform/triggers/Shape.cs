/*
 * Decides whether two thickened outlines overlap. Overlaps first asks whether either outline holds
 * a point of the other, then compares each pair of edges through GapSquared with the sum of the
 * two radii. A shape without points overlaps nothing.
 */
namespace Driftward.Platform;

/// <summary>A point, a segment or a polygon, thickened by a radius: so a circle, a capsule, a box or any outline.</summary>
public readonly ref struct Shape(ReadOnlySpan<Vector2> points, float radius)
{
    public ReadOnlySpan<Vector2> Points { get; } = points;
    public float Radius { get; } = radius;

    /// <summary>
    /// Two points make one edge, not one there and one back, and a single point makes an edge from
    /// itself to itself.
    /// </summary>
    private int EdgeCount => Points.Length > 2 ? Points.Length : Math.Min(1, Points.Length);

    public bool Overlaps(Shape other)
    {
        if (Points.IsEmpty || other.Points.IsEmpty) return false;
        // One point of each is enough: if an outline lies only partly inside the other, their
        // edges cross and the loops find it.
        if (Encloses(other.Points[0]) || other.Encloses(Points[0])) return true;
        // Radii 1 and 2 with centres 3 apart give 9 against 9, so shapes that just touch overlap.
        float reach = Radius + other.Radius;
        for (int i = 0; i < EdgeCount; i++)
            for (int j = 0; j < other.EdgeCount; j++)
                if (GapSquared(Points[i], After(i), other.Points[j], other.After(j)) <= reach * reach) return true;
        return false;
    }

    private static float GapSquared(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        // Each segment's ends must lie strictly on opposite sides of the other. Segments that
        // touch or lie in line fall through to the end-point distances.
        if ((b - a).Cross(c - a) * (b - a).Cross(d - a) < 0 && (d - c).Cross(a - c) * (d - c).Cross(b - c) < 0) return 0;
        static float Gap(Vector2 point, Vector2 from, Vector2 to) => Vector2.DistanceSquared(point, point.ClosestOnSegment(from, to));
        return Math.Min(Math.Min(Gap(a, c, d), Gap(b, c, d)), Math.Min(Gap(c, a, b), Gap(d, a, b)));
    }

    private Vector2 After(int i) => Points[(i + 1) % Points.Length];

    private bool Encloses(Vector2 point)
    {
        bool inside = false;
        for (int i = 0; i < Points.Length && Points.Length > 2; i++)
        {
            var (from, to) = (Points[i], After(i));
            // The first test passes only when the edge's ends differ in height, so the division is
            // never by zero. Each edge crossed to the right of the point flips the answer.
            if (from.Y > point.Y != to.Y > point.Y && point.X < from.X + (point.Y - from.Y) / (to.Y - from.Y) * (to.X - from.X))
                inside = !inside;
        }
        return inside;
    }
}
