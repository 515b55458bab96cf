/*
 * Plays staged fights to check how statuses such as stuns, poisons, shields and heals start,
 * overlap and end. A test hands Spar, SparInRoundNumbers or SparInTwos a script, which puts
 * statuses on the hero or on dummies, moves the game clock with Wait, Step or Until, and compares
 * health, targets, poses or icons with worked numbers. Statuses come from the game's own Activate
 * calls and skill data, or from Finish, Apply and Poison at the bottom, which fill pooled objects
 * by hand before activating them. The lists of running statuses and effects are static, and many
 * assertions build on what earlier steps left behind, so the order inside a script matters.
 */
using static Driftward.Game.Abnormal_Script;
using static Driftward.Tests.Drafts;
using static Driftward.Tests.Sparring;
using AttackType = Driftward.Game.SkillData_BeginCondition_OnAttack.AttackType;
using Guard = Driftward.Game.Abnormal_Function_DamageEventControl_Script.DamageEventControlType;
using StatData = Driftward.Game.Abnormal_Function_StatChanger_Script.StatData;

namespace Driftward.Tests;

public sealed class StatusTests
{
    [Fact]
    public void AnIdenticalStateRefreshesTheTimerWithoutEverShorteningIt() => Spar(game =>
    {
        (float Second, float Lasts)[] cases = [(0, 5), (3, 3), (1, 2), (8, 8)];
        // At the second call the first stun has 2 of its 5 seconds left. A new 3 or 8 is longer
        // and takes over, a 1 is shorter and leaves the 2 standing, and a 0 starts the full 5
        // again.
        foreach (var (second, lasts) in cases)
        {
            var victim = Dummy(1);
            var stun = Activate_Stun_Func(victim, 5)!;
            game.Wait(3);

            // Null means that no second status was made; the running one took the new time.
            Assert.Null(Activate_Stun_Func(victim, second));

            // The effect list is shared by all characters, so a single stun effect also shows that
            // the victim of the previous round has lost its own.
            Assert.Single(Effect_Script.EffectClassList, effect => effect.EffectType == EffectType.Abnormal_Stun);
            // The two waits bracket the end: still running .1 before it, over .1 after it.
            game.Wait(lasts - .1);
            Assert.True(stun.IsRunning);
            game.Wait(.2);
            Assert.False(victim.IsAbnormalFunctionState_Func(AbnormalFunctionType.Unmovable));
        }
    });

    [Fact]
    public void EachHindranceTakesAwayItsOwnPowersForItsTime() => SparInRoundNumbers(game =>
    {
        (Func<Character_Script, float, Abnormal_Script?> Inflict, bool Walks, bool Attacks, bool IsTarget)[] cases =
        [
            (Activate_Stun_Func, false, false, true), (Activate_Frozen_Func, false, false, true),
            (Activate_Unattackable_Func, true, false, true), (Activate_Untargetable_Func, true, true, false),
        ];
        // The status lasts 1 second, so .9 looks at it while it holds and the further .15 looks
        // just after it has gone.
        Assert.All(cases, each =>
        {
            var monster = Arena.Spawn(3, 0);
            Hero.AddTarget_Func(monster, true);
            // The monster needs a target of its own, or it would have no reason to leave its spot
            // and the walking check would prove nothing.
            monster.AddTarget_Func(Hero);
            each.Inflict(monster, 1);
            game.Wait(.9);
            Assert.Equal((each.Walks, each.IsTarget), (monster.GetPos_Func() != Spot(3, 0), Hero.Target() == monster));
            // TryAttack_Func really starts an attack when it may, which is why a monster that
            // succeeded here is not asked again after the status ends.
            Assert.Equal(each.Attacks, monster.attackClass.TryAttack_Func(Hero));

            game.Wait(.15);
            Assert.True(monster.CanWalk && Hero.targetClass.CheckTargetable_Func(monster));
            Assert.True(each.Attacks || monster.attackClass.TryAttack_Func(Hero));
            // Takes the monster off the field at once, so that the next one is the hero's sole
            // candidate as a target.
            monster.OnDeath_Immediately_Func();
        });
    });

