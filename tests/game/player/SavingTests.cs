using System.Text.Json;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class SavingTests
{
    [Fact]
    public void ANewPlayerHasTwoHeroesInAPartyAndFullKeys() => GameDriver.Play(GameSetup.FirstLaunch, game =>
    {
        game.Until(() => Preferences.Get(SaveSystem_Manager.SaveKey) is not null);
        game.Quit();

        Assert.Equal((5, 0, false, false),
            (game.Saved.version, game.Saved.gachaCount, game.Saved.isPrivacyPolicy, game.Saved.isPrologueDone));
        Assert.Equal([HeroType.Red, HeroType.Nana],
            User.stage.GetDeployHeroData_Func(StageType.Normal).Heroes().Select(hero => hero.heroType));
        Assert.Equal(Constant(GameDataKeys.Define_TOWERKEY_MAX), Held(ItemType.KeyGrassTower));
        Assert.Equal(Constant(GameDataKeys.Define_DUNGEONEQUIP_KEY_MAX), Held(ItemType.KeyEquipDungeon));
        Assert.Equal(game.Saved.itemDataList.Count, game.Saved.itemDataList.DistinctBy(item => item.itemType).Count());
    });

    [Fact]
    public void ADeferredSaveWaitsItsTurnButPausingAndQuittingDoNot() => GameDriver.Play(game =>
    {
        User.common.SetBgm_Func(false);
        game.Until(() => !game.Saved.isBgm, 3.1);
        User.common.SetSfx_Func(false);
        game.Step();
        Assert.True(game.Saved.isSfx);

        game.Pause();
        Assert.False(game.Saved.isSfx);

        User.common.SetBgm_Func(true);
        game.Quit();
        Assert.True(game.Saved.isBgm);
    });

    [Theory]
    [InlineData("")]
    [InlineData("""{ "version": 5, "userLv": """)]
    [InlineData("""{ "version": 5, "userLv": "nine" }""")]
    [InlineData("""{ "version": 5, "itemDataList": {} }""")]
    [InlineData("""{ "version": 5, "haveHeroDataList": [null] }""")]
    [InlineData("""{ "version": 5, "haveHeroDataList": [{ "userHeroKey": 1, "heroType": 4, "heroGrade": 10 }] }""")]
    public void ADamagedRecordInASoundFileLosesNothingThatTheBackupHolds(string damage)
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        GameDriver.Play(setup, game =>
        {
            User.item.SetItem_Func(ItemType.Star, 777);
            game.Pause();
            User.common.SetBgm_Func(false);
        });
        string damaged = JsonSerializer.Serialize(new Dictionary<string, string> { [SaveSystem_Manager.SaveKey] = damage });
        File.WriteAllText(Path.Combine(folder.Path, PreferenceFile.FileName), damaged);

        GameDriver.Play(setup, game => Assert.Equal(777, Held(ItemType.Star)));

        Assert.Equal(damaged, File.ReadAllText(Directory.GetFiles(folder.Path, "*damaged*").Single()));
        Assert.Contains("backup", File.ReadAllText(Path.Combine(folder.Path, "game.log")));
    }

    [Fact]
    public void OffersThatExpiredOrLeftTheTableAreDroppedOnLoading()
    {
        const string kept = GameDataKeys.Package_Pack_Front_UserLVUP1;
        static void AddOffers(UserData record)
        {
            foreach (var (key, hours) in new[] { (kept, -1), ("Gone", 1), (kept, 2) })
                record.frontPackageData.Generate_Func(key, TimeSystem_Manager.Now.AddHours(hours), out _);
        }

        GameDriver.Play(new GameSetup { Record = AddOffers }, _ =>
            Assert.Equal(3, User.monetization.GetUserPackageDataList_Func().Single().userPackageKey));
    }

    [Fact]
    public void ASaveFromPastTheLastWorldOpensOnTheLastStageWhichCanBeWonAgain()
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        GameDriver.Play(setup, _ => User.stage.GetAdvUserData.currentWorldID = Tables.world.GetWorldDataNum_Func());

        GameDriver.Play(setup, game =>
        {
            User.stage.SetStageClear_NormalStage_Func(User.stage.GetCurrentStageData_Func().key, out bool isWorldClear, out _);

            Assert.Equal((false, 1), (isWorldClear, User.log.GetClearStage_Func()));
            Assert.Equal(Tables.world.GetWorldDataNum_Func() - 1, User.stage.GetCurrentWorldID_Func());
            Assert.Equal(User.stage.GetCurrentWorldData_Func().StageNum - 1, User.stage.GetCurrentStageID_Func());
        });
    }
}
