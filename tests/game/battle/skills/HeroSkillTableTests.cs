using static Driftward.Game.HeroType;

namespace Driftward.Tests;

/// <summary>Every hero at every skill level in a real fight. A row says, level by level between bars, what a <see cref="FightLog"/> must see.</summary>
public class HeroSkillTableTests
{
    /// <summary>Enough for the smallest chance on an active skill to come up.</summary>
    private const int MostCasts = 12;

    [Theory]
    [InlineData(Red, "Damage | Damage Heal | Damage Heal | Damage Heal -DefencePoint")]
    [InlineData(Nana, "Heal | Heal | Heal | Heal +Damage")]
    [InlineData(Robin, "Damage Robin_PenetrateShot | Damage | Damage Poison | Damage Poison")]
    [InlineData(Thunderer, "Damage | Damage | Damage | Damage Stun")]
    [InlineData(Kiba, "Damage Kiba_ActiveSkill | Damage Frozen | Damage Frozen | Damage Frozen")]
    [InlineData(Thebe, "Damage Shield_Normal Common_Provoke | Damage Shield_Normal | Damage Shield_Elite | Damage Shield_Elite")]
    [InlineData(Horus, "Heal FireSpirit_Normal | Heal FireSpirit_Elite | Heal FireSpirit_Elite | Heal FireSpirit_Elite")]
    [InlineData(Anubis, "+AttackInterval +MoveSpeed | Anubis_Buff Damage | Anubis_Buff Damage | Anubis_Buff Damage Stun")]
    [InlineData(Hathor, "Sacrifice_Caller Sacrifice_Ally | Sacrifice_Ally SpiritHeal | Sacrifice_Ally | Sacrifice_Ally SpiritHeal")]
    [InlineData(Sigurd, "Damage Aloft | Damage Aloft Stun | Damage Stun | Damage Stun")]
    [InlineData(Ragnar, "Common_ProtectShield | Common_ProtectShield Common_Provoke | Common_Provoke | Common_ProtectShield Common_Provoke")]
    [InlineData(Frigg, "ScareCrow_Normal Common_Provoke | ScareCrow_Elite Stun | ScareCrow_Elite Stun | ScareCrow_Elite Stun")]
    [InlineData(Meteus, "Damage Meteus_Meteor | Damage FireWall | Damage FireWall | Damage FireWall")]
    [InlineData(Gunnhild, "Heal Sanctuary_1 | Heal Sanctuary_2 Frozen | Heal Sanctuary_2 Frozen | Heal Sanctuary_2 Frozen")]
    [InlineData(Brunhild, "Damage Aloft | Damage FireWall | Damage FireWall | Damage FireWall")]
    [InlineData(Heimdall, "Mana | Mana +Damage | Mana +Damage Heal | Mana +Damage Heal")]
    public void TheActiveSkillTakesEffectEndsAndLeavesNothingBehind(HeroType type, string byLevel) => EachLevel(type, byLevel, (game, hero, wanted) =>
    {
        var (log, ally) = (new FightLog(game), Arena.Heroes[1]);
        for (var cast = 0; cast < MostCasts && !log.Seen.IsSupersetOf(wanted); cast++)
        {
            Arena.SetHealth(Arena.Pin(hero, -1, 0), .8f);
            Arena.SetHealth(Arena.Pin(ally, .5f, -1), .3f);
            foreach (var (i, dummy) in Arena.Monsters.Index()) dummy.Node.Position = Arena.At(.4f + i, .2f);
            Assert.True(Arena.Cast(hero));
            Assert.False(hero.IsManaCharged_Func());
            log.Watch(10);
            Assert.False(hero.GetHeroActiveSkill_Func()!.IsRunning);
            game.Until(() => FightLog.IsCalm, 12);
            Assert.False(hero.IsDmgEvtCtrl_Func(Abnormal_Function_DamageEventControl_Script.DamageEventControlType.Unflinch));
        }

        return log;
    });

