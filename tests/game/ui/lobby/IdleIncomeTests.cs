using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class IdleIncomeTests
{
    private static UserSystem_Manager.Idle Idle => User.idle;

    /// <summary>Waits for the flying icons, and closes what their experience brings up.</summary>
    private static void Settle(GameDriver game)
    {
        game.Wait(3);
        if (game.Sees("LevelUp")) game.Tap("LevelUp/Outside");
        game.Wait(3);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void HoursAwayAreCollectedFromTheStorageBox(bool watchesAd) => GameDriver.Play(game =>
    {
        int gold = game.Record.Quantity(ItemType.Gold);
        game.Away(TimeSpan.FromDays(2));
        game.Tap("IdleBox");
        int due = Idle.GetIdleRewardData_Func(out _).gold;
        game.Until(due.ToString_Func());
        if (watchesAd) game.WatchAd("IdleReward/WatchAd");
        else game.Tap("IdleReward/Collect");
        Settle(game);

        float rate = watchesAd ? Tables.define.GetValue_Func(GameDataKeys.Define_IDLEREWARD_RV_BONUSRATE) : 1;
        Assert.Equal(gold + (int)(due * rate), game.Saved.Quantity(ItemType.Gold));
        game.Tap("IdleBox");
        game.Until("IdleReward/Collect");
        Assert.False(game.Sees("IdleReward/WatchAd"));
    });

    [Fact]
    public void TheClosedPopUpTakesNoIcons() => GameDriver.Play(game =>
    {
        game.Tap("IdleBox");
        game.Tap("IdleReward/Close");
        game.Away(TimeSpan.FromHours(3));
        Assert.Empty(UI_IdleReward_Manager.Instance.elemGroupTrf.Children);
    });

    [Fact]
    public void TheTimeWarpIsFreeOnceADayAndThenCostsAdvertisementsUntilItsLimit() => GameDriver.Play(game =>
    {
        // On a later day than the last reset, a use must not look like yesterday's.
        game.Away(TimeSpan.FromDays(3));
        int gold = game.Record.Quantity(ItemType.Gold), limit = Tables.define.timeWarpCntMax;
        int each =
            Idle.GetIdleRewardData_Func(Tables.define.GetValue_Func(GameDataKeys.Define_RAPIDHUNTING_TIME).ToInt()).gold;
        for (int use = 0; use < limit; use++)
        {
            game.Tap("OpenTimeWarp");
            if (use == 0) game.Tap("TimeWarp/Free");
            else game.WatchAd("TimeWarp/WatchAd");
            game.Tap("RewardPopUp/Outside");
            Settle(game);
            UI_TimeWarpBtn_Manager.Instance.CheckTimeWarpCount_Func();
            Assert.False(UI_TimeWarpBtn_Manager.Instance.IsNoticeMarkOn);
        }

        Assert.Equal(gold + limit * each, game.Record.Quantity(ItemType.Gold));
        game.Tap("OpenTimeWarp");
        game.Tap("TimeWarp/Done");
        game.Until("Toast", 1);

        game.Away(TimeSpan.FromDays(1));
        game.Tap("TimeWarp/Free");
        game.Until(each.ToString_Func());
    });
}
