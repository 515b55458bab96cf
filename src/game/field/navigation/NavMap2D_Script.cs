/*
 * Builds a field's walkable polygons from colliders and answers questions about standing, sight
 * and routes on them. Building has a fixed order: the polygons are set, nodes are placed at the
 * corners a path can bend round, and nodes in sight of each other are linked. FindPath tries the
 * straight line first, and otherwise ties its start and end into those nodes for one search.
 * Obstacles that are added or removed count only after the next build.
 */
using static Driftward.Game.NavObstacle_Script;

namespace Driftward.Game;

/// <summary>A field's walkable area as polygons. It says where one can stand, and finds ways round the corners.</summary>
public sealed partial class NavMap2D_Script : Component
{
    /// <summary>How far the path nodes keep from the corners.</summary>
    private const float NodeGap = .05f;

    /// <summary>
    /// Adding and removing both ignore obstacles on other layers, so changing the mask in between
    /// leaves an obstacle in the list.
    /// </summary>
    public Layers obstaclesMask = Layers.All;

    /// <summary>The characters' radius: obstacles grow and the area shrinks by it.</summary>
    public float radiusOffset = .1f;

    public bool invertMasterPolygon;

    private readonly List<NavObstacle_Script> navObstacleList = [];
    private readonly List<PathNode> nodeList = [];
    private readonly Queue<PathRequest> pathRequestQueue = new();
    /// <summary>
    /// Shared by all searches, so only one may run at a time.
    /// </summary>
    private readonly PathNode startNode = new(default), endNode = new(default);
    private PolyMap? polyMapClass;
    private Collider? masterCollider;
    private bool isProcessingPath;

    public List<NavObstacle_Script> NavObstacleList => navObstacleList;
    public int NodesCount => nodeList.Count;
    public bool IsPendingRequest => isProcessingPath;
    public Collider? MasterCollider => masterCollider ??= Node.Get<Collider>();

    private Polygon[] Polygons => polyMapClass?.allPolygons ?? [];

    public void Init_Func() => isProcessingPath = false;

    public void SetMasterCol_Func(Collider col, bool isGenerateMap)
    {
        masterCollider = col;
        col.Enabled = false;
        if (isGenerateMap) GenerateMap_Master_Func();
    }

    public void AddObstacle_Func(NavObstacle_Script obstacle, bool isGenerateMap)
    {
        if (!obstaclesMask.Meets(obstacle.ThisCol.Layer)) return;
        if (!navObstacleList.Contains(obstacle)) navObstacleList.Add(obstacle);
        obstacle.Activate_Func();
        // Each build links all nodes afresh, so for several obstacles pass false and build once at
        // the end.
        if (isGenerateMap) GenerateMap_Obstacle_Func();
    }

    public void RemoveObstacle_Func(NavObstacle_Script obstacle, bool isGenerateMap)
    {
        if (!obstaclesMask.Meets(obstacle.ThisCol.Layer)) return;
        navObstacleList.Remove(obstacle);
        obstacle.Deactivate_Func();
        if (isGenerateMap) GenerateMap_Obstacle_Func();
    }

    /// <summary>
    /// Leaves the obstacles active and the built map as it was until the next build.
    /// </summary>
    public void ResetObstacle_Func() => navObstacleList.Clear();
    public void GenerateMap_Obstacle_Func() => GenerateMap(generateMaster: false);
    public void GenerateMap_Master_Func() => GenerateMap(generateMaster: true);
    public void GenerateMap(bool generateMaster) => SetCustomMap(CreatePolyMap(generateMaster));

    public void SetCustomMap(PolyMap polyMap)
    {
        polyMapClass = polyMap;
        CreateNodes();
        LinkNodes();
    }

    /// <summary>Everything can be walked on until the map is first built.</summary>
    public bool CheckPointIsValid_Func(Vector2 point)
    {
        var polygons = Polygons;
        for (int i = 0; i < polygons.Length; i++)
            if (polygons[i].Contains(point) != (i == 0)) return false;
        return true;
    }

    public Vector2 GetValidPos_Func(Vector2 point) => CheckPointIsValid_Func(point) ? point : GetCloserEdgePoint_Func(point);

    /// <summary>The closest walkable point on an edge or at a corner.</summary>
    public Vector2 GetCloserEdgePoint_Func(Vector2 point)
    {
        // Stays at zero when there is no walkable candidate, for instance before the first build.
        var (best, bestDistance) = (Vector2.Zero, float.PositiveInfinity);
        foreach (var polygon in Polygons)
        {
            for (int i = 0; i < polygon.rim.Length; i++)
            {
                var corner = polygon.rim[i];
                var along = (After(polygon.rim, i) - corner).Normalized();
                var projected = corner + along * Vector2.Dot(point - corner, along);
                // The way to the projection must cross the edge itself. For an edge from x = 0 to
                // 4, a point at x = 6 projects beyond the end, and only the corners are left to
                // it.
                if (SegmentsCross(point, projected, polygon.points[i], After(polygon.points, i))) Consider(projected);
                Consider(corner);
            }
        }
        return best;

        void Consider(Vector2 candidate)
        {
            float distance = Vector2.DistanceSquared(point, candidate);
            if (distance < bestDistance && CheckPointIsValid_Func(candidate)) (best, bestDistance) = (candidate, distance);
        }
    }

