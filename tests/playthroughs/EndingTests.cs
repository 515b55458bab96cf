namespace Driftward.Tests;

public class EndingTests
{
    [Fact]
    public void BeatingTheKingEndsTheVoyageOnceAndForGood()
    {
        using var folder = new TempFolder();
        GameDriver.Play(new GameSetup { Folder = folder.Path, Record = Records.EndGame }, game =>
        {
            Assert.True(game.Sees("Explored 97%"));
            game.Tap("Adventure");
            game.Tap("BattlePrepare/Enter");
            game.SlayUntil(() => game.Sees("King of the Deep"));
            game.Win();
            game.WatchAd("Victory/WatchAd");
            Assert.False(game.Sees("Victory/Next"));

            game.Tap("Victory/Lobby");
            game.Until(() => TutorialRun.Running?.groupID == "Epilogue");
            new TutorialRun(game).PlayUntil(() => TutorialRun.Running is null);
            Assert.True(game.Sees("Explored 100%"));
        });

        GameDriver.Play(new GameSetup { Folder = folder.Path }, game =>
        {
            game.Wait(3);
            Assert.Equal((true, null), (game.Sees("Explored 100%"), TutorialRun.Running));
            game.Tap("Adventure");
            game.Tap("BattlePrepare/Enter");
            game.SlayUntil(() => game.Sees("King of the Deep"));
        });
    }

    [Theory]
    [InlineData(34, 680, "Explored 97%")]
    [InlineData(34, 681, "Explored 100%")]
    [InlineData(33, 700, "Explored 95%")]
    public void AnOlderSaveShowsTheLastStageAsWonByItsCountOfVictories(int stage, int victories, string banner)
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        GameDriver.Play(setup, game =>
        {
            game.Record.StandAt(30, stage);
            game.Record.userLogData.clearStage = victories;
        });

        GameDriver.Play(setup, game => game.Until(banner));
    }
}
