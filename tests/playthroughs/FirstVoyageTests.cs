namespace Driftward.Tests;

public class FirstVoyageTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ANewPlayerWinsTheFirstStageAndKeepsItsRewards(bool isInWindow)
    {
        using var folder = new TempFolder();
        var launch = GameSetup.FirstLaunch with { Folder = folder.Path };
        int gold = GameDriver.Ask(launch with { IsWatched = isInWindow }, game =>
        {
            game.Until("Privacy");
            game.Tap("Agree");
            game.Until("Prologue");
            for (int page = 0; page < 4; page++) game.Tap("NextPage");

            PlayUntil(game, "BattleHud");
            int before = game.Record.Quantity(ItemType.Gold);
            PlayUntil(game, "Victory");
            int paid = Battles.ItemsOn("Victory").Single(item => item.itemType == ItemType.Gold).quantity;
            Assert.Equal(before + paid, game.Saved.Quantity(ItemType.Gold));

            game.Tap("Victory/Lobby");
            game.Until(() => Voyage.IsInLobby);
            return before + paid;
        });

        GameDriver.Play(launch, game =>
        {
            game.Until("TopBar");
            Assert.Equal((gold, 1), (game.Record.Quantity(ItemType.Gold), game.Record.userAdventureData.currentStageID));
        });
    }

    /// <summary>Follows the tutorial, and between its lessons makes for the battle.</summary>
    private static void PlayUntil(GameDriver game, string goal)
    {
        string[] ways = ["Spotlight/Focus", "Tutorial/Dialogue", "Enter", "MainLobby/Adventure"];
        for (int turn = 0; turn < 400 && !game.Sees(goal); turn++)
        {
            if (ways.FirstOrDefault(game.CanTap) is { } way) game.Tap(way);
            game.TryUntil(() => game.Sees(goal), .3);
        }

        game.Until(goal, 1);
    }
}
