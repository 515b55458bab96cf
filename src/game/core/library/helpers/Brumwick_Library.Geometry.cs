/*
 * Extends positions and nodes with angles, distances, range checks, offsets and random points,
 * leaving the angle and circle calculations to Math_C and the draws to Random_C. The node
 * overloads read Position and then follow the same path as the vector ones. Vectors come back as
 * new values; among these methods only LookAt_Func changes its node.
 */
namespace Driftward.Game;

// Short forms of Math_C over positions and nodes. Nodes count by their world position.
public static partial class Brumwick_Library
{
    public static float GetAngle_Func(this Vector2 position, Vector2 target, bool isRelativeToRotate = false) =>
        Math_C.GetAngle_Func(position, target, isRelativeToRotate);

    public static float GetAngle_Func(this Node node, Vector2 target, bool isRelativeToRotate = false) =>
        Math_C.GetAngle_Func(node.Position, target, isRelativeToRotate);

    /// <summary>
    /// Sets the world rotation, so a rotated parent doesn't throw the aim off.
    /// </summary>
    public static void LookAt_Func(this Node node, Vector2 target) => node.Rotation = Math_C.GetLookAt_Func(node.Position, target);

    /// <summary>
    /// Reads the target's position once; a moving target needs a new call.
    /// </summary>
    public static void LookAt_Func(this Node node, Node target) => node.LookAt_Func(target.Position);

    /// <summary>
    /// The angle is in degrees, as the overload without one draws it between 0 and 360.
    /// </summary>
    public static Vector2 GetCircumferencePos_Func(this Vector2 centre, float radius, float angle) =>
        Math_C.GetCircumferencePos_Func(centre, radius, angle);

    /// <summary>A random point on the circle.</summary>
    public static Vector2 GetCircumferencePos_Func(this Vector2 centre, float radius) =>
        Math_C.GetCircumferencePos_Func(centre, radius, Random_C.Random_Func(0f, 360f));

    public static float GetDistance_Func(this Vector2 position, Vector2 target) => Vector2.Distance(position, target);

    public static float GetDistance_Func(this Node node, Vector2 target) => Vector2.Distance(node.Position, target);

    public static float GetDistance_Func(this Node node, Node target) => Vector2.Distance(node.Position, target.Position);

    public static bool CheckDistance_Func(this Vector2 position, Vector2 target, float innerDist) =>
        Math_C.CheckDistance_Func(position, target, innerDist);

    /// <summary>
    /// The limit itself counts as close: points 5 apart pass with a distance of 5. A negative
    /// distance matches nothing.
    /// </summary>
    public static bool CheckClose_Func(this Vector2 position, Vector2 target, float distance) =>
        Vector2.Distance(position, target) <= distance;

    public static bool CheckClose_Func(this Vector2 position, Node target, float distance) =>
        position.CheckClose_Func(target.Position, distance);

    /// <summary>
    /// The edges count as inside. min must not exceed max on either axis, since the corners aren't
    /// sorted: with min.X 5 and max.X 2 no point passes.
    /// </summary>
    public static bool CheckInside_Func(this Vector2 target, Vector2 min, Vector2 max) =>
        min.X <= target.X && target.X <= max.X && min.Y <= target.Y && target.Y <= max.Y;

    public static bool CheckInside_Func(this Vector2 target, Node min, Node max) => target.CheckInside_Func(min.Position, max.Position);

    public static Vector2 GetRight_Func(this Vector2 position, float value) => new(position.X + value, position.Y);

    public static Vector2 GetUp_Func(this Vector2 position, float value) => new(position.X, position.Y + value);

    /// <summary>
    /// The bounds are absolute coordinates, not offsets: the old X is dropped and only Y is kept.
    /// </summary>
    public static Vector2 GetRandX_Func(this Vector2 position, float minX, float maxX) => new(Random_C.Random_Func(minX, maxX), position.Y);

    public static Vector2 GetRandY_Func(this Vector2 position, float minY, float maxY) => new(position.X, Random_C.Random_Func(minY, maxY));

    /// <summary>
    /// X is replaced first and Y second, so nothing of the starting position is left in the result.
    /// That lets the overload for an extent call this on the extent itself.
    /// </summary>
    public static Vector2 GetRand_Func(this Vector2 position, float minX, float maxX, float minY, float maxY) =>
        position.GetRandX_Func(minX, maxX).GetRandY_Func(minY, maxY);

    /// <summary>A random point between the origin and the extent.</summary>
    public static Vector2 GetRand_Func(this Vector2 extent) =>
        extent == Vector2.Zero ? Vector2.Zero : extent.GetRand_Func(0, extent.X, 0, extent.Y);
}
