using static Driftward.Tests.Sparring;

namespace Driftward.Tests;

public sealed class DamageTests
{
    private const DamagePrintType Plain = DamagePrintType.NormalHit;

    [Fact]
    public void AHitIsSharedThenStrengthenedByItsElementThenResistedThenShielded() => Spar(game =>
    {
        var (victim, friend) = (Dummy(1).Padded(), Dummy(3).Padded());
        victim.Give<Abnormal_Function_DamageShare_Script>(share => share.SetData_Func(friend, .5f));
        victim.Give<Abnormal_Function_DamageResist>(resist => resist.SetData_Func(.5f));
        victim.Give<Abnormal_Function_ProtectShield>(shield => shield.SetData_Func(100));
        var seen = new List<int>();
        victim.Subscribe_OnDamagedValue_Func(seen.Add);

        victim.OnDamaged_Func(100, null, out var absorbed, Plain);
        victim.OnDamaged_Func(1600, null, ElementalType.Fire, out var realDmg, Plain);

        Assert.Equal(-1, absorbed);
        Assert.Equal((int)(800 * Battle.SuperiorityDmg) / 2 - 75, realDmg);
        Assert.Equal([realDmg], seen);
        Assert.Equal((realDmg, 850), (victim.Lost(), friend.Lost()));
    });

    [Fact]
    public void OnlyAHeavyHitFlinchesAndPushesAndABlockedOneStillDrawsAttention() => Spar(game =>
    {
        var (light, heavy, guarded) = (Dummy(0).Padded(), Dummy(0).Padded(), Dummy(0).Padded());
        Abnormal_Script.Activate_DmgEvtCtrl_Func(guarded, 9, new(isUnbeatable: true));
        var threshold = (int)(light.HealthPointMax * Battle.damageInteractionMinValue);

        light.OnDamaged_Func(threshold - 1, Hero);
        heavy.OnDamaged_Func(threshold + 1, Hero);
        guarded.OnDamaged_Func(threshold + 1, Hero);

        Assert.Equal((AnimationType.Damaged, Spot(Battle.knockBackValue, 0)), (heavy.GetCurrentAniState_Func(), heavy.GetPos_Func()));
        Assert.All([light, guarded], unmoved =>
            Assert.Equal((AnimationType.Idle, Spot(0, 0)), (unmoved.GetCurrentAniState_Func(), unmoved.GetPos_Func())));
        Assert.Equal((0, Hero), (guarded.Lost(), guarded.Target()));
    });

    [Fact]
    public void ReflectionNeedsAnAttackerAndTheObserversHealCanSaveALife() => Spar(game =>
    {
        var attacker = Dummy(1).Padded();
        Hero.Padded().Give<Abnormal_Function_ReflectDmg_Script>(mirror => mirror.SetData_Func(.5f));
        Hero.OnDamaged_Func(40, ElementalType.None, DamagePrintType.Poison);
        Assert.Equal(40, Hero.Lost());
        Hero.OnDamaged_Func(40, attacker);
        Assert.True(attacker.Lost() >= 20);

        Hero.SetHealthPoint_Func(50);
        Hero.Subscribe_OnDamagedValue_Func(_ => Hero.OnHeal_Func(30, isCritical: false));
        Hero.OnDamaged_Func(60, null);
        Assert.Equal((true, 20), (Hero.IsAlive, Hero.HealthPoint));
    });

    [Fact]
    public void AVictimThatItsOwnReflectionGetsKilledDiesOnce() => Spar(game =>
    {
        var (victim, attacker, deaths) = (Dummy(1), Dummy(3).Padded(), 0);
        victim.Give<Abnormal_Function_ReflectDmg_Script>(mirror => mirror.SetData_Func(.01f));
        attacker.Subscribe_OnDamagedAttacker_Func(_ => victim.OnDeath_Func(attacker));
        victim.Subscribe_Death_Func(_ => deaths++);

        victim.OnDamaged_Func(victim.HealthPoint / 2, attacker, out var realDmg, Plain);

        Assert.Equal((1, -1), (deaths, realDmg));
    });

