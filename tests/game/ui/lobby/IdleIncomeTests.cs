/*
 * Plays the idle reward box and the time warp through the lobby's own buttons and checks what they
 * show, pay and save. GameDriver.Play starts a game from a setup and hands it to the test's
 * lambda, which moves the clock with Away, taps controls by name and compares gains as text. The
 * AtSea setup fixes the rates, so the expected amounts can be worked out by hand. Steps within a
 * test build on each other: the box keeps filling and the warp's daily count keeps running from
 * one tap to the next.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

/// <summary>
/// The test of the closed pop-up plays without AtSea because it counts icons only, not amounts.
/// </summary>
public class IdleIncomeTests
{
    /// <summary>With its bonuses a minute pays 8.75 gold, 4.5 meat, 1 star and 2 experience, and the box holds 100 minutes.</summary>
    private static readonly GameSetup AtSea = new()
    {
        Tables = tables => tables.Rows(StageRow.Schema, new { goldPerMin = 7, meatPerMin = 3, starPerMin = .5, expPerMin = 2 })
            .Constant(Define_IDLE_MAX_TIME, 6000).Constant(Define_IDLEREWARD_RV_BONUSRATE, 2.5f).Constant(Define_IDLEREWARD_RV_MINTIME, 20)
            .Constant(Define_RAPIDHUNTING_TIME, 40).Constant(Define_USERLEVEL_EXP, 9999),
        Record = record =>
        {
            // The bonuses are factors on the table's rates: 7 × 1.25 = 8.75 gold, 3 × 1.5 = 4.5
            // meat and .5 × 2 = 1 star a minute.
            var idle = record.userIdleData;
            (idle.idleRewardBonusValue_Gold, idle.idleRewardBonusValue_Meat, idle.idleRewardBonusValue_Star) = (1.25f, 1.5f, 2);
            // The tests move the clock by days, and this keeps the pass from running out
            // meanwhile.
            record.passExpireTime = DateTime.MaxValue;
        },
    };

    /// <summary>
    /// A full box pays 100 × 8.75 = 875 gold. With the advertisement's rate of 2.5 that is 2187.5,
    /// and the fraction is dropped.
    /// </summary>
    [Theory]
    [InlineData(false, "Exp +200, Gold +875, Meat +450, Star +100")]
    [InlineData(true, "Exp +500, Gold +2187, Meat +1125, Star +250")]
    public void HoursAwayAreCollectedFromTheStorageBox(bool watchesAd, string gain) => GameDriver.Play(AtSea, game =>
    {
        // Two days are far more than the 6000 seconds the box holds, so the amounts are those of
        // 100 minutes.
        game.Away(TimeSpan.FromDays(2));
        game.Tap("IdleBox");
        game.Reads("IdleReward", "875", "450", "100", "200", "01h 40m", "+9/m", "+4/m", "+2/m", "+25%", "+50%", "250%");
        Assert.Equal(gain, game.Gain(() =>
        {
            if (watchesAd) game.WatchAd("IdleReward/WatchAd");
            else game.Tap("IdleReward/Collect");
        }));
        Assert.Equal(1, game.Saved.userLogData.takeIdleReward);
        if (watchesAd) game.Reported("ADS_IdleReward_Impression", "ADS_IdleReward_Watch");

        // Collecting restarts the box's time, so a second collection right afterwards must pay
        // nothing.
        game.Tap("IdleBox");
        Assert.Equal("", game.Gain(() => game.Tap("IdleReward/Collect")));
    });

    /// <summary>
    /// The box pays for whole minutes. The 30 seconds before the early tap must survive it: 19
    /// minutes later 19:30 have passed, which pays 19 × 8.75 = 166. Another 30 seconds make 20:00,
    /// which pays 175 and reaches the advertisement's minimum of 20. Had the tap reset the time,
    /// the last reading would still be 166.
    /// </summary>
    [Fact]
    public void AnEmptyBoxKeepsItsTimeAndTheAdvertisementWaitsForEnoughOfIt() => GameDriver.Play(AtSea, game =>
    {
        game.Record.userIdleData.idleRewardTime = TimeSystem_Manager.Now.AddSeconds(-30);
        game.Tap("IdleBox");
        game.Tap("IdleReward/Collect");
        Assert.Equal(0, game.Record.userLogData.takeIdleReward);

        game.Tap("IdleBox");
        game.Away(TimeSpan.FromMinutes(19));
        game.Reads("IdleReward", "166");
        Assert.False(game.Sees("IdleReward/WatchAd"));
        game.Away(TimeSpan.FromSeconds(30));
        game.Reads("IdleReward", "175");
        Assert.True(game.Sees("IdleReward/WatchAd"));
    });

    /// <summary>
    /// Three hours pass after closing, so an update that went on filling the hidden pop-up would
    /// leave children in its icon group.
    /// </summary>
    [Fact]
    public void TheClosedPopUpTakesNoIcons() => GameDriver.Play(game =>
    {
        game.Tap("IdleBox");
        game.Tap("IdleReward/Close");
        game.Away(TimeSpan.FromHours(3));
        Assert.Empty(UI_IdleReward_Manager.Instance.elemGroupTrf.Children);
    });

    [Fact]
    public void TheTimeWarpIsFreeOnceADayAndThenCostsAdvertisementsUntilItsLimit() => GameDriver.Play(AtSea, game =>
    {
        // Expects the pop-up to be open, makes one use and opens it again, so calls can follow one
        // another. A use pays 40 minutes of income, such as 40 × 8.75 = 350 gold.
        void Warp(string button, int left)
        {
            game.Reads("TimeWarp", Lcz.Format(Localize_UIRemainingCnt, left, 3), "350", "180", "40", "80");
            // The next screen borrows the same icons.
            Assert.All(Sight.Nodes.Where(node => node.Name == "Item"), icon => Assert.Equal(ItemIcons.Cell, icon.Size));
            // Exactly one of the three buttons may show at a time.
            Assert.Equal([button], ((string[])["Free", "WatchAd", "Done"]).Where(name => game.Sees($"TimeWarp/{name}")));
            // The notice mark calls the player only for the free use, which is the first of three.
            Assert.Equal(left == 3, UI_TimeWarpBtn_Manager.Instance.IsNoticeMarkOn);
            Assert.Equal("Exp +80, Gold +350, Meat +180, Star +40", game.Reward(() =>
            {
                if (button == "Free") game.Tap("TimeWarp/Free");
                else game.WatchAd("TimeWarp/WatchAd");
                // The use must also be seen in the lobby: within the time allowed the ship has to
                // float faster than its normal speed.
                game.Until(() => Voyage.Lobby.floatingSpeed > Tables.lobby.floatingSpeed, 2);
            }));
            UI_TimeWarpBtn_Manager.Instance.CheckTimeWarpCount_Func();
            game.Tap("OpenTimeWarp");
        }

        // On a later day than the last reset, a use must not look like yesterday's.
        game.Away(TimeSpan.FromDays(3));
        Tables.define.timeWarpCntMax = 3;
        game.Tap("OpenTimeWarp");
        Warp("Free", left: 3);
        Warp("WatchAd", left: 2);
        Warp("WatchAd", left: 1);
        game.Tap("TimeWarp/Done");
        game.Until("Toast", 1);
        // The refused fourth tap must leave the count at 3 and offer no further advertisement.
        Assert.Equal((false, 3), (game.Sees("TimeWarp/WatchAd"), game.Saved.userLogData.timeWarp));
        game.Reported("ADS_TimeWarp_Impression", "ADS_TimeWarp_Watch");

        // The pop-up stays open while the day changes, and must turn back to the free use by
        // itself.
        game.Away(TimeSpan.FromHours(15));
        Warp("Free", left: 3);

        // Midnight also passes while the button is away.
        game.Tap("TimeWarp/Outside");
        UI_MainLobby_Manager.Instance.Deactivate_Func();
        game.Away(TimeSpan.FromDays(1));
        UI_MainLobby_Manager.Instance.Activate_Func();
        game.Tap("OpenTimeWarp");
        game.Until("TimeWarp/Free", 1);
    });
}
