/*
 * Tests what weapon options do to a hero, how their values are worked out, and when they start and
 * stop. Most tests call Arm, which rewrites the first weapon in the record and sends Red into the
 * arena with it. They then bring about the option's occasion and read the outcome from hit points,
 * from a FightLog or from Changes. Tests that alter the option tables or the weapon's level do so
 * before the hero enters, and the expected numbers rest on that order.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Tests;

public class EquipmentOptionTests
{
    /// <summary>
    /// Maps an option's name to the label by which FightLog reports its effect. The lookup throws
    /// for a name without a row, so an option added to WeaponOptions.All needs one here too.
    /// </summary>
    private static readonly Dictionary<string, string> Effects = new()
    {
        ["Attack"] = "+Damage", ["MaxHp"] = "+HpMax", ["Armor"] = "+DefencePoint", ["AttackSpeed"] = "+AttackInterval",
        ["CritDamage"] = "+CritDmg", ["EnergyGain"] = "+EnergyBonus", ["Healing"] = "+HealBonus",
        ["LifeOnHit"] = "Heal", ["EnergyOnHit"] = "Mana", ["Frenzy"] = "+AttackInterval", ["SkillFury"] = "+Damage",
        ["SecondWind"] = "Heal", ["HeadStart"] = "Mana", ["LastStand"] = "+DefencePoint",
    };

    /// <summary>
    /// Gives an option up to 40 rounds to show its label, since one prompt need not be enough. The
    /// log is new for each option, so an effect seen for one cannot pass for the next.
    /// </summary>
    [Fact]
    public void EveryOptionTakesEffectAndGivesItsPartsBack() => GameDriver.Play(Arena.Setup, game =>
    {
        var arena = new Arena(game);
        foreach (var option in WeaponOptions.All())
        {
            var (hero, log, wanted) = (Arm(arena, game, (option.name, 1)), new FightLog(game), Effects[option.name]);
            var dummy = Arena.Dummy(1, 0);
            for (var round = 0; round < 40 && !log.Seen.Contains(wanted); round++)
            {
                // At .3 a heal has room to show, and LastStand, whose limit lies between .39 and
                // .41, is in its range.
                Arena.SetHealth(Arena.Pin(hero, 0, 0), .3f);
                // A skill may push it out of reach.
                dummy.Node.Position = Arena.At(1, 0);
                hero.TryExhaust_Func(isJustCheck: false);
                // Read right before the prompt, so that the two comparisons after it catch what
                // happens within the call itself. The watch further down takes a fresh baseline
                // and would miss that.
                var (health, mana) = (hero.HealthPoint, hero.manaClass.CurrentMana);
                Prompt(option, hero, dummy);
                if (hero.HealthPoint > health) log.Seen.Add("Heal");
                if (hero.manaClass.CurrentMana > mana && !hero.IsPlayingSkill) log.Seen.Add("Mana");
                // A second log keeps the doubtful "Mana" apart until it is filtered out. Noting
                // straight into the first log would let an ordinary attack satisfy EnergyOnHit.
                var watch = new FightLog(game);
                watch.Watch(1.5);
                // A landed attack gives mana by itself.
                log.Seen.UnionWith(watch.Seen.Except(["Mana"]));
            }

            log.AssertSaw([wanted], option.name);
            // The arena is left first, because the option's parts are expected back in their pools
            // only once the hero has gone.
            arena.Leave();
            Assert.Empty(FightLog.Strays);
        }
    });

    /// <summary>
    /// The expected value is share × roll × a factor for the weapon's level. At level 9 no interval
    /// of 10 is full and the factor is 1: .1 × 1.2 = .12 and .4 × .5 = .2. At level 25 two are
    /// full, and the results fit a factor of 1 + .3 + .2 = 1.5: .18 and .3.
    /// </summary>
    [Fact]
    public void EachOptionsValueGrowsWithItsOwnRollAndItsWeaponsLevel() => GameDriver.Play(Arena.Setup, game =>
    {
        Pinning.Pin(
            (Define_EQUIP_OPTION_RATE_INTERVAL, 10), (Define_EQUIP_OPTION_RATE_DEFAULT, .3f), (Define_EQUIP_OPTION_RATE_INCREASE, .2f));
        Author("Attack", .1f);
        Author("Armor", .4f);
        foreach (var (level, attack, armor) in ((int, float, float)[])[(25, .18f, .3f), (9, .12f, .2f)])
        {
            game.Record.equipmentData.userEquipDataList[0].equipLv = level;
            var hero = Arm(new Arena(game), game, ("Attack", 1.2f), ("Armor", .5f));
            // A lasting option is given once a stage, not again on each field.
            Voyage.Router.Notify_FieldEvent_Func(FieldSystem_Manager.FieldEvent.Enter);

            // Single also proves that the second Enter event added no further changer.
            Assert.Equal(attack, Assert.Single(Changes(hero, CharStatType.Damage)), 1e-5f);
            Assert.Equal(armor, Assert.Single(Changes(hero, CharStatType.DefencePoint)), 1e-5f);
        }

        // Writes into the shared option table, and the casts demand an option whose function is a
        // StatChange.
        static void Author(string option, float share) =>
            ((EquipOptionPartData_Function_StatChange)Player.Tables.equipment.GetOptionData_Func(option)!.iFunction!)
            .dataGroup.valuePerData.result = share;
    });

    /// <summary>
    /// Setting the health below the limit adds one stack each time, so .39 and then .2 give two.
    /// Going back above it drops them all at once, and the count starts again from one.
    /// </summary>
    [Fact]
    public void LastStandComesWithEachBlowAtLowHealthAndGoesWithRecovery() => GameDriver.Play(Arena.Setup, game =>
    {
        var hero = Arm(new Arena(game), game, ("LastStand", 1));
        foreach (var (health, stacks) in ((float, int)[])[(.41f, 0), (.39f, 1), (.2f, 2), (.41f, 0), (.39f, 1), (.41f, 0)])
        {
            Arena.SetHealth(hero, health);
            // The health is in both tuples just so that a failure names the row.
            Assert.Equal((health, stacks), (health, Changes(hero, CharStatType.DefencePoint).Count()));
        }

        // Outside the Playing state the same low health must add nothing.
        Voyage.Router.SetState_Func(FieldSystem_Manager.FieldState.Event);
        Arena.SetHealth(hero, .2f);
        Assert.Empty(Changes(hero, CharStatType.DefencePoint));
    });

    /// <summary>
    /// The heal is itself a change of hit points. One heal takes .1 to .3; a heal that set off
    /// another would end at .5 or more.
    /// </summary>
    [Fact]
    public void AnOptionThatHealsOnAChangeOfHitPointsDoesNotSetItselfOff() => GameDriver.Play(Arena.Setup, game =>
    {
        var option = DataBase_Manager.Instance.equipment.GetOptionData_Func("SecondWind")!;
        (option.iBegin, option.iActivate) = (new EquipOptionPartData_Begin_ChangeHp(), null);
        ((EquipOptionPartData_Function_Heal)option.iFunction!).dataGroup.healValuePerData.result = .2f;
        game.Record.equipmentData.userEquipDataList[0].equipLv = 1;
        var hero = Arm(new Arena(game), game, (option.name, 1));

        Arena.SetHealth(hero, .1f);
        Assert.Equal(.3, hero.HealthPointPer, .01);
    });

    /// <summary>
    /// The three fights give two crossings, the second of them into the boss's field. The health is
    /// lowered between fights, so the rise from .1 to .3 must come with the start of the next one.
    /// </summary>
    [Fact]
    public void SecondWindComesOnceOnEveryFieldWithOrWithoutABoss() => GameDriver.Play(Arena.Setup, game =>
    {
        var option = DataBase_Manager.Instance.equipment.GetOptionData_Func("SecondWind")!;
        option.iActivate = null;
        ((EquipOptionPartData_Function_Heal)option.iFunction!).dataGroup.healValuePerData.result = .2f;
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

    /// <summary>
    /// Gives an empty sequence when the hero has no changers for the stat, so callers can count
    /// without a null check.
    /// </summary>
    private static IEnumerable<float> Changes(Hero_Script hero, CharStatType stat) =>
        hero.TryGetStatChangerList_Func(stat, out var changers) ? changers.Select(changer => changer.GetValue_Func(stat)) : [];

    /// <summary>A hero too new for a passive skill, with a weapon that has just these options.</summary>
    private static Hero_Script Arm(Arena arena, GameDriver game, params (string Name, float Roll)[] options)
    {
        var weapon = game.Record.equipmentData.userEquipDataList[0];
        weapon.optionDataArr =
            Array.ConvertAll(options, option => UserData_Equipment.UserOptionData.Generate_Func(option.Name, option.Roll));
        arena.Owned(HeroType.Red).SetArmed_Func(weapon.userEquipKey);
        return arena.Enter(skillLevel: 0, HeroType.Red);
    }

    /// <summary>Brings about once more what the option waits for.</summary>
    private static void Prompt(EquipOptionData option, Hero_Script hero, Monster_Script dummy)
    {
        // Options with any other beginning get no prompt here and depend on the health set in the
        // round or on the time watched.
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
            // An EnterStage option without a condition is left out, as it already took effect when
            // the hero came in.
            case EquipOptionPartData_Begin_EnterStage when option.iActivate is not null:
                FieldSystem_Manager.Instance.Notify_StageEvent_Func(FieldSystem_Manager.StageEvent.Enter);
                break;
        }
    }
}
