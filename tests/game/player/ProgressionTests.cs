using static Driftward.Tests.Player;
using GachaType = Driftward.Game.GachaSystem_Manager.GachaType;
using StatType = Driftward.Game.UserData_Hero.StatType;

namespace Driftward.Tests;

public class ProgressionTests
{
    [Fact]
    public void QuantitiesStopAtTheMaximumAndAreNeverOverspent() => GameDriver.Play(game =>
    {
        List<int> told = [];
        User.item.SetItem_Func(ItemType.Diamond, 5);
        User.item.Subscribe_ItemQuantityChanged_Func(ItemType.Diamond, (_, quantity) => told.Add(quantity));

        Assert.Equal((false, true, true),
            (Spend(ItemType.Diamond, 6), Spend(ItemType.Diamond, 5, isJustCheck: true), Spend(ItemType.Diamond, -9)));
        Spend(ItemType.Diamond, 2);
        Earn(ItemType.Diamond, int.MaxValue);

        Assert.Equal([3, int.MaxValue], told);
        Assert.Equal(2, User.common.GetTotalUseDia_Func());
    });

    [Fact]
    public void ALevelIsPaidForOnlyWhenTakenAndTheLastOneIsTheLast() => GameDriver.Play(game =>
    {
        int last = Constant(GameDataKeys.Define_USERLEVEL_MAX);
        game.Record.userLv = last - 1;
        int price = User.common.NeedUserLvUpExp;
        User.item.SetItem_Func(ItemType.Exp, int.MaxValue);

        Assert.False(User.common.TryUserLvUp_Func(price - 1));
        Assert.True(User.common.TryUserLvUp_Func(price, isJustCheck: true));
        Assert.True(User.common.TryUserLvUp_Func(price));
        Assert.False(User.common.TryUserLvUp_Func(int.MaxValue));
        Assert.Equal((last, int.MaxValue - price), (User.common.UserLv, Held(ItemType.Exp)));
    });

    [Fact]
    public void IdleTimeStopsAtItsCapWhichBoughtMinutesRaise() => GameDriver.Play(game =>
    {
        var (cap, hour) = (TimeSpan.FromSeconds(Constant(GameDataKeys.Define_IDLE_MAX_TIME)), TimeSpan.FromHours(1));
        (TimeSpan Span, float Fill) After(TimeSpan away)
        {
            game.Record.userIdleData.idleRewardTime = TimeSystem_Manager.Now - away;
            return (User.idle.GetIdleRewardTime_Func(out float fill), fill);
        }

        Assert.Equal((cap / 2, .5f), After(cap / 2));
        Assert.Equal((cap, 1f), After(cap + hour));

        User.idle.AddIdleMaxMinTime_Func(60);
        Assert.Equal(cap + hour / 2, After(cap + hour / 2).Span);
        Assert.Equal((cap + hour, 1f), After(cap + hour * 2));
    });

    [Fact]
    public void AWearersPowerFollowsItsPieceAndSurvivesARestart()
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        float lastPower = GameDriver.Ask(setup, game =>
        {
            var hero = User.hero.GetUserHeroData_Func(1);
            int piece = User.equipment.AddEquip_Func(EquipmentType.Weapon_Melee_3).userEquipKey;
            float bare = hero.GetPower_Func(StatType.Total), power = bare;
            Action[] gains =
            [
                () => User.hero.SetArmed_Func(1, piece),
                () => User.equipment.SetUpgradeSuccess_Func(piece),
                () => User.equipment.SetEnhance_Func(piece),
            ];
            foreach (var gain in gains)
            {
                gain();
                Assert.True(hero.GetPower_Func(StatType.Total) > power);
                power = hero.GetPower_Func(StatType.Total);
            }

            User.hero.SetDisarmed_Func(1);
            Assert.Equal(bare, hero.GetPower_Func(StatType.Total));
            User.hero.SetArmed_Func(1, piece);
            return power;
        });

