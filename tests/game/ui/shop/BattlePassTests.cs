using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;
using static Driftward.Tests.Shopping;

namespace Driftward.Tests;

public class BattlePassTests
{
    [Fact]
    public void ReachedRewardsAreCollectedOnceAndPremiumOnesOnlyWithThePass() => GameDriver.Play(game =>
    {
        var first = Tables.pass.GetPassData_Func(0);
        int free = game.Record.Quantity(first.freeRewardType);
        game.Tap("OpenPass");
        game.Tap(Cell("Free", level: 1));
        var saved = game.TakeRewards();
        Assert.Equal((true, free + first.freeRewardQuantity), (saved.userPassDataArr[0].isGetFree, saved.Quantity(first.freeRewardType)));

        foreach (var (level, toast) in new[] { (1, Localize_ToastAlreadyCollected), (2, Localize_ToastLackBattlePassLv) })
        {
            game.Tap(Cell("Free", level));
            game.Until(Lcz.Text(toast), 1);
        }

        game.Tap(Cell("Premium", level: 1));
        game.Tap("BuyPass");
        game.Tap("StoreDialog/Cancel");
        Assert.False(game.Record.isBuyPassPremium);
        game.Tap("BuyPremium");
        game.BuyForMoney("BuyPass");
        Assert.Equal((true, false, 1), (game.Saved.isBuyPassPremium, game.Sees("BuyPremium"), Sight.Find("BattlePass/collect").Count()));

        int premium = game.Record.Quantity(first.passRewardType);
        game.Tap(Cell("Premium", level: 1));
        saved = game.TakeRewards();
        Assert.True(saved.userPassDataArr[0].isGetPremium);
        Assert.Equal(premium + first.passRewardQuantity, saved.Quantity(first.passRewardType));
    });

    [Fact]
    public void TheLobbyButtonCallsAsSoonAsPointsMakeALevel() => GameDriver.Play(game =>
    {
        game.Tap("OpenPass");
        game.Tap(Cell("Free", level: 1));
        game.TakeRewards();
        game.Tap("BattlePass/Back");
        Assert.False(game.Sees("OpenPass/waiting"));

        User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Earn, ItemType.PassPoint, User.pass.GetRemainExp_Func());
        game.Step(2);

        Assert.Equal((2, true), (game.Saved.passLv, game.Sees("OpenPass/waiting")));
    });

    [Fact]
    public void TheLastLevelCanBeBoughtAndNoFurther() => GameDriver.Play(Rich, game =>
    {
        int last = Tables.pass.GetPassDataNum_Func(), diamonds = game.Record.Quantity(ItemType.Diamond);
        game.Record.passLv = last - 1;
        game.Tap("OpenPass");
        game.Tap("BuyLevel");
        game.Tap("Confirm/Buy");

        Assert.Equal((last, diamonds - Constant(Define_PASS_LVUP_DIA)), (game.Saved.passLv, game.Saved.Quantity(ItemType.Diamond)));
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
        game.Tap("BuyLevel");

        game.Away(TimeSpan.FromDays(31));
        var saved = game.Saved;
        Assert.False(game.Sees("BattlePass"));
        Assert.Equal((1, false, false), (saved.passLv, saved.isBuyPassPremium, saved.userPassDataArr[0].isGetFree));

        game.Tap("Confirm/Buy");
        Assert.Equal(2, game.Saved.passLv);
    });

    private static Node Cell(string kind, int level) =>
        UI_BattlePass_Manager.Instance.rewardGroupTrf.Children[level - 1].Children.Single(cell => cell.Name == $"{kind}Reward");
}
