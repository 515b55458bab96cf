/*
 * Checks two debugging aids in a running game: the shortcut's 50,000 gold must be saved after one
 * step, and CheckPointIsValid_Func must answer true at x = 8 but false at 0 and 12.
 */
namespace Driftward.Tests;

public class DebuggingAidTests
{
    [Fact]
    public void ShortcutsChangeTheSaveAndTheTestMapHasItsObstacle() => GameDriver.Play(game =>
    {
        int gold = game.Record.Quantity(ItemType.Gold);
        new DB_TestData().CallBtn_EarnGold2_Func();
        game.Step();
        Assert.Equal(gold + 50_000, game.Saved.Quantity(ItemType.Gold));

        Scenes.Active.AddChild("TestMap").Add(new CustomMapProvider());
        game.Step();
        var map = FieldSystem_Manager.Instance.GetNavMapClass_Func();
        Assert.Equal([false, true, false], new[] { 0, 8, 12 }.Select(x => map.CheckPointIsValid_Func(new Vector2(x, 1))));
    });
}
