using static Driftward.Game.GameDataKeys;

namespace Driftward.Tests;

public class FormulaTests
{
    private static DataFixture HeroFixture(float attackRange = 4) => new DataFixture()
        .Row(Hero_Hero_Red, new { healthPoint = 100, attackDamage = 10, defencePoint = 100, attackRange, attackInterval = 2, critPer = .5 })
        .Row(HeroGrade_HeroGrade_Normal_1, new { GradeRate = 1 })
        .Row(HeroGrade_HeroGrade_Rare_1, new { GradeRate = 3 })
        .Table(SkillUnlockRow.Schema,
            new { key = "Unlock1", unlockLv = 1, starBonusRate = 1, activeUnlockLv = 1, passiveUnlockLV = 0 },
            new { key = "Unlock2", unlockLv = 3, starBonusRate = 1.5, activeUnlockLv = 0, passiveUnlockLV = 1 })
        .Constant(Define_HERO_HP_INCREASERATE, .5f).Constant(Define_HERO_HP_POW, 2)
        .Constant(Define_HERO_ATK_INCREASERATE, .25f).Constant(Define_HERO_ATK_POW, 1)
        .Constant(Define_HERO_ARMOR_INCREASERATE, .25f).Constant(Define_DEFENCE_REVISION, 100).Constant(Define_CRIT_DMG, 3)
        .Constant(Define_POWER_CAL_HP, .5f).Constant(Define_POWER_CAL_ATK, 2).Constant(Define_POWER_CAL_RANGE, 1.5f);

    [Theory]
    [InlineData(1, HeroGrade.Normal, 100, 10, 100)]
    [InlineData(2, HeroGrade.Normal, 300, 12, 125)]
    [InlineData(3, HeroGrade.Rare, 4050, 67, 225)]
    public void HeroStatsGrowWithLevelSkillsAndGrade(int lv, HeroGrade grade, int hp, int atk, int def) => Fresh.Run(() =>
    {
        HeroFixture().Load();
        var stats = DataBase_Manager.Hero.BaseStatData.Initialize(HeroType.Red, grade, lv);
        Assert.Equal((hp, atk, def), (stats.hp, stats.atk, stats.def));
    });

    [Theory]
    [InlineData(4f, 120)]
    [InlineData(4.01f, 180)]
    public void PowerWeighsDamageToughnessAndRange(float attackRange, int power) => Fresh.Run(() =>
        Assert.Equal(power, HeroFixture(attackRange).Load().hero.GetPower_Func(HeroType.Red, 1, HeroGrade.Normal)));

    [Fact]
    public void ASkillUnlocksAtExactlyItsLevel() => Fresh.Run(() =>
    {
        var skills = HeroFixture().Load().skill;
        Assert.False(skills.TryGetUnlockSkill_Func(2, out _, out _));
        Assert.True(skills.TryGetUnlockSkill_Func(3, out var skillLv, out var kind));
        Assert.Equal((1, Skill_Hero_Script.HeroSkillType.Passive), (skillLv, kind));
        Assert.Equal((3, -1), (skills.GetSkillUnlockConditionLv_Func(kind, 1), skills.GetSkillUnlockConditionLv_Func(kind, 2)));
    });

    [Fact]
    public void ALevelResetRefundsTheLevelsBelow() => Fresh.Run(() =>
    {
        var heroes = new DataFixture().Table(LvUpCostRow.Schema,
            new { key = "L1", Gold = 1, Meat = 10, Star = 0 }, new { key = "L2", Gold = 2, Meat = 20, Star = 5 },
            new { key = "L3", Gold = 4, Meat = 40, Star = 9 }).Load().hero;
        Assert.False(heroes.GetLvRefundValue_Func(1).IsHaveAnyQunatity_Func());
        Assert.Equal(new(gold: 3, meat: 30, star: 5), heroes.GetLvRefundValue_Func(3));
    });

    [Fact]
    public void MonstersGrowFromTheRowOfTheirRank() => Fresh.Run(() =>
    {
        var monsters = new DataFixture()
            .Row(Monster_Monster_Grass_PinkSlime_Normal, new { healthPoint = 10 })
            .Row(Monster_Monster_Grass_PinkSlime_Boss, new { healthPoint = 20 })
            .Row(WorldBoss_ChapBoss_PinkSlime, new { healthPoint = 40, defencePoint = 8 })
            .Constant(Define_MONSTER_HP_INCREASE_RATE, .5f).Constant(Define_MONSTER_HP_POW, 2)
            .Constant(Define_MONSTER_ARMOR_INCREASE_RATE, .25f).Load().monster;
        Assert.Equal([30, 60, 120], Every.Value<MonsterGrade>().Select(grade => monsters.GetHp_Func(2, MonsterType.PinkSlime, grade)));
        Assert.Equal(12, monsters.GetDef_Func(3, MonsterType.PinkSlime, MonsterGrade.ChapBoss));
    });

    [Fact]
    public void IdleStarsRoundToEvenAndAStagePastTheEndIsTheLast() => Fresh.Run(() =>
    {
        var define = new DataFixture()
            .Row(World_World1_0, new { stageIdList = new[] { Stage_Stage1_1, Stage_Stage1_2 } })
            .Row(Stage_Stage1_2, new { goldPerMin = 7, meatPerMin = 2, expPerMin = 1, starPerMin = .5 }).Load().define;
        Assert.Equal(new(gold: 35, meat: 10, exp: 5, star: 2), define.GetIdleRewardData_Func(0, 1, 5));
        Assert.Equal(new(gold: 73, meat: 21, exp: 10, star: 6), define.GetIdleRewardData_Func(0, 99, 7).SetMultiple_Func(1.5f));
    });

