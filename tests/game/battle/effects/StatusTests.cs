using static Driftward.Game.Abnormal_Script;
using static Driftward.Tests.Sparring;
using AttackType = Driftward.Game.SkillData_BeginCondition_OnAttack.AttackType;
using StatData = Driftward.Game.Abnormal_Function_StatChanger_Script.StatData;

namespace Driftward.Tests;

public sealed class StatusTests
{
    [Fact]
    public void AnIdenticalStateRefreshesTheTimerWithoutEverShorteningIt() => Spar(game =>
    {
        (float Second, float Lasts)[] cases = [(0, 5), (3, 3), (1, 2), (8, 8)];
        foreach (var (second, lasts) in cases)
        {
            var victim = Dummy(1);
            var stun = Activate_Stun_Func(victim, 5)!;
            game.Wait(3);

            Assert.Null(Activate_Stun_Func(victim, second));

            Assert.Single(Effect_Script.EffectClassList, effect => effect.EffectType == EffectType.Abnormal_Stun);
            game.Wait(lasts - .1);
            Assert.True(stun.IsRunning);
            game.Wait(.2);
            Assert.False(victim.IsAbnormalFunctionState_Func(AbnormalFunctionType.Unmovable));
        }
    });

    [Fact]
    public void AStatusThatADeadTargetRefusesGoesBackToItsPoolWithItsTimer() => Spar(game =>
    {
        var corpse = Dummy(1);
        corpse.OnDeath_Func(null);
        static int Built() => Scenes.Roots.Sum(root => root.GetAllBelow<IPooler>().Count());
        Assert.Null(Activate_Frozen_Func(corpse, 5));
        var built = Built();

        for (var i = 0; i < 20; i++)
            Activate_Frozen_Func(corpse, 5);

        Assert.Equal(built, Built());
        Assert.DoesNotContain(AbnormalClassList, status => status.abnormalType == AbnormalType.Frozen);
    });

    [Fact]
    public void EachFinishConditionEndsItsStatusAtItsOwnEvent() => Spar([HeroType.Red, HeroType.Nana], game =>
    {
        var monster = Dummy(1).Padded();
        Hero.Padded();
        Abnormal_Script followed = null!;
        void Hit() => Hero.NormalHitTheTarget_Func(monster, 1);
        (Func<Abnormal_FinishCondition_Script> Condition, Action NotYet, Action Ends)[] cases =
        [
            (() => Finish<Abnormal_FinishCondition_OnDamaged_Script>(FinishCondition.OnDamaged),
                () => Hero.OnHeal_Func(1, false), () => Hero.OnDamaged_Func(50, monster)),
            (() => Finish<Abnormal_FinishCondition_HpChanged>(FinishCondition.HpChanged),
                () => game.Step(), () => Hero.OnHeal_Func(1, false)),
            (() => Finish<Abnormal_FinishCondition_HpCondition_Script>(
                FinishCondition.HpCondition, hp => hp.SetData_HpCondition_Func(CompareType.Under, .5f)),
                () => Arena.SetHealth(Hero, .6f), () => Arena.SetHealth(Hero, .4f)),
            (() => Finish<Abnormal_FinishCondition_OnAttack>(
                FinishCondition.OnAttack, hits => hits.SetData_OnAttack_Func(AttackType.AttackSuccess, 2)),
                Hit, Hit),
            (() => Finish<Abnormal_FinishCondition_FollowOtherAbnormal>(
                FinishCondition.FollowAbnormal, follow => follow.SetData_FollowAbnormal_Func(followed = Activate_Stun_Func(monster, 9)!)),
                () => game.Step(), () => followed.Finished_Func()),
            (() => Finish<Abnormal_FinishCondition_AniDone_Script>(
                FinishCondition.AttackDone, clip => clip.SetData_Func(AnimationType.Damaged)),
                () => game.Wait(3), () => Flinch(game)),
            (() => Finish<Abnormal_FinishCondition_HeroNumChanged_Script>(FinishCondition.HeroNumChanged),
                () => game.Step(), () => Voyage.Heroes[1].OnDeath_Func(null)),
        ];
        foreach (var (condition, notYet, ends) in cases)
        {
            var status = Apply(AbnormalType.Common_NonAttackable, Hero, condition());
            notYet();
            Assert.True(status.IsRunning);
            ends();
            Assert.False(status.IsRunning);
        }

        var stillborn = Apply(AbnormalType.Stun, Hero, cases[2].Condition());
        Assert.False(stillborn.Node.Shown);
        Assert.DoesNotContain(stillborn, AbnormalClassList);
    });

