/*
 * Plays real fights and compares what a FightLog sees with the words listed in Actives and
 * Passives. EachLevel owns the sequence: it enters the arena at one level, places two dummies,
 * passes the hero and the wanted words to a fight lambda, asserts on the log it returns, then
 * leaves and looks for strays. The lambdas repeat casts or rounds until the log holds all that is
 * wanted or their limit runs out, which gives chance effects many tries. The boss test uses
 * neither table and counts finished casts under automatic use instead.
 */
using static Driftward.Game.HeroType;

namespace Driftward.Tests;

/// <summary>Every hero at every skill level in a real fight. A row lists, level by level, what a <see cref="FightLog"/> must see.</summary>
public class HeroSkillTableTests
{
    /// <summary>Enough for the smallest chance on an active skill to come up.</summary>
    private const int MostCasts = 50;

    /// <summary>
    /// The separator " | " divides levels, the first cell being level 1, and single spaces divide
    /// the words of a cell. Red's fourth cell splits into Damage, Heal and -DefencePoint, and the
    /// casts repeat until all three have been seen. Keep the spacing exact, because a doubled space
    /// would produce one more word to wait for.
    /// </summary>
    private static Dictionary<HeroType, string> Actives() => new()
    {
        [Red] = "Damage | Damage Heal | Damage Heal | Damage Heal -DefencePoint",
        [Nana] = "Heal | Heal | Heal | Heal +Damage",
        [Robin] = "Damage Robin_PenetrateShot | Damage | Damage Poison | Damage Poison",
        [Thunderer] = "Damage | Damage | Damage | Damage Stun",
        [Kiba] = "Damage Kiba_ActiveSkill | Damage Frozen | Damage Frozen | Damage Frozen",
        [Thebe] = "Damage Shield_Normal Common_Provoke | Damage Shield_Normal | Damage Shield_Elite | Damage Shield_Elite",
        [Horus] = "Heal FireSpirit_Normal | Heal FireSpirit_Elite | Heal FireSpirit_Elite | Heal FireSpirit_Elite",
        [Anubis] = "+AttackInterval +MoveSpeed | Anubis_Buff Damage | Anubis_Buff Damage | Anubis_Buff Damage Stun",
        [Hathor] = "Sacrifice_Caller Sacrifice_Ally | Sacrifice_Ally SpiritHeal | Sacrifice_Ally | Sacrifice_Ally SpiritHeal",
        [Sigurd] = "Damage Aloft | Damage Aloft Stun | Damage Stun | Damage Stun",
        [Ragnar] = "Common_ProtectShield | Common_ProtectShield Common_Provoke | Common_Provoke | Common_ProtectShield Common_Provoke",
        [Frigg] = "ScareCrow_Normal Common_Provoke | ScareCrow_Elite Stun | ScareCrow_Elite Stun | ScareCrow_Elite Stun",
        [Meteus] = "Damage Meteus_Meteor | Damage FireWall | Damage FireWall | Damage FireWall",
        [Gunnhild] = "Heal Sanctuary_1 | Heal Sanctuary_2 Frozen | Heal Sanctuary_2 Frozen | Heal Sanctuary_2 Frozen",
        [Brunhild] = "Damage Aloft | Damage FireWall | Damage FireWall | Damage FireWall",
        [Heimdall] = "Mana | Mana +Damage | Mana +Damage Heal | Mana +Damage Heal",
    };

    [Fact]
    public void EveryActiveSkillTakesEffectEndsAndLeavesNothingBehind() => EachLevel(Actives, (game, hero, wanted) =>
    {
        var (log, ally) = (new FightLog(game), Arena.Heroes[1]);
        // Seen builds up over the casts, so the wanted effects need not come from the same one.
        // Running out of casts fails nothing here; the missing words are caught by AssertSaw in
        // EachLevel.
        for (var cast = 0; cast < MostCasts && !log.Seen.IsSupersetOf(wanted); cast++)
        {
            // Positions and health are reset before each cast, since the previous one may have
            // moved or healed somebody. Hero and ally start at 80 and 30 percent health so that a
            // heal has something to restore.
            Arena.SetHealth(Arena.Pin(hero, -1, 0), .8f);
            Arena.SetHealth(Arena.Pin(ally, .5f, -1), .3f);
            // Puts the dummies back where EachLevel first placed them: index 0 at x .4, index 1 at
            // x 1.4.
            foreach (var (i, dummy) in Arena.Monsters.Index()) dummy.Node.Position = Arena.At(.4f + i, .2f);
            Assert.True(Arena.Cast(hero));
            // An empty gauge shows that the cast was paid for.
            Assert.False(hero.IsManaCharged_Func());
            // The watch must outlast the skill, because the next line demands that it has stopped
            // running.
            log.Watch(10);
            Assert.False(hero.GetHeroActiveSkill_Func()!.IsRunning);
            // Waiting for calm keeps the effects of this cast from running into the next, and it
            // must come before the check that Unflinch is gone.
            game.Until(() => FightLog.IsCalm, 12);
            Assert.False(hero.IsDmgEvtCtrl_Func(Abnormal_Function_DamageEventControl_Script.DamageEventControlType.Unflinch));
        }

        return log;
    });

