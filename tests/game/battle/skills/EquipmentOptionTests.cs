namespace Driftward.Tests;

public class EquipmentOptionTests
{
    private static readonly Dictionary<string, string> Effects = new()
    {
        ["Attack"] = "+Damage", ["MaxHp"] = "+HpMax", ["Armor"] = "+DefencePoint", ["AttackSpeed"] = "+AttackInterval",
        ["CritDamage"] = "+CritDmg", ["EnergyGain"] = "+EnergyBonus", ["Healing"] = "+HealBonus",
        ["LifeOnHit"] = "Heal", ["EnergyOnHit"] = "Mana", ["Frenzy"] = "+AttackInterval", ["SkillFury"] = "+Damage",
        ["SecondWind"] = "Heal", ["HeadStart"] = "Mana", ["LastStand"] = "+DefencePoint",
    };

    [Fact]
    public void EveryOptionTakesEffectAndGivesItsPartsBack() => GameDriver.Play(Arena.Setup, game =>
    {
        var arena = new Arena(game);
        foreach (var option in WeaponOptions.All())
        {
            var (hero, log, wanted) = (Arm(arena, game, option.name), new FightLog(game), Effects[option.name]);
            var dummy = Arena.Dummy(1, 0);
            for (var round = 0; round < 40 && !log.Seen.Contains(wanted); round++)
            {
                Arena.SetHealth(Arena.Pin(hero, 0, 0), .3f);
                hero.TryExhaust_Func(isJustCheck: false);
                var (health, mana) = (hero.HealthPoint, hero.manaClass.CurrentMana);
                Prompt(option, hero, dummy);
                if (hero.HealthPoint > health) log.Seen.Add("Heal");
                if (hero.manaClass.CurrentMana > mana && !hero.IsPlayingSkill) log.Seen.Add("Mana");
                var watch = new FightLog(game);
                watch.Watch(1.5);
                // A landed attack gives mana by itself.
                log.Seen.UnionWith(watch.Seen.Except(["Mana"]));
            }

            log.AssertSaw([wanted], option.name);
            arena.Leave();
            Assert.Empty(FightLog.Strays);
        }
    });

    [Fact]
    public void AnOptionsValueGrowsWithItsRollAndItsWeaponsLevel() => GameDriver.Play(Arena.Setup, game =>
    {
        game.Record.equipmentData.userEquipDataList[0].equipLv = 25;
        var hero = Arm(new Arena(game), game, "Attack", bonus: 1.2f);
        var authored = ((EquipOptionPartData_Function_StatChange)WeaponOptions.All()[0].iFunction!).dataGroup.valuePerData.result;

        Assert.True(hero.TryGetStatChangerList_Func(CharStatType.Damage, out var changers));
        Assert.True(EquipData.GetCalcSkillStat_Func(25) > 0);
        Assert.Equal(
            authored * 1.2f * (1 + EquipData.GetCalcSkillStat_Func(25)), changers.Single().GetValue_Func(CharStatType.Damage), 1e-5f);
    });

    [Fact]
    public void AnOptionThatHealsOnAChangeOfHitPointsDoesNotSetItselfOff() => GameDriver.Play(Arena.Setup, game =>
    {
        var option = DataBase_Manager.Instance.equipment.GetOptionData_Func("SecondWind")!;
        (option.iBegin, option.iActivate) = (new EquipOptionPartData_Begin_ChangeHp(), null);
        var hero = Arm(new Arena(game), game, option.name);

        Arena.SetHealth(hero, .1f);
        Assert.InRange(hero.HealthPointPer, .2f, .5f);
    });

    [Fact]
    public void SecondWindComesOnceOnEveryFieldWithOrWithoutABoss() => GameDriver.Play(Arena.Setup, game =>
    {
        DataBase_Manager.Instance.equipment.GetOptionData_Func("SecondWind")!.iActivate = null;
        var weapon = game.Record.equipmentData.userEquipDataList[0];
        (weapon.equipLv, weapon.optionDataArr) = (1, [UserData_Equipment.UserOptionData.Generate_Func("SecondWind", 1)]);
        game.Record.haveHeroDataList.First(hero => hero.userHeroKey == Voyage.Party[0]).SetArmed_Func(weapon.userEquipKey);
        game.Fight("Normal_01", "Normal_01", "Boss_Golem");
        var hero = Arena.Heroes[0];
        for (var field = 1; field < 3; field++)
        {
            game.SlayUntil(() => !Voyage.IsFighting);
            game.Wait(2.5);
            Arena.SetHealth(hero, .1f);
            game.Until(() => Voyage.IsFighting);
            Assert.Equal(.3, hero.HealthPointPer, .01);
        }
    });

    /// <summary>A hero too new for a passive skill, with a weapon that has this one option.</summary>
    private static Hero_Script Arm(Arena arena, GameDriver game, string option, float bonus = 1)
    {
        var weapon = game.Record.equipmentData.userEquipDataList[0];
        weapon.optionDataArr = [UserData_Equipment.UserOptionData.Generate_Func(option, bonus)];
        arena.Owned(HeroType.Red).SetArmed_Func(weapon.userEquipKey);
        return arena.Enter(skillLevel: 0, HeroType.Red);
    }

    /// <summary>Brings about once more what the option waits for.</summary>
    private static void Prompt(EquipOptionData option, Hero_Script hero, Monster_Script dummy)
    {
        switch (option.iBegin)
        {
            case EquipOptionPartData_Begin_OnAttack:
                hero.attackClass.TryAttack_Func(dummy);
                break;
            case EquipOptionPartData_Begin_OnSkill:
                Arena.Cast(hero);
                break;
            case EquipOptionPartData_Begin_OnFieldEvent:
                FieldSystem_Manager.Instance.Notify_FieldEvent_Func(FieldSystem_Manager.FieldEvent.Enter);
                break;
            case EquipOptionPartData_Begin_EnterStage when option.iActivate is not null:
                FieldSystem_Manager.Instance.Notify_StageEvent_Func(FieldSystem_Manager.StageEvent.Enter);
                break;
        }
    }
}