    [Fact]
    public void IdleAmountsAndRefundsStopAtTheMaximum() => Fresh.Run(() =>
    {
        const int most = int.MaxValue;
        var data = new DataFixture()
            .Row(Stage_Stage1_1, new { goldPerMin = most / 2, meatPerMin = 1 })
            .Row(LvUpCost_HeroLv1, new { Gold = most }).Row(LvUpCost_HeroLv2, new { Gold = 1 }).Load();

        var idle = data.define.GetIdleRewardData_Func(0, 0, 3);
        Assert.Equal((most, 3, most), (idle.gold, idle.meat, idle.SetMultiple_Func(2).gold));
        Assert.Equal(most, data.hero.GetLvRefundValue_Func(3).gold);
    });

    [Fact]
    public void WeaponsLeapAndPassLevelsLevelOff() => Fresh.Run(() =>
    {
        var data = new DataFixture()
            .Constant(Define_EQUIPLVUP_INCREASE_RATE, .1f).Constant(Define_EQUIPLVUP_INCREASE_MULTIPLE_VALUE, 1.5f)
            .Constant(Define_EQUIPLVUP_INCREASE_MULTIPLE_INVERVAL, 10).Constant(Define_EQUIP_OPTION_RATE_INTERVAL, 10)
            .Constant(Define_EQUIP_OPTION_RATE_DEFAULT, .25f).Constant(Define_EQUIP_OPTION_RATE_INCREASE, .5f)
            .Constant(Define_PASS_LVUP_EXP, 100.9f).Constant(Define_PASS_LVUP_EXP_INCREASE, 20).Constant(Define_PASS_LVUP_EXP_MAX, 300)
            .Row(Equip_Equip_Weapon_Tank_1, new { baseDmg = 100 }).Load();
        int[] levels = [1, 9, 10, 20];
        var stats = levels.Select(level => data.equipment.GetDefaultStat_Func(EquipmentType.Weapon_Tank_1, level));
        Assert.Equal([(100, 0), (180, 0), (285, .25f), (652, .75f)], stats.Select(stat => (stat.dmg, stat.skill)));
        Assert.Equal([100, 260, 280, 300], levels.Select(data.pass.GetConditionLvUpExp_Func));
    });

    [Fact]
    public void ElementsBeatEachOtherInACircleAndAlikeHeroesAreBuffed() => Fresh.Run(() =>
    {
        const ElementalType fire = ElementalType.Fire, ice = ElementalType.Ice, grass = ElementalType.Grass, none = ElementalType.None;
        var battle = new DataFixture().Constant(Define_ELEMENTAL_DMGRATE, 1.255f).Load().battle;
        (ElementalType Attack, ElementalType Defence)[] duels =
            [(fire, grass), (grass, ice), (ice, fire), (grass, fire), (ice, ice), (none, none)];
        Assert.Equal([125, 125, 125, 100, 100, 100], duels.Select(duel => battle.GetSuperiorityDmg_Func(duel.Attack, 100, duel.Defence)));
        Assert.Equal(grass, battle.GetInferiorityElementalType_Func(ice));

        ElementalType[][] parties = [[fire, ice, none, none], [fire, fire, ice, ice], [grass, grass, grass, none], [ice, ice, ice, ice]];
        Assert.Equal([-1, 0, 1, 2], parties.Select(party => battle.TryGetPartyBuff_Func(out var grade, party) ? grade : -1));
    });

    [Theory]
    [InlineData(100, 59.9f, HeroGrade.Normal)]
    [InlineData(100, 60, HeroGrade.Epic)]
    [InlineData(100, 100, HeroGrade.Epic)]
    [InlineData(101, 100, HeroGrade.Myth)]
    [InlineData(101, 101, HeroGrade.Myth)]
    public void MythIsRolledOnlyWhenTheTotalLeavesItAShare(float totalPer, float roll, HeroGrade grade) => Fresh.Run(() =>
    {
        var gacha = new DataFixture()
            .Row(Gacha_Gacha_WeaponDraw_ALL, new { normalPer = 60, rarePer = 0, epicPer = 40, legendPer = 0, totalPer }).Load().gacha;
        Assert.Equal(grade, gacha.GetGachaData_Func(Gacha_Gacha_WeaponDraw_ALL).GetGachaGrade_Func(roll));
    });

    [Fact]
    public void DungeonRewardsDropByChanceAndStayBelowTheirMaximum()
    {
        Fresh.Run(() =>
        {
            var reward = new EquipDungeonData.RewardData_Per(ItemType.Gold, rewardPer: .25f, quantityMin: 1, quantityMax: 3);
            var drops = Enumerable.Range(0, 1000).Select(_ => reward.TryGetBaseItemData_Func(out var drop) ? drop.quantity : 0).ToArray();
            Assert.Equal([0, 1, 2], drops.Distinct().Order());
            Assert.InRange(drops.Count(quantity => quantity > 0), 200, 300);
        });
    }

    [Theory]
    [InlineData("WorldOver,3,0", new[] { 4, 5, 6 })]
    [InlineData("WorldClear,3,0", new[] { 3 })]
    [InlineData("MaxEquipLevel,2,4", new[] { 2, 3, 4 })]
    public void APackageBeginsAtTheValuesOfItsCondition(string condition, int[] passing) => Fresh.Run(() =>
    {
        var package = new DataFixture().Row(Package_Pack_Shop_Fire1, new { beginConditionDataArr = new[] { condition } }).Load()
            .package.GetPackageData_Func(Package_Pack_Shop_Fire1);
        Assert.Equal(passing, Enumerable.Range(0, 7).Where(package.beginConditionDataArr.Single().IsDone_Func));
    });
}
