/*
 * Stateless vector arithmetic for a Y-up plane, with angles in degrees; capping a length builds on
 * the guarded normalising.
 */
namespace Driftward.Platform;

/// <summary>What <see cref="Vector2"/> lacks.</summary>
public static class Vectors
{
    /// <summary>
    /// Lengths up to this yield zero, so no division by zero makes NaN.
    /// </summary>
    private const float Tiny = 1e-5f;

    /// <summary>The direction, or zero for a tiny vector.</summary>
    public static Vector2 Normalized(this Vector2 vector) => vector.Length() is > Tiny and var length ? vector / length : Vector2.Zero;

    /// <summary>Turned anticlockwise.</summary>
    public static Vector2 Rotated(this Vector2 vector, float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new Vector2(vector.X * cos - vector.Y * sin, vector.X * sin + vector.Y * cos);
    }

    /// <summary>Degrees anticlockwise from the X axis.</summary>
    public static float Heading(this Vector2 vector) => float.RadiansToDegrees(MathF.Atan2(vector.Y, vector.X));

    /// <summary>
    /// Positive when b lies anticlockwise of a: (1, 0) with (0, 1) gives 1.
    /// </summary>
    public static float Cross(this Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>
    /// Shorter vectors return unchanged; (3, 4) limited to 2 gives (1.2, 1.6).
    /// </summary>
    public static Vector2 Limited(this Vector2 vector, float length) =>
        vector.LengthSquared() > length * length ? vector.Normalized() * length : vector;

    /// <summary>
    /// Projects the point as a fraction clamped to 0–1, so points beyond an end give that end.
    /// </summary>
    public static Vector2 ClosestOnSegment(this Vector2 point, Vector2 a, Vector2 b)
    {
        var along = b - a;
        float lengthSquared = along.LengthSquared();
        return lengthSquared == 0 ? a : a + along * Math.Clamp(Vector2.Dot(point - a, along) / lengthSquared, 0, 1);
    }
}