    [Fact]
    public void AnIconGoesWithTheLastStatusThatShowsItEvenUnderAnIconlessBuff() => Spar(game =>
    {
        var buff = new StatData(CharStatType.Damage, .1f);
        Activate_StatChange_Func(Hero, 99, isActivateIcon: false, isActivateTxt: false, buff);
        Activate_StatChange_Func(Hero, 1, buff);
        Activate_StatChange_Func(Hero, 3, buff);

        game.Wait(2);
        Assert.True(UI_Abnormal_Manager.Instance.IsElemActivate_Func(Hero));
        game.Wait(2);
        Assert.False(UI_Abnormal_Manager.Instance.IsElemActivate_Func(Hero));
    });

    [Fact]
    public void AFrozenFigureStaysStillAfterAHeavyHitAndThawsAfterwards() => Spar(game =>
    {
        var victim = Dummy(1).Padded();
        var figure = victim.GetAnimationState_Func();
        Activate_Frozen_Func(victim, 2);
        victim.OnDamaged_Func(victim.HealthPointMax / 2, Hero);
        var pose = (figure.Current, figure.Position);

        game.Wait(1.9);
        Assert.Equal(pose, (figure.Current, figure.Position));

        game.Wait(.3);
        Assert.NotEqual(pose, (figure.Current, figure.Position));
    });

    [Fact]
    public void PoisonsTickAsOneNumberOnTheFirstOnesBeatAndStopWithTheLast() => Spar(game =>
    {
        var victim = Dummy(1).Padded();
        var ticks = new List<int>();
        victim.Subscribe_OnDamagedValue_Func(ticks.Add);
        var beat =
            Abnormal_Function_ContinuousDeal_Script.GetDealInterval_Func(Abnormal_Function_ContinuousDeal_Script.ContinuousDealType.Poison);

        Poison(victim, total: 50, seconds: 2.5f * beat);
        game.Wait(1.9 * beat);
        Poison(victim, total: 15, seconds: 1.5f * beat);
        game.Wait(5 * beat);

        Assert.Equal([20, 30, 10], ticks);
    });

    [Fact]
    public void PoisonOnAThornyHeroBehindAMirrorShieldHurtsNobodyElse() => Spar(game =>
    {
        var monster = Dummy(3).Padded();
        var armor = new SkillData_Function_Abnormal_PoisonArmor { poisonData = new(1, 1, 2), finishConditionClass = Forever() };
        armor.Init_Func();
        armor.Activate_Func(Hero.Padded(), Hero);
        Arena.Summon(Hero, new SkillData_Abnormal_Summon_EliteShield { radius = 0, defRate = .5f, reflectDmgPer = 1 }, Spot(-2, -1));

        Poison(Hero, total: 400, seconds: 2);
        game.Wait(2.5);
        Assert.True(Hero.Lost() > 0);
        Assert.Equal(0, monster.Lost());

        Hero.OnDamaged_Func(100, monster);
        Assert.True(monster.Lost() >= 150);
        Assert.True(monster.IsAbnormalState_Func(AbnormalType.Poison));
    });

    [Fact]
    public void ABlockedHitGivesNoBloodAndAPoisonWithoutADurationNoDamage() => Spar(game =>
    {
        Hero.Give<Abnormal_Function_BloodSucking>(thirst => thirst.SetData_Func(5, probability: 1));
        Hero.SetHealthPoint_Func(50);

        Hero.NormalHitTheTarget_Func(Dummy(1), dmg: -1);
        Poison(Hero, total: 400, seconds: 0);
        game.Wait(3);

        Assert.Equal(50, Hero.HealthPoint);
    });

