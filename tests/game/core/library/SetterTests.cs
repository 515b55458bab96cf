/*
 * Checks helpers that write straight into nodes, images and clip players, by calling each one and
 * reading the property it changed. Expected values come from small inputs, such as a one-second
 * linear fade whose opacity equals the time played. Where a helper animates, Steps moves the clock
 * before the reading.
 */
namespace Driftward.Tests;

public class SetterTests
{
    [Theory]
    [InlineData(false, false, .25f, 1)]
    [InlineData(true, false, .75f, 1)]
    [InlineData(false, true, 1, 0)]
    [InlineData(true, true, 0, 0)]
    public void AClipPlaysEitherWayOrHoldsItsEndWithoutEvents(bool isRewind, bool isImmediate, float shown, int events) => Fresh.Run(() =>
    {
        var (node, heard) = (Node.Create("Door"), 0);
        var player = node.Add(new ClipPlayer());
        player.Add(new Clip("Open", 1).Fade(node, Curve.Linear((0, 0), (1, 1))).OnEnd(() => heard++));

        player.Play_Func(isRewind, isImmediate);
        // An unknown clip name must leave the running clip alone.
        player.Play_Func("Missing");
        Steps.Seconds(.25);
        Assert.Equal(shown, node.Opacity, .001f);
        Steps.Seconds(2);
        Assert.Equal(events, heard);

        // Speed 3 covers .75 of the clip in a quarter of a second, which leaves .25 when rewound.
        player.Play_Func(isRewind, speed: 3);
        Steps.Seconds(.25);
        Assert.Equal(isRewind ? .25f : .75f, node.Opacity, .001f);
    });

    /// <summary>
    /// Three cells and two gaps take 3 * 160 + 2 * 30 = 540, so one unit less leaves two columns. A
    /// width below one cell still gets one column.
    /// </summary>
    [Theory]
    [InlineData(540, 3)]
    [InlineData(539, 4)]
    [InlineData(100, 7)]
    public void AListGrowsToTheRowsOfItsGrid(float width, int rows) => Fresh.Run(() =>
    {
        var content = new Node("Content");
        var grid = new Node("Grid") { Size = new(width, 0) }.Add(new GridLayout { CellSize = new(160, 70), Spacing = new(30) });

        content.SetScrollRtrfHeightDynamic_Func(7, grid, out var rowNum, moreSpaceY: 5);

        Assert.Equal((rows, rows * 100 + 5f), (rowNum, content.Size.Y));
    });

    [Fact]
    public void AGaugeShowsItsShareAndAStruckPriceWhatWasTakenOff() => Fresh.Run(() =>
    {
        var gauge = new Image();
        // A maximum of 0 has to give an empty gauge and not a division by zero.
        foreach (var (value, maximum, fill) in new (int, int, float)[] { (1, 4, .25f), (0, 4, 0), (3, 0, 0) })
        {
            gauge.FillAmount_Func(value, maximum);
            Assert.Equal(fill, gauge.Fill);
        }

        // The price is divided by the share that is left: 4.99 / .75 = 6.65.
        Assert.Equal("6.65 EUR", new StoreProduct("pack", ProductType.Consumable, 4.99m, "EUR", "").GetOriginPriceStr_Func(.25f));
    });

    [Fact]
    public void APunchCanBeRepeatedMidwayAndStillEndsAtTheOriginalScale() => Fresh.Run(() =>
    {
        var icon = Node.Create("Icon");
        icon.SetScale_Func(2);
        icon.SetRecyclePunchTwn_Func(power: 1, duration: .4f);
        Steps.Run(5);
        Assert.Equal(2, icon.LocalScale.X);

        // Each punch interrupts the last after 3 of its 24 steps, so a raised scale must not
        // become the new base.
        for (var i = 0; i < 3; i++)
        {
            icon.OnPunch_Func();
            Steps.Run(3);
            Assert.InRange(icon.LocalScale.X, 2.1f, 3);
        }

        Steps.Seconds(1);
        Assert.Equal(2, icon.LocalScale.X, .001f);
    });
}
