/*
 * Checks how a character's figures follow from table rows, level, grade, weapon and temporary
 * changers, and how its mana gauge fills and empties. Where Spar gets a second lambda, that one
 * runs first: it edits the record and the tables before the fight, and the numbers asserted in the
 * first lambda can be worked out from its pins. In it PinRoundNumbers has to come first, since
 * later pins replace some of its values.
 */
using static Driftward.Game.CharStatType;
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;
using static Driftward.Tests.Sparring;

namespace Driftward.Tests;

public sealed class StatTests
{
    [Fact]
    public void AHeroEntersWithTheStatsOfItsLevelGradeAndWeapon() => Spar([HeroType.Red], game =>
    {
        var weapon = game.Record.equipmentData.userEquipDataList[^1].GetDefaultStat_Func();
        Assert.True(weapon.hp > 0 && weapon.dmg > 0);

        // Health is 1000 × (1 + .5 × 2 levels gained) × grade rate 2 = 4000, and damage is 200 ×
        // (1 + 1 × 2) × 2 = 1200, each plus the weapon's part. Defence is 40 × (1 + .25 × 2) = 60,
        // without the grade rate.
        Assert.Equal((4000 + weapon.hp, 4000 + weapon.hp), (Hero.HealthPoint, Hero.BaseHpMax));
        Assert.Equal((1200 + weapon.dmg, 60), (Hero.Damage, Hero.DefencePoint));
        Assert.Equal((3, 2, .25f, 1.75f, 2.5f), (Hero.MoveSpeed, Hero.AttackInterval, Hero.CritPer, Hero.CritDmg, Hero.AttackRange));
        Assert.Equal((3, HeroGrade.Rare, ElementalType.Fire), (Hero.CharLv, Hero.HeroGrade, Hero.GetElementalType_Func()));
        Assert.Equal(
            Tables.hero.GetPower_Func(HeroType.Red, 3, HeroGrade.Rare, 60, 4000 + weapon.hp, 1200 + weapon.dmg), Hero.GetHeroPower);
    },
    record =>
    {
        PinRoundNumbers(record);
        Pin((Define_HERO_HP_INCREASERATE, .5f), (Define_HERO_ATK_INCREASERATE, 1), (Define_HERO_ARMOR_INCREASERATE, .25f));
        Pin((Define_HERO_HP_POW, 1), (Define_HERO_ATK_POW, 1));
        Pin(Tables.hero.GetHeroData_Func(HeroType.Red), new { defencePoint = 40, critPer = .25f });
        Pin(Tables.hero.GetHeroGradeData_Func(HeroGrade.Rare), new { GradeRate = 2 });
        // Spar has already set a Normal party of level 1 by now, and this call replaces it.
        record.SetParty(HeroGrade.Rare, 3, HeroType.Red);
        record.AddWeapon(record.equipmentData.userEquipDataList[0].equipType, wornBy: record.userHeroCnt);
        record.equipmentData.userEquipDataList[^1].optionDataArr = [];
    });

