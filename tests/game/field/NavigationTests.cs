/*
 * Tests path finding and walking agents in a small yard with a block in its middle. Yard builds
 * the field router and the map and must run before Agent, which enters its agent in that router's
 * list, where agents can take account of one another. Path asks the map directly, while the agent
 * tests set destinations and advance the game through Steps, checking positions and the reports
 * given to the callback.
 */
namespace Driftward.Tests;

public class NavigationTests
{
    /// <summary>A yard of 10 by 10 with a block of 2 by 2 in its middle, made the current field.</summary>
    private static NavMap2D_Script Yard(params Vector2[][] moreObstacles)
    {
        var router = FieldSystem_Manager.Instance = FieldScene.BuildRouter(Node.Create("Scene"));
        router.Activate_Func(router.field_Lobby_Manager, 0, isSetStrongerHero: false);
        var map = router.GetNavMapClass_Func();
        // The margin of .1 moves the walkable edge to 1.1 around the block and to 4.9 at the
        // yard's border. The expected 1.11 and 4.89 lie just inside it.
        map.radiusOffset = .1f;
        // Extra obstacles are added before the block, so a test finds its own first one at
        // NavObstacleList[0]. None of them rebuilds the map; that happens once, when the master
        // area is set.
        foreach (var outline in moreObstacles.Append(FieldArt.Box(-1, -1, 1, 1)))
            map.AddObstacle_Func(FieldArt.Obstacle(map.Node, outline), false);
        map.SetMasterCol_Func(FieldArt.Area(map.Node, "Yard", Rect.Around(Vector2.Zero, new Vector2(10))), isGenerateMap: true);
        return map;
    }

    private static Vector2[]? Path(NavMap2D_Script map, Vector2 from, Vector2 to)
    {
        Vector2[]? found = null;
        // The result is returned straight away, so this relies on the callback running before
        // FindPath returns. Null means that no way was found.
        map.FindPath(from, to, path => found = path);
        return found;
    }

    private static NavAgent_Script Agent(float x, float y, float avoidRadius = 0)
    {
        var agent = Scenes.Active.AddChild("Agent", x, y).Add(new NavAgent_Script
        {
            avoidRadius = avoidRadius, lookAheadDistance = .3f, mass = 5,
        });
        agent.Init_Func();
        agent.Activate_Func();
        FieldSystem_Manager.Instance.GetAllAgentList_Func().Add(agent);
        return agent;
    }

    [Theory]
    [InlineData(3, 3, true, 3, 3)]
    [InlineData(1.05f, .2f, false, 1.11f, .2f)]
    [InlineData(.1f, .8f, false, .1f, 1.11f)]
    [InlineData(8, 2, false, 4.89f, 2)]
    [InlineData(-9, -9, false, -4.89f, -4.89f)]
    [InlineData(2, 4.9f, false, 2, 4.89f)] // Just level with the topmost corner.
    public void AnUnwalkablePointMovesToTheNearestEdgeAndAWayLeadsFromIt(float x, float y, bool isWalkable, float validX, float validY) => Fresh.Run(() =>
    {
        var map = Yard();
        // The nearest edge decides: (.1, .8) is .3 from the upper edge at 1.1 but 1 from the right
        // one, so it moves up.
        var valid = map.GetValidPos_Func(new Vector2(x, y));

        Assert.Equal(isWalkable, map.CheckPointIsValid_Func(new Vector2(x, y)));
        Assert.True(map.CheckPointIsValid_Func(valid));
        Assert.True(Vector2.Distance(valid, new Vector2(validX, validY)) < .03f, valid.ToString());
        Assert.NotNull(Path(map, new Vector2(x, y), new Vector2(-3, -2)));
    });

    [Fact]
    public void PathsGoStraightOrRoundTheShorterSide() => Fresh.Run(() =>
    {
        var map = Yard();
        Assert.Equal([new(-3, 3), new(3, 3)], Path(map, new(-3, 3), new(3, 3))!);

        // From y .5 the way over the top is shorter than the one below, so the path is start, two
        // upper corners and end.
        var round = Path(map, new(-3, .5f), new(3, .5f))!;
        Assert.Equal(4, round.Length);
        Assert.All(round[1..3], corner => Assert.InRange(corner.Y, 1.1f, 1.2f));

        // A start inside the block is replaced by a valid point, so the path begins there and not
        // at the point asked for.
        Assert.True(map.CheckPointIsValid_Func(Path(map, new(.9f, 0), new(-3, 0))![0]));
        // Asking again after other searches must give the same path, so a search may leave nothing
        // behind in the map.
        Assert.Equal(round, Path(map, new(-3, .5f), new(3, .5f)));
    });