    /// <summary>
    /// Looks only for edges in between. Two points within the same hole can see each other, so
    /// whether they are walkable has to be checked separately.
    /// </summary>
    public bool CheckLOS(Vector2 a, Vector2 b)
    {
        foreach (var polygon in Polygons)
            if (polygon.IsCrossedBy(a, b)) return false;
        return true;
    }

    /// <summary>Answers at once with the points from start to end, or with null when there is no way.</summary>
    public void FindPath(Vector2 start, Vector2 end, Action<Vector2[]?> callback)
    {
        if (CheckLOS(start, end))
        {
            callback([start, end]);
            return;
        }
        // Search lowers its flag before the callback runs, so a callback may ask for another path
        // and gets its answer within that call.
        pathRequestQueue.Enqueue(new PathRequest(start, end, callback));
        while (!isProcessingPath && pathRequestQueue.TryDequeue(out var request)) request.callback(Search(request));
    }

    private Vector2[]? Search(PathRequest request)
    {
        isProcessingPath = true;
        (startNode.Position, endNode.Position) = (FreeFromEdge(GetValidPos_Func(request.start)), FreeFromEdge(request.end));
        startNode.Links.Clear();
        // The points may have been shifted off an edge, so they can see each other now even if the
        // requested ones could not.
        if (CheckLOS(startNode.Position, endNode.Position)) startNode.Links.Add(endNode);
        foreach (var node in nodeList)
        {
            if (CheckLOS(startNode.Position, node.Position)) startNode.Links.Add(node);
            // One way is enough, since no path goes on from the end.
            if (CheckLOS(endNode.Position, node.Position)) node.Links.Add(endNode);
        }
        var path = PathNode.FindPath(startNode, endNode);
        // The link to the end was added last, so it can only be the last one. Left in place, it
        // would lead later searches to a moved end node without a check for walls.
        foreach (var node in nodeList)
            if (node.Links is [.., var last] && last == endNode) node.Links.RemoveAt(node.Links.Count - 1);
        isProcessingPath = false;
        return path;
    }

    /// <summary>Rounding can put a point right on an edge, which then bars every way from it.</summary>
    private Vector2 FreeFromEdge(Vector2 point) =>
        GetCloserEdgePoint_Func(point) is var free && Vector2.Distance(point, free) < 2 * Polygon.EdgeGap ? free : point;

    /// <summary>
    /// Obstacles are placed anew in every build, while the area's polygons are reused unless asked
    /// for.
    /// </summary>
    private PolyMap CreatePolyMap(bool isGenerateMaster) => new(
        isGenerateMaster ? CreateMasterPolygons() : polyMapClass?.masterPolygons ?? [],
        [.. navObstacleList.SelectMany(obstacle => Place(obstacle.GetPathPoints(), obstacle.Node, radiusOffset + obstacle.extraOffset))]);

    private Polygon[] CreateMasterPolygons()
    {
        if (MasterCollider is not { } master) return [];
        // The points must run anticlockwise, or the inflation would grow the area instead of
        // shrinking it. The box's corners do so from the top left; for a collider with clockwise
        // points set invertMasterPolygon.
        Vector2[] points = master switch
        {
            PolygonCollider polygon => [.. invertMasterPolygon ? Enumerable.Reverse(polygon.Points) : polygon.Points],
            BoxCollider box => [Corner(box, -1, 1), Corner(box, -1, -1), Corner(box, 1, -1), Corner(box, 1, 1)],
            _ => [],
        };
        return Place(points, master.Node, Math.Max(.01f, radiusOffset));
    }

    /// <summary>
    /// Goes to world space first, so that the offset isn't scaled with the node. Both steps
    /// overwrite the array that is passed in.
    /// </summary>
    private static Polygon[] Place(Vector2[] points, Node trf, float offset)
    {
        TransformPoints(points, trf);
        InflatePolygon(points, offset);
        return points.Length > 0 ? [new Polygon(points)] : [];
    }

    private void CreateNodes()
    {
        nodeList.Clear();
        foreach (var polygon in Polygons)
        {
            var corners = Inflated(polygon.points, NodeGap);
            // Keeps only corners that jut into the walkable area, since a shortest path bends
            // nowhere else. A bare rectangular area has no nodes, and a clockwise box well inside
            // it adds four.
            for (int i = 0; i < corners.Length; i++)
                if (!PointIsConcave(corners, i) && CheckPointIsValid_Func(corners[i])) nodeList.Add(new PathNode(corners[i]));
        }
    }

    private void LinkNodes()
    {
        for (int i = 0; i < nodeList.Count; i++)
        {
            // Stops short of i, so each pair is tested once and then linked both ways.
            for (int j = 0; j < i; j++)
            {
                if (!CheckLOS(nodeList[i].Position, nodeList[j].Position)) continue;
                nodeList[i].Links.Add(nodeList[j]);
                nodeList[j].Links.Add(nodeList[i]);
            }
        }
    }

    private readonly record struct PathRequest(Vector2 start, Vector2 end, Action<Vector2[]?> callback);
}
