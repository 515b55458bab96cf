/*
 * Plays the last boss fight and checks when the lobby counts the voyage as fully explored. Each
 * test runs two game sessions on one temporary folder, so the second has to work from what the
 * first left on disk. One test wins the fight and watches the epilogue; the other edits the saved
 * progress by hand.
 */
namespace Driftward.Tests;

public class EndingTests
{
    [Fact]
    public void BeatingTheKingEndsTheVoyageOnceAndForGood()
    {
        using var folder = new TempFolder();
        GameDriver.Play(new GameSetup { Folder = folder.Path, Record = Records.EndGame }, game =>
        {
            Assert.False(game.Sees("Explored 100%"));
            game.Tap("Adventure");
            game.Tap("BattlePrepare/Enter");
            game.SlayUntil(() => game.Sees(Lcz.Text(GameDataKeys.Localize_BossNameSlime_Blue)));
            game.Win();
            game.WatchAd("Victory/WatchAd");
            Assert.False(game.Sees("Victory/Next"));

            game.Tap("Victory/Lobby");
            game.Until(() => TutorialRun.Running?.groupID == "Epilogue");
            new TutorialRun(game).PlayUntil(() => TutorialRun.Running is null);
            Assert.True(game.Sees("Explored 100%"));
        });

        // No Record is passed this time, so the state comes from the folder. The epilogue must
        // stay away, yet the boss can still be fought.
        GameDriver.Play(new GameSetup { Folder = folder.Path }, game =>
        {
            game.Wait(3);
            Assert.Equal((true, null), (game.Sees("Explored 100%"), TutorialRun.Running));
            game.Tap("Adventure");
            game.Tap("BattlePrepare/Enter");
            game.SlayUntil(() => game.Sees(Lcz.Text(GameDataKeys.Localize_BossNameSlime_Blue)));
        });
    }

    [Theory]
    [InlineData(1, 1, false)]
    [InlineData(1, 0, true)]
    [InlineData(2, 0, false)]
    public void AnOlderSaveShowsTheLastStageAsWonByItsCountOfVictories(int stagesLeft, int victoriesLacking, bool isWon)
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        GameDriver.Play(setup, game =>
        {
            var worlds = Player.Tables.world.GetWorldDataArr_Func();
            game.Record.StandAt(worlds.Length - 1, worlds[^1].StageNum - stagesLeft);
            // If the worlds held 60 stages, lacking 0 would store 60 and lacking 1 would store 59.
            // Only the full count, with one stage left, reads as won.
            game.Record.userLogData.clearStage = worlds.Sum(world => world.StageNum) - victoriesLacking;
        });

        GameDriver.Play(setup, game =>
        {
            game.Wait(3);
            Assert.Equal(isWon, game.Sees("Explored 100%"));
        });
    }
}
