using static Driftward.Content.FieldArt;

namespace Driftward.Content;

/// <summary>The stage map: eight routes from the bottom of the view up to the boss, and the islands that are strung along them.</summary>
public static class StageMap
{
    /// <summary>Far more points than a world has stages, so that any number of islands is spread evenly.</summary>
    private const int PathPoints = 240;

    private const float DotGap = .42f, Bottom = -7.7f, Top = 4.8f;

    /// <summary>At scale 1, with a little water round each.</summary>
    private const float IslandRadius = 1.45f, BossIslandRadius = 2.3f;

    /// <summary>How far to the side an island may reach and still be in view.</summary>
    private const float Shore = 5.35f;

    private const int Angular = 3, Round = 12;

    private static readonly Vector2 BossSpot = new(0, 6.3f);

    private static readonly Route[] Routes =
    [
        new(IslandPathType.ShortA, Rows(3, 1, 3.4f, Round)),
        new(IslandPathType.ShortB, Rows(3, -1, 3.8f, Round)),
        new(IslandPathType.AngleA, Rows(4, 1, 4.4f, Angular)),
        new(IslandPathType.AngleB, Rows(5, -1, 4.4f, Angular)),
        new(IslandPathType.CurveA, Rows(5, 1, 4.2f, Round)),
        new(IslandPathType.CurveB, Rows(5, -1, 4.3f, Round)),
        new(IslandPathType.WindingA, Rows(7, 1, 4.5f, Round)),
        new(IslandPathType.WindingB, Rows(7, -1, 4.4f, Round)),
    ];

    public static IEnumerable<PoolingData> Entries =>
    [
        .. Routes.Select(route => PoolCatalogue.Entry(PoolingSystem_Manager.GetPoolingType_Func(route.Type), () => Path(route))),
        .. from theme in FieldTheme.All
           from type in Enum.GetValues<StageIslandType>().Except([StageIslandType.None])
           select PoolCatalogue.Entry(PoolingSystem_Manager.GetPoolingType_StageIsland_Func(theme.World, type), () => Island(theme, type)),
    ];

    public static StageMap_Script Build(Node node)
    {
        Draw(node, "map/whale", DrawLayer.Ground, 0, -3.9f, 7.2f);
        Draw(node, "map/cloud-b", DrawLayer.Ground, 1, 4.2f, 8.2f);
        Draw(node, "map/cloud-c", DrawLayer.Ground, 1, -4.6f, 8.9f);
        Draw(node, "field/common/sea-rock-a", DrawLayer.Ground, 0, 4.8f, -9.3f);
        Draw(node, "field/common/sea-rock-b", DrawLayer.Ground, 0, 4.4f, 6.2f);
        return node.Add(new StageMap_Script());
    }

    private static Node Path(Route route)
    {
        var node = new Node($"IslandPath_{route.Type}");
        Vector2[] whole = [.. route.Line, BossSpot];
        foreach (var dot in Spread(whole, (int)(Length(whole) / DotGap)))
            Draw(node, "map/route-dot", DrawLayer.Ground, 2, dot.X, dot.Y).PixelsPerUnit = 130;
        Vector2[] points = [.. Spread(route.Line, PathPoints - 1), BossSpot];
        node.Add(new IslandPath_Script
        {
            islandPathType = route.Type,
            islandPathTrfArr = Marks(node, "Point", points),
            islandScaleByStageNum =
                stages => FittingScale([.. StageMap_Script.GetPathIDs_Func(PathPoints, stages).Select(id => points[id])]),
        });
        return node;
    }

    private static Node Island(FieldTheme theme, StageIslandType type)
    {
        var node = new Node("StageIsland");
        string name = $"stage-island-{AssetName.Of(type)}";
        var shallows = Draw(node, Of(theme.World, name + "-surface"), DrawLayer.Main, 0);
        (shallows.Node.LocalScale, shallows.Node.Opacity) = (new Vector2(1.14f), .18f);
        var foam = Draw(node, Of(theme.World, name + "-surface"), DrawLayer.Main, 0).Tinted(theme.Foam);
        var land = Draw(node, Of(theme.World, name), DrawLayer.Main, 0);
        var flag = Draw(node, "map/cleared-flag", DrawLayer.Main, 0, -.1f, -.1f);
        var pedestal = node.AddChild("Boss", 0, -.25f);
        pedestal.LocalScale = new Vector2(.7f);
        node.Add(new StageIsland_Script
        {
            worldType = theme.World, stageIslandType = type, monsterPivotTrf = pedestal, srderArr = [flag, land, foam, shallows],
        });
        return node;
    }

    /// <summary>The largest scale at which islands on these spots, the boss's last, stay in view and clear of each other.</summary>
    private static float FittingScale(Vector2[] spots)
    {
        float scale = 1;
        for (int i = 0; i < spots.Length; i++)
        {
            float radius = i == spots.Length - 1 ? BossIslandRadius : IslandRadius;
            scale = Math.Min(scale, (Shore - Math.Abs(spots[i].X)) / radius);
            foreach (var earlier in spots[..i]) scale = Math.Min(scale, Vector2.Distance(earlier, spots[i]) / (radius + IslandRadius));
        }
        return scale;
    }

    /// <summary>Back and forth across the view, beginning towards the given side. The last row turns up to the boss half way.</summary>
    /// <param name="pieces">The straight pieces of a bend.</param>
    private static Vector2[] Rows(int count, int side, float halfWidth, int pieces)
    {
        float radius = (Top - Bottom) / (2 * count - 1), straight = halfWidth - radius;
        List<Vector2> line = [new(-side * (halfWidth - .4f), Bottom)];
        for (int row = 0; row < count - 1; row++, side = -side)
            Bend(new(side * straight, Bottom + (2 * row + 1) * radius), radius, 180);
        float lastBend = Math.Min(radius, straight);
        Bend(new(-side * lastBend, Top), lastBend, 90);
        return [.. line];

        void Bend(Vector2 centre, float width, float degrees) => line.AddRange(Enumerable.Range(0, pieces + 1)
            .Select(i => centre + (-Vector2.UnitY).Rotated(side * degrees * i / pieces) * new Vector2(width, radius)));
    }

    /// <summary>Points at equal distances along a line, from its start to its end.</summary>
    private static IEnumerable<Vector2> Spread(Vector2[] line, int count)
    {
        float[] along = [.. Enumerable.Range(1, line.Length).Select(points => Length(line[..points]))];
        var x = Curve.Linear([.. along.Zip(line, (distance, point) => (distance, point.X))]);
        var y = Curve.Linear([.. along.Zip(line, (distance, point) => (distance, point.Y))]);
        return Enumerable.Range(0, count).Select(i => along[^1] * i / (count - 1))
            .Select(distance => new Vector2(x.At(distance), y.At(distance)));
    }

    private static float Length(Vector2[] line) => Stretches(line).Sum(stretch => Vector2.Distance(stretch.From, stretch.To));

    private static IEnumerable<(Vector2 From, Vector2 To)> Stretches(Vector2[] line) => line.Zip(line.Skip(1));

    private sealed record Route(IslandPathType Type, Vector2[] Line);
}