    [Fact]
    public void AMonsterHasTheRowOfItsGradeAtTheStagesLevelAndNothingOfAnEarlierLife() => Spar([HeroType.Red], game =>
    {
        static object Stats(Monster_Script monster) => (monster.HealthPoint, monster.HealthPointMax, monster.Damage, monster.DefencePoint,
            monster.AttackRange, monster.AttackInterval, monster.MoveSpeed, monster.CritPer);
        var elite = Arena.Spawn(1, 0, grade: MonsterGrade.Boss);
        // Level 3 adds two increases to the Boss row: 30,000 × 2, 80 × 3 and 200 × 1.5.
        Assert.Equal((60_000, 60_000, 240, 300, 3f, 5f, 1f, 0f), Stats(elite));
        Assert.Equal((7, true, false),
            (elite.BattleSupportRange, elite.moveClass.CheckFallBackAttackRange_Func(Hero), elite.moveClass.IsStandingToNextSide));
        // ChapBoss takes these three from the world boss row instead: 70,000 × 2, 90 × 3 and 20 ×
        // 1.5.
        var boss = Arena.Spawn(0, 2, grade: MonsterGrade.ChapBoss);
        Assert.Equal((140_000, 270, 30), (boss.HealthPoint, boss.Damage, boss.DefencePoint));
        Assert.Equal(ElementalType.Grass, boss.GetElementalType_Func());

        elite.Change(Damage, 1);
        elite.Change(HpMax, 1);
        elite.ManaRegen_Func(999);
        elite.SetOrder_OnEvent_Func();
        elite.AddTarget_Func(Hero);
        var calls = 0;
        elite.Subscribe_Death_Func(_ => calls++);
        elite.Subscribe_OnDamagedValue_Func(_ => calls++);
        elite.OnDeath_Immediately_Func();
        // Spawns until the pool hands out the same object again, now as a Normal slime. Only then
        // do the checks show that the changers, mana, order, target and subscribers of its earlier
        // life are gone.
        while (Arena.Spawn(1, 0) != elite) { }

        Assert.Equal((20_000, 20_000, 150, 150, 2f, 3f, 1.5f, 0f), Stats(elite));
        Assert.Equal((0, false), (elite.manaClass.CurrentMana, elite.IsManaCharged_Func()));
        Assert.False(elite.CheckTargetHave_Func() || elite.OrderClass.IsOrderState);
        // The blow exceeds the 20,000 hit points, so it would reach both old subscribers; the
        // count stays at the one call from the first death.
        elite.OnDamaged_Func(99_999, null);
        Assert.Equal(1, calls);
    },
    record =>
    {
        PinRoundNumbers(record);
        Pin((Define_MONSTER_HP_INCREASE_RATE, .5f), (Define_MONSTER_ATK_INCREASE_RATE, 1), (Define_MONSTER_ARMOR_INCREASE_RATE, .25f));
        Pin((Define_MONSTER_HP_POW, 1), (Define_MONSTER_ATK_POW, 1));
        Pin(Voyage.StageOf(record), new { monsterLv = 3 });
        Pin(Tables.monster.GetMonsterData_Func(MonsterType.PinkSlime, MonsterGrade.Boss),
            new { healthPoint = 30_000, attackDamage = 80, defencePoint = 200, attackRange = 3, attackInterval = 5, moveSpeed = 1 });
        Pin(Tables.monster.GetMonsterData_Func(MonsterType.PinkSlime, MonsterGrade.Boss),
            new { supportBattleRange = 7, isFallBackAttackRange = true, isStandingToNextSide = false });
        Pin(Tables.monster.GetWorldBossData_Func(MonsterType.PinkSlime)!,
            new { healthPoint = 70_000, attackDamage = 90, defencePoint = 20 });
    });

    [Fact]
    public void StatChangersAddUpOnTheirOwnStatAndNeverKillOrStallACharacter() => Spar([HeroType.Red], game =>
    {
        (CharStatType Stat, float[] Shares, float Expected)[] cases =
        [
            (Damage, [.5f, -.1875f], 262), (DefencePoint, [.25f], 50), (HpMax, [.5f], 1500), (MoveSpeed, [1], 6),
            (CritPer, [.125f], .375f), (CritDmg, [1], 3.5f), (EnergyBonus, [.25f], 1.25f), (HealPower, [.5f], 1.5f),
            (HealBonus, [.75f], 1.75f), (AttackInterval, [1], 1), (AttackInterval, [9], .5f), (AttackInterval, [-.5f], 4),
            (AttackInterval, [-.5f, -.5f], 20),
        ];
        static Dictionary<CharStatType, float> Stats() => new()
        {
            [Damage] = Hero.Damage, [DefencePoint] = Hero.DefencePoint, [HpMax] = Hero.HealthPointMax, [MoveSpeed] = Hero.navAgent.maxSpeed,
            [CritPer] = Hero.CritPer, [CritDmg] = Hero.CritDmg, [EnergyBonus] = Hero.ManaBonus, [HealPower] = Hero.HealPower,
            [HealBonus] = Hero.HealBonus, [AttackInterval] = Hero.AttackInterval,
        };
        var plain = Stats();
        // Shares on one stat are summed first: damage 200 × (1 + .5 - .1875) = 262.5 ends as 262.
        // CritPer is a plain addition, .25 + .125. A share on AttackInterval changes the speed, so
        // 2 / (1 + 1) = 1; a share of 9 is held at the maximum speed of 4, giving .5, and two of
        // -.5 give 20 where the sum would divide by zero.
        foreach (var (stat, shares, expected) in cases)
        {
            foreach (var share in shares) Hero.Change(stat, share, 1);
            // The expected values are the plain ones with a single entry replaced, so a change
            // that leaks into another stat fails too.
            Assert.Equal(new(plain) { [stat] = expected }, Stats());
            Assert.Equal(expected, Hero.GetCurrentStat_Func(stat));
            game.Wait(1.2);
            Assert.Equal(plain, Stats());
        }

        Hero.SetHealthPoint_Func(400);
        Hero.Change(HpMax, .5f, 1);
        // The 500 added to the maximum is added to health as well, and 900 of 1500 is .6. When the
        // changer ends, both lose it again.
        Assert.Equal((900, .6f), (Hero.HealthPoint, Hero.HealthPointPer));
        game.Wait(1.2);
        Assert.Equal(400, Hero.HealthPoint);

        Hero.Change(HpMax, .5f, 1);
        Hero.SetHealthPoint_Func(10);
        game.Wait(1.2);
        // Taking 500 from 10 would kill the hero, so health stops at 1 when the changer runs out.
        Assert.Equal(1, Hero.HealthPoint);
    },
    record =>
    {
        PinRoundNumbers(record);
        Pin(Tables.hero.GetHeroData_Func(HeroType.Red), new { defencePoint = 40, critPer = .25f });
    });

