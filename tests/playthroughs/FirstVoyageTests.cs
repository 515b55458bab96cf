/*
 * Takes a new player through the first stage by following the tutorial, then relaunches on the
 * same folder. The gold total returned by the first session is what the second must find.
 */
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
            game.PassOpening();
            var run = new TutorialRun(game);
            run.PlayUntil(() => game.Sees("BattleHud"));
            // Gold is read once the battle is on, so earlier income is not mistaken for the
            // stage's reward.
            int before = game.Record.Quantity(ItemType.Gold);
            run.PlayUntil(() => game.Sees("Victory"));
            int paid = Battles.ItemsOn("Victory").Single(item => item.itemType == ItemType.Gold).quantity;
            // The save must already hold the reward while the victory screen is still open.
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
}