    [Fact]
    public void TheDeadAreNeitherHealedNorHitNorKeptFromTheirPool() => Spar(game =>
    {
        var victim = Dummy(1).Padded();
        var (deaths, overkill) = (0, victim.HealthPoint * 2);
        victim.Subscribe_Death_Func(_ => deaths++);
        victim.Change(CharStatType.DefencePoint, -9);

        victim.OnDamaged_Func(overkill, null, out var realDmg, Plain);
        victim.OnHeal_Func(50, isCritical: false);
        victim.OnDamaged_Func(5, Hero, out var second, Plain);
        victim.PlayAni_Func(AnimationType.Idle, isLoop: true);

        Assert.Equal((overkill, -1, 0, 1), (realDmg, second, victim.HealthPoint, deaths));
        game.Until(() => !Character_Script.CharClassList.Contains(victim), 2);
        victim.OnDeath_Immediately_Func();
        Assert.NotSame(Dummy(1), Dummy(2));
    });

    [Fact]
    public void StatChangersAddUpAndNeverKillOrStallACharacter() => Spar(game =>
    {
        var (damage, crit, interval, maximum) = (Hero.Damage, Hero.CritPer, Hero.AttackInterval, Hero.HealthPointMax);
        Hero.Change(CharStatType.Damage, .5f, 1);
        Hero.Change(CharStatType.Damage, -.25f, 1);
        Hero.Change(CharStatType.CritPer, .25f, 1);
        Hero.Change(CharStatType.AttackInterval, -.5f, 1);
        Hero.Change(CharStatType.AttackInterval, -.5f, 1);
        Hero.Change(CharStatType.MoveSpeed, 1, 1);
        Hero.Change(CharStatType.HpMax, 1, 1);

        Assert.Equal(((int)(damage * 1.25f), 2 * maximum), (Hero.Damage, Hero.HealthPoint));
        Assert.Equal(crit + .25f, Hero.CritPer, 4);
        Assert.InRange(Hero.AttackInterval, 2 * interval, 100 * interval);
        Assert.Equal(Hero.MoveSpeed, Hero.navAgent.maxSpeed);

        Hero.SetHealthPoint_Func(10);
        game.Wait(1.2);
        Assert.Equal((damage, interval, 1, maximum), (Hero.Damage, Hero.AttackInterval, Hero.HealthPoint, Hero.HealthPointMax));
    });

    [Fact]
    public void AHerosHitCallsIdleNeighboursButPoisonCallsNobody() => Spar(game =>
    {
        var (victim, neighbour, busy) = (Dummy(-1).Padded(), Dummy(0), Dummy(0, 1));
        var distant = Dummy(victim.BattleSupportRange + .3f);
        busy.AddTarget_Func(distant);

        victim.OnDamaged_Func(5, ElementalType.None, DamagePrintType.Poison);
        Assert.Null(neighbour.Target());
        victim.OnDamaged_Func(5, Hero, out _, Plain);

        Assert.Equal([Hero, Hero, distant, null], new[] { victim, neighbour, busy, distant }.Select(monster => monster.Target()));
    });

    [Fact]
    public void AnyHitInterruptsADelivery() => GameDriver.Play(Voyage.At(1, 1), game =>
    {
        var (bag, submit, _) = Hero.GetHeroBehaviorGroup_Func();
        bag.SetValue_Func(isGold: true, 25);
        bag.SetValue_Func(isGold: false, 3);
        Assert.True(submit.IsSubmitable_Func());
        Hero.behaviorTree.Enabled = false;
        submit.SubmitStart_Func();
        submit.OnSubmit_Func();

        Hero.OnDamaged_Func(5, null, out _, Plain);
        game.Wait(2);

        Assert.Equal((false, 2), (submit.IsSubmitState, bag.GetHaveValue_Func(isGold: false)));
    });
}
