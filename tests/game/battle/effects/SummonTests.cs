using static Driftward.Tests.Sparring;

namespace Driftward.Tests;

public sealed class SummonTests
{
    private const DamagePrintType Plain = DamagePrintType.NormalHit;

    private static List<Abnormal_Summon_Script> Units => [.. Abnormal_Script.AbnormalClassList.OfType<Abnormal_Summon_Script>()];

    [Fact]
    public void EveryFormOfAnEnemysHitHurtsTheScareCrowAndNoneOfAFriends() => Spar(game =>
    {
        var monster = Dummy(3);
        var crow = Arena.Summon(Hero, new SkillData_Abnormal_Summon_ScareCrow { hpPer = 10, provokeRange = 0 }, Spot(0, 0));
        Action<IFieldSearchable>[] forms =
        [
            attacker => crow.OnDamaged_Func(5, attacker, Plain, 0),
            attacker => crow.OnDamaged_Func(5, attacker, out _, Plain, 0),
            attacker => crow.OnDamaged_Func(5, attacker, ElementalType.Ice, Plain, 0),
            attacker => crow.OnDamaged_Func(5, attacker, ElementalType.Ice, out _, Plain, 0),
        ];
        foreach (var hit in forms)
        {
            var before = crow.HealthPointPer;
            hit(Hero);
            Assert.Equal(before, crow.HealthPointPer);
            hit(monster);
            Assert.True(crow.HealthPointPer < before);
        }
    });

    [Fact]
    public void ProvokedMonstersKnockTheScareCrowDownWithEveryKindOfAttack() => Spar(game =>
    {
        var settings = new SkillData_Abnormal_Summon_ScareCrow { hpPer = .5f, provokeRange = 9, provokeTime = 2 };
        foreach (var type in new[] { MonsterType.PinkSlime, MonsterType.Bee, MonsterType.Golem, MonsterType.Trient })
        {
            // It lands some way from this spot, but never where the hero would catch the shots.
            var crow = Arena.Summon(Hero, settings, Spot(3, 0));
            game.Wait(1);
            var monster = Arena.Spawn(2, 4, type);

            game.Until(() => !crow.Node.Shown, 30, $"a {type} to fell it");
            monster.OnDeath_Immediately_Func();
        }
    });

    [Fact]
    public void HitsNeverHangASummonOrEndItTwice() => Spar(game =>
    {
        var monster = Dummy(1).Padded();
        var settings =
            new SkillData_Abnormal_Summon_EliteScareCrow { hpPer = 10, provokeRange = 9, stunRange = 9, stunTime = 9, pushValue = 0 };
        var crow = (Abnormal_Summon_ScareCrow)Arena.Summon(Hero, settings, Spot(0, 0));
        var deaths = 0;
        crow.Subscribe_Death_Func(_ => deaths++);
        bool HitUntil(bool isDone, int damage)
        {
            if (!isDone)
                crow.OnDamaged_Func(damage, monster, Plain, 0);
            return isDone;
        }

        game.Until(() => HitUntil(monster.IsAbnormalState_Func(AbnormalType.Common_Provoke), 0), 2);
        game.Until(() => HitUntil(!crow.Node.Shown, 99999), 2);

        Assert.Equal(1, deaths);
        Assert.True(monster.IsAbnormalState_Func(AbnormalType.Stun));
        Assert.Empty(Units);
    });

    [Fact]
    public void AShieldHitsEverybodyAroundItEvenAsTheyDieAndTheNextOneReplacesIt() => Spar(game =>
    {
        Monster_Script[] near = [Dummy(-1), Dummy(0, 1).Padded(), Dummy(1)];
        var far = Dummy(3.5f, 4);
        foreach (var frail in new[] { near[0], near[2] })
            frail.SetHealthPoint_Func(1);
        var settings = new SkillData_Abnormal_Summon_Shield { radius = 2.5f, durationTime = 9 };

        var first = Arena.Summon(Hero, settings, Spot(0, 0));
        game.Until(() => near[1].Lost() > 0, 2);
        Assert.Equal([false, true, false], near.Select(monster => monster.IsAlive));
        Assert.Equal((Hero, 0), (near[1].Target(), far.Lost()));

        var second = Arena.Summon(Hero, settings, Spot(0, 0));
        Assert.False(first.IsAlive_Func());
        game.Wait(1);
        Assert.Equal([second], Units);

        Hero.SetOrder_FieldMoveEvent_Func(Spot(0, 3));
        Assert.False(second.IsAlive_Func());
    });

    [Fact]
    public void ACursedMonsterRisesAsASnowManThatFightsForTheCaster() => Spar(game =>
    {
        var (cursed, removed, target) = (Dummy(0).Padded(), Dummy(0, 3).Padded(), Dummy(3).Padded());
        foreach (var victim in new[] { cursed, removed })
            Projectile_Script.Activate_Func(
                ProjectileType.SnowBall_Abnormal_1, Projectile_Script.ActiveData.ActiveData_Func(Hero, 1, Spot(-1, 2)), victim);
        game.Wait(1);

        cursed.OnDeath_Func(null);
        removed.OnDeath_Immediately_Func();
        Hero.AddTarget_Func(target, true);

        Assert.Equal(Spot(0, 0), Assert.Single(Units).SummonPos);
        game.Until(() => target.Lost() > 0, 5);
    });

    [Fact]
    public void ASpiritLeavesEvenWhenItsSummonerIsGoneFirst() => Spar(game =>
    {
        var summoner = Dummy(1);
        Arena.Summon(summoner, new SkillData_Abnormal_Summon_FireSpirit(), Spot(1, 1));
        game.Wait(1);

        Units[0].Finished_Func();
        summoner.OnDeath_Immediately_Func();

        game.Until(() => Units.Count == 0, 2);
    });

    [Fact]
    public void TheCleanUpTakesLivingAndDyingSummonsAtOnce() => Spar(game =>
    {
        Dummy(1);
        var dying = Arena.Summon(Hero, new SkillData_Abnormal_Summon_EliteScareCrow { stunRange = 9 }, Spot(0, 0));
        Arena.Summon(Hero, new SkillData_Abnormal_Summon_SnowMan(), Spot(1, 1));
        game.Wait(1);
        dying.Finished_Func();

        Abnormal_Script.DeactivateAll_Func();

        Assert.Empty(Abnormal_Script.AbnormalClassList);
        Assert.DoesNotContain(Scenes.Roots.SelectMany(root => root.GetAllBelow<Abnormal_Script>()), status => status.Node.Shown);
    });
}
