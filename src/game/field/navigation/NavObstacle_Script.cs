namespace Driftward.Game;

/// <summary>A shape that a navigation map cuts out of the walkable area. Outlines run clockwise.</summary>
public sealed class NavObstacle_Script : Component
{
    public required Collider thisCol;

    /// <summary>Grows this obstacle beyond the characters' radius.</summary>
    public float extraOffset;

    public bool invertPolygon;

    public enum ShapeType { None = 0, Polygon = 1, Box = 2 }

    public Collider ThisCol => thisCol;

    public ShapeType shapeType => thisCol switch
    {
        PolygonCollider => ShapeType.Polygon,
        BoxCollider => ShapeType.Box,
        _ => ShapeType.None,
    };

    public void Init_Func()
    {
        // The collider only describes the shape, and must not fill the buffers of overlap queries.
        thisCol.Enabled = false;
        Deactivate_Func();
    }

    public void Activate_Func() => Node.Shown = true;
    public void Deactivate_Func() => Node.Shown = false;

    /// <summary>A new array, in the obstacle's own space; empty for a collider without corners.</summary>
    public Vector2[] GetPathPoints()
    {
        Vector2[] points = thisCol switch
        {
            PolygonCollider polygon => [.. polygon.Points.Select(point => point + polygon.Offset)],
            BoxCollider box => [Corner(box, -1, 1), Corner(box, 1, 1), Corner(box, 1, -1), Corner(box, -1, -1)],
            _ => [],
        };
        if (invertPolygon) Array.Reverse(points);
        return points;
    }

    internal static Vector2 Corner(BoxCollider box, int x, int y) => box.Offset + box.Size / 2 * new Vector2(x, y);
}