    [Fact]
    public void AStatusThatADeadTargetRefusesGoesBackToItsPoolWithItsTimer() => Spar(game =>
    {
        var corpse = Dummy(1);
        corpse.OnDeath_Func(null);
        static int Built() => Scenes.Roots.Sum(root => root.GetAllBelow<IPooler>().Count());
        // The first refusal may still build a status and its timer for the pools, so the count is
        // taken after it. From then on the same objects have to go round.
        Assert.Null(Activate_Frozen_Func(corpse, 5));
        var built = Built();

        // If a refused status or its timer were not handed back, these twenty calls would have to
        // build new ones and the count would grow.
        for (var i = 0; i < 20; i++)
            Activate_Frozen_Func(corpse, 5);

        Assert.Equal(built, Built());
        Assert.DoesNotContain(AbnormalClassList, status => status.abnormalType == AbnormalType.Frozen);
    });

    [Fact]
    public void EachFinishConditionEndsItsStatusAtItsOwnEvent() => Spar([HeroType.Red, HeroType.Nana], game =>
    {
        // Two cases lean on order. The follow case sets followed while its condition is being
        // built, so its ending action may only run afterwards. The last case kills the second
        // hero, which cannot be done twice. Hit lands a blow without beginning an attack: it
        // leaves the AttackBegin condition alone, but counts as one of the two that AttackSuccess
        // waits for.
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
                FinishCondition.OnAttack, swings => swings.SetData_OnAttack_Func(AttackType.AttackBegin, 1)),
                Hit, () => game.Until(() => Hero.attackClass.TryAttack_Func(monster))),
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
            // The condition is built here and not in the table, because a pooled condition belongs
            // to one status and some of them take their data from the fight as it stands.
            var status = Apply(AbnormalType.BeHard_Prepare, Hero, condition());
            notYet();
            Assert.True(status.IsRunning);
            ends();
            Assert.False(status.IsRunning);
        }

        // The third case left the hero at .4 of full health, below the .5 that its condition asks
        // for. A status whose condition is already met ends during its own activation, and must
        // neither stay visible nor remain in the list.
        var stillborn = Apply(AbnormalType.Stun, Hero, cases[2].Condition());
        Assert.False(stillborn.Node.Shown);
        Assert.DoesNotContain(stillborn, AbnormalClassList);
    });

    [Fact]
    public void AnIconOrATintGoesWithTheLastStatusThatShowsItEvenUnderAnIconlessBuff() => Spar(game =>
    {
        var (buff, monster) = (new StatData(CharStatType.Damage, .1f), Dummy(1));
        // This buff outlasts the whole test without an icon. It must not keep the icon of its
        // shorter twins alive.
        Activate_StatChange_Func(Hero, 99, isActivateIcon: false, isActivateTxt: false, buff);
        // Two buffs and two poisons overlap, ending after 1 and 3 seconds. The poison deals
        // nothing, as just its tint is wanted.
        foreach (var seconds in (float[])[1, 3])
        {
            Activate_StatChange_Func(Hero, seconds, buff);
            Poison(monster, total: 0, seconds);
        }

        Hero.Change(CharStatType.Damage, -.1f, seconds: 1);
        // The buffs share one icon and the opposite change to the same stat gets its own, which
        // makes 2.
        Assert.Equal(2, UI_Abnormal_Manager.Instance.Node.GetAllBelow<UI_AbnormalElem_Script>().Count(icon => icon.IsActive));
        foreach (var isShown in (bool[])[true, false])
        {
            // After 2 seconds the longer buff and poison still hold icon and tint; after 4 they
            // are gone, though the iconless buff runs on.
            game.Wait(2);
            Assert.Equal(isShown, UI_Abnormal_Manager.Instance.IsElemActivate_Func(Hero));
            Assert.Equal(isShown, monster.GetAnimationState_Func().Color != Color.White);
        }
    });

    [Fact]
    public void AFrozenFigureStaysStillAfterAHeavyHitAndThawsAfterwards() => Spar(game =>
    {
        var victim = Dummy(1).Padded();
        var figure = victim.GetAnimationState_Func();
        Activate_Frozen_Func(victim, 2);
        victim.OnDamaged_Func(victim.HealthPointMax / 2, Hero);
        // A second pause is laid over the frozen one and ended at once. It was added last, hence
        // the index from the end. Ending it must not set the figure moving while the ice still
        // holds.
        victim.Give<Abnormal_Function_PauseAnimation_Script>(_ => { });
        AbnormalClassList[^1].Finished_Func();
        // The pose is the clip together with the place reached in it, so either a flinch or a clip
        // that runs on would show up.
        var pose = (figure.Current, figure.Position);

        // The freeze lasts 2 seconds: 1.9 is still inside it, and the further .3 leads past it.
        game.Wait(1.9);
        Assert.Equal(pose, (figure.Current, figure.Position));

        game.Wait(.3);
        Assert.NotEqual(pose, (figure.Current, figure.Position));
    });

    [Fact]
    public void PoisonsTickAsOneNumberOnTheFirstOnesBeatAndStopWithTheLast() => SparInRoundNumbers(game =>
    {
        Pinning.Pin((GameDataKeys.Define_POISON_INTERVAL, .5f));
        // Poison is of grass, which deals a quarter more to ice.
        var (victim, start) = (Dummy(1, type: MonsterType.Slime_Blue).Padded(), Time.Game);
        var ticks = new List<(double, int)>();
        victim.Subscribe_OnDamagedValue_Func(amount => ticks.Add((Math.Round(Time.Game - start, 1), amount)));

        // A tick deals total * interval / duration, then a quarter more: 100 * .5 / 1.25 = 40,
        // which becomes 50, and 30 * .5 / .75 = 20, which becomes 25.
        Poison(victim, total: 100, seconds: 1.25f);
        game.Wait(.9);
        Poison(victim, total: 30, seconds: .75f);
        game.Wait(2.3);
        Poison(victim, total: 12, seconds: .75f);
        game.Wait(2);

        // The second poison starts at .9 but joins the beat of the first, so 50 + 25 land together
        // at 1. At 1.5 the first has run out and 25 remain. The third starts at 3.2, when no
        // poison is left, and so sets a new beat: 12 * .5 / .75 = 8, which becomes 10, at 3.7.
        Assert.Equal([(.5, 50), (1, 75), (1.5, 25), (3.7, 10)], ticks);
    });

    [Fact]
    public void PoisonOnAThornyHeroBehindAMirrorShieldHurtsNobodyElse() => SparInRoundNumbers(game =>
    {
        var monster = Dummy(3).Padded();
        var armor = new SkillData_Function_Abnormal_PoisonArmor { poisonData = new(1, 1, 2), finishConditionClass = Forever() };
        armor.Init_Func();
        armor.Activate_Func(Hero, Hero);
        Arena.Summon(Hero, new SkillData_Abnormal_Summon_EliteShield { radius = 0, defRate = .25f, reflectDmgPer = .5f }, Spot(-2, -1));

        Poison(Hero, total: 400, seconds: 2);
        game.Wait(2.5);
        // The shield keeps a quarter of the 400 off the hero. The monster's 0 shows that poison
        // ticks set off neither the mirror nor the thorns.
        Assert.Equal((300, 0), (Hero.Lost(), monster.Lost()));

        // Half of the blow and the quarter that the shield took come back, as fire.
        Hero.OnDamaged_Func(160, monster);
        // The hero's loss is a running total: 300 + 160 * .75 = 420. The monster gets 80 + 40 =
        // 120, raised by a quarter to 150.
        Assert.Equal((420, 150), (Hero.Lost(), monster.Lost()));
        // What follows is the armor's own poison, counted apart from the reflected blow.
        Assert.Equal(200, monster.LossBy(() => game.Wait(3)));
    });

    [Fact]
    public void BloodGoesByTheHitAndNeitherABlockedHitNorAPoisonWithoutADurationCounts() => Spar(game =>
    {
        Hero.Give<Abnormal_Function_BloodSucking>(thirst => thirst.SetData_Func(5, probability: 1));
        Hero.SetHealthPoint_Func(50);

        // Neither the hit with a damage below zero nor the poison with no duration may heal or
        // hurt, so health has to be exactly 50 after the wait.
        Hero.NormalHitTheTarget_Func(Dummy(1), dmg: -1);
        Poison(Hero, total: 400, seconds: 0);
        game.Wait(3);

        Assert.Equal(50, Hero.HealthPoint);
        Hero.NormalHitTheTarget_Func(Dummy(1), dmg: 7);
        // Five times the damage of 7 comes back: 50 + 35 = 85.
        Assert.Equal(85, Hero.HealthPoint);
    });

    [Fact]
    public void HealingOverTimeBeginsAtOnceAndGoesByThePresentMaximum() => SparInRoundNumbers(game =>
    {
        // Doubles the maximum, which the second half relies on: a heal by .125 gives 250, an
        // eighth of 2000.
        Hero.Change(CharStatType.HpMax, 1);
        Hero.SetHealthPoint_Func(1);
        Activate_ContinueHeal_Func(Hero, durationTime: 5, interval: 2, healValue: 50);
        Assert.Equal(51, Hero.HealthPoint);
        game.Wait(9);
        // Heals of 50 fall at 0, 2 and 4 seconds, so 1 grows to 151. The next would be due at 6,
        // after the 5 seconds are over.
        Assert.Equal(151, Hero.HealthPoint);

        new SkillData_Function_Abnormal_BeHard_Active { healInterval = 2, healPer = .125f, finishConditionClass = Draft().Seconds(4) }
            .Activate_Func(Hero, Hero);
        Assert.Equal(401, Hero.HealthPoint);
        game.Wait(9);
        // 151 + 250 at once, then 250 more at 2 seconds. The status ends at 4, before the beat due
        // at that moment could heal again.
        Assert.Equal(651, Hero.HealthPoint);
    });

    [Fact]
    public void ShieldsPoolKeepTheirFractionWhenOneExpiresAndBreakTogether() => Spar(game =>
    {
        Abnormal_Script Shield(int value) =>
            Apply(AbnormalType.Common_ProtectShield, Hero, null,
                status => status.GetFunctionClass_Func<Abnormal_Function_ProtectShield>().SetData_Func(value));
        // Gives the damage that gets past the shields, or -1 when there was no shield to meet it,
        // which a plain 0 could not tell apart.
        int Through(int damage) => ProtectShieldManager.TryOnDamaged_Func(Hero, damage, out var left) ? left : -1;
        var (large, small) = (Shield(100), Shield(50));

        // 150 - 60 leaves 90, or .6 of the pool. When the small shield ends, the large one keeps
        // that fraction, 60 of 100, and the late one raises it to 70, so 5 of the next 75 get
        // through.
        Assert.Equal(0, Through(60));
        Assert.Equal((true, .6f), (ProtectShieldManager.TryGetRemainPer_Func(Hero, out var remainPer), remainPer));
        small.Finished_Func();
        var late = Shield(10);

        Assert.Equal(5, Through(75));
        Assert.False(large.IsRunning || late.IsRunning);
        Assert.Equal(-1, Through(1));

        // A shield that ended unused must leave nothing for the next one, which therefore breaks
        // after exactly 19 + 1.
        Shield(500).Finished_Func();
        var next = Shield(20);
        Assert.Equal((0, true), (Through(19), next.IsRunning));
        Assert.Equal((0, false), (Through(1), next.IsRunning));
    });

    [Fact]
    public void TwoWhoShareEachOthersDamageComeToAnEnd() => Spar(game =>
    {
        var (one, other) = (Dummy(1).Padded(), Dummy(3).Padded());
        one.Give<Abnormal_Function_DamageShare_Script>(share => share.SetData_Func(other, .5f));
        other.Give<Abnormal_Function_DamageShare_Script>(share => share.SetData_Func(one, .5f));

        one.OnDamaged_Func(64, null);

        // Halves go back and forth: 32 + 8 + 2 + 1 stay with the one, and 16 + 4 + 1 with the other.
        Assert.Equal((43, 21), (one.Lost(), other.Lost()));

        // A dead partner takes no share, so the whole 64 stay with the survivor.
        other.OnDeath_Func(null);
        Assert.Equal(64, one.LossBy(() => one.OnDamaged_Func(64, null)));
    });

    [Fact]
    public void EachSacrificeReplacesTheLastAndRestoresOnlyWhatItCostItself() => SparInTwos(game =>
    {
        var s = Draft();
        // The hero takes over a quarter of what the mate suffers, 100 of 400, at a resistance of
        // .2.
        var sacrifice = Bind(s.On(s.Self(), [s.Part(new SkillData_Function_Abnormal_Sacrifice_Caller
        {
            sharePer = .25f, dmgResistPer = .2f, dmgRestorePer = .75f, finishConditionClass = s.Seconds(2),
        })]));
        Mate.Padded();
        for (var cast = 0; cast < 12; cast++)
        {
            // Of the 100 that she takes over she loses 80, and gets 60 back when the next cast ends this one.
            sacrifice.Fire();
            // The tuple is read from left to right: the hero's loss is taken before the mate is
            // struck, so it holds 20 for each finished cast. If casts added up, the mate would
            // lose less than 300.
            Assert.Equal((20 * cast, 300), (Hero.Lost(), Mate.LossBy(() => Mate.OnDamaged_Func(400, null))));
        }

        // The twelfth cast runs out by itself and pays its 60 back too: 12 * 20 = 240. With no
        // status left the mate bears the full 400.
        game.Wait(2.1);
        Assert.Equal((400, 240), (Mate.LossBy(() => Mate.OnDamaged_Func(400, null)), Hero.Lost()));
    });

    [Fact]
    public void ASpecialAttackKeepsItsHeroFromFlinchingAndFansItsShotsOut() => Spar(game =>
    {
        var s = Draft();
        Bind(s.On(s.Self(), [s.Part(new SkillData_Function_Abnormal_ChangeAtkAni { finishConditionClass = s.Seconds(1) })])).Fire();
        var fan = Hero.GetAbnormalFunction_Func<Abnormal_Function_DisperseProjectile_Script>(AbnormalFunctionType.DisperseProjectile)!;
        // Asking twice has to give two angles, otherwise consecutive shots would fly along the
        // same line.
        Assert.NotEqual(fan.GetDisperseData_Func().angle, fan.GetDisperseData_Func().angle);

        Assert.Equal(1, game.SecondsUntil(() => !Hero.IsDmgEvtCtrl_Func(Guard.Unflinch)), .05);
    });

    [Fact]
    public void LosingTargetsClearsThem() => Spar(game =>
    {
        Hero.AddTarget_Func(Dummy(1), true);
        // The targets go during activation, as no game time passes before the check.
        Hero.Give<Abnormal_Function_LostTarget_Script>(_ => { });
        Assert.Null(Hero.Target());
    });

    [Fact]
    public void ARemovedCharacterTakesItsLoopingVisualsAlong() => Spar(game =>
    {
        var victim = Dummy(1);
        Activate_Stun_Func(victim, 9);
        // The stun had 9 seconds to go and nothing is waited for, so its looping effect has to be
        // removed by the death itself.
        victim.OnDeath_Immediately_Func();
        Assert.Empty(Effect_Script.EffectClassList.OfType<Effect_WaitCall_Script>());
    });

    /// <summary>
    /// Plays the clip that the AniDone condition watches for and leaves it a second to finish.
    /// </summary>
    private static void Flinch(GameDriver game)
    {
        Hero.PlayAni_Func(AnimationType.Damaged, false, 1);
        game.Wait(1);
    }

    private static SkillData_Funcition_Abnormal_FinishCondition_Infinite Forever() => new();

    /// <summary>
    /// The duration goes in twice: the timer ends the status, while the dealing function needs it
    /// to work out the damage of a tick from the total.
    /// </summary>
    private static void Poison(Character_Script victim, int total, float seconds) => Apply(
        AbnormalType.Poison, victim,
        Finish<Abnormal_FinishCondition_Timer_Script>(FinishCondition.Timer, timer => timer.SetData_Timer_Func(seconds)),
        status => status.GetFunctionClass_Func<Abnormal_Function_ContinuousDeal_Script>().SetData_Func(total, seconds));

    /// <summary>
    /// The kind picks the pool and T the class taken from it, so callers must keep the two in step.
    /// The data goes in before the condition is handed to a status.
    /// </summary>
    private static T Finish<T>(FinishCondition kind, Action<T>? fill = null) where T : Abnormal_FinishCondition_Script
    {
        var condition = PoolingSystem_Manager.Instance.Spawn_Func<T>(PoolingSystem_Manager.GetPoolingType_Func(kind))!;
        fill?.Invoke(condition);
        return condition;
    }

    /// <summary>
    /// Fill runs before activation, which may already use the data or even end the status. The
    /// status is returned in that case too, so callers can inspect it. A null condition leaves the
    /// ending to the status itself or to the caller.
    /// </summary>
    private static Abnormal_Script Apply(
        AbnormalType type, Character_Script target, Abnormal_FinishCondition_Script? condition, Action<Abnormal_Script>? fill = null)
    {
        var status = PoolingSystem_Manager.Instance.Spawn_Func<Abnormal_Script>(PoolingSystem_Manager.GetPoolingType_Func(type))!;
        fill?.Invoke(status);
        status.Activate_Func(target, condition);
        return status;
    }
}