        GameDriver.Play(setup, game =>
        {
            Assert.Equal(lastPower, User.hero.GetUserHeroData_Func(1).GetPower_Func(StatType.Total));
            Assert.True(User.equipment.GetUserEquipData_Func().Single().IsArmed_Func());
        });
    }

    [Fact]
    public void ARemovedHeroLeavesItsPartiesAndItsPieceButItsTypeStaysKnown() => GameDriver.Play(game =>
    {
        var party = User.stage.GetDeployHeroData_Func(StageType.Normal);
        (StageType, ElementalType)[] kinds =
            [(StageType.Normal, default), (StageType.EquipDungeon, default), (StageType.InfiniteTower, ElementalType.Ice)];
        foreach (var (type, element) in kinds) User.stage.SetDeployHero_Func(type, element, party);
        var piece = User.equipment.AddEquip_Func(EquipmentType.Weapon_Melee_1);
        User.hero.SetArmed_Func(1, piece.userEquipKey);
        User.stage.SetDeployHero_Party_Func(2, party);

        User.hero.RemoveHero_Func(1);

        foreach (var (type, element) in kinds)
            Assert.Equal(party with { userHeroKey_0 = -1 }, User.stage.GetDeployHeroData_Func(type, element));
        Assert.Equal(party with { userHeroKey_0 = -1 }, User.stage.GetDeployHeroData_Party_Func(2));
        Assert.Equal((false, false, false),
            (piece.IsArmed_Func(), User.hero.IsHeroHave_Func(HeroType.Red), User.hero.IsHeroLock_Func(HeroType.Red)));
        Assert.Equal(User.common.GetUserPower_Func(), party.GetPartyPower_Func());
    });

    [Fact]
    public void OnlyANewFloorAdvancesATowerButEveryVictoryCostsAKey() => GameDriver.Play(game =>
    {
        List<int> firstWins = [];
        User.stage.Subscribe_StageClear_Func((_, floor) => firstWins.Add(floor));
        int keys = Held(ItemType.KeyFireTower);

        foreach (int floor in new[] { 0, 1, 0 })
            User.stage.SetStageClear_Tower_Func(Tables.stage.GetTowerData_Func(ElementalType.Fire, floor).key, out _);
        game.Step();

        Assert.Equal([0, 1], firstWins);
        Assert.Equal((2, keys - 3 * Tables.stage.towerKeyCost),
            (game.Saved.userAdventureData.fireTowerData.currentFloorID, Held(ItemType.KeyFireTower)));
    });

    [Fact]
    public void AWorldsLastStageOpensTheNextWorld() => GameDriver.Play(game =>
    {
        List<int> cleared = [];
        User.stage.Subscribe_WorldClear_Func(cleared.Add);

        for (int left = User.stage.GetCurrentWorldData_Func().StageNum; left > 0; left--)
        {
            User.stage.SetStageClear_NormalStage_Func(User.stage.GetCurrentStageData_Func().key, out bool isWorldClear, out _);
            Assert.Equal(left == 1, isWorldClear);
        }

        Assert.Equal([0], cleared);
        Assert.Equal((1, 0), (User.stage.GetCurrentWorldID_Func(), User.stage.GetCurrentStageID_Func()));
    });

    [Fact]
    public void AQuestCountsOnlyTheKindItAsksForAndIsCollectedOnlyWhenDone() => GameDriver.Play(game =>
    {
        var bossQuest = Enumerable.Range(0, 9).SelectMany(slot => Tables.quest.GetQuestDataList_Func(LogPeriod.Daily, slot))
            .First(row => row.TryGetParamData_Func(out QuestData.ParamData_MonsterGrade? asked)
                && asked?.monsterGrade == MonsterGrade.Boss);
        User.quest.SetUserQuestData_Func(LogPeriod.Daily, bossQuest, slotID: 0, goal: 2);
        var slot = User.quest.GetUserQuestSlotData_Func(LogPeriod.Daily, 0);

        foreach (var (kill, state) in new[]
        {
            (MonsterGrade.Boss, QuestState.Progress), (MonsterGrade.Normal, QuestState.Progress),
            (MonsterGrade.Boss, QuestState.Reward), (MonsterGrade.Boss, QuestState.Collected),
        })
        {
            User.log.SetKillMonster_Func(kill);
            Assert.Equal(state, slot.questState);
            User.quest.SetSlotCollected_Func(LogPeriod.Daily, 0);
        }
    });

    [Fact]
    public void PassPointsBuyWholeLevelsAndKeepTheRest() => GameDriver.Play(game =>
    {
        Earn(ItemType.PassPoint, Tables.pass.GetConditionLvUpExp_Func(1) + Tables.pass.GetConditionLvUpExp_Func(2) + 1);
        Assert.Equal((3, 1), (User.pass.GetPassLv_Func(), Held(ItemType.PassPoint)));

        Earn(ItemType.PassPoint, 1_000_000);
        User.pass.BuyPassLv_Func(out _, out int bought);
        Assert.Equal((Tables.pass.GetPassDataNum_Func(), -1), (User.pass.GetPassLv_Func(), bought));
    });

    [Fact]
    public void TheFirstDrawIsFixedAndAnEpicIsNeverLongInComing() => GameDriver.Play(game =>
    {
        var gacha = GachaSystem_Manager.Instance;
        gacha.Activate_AllHero_Func("Gacha_HeroSummon_All", 1);
        Assert.Equal(HeroGrade.Epic, User.hero.GetUserHeroData_Func(HeroType.Kiba).Single().heroGrade);

        var alwaysNormal = Tables.gacha.GetGachaData_Func("Gacha_HeroStone_Normal", GachaData.PoolCategory.Hero);
        int limit = Constant(GameDataKeys.Define_DRAW_EPICCOUNT);
        for (int draw = 1; draw <= limit * 2; draw++)
        {
            gacha.SelectGrade_Func(out var grade, GachaType.ShopGachaCommonHero, alwaysNormal);
            Assert.Equal(draw % limit == 0 ? HeroGrade.Epic : HeroGrade.Normal, grade);
        }
    });

    [Fact]
    public void LowGradesRepeatKnownHeroesUnlessThePoolHasNone() => GameDriver.Play(game =>
    {
        HashSet<HeroType> Draw(string key) => [.. Enumerable.Range(0, 200).Select(_ =>
        {
            var table = Tables.gacha.GetGachaData_Func(key, GachaData.PoolCategory.Hero);
            GachaSystem_Manager.Instance.SelectHero_Func(out var type, GachaType.HeroStone, HeroGrade.Rare, table, HeroType.None);
            return type;
        })];

        Assert.Equal([HeroType.Red], Draw("Gacha_HeroStone_Fire"));
        Assert.All(Draw("Gacha_HeroStone_Ice"), type => Assert.Equal(ElementalType.Ice, Tables.hero.GetHeroData_Func(type).elementalType));
    });
}
