using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class LevelUpTests
{
    private static UserSystem_Manager.Common Account => User.common;

    private static int RewardsUpTo(int level) => Enumerable.Range(2, level - 1).Sum(Account.GetUserLvUpRewardQuantity_Func);

    private static void FlyExperience(float levels) =>
        UI_Curve_Manager.Instance.Activate_Wealth_Func(Canvas.Size / 2, ItemType.Exp, (int)(Account.NeedUserLvUpExp * levels));

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void LevelsGainedTogetherArePaidOnceInOnePopUp(bool pauses, bool watchesAd) => GameDriver.Play(game =>
    {
        int diamonds = game.Record.Quantity(ItemType.Diamond);
        FlyExperience(4);
        Assert.False(game.CanTap("OpenOptions"));
        game.Until("LevelUp");
        Assert.True(Account.UserLv > 2);
        if (pauses)
        {
            game.Away(TimeSpan.FromMinutes(1));
            Assert.Equal(diamonds + RewardsUpTo(Account.UserLv), game.Saved.Quantity(ItemType.Diamond));
        }

        if (watchesAd) game.WatchAd("LevelUp/WatchAd");
        else game.Tap("LevelUp/Outside");
        game.Wait(4);

        float rate = watchesAd ? Tables.define.GetValue_Func(GameDataKeys.Define_USERLEVEL_REWARD_RATE) : 1;
        Assert.Equal(diamonds + (int)(rate * RewardsUpTo(Account.UserLv)), game.Record.Quantity(ItemType.Diamond));
        Assert.False(game.Sees("LevelUp") || game.Sees("LevelUpWall"));
    });

    [Fact]
    public void ALevelGainedWhileThePopUpIsOpenGetsAnother() => GameDriver.Play(game =>
    {
        int diamonds = game.Record.Quantity(ItemType.Diamond);
        FlyExperience(1);
        game.Until("LevelUp");
        FlyExperience(1);
        game.Until(() => Account.UserLv == 3);
        game.Tap("LevelUp/Outside");
        game.Until("LevelUp");
        game.Tap("LevelUp/Outside");
        game.Wait(4);
        Assert.Equal(diamonds + RewardsUpTo(3), game.Record.Quantity(ItemType.Diamond));
    });

    [Fact]
    public void ALevelUpAnOfferAndTheReviewWaitForADrawAndThenTakeTurns() => GameDriver.Play(game =>
    {
        Services.Settings.AndroidStoreLink = "https://example.org/store";
        game.Record.userLv = UI_Review_Manager.DueLevel - 1;
        var milestone = DataBase_Manager.Package.BeginCondition.UserLVUP;
        UI_FrontPackage_Manager.Instance.CheckBeginCondition_Func(
            milestone, Tables.package.GetPackageData_BeginCondition_Func(milestone)![0].beginConditionDataArr[0].min);
        UI_FrontPackage_Manager.Instance.Activate_Reserve_Func(-1);
        FlyExperience(1);
        new TutorialData_Action_HeroGacha(new DataBase_Manager.Hero.BaseHeroData(HeroType.Red, HeroGrade.Normal)).Activate_Func();

        string[] screens = ["Gacha", "LevelUp", "Review", "Offers"];
        foreach (var (screen, taps) in screens.Zip<string, string[]>([["RevealAll", "Back"], ["Outside"], ["Okay"], ["Close"]]))
        {
            game.Until(screen);
            game.Wait(5);
            Assert.Equal([screen], screens.Where(game.Sees));
            foreach (string tap in taps) game.Tap($"{screen}/{tap}");
        }

        Assert.True(game.CanTap("Adventure"));
    });

    [Theory]
    [InlineData("https://example.org/store", true)]
    [InlineData("", false)]
    public void TheReviewIsAskedForOnceAtItsLevelIfThereIsAStore(string link, bool isAsked) => GameDriver.Play(game =>
    {
        Services.Settings.AndroidStoreLink = link;
        game.Record.userLv = UI_Review_Manager.DueLevel - 1;
        FlyExperience(1);
        game.Until("LevelUp");
        game.Tap("LevelUp/Outside");
        game.Wait(3);
        Assert.Equal(isAsked, game.TryTap("Review/Okay"));
        game.Wait(1);
        Assert.True(UI_Review_Manager.IsNull);
    });
}
