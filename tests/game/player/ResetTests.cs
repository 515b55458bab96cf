using static Driftward.Tests.Player;
using MineGrade = Driftward.Game.UI_ShopElem_DiaMineElem_Script.MineGrade;

namespace Driftward.Tests;

// The driver's clock starts on Wednesday 15 May 2030 at 09:00.
public class ResetTests
{
    private static (int Day, int Week, int Month) Progress =>
        (User.quest.GetQuestPoint_Func(LogPeriod.Daily), User.quest.GetQuestPoint_Func(LogPeriod.Weekly), User.pass.GetPassLv_Func() - 1);

    [Theory]
    [InlineData("2030-05-15 23:59", false, false, false, "2030-05-20")]
    [InlineData("2030-05-16 00:01", true, false, false, "2030-05-20")]
    [InlineData("2030-05-20 00:01", true, true, false, "2030-05-27")]
    [InlineData("2030-05-26 12:00", true, true, false, "2030-06-03")]
    [InlineData("2030-08-01 00:01", true, true, true, "2030-08-05")]
    [InlineData("2030-04-01 00:01", false, false, false, "2030-05-20")]
    public void ResetsFallAlikeWhetherTheGameRanOrWasClosed(string later, bool isNewDay, bool isNewWeek, bool isNewMonth, string weekEnd)
    {
        using var folder = new TempFolder();
        var then = new DateTimeOffset(DateTime.Parse(later), TimeSpan.Zero);
        void Check()
        {
            Assert.Equal((isNewDay ? 0 : 1, isNewWeek ? 0 : 1, isNewMonth ? 0 : 1), Progress);
            Assert.Equal((isNewDay ? 0 : 1, !isNewMonth), (User.stage.GetDefeatRvCnt_Func(), User.pass.IsPremiumBuied_Func()));
            Assert.Equal(isNewMonth ? 1 : 2, User.idle.GetBonusValue_Func(ItemType.Gold));
            Assert.Equal(DateTime.Parse(weekEnd), User.quest.GetUserQuestData_Func(LogPeriod.Weekly).expireTime);
        }

        GameDriver.Play(game =>
        {
            MakeProgress();
            game.SetSystemClock(then);
            game.Wait(1.1);
            Check();
        });

        // A launch under an earlier date pulls the stamps back.
        if (then < GameSetup.DefaultNow) return;
        GameDriver.Play(new GameSetup { Folder = folder.Path }, _ => MakeProgress());
        GameDriver.Play(new GameSetup { Folder = folder.Path, Now = then }, _ => Check());
    }

    [Fact]
    public void DaysAwayRaiseMidnightOnceAndEachNewQuestCountsOnce() => GameDriver.Play(game =>
    {
        int midnights = 0;
        TimeSystem_Manager.Subscribe_Midnight_Func(() => midnights++);
        game.Away(TimeSpan.FromDays(3));
        game.Wait(2);
        Assert.Equal((1, 3), (midnights, User.common.GetPlayTimeDay_Func()));

        foreach (var slot in User.quest.GetUserQuestData_Func(LogPeriod.Daily).slotDataArr)
        {
            int before = slot.progress;
            User.quest.OnProgressQuestSlot_Func(slot.logType, 1);
            Assert.Equal(before + 1, slot.progress);
        }
    });

    [Fact]
    public void KeysComeBackOneAnIntervalAlsoWhileTheGameIsClosed()
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        var later = GameDriver.Ask(setup, game =>
        {
            var interval = TimeSpan.FromSeconds(Constant(GameDataKeys.Define_TOWERKEY_CHARGEINTERVAL));
            Spend(ItemType.KeyIceTower, Held(ItemType.KeyIceTower));
            var spent = game.Now;

            game.SetSystemClock(spent - interval * 3);
            game.Wait(1);
            Assert.Equal((0, TimeSpan.Zero), (Held(ItemType.KeyIceTower), User.idle.GetIdleRewardTime_Func(out _)));

            game.SetSystemClock(spent + interval * 1.6);
            game.Wait(1);
            Assert.Equal(1, Held(ItemType.KeyIceTower));
            return spent + interval * 2.1;
        });

        GameDriver.Play(setup with { Now = later }, game =>
        {
            Assert.Equal(2, Held(ItemType.KeyIceTower));

            List<string> shown = [];
            DungeonKeyRefillSystem_Manager.Instance.GetTowerKeyRefillClass_Func(StageType.InfiniteTower, ElementalType.Ice)!
                .Subscribe_Func(shown.Add);
            game.Wait(1);
            game.Away(TimeSpan.FromDays(30));

            Assert.Matches(@"^\d\d:\d\d:\d\d$", shown[0]);
            Assert.Equal(("", Constant(GameDataKeys.Define_TOWERKEY_MAX)), (shown[^1], Held(ItemType.KeyIceTower)));
            Assert.Equal(0, game.Saved.userAdventureData.iceTowerData.keyRefillBeginTimeTick);
        });
    }

    [Fact]
    public void AMinePaysOnceOnEachDayOfItsTerm() => GameDriver.Play(game =>
    {
        int takes = 0, term = Constant(GameDataKeys.Define_DIAMINE_TERM);
        User.shop.SetShopMinePurchase_Func(MineGrade.Premium);
        for (int halfDays = 0; halfDays < (term + 2) * 2; halfDays++)
        {
            if (User.shop.IsShopMinePurchase_Func(MineGrade.Premium)
                && User.shop.GetShopTakeResetTime_Func(MineGrade.Premium) <= TimeSystem_Manager.Now)
            {
                User.shop.SetShopMineTake_Func(MineGrade.Premium, out bool isDepletion, out _);
                Assert.Equal(++takes == term, isDepletion);
            }

            game.SetSystemClock(game.Now.AddHours(12));
        }

        Assert.Equal(term, takes);
    });

    private static void MakeProgress()
    {
        User.quest.SetAddQuestPoint_Func(LogPeriod.Daily, 1, out _);
        User.quest.SetAddQuestPoint_Func(LogPeriod.Weekly, 1, out _);
        User.stage.SetAddDefeatRvCnt_Func();
        User.pass.PurchasePremium_Func();
        User.idle.AddIdleBonus_Func(ItemType.Gold, 1);
        Earn(ItemType.PassPoint, User.pass.GetRemainExp_Func());
    }
}
