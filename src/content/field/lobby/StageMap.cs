using static Driftward.Content.FieldArt;

namespace Driftward.Content;

/// <summary>The stage map: eight routes from the bottom of the view up to the boss, and the islands that are strung along them.</summary>
public static class StageMap
{
    /// <summary>Far more points than a world has stages, so that any number of islands is spread evenly.</summary>
    private const int PathPoints = 240;

    private const float DotGap = .42f, HalfWidth = 3.9f, Bottom = -7.6f, Top = 4;

    private static readonly Vector2 BossSpot = new(0, 6.3f);

    private static readonly Route[] Routes =
    [
        new(IslandPathType.ShortA, Rounded([new(-2.6f, -6.4f), new(5.4f, -3.4f), new(-5.4f, 0), new(4.4f, 2.4f), new(2.6f, 4.6f)]), 1.1f),
        new(IslandPathType.ShortB, Rounded([new(2.8f, -7), new(-5.4f, -5.2f), new(5.6f, -1.2f), new(-5.2f, 1.6f), new(-1.8f, 4.4f)]), .95f),
        new(IslandPathType.AngleA, Rows(4, 1, slope: .9f), Curve.Linear((10, .9f), (18, .7f))),
        new(IslandPathType.AngleB, Rows(5, -1, slope: .5f), Curve.Linear((12, .85f), (24, .62f))),
        new(IslandPathType.CurveA, Rounded(Rows(5, 1, slope: .3f)), Curve.Linear((12, .85f), (24, .58f))),
        new(IslandPathType.CurveB, Rounded(Rows(5, -1, slope: 0)), Curve.Linear((14, .82f), (25, .58f))),
        new(IslandPathType.WindingA, Rounded(Rows(7, 1, slope: 0)), Curve.Linear((22, .62f), (35, .52f))),
        new(IslandPathType.WindingB, Rounded(Rows(7, -1, slope: .15f)), Curve.Linear((22, .62f), (35, .52f))),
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
        Draw(node, "field/common/sea-rock-a", DrawLayer.Ground, 0, 4.6f, -9);
        Draw(node, "field/common/sea-rock-b", DrawLayer.Ground, 0, 4.4f, 6.2f);
        return node.Add(new StageMap_Script());
    }

    private static Node Path(Route route)
    {
        var node = new Node($"IslandPath_{route.Type}");
        Vector2[] whole = [.. route.Line, BossSpot];
        foreach (var dot in Spread(whole, (int)(Length(whole) / DotGap)))
            Draw(node, "map/route-dot", DrawLayer.Ground, 2, dot.X, dot.Y).PixelsPerUnit = 130;
        node.Add(new IslandPath_Script
        {
            islandPathType = route.Type,
            islandPathTrfArr = Marks(node, "Point", [.. Spread(route.Line, PathPoints - 1), BossSpot]),
            islandScaleByStageNum = route.IslandScale,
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

    /// <summary>Back and forth across the view, beginning towards the given side and ending below the boss.</summary>
    private static Vector2[] Rows(int count, int side, float slope) =>
    [
        .. Enumerable.Range(0, count).SelectMany(row =>
        {
            float y = float.Lerp(Bottom + slope, Top - slope, row / (count - 1f)), x = HalfWidth * (row % 2 == 0 ? side : -side);
            return new Vector2[] { new(-x, y - slope / 2), new(-x / 2, y - slope / 4), new(x / 2, y + slope / 4), new(x, y + slope / 2) };
        }),
    ];

    /// <summary>Cuts the corners off, three times over.</summary>
    private static Vector2[] Rounded(Vector2[] line)
    {
        for (int pass = 0; pass < 3; pass++)
        {
            var cuts = Stretches(line).SelectMany(s => new[] { Vector2.Lerp(s.From, s.To, .25f), Vector2.Lerp(s.From, s.To, .75f) });
            line = [line[0], .. cuts, line[^1]];
        }
        return line;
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

    private sealed record Route(IslandPathType Type, Vector2[] Line, Curve IslandScale);
}