    [Theory]
    [InlineData(Red, "+Damage | +Damage +DefencePoint | +Damage +DefencePoint | +Damage +DefencePoint")]
    [InlineData(Nana, "WhiteAngel_Mana | WhiteAngel_Mana WhiteAngel_Heal | +EnergyBonus +HealPower | +EnergyBonus +HealPower")]
    [InlineData(Robin, "Hunter_MultiShot | Hunter_MultiShot Hunter_RapidShot | Hunter_MultiShot | Hunter_MultiShot +AttackInterval")]
    [InlineData(Thunderer, "Mana | Mana Heal | Mana Heal | Mana Heal")]
    [InlineData(Kiba, "Common_ChangeAtkAni | Common_ChangeAtkAni Frozen | Common_ChangeAtkAni Frozen | Common_ChangeAtkAni Frozen")]
    [InlineData(Thebe, "+DefencePoint | +DefencePoint BeHard_Active Heal | +DefencePoint Heal | +DefencePoint Heal")]
    [InlineData(Horus, "Horus_SmallExplosion | Horus_SmallExplosion +Damage | Horus_LargeExplosion +Damage | Horus_LargeExplosion +Damage")]
    [InlineData(Anubis, "+CritPer | +CritPer +CritDmg | +CritPer +CritDmg | +CritPer +CritDmg")]
    [InlineData(Hathor, "+DefencePoint | +DefencePoint +HealBonus | +DefencePoint +HealBonus | +DefencePoint +HealBonus")]
    [InlineData(Sigurd, "+CritPer | +CritPer +Damage | +CritPer +Damage | +CritPer +Damage")]
    [InlineData(Ragnar, "Poison | Poison -Damage | Poison -Damage | Poison -Damage")]
    [InlineData(Frigg, "Common_ProtectShield | Common_ProtectShield +Damage | Common_ProtectShield | Common_ProtectShield +Damage")]
    [InlineData(Meteus, "Mana | Mana Meteus_Psv | Mana +Damage | Mana +Damage")]
    [InlineData(Gunnhild, "SnowMan_Curse SnowMan SnowBall | SnowBall_Abnormal_2 SnowMan | SnowBall_Abnormal_3 | SnowBall_Abnormal_4 SnowMan")]
    [InlineData(Brunhild, "Stun | Stun Heal | Stun Heal | Stun Heal")]
    [InlineData(Heimdall, "Heal | Heal +DefencePoint | Heal +DefencePoint | Heal +DefencePoint")]
    public void ThePassiveSkillTakesEffectAndLeavesNothingBehind(HeroType type, string byLevel) => EachLevel(type, byLevel, (game, hero, wanted) =>
    {
        var log = new FightLog(game);
        Arena.Pin(Arena.Heroes[1], -3, -3);
        for (var round = 0; round < 40 && !log.Seen.IsSupersetOf(wanted); round++)
        {
            Arena.SetHealth(hero, round % 2 == 0 ? .9f : .4f);
            hero.OnDamaged_Func(10, Arena.Monsters[0], 0f);
            // Any landed attack gives mana, so the two passives that give more are watched with their heroes standing still.
            if (type is Thunderer or Meteus) Arena.Pin(hero, -1, 0);
            if (type is Thunderer or Gunnhild) Victim(hero);
            if (type is Robin or Thunderer or Sigurd or Meteus) Arena.Cast(hero);
            log.Watch(5);
        }

        return log;
    });

    private static void Victim(Hero_Script hero)
    {
        var victim = Arena.Dummy(.6f, .3f);
        victim.SetHealthPoint_Func(1);
        hero.ClearTarget_Func();
        hero.AddTarget_Func(victim, true);
    }

    private static void EachLevel(HeroType type, string byLevel, Func<GameDriver, Hero_Script, string[], FightLog> fight) =>
        GameDriver.Play(Arena.Setup, game =>
        {
            var arena = new Arena(game);
            var isFire = arena.Owned(type).GetElementalType == ElementalType.Fire;
            foreach (var (index, row) in byLevel.Split(" | ").Index())
            {
                // An ally of another element, so that no party buff blurs the picture.
                var hero = arena.Enter(index + 1, type, isFire ? Thebe : Red);
                Assert.Equal(index + 1, hero.GetHeroActiveSkill_Func()!.SkillLv);
                Arena.Dummy(.4f, .2f);
                Arena.Dummy(1.4f, .2f);
                var wanted = row.Split(' ');
                fight(game, hero, wanted).AssertSaw(wanted, $"{type} at level {index + 1}");
                arena.Leave();
                Assert.Empty(FightLog.Strays);
            }
        });
}
