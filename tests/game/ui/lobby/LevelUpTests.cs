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
    public void TheReviewIsAskedForOnceAtItsLevel() => GameDriver.Play(game =>
    {
        game.Record.userLv = UI_Review_Manager.DueLevel - 1;
        FlyExperience(1);
        game.Until("LevelUp");
        game.Tap("LevelUp/Outside");
        game.Tap("Review/Okay");
        game.Wait(1);
        Assert.True(UI_Review_Manager.IsNull);
    });
}
