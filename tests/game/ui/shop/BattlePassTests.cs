/*
 * Plays the battle pass from the lobby button to its rewards, purchases and the end of its season.
 * The tests set a pass level or earn points, tap reward cells found by kind and level, and compare
 * both the gain and the saved record. Season fixes the first rewards, the points per level and the
 * benefits of the paid pass, so the expected values follow from it. Cells can only be looked up
 * once the game is running, as they are children of the live pass screen.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;
using static Driftward.Tests.Shopping;

namespace Driftward.Tests;

/// <summary>
/// Earn, Rich and the purchase helpers come from the static imports.
/// </summary>
public class BattlePassTests
{
    /// <summary>
    /// The with expression copies Rich but replaces its Tables as a whole. Level 1 needs 40 points,
    /// each further level 10 more, and none more than 90.
    /// </summary>
    private static readonly GameSetup Season = Rich with
    {
        Tables = tables => tables
            .Row(Pass_Pass1, new { freeRewardType = "Gold", freeRewardQuantity = 11, passRewardType = "Meat", passRewardQuantity = 12 })
            .Row(Pass_Pass2, new { freeRewardType = "Star", freeRewardQuantity = 21, passRewardType = "Diamond", passRewardQuantity = 22 })
            .Constant(Define_PASS_LVUP_EXP, 40).Constant(Define_PASS_LVUP_EXP_INCREASE, 10).Constant(Define_PASS_LVUP_EXP_MAX, 90)
            .Constant(Define_PASS_LVUP_DIA, 65)
            .Sells(
                Goods_Goods_Pass_Hero1,
                "Once,OncePass,1; Once,OnceIdleGold,.25; Once,OnceIdleMeat,.5; Once,OnceIdleMaxTime,200; Once,OncePassExpUP,.75"),
    };

    [Fact]
    public void ReachedRewardsAreCollectedOnceAndPremiumOnesOnlyWithThePass() => GameDriver.Play(Season, game =>
    {
        // Returns what the tap brought through the reward pop-up, as text.
        string Collect(string kind, int level) => game.Reward(() => game.Tap(Cell(kind, level)));
        // A refusal has three signs: no gain, the right message and no reward pop-up.
        void Refuses(string kind, int level, string toast)
        {
            Assert.Equal("", game.Gain(() =>
            {
                game.Tap(Cell(kind, level));
                game.Until(Lcz.Text(toast), 1);
            }));
            Assert.False(game.Sees("RewardPopUp"));
        }

        // At level 2 two free rewards are waiting. They are taken in reverse, since collecting
        // needn't follow the order of levels.
        game.Record.passLv = 2;
        game.Tap("OpenPass");
        game.Reads("BattlePass", "16d 14h 59m");
        Assert.Equal("Star +21", Collect("Free", 2));
        // One collect mark is left, for the free reward of level 1. Premium rewards have none
        // before the pass is bought.
        Assert.Single(Sight.Find("BattlePass/collect"));
        Assert.Equal("Gold +11", Collect("Free", 1));
        Refuses("Free", 2, Localize_ToastAlreadyCollected);
        Refuses("Free", 3, Localize_ToastLackBattlePassLv);

        // Without the pass a premium cell leads to the purchase, and cancelling in the store must
        // not grant it.
        game.Tap(Cell("Premium", level: 1));
        game.Tap("BuyPass");
        game.Tap("StoreDialog/Cancel");
        Assert.False(game.Record.isBuyPassPremium);
        game.Tap("BuyPremium");
        game.BuyForMoney("BuyPass");
        // The purchase reaches back to levels already gained, so both premium rewards are marked
        // at once.
        Assert.Equal((true, false, 2), (game.Saved.isBuyPassPremium, game.Sees("BuyPremium"), Sight.Find("BattlePass/collect").Count()));

        Assert.Equal(("Meat +12", "Diamond +22"), (Collect("Premium", 1), Collect("Premium", 2)));
        Refuses("Premium", 2, Localize_ToastAlreadyCollected);
        Refuses("Premium", 3, Localize_ToastLackBattlePassLv);
        // Level 3 was tapped twice but never reached, so neither of its flags may be set.
        Assert.Equal(
            [(true, true), (true, true), (false, false)],
            game.Saved.userPassDataArr[..3].Select(level => (level.isGetFree, level.isGetPremium)));
    });

    /// <summary>
    /// The goods' values appear as percentages, .25 as 25 and .75 as 75, and the 200 extra seconds
    /// as 3 whole minutes.
    /// </summary>
    [Fact]
    public void ThePassBringsTheBenefitsThatItListsAndIsSoldOnce() => GameDriver.Play(Season, game =>
    {
        game.Tap("OpenPass");
        game.Tap("BuyPremium");
        game.Reads(
            "PremiumPass", Lcz.Format(Localize_UIPassRewardPopup2, 25), Lcz.Format(Localize_UIPassRewardPopup3, 50),
            Lcz.Format(Localize_UIPassRewardPopup4, 3), Lcz.Format(Localize_UIPassRewardPopup5, 75));
        game.BuyForMoney("BuyPass");

        // The pop-up is opened directly because its button is gone after the purchase. A second
        // attempt must stop before the store is asked.
        UI_BattlePass_BuyPopUp_Manager.Instance.Activate_Func();
        game.Refuses("BuyPass", Localize_ToastAlreadyPurchased);
        Assert.False(game.Sees("StoreDialog"));
        var idle = game.Saved.userIdleData;
        // The idle bonuses are factors that start at 1, so .25 and .5 make them 1.25 and 1.5.
        Assert.Equal(
            (1.25f, 1.5f, 200, .75f),
            (idle.idleRewardBonusValue_Gold, idle.idleRewardBonusValue_Meat, idle.idleRewardBonusTime, game.Saved.passPointBonusValue));
    });

    [Fact]
    public void TheLobbyButtonCallsAsSoonAsPointsMakeALevel() => GameDriver.Play(Season, game =>
    {
        game.Tap("OpenPass");
        // The free reward of level 1 waits from the start and would light the button, so it is
        // taken first.
        game.Tap(Cell("Free", level: 1));
        game.TakeRewards();
        game.Tap("BattlePass/Back");
        Assert.False(game.Sees("OpenPass/waiting"));

        // 30 of 40 points fill the gauge to .75. With 17 more there are 47: 40 make level 2, and 7
        // of the next 50 remain.
        Earn(ItemType.PassPoint, 30);
        game.Step(2);
        Assert.Equal((.75f, false), (UI_MainLobby_Manager.Instance.battlePassBtnClass.gaugeImg.Fill, game.Sees("OpenPass/waiting")));

        Earn(ItemType.PassPoint, 17);
        game.Step(2);
        Assert.Equal((2, true), (game.Saved.passLv, game.Sees("OpenPass/waiting")));
        game.Tap("OpenPass");
        game.Reads("BattlePass", "7/50");
    });

    [Fact]
    public void TheLastLevelCanBeBoughtAndNoFurther() => GameDriver.Play(Season, game =>
    {
        int last = Tables.pass.GetPassDataNum_Func();
        // Two levels below the end, so the first purchase is an ordinary one and the second
        // reaches the end.
        game.Record.passLv = last - 2;
        game.Tap("OpenPass");
        // A bought level starts with an empty gauge, except the last, which has nothing to fill
        // and stays full.
        foreach (var (level, gauge) in new[] { (last - 1, "0/90"), (last, "90/90") })
        {
            game.Tap("BuyLevel");
            Assert.Equal(("Diamond -65", level), (game.Gain(() => game.Tap("Confirm/Buy")), game.Saved.passLv));
            game.Reads("BattlePass", gauge);
        }

        // No free reward was collected, so each level up to the last still has its mark.
        Assert.Equal((false, last), (game.Sees("BuyLevel"), Sight.Find("FreeReward/collect").Count()));
    });

    [Fact]
    public void TheMonthsEndClosesThePassAndALevelConfirmedLateCountsForTheNewOne() => GameDriver.Play(Rich, game =>
    {
        game.Record.passLv = 5;
        game.Tap("OpenPass");
        game.Tap(Cell("Free", level: 1));
        game.TakeRewards();
        game.Tap("BuyPremium");
        game.BuyForMoney("BuyPass");
        // The confirmation is left open on purpose, to be answered in the next season.
        game.Tap("BuyLevel");

        // 31 days lead into another month from whichever day they start.
        game.Away(TimeSpan.FromDays(31));
        var saved = game.Saved;
        Assert.False(game.Sees("BattlePass"));
        Assert.Equal((1, false, false), (saved.passLv, saved.isBuyPassPremium, saved.userPassDataArr[0].isGetFree));

        // The late purchase must build on the new season's level 1 and give 2, not bring back the
        // old level 5 as 6.
        game.Tap("Confirm/Buy");
        Assert.Equal(2, game.Saved.passLv);
    });

    /// <summary>
    /// Levels count from 1 and children from 0. Single throws unless the row has exactly one cell
    /// of that kind.
    /// </summary>
    private static Node Cell(string kind, int level) =>
        UI_BattlePass_Manager.Instance.rewardGroupTrf.Children[level - 1].Children.Single(cell => cell.Name == $"{kind}Reward");
}