    [Fact]
    public void HealingOverTimeBeginsAtOnce() => Spar(game =>
    {
        Hero.SetHealthPoint_Func(1);
        Activate_ContinueHeal_Func(Hero, durationTime: 5, interval: 2, healValue: 50);
        Assert.Equal(51, Hero.HealthPoint);
        game.Wait(9);
        Assert.Equal(151, Hero.HealthPoint);
    });

    [Fact]
    public void ShieldsPoolKeepTheirFractionWhenOneExpiresAndBreakTogether() => Spar(game =>
    {
        Abnormal_Script Shield(int value) =>
            Apply(AbnormalType.Common_ProtectShield, Hero, null,
                status => status.GetFunctionClass_Func<Abnormal_Function_ProtectShield>().SetData_Func(value));
        int Through(int damage) => ProtectShieldManager.TryOnDamaged_Func(Hero, damage, out var left) ? left : -1;
        var (large, small) = (Shield(100), Shield(50));

        Assert.Equal(0, Through(60));
        small.Finished_Func();
        var late = Shield(10);

        Assert.Equal(5, Through(75));
        Assert.False(large.IsRunning || late.IsRunning);
        Assert.Equal(-1, Through(1));
    });

    [Fact]
    public void TwoWhoShareEachOthersDamageComeToAnEnd() => Spar(game =>
    {
        var (one, other) = (Dummy(1).Padded(), Dummy(3).Padded());
        one.Give<Abnormal_Function_DamageShare_Script>(share => share.SetData_Func(other, .5f));
        other.Give<Abnormal_Function_DamageShare_Script>(share => share.SetData_Func(one, .5f));

        one.OnDamaged_Func(64, null);

        Assert.True(one.Lost() > 0 && other.Lost() > 0);
    });

    [Fact]
    public void LosingTargetsClearsThem() => Spar(game =>
    {
        Hero.AddTarget_Func(Dummy(1), true);
        Hero.Give<Abnormal_Function_LostTarget_Script>(_ => { });
        Assert.Null(Hero.Target());
    });

    [Fact]
    public void ARemovedCharacterTakesItsLoopingVisualsAlong() => Spar(game =>
    {
        var victim = Dummy(1);
        Activate_Stun_Func(victim, 9);
        victim.OnDeath_Immediately_Func();
        Assert.Empty(Effect_Script.EffectClassList.OfType<Effect_WaitCall_Script>());
    });

    private static void Flinch(GameDriver game)
    {
        Hero.PlayAni_Func(AnimationType.Damaged, false, 1);
        game.Wait(1);
    }

    private static SkillData_Funcition_Abnormal_FinishCondition_Infinite Forever() => new();

    private static void Poison(Character_Script victim, int total, float seconds) => Apply(
        AbnormalType.Poison, victim,
        Finish<Abnormal_FinishCondition_Timer_Script>(FinishCondition.Timer, timer => timer.SetData_Timer_Func(seconds)),
        status => status.GetFunctionClass_Func<Abnormal_Function_ContinuousDeal_Script>().SetData_Func(total, seconds));

    private static T Finish<T>(FinishCondition kind, Action<T>? fill = null) where T : Abnormal_FinishCondition_Script
    {
        var condition = PoolingSystem_Manager.Instance.Spawn_Func<T>(PoolingSystem_Manager.GetPoolingType_Func(kind))!;
        fill?.Invoke(condition);
        return condition;
    }

    private static Abnormal_Script Apply(
        AbnormalType type, Character_Script target, Abnormal_FinishCondition_Script? condition, Action<Abnormal_Script>? fill = null)
    {
        var status = PoolingSystem_Manager.Instance.Spawn_Func<Abnormal_Script>(PoolingSystem_Manager.GetPoolingType_Func(type))!;
        fill?.Invoke(status);
        status.Activate_Func(target, condition);
        return status;
    }
}
