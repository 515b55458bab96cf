/*
 * Moves the game's clock and checks what ends with a day, a week, a month or an interval: quests,
 * pass, idle bonuses, dungeon keys, shop counters, offers and mines. The tests change the live
 * User, jump the clock with SetSystemClock or Away, often let the game run for a moment, and read
 * User again. Where the closed game matters, a second session starts from the same folder under a
 * later Now. MakeProgress leaves marks in quests, stage counters, pass and idle bonuses, and Of,
 * OfTheDay and OfTheMonth tell which of them are still there.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;
using AdType = Driftward.Game.UI_ShopElem_AD_Script.AdType;
using MineGrade = Driftward.Game.UI_ShopElem_DiaMineElem_Script.MineGrade;

namespace Driftward.Tests;

// The driver's clock starts on Wednesday 15 May 2030 at 09:00.
public class ResetTests
{
    /// <summary>
    /// MakeProgress adds 1 to the idle bonus of each of these, on top of a base of 1, so Check
    /// reads 2 before the month turns and 1 after it.
    /// </summary>
    private static readonly ItemType[] Currencies = [ItemType.Gold, ItemType.Meat, ItemType.Star];

    // What is left of MakeProgress, by how long it lasts.
    private static bool[] OfTheDay =>
        [.. Of(LogPeriod.Daily), User.stage.GetDefeatRvCnt_Func() == 1, User.stage.GetTowerKeyEarnCnt_Func() == 1];

    /// <summary>
    /// Each entry is true while its mark from MakeProgress stands and must turn false with the new
    /// month. Level 3 is the starting level 1, one level earned with points and one bought; the
    /// single pass point is what the earned level left over.
    /// </summary>
    private static bool[] OfTheMonth =>
    [
        User.pass.GetPassLv_Func() == 3, Held(ItemType.PassPoint) == 1, User.pass.IsPremiumBuied_Func(),
        User.pass.GetUserPassData_Func(1).isGetFree, User.pass.GetUserPassData_Func(1).isGetPremium,
        User.pass.GetPassPoinBonus_Func() == 1, Records.Live!.userIdleData.idleRewardBonusTime == 60, Records.Live.passLvUpCnt == 1,
    ];

    /// <summary>
    /// The last column is the Monday that ends the weekly quests. A reset on Thursday 1 August
    /// gives Monday the 5th, while one on Sunday 26 May gives 3 June, not the day after. For the
    /// earlier date in April nothing resets and the ends stay as they were.
    /// </summary>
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
            // Read it in both directions: with isNewDay true no mark may be left, and with
            // isNewDay false no mark may be missing. A partial reset fails either way.
            Assert.DoesNotContain(isNewDay, OfTheDay);
            Assert.DoesNotContain(isNewWeek, Of(LogPeriod.Weekly));
            Assert.DoesNotContain(isNewMonth, OfTheMonth);
            Assert.All(Currencies, item => Assert.Equal(isNewMonth ? 1 : 2, User.idle.GetBonusValue_Func(item)));
            Assert.Equal(new DateTime(2030, isNewMonth ? 9 : 6, 1), User.pass.GetExpireTime_Func());
            Assert.Equal(DateTime.Parse(weekEnd), User.quest.GetUserQuestData_Func(LogPeriod.Weekly).expireTime);
        }

        GameDriver.Play(game =>
        {
            MakeProgress();
            game.SetSystemClock(then);
            // The running game gets a little over a second to notice the jump before anything is
            // checked.
            game.Wait(1.1);
            Check();
        });

        // A launch under an earlier date pulls the stamps back.
        if (then < GameSetup.DefaultNow) return;
        // The same jump with the game closed: one session leaves its progress in the folder and
        // the next one starts at the later time.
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
        // Three midnights passed, but the subscriber hears of one, while the day count still moves
        // on by all three.
        Assert.Equal((1, 3), (midnights, User.common.GetPlayTimeDay_Func()));
        // Two stretches of 70 seconds make 140, of which two whole minutes are reported.
        for (int stretch = 0; stretch < 2; stretch++) User.common.SetAddPlayTime_Func(70);
        Assert.Equal(2, User.common.GetPlayTimeMin_Func());

        foreach (var slot in User.quest.GetUserQuestData_Func(LogPeriod.Daily).slotDataArr)
        {
            int before = slot.progress;
            // One event must raise the slot by exactly 1. A rise of 2 would mean that the event
            // reached the new day's slot twice.
            User.quest.OnProgressQuestSlot_Func(slot.logType, 1);
            Assert.Equal(before + 1, slot.progress);
        }

        // The new day's counts last until its own end.
        User.stage.SetAddTowerKeyEarnRemainCnt_Func();
        for (int defeat = 0; defeat < 2; defeat++) User.stage.SetAddDefeatRvCnt_Func();
        // The clock stands just after 09:00, so 14 hours lead to 23:00 of the same day, where the
        // counts hold, and 2 more lead to 01:00, where both are 0.
        foreach (var (hours, counts) in new[] { (14, (1, 2)), (2, (0, 0)) })
        {
            game.Away(TimeSpan.FromHours(hours));
            User.stage.CheckTime_Func();
            Assert.Equal(counts, (User.stage.GetTowerKeyEarnCnt_Func(), User.stage.GetDefeatRvCnt_Func()));
        }
    });

    [Fact]
    public void WhatIsBoughtInASeasonsFirstMomentLastsForIt() => GameDriver.Play(game =>
    {
        // Each purchase is paired with a test that it still holds. Every pair gets a month of its
        // own, so the expected values, such as pass level 2 or a gold bonus of 2, also need the
        // month before to have been cleared.
        var (pass, idle) = (User.pass, User.idle);
        (Action Buy, Func<bool> Has)[] goods =
        [
            (pass.PurchasePremium_Func, pass.IsPremiumBuied_Func),
            (() => pass.BuyPassLv_Func(out _, out _), () => pass.GetPassLv_Func() == 2),
            (() => pass.AddPassPointBonus_Func(1), () => pass.GetPassPoinBonus_Func() == 1),
            (() => idle.AddIdleBonus_Func(ItemType.Gold, 1), () => idle.GetBonusValue_Func(ItemType.Gold) == 2),
            (() => idle.AddIdleMaxMinTime_Func(60), () => game.Record.userIdleData.idleRewardBonusTime == 60),
        ];
        var season = new DateTimeOffset(2030, 6, 1, 0, 0, 0, TimeSpan.Zero);
        foreach (var (month, (buy, has)) in goods.Index())
        {
            game.SetSystemClock(season.AddMonths(month));
            // The purchase comes straight after the clock change, before the wait that lets the
            // game notice the new month. A reset that ran late would wipe out what was just
            // bought.
            buy();
            game.Wait(2);
            // The month stands on both sides only so that a failure shows which purchase was lost.
            Assert.Equal((month, true), (month, has()));
        }
    });

    [Fact]
    public void AMidnightDuringTheLaunchBringsTheNewDay()
    {
        using var folder = new TempFolder();
        // With the privacy policy not yet accepted, the launch stops at that dialog. Starting ten
        // seconds before midnight and waiting 15 there puts the turn of day and month in the
        // middle of the launch.
        var setup = FullSave.Store(folder, FullSave.With("isPrivacyPolicy", "false"), null) with
        {
            Now = new DateTimeOffset(2030, 5, 31, 23, 59, 50, TimeSpan.Zero),
            SkipsToLobby = false,
        };
        GameDriver.Play(setup, game =>
        {
            game.Until("Privacy");
            game.Wait(15);
            game.Tap("Privacy/Agree");
            game.Until(() => WayHome.IsHome);
            // It is now 1 June, so the daily quests must end on the 2nd and the pass on 1 July.
            // Ends worked out on 31 May would still read 1 June.
            Assert.Equal(new DateTime(2030, 6, 2), User.quest.GetUserQuestData_Func(LogPeriod.Daily).expireTime);
            Assert.Equal(new DateTime(2030, 7, 1), User.pass.GetExpireTime_Func());
        });
    }

    [Fact]
    public void KeysComeBackOneAnIntervalAlsoWhileTheGameIsClosed()
    {
        using var folder = new TempFolder();
        // Both sessions use a maximum of 5, which leaves room for the one and two keys expected
        // below without reaching the cap.
        var setup = new GameSetup { Folder = folder.Path, Tables = tables => tables.Constant(Define_TOWERKEY_MAX, 5) };
        var later = GameDriver.Ask(setup, game =>
        {
            var interval = TimeSpan.FromSeconds(Constant(Define_TOWERKEY_CHARGEINTERVAL));
            Spend(ItemType.KeyIceTower, Held(ItemType.KeyIceTower));
            var spent = game.Now;

            // Going back three intervals must earn nothing. It must not move the start of the
            // refill either: counted from there, the next jump would span 4.6 intervals and give 4
            // keys instead of 1.
            game.SetSystemClock(spent - interval * 3);
            game.Wait(1);
            Assert.Equal((0, TimeSpan.Zero), (Held(ItemType.KeyIceTower), User.idle.GetIdleRewardTime_Func(out _)));

            game.SetSystemClock(spent + interval * 1.6);
            game.Wait(1);
            Assert.Equal(1, Held(ItemType.KeyIceTower));
            // The part interval must carry over into the closed game. At 1.6 intervals one key was
            // given, and the second is due at 2.0; a refill restarted at 1.6 would be only half
            // done at 2.1.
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
            // The subscriber gets a countdown while keys are missing and an empty text once the
            // dungeon is full. The saved start of the refill is then 0.
            Assert.Equal(("", Constant(Define_TOWERKEY_MAX)), (shown[^1], Held(ItemType.KeyIceTower)));
            Assert.Equal(0, game.Saved.userAdventureData.iceTowerData.keyRefillBeginTimeTick);
        });
    }

    [Fact]
    public void EachDungeonRefillsByItsOwnClockUpToItsOwnMaximum() => GameDriver.Play(game =>
    {
        // Towers hold 4 keys and refill one in 10 minutes; the equipment dungeon holds 2 and takes
        // 25 minutes for each.
        Pin((Define_TOWERKEY_MAX, 4), (Define_TOWERKEY_CHARGEINTERVAL, 600));
        Pin((Define_DUNGEONEQUIP_KEY_MAX, 2), (Define_DUNGEONEQUIP_KEY_CHARGEINTERVAL, 1500));
        ItemType[] keys = [ItemType.KeyFireTower, ItemType.KeyGrassTower, ItemType.KeyEquipDungeon];
        // Nine is above both maximums. Holding more than the maximum is allowed, and the refill
        // neither adds to it nor cuts it down.
        foreach (var key in keys) Earn(key, 9 - Held(key));
        var start = game.Now;
        // Minutes count from the common start, not from the call before.
        int[] HeldAt(int minute)
        {
            game.SetSystemClock(start.AddMinutes(minute));
            game.Wait(1);
            return [.. keys.Select(Held)];
        }

        Spend(ItemType.KeyFireTower, 8);
        Spend(ItemType.KeyEquipDungeon, 9);
        Assert.Equal([1, 9, 0], HeldAt(7));
        var fire = DungeonKeyRefillSystem_Manager.Instance.GetTowerKeyRefillClass_Func(StageType.InfiniteTower, ElementalType.Fire)!;
        // Spent at minute 0, the fire key is due at minute 10, so 3 minutes remain at minute 7.
        // The time is passed in, which keeps the second spent in HeldAt out of the result.
        Assert.Equal("00:03:00", fire.GetRefillTime_Func(start.AddMinutes(7).DateTime));

        // Spending while a key is on its way does not set it back.
        Spend(ItemType.KeyFireTower, 1);
        Spend(ItemType.KeyGrassTower, 6);
        // Fire went from 1 to 0 at minute 7 and still gets its key at minute 10. Grass fell below
        // its maximum only at minute 7, so its first key is due at 17.
        Assert.Equal([1, 3, 0], HeldAt(11));
        // Fire has had keys at 10, 20 and 30, grass reached its maximum at 17, and the equipment
        // dungeon got its first key at 25. The next are due at 40 and 50, so minute 39 shows the
        // same.
        Assert.Equal([3, 4, 1], HeldAt(31));
        Assert.Equal([3, 4, 1], HeldAt(39));
        Assert.Equal([4, 4, 2], HeldAt(500));

        // Time spent full does not count.
        Spend(ItemType.KeyFireTower, 1);
        // The refill starts at the spending at minute 500, so the key is due at 510 and minute 509
        // is still too early.
        Assert.Equal([3, 4, 2], HeldAt(509));
    });

    [Fact]
    public void TheShopsCountersAreKeptApartAndRunToTheirOwnEnds() => GameDriver.Play(game =>
    {
        var (shop, midnight) = (User.shop, new DateTime(2030, 5, 16));
        var goods = Tables.goods.GetGoodsData_Func(Goods_Goods_Shop_EquipGachaAD);
        Pin(goods, new { dailyLimit = 5 });
        (int, int) ViewsLeftAt(DateTime time)
        {
            game.SetSystemClock(new DateTimeOffset(time, TimeSpan.Zero));
            return (shop.GetRemainAdViewCount_Func(AdType.EarnDia, goods), shop.GetRemainAdViewCount_Func(AdType.EquipGacha, goods));
        }

        shop.SetDailyProductPurchase_Func(1);
        Assert.Equal([false, true, false], Enumerable.Range(0, 3).Select(shop.IsDailyProductPurchased_Func));
        Assert.Equal(midnight, shop.GetDailyProductResetTime_Func());

        Pin(goods, new { currencyType = CurrencyType.Cash, price = 1.5f });
        for (int purchase = 0; purchase < 2; purchase++) User.monetization.SetAddInAppSuccess_Func(goods.key, isLog: false);
        Assert.Equal(3, User.monetization.GetTotalInAppCost_Func());

        Tables.shop.resetPackageTimeMin = 90;
        shop.SetPackageReset_Func();
        Assert.Equal(TimeSpan.FromMinutes(90), shop.GetPackageResetTime_Func() - TimeSystem_Manager.Now);

        foreach (var view in (AdType[])[AdType.EarnDia, AdType.EquipGacha, AdType.EarnDia]) shop.SetAdView_Func(view);
        // Two views of one kind and one of the other leave 3 and 4 of 5 up to the last second of
        // the day; at midnight itself both are full again.
        Assert.Equal((3, 4), ViewsLeftAt(midnight.AddSeconds(-1)));
        Assert.Equal((5, 5), ViewsLeftAt(midnight));
        shop.SetAdView_Func(AdType.EquipGacha);
        Assert.Equal((5, 4), ViewsLeftAt(midnight.AddHours(23)));

        // Yesterday's views of one kind end without today's of the other.
        foreach (var (day, view, left) in new[] { (1, AdType.EarnDia, (4, 5)), (2, AdType.EquipGacha, (5, 4)) })
        {
            game.SetSystemClock(game.Now.AddDays(1));
            shop.SetAdView_Func(view);
            Assert.Equal(left, ViewsLeftAt(midnight.AddDays(day).AddHours(23)));
        }

        shop.SetDailyProductReset_Func();
        // The clock stands at 23:00 on the 18th, so the next reset is the midnight that begins the
        // 19th.
        Assert.Equal((false, midnight.AddDays(3)), (shop.IsDailyProductPurchased_Func(1), shop.GetDailyProductResetTime_Func()));
    });

    [Fact]
    public void OffersAreListedByTheirEndsAndOneThatEndedIsGoneAtTheNextStart()
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        static IEnumerable<int> Offers() => User.monetization.GetUserPackageDataList_Func().Select(offer => offer.userPackageKey);
        GameDriver.Play(setup, _ =>
        {
            var packages = Tables.package.GetPackageData_BeginCondition_Func(DataBase_Manager.Package.BeginCondition.UserLVUP)!;
            foreach (var (package, expireTimeSec) in packages.Zip([900, 300, 600]))
            {
                // The lifetime is set before the offer is added, as the offer's end is fixed from
                // it.
                Pin(package.GetGoodsData_Func(), new { expireTimeSec });
                User.monetization.AddFrontPackage_Func(package.key, out int _);
            }

            // Keys 1, 2 and 3 last 900, 300 and 600 seconds, so the list runs by the nearest end
            // and not by key.
            Assert.Equal([2, 3, 1], Offers());

            GoodsData.RewardData[] rewardDataArr = [new GoodsData.RewardData_Item(ItemType.NewHeroLegend, 1)];
            Pin(packages[0].GetGoodsData_Func(), new { rewardDataArr, expireTimeSec = 1000 });
            var offer = User.monetization.GetUserPackageData_Func(User.monetization.AddFrontPackage_Func(packages[0].key, out int place));
            Assert.True(offer.data.TryGetBaseHeroData_Func(out var hero));
            // At 1000 seconds the fourth offer ends last, hence the zero-based place 3. Its reward
            // has been turned into a definite Legend hero of a type the player has not unlocked.
            Assert.Equal((3, HeroGrade.Legend, true), (place, hero.heroGrade, User.hero.IsHeroLock_Func(hero.heroType)));
        });

        // The lobby's badges drop ended offers too, so this looks before the lobby opens.
        GameDriver.Play(setup with { Now = setup.Now.AddSeconds(500), SkipsToLobby = false }, game =>
        {
            game.Until(() => Records.Live is not null);
            game.Step(2);
            // After 500 seconds only offer 2, which lasted 300, has ended.
            Assert.Equal([3, 1, 4], Offers());

            User.monetization.RemovePackage_Func(4);
            var package = User.monetization.GetUserPackageData_Func(1).GetPackageData_Func();
            GoodsData.RewardData[] rewardDataArr = [new GoodsData.RewardData_Item(ItemType.UnknownHero, 1)];
            Pin(package.GetGoodsData_Func(), new { rewardDataArr });
            User.monetization.AddFrontPackage_Func(package.key, out int _);
            // Key 4 was the highest and has just been removed, yet the new offer gets 5: keys are
            // not reused. The keys are sorted because only their presence matters here.
            Assert.Equal([1, 3, 5], Offers().Order());
            User.monetization.GetUserPackageData_Func(5).data.TryGetBaseItemData_Func(out var ticket);
            Assert.Equal(new(ItemType.UnknownHero, 1), ticket);
        });
    }

    [Fact]
    public void AMinePaysOnceOnEachDayOfItsTerm() => GameDriver.Play(game =>
    {
        int takes = 0, term = Constant(Define_DIAMINE_TERM);
        User.shop.SetShopMinePurchase_Func(MineGrade.Premium);
        Assert.False(User.shop.IsShopMinePurchase_Func(MineGrade.Normal));
        // Half-day steps try twice each day, and the loop runs two days past the term. A second
        // payment on one day or one after the last would show in the count or in isDepletion.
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

        User.shop.SetShopMinePurchase_Func(MineGrade.Normal);
        // Nothing is taken this time, so the term must also run out by the calendar alone; one day
        // short of it, the mine below is still owned.
        game.SetSystemClock(game.Now.AddDays(term));
        Assert.False(User.shop.IsShopMinePurchase_Func(MineGrade.Normal));

        User.shop.SetShopMinePurchase_Func(MineGrade.Premium);
        game.SetSystemClock(game.Now.AddDays(term - 1));
        Assert.True(User.shop.IsShopMinePurchase_Func(MineGrade.Premium));
    });

    private static bool[] Of(LogPeriod period)
    {
        var set = User.quest.GetUserQuestData_Func(period);
        // All four are true after MakeProgress and all four are false for a fresh set, which is
        // what lets Check use a single DoesNotContain.
        return [set.questPoint == 1, set.boxDataArr[^1].isCollected, set.slotDataArr[^1].progress > 0, set.IsRewardable_Func()];
    }

    private static void MakeProgress()
    {
        foreach (var period in (LogPeriod[])[LogPeriod.Daily, LogPeriod.Weekly])
        {
            var set = User.quest.GetUserQuestData_Func(period);
            // Progress by the slot's whole goal makes the set rewardable, the last flag that Of
            // reads.
            User.quest.OnProgressQuestSlot_Func(set.slotDataArr[^1], set.slotDataArr[^1].questGoal);
            User.quest.SetAddQuestPoint_Func(period, 1, out _);
            User.quest.SetRewardCollected_Func(period, set.boxDataArr.Length - 1);
        }

        User.stage.SetAddDefeatRvCnt_Func();
        User.stage.SetAddTowerKeyEarnRemainCnt_Func();
        User.pass.PurchasePremium_Func();
        User.pass.AddPassPointBonus_Func(1);
        User.pass.CollectReward_Func(1, PassRewardType.Free);
        User.pass.CollectReward_Func(1, PassRewardType.Premium);
        User.idle.AddIdleMaxMinTime_Func(60);
        foreach (var item in Currencies) User.idle.AddIdleBonus_Func(item, 1);
        // One point more than the next level needs raises the level and leaves a single point, so
        // leftover points are watched as well.
        Earn(ItemType.PassPoint, User.pass.GetRemainExp_Func() + 1);
        User.pass.BuyPassLv_Func(out _, out _);
    }
}
