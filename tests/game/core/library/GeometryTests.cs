/*
 * Checks the library's spatial code: angles, wrapping, edges and curves by worked numbers, then
 * the tile grid, layer sorting and joystick. The last three are meant to be extended, so small
 * subclasses at the end supply the required overrides and record what the base classes call. Float
 * results are compared with a tolerance or by the distance between two points.
 */
using Brumwick.Joystick;
using Brumwick.LayerSort;
using Brumwick.TileSystem;

namespace Driftward.Tests;

public class GeometryTests
{
    private enum Piece { Crate, Wall, Floor }

    [Theory]
    [InlineData(0, 2, 0)]
    [InlineData(2, 0, 90)]
    [InlineData(0, -2, 180)]
    [InlineData(-2, 0, 270)]
    public void AnglesRunClockwiseFromStraightUp(float x, float y, float angle)
    {
        Assert.Equal(angle, Math_C.GetAngle_Func(Vector2.Zero, new(x, y)), .001f);
        // The look-at angle is the same turn with the opposite sign. The line after it goes the
        // other way, from angle and radius 2 back to the point.
        Assert.Equal(-angle, Math_C.GetLookAt_Func(Vector2.Zero, new(x, y)), .001f);
        Assert.Equal(0, Vector2.Distance(new(x, y), Math_C.GetCircumferencePos_Func(Vector2.Zero, 2, angle)), .001f);
    }

    /// <summary>
    /// Both bounds are included, and the cases fit min plus the value wrapped by the size of the
    /// range. So 6 in 5 to 7 gives 5, since 6 is a multiple of the size 3, although 6 itself lies
    /// inside the range.
    /// </summary>
    [Theory]
    [InlineData(-1, 0, 3, 3)]
    [InlineData(4, 0, 3, 0)]
    [InlineData(6, 5, 7, 5)]
    [InlineData(9, 5, 5, 5)]
    public void TheCyclicIndexWrapsBothWays(int value, int min, int max, int expected) =>
        Assert.Equal(expected, Math_C.Case_Func(value, min, max));

    [Theory]
    [InlineData(1, 0, 6, 0)]
    [InlineData(0, -1, 0, -5)]
    [InlineData(-2, 1, -4, 2)]
    [InlineData(1, 2, 2.5f, 5)]
    public void ALineLeavesARectangleAtItsNearerEdge(float x, float y, float edgeX, float edgeY)
    {
        // The corners are relative to the centre (1, 0), so the area spans x from -4 to 6 and y
        // from -5 to 5. Towards (1, 2) the top edge is met first, at (2.5, 5).
        var edge = Math_C.GetEdgePosInSquareArea_Func(Vector2.Zero, new(x, y), new(-5), new(5), areaCentre: new(1, 0));
        Assert.Equal(0, Vector2.Distance(new(edgeX, edgeY), edge), .001f);
    }

    [Fact]
    public void TheEdgeOfACircleOrABoxCountsAsInside()
    {
        // The points differ by 3 and 4, so they are exactly 5 apart: radius 4.9 misses and 5 must
        // count.
        var (centre, onCircle) = (new Vector2(1, 1), new Vector2(4, 5));
        Assert.All([4.9f, 5], radius => Assert.Equal(
            (radius == 5, radius == 5), (centre.CheckDistance_Func(onCircle, radius), centre.CheckClose_Func(onCircle, radius))));

        // Two opposite corners, then four points that each lie .1 outside a different side.
        Vector2[] points = [centre, onCircle, new(.9f, 2), new(4.1f, 2), new(2, .9f), new(2, 5.1f)];
        Assert.Equal([centre, onCircle], points.Where(point => point.CheckInside_Func(centre, onCircle)));
    }

    [Fact]
    public void ACurveIsPulledTowardsItsControlPoint() =>
        Assert.Equal(new(10, 15), Math_C.GetBezier_Func(start: new(16, 0), curve: new(0, 40), arrive: new(16, 0), t: .25f));

    [Fact]
    public void TilesPushTheirLikeAndAreStoppedByWallsAndTheEdge() => Fresh.Run(() =>
    {
        var grid = new TileSystem_Class<Piece>();
        grid.Init_Func(columns: 4, rows: 1);
        Tile Place(Piece piece, int x)
        {
            var tile = Node.Create("Tile").Add(new Tile(piece));
            tile.Init_Tile_Func(new(x, 0), grid);
            return tile;
        }

        var (first, second, _) = (Place(Piece.Crate, 0), Place(Piece.Crate, 1), Place(Piece.Wall, 3));

        // The edge stops the first crate. Its move right then pushes the second crate from 1 to 2,
        // and the wall at 3 stops that one, so each crate ends with one failure.
        Assert.False(first.Move_Func(DirectionType.Left));
        Assert.True(first.Move_Func(DirectionType.Right));
        Assert.False(second.Move_Func(DirectionType.Right, false, Piece.Wall));
        Assert.Equal((1f, 1, 2f, 1), (first.Node.Position.X, first.Failures, second.Node.Position.X, second.Failures));
        Assert.False(grid.GetTile_Func(new(0, 0), Piece.Crate, out _));
    });

    [Fact]
    public void HigherRowsAndLaterLayersAreDrawnFurtherBack()
    {
        var (sorting, sprite) = (new Sorting(), new SpriteView());
        sorting.Init_Func();
        sorting.SetLayerSort_Func(sprite, Piece.Wall, row: 2, layerExtraID: 1);
        Assert.Equal(-71, sprite.Order);
    }

    [Fact]
    public void TheJoystickReportsAKnobWithinItsRadiusUntilItIsReleased() => Fresh.Run(() =>
    {
        var node = Node.Create("Joystick");
        // A size of 100 allows the knob 50 from the centre, so dragging it 100 to the right is
        // reported as 250, not 300. After the release a further step adds no report.
        node.Size = new Vector2(100);
        var stick = node.Add(new Stick { stickTrf = node.AddChild("Knob") });
        stick.Init_Func();

        stick.Active_Func(new(200, 200));
        stick.SetDragStick_Func(new(300, 200));
        Steps.Run();
        stick.Deactive_Func();
        Steps.Run();

        Assert.Equal([new(200, 200), new(250, 200)], stick.Reports);
        Vector2[] around = [new(200, 300), new(300, 200), new(200, 0), new(0, 200)];
        // Angles run clockwise around (200, 200), and straight up is 360 here, not 0.
        Assert.Equal([360, 90, 180, 270], around.Select(stick.GetJoyAngle_Func));
    });

    private sealed class Tile(Piece piece) : Tile_Class<Piece>
    {
        public int Failures { get; private set; }

        public override Piece Init_TileType_Func() => piece;

        public override bool CheckMovable_Func(Tile_Class<Piece> mover) => piece == Piece.Crate;

        public override void MoveFail_Func() => Failures++;

        /// <summary>
        /// A pushed tile moves on in the same direction, which is what hands a push along a row of
        /// crates.
        /// </summary>
        public override void Pushed_Func(Tile_Class<Piece> mover, DirectionType direction) => Move_Func(direction);
    }

    private sealed class Sorting : LayerSorting_System<Piece>
    {
        public override Piece[] Init_LayerType_Func() => Enum.GetValues<Piece>();
    }

    private sealed class Stick : JoyStickController_Script
    {
        public List<Vector2> Reports { get; } = [];

        public override void OnDragging_Func(Vector2 stickPos) => Reports.Add(stickPos);
    }
}
