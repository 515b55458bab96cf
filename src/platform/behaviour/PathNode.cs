namespace Driftward.Platform;

/// <summary>A place in a graph that A* can search.</summary>
public class PathNode(Vector2 position)
{
    private static readonly PriorityQueue<PathNode, float> Open = new();
    private static int searchCount;

    private PathNode? cameFrom;
    private float cost;
    private int reachedIn, settledIn;

    public Vector2 Position { get; set; } = position;

    /// <summary>The nodes that can be walked to in a straight line.</summary>
    public List<PathNode> Links { get; } = [];

    /// <summary>The positions along the shortest way, both ends included; null when there is no way.</summary>
    public static Vector2[]? FindPath(PathNode start, PathNode goal)
    {
        int search = ++searchCount;
        Open.Clear();
        (start.cameFrom, start.cost, start.reachedIn) = (null, 0, search);
        Open.Enqueue(start, 0);
        while (Open.TryDequeue(out var node, out _))
        {
            if (node == goal) return goal.WayHere();
            if (node.settledIn == search) continue;
            node.settledIn = search;
            foreach (var next in node.Links)
            {
                float cost = node.cost + Vector2.Distance(node.Position, next.Position);
                if (next.reachedIn == search && cost >= next.cost) continue;
                (next.cameFrom, next.cost, next.reachedIn) = (node, cost, search);
                Open.Enqueue(next, cost + Vector2.Distance(next.Position, goal.Position));
            }
        }
        return null;
    }

    private Vector2[] WayHere()
    {
        int length = 0;
        for (var node = this; node is not null; node = node.cameFrom) length++;
        var way = new Vector2[length];
        for (var node = this; node is not null; node = node.cameFrom) way[--length] = node.Position;
        return way;
    }
}
