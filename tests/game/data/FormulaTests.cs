/*
 * Checks the game's balance formulas by loading small tables and constants through DataFixture and
 * comparing the look-ups with numbers worked out by hand. A typical test builds a fixture, loads
 * it and then questions one part of the result, such as hero, equipment or battle. Many inputs end
 * near a boundary, which makes truncation, rounding and the side of a threshold visible. Random
 * draws are counted through Percentages, and Each and Items turn whole look-up tables into one
 * string.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.Skill_Hero_Script.HeroSkillType;
using static Driftward.Tests.Listing;
using BeginCondition = Driftward.Game.DataBase_Manager.Package.BeginCondition;

namespace Driftward.Tests;

public class FormulaTests
{
    /// <summary>
    /// The unlock rows take effect at levels 1, 3 and 6, and from there on their starBonusRate also
    /// multiplies health, attack and defence, so changing a row shifts the expected stats as well.
    /// attackRange stays open because power is multiplied by 1.25 as soon as the range exceeds 4.
    /// </summary>
    private static DataFixture HeroFixture(float attackRange = 4) => new DataFixture()
        .Row(Hero_Hero_Red, new { healthPoint = 100, attackDamage = 10, defencePoint = 40, attackRange, attackInterval = 2, critPer = .25 })
        .Row(HeroGrade_HeroGrade_Normal_1, new { GradeRate = 1 })
        .Row(HeroGrade_HeroGrade_Rare_1, new { GradeRate = 3 })
        .Row(HeroGrade_HeroGrade_Rare_2, new { GradeRate = 4 })
        .Table(SkillUnlockRow.Schema,
            new { key = "U1", unlockLv = 1, starBonusRate = 1, activeLv = 1, activeUnlockLv = 1, passiveLV = 0, passiveUnlockLV = 0 },
            new { key = "U2", unlockLv = 3, starBonusRate = 1.5, activeLv = 1, activeUnlockLv = 0, passiveLV = 1, passiveUnlockLV = 1 },
            new { key = "U3", unlockLv = 6, starBonusRate = 2, activeLv = 2, activeUnlockLv = 2, passiveLV = 1, passiveUnlockLV = 0 })
        .Constant(Define_HERO_HP_INCREASERATE, .5f).Constant(Define_HERO_HP_POW, 2)
        .Constant(Define_HERO_ATK_INCREASERATE, .25f).Constant(Define_HERO_ATK_POW, 1.5f)
        .Constant(Define_HERO_ARMOR_INCREASERATE, .125f).Constant(Define_DEFENCE_REVISION, 120).Constant(Define_CRIT_DMG, 3)
        .Constant(Define_POWER_CAL_HP, .5f).Constant(Define_POWER_CAL_ATK, 4).Constant(Define_POWER_CAL_RANGE, 1.25f);

    [Fact]
    public void HeroStatsGrowWithLevelSkillsAndGrade() => Fresh.Run(() =>
    {
        // The result of Load is dropped because Initialize looks the loaded tables up for itself;
        // without this line it would not see the fixture.
        HeroFixture().Load();
        static DataBase_Manager.Hero.BaseStatData At(int lv, HeroGrade grade) =>
            DataBase_Manager.Hero.BaseStatData.Initialize(HeroType.Red, grade, lv);

        // Health and attack grow by 1 + (level - 1) * rate * pow^level, defence by 1 + (level - 1)
        // * rate. Level 1 therefore shows the bare row, and level 2 gives 100 * (1 + .5 * 4) =
        // 300, 10 * (1 + .25 * 2.25) = 15.6 cut to 15, and 40 * 1.125 = 45.
        Assert.Equal(new(hp: 100, atk: 10, def: 40, power: 96), At(1, HeroGrade.Normal));
        // Power is half the toughness plus four times the damage a second, both taken from the
        // stats after they were cut: 300 * 165 / 120 * .5 + 15 / 2 * 1.5 * 4 = 251.25.
        Assert.Equal(new(hp: 300, atk: 15, def: 45, power: 251), At(2, HeroGrade.Normal));
        // Level 4 still has the bonus of 1.5 from level 3: 100 * 25 * 1.5 = 3750. Attack is cut
        // after the bonus, 47.97 * 1.5 = 71.9; cutting it before would end at 70.
        Assert.Equal(new(hp: 3750, atk: 71, def: 82, power: 3369), At(4, HeroGrade.Normal));
        // The grade multiplies health and attack but not defence: 900 * 1.5 * 3 = 4050, against 40
        // * 1.25 * 1.5 = 75 for both Rare grades.
        Assert.Equal(new(hp: 4050, atk: 120, def: 75, power: 3650), At(3, HeroGrade.Rare));
        Assert.Equal(new(hp: 5400, atk: 161, def: 75, power: 4870), At(3, HeroGrade.Rare_Plus));
        // Subtraction goes field by field, so the power is 251 - 96 and not a new calculation from
        // the other differences.
        Assert.Equal(new(hp: 200, atk: 5, def: 5, power: 155), At(2, HeroGrade.Normal) - At(1, HeroGrade.Normal));
    });

    // 7.5 damage a second, and 100 HP that are worth 133.3 behind a defence which takes a quarter.
    [Theory]
    [InlineData(4f, 96)]
    [InlineData(4.01f, 120)]
    public void PowerWeighsDamageToughnessAndRange(float attackRange, int power) => Fresh.Run(() =>
        Assert.Equal(power, HeroFixture(attackRange).Load().hero.GetPower_Func(HeroType.Red, 1, HeroGrade.Normal)));

    [Fact]
    public void ASkillUnlocksAtExactlyItsLevel() => Fresh.Run(() =>
    {
        var skills = HeroFixture().Load().skill;
        int[] levels = [1, 2, 3, 5, 6, 7];
        // This look-up wants the exact level of a row, so the levels in between give a dash. An
        // unlock column of 0 means that the row announces nothing of that kind.
        Assert.Equal("Active1 - Passive1 - Active2 -",
            Each(levels, lv => skills.TryGetUnlockSkill_Func(lv, out var skillLv, out var kind) ? $"{kind}{skillLv}" : null));
        // Skill levels come from the last row at or below the hero's level, so level 5 still reads
        // U2.
        Assert.Equal([1, 1, 1, 1, 2, 2], levels.Select(lv => skills.GetSkillLv_Func(lv, Active)));
        Assert.Equal([0, 0, 1, 1, 1, 1], levels.Select(lv => skills.GetSkillLv_Func(lv, Passive)));
        skills.GetSkillLv_Func(6, out var activeLv, out var passiveLv);
        Assert.Equal((2, 1), (activeLv, passiveLv));

        // The reverse look-up answers -1 for a skill level that no row unlocks.
        Assert.Equal("1 6 -1", Each([1, 2, 3], skillLv => skills.GetSkillUnlockConditionLv_Func(Active, skillLv)));
        Assert.Equal("3 -1", Each([1, 2], skillLv => skills.GetSkillUnlockConditionLv_Func(Passive, skillLv)));
    });

    [Fact]
    public void ALevelCostsItsOwnRowAndAResetRefundsTheLevelsBelow() => Fresh.Run(() =>
    {
        var heroes = new DataFixture().Table(LvUpCostRow.Schema,
            new { key = "L1", Gold = 1, Meat = 10, Star = 0 }, new { key = "L2", Gold = 2, Meat = 20, Star = 5 },
            new { key = "L3", Gold = 4, Meat = 40, Star = 9 }).Load().hero;
        Assert.Equal("L1 L2 L3", Each([1, 2, 3], heroes.GetLvUpCostData_Func));
        // Nothing has been paid at level 1. A hero at level 3 has paid L1 and L2, but not L3: gold
        // 1 + 2, meat 10 + 20, star 0 + 5.
        Assert.False(heroes.GetLvRefundValue_Func(1).IsHaveAnyQunatity_Func());
        Assert.Equal(new(gold: 3, meat: 30, star: 5), heroes.GetLvRefundValue_Func(3));

        // One refund for each field catches a check that forgets one of them.
        DataBase_Manager.Hero.LvCostData[] oneKindOnly = [new(1, 0, 0), new(0, 1, 0), new(0, 0, 1)];
        Assert.All(oneKindOnly, refund => Assert.True(refund.IsHaveAnyQunatity_Func()));
    });

    [Fact]
    public void MonstersGrowFromTheRowOfTheirRank() => Fresh.Run(() =>
    {
        const MonsterType slime = MonsterType.PinkSlime;
        var monsters = new DataFixture()
            .Row(Monster_Monster_Grass_PinkSlime_Normal, new { healthPoint = 10, attackDamage = 1, defencePoint = 8 })
            .Row(Monster_Monster_Grass_PinkSlime_Boss, new { healthPoint = 20, attackDamage = 2, defencePoint = 19 })
            .Row(WorldBoss_ChapBoss_PinkSlime, new { healthPoint = 40, attackDamage = 3, defencePoint = 44 })
            .Constant(Define_MONSTER_HP_INCREASE_RATE, .5f).Constant(Define_MONSTER_HP_POW, 2)
            .Constant(Define_MONSTER_ATK_INCREASE_RATE, .25f).Constant(Define_MONSTER_ATK_POW, 4)
            .Constant(Define_MONSTER_ARMOR_INCREASE_RATE, .125f).Load().monster;
        Assert.Equal("10 20 40", Each<MonsterGrade>(grade => monsters.GetHp_Func(1, slime, grade)));
        // Monsters grow like heroes: at level 3, health is 10 * (1 + 2 * .5 * 2^3) = 90 and damage
        // 1 * (1 + 2 * .25 * 4^3) = 33. The third grade takes its base from the WorldBoss row.
        Assert.Equal("90 180 360", Each<MonsterGrade>(grade => monsters.GetHp_Func(3, slime, grade)));
        Assert.Equal("33 66 99", Each<MonsterGrade>(grade => monsters.GetDmg_Func(3, slime, grade)));
        // 19 * 1.25 = 23.75 is cut to 23.
        Assert.Equal("10 23 55", Each<MonsterGrade>(grade => monsters.GetDef_Func(3, slime, grade)));
    });

    [Fact]
    public void IdleStarsRoundToEvenAndAStagePastTheEndIsTheLast() => Fresh.Run(() =>
    {
        var define = new DataFixture()
            .Row(World_World1_2, new { stageIdList = new[] { Stage_Stage3_1, Stage_Stage3_2 } })
            .Row(Stage_Stage3_1, new { goldPerMin = 3 })
            .Row(Stage_Stage3_2, new { goldPerMin = 7, meatPerMin = 2, expPerMin = 1, starPerMin = .5 }).Load().define;
        var idle = define.GetIdleRewardData_Func(worldOrder: 2, stageOrder: 1, idleTime: 5);
        // Five minutes at .5 stars make 2.5, which rounds to the even 2.
        Assert.Equal((35, 10, 5, 2), (idle.Gold, idle.Meat, idle.Exp, idle.Star));
        Assert.Equal("35 10 2 0 5", Each(Every.Value<ItemType>()[..5], item => idle.GetItemQuantity_Func(item)));
        Assert.Equal(15, define.GetIdleRewardData_Func(2, 0, 5).Gold);
        // One minute makes .5 stars, which rounds to 0 and so counts as having none.
        Assert.Equal([false, true], [define.GetIdleRewardData_Func(2, 1, 1).IsHaveStar, define.GetIdleRewardData_Func(2, 1, 2).IsHaveStar]);
        // Stage 2 is past the end and reads the last stage. Stars are rounded before the
        // multiplication, 3.5 to 4 and then 4 * 1.5 = 6, while gold is cut after it, 49 * 1.5 =
        // 73.5 to 73.
        Assert.Equal(new(gold: 73, meat: 21, exp: 10, star: 6), define.GetIdleRewardData_Func(2, 2, 7).SetMultiple_Func(1.5f));
    });

    [Fact]
    public void IdleAmountsAndRefundsStopAtTheMaximum() => Fresh.Run(() =>
    {
        const int most = int.MaxValue;
        var data = new DataFixture()
            .Row(Stage_Stage1_1, new { goldPerMin = most / 2, meatPerMin = 1 })
            .Row(LvUpCost_HeroLv1, new { Gold = most }).Row(LvUpCost_HeroLv2, new { Gold = 1 }).Load();

        // Three times half the maximum would overflow an int. The sum, its double and the refund
        // of maximum + 1 have to stop at the maximum and not wrap to a negative amount.
        var idle = data.define.GetIdleRewardData_Func(0, 0, 3);
        Assert.Equal((most, 3, most), (idle.gold, idle.meat, idle.SetMultiple_Func(2).gold));
        Assert.Equal(most, data.hero.GetLvRefundValue_Func(3).gold);
    });

    [Fact]
    public void WeaponsLeapAndPassLevelsLevelOff() => Fresh.Run(() =>
    {
        var data = new DataFixture()
            .Constant(Define_EQUIPLVUP_INCREASE_RATE, .1f).Constant(Define_EQUIPLVUP_INCREASE_MULTIPLE_VALUE, 1.5f)
            .Constant(Define_EQUIPLVUP_INCREASE_MULTIPLE_INVERVAL, 10).Constant(Define_EQUIP_OPTION_RATE_INTERVAL, 9)
            .Constant(Define_EQUIP_OPTION_RATE_DEFAULT, .25f).Constant(Define_EQUIP_OPTION_RATE_INCREASE, .5f)
            .Constant(Define_PASS_LVUP_EXP, 100.9f).Constant(Define_PASS_LVUP_EXP_INCREASE, 20).Constant(Define_PASS_LVUP_EXP_MAX, 300)
            .Row(Equip_Equip_Weapon_Tank_1, new { baseDmg = 100, baseHp = 30 }).Load();
        int[] levels = [1, 8, 9, 10, 20];
        // Stats grow by a tenth of the base per level and leap by 1.5 at each tenth level: level
        // 10 gives 100 * 1.9 * 1.5 = 285, level 20 gives 100 * 2.9 * 1.5^2 = 652.5, cut to 652.
        // The option starts at level 9 with .25 and gains .5 at each further ninth level, so level
        // 20 has .75.
        Assert.Equal([new(100, 30, 0), new(170, 51, 0), new(180, 54, .25f), new(285, 85, .25f), new(652, 195, .75f)],
            levels.Select(level => data.equipment.GetDefaultStat_Func(EquipmentType.Weapon_Tank_1, level)));
        // The base of 100.9 is cut to 100, and 20 is added per level up to the cap: level 20 would
        // need 480 but stays at 300.
        Assert.Equal([100, 240, 260, 280, 300], levels.Select(data.pass.GetConditionLvUpExp_Func));
    });

    [Fact]
    public void AWeaponsGradeCapsItsLevelWhichSetsItsCostAndItsReturn() => Fresh.Run(() =>
    {
        // Repeated Row calls for one key add up, so Tank_1 ends with both of its rewards.
        var weapons = new DataFixture()
            .Constant(Define_EQUIP_MAXLV_NORMAL, 2).Constant(Define_EQUIP_MAXLV_RARE, 3)
            .Constant(Define_EQUIP_MAXLV_EPIC, 5).Constant(Define_EQUIP_MAXLV_LEGEND, 8.9f)
            .Row(Equip_Equip_Weapon_Tank_1, new { dismantleRewardType1 = "Gold", dismantleRewardValue1 = 9 })
            .Row(Equip_Equip_Weapon_Tank_1, new { dismantleRewardType2 = "Meat", dismantleRewardValue2 = 1 })
            .Row(Equip_Equip_Weapon_Tank_2, new { dismantleRewardValue1 = 0, dismantleRewardType2 = "Star", dismantleRewardValue2 = 5 })
            .Table(EquipUpCostRow.Schema,
                new { key = "W1", dismantleReward_Gold = 0, dismantleRewardDataArr = Array.Empty<string>() },
                new { key = "W2", dismantleReward_Gold = 11, dismantleRewardDataArr = new[] { "Normal,4", "Epic,2" } })
            .Row("W2", new { itemType = "Meat", itemValue = 70, scrollGrade = "Rare", scrollValue = 6 }).Load().equipment;

        // The four grades with a constant answer it without its fraction, 8.9 as 8; the other
        // grades have no cap and answer -1.
        Assert.Equal("2 -1 3 -1 5 -1 8 -1 -1 -1", Each<HeroGrade>(grade => weapons.GetMaxLv_Func(grade)));
        var second = weapons.GetUpCostData_Func(2);
        Assert.Equal(new(ItemType.Meat, 70), second.GetCostWealth_Func());
        // The row names just the grade of the scroll; the hero's job completes the item type.
        Assert.Equal(new(ItemType.ScrollWeaponRangedRare, 6), second.GetCostScroll_Func(HeroJob.Ranged));

        // The rows share one array, which must not keep the scrolls of the weapon before.
        Assert.Equal("Gold:11 ScrollWeaponTankNormal:4 ScrollWeaponTankEpic:2 None:-1",
            Items(second.GetDismantleRewardDataArr_Func(HeroJob.Tank)));
        // This has to be asked after row 2, because only then are there scrolls that could be left
        // behind.
        Assert.Equal("Gold:0 None:-1 None:-1 None:-1", Items(weapons.GetUpCostData_Func(1).GetDismantleRewardDataArr_Func(HeroJob.Tank)));
        Assert.Equal("Gold:9 Meat:1", Items(weapons.GetEquipData_Func(EquipmentType.Weapon_Tank_1).dismatleRewardDataArr));
        // A reward whose value is 0 is left out, not listed with an amount of 0.
        Assert.Equal("Star:5", Items(weapons.GetEquipData_Func(EquipmentType.Weapon_Tank_2).dismatleRewardDataArr));
    });

    [Fact]
    public void ElementsBeatEachOtherInACircleAndAlikeHeroesAreBuffed() => Fresh.Run(() =>
    {
        const ElementalType fire = ElementalType.Fire, ice = ElementalType.Ice, grass = ElementalType.Grass, none = ElementalType.None;
        var battle = new DataFixture().Constant(Define_ELEMENTAL_DMGRATE, 1.758f)
            .Constant(Define_PARTYBURF_COUNT2, .125f).Constant(Define_PARTYBURF_COUNT3, .25f).Constant(Define_PARTYBURF_COUNT4, .75f)
            .Load().battle;
        (ElementalType Attack, ElementalType Defence)[] duels =
            [(fire, grass), (grass, ice), (ice, fire), (grass, fire), (ice, ice), (none, none)];
        // Only the stronger side is scaled, 100 * 1.758 cut to 175; an attacker at a disadvantage
        // still deals the full 100.
        Assert.Equal([175, 175, 175, 100, 100, 100], duels.Select(duel => battle.GetSuperiorityDmg_Func(duel.Attack, 100, duel.Defence)));
        Assert.Equal("Superiority Superiority Superiority Inferiority Eqaulity Eqaulity",
            Each(duels, duel => battle.GetElementalCorrelationType_Func(duel.Attack, duel.Defence)));
        battle.CheckElementalCorrelation_Func(ice, out var beats, out var losesTo);
        Assert.Equal((fire, grass), (beats, losesTo));

        ElementalType[][] parties =
            [[fire, ice, none, none], [fire, ice, fire], [fire, fire, ice, ice], [grass, grass, grass, none], [ice, ice, ice, ice]];
        // The largest group of one element counts: two, three or four alike give grade 0, 1 or 2.
        // None forms no group, so the first party gets no buff although it holds None twice.
        Assert.Equal([-1, 0, 0, 1, 2], parties.Select(party => battle.TryGetPartyBuff_Func(out var grade, party) ? grade : -1));
        // Grade -1 stands for no buff and is worth 0.
        Assert.Equal([0, .125f, .25f, .75f], Enumerable.Range(-1, 4).Select(battle.GetPartyBuffValue_Func));
    });

    [Fact]
    public void AShareThatMeetsAThresholdBelongsToTheStepBelow() => Fresh.Run(() =>
    {
        var data = new DataFixture().Constant(Define_IDLE_MONSTER_REGENPER, .25f).Constant(Define_IDLE_MONSTER_MAXCOUNT, 7.9f).Load();
        Assert.Equal((.25f, 7), (data.lobby.monsterSpawnPer, data.lobby.maxMonsterNum));
        data.lobby.idleBoxPerArr = [.25f, .5f, 1];
        // The answer is the index of the first threshold that the share doesn't exceed. Above the
        // last threshold it is the array's length, here 3, so callers can't use it as an index
        // unchecked.
        Assert.Equal([0, 0, 1, 2, 3], new[] { 0, .25f, .3f, 1, 1.2f }.Select(data.lobby.GetStoragePerID_Func));

        var (low, high) = (Color.Hex(0xFF0000), Color.Hex(0x00FF00));
        data.battle.fieldCharHpBarColorDataArr = [new(.25f, low), new(1, high)];
        Assert.Equal([low, high, high], new[] { .25f, .26f, 1 }.Select(data.battle.GetFieldCharHpBarColor_Func));

        (data.ui.curveElemNumRelateMaxNum, data.ui.curveElemNum) = (5, 20);
        // Up to 5 the number itself is used; from 6 on it is the fixed 20.
        Assert.Equal([4, 5, 20], new[] { 4, 5, 6 }.Select(data.ui.GetCurveElemNum_Func));
    });

    [Theory]
    [InlineData(100, 100, HeroGrade.Epic)]
    [InlineData(101, 100, HeroGrade.Myth)]
    [InlineData(101, 101, HeroGrade.Myth)]
    public void MythIsRolledOnlyWhenTheTotalLeavesItAShare(float totalPer, float roll, HeroGrade grade) => Fresh.Run(() =>
    {
        var draw = Draw(new { normalPer = 60, rarePer = 0, epicPer = 40, legendPer = 0, totalPer });
        // A roll equal to a grade's upper bound belongs to the next grade, so 60 is Epic. The
        // total of 100 is used up by Normal and Epic, and a roll of 100 then stays Epic; with a
        // total of 101 the spare 1 belongs to Myth.
        Assert.Equal([HeroGrade.Normal, HeroGrade.Epic, grade], new[] { 59.9f, 60, roll }.Select(draw.GetGachaGrade_Func));
    });

    [Fact]
    public void EachGradeAndCandidateIsDrawnByItsWeight() => Fresh.Run(() =>
    {
        string[] poolArr = ["Melee", "Melee", "Ranged", "Tank"];
        var draw = Draw(new { normalPer = 6, rarePer = 5, epicPer = 4, legendPer = 3, totalPer = 20, poolArr });
        // The bounds are the running sums 6, 11, 15 and 18, and Myth takes the remaining 2 of 20.
        Assert.Equal("Normal Normal Rare Rare Epic Epic Legend Legend Myth",
            Each([0, 5.9f, 6, 10.9f, 11, 14.9f, 15, 17.9f, 18], roll => draw.GetGachaGrade_Func(roll)));

        Assert.Equal("Normal:30 Rare:25 Epic:20 Legend:15 Myth:10", Percentages(draw.GetGachaGrade_Func));
        // A job that is listed twice has twice the chance: 2 of 4 entries are Melee.
        Assert.Equal("Melee:50 Ranged:25 Tank:25", Percentages(((GachaData.HeroJobPoolData)draw.poolData!).GetRandItem_Func));
    });

    [Fact]
    public void DungeonRewardsDropByChanceAndStayBelowTheirMaximum() => Fresh.Run(() =>
    {
        var floor = new DataFixture()
            .Row(DungeonEquip_DungeonEquip1_2, new { percentRewardArr = new[] { "Gold,0.2,1,3" } })
            .Row(DungeonEquip_DungeonEquip1_2, new { fixedRewardArr = new[] { "Meat,4,6", "Star,7,7" } })
            .Load().stage.GetEquipDungeonData_Func(floorID: 1);
        static string Drops(EquipDungeonData.RewardData reward) =>
            Percentages(() => reward.TryGetBaseItemData_Func(out var drop) ? $"{drop.itemType}{drop.quantity}" : "Nothing");

        Assert.Equal(1, floor.floorID);
        // The upper end of a quantity is exclusive, so Gold 1 to 3 shares its chance of .2 between
        // 1 and 2. Equal ends still give that one amount, as with Star 7. Chance rewards stand
        // before fixed ones.
        Assert.Equal(["Gold1:10 Gold2:10 Nothing:80", "Meat4:50 Meat5:50", "Star7:100"], floor.rewardDataTotalArr.Select(Drops));
        // The text quotes both ends as they are in the data, and a single number when they are
        // equal.
        Assert.Equal("1~3 4~6 7", Each(floor.rewardDataTotalArr, reward => reward.GetQuantityStr_Func()));
    });

    [Fact]
    public void AVictoryAdvertisementMultipliesByEitherEndOfItsRange() => Fresh.Run(() =>
    {
        var stages = new DataFixture().Constant(Define_WINADS_MULTIPLE_MIN, 3).Constant(Define_WINADS_MULTIPLE_MAX, 6).Load().stage;
        // Unlike the dungeon quantities, this range includes its upper end.
        Assert.Equal("3:25 4:25 5:25 6:25", Percentages(stages.GetVictoryAdMultiple_Func));
    });

    /// <summary>
    /// WorldOver needs a value above min, MaxEquipLevel one from min to max, and the other
    /// conditions exactly min, whatever max says.
    /// </summary>
    [Theory]
    [InlineData(BeginCondition.WorldOver, 3, 0, new[] { 4, 5, 6 })]
    [InlineData(BeginCondition.WorldClear, 3, 0, new[] { 3 })]
    [InlineData(BeginCondition.UserLVUP, 2, 5, new[] { 2 })]
    [InlineData(BeginCondition.EquipDungeonClear, 0, 5, new[] { 0 })]
    [InlineData(BeginCondition.MaxEquipLevel, 2, 4, new[] { 2, 3, 4 })]
    public void APackageBeginsAtTheValuesOfItsCondition(BeginCondition condition, int min, int max, int[] passing) =>
        Assert.Equal(passing, Enumerable.Range(0, 7).Where(new PackageData.BeginConditionData(condition, min, max).IsDone_Func));

    [Fact]
    public void EachConditionOfAPackageReadsItsOwnPartOfTheRecord() => GameDriver.Play(
        new GameSetup
        {
            Record = record =>
            {
                // No two parts of the record that stand for different things may be confused, so
                // each condition is tried with min = max = 0 to 9. The last value that passes
                // reveals what was read, such as 3 for the user's level and 7 for the weapon;
                // WorldOver passes up to one below it.
                record.StandAt(world: 4, stage: 1);
                (record.userLv, record.userAdventureData.equipDungeonData.currentFloorID) = (3, 2);
                record.AddWeapon(EquipmentType.Weapon_Tank_1, level: 7);
            },
        },
        _ => Assert.Equal("2 3 7 3 4", Each<BeginCondition>(condition =>
            Enumerable.Range(0, 10).Last(value => new PackageData.BeginConditionData(condition, value, value).IsDone_Func()))));

    /// <summary>
    /// Changes cells of one gacha row and returns that row as loaded.
    /// </summary>
    private static GachaData Draw(object cells) =>
        new DataFixture().Row(Gacha_Gacha_WeaponDraw_ALL, cells).Load().gacha.GetGachaData_Func(Gacha_Gacha_WeaponDraw_ALL);
}