    /// <summary>
    /// Uses the same cell format as Actives, but the words are awaited while the hero fights and
    /// takes damage.
    /// </summary>
    private static Dictionary<HeroType, string> Passives() => new()
    {
        [Red] = "+Damage | +Damage +DefencePoint | +Damage +DefencePoint | +Damage +DefencePoint",
        [Nana] = "WhiteAngel_Mana | WhiteAngel_Mana WhiteAngel_Heal | +EnergyBonus +HealPower | +EnergyBonus +HealPower",
        [Robin] = "Hunter_MultiShot | Hunter_MultiShot Hunter_RapidShot | Hunter_MultiShot | Hunter_MultiShot +AttackInterval",
        [Thunderer] = "Mana | Mana Heal | Mana Heal | Mana Heal",
        [Kiba] = "Common_ChangeAtkAni | Common_ChangeAtkAni Frozen | Common_ChangeAtkAni Frozen | Common_ChangeAtkAni Frozen",
        [Thebe] = "+DefencePoint | +DefencePoint BeHard_Active Heal | +DefencePoint Heal | +DefencePoint Heal",
        [Horus] = "Horus_SmallExplosion | Horus_SmallExplosion +Damage | Horus_LargeExplosion +Damage | Horus_LargeExplosion +Damage",
        [Anubis] = "+CritPer | +CritPer +CritDmg | +CritPer +CritDmg | +CritPer +CritDmg",
        [Hathor] = "+DefencePoint | +DefencePoint +HealBonus | +DefencePoint +HealBonus | +DefencePoint +HealBonus",
        [Sigurd] = "+CritPer | +CritPer +Damage | +CritPer +Damage | +CritPer +Damage",
        [Ragnar] = "Poison | Poison -Damage | Poison -Damage | Poison -Damage",
        [Frigg] = "Common_ProtectShield | Common_ProtectShield +Damage | Common_ProtectShield | Common_ProtectShield +Damage",
        [Meteus] = "Mana | Mana Meteus_Psv | Mana +Damage | Mana +Damage",
        [Gunnhild] = "SnowMan_Curse SnowMan SnowBall | SnowBall_Abnormal_2 SnowMan | SnowBall_Abnormal_3 | SnowBall_Abnormal_4 SnowMan",
        [Brunhild] = "Stun | Stun Heal | Stun Heal | Stun Heal",
        [Heimdall] = "Heal | Heal +DefencePoint | Heal +DefencePoint | Heal +DefencePoint",
    };

    [Fact]
    public void EveryPassiveSkillTakesEffectAndLeavesNothingBehind() => EachLevel(Passives, (game, hero, wanted) =>
    {
        var (log, type) = (new FightLog(game), hero.HeroType);
        Arena.Pin(Arena.Heroes[1], -3, -3);
        // At most 40 rounds, each watched for 5. Unlike the active test, nothing waits for calm
        // between rounds, so effects may overlap.
        for (var round = 0; round < 40 && !log.Seen.IsSupersetOf(wanted); round++)
        {
            // Even rounds start at 90 percent health and odd ones at 40, so a passive that depends
            // on health is tried both near full and below half.
            Arena.SetHealth(hero, round % 2 == 0 ? .9f : .4f);
            // Deals a blow directly, so that each round has the hero damaged whatever the monsters
            // do.
            hero.OnDamaged_Func(10, Arena.Monsters[0], 0f);
            // Any landed attack gives mana, so the two passives that give more are watched with their heroes standing still.
            if (type is Thunderer or Meteus) Arena.Pin(hero, -1, 0);
            if (type is Thunderer or Gunnhild) Victim(hero);
            // The result of the cast is ignored here: it only serves to provoke the passive, and
            // the log decides the outcome.
            if (type is Robin or Thunderer or Sigurd or Meteus) Arena.Cast(hero);
            log.Watch(5);
        }

        return log;
    });

