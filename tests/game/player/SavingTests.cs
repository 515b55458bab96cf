/*
 * Plays the game through GameDriver and checks what reaches the stored record: a new player's
 * belongings, the timing of deferred saves, the handling of a save that fails, and what loading
 * drops or corrects. Tests that need two launches hand the same folder and setup to two Play
 * calls, so that the second launch reads what the first one left there. The test of the exit code
 * runs a separate process instead, because it needs a signal, the error output and a real ending.
 */
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class SavingTests
{
    [Fact]
    public void ANewPlayerHasTwoHeroesInAPartyAndFullKeys() => GameDriver.Play(GameSetup.FirstLaunch, game =>
    {
        game.Until(() => Preferences.Get(SaveSystem_Manager.SaveKey) is not null);
        game.Quit();

        // Tuples let one assertion compare all four fields, so a failure shows the whole state and
        // not just the first difference.
        Assert.Equal((UserData.CurrentVersion, 0, false, false),
            (game.Saved.version, game.Saved.gachaCount, game.Saved.isPrivacyPolicy, game.Saved.isPrologueDone));
        Assert.Equal([HeroType.Red, HeroType.Nana],
            User.stage.GetDeployHeroData_Func(StageType.Normal).Heroes().Select(hero => hero.heroType));
        Assert.Equal(Constant(GameDataKeys.Define_TOWERKEY_MAX), Held(ItemType.KeyGrassTower));
        Assert.Equal(Constant(GameDataKeys.Define_DUNGEONEQUIP_KEY_MAX), Held(ItemType.KeyEquipDungeon));
        // Equal counts before and after DistinctBy mean that no item type has two entries in the
        // new record.
        Assert.Equal(game.Saved.itemDataList.Count, game.Saved.itemDataList.DistinctBy(item => item.itemType).Count());
    });

    [Fact]
    public void ADeferredSaveWaitsItsTurnButPausingAndQuittingDoNot() => GameDriver.Play(game =>
    {
        User.common.SetBgm_Func(false);
        // Waiting for the first write puts the next change right behind it. That change then has
        // to wait its turn, which is why isSfx still reads true after one step.
        game.Until(() => !game.Saved.isBgm, 3.1);
        User.common.SetSfx_Func(false);
        game.Step();
        Assert.True(game.Saved.isSfx);

        game.Pause();
        Assert.False(game.Saved.isSfx);

        // A second unsaved change tests the other way out: quitting has to write it without the
        // wait.
        User.common.SetBgm_Func(true);
        game.Quit();
        Assert.True(game.Saved.isBgm);
    });

    [Fact]
    public void AFailingSaveIsShownToThePlayerUntilItWorksAgain() => GameDriver.Play(game =>
    {
        string warning = Lcz.Text(GameDataKeys.Localize_ToastSaveFail);
        // A directory that bears the name of the temporary file makes the write fail until it is
        // deleted, with no need for changed permissions.
        var obstacle = Directory.CreateDirectory(Path.Combine(game.Folder, "preferences.tmp"));
        User.common.SetBgm_Func(false);
        game.Until(warning, 5);
        game.UntilGone(warning);
        // Seeing the warning a second time, with nothing changed in between, shows that it is
        // repeated while saving keeps failing.
        game.Until(warning);
        LoggedErrors.Expect("could not be saved");

        obstacle.Delete();
        game.UntilGone(warning);
        Assert.False(game.TryUntil(() => game.Sees(warning), 35));
        // The setting was changed while saving failed, so finding it stored shows that the later
        // save caught up with it.
        Assert.False(game.Saved.isBgm);
    });

    [Fact]
    public void AFinalSaveThatFailsIsTheLastLineAndTheExitCode()
    {
        using var folder = new TempFolder();
        FullSave.Store(folder, FullSave.Text, null);
        string obstacle = Directory.CreateDirectory(Path.Combine(folder.Path, "preferences.tmp")).FullName;
        using var game = new GameProcess(["--data-dir", folder.Path]);
        // The signal is held back until a save has failed, so that the process ends while the
        // obstacle is known to be in effect.
        game.UntilLogged("could not be saved", folder);
        game.Signal("TERM");
        var (code, errors) = game.Ending();
        string save = Path.Combine(folder.Path, PreferenceFile.FileName);
        // Earlier lines may precede the message: the output is split and its last line alone is
        // compared, together with exit code 1.
        Assert.Equal(
            (1, $"Driftward could not save in {save}, and the latest progress is lost: Access to the path '{obstacle}' is denied."),
            (code, errors.Trim().Split('\n')[^1]));
    }

    [Fact]
    public void OffersThatExpiredOrLeftTheTableAreDroppedOnLoading()
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        GameDriver.Play(setup, game =>
        {
            const string kept = GameDataKeys.Package_Pack_Front_UserLVUP1;
            // Offers are numbered as they are made: the first has expired, the second names a key
            // that the table lacks, and the third runs for two more minutes. Just key 3 may
            // survive the next launch.
            foreach (var (key, minutes) in new[] { (kept, -1), ("Gone", 1), (kept, 2) })
                game.Record.frontPackageData.Generate_Func(key, TimeSystem_Manager.Now.AddMinutes(minutes), out _);
        });
        GameDriver.Play(setup, _ => Assert.Equal(3, User.monetization.GetUserPackageDataList_Func().Single().userPackageKey));
    }

    [Fact]
    public void ARemovedHeroLeavesEverySlotThatHoldsItAndTheNextLaunchMissesNothing()
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        GameDriver.Play(setup, game =>
        {
            var party = User.stage.GetDeployHeroData_Func(StageType.Normal);
            party[2] = party[3] = 1;
            User.stage.SetDeployHero_Func(StageType.Normal, ElementalType.None, party);
            // Longer than the 3.1 allowed for a deferred save above, so the party that repeats
            // hero 1 can be written before the hero goes.
            game.Wait(4);
            User.hero.RemoveHero_Func(1);
            party = User.stage.GetDeployHeroData_Func(StageType.Normal);
            Assert.Equal((-1, 2, -1, -1), (party[0], party[1], party[2], party[3]));
        });
        GameDriver.Play(setup, game => Assert.Equal(2, Assert.Single(game.Record.haveHeroDataList).userHeroKey));
    }

    [Fact]
    public void ASaveFromPastTheLastWorldOpensOnTheLastStageWhichCanBeWonAgain()
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        // World numbers start at 0, so the number of worlds is itself one past the last valid
        // number.
        GameDriver.Play(setup, _ => User.stage.GetAdvUserData.currentWorldID = Tables.world.GetWorldDataNum_Func());

        GameDriver.Play(setup, game =>
        {
            // Winning the last stage again counts as a clear, yet reports no cleared world and
            // leaves the player on that same last world and stage.
            User.stage.SetStageClear_NormalStage_Func(User.stage.GetCurrentStageData_Func().key, out bool isWorldClear, out _);

            Assert.Equal((false, 1), (isWorldClear, User.log.GetClearStage_Func()));
            Assert.Equal(Tables.world.GetWorldDataNum_Func() - 1, User.stage.GetCurrentWorldID_Func());
            Assert.Equal(User.stage.GetCurrentWorldData_Func().StageNum - 1, User.stage.GetCurrentStageID_Func());
        });
    }
}
