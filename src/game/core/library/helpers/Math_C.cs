namespace Driftward.Game;

/// <summary>Plane geometry. Angles are degrees from straight up, clockwise; a node's rotation counts the other way.</summary>
public static class Math_C
{
    private const float DegreesToRadians = 0.017453292f;
    private const float RadiansToDegrees = 57.29578f;

    public enum ReachFieldEdgeDir { None, Right_Up, Right_Down, Left_Up, Left_Down }

    /// <param name="isRelativeToRotate">Negates the angle, so that it can be used as a node's rotation.</param>
    public static float GetAngle_Func(Vector2 position, Vector2 target, bool isRelativeToRotate = false)
    {
        var direction = (target - position).Normalized();
        var angle = MathF.Atan2(direction.X, direction.Y) * RadiansToDegrees;
        if (angle < 0)
            angle += 360;
        return isRelativeToRotate ? -angle : angle;
    }

    public static Vector2 GetCircumferencePos_Func(Vector2 centre, float radius, float angle)
    {
        var (sin, cos) = MathF.SinCos((90 - angle) * DegreesToRadians);
        return centre + radius * new Vector2(cos, sin);
    }

    /// <summary>The rotation that turns a node's up direction towards the target.</summary>
    public static float GetLookAt_Func(Vector2 position, Vector2 target) => GetAngle_Func(position, target, isRelativeToRotate: true);

    public static Vector2 GetBezier_Func(Vector2 start, Vector2 curve, Vector2 arrive, float t) =>
        start * ((1 - t) * (1 - t)) + curve * (2 * (1 - t) * t) + arrive * (t * t);

    /// <summary>Counts <paramref name="value"/> places on from min, wrapping round in both directions. It is not a clamp.</summary>
    public static int Case_Func(int value, int min, int max)
    {
        if (max < min)
        {
            Log.Error("Max value is lower than Min value");
            return -1;
        }

        var remainder = value % (max - min + 1);
        return remainder >= 0 ? min + remainder : max + 1 + remainder;
    }

    /// <summary>The same on thousandths.</summary>
    public static float Case_Func(float value, float min, float max) =>
        Case_Func((int)(value * 1000), (int)(min * 1000), (int)(max * 1000)) * 0.001f;

    /// <summary>Where the line from start through target, continued, leaves the rectangle. The target lies inside it.</summary>
    public static Vector2 GetEdgePosInSquareArea_Func(Vector2 start, Vector2 target, Vector2 areaMin, Vector2 areaMax, Vector2 areaCentre)
    {
        var direction = (target - start).Normalized();
        if (direction == Vector2.Zero)
            return target;

        var quadrant = GetQuadrant(direction);
        var isRight = quadrant is ReachFieldEdgeDir.Right_Up or ReachFieldEdgeDir.Right_Down;
        var isUp = quadrant is ReachFieldEdgeDir.Right_Up or ReachFieldEdgeDir.Left_Up;
        var corner = areaCentre + new Vector2(isRight ? areaMax.X : areaMin.X, isUp ? areaMax.Y : areaMin.Y);
        var room = Vector2.Abs(corner - target);
        var toSide = direction.X == 0 ? float.PositiveInfinity : room.X / MathF.Abs(direction.X);
        var toTopOrBottom = direction.Y == 0 ? float.PositiveInfinity : room.Y / MathF.Abs(direction.Y);

        return target + (toSide < toTopOrBottom
            ? new Vector2(isRight ? room.X : -room.X, toSide * direction.Y)
            : new Vector2(toTopOrBottom * direction.X, isUp ? room.Y : -room.Y));
    }

    /// <summary>The edge counts as inside.</summary>
    public static bool CheckDistance_Func(Vector2 position, Vector2 target, float innerDist) =>
        Vector2.DistanceSquared(position, target) <= innerDist * innerDist;

    public static T Random_Func<T>(T[] array) => array.GetRandItem_Func();

    private static ReachFieldEdgeDir GetQuadrant(Vector2 direction) => (direction.X > 0, direction.Y > 0) switch
    {
        (true, true) => ReachFieldEdgeDir.Right_Up,
        (true, false) => ReachFieldEdgeDir.Right_Down,
        (false, true) => ReachFieldEdgeDir.Left_Up,
        (false, false) => ReachFieldEdgeDir.Left_Down,
    };
}