    [Fact]
    public void UnderAutomaticUseEveryHeroKeepsCastingAgainstAChapterBoss() => GameDriver.Play(Arena.Setup, game =>
    {
        // Set before the first party enters, and left on for all of them.
        game.Record.userAdventureData.isIngameOption_AutoSkillUse = true;
        foreach (var party in Every.Value<HeroType>().Chunk(4))
        {
            new Arena(game).Enter(HeroSkills.Levels, party);
            // The beginners among them would not live through one landing.
            foreach (var hero in Arena.Heroes) Abnormal_Script.Activate_StatChange_Func(hero, 999, [new(CharStatType.HpMax, 100)]);
            var boss = Arena.Boss(MonsterType.Slime_Red);
            // The boss gets this one pattern without a skill delay, and must have it before
            // OnActivatePattern_Func is called.
            boss.skillPatternClass.SetPatterns([new(GameDataKeys.WorldBossSkill_Jump_triple, float.MaxValue, skillDelay: 0)]);
            boss.OnActivatePattern_Func();
            // Every hero starts with an entry of zero. Were entries added at the first cast, a
            // hero who never casts would be missing from Min and go unnoticed.
            var casts = Arena.Heroes.ToDictionary(hero => hero.HeroType, _ => 0);
            // Holds the heroes whose skill was running when last polled. A cast is counted when it
            // ends: running, running, stopped adds one, because Remove succeeds only once. A cast
            // still under way at the end does not count.
            var casting = new HashSet<Hero_Script>();
            game.TryUntil(() =>
            {
                foreach (var hero in Arena.Heroes)
                {
                    // Health is topped up at each poll, so that no hero falls to the boss and
                    // stops casting.
                    Arena.SetHealth(hero, .95f);
                    if (hero.GetHeroActiveSkill_Func()!.IsRunning) casting.Add(hero);
                    else if (casting.Remove(hero)) casts[hero.HeroType]++;
                }

                return casts.Values.Min() >= 4;
            }, 240);
            // The result of TryUntil is not used, so this assertion decides whether any hero fell
            // short of four casts in the time given.
            Assert.DoesNotContain(casts, cast => cast.Value < 4);
        }
    });

    /// <summary>
    /// Offers the hero a kill. The new dummy has a single health point and stands 60 percent of the
    /// way to the first monster: between x -1 and x .4 that is x -.16. Clearing the target before
    /// adding the victim keeps the hero from staying with its former one.
    /// </summary>
    private static void Victim(Hero_Script hero)
    {
        var victim = Arena.Dummy(0, 0);
        victim.Node.Position = Vector2.Lerp(hero.GetPos_Func(), Arena.Monsters[0].GetPos_Func(), .6f);
        victim.SetHealthPoint_Func(1);
        hero.ClearTarget_Func();
        hero.AddTarget_Func(victim, true);
    }

    /// <summary>
    /// Assert.All carries on with the other heroes after a failure and reports them together, but a
    /// failing level ends the remaining levels of its own hero. That is why each hero gets a new
    /// Arena, while the levels share it.
    /// </summary>
    private static void EachLevel(Func<Dictionary<HeroType, string>> table, Func<GameDriver, Hero_Script, string[], FightLog> fight) =>
        GameDriver.Play(Arena.Setup, game => Assert.All(Every.Value<HeroType>(), type =>
        {
            var (arena, cells) = (new Arena(game), table()[type].Split(" | "));
            for (var level = 1; level <= HeroSkills.Levels; level++)
            {
                // An ally of another element, so that no party buff blurs the picture.
                var hero = arena.Enter(level, type, arena.Owned(type).GetElementalType == ElementalType.Fire ? Thebe : Red);
                // Guards the lookup below: a skill at another level would be judged by the wrong
                // cell.
                Assert.Equal(level, hero.GetHeroActiveSkill_Func()!.SkillLv);
                Arena.Dummy(.4f, .2f);
                Arena.Dummy(1.4f, .2f);
                // Levels count from 1 and cells from 0. A row with fewer cells than
                // HeroSkills.Levels throws here.
                var wanted = cells[level - 1].Split(' ');
                fight(game, hero, wanted).AssertSaw(wanted, $"Level {level}");
                arena.Leave();
                // A summon that is cleaned away still plays its parting effect.
                game.Wait(1.5);
                Assert.Empty(FightLog.Strays);
            }
        }));
}
