namespace Driftward.Game;

public sealed partial class NavMap2D_Script
{
    public static void TransformPoints(Vector2[] points, Node trf)
    {
        for (int i = 0; i < points.Length; i++) points[i] = trf.ToWorld(points[i]);
    }

    /// <summary>
    /// Grows a clockwise outline and shrinks an anticlockwise one. It works in place, so each corner sees the one before it already moved.
    /// </summary>
    public static void InflatePolygon(Vector2[] points, float dist)
    {
        for (int i = 0; i < points.Length; i++)
        {
            var direction = (Before(points, i) - points[i]).Normalized() + (After(points, i) - points[i]).Normalized();
            points[i] += direction * (PointIsConcave(points, i) ? dist : -dist);
        }
    }

    public static bool PointIsConcave(Vector2[] points, int index) =>
        (points[index] - Before(points, index)).Cross(After(points, index) - points[index]) > 0;

    /// <summary>Parallel segments never cross, nor does one that starts on the other's line.</summary>
    public static bool SegmentsCross(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        float den = (b - a).Cross(d - c), numA = (d - c).Cross(a - c), numB = (b - a).Cross(a - c);
        return den != 0 && numA != 0 && numB != 0 && numA / den is >= 0 and <= 1 && numB / den is >= 0 and <= 1;
    }

    public static bool PointInsidePolygon(Vector2[] points, Vector2 point) => points.Length > 0 && new Polygon(points).Contains(point);

    private static Vector2 Before(Vector2[] points, int i) => points[(i == 0 ? points.Length : i) - 1];
    private static Vector2 After(Vector2[] points, int i) => points[i + 1 == points.Length ? 0 : i + 1];

    private static Vector2[] Inflated(Vector2[] points, float dist)
    {
        Vector2[] copy = [.. points];
        InflatePolygon(copy, dist);
        return copy;
    }

    /// <summary>An outline in the world. Its bounds spare most queries the edges.</summary>
    public sealed class Polygon(Vector2[] outline)
    {
        internal const float EdgeGap = .01f;

        public readonly Vector2[] points = outline;

        /// <summary>The outline moved just onto the walkable side.</summary>
        internal readonly Vector2[] rim = Inflated(outline, EdgeGap);

        private readonly Vector2 min = outline.Aggregate(Vector2.Min), max = outline.Aggregate(Vector2.Max);

        internal bool Contains(Vector2 point)
        {
            if (!point.CheckInside_Func(min, max)) return false;
            bool isInside = false;
            for (int i = 0; i < points.Length; i++)
            {
                // A corner on the point's level belongs to one of its two edges only, or the level of the topmost would count as inside.
                var (from, to) = (points[i], After(points, i));
                if (from.Y > point.Y == to.Y > point.Y) continue;
                isInside ^= point.X > from.X + (to.X - from.X) * (point.Y - from.Y) / (to.Y - from.Y);
            }
            return isInside;
        }

        internal bool IsCrossedBy(Vector2 a, Vector2 b)
        {
            if (Vector2.LessThanAny(Vector2.Max(a, b), min) || Vector2.GreaterThanAny(Vector2.Min(a, b), max)) return false;
            for (int i = 0; i < points.Length; i++)
                if (SegmentsCross(a, b, Before(points, i), points[i])) return true;
            return false;
        }
    }

    /// <summary>The first polygon is the walkable area, and all the others are holes in it.</summary>
    public sealed class PolyMap(Polygon[] masters, Polygon[] obstacles)
    {
        public readonly Polygon[] masterPolygons = masters, obstaclePolygons = obstacles;

        public PolyMap(Vector2[] masterPoints, Polygon[] obstacles) : this([new Polygon(masterPoints)], obstacles) { }

        public Polygon[] allPolygons { get; } = [.. masters, .. obstacles];
    }
}
