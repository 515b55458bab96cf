/*
 * Checks the node tree, scene loading, colliders and path search. Changes to nodes show in the
 * next read or query, while scene loading and trigger entries wait for a step. The tests therefore
 * place their asserts deliberately before or after Steps.Run.
 */
namespace Driftward.Tests;

public class SceneTests
{
    [Fact]
    public void ReparentingKeepsTheWorldPlacementEvenUnderAHiddenMirroredParent() => Fresh.Run(() =>
    {
        var node = Node.Create("node");
        (node.Position, node.Rotation) = (new Vector2(3, 4), 30);
        // The parent is moved, mirrored and hidden, so the local values must change for the world
        // ones to stay. The local position becomes (-2, 1), as (3 - -1) / -2 = -2 and (4 - 2) / 2
        // = 1.
        var parent = Node.Create("parent");
        (parent.Position, parent.LocalScale, parent.Shown) = (new Vector2(-1, 2), new Vector2(-2, 2), false);
        parent.AddChild("older");

        node.SetParent(parent);
        Assert.True(Vector2.Distance(new Vector2(3, 4), node.Position) < 1e-4);
        Assert.Equal((30, Vector2.One, 1), (node.Rotation, node.Scale, node.SiblingIndex));

        // Proves that the node really hangs on the parent now: it rises with it from 4 to 5.
        parent.Position += Vector2.UnitY;
        Assert.Equal(5, node.Position.Y, 1e-4);
    });

    [Fact]
    public void UnloadingTheFirstSceneMakesTheSecondActiveAndSparesKeptNodes() => Fresh.Run(() =>
    {
        // A scene is built piece by piece over several steps, and the value yielded is reported as
        // the progress so far.
        static IEnumerable<float> Build(Node root)
        {
            root.AddChild("kept");
            yield return .5f;
            root.AddChild("lost");
        }
        Scenes.Register("First", Build);
        Scenes.Register("Second", Build);
        var load = Scenes.Load("First");
        Steps.Run();
        Assert.Equal((.5f, false), (load.Progress, load.IsDone));
        Scenes.Load("Second");
        Steps.Run(2);

        // First is still the active scene here, so these are its children and not those of Second.
        var (kept, lost) = (Scenes.Active.Children[0], Scenes.Active.Children[1]);
        Scenes.Keep(kept);
        Scenes.Unload("First");
        Steps.Run();
        Assert.Equal(("Second", true, true), (Scenes.Active.Name, kept.IsLive, lost.IsDestroyed));
    });

    /// <summary>
    /// An entry is reported only by the trigger phase of a step, and just once however long the
    /// overlap lasts. The exit comes from the assignment itself, with no step between it and the
    /// assert.
    /// </summary>
    [Fact]
    public void EnterWaitsForTheTriggerPhaseButSwitchingOffExitsAtOnce() => Fresh.Run(() =>
    {
        List<string> seen = [];
        var zone = Node.Create("zone").Add(new BoxCollider { Size = new Vector2(2) });
        zone.Entered += _ => seen.Add("enter");
        zone.Exited += _ => seen.Add("exit");
        var body = Node.Create("body").Add(new CircleCollider { Enabled = false });
        Steps.Run();

        body.Enabled = true;
        Assert.Empty(seen);
        Steps.Run(2);
        body.Enabled = false;
        Assert.Equal(["enter", "exit"], seen);
    });

    /// <summary>
    /// The outline is an L with arms one wide, and the radius is .4. A centre at (2, 2) is 1 away
    /// from either arm and misses, (1.3, 2) is .3 away and hits, (-0.5, 0) is .5 away and misses.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 2.5f, 1)]
    [InlineData(2f, 2f, 0)]
    [InlineData(1.3f, 2f, 1)]
    [InlineData(-0.5f, 0f, 0)]
    public void AQuerySeesAMoveAtOnceAndRespectsAHollowOutline(float x, float y, int expected) => Fresh.Run(() =>
    {
        var corner = Node.Create("corner")
            .Add(new PolygonCollider { Points = [new(0, 0), new(3, 0), new(3, 1), new(1, 1), new(1, 3), new(0, 3)] });
        // No step follows, so a query that used the old place would find nothing near x = 10.
        corner.Node.Position = new Vector2(10, 0);
        Assert.Equal(expected, Triggers.OverlapCircle(new Vector2(10 + x, y), .4f, Layers.All, new Collider[4]));
    });

    [Fact]
    public void ThePathFoundIsTheShortestNotTheOneWithFewestLinks() => Fresh.Run(() =>
    {
        // By way of far there are two links with a length of about 18.4, by way of near and nearer
        // three with about 4.8. Links lead one way only, hence no path back.
        PathNode start = new(new(0, 0)), far = new(new(2, 9)), near = new(new(1, 1)), nearer = new(new(3, 1)), goal = new(new(4, 0));
        start.Links.AddRange(far, near);
        far.Links.Add(goal);
        near.Links.Add(nearer);
        nearer.Links.Add(goal);
        Assert.Equal([start.Position, near.Position, nearer.Position, goal.Position], PathNode.FindPath(start, goal)!);
        Assert.Null(PathNode.FindPath(goal, start));
    });
}
