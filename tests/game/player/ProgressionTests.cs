/*
 * Checks how a player advances: item quantities, debts, user levels, idle rewards, dungeon floors,
 * worlds and the pass. The tests act on the managers reached through Player and compare live
 * values, notifications and, for debts and dungeons, the saved record. Prices and rates are mostly
 * pinned first, so that the expected numbers can be worked out by hand. Steps within a test build
 * on each other's balances and levels, so inserting or moving one changes the numbers after it.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;
using BaseStageData = Driftward.Game.DataBase_Manager.Stage.BaseStageData;

namespace Driftward.Tests;

public class ProgressionTests
{
    [Fact]
    public void QuantitiesStopAtTheMaximumAndAreNeverOverspent() => GameDriver.Play(game =>
    {
        List<int> told = [];
        User.item.SetItem_Func(ItemType.Diamond, 5);
        // Subscribing after the starting amount is set keeps that 5 out of the list.
        User.item.Subscribe_ItemQuantityChanged_Func(ItemType.Diamond, (_, quantity) => told.Add(quantity));

        // None of these three changes the balance: 6 is more than the 5 held, the second is a mere
        // check, and a negative spend reports success without adding anything.
        Assert.Equal((false, true, true),
            (Spend(ItemType.Diamond, 6), Spend(ItemType.Diamond, 5, isJustCheck: true), Spend(ItemType.Diamond, -9)));
        Spend(ItemType.Diamond, 2);
        Earn(ItemType.Diamond, -1);
        Earn(ItemType.Diamond, 4);
        Spend(ItemType.Diamond, 7);
        Spend(ItemType.Gold, 1);
        Earn(ItemType.Diamond, 1);
        Earn(ItemType.Diamond, int.MaxValue);

        // From 5: spend 2, earn 4, spend 7, earn 1, then a sum that would overflow and stops at
        // the maximum. Earning -1 sends no notice.
        Assert.Equal([3, 7, 0, 1, int.MaxValue], told);
        // Diamonds really spent are 2 + 7. The refused, checked and negative spends are left out,
        // and so is the gold.
        Assert.Equal(9, User.common.GetTotalUseDia_Func());
    });

    [Fact]
    public void ADebtIsInTheSaveAtOnceAndIsPaidOnlyOnce() => GameDriver.Play(game =>
    {
        User.item.SetItem_Func(ItemType.Star, 100);
        var debt = User.ledger.Owe(ItemType.Star, 10);
        // Each row gives the stars held and the stars in the save, which counts what is still
        // owed. Paying 3 of 10 leaves 7 and raising by 5 makes 12, so Pay(99) hands over just 12
        // and reaches 115. A negative raise is ignored, and once the debt is settled, paying again
        // adds nothing.
        foreach (var (step, held, saved) in new (Action, int, int)[]
        {
            (() => debt.Pay(3), 103, 110), (() => debt.Raise(5), 103, 115), (() => debt.Raise(-2), 103, 115),
            (() => debt.Pay(99), 115, 115), (() => debt.Raise(1), 115, 116), (User.ledger.PayAll, 116, 116), (() => debt.Pay(), 116, 116),
        })
        {
            step();
            game.Wait(1);
            Assert.Equal((held, saved), (Held(ItemType.Star), game.Settled().Quantity(ItemType.Star)));
        }
    });

    [Fact]
    public void ALevelIsPaidForOnlyWhenTakenAndTheLastOneIsTheLast() => GameDriver.Play(game =>
    {
        Pin((Define_USERLEVEL_EXP, 100), (Define_USERLEVEL_EXP_POW, 1.5f), (Define_USERLEVEL_MAX, 5));
        User.item.SetItem_Func(ItemType.Exp, 99);
        // The offer would cover the price of 100, but only 99 are held.
        Assert.False(User.common.TryUserLvUp_Func(100));
        User.item.SetItem_Func(ItemType.Exp, 9000);

        // Prices are 100 times 1.5 to the power of the levels gained, rounded down: the fourth is
        // 337.5 and costs 337. An offer one short is refused, a check takes nothing, and an offer
        // of the whole balance is charged just the price.
        foreach (int price in (int[])[100, 150, 225, 337])
        {
            Assert.False(User.common.TryUserLvUp_Func(price - 1));
            Assert.True(User.common.TryUserLvUp_Func(price, isJustCheck: true));
            Assert.True(User.common.TryUserLvUp_Func(Held(ItemType.Exp)));
        }

        Assert.False(User.common.TryUserLvUp_Func(int.MaxValue));
        // The four prices add up to 812 and lead from level 1 to the pinned maximum of 5.
        Assert.Equal((5, 9000 - 812), (User.common.UserLv, Held(ItemType.Exp)));

        Pin((Define_USERLEVEL_REWARD_INTERVAL, 3), (Define_USERLEVEL_REWARD_LOW, 7), (Define_USERLEVEL_REWARD_HIGH, 40));
        // The levels asked for are 2 to 7. The high reward falls on 4 and 7, every third level
        // counted from the first.
        Assert.Equal([7, 7, 40, 7, 7, 40], Enumerable.Range(2, 6).Select(User.common.GetUserLvUpRewardQuantity_Func));
    });

    [Fact]
    public void IdleRewardsGrowByTheMinuteUpToACapAndBoughtBonusesRaiseBoth() => GameDriver.Play(game =>
    {
        Pin((Define_IDLE_MAX_TIME, 7200));
        PinIdleRates(game.Record);
        (int Gold, float Fill) After(double minutes)
        {
            // Restarts the accrual at the present clock, so that each call measures its own
            // minutes and not those of earlier calls.
            User.idle.SetIdleRewardTime_Func();
            game.SetSystemClock(game.Now.AddMinutes(minutes));
            return (User.idle.GetIdleRewardData_Func(out float fill).gold, fill);
        }

        // The cap of 7200 seconds is 120 minutes, so 180 minutes bring no more than 120 × 5 gold.
        // Of 1.9 minutes, one whole minute pays.
        Assert.Equal(((300, .5f), (600, 1f), 5), (After(60), After(180), After(1.9).Gold));

        User.idle.AddIdleMaxMinTime_Func(20);
        User.idle.AddIdleMaxMinTime_Func(40);
        // The two extensions add up to an hour, so gold now stops at 180 × 5. The fill of 1.25 is
        // 150 minutes over the pinned 120.
        Assert.Equal(((750, 1.25f), (900, 1f)), (After(150), After(240)));

        Assert.Equal(new(50, 30, 70, 5), User.idle.GetIdleRewardData_Func(10));
        foreach (var (item, bonus) in new[] { (ItemType.Gold, .25f), (ItemType.Gold, .25f), (ItemType.Meat, .125f), (ItemType.Star, 1) })
            User.idle.AddIdleBonus_Func(item, bonus);
        // Bonuses on one item are summed before they apply: gold gets .5, so 50 becomes 75, where
        // compounding would give 78. Meat comes to 33.75 and is paid as 34. Experience has no
        // bonus and stays at 70.
        Assert.Equal(new(75, 34, 70, 10), User.idle.GetIdleRewardData_Func(10));
    });

    [Fact]
    public void OnlyANewFloorAdvancesADungeonButEveryVictoryCostsItsKeys() => GameDriver.Play(game =>
    {
        (Tables.stage.towerKeyCost, Tables.stage.equipDungeon_EnterCost) = (2, 3);
        ItemType[] keys = [ItemType.KeyFireTower, ItemType.KeyIceTower, ItemType.KeyGrassTower, ItemType.KeyEquipDungeon];
        // Tops each key up to 100, so the balances below show directly what the victories cost.
        foreach (var key in keys) Earn(key, 100 - Held(key));
        List<int> firstWins = [];
        User.stage.Subscribe_StageClear_Func((_, floor) => firstWins.Add(floor));

        foreach (var (element, floors) in new (ElementalType, int[])[]
        {
            (ElementalType.Fire, [0, 1, 0]), (ElementalType.Ice, [0, 0]), (ElementalType.Grass, [0, 1, 2, 2]), (default, [0, 0, 1, 2, 3]),
        })
        {
            foreach (int floor in floors) WinFloor(element, floor);
        }

        game.Step();
        var saved = game.Saved.userAdventureData;
        // Repeated floors are missing here: a floor is announced at its first win.
        Assert.Equal([0, 1, 0, 0, 1, 2, 0, 1, 2, 3], firstWins);
        Assert.Equal([2, 1, 3, 4],
            new[] { saved.fireTowerData, saved.iceTowerData, saved.grassTowerData, saved.equipDungeonData }.Select(d => d.currentFloorID));
        // Wins times cost, repeats included: 3 × 2, 2 × 2, 4 × 2 and, for the equipment dungeon, 5
        // × 3.
        Assert.Equal([94, 96, 92, 85], keys.Select(Held));
        Assert.Equal((0, 0, 0), (saved.currentWorldID, saved.currentStageID, User.log.GetClearStage_Func()));
        // Nine tower victories in total, but six different floors: two of fire, one of ice and
        // three of grass.
        Assert.Equal((9, 6), (User.stage.GetInfiniteTowerClearTotal_Func(), User.stage.GetInfiniteTowerHighestClearTotal_Func()));
        User.Earn(StageType.InfiniteTower, ElementalType.Ice);
        User.Spend(StageType.EquipDungeon);
        // These calls move a single key, whatever the pinned entry costs are.
        Assert.Equal([94, 97, 92, 84], keys.Select(Held));

        // Each kind of stage remembers for itself that it has offered its advertisement.
        User.stage.SetVictoryAD_Func(new BaseStageData(StageType.InfiniteTower, ElementalType.Ice));
        // The mark belongs to one element's tower: the ice tower has it, while fire and the
        // equipment dungeon do not.
        Assert.Equal((true, false, false), (WinFloor(ElementalType.Ice, 0), WinFloor(ElementalType.Fire, 0), WinFloor(default, 0)));
        User.stage.SetVictoryAD_Func(new BaseStageData(StageType.EquipDungeon, ElementalType.Fire));
        Assert.True(WinFloor(default, 0));
    });

    [Fact]
    public void AWorldsLastStageOpensTheNextWorldIfThereIsOne() => GameDriver.Play(game =>
    {
        List<int> cleared = [];
        User.stage.Subscribe_WorldClear_Func(cleared.Add);
        int stages = User.stage.GetCurrentWorldData_Func().StageNum;

        for (int left = stages; left > 0; left--)
        {
            User.stage.SetStageClear_NormalStage_Func(User.stage.GetCurrentStageData_Func().key, out bool isWorldClear, out bool offered);
            // The offer is recorded after each win, so the first win reports none and the later
            // ones do.
            Assert.Equal((left == 1, left < stages), (isWorldClear, offered));
            User.stage.SetVictoryAD_Func(new BaseStageData(StageType.Normal, ElementalType.Grass));
        }

        Assert.Equal([0], cleared);
        Assert.Equal((1, 0), (User.stage.GetCurrentWorldID_Func(), User.stage.GetCurrentStageID_Func()));
        Assert.Equal((stages, false), (User.log.GetClearStage_Func(), User.stage.IsLastStageWon_Func()));
        Pin(Tables.world.GetWorldData_Func(1), new { worldType = WorldType.Snow });
        Assert.Equal(ElementalType.Ice, User.stage.GetCurrentWorldElementalType_Func());

        int lastWorld = Tables.world.GetWorldDataNum_Func() - 1;
        // Stage IDs start at 0, so one stage left means standing on the last. The cases are:
        // entering the last world, moving on within it, and winning its final stage, after which
        // the player stays there.
        foreach (var (world, stagesLeft, isEnd) in new[] { (lastWorld - 1, 1, false), (lastWorld, 2, false), (lastWorld, 1, true) })
        {
            stages = Tables.world.GetWorldData_Func(world).StageNum;
            game.Record.StandAt(world, stages - stagesLeft);
            User.stage.SetStageClear_NormalStage_Func(User.stage.GetCurrentStageData_Func().key, out _, out _);
            Assert.Equal((lastWorld, isEnd), (User.stage.GetCurrentWorldID_Func(), User.stage.IsLastStageWon_Func()));
        }

        Assert.Equal((stages - 1, stages), (User.stage.GetCurrentStageID_Func(), User.stage.GetWonStageNum_Func()));
        // Winning the last world sends no notice, since no world follows it.
        Assert.Equal([0, lastWorld - 1], cleared);
    });

    [Fact]
    public void PassPointsBuyWholeLevelsAndKeepTheRest() => GameDriver.Play(game =>
    {
        Pin((Define_PASS_LVUP_EXP, 100), (Define_PASS_LVUP_EXP_INCREASE, 20), (Define_PASS_LVUP_EXP_MAX, 150));
        // Levels cost 100, 120, 140 and then 150, where the maximum cuts off 160. The 267 points
        // pay 120 + 140 and leave 7, which is 143 short of the next level.
        foreach (var (points, level, rest, missing) in new[] { (99, 1, 99, 1), (1, 2, 0, 120), (267, 4, 7, 143) })
        {
            Earn(ItemType.PassPoint, points);
            Assert.Equal((level, rest, missing), (User.pass.GetPassLv_Func(), Held(ItemType.PassPoint), User.pass.GetRemainExp_Func()));
        }

        User.pass.BuyPassLv_Func(out int from, out int to);
        // Buying a level leaves the 7 points alone.
        Assert.Equal((4, 5, 5, 7), (from, to, User.pass.GetPassLv_Func(), Held(ItemType.PassPoint)));

        foreach (var track in (PassRewardType[])[PassRewardType.Free, PassRewardType.Premium])
        {
            for (int passID = 0; passID < 5; passID++)
            {
                Assert.True(User.pass.IsCollectable_Func());
                User.pass.CollectReward_Func(passID, track);
            }

            Assert.False(User.pass.IsCollectable_Func());
            // After the free round this opens the premium rewards of the same five levels, which
            // is why the second round finds something to collect.
            User.pass.PurchasePremium_Func();
        }

        User.pass.AddPassPointBonus_Func(.25f);
        User.pass.AddPassPointBonus_Func(.5f);
        Assert.Equal(.75f, User.pass.GetPassPoinBonus_Func());

        User.pass.CollectReward_Func(5, PassRewardType.Premium);
        Assert.False(User.pass.GetUserPassData_Func(5).IsGetReward_Func(PassRewardType.Free));

        Earn(ItemType.PassPoint, 1_000_000);
        User.pass.BuyPassLv_Func(out _, out int bought);
        // With the pass at its end, a purchase reports -1 as the level reached.
        Assert.Equal((Tables.pass.GetPassDataNum_Func(), -1), (User.pass.GetPassLv_Func(), bought));
        int spare = Held(ItemType.PassPoint);
        Earn(ItemType.PassPoint, 150);
        // Points now pile up unspent, and the .75 bonus is not applied to Earn. The count holds
        // the one level bought, not those gained by points or the failed purchase.
        Assert.Equal((spare + 150, 1), (Held(ItemType.PassPoint), game.Record.passLvUpCnt));
    });

    /// <summary>No element means the equipment dungeon. Tells whether the dungeon has offered its advertisement.</summary>
    private static bool WinFloor(ElementalType element, int floor)
    {
        // The enum's default value stands for the dungeon, so no tower can be won through it here.
        var (type, key) = element == default
            ? (StageType.EquipDungeon, Tables.stage.GetEquipDungeonData_Func(floor).key)
            : (StageType.InfiniteTower, Tables.stage.GetTowerData_Func(element, floor).key);
        User.stage.SetStageClear_Func(type, key, out _, out bool wasOffered);
        return wasOffered;
    }
}