    [Fact]
    public void TheGaugeFillsByHitsAndByLossesAndIsSpentWhole() => SparInRoundNumbers(game =>
    {
        var (levels, charges) = (new List<float>(), new List<bool>());
        Hero.Subscribe_ManaChanged_Func(levels.Add);
        Hero.Subscribe_ManaChargeState_Func(charges.Add);

        Hero.ManaRegen_HitTheTarget_Func();
        Hero.OnDamaged_Func(250, null);
        Hero.OnDamaged_Func(19, null);
        Hero.Change(EnergyBonus, .5f);
        Hero.ManaRegen_HitTheTarget_Func();
        Hero.ManaRegen_Func(49);
        Assert.False(Hero.TryExhaust_Func());
        Hero.ManaRegen_Func(1);
        Hero.ManaRegen_Func(1);
        Assert.True(Hero.TryExhaust_Func(isJustCheck: true) && Hero.TryExhaust_Func());
        Assert.False(Hero.TryExhaust_Func());
        Hero.ManaRegen_Func(2);

        // A hit gives 200 / 5 = 40. A loss gives its share of the maximum health × 200 × .5, so
        // 250 gives 25, and 19 gives 1.9, cut to 1. The bonus of .5 then makes 60 of 40, 73.5 of
        // 49 and 3 of 2. The gauge stops at 200, yet a gain that adds nothing to it is still
        // reported.
        Assert.Equal([40, 65, 66, 126, 199.5f, 200, 200, 0, 3], levels);
        Assert.Equal([true, false], charges);
    });

    [Fact]
    public void AHeroBringsEachSkillAtItsOwnLevelAndAnEmptyGauge() => GameDriver.Play(Arena.Setup, game =>
    {
        var (arena, party) = (new Arena(game), UserSystem_Manager.Hero.DeploiedHeroData.Initialize());
        var red = arena.Owned(HeroType.Red);
        party[0] = red.userHeroKey;
        foreach (var (active, passive) in ((int, int)[])[(3, 2), (2, 1), (1, 0)])
        {
            red.level = Tables.skill.GetSkillUnlockConditionLv_Func(Skill_Hero_Script.HeroSkillType.Active, active);
            var skills = arena.Enter(party).skillClass;

            Assert.Equal((active, 0), (skills.ActiveSkillClass!.SkillLv, Hero.manaClass.CurrentMana));
            // SingleOrDefault gives 0 when there are no passives and throws when their levels
            // differ.
            Assert.Equal(passive, skills.PassiveSkillClassList.Select(skill => skill.SkillLv).Distinct().SingleOrDefault());
            // Leaves mana in the gauge, so the 0 asserted in the next round has to come from
            // entering anew.
            Hero.ManaRegen_Func(9);
        }
    });

    [Fact]
    public void OnlyInTheFirstWorldDoesTheGaugeFillFaster() => GameDriver.Play(Voyage.At(0, 1), game =>
    {
        Pin((Define_BEGINNER_ENERGY_BONUS, .75f));
        var arena = new Arena(game);
        arena.Enter(0, HeroType.Red);
        // The long wait shows that the bonus, 1 + .75, does not run out during the stage.
        game.Wait(200);
        Assert.Equal(1.75f, Hero.ManaBonus);

        game.Record.StandAt(1, 0);
        Assert.Equal(1, arena.Enter(0, HeroType.Red).ManaBonus);
    });
}
