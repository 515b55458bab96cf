/*
 * Checks three placement rules by worked numbers: draw order by height, stages spread along a
 * path, and the deck row beside an island. The last rule needs a ship, so that test builds one
 * inside Fresh.Run.
 */
namespace Driftward.Tests;

public class FieldRuleTests
{
    [Theory]
    [InlineData(15.005f, 2000)]
    [InlineData(14.985f, 2001)]
    [InlineData(17, 1800)]
    public void WhatStandsLowerIsDrawnInFront(float y, int order)
    {
        var sorting = new FieldSystem_Manager.SortingOrderController();
        // The rows fit 2000 less 100 per unit above the offset, with the fraction dropped: 14.985
        // lies .015 below 15, and 1.5 gives 2001.
        sorting.SetOffset_Func(15);
        Assert.Equal(order, sorting.GetSortingOrder_Func(y));
    }

    /// <summary>
    /// The first and last stages take the two ends of the path, while a lone stage takes the last
    /// point, 6 of 7.
    /// </summary>
    [Theory]
    [InlineData(20, new[] { 0, 2, 4, 6, 8, 11, 13, 15, 17, 19 })]
    [InlineData(10, new[] { 0, 2, 4, 6, 8, 9 })]
    [InlineData(7, new[] { 6 })]
    public void StagesAreSpreadAlongTheirPath(int points, int[] expected) =>
        Assert.Equal(expected, StageMap_Script.GetPathIDs_Func(points, expected.Length));

    [Theory]
    [InlineData(2, -1)]
    [InlineData(1, 0)]
    [InlineData(-1, 1)]
    [InlineData(-9, 2)]
    public void AnIslandKnowsTheLastRowOfTheDeckThatItPassed(float y, int row) => Fresh.Run(() =>
        Assert.Equal(row, Ship.Build(new Node("Lobby")).GetSpawnID_Func(new Vector2(-6, y), isLeft: true)));
}