    [Fact]
    public void ALockBarsTheWayUntilItIsRemoved() => Fresh.Run(() =>
    {
        // The bar runs from -6 to 6, past both sides of the yard, so there is no gap at its ends.
        var map = Yard(FieldArt.Box(-6, 2, 6, 3));
        Assert.Null(Path(map, new(0, -3), new(0, 4)));

        map.RemoveObstacle_Func(map.NavObstacleList[0], isGenerateMap: true);
        Assert.NotNull(Path(map, new(0, -3), new(0, 4)));
    });

    [Theory]
    [InlineData(3, 0, true)]
    [InlineData(.9f, 0, true)]
    [InlineData(0, 4, false)]
    public void AnAgentReportsOnceAndNeverWalksThroughAnObstacle(float x, float y, bool arrives) => Fresh.Run(() =>
    {
        // The second goal lies inside the block and counts as reached at its nearest valid point.
        // The third lies beyond the bar, so the one report must be false.
        var map = Yard(FieldArt.Box(-6, 2, 6, 3));
        var (agent, reports) = (Agent(-3, 0), new List<bool>());
        agent.SetDestination_Func(new Vector2(x, y), reports.Add);
        for (int step = 0; step < 600; step++)
        {
            Steps.Run();
            Assert.False(Rect.Around(Vector2.Zero, new Vector2(2)).Contains(agent.ThisPosition));
        }

        Assert.Equal([arrives], reports);
        if (arrives) Assert.True(Vector2.Distance(agent.ThisPosition, map.GetValidPos_Func(new Vector2(x, y))) <= agent.stoppingDistance);
    });

    [Fact]
    public void AnAgentThatGivesUpDoesNotAlsoArrive() => Fresh.Run(() =>
    {
        Yard();
        // This agent stands in the way with a radius far wider than the gap beside it, so the
        // other gets stuck and gives up after .5 seconds. The rest of the two seconds would show a
        // second report.
        Agent(0, 3, avoidRadius: 9);
        var (agent, reports) = (Agent(-4, 3, avoidRadius: 1), new List<bool>());
        agent.avoidanceConsiderStuckedTime = .5f;
        agent.SetDestination_Func(new Vector2(4, 3), reports.Add);
        Steps.Seconds(2);

        Assert.Equal([false], reports);
    });

    [Fact]
    public void AgentsWhoMeetMakeWayForEachOther() => Fresh.Run(() =>
    {
        Yard();
        // The lanes are just .1 apart, so without avoidance the two would pass almost through each
        // other.
        var (east, west) = (Agent(-4, 3.05f, avoidRadius: .4f), Agent(4, 2.95f, avoidRadius: .4f));
        east.SetDestination_Func(new Vector2(4, 3.05f));
        west.SetDestination_Func(new Vector2(-4, 2.95f));
        float closest = float.MaxValue;
        for (int step = 0; step < 480; step++)
        {
            Steps.Run();
            closest = Math.Min(closest, Vector2.Distance(east.ThisPosition, west.ThisPosition));
        }

        Assert.True(closest > .4f, $"They came within {closest}.");
        Assert.True(east.ThisPosition.X > 3.8f && west.ThisPosition.X < -3.8f);
    });

    [Fact]
    public void AgentsWhoAvoidEachOtherAtARunKeepToTheirTopSpeed() => Fresh.Run(() =>
    {
        Yard();
        // The runners start about .22 apart, well within their avoid radius, so they push one
        // another from the first step.
        var runners = Enumerable.Range(0, 4).Select(i => Agent(-4.5f + .2f * i, 3 + .1f * i, avoidRadius: .4f)).ToList();
        foreach (var runner in runners)
        {
            runner.maxSpeed = 9;
            runner.SetDestination_Func(new Vector2(4, 3));
        }

        for (int step = 0; step < 60; step++)
        {
            var before = runners.ConvertAll(runner => runner.ThisPosition);
            Steps.Run();
            // A speed of 9 covers .15 in a sixtieth of a second; the rest is room for rounding.
            // Pushing may turn a runner but not add to its speed.
            Assert.All(runners, (runner, i) => Assert.InRange(Vector2.Distance(before[i], runner.ThisPosition), 0, .151f));
        }
    });

    [Fact]
    public void StandingAgentsShuffleApartByTheNarrowerGapAndComeToRest() => Fresh.Run(() =>
    {
        Yard();
        var (broad, slim, late) = (Agent(3, 3), Agent(2.9f, 3), Agent(2.95f, 3));
        (broad.standingGap, slim.standingGap) = (2, 1);
        Steps.Seconds(2);

        Assert.Equal(1, broad.ThisPosition.X - slim.ThisPosition.X, .06);
        Assert.Equal(new Vector2(2.95f, 3), late.ThisPosition);

        late.standingGap = 1;
        Steps.Seconds(3);
        // Positions are compared exactly over one more step, so even a slight trembling back and
        // forth would fail.
        var settled = (broad.ThisPosition, slim.ThisPosition, late.ThisPosition);
        Steps.Run();
        Assert.Equal(settled, (broad.ThisPosition, slim.ThisPosition, late.ThisPosition));
    });
}
