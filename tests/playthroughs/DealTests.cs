/*
 * Strikes one deal after another and checks that a kill at any moment leaves it either done or not
 * begun. Prepare brings the game to the brink of the deal and returns the taps that strike it.
 * Tally turns a record into named counts, and Change writes the difference between two records as
 * text, which is what the expected states are. PinTables fixes prices and rewards, so those texts
 * do not depend on the balance of the game. The second test really crashes the game and looks at
 * later launches.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Crew;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;
using BeginCondition = Driftward.Game.DataBase_Manager.Package.BeginCondition;

namespace Driftward.Tests;

public class DealTests
{
    /// <param name="states">What a kill may leave besides the state before, as changes to that state. The last is the whole deal.</param>
    [Theory]
    [InlineData("diamonds", "Diamond +700, purchases +1")]
    [InlineData("free diamonds", "Diamond +700, advertisements +1")]
    [InlineData("daily product", "Diamond -40, GoldBox2H +2, daily products +1")]
    [InlineData("mine", "Diamond +700, mines +1, purchases +1", "Diamond +800, mine takes +1, mines +1, purchases +1")]
    [InlineData("offer", "Diamond +700, Epic Kiba 1 +1, offers -1, purchases +1")]
    [InlineData("first draw", "Diamond -100, Epic Kiba 1 +1")]
    [InlineData("time box", "Gold +3600, GoldBox2H -3")]
    [InlineData("idle box", "Gold +600, idle takes +1")]
    [InlineData("time warp", "Gold +1200, time warps +1")]
    [InlineData("level-up", "Exp +250", "Diamond +30, Exp +50, levels +1", "Diamond +60, Exp +50, advertisements +1, levels +1")]
    [InlineData("level reset", "Diamond -50, Gold +200, Rare Red 1 +1, Rare Red 3 -1")]
    [InlineData("evolution", "Gold +100, Rare Red 2 -1, Rare Red 3 -1, Rare_Plus Red 3 +1")]
    [InlineData("automatic evolution", "Gold +100, Rare Red 2 -1, Rare Red 3 -1, Rare_Plus Red 3 +1")]
    [InlineData("dismantling", "Gold +250, Weapon_Melee_2 1 -1")]
    [InlineData("forging", "Gold -300, ScrollWeaponMeleeNormal -2, Weapon_Melee_1 1 -1, Weapon_Melee_1 2 +1")]
    [InlineData("quest box", "Meat +70, quest boxes +1")]
    [InlineData("achievement", "Diamond +15, achievements +1")]
    [InlineData("pass", "Diamond +25, pass rewards +1")]
    [InlineData("keys", "KeyFireTower +2, advertisements +1")]
    [InlineData("victory", "Gold +50, wins +1")]
    [InlineData("defeat", "Gold +600, advertisements +1")]
    public void AKillAtAnyStepLeavesAllOfADealOrNone(string deal, params string[] states) => GameDriver.Play(Trader, game =>
    {
        // Must come before Prepare, which already opens screens that show prices and rewards.
        PinTables();
        string taps = Prepare(deal, game);
        // Going to the background and back gets the record saved, so that what Prepare did belongs
        // to the state before and not to the deal.
        game.Pause();
        game.Resume();
        var before = Tally(game.Saved);
        // The unchanged state is put in beforehand, as a deal done within the first step would
        // never show it.
        HashSet<string> seen = [""];
        game.Stepped += _ =>
        {
            // Two views of each step: what is on disk now, and what a save made at this moment
            // would hold after being read back. The second catches a half-done deal even if no
            // save happens to fall into that step.
            seen.Add(Change(before, game.Saved));
            seen.Add(Change(before, RecordJson.Read(User.GetSaveUserData_Fun(), UserData.Initialize())));
        };

        // Words with a meaning of their own are picked out first; the rest are names of nodes to
        // tap.
        foreach (string target in taps.Split(' '))
        {
            if (target == "win") game.Win();
            else if (target == "experience") UI_Curve_Manager.Instance.Activate_Wealth_Func(Canvas.Size / 2, ItemType.Exp, 250);
            else if (target.StartsWith("watch:")) game.WatchAd(target["watch:".Length..]);
            else game.Tap(target);
        }

        Assert.Equal((states[^1], states[^1]), (Change(before, game.Settled()), Change(before, game.Record)));
        // Compared as sets, so it works both ways: a state that is not listed fails, and so does a
        // listed one that never occurred.
        Assert.Equal(["", .. states], seen);
    });

    [Fact]
    public void WhatWasOwedAtAKillIsThereAtTheNextLaunchAndOnlyOnce()
    {
        using var folder = new TempFolder();
        // The shared folder carries the save from one launch to the next.
        var setup = Trader with { Folder = folder.Path };
        // The first crash comes after the purchase but before the goods are taken, so the next
        // launch owes them. The second crash follows once home is reached, and a debt not struck
        // off by then would be paid twice.
        string[] script = ["tap ShopTab", "tap Diamonds6", "tap StoreDialog/Buy", "wait 10", "crash 00:00:01", "home", "crash 00:00:01"];
        var lines = new Queue<string>(script);

        Assert.Null(Script.Play(setup, _ =>
        {
            // The queue is still full only at the first call, so the tables are pinned once, when
            // the game is up but nothing has been tapped.
            if (lines.Count == script.Length) PinTables();
            return lines.TryDequeue(out string? line) ? line : null;
        }));

        // A third launch finds 700 more than at the start, neither 0 nor 1400.
        GameDriver.Play(setup, _ => Assert.Equal(Plenty + 700, Held(ItemType.Diamond)));
    }

    /// <summary>
    /// Holds what the deals use up: a second Red to evolve with, a worn weapon to forge and a spare
    /// one to dismantle, boxes and scrolls. There are no keys for the fire tower, so that more are
    /// offered.
    /// </summary>
    private static GameSetup Trader => Of(HeroType.Red, HeroGrade.Rare, 3, record =>
    {
        record.AddHero(HeroType.Red, HeroGrade.Rare, 2);
        record.AddWeapon(EquipmentType.Weapon_Melee_1, wornBy: First);
        record.AddWeapon(EquipmentType.Weapon_Melee_2);
        record.SetItem(ItemType.GoldBox2H, 3);
        record.SetItem(ItemType.ScrollWeaponMeleeNormal, 9);
        record.SetItem(ItemType.KeyFireTower, 0);
        record.userLogData.clearStage = 1000;
    });

    /// <returns>The taps that strike the deal and take its goods.</returns>
    private static string Prepare(string deal, GameDriver game)
    {
        const string Buy = "StoreDialog/Buy", Take = "RewardPopUp/Outside";
        switch (deal)
        {
            case "offer":
                // Raises the condition with the least value the package accepts, so the offer
                // appears. Its hero is then replaced by Kiba, as the expected text has to name
                // him. The offer exists before the first tally, hence "offers -1" once it is
                // bought.
                var package = Tables.package.GetPackageData_BeginCondition_Func(BeginCondition.WorldClear)![0];
                Sell(package.goodsDataKey, ItemType.Diamond, 700);
                UI_FrontPackage_Manager.Instance.CheckBeginCondition_Func(BeginCondition.WorldClear, package.beginConditionDataArr[0].min);
                game.Record.frontPackageData.userPackageDataList.Single().data =
                    UserData_FrontPackage.Data.Generate_Func(new DataBase_Manager.Hero.BaseHeroData(HeroType.Kiba, HeroGrade.Epic));
                break;
            case "time box":
                game.Tap("OpenInventory");
                game.TapItem(ItemType.GoldBox2H);
                break;
            // One hour of idling at 10 gold a minute makes the 600 that are collected.
            case "idle box": game.Record.userIdleData.idleRewardTime = TimeSystem_Manager.Now.AddHours(-1); break;
            case "level reset" or "forging": game.OpenHero(First); break;
            case "evolution":
                game.Tap("EvolutionTab");
                game.TapHero(First);
                game.TapHero(Second);
                break;
            case "dismantling":
                game.OpenHero(First);
                game.Tap("WeaponSlot");
                game.TapWeapon(Second);
                break;
            case "quest box": User.quest.SetAddQuestPoint_Func(LogPeriod.Daily, 1000, out _); break;
            // The defeat happens here, because the deal is only the reward for watching
            // afterwards. The victory is itself the deal, so it is left to the word "win" in the
            // taps.
            case "victory" or "defeat":
                game.OpenPreparation();
                game.EnterAndFight();
                if (deal == "defeat") game.Lose();
                break;
        }

        // Names are separated by spaces and so cannot contain any. The mine is tapped twice, to
        // buy it and then to take from it, and automatic evolution shows two rewards to close. A
        // deal without a line of its own is treated as the defeat.
        return deal switch
        {
            "diamonds" => $"ShopTab Diamonds6 {Buy} {Take}",
            "free diamonds" => $"ShopTab watch:FreeDiamonds {Take}",
            "daily product" => $"ShopTab Supply1 Confirm/Buy {Take}",
            "mine" => $"ShopTab NormalMine {Buy} {Take} NormalMine {Take}",
            "offer" => $"OfferBadge BuyOffer {Buy} {Take}",
            "first draw" => "ShopTab RecruitOne Confirm/Buy",
            "time box" => $"Use {Take}",
            "idle box" => "IdleBox IdleReward/Collect",
            "time warp" => $"OpenTimeWarp TimeWarp/Free {Take}",
            "level-up" => "experience watch:LevelUp/WatchAd",
            "level reset" => $"ResetLevel ConfirmReset {Take}",
            "evolution" => $"Evolution/Evolve ConfirmEvolution {Take}",
            "automatic evolution" => $"EvolutionTab AutoEvolve EvolveAll {Take} {Take}",
            "dismantling" => $"Dismantle ConfirmDismantle {Take}",
            "forging" => "WeaponSlot Upgrade TryUpgrade",
            "quest box" => $"OpenQuests QuestBox0 {Take}",
            "achievement" => $"OpenQuests AchieveTab CollectAchievement0 {Take}",
            "pass" => $"OpenPass FreeReward/collect {Take}",
            "keys" => $"DungeonTab FireTower MoreKeys watch:KeyOffer/WatchAd {Take}",
            "victory" => "win",
            _ => $"watch:Defeat/WatchAd {Take}",
        };
    }

    /// <summary>Idling pays 10 gold a minute and nothing else, and a hero's level costs 100 gold.</summary>
    private static void PinTables()
    {
        Pin(
            (Define_DIAMINE_BASIC_REPEATREWARD, 100), (Define_RAPIDHUNTING_TIME, 120), (Define_HEROINFO_LVREFUNDCOST, 50),
            (Define_USERLEVEL_EXP, 200), (Define_USERLEVEL_REWARD_LOW, 30), (Define_USERLEVEL_REWARD_RATE, 2),
            (Define_TOWERKEY_AD_REWARDMIN, 2), (Define_TOWERKEY_AD_REWARDMAX, 2), (Define_STAGECLEAR_REWARD_TIME, 5),
            (Define_RV_DEFEAT_REWARD_TIME1, 60), (Define_RV_DEFEAT_REWARD_TIME2, 60), (Define_RV_DEFEAT_REWARD_TIME3, 60));

        foreach (string key in (string[])[Goods_Goods_Shop_Dia1, Goods_Goods_Shop_Dia6, Goods_Goods_Shop_DiaMineNormal])
            Sell(key, ItemType.Diamond, 700);
        Sell(Goods_Goods_Shop_GoldBox1, ItemType.GoldBox2H, 2);
        // Pins the stage the player is at now, so it depends on the record being loaded.
        // Everything but gold is zero, which keeps other goods out of the expected texts.
        Pin(User.stage.GetCurrentStageData_Func(), new { goldPerMin = 10, meatPerMin = 0, expPerMin = 0, starPerMin = 0, gemReward = 0 });
        foreach (int level in (int[])[1, 2, 3]) Pin(Tables.hero.GetLvUpCostData_Func(level), new { Gold = 100, Meat = 0, Star = 0 });
        Pin(Tables.hero.GetHeroGradeData_Func(HeroGrade.Rare), new { ingredientCount = 2, ingredientGrade = HeroGrade.Rare });
        Pin(Tables.equipment.GetEquipData_Func(EquipmentType.Weapon_Melee_2), new { dismatleRewardDataArr = Items(ItemType.Gold, 200) });
        // Dismantling pays these 50 on top of the weapon's own 200, which makes the 250 expected.
        // An upgradePer of 1 makes forging succeed without fail.
        Pin(Tables.equipment.GetUpCostData_Func(1), new { itemValue = 300, scrollValue = 2, upgradePer = 1, dismantleReward_Gold = 50 });
        Pin(Tables.quest.GetQuestRewardData_Func(LogPeriod.Daily, 0), new { rewardDataArr = Items(ItemType.Meat, 70) });
        Pin(Tables.quest.GetAcheiveData_Func(0), new { rewardType1 = ItemType.Diamond, rewardValue1 = 15 });
        Pin(Tables.pass.GetPassData_Func(0), new { freeRewardType = ItemType.Diamond, freeRewardQuantity = 25 });
        // These prices sit on the nodes of the shop and not in a table, so they are set there: 100
        // for a single draw, 40 for the others.
        foreach (var tag in UI_Shop_Manager.Instance.Node.GetAllBelow<UI_ShopElem_CurrencyType_Dia_Script>())
            Pin(tag, new { price = tag.confirmType == UI_ConfirmPopUp_Manager.ConfirmType.HeroGatcha_1 ? 100 : 40 });
    }

    private static DataBase_Manager.Item.BaseItemData[] Items(ItemType item, int quantity) => [new(item, quantity)];

    /// <summary>
    /// Replaces the whole list of rewards, so the goods give this one item and nothing else.
    /// </summary>
    private static void Sell(string goodsKey, ItemType item, int quantity) =>
        Pin(Shopping.Goods(goodsKey), new { rewardDataArr = new GoodsData.RewardData[] { new GoodsData.RewardData_Item(item, quantity) } });

    private static string Change(ILookup<string, int> before, UserData record)
    {
        var after = Tally(record);
        // Takes the names from both sides, as a hero may be gone afterwards or new; a lookup gives
        // an empty group for a missing name, which sums to 0. Ordinal order puts capitals before
        // small letters, so "Diamond" precedes "purchases", and the expected texts must follow it.
        return string.Join(
            ", ",
            from name in before.Concat(after).Select(count => count.Key).Distinct().Order(StringComparer.Ordinal)
            let change = after[name].Sum() - before[name].Sum()
            where change != 0
            select $"{name} {change:+0;-0}");
    }

    /// <summary>
    /// Heroes and weapons count under their grade or type and level, so a change of level appears
    /// as one lost and one gained. Equal ones share a name and are summed later. What is not listed
    /// here goes unnoticed by the tests, so a new kind of reward needs an entry. A mine counts as
    /// taken from while its next time lies ahead.
    /// </summary>
    private static ILookup<string, int> Tally(UserData record) => new (string Name, int Count)[]
        {
            ("purchases", record.userMonetData.inAppSuccessCnt),
            ("advertisements", record.userMonetData.showAdDoneCnt),
            ("daily products", record.userShopData.isDailyProductPurchasedArr.Count(isBought => isBought)),
            ("mines", record.userShopData.userDiaMineArr.Count(mine => mine.isPurchase)),
            ("mine takes", record.userShopData.userDiaMineArr.Count(mine => mine.resetTakeTimeTick.tick > TimeSystem_Manager.Now.Ticks)),
            ("offers", record.frontPackageData.userPackageDataList.Count),
            ("idle takes", record.userLogData.takeIdleReward),
            ("time warps", record.timeWarpUseCnt),
            ("levels", record.userLv),
            ("quest boxes", record.questUserDataArr[0].boxDataArr.Count(box => box.isCollected)),
            ("achievements", record.achieveUserDataArr[0].collectCount),
            ("pass rewards", record.userPassDataArr.Count(level => level.isGetFree)),
            ("wins", record.userLogData.clearStage),
        }
        .Concat(record.itemDataList.Select(item => ($"{item.itemType}", item.quantity)))
        .Concat(record.haveHeroDataList.Select(hero => ($"{hero.heroGrade} {hero.heroType} {hero.level}", 1)))
        .Concat(record.equipmentData.userEquipDataList.Select(weapon => ($"{weapon.equipType} {weapon.equipLv}", 1)))
        .ToLookup(count => count.Item1, count => count.Item2);
}
