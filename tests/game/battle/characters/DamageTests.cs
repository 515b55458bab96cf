/*
 * Follows a hit through OnDamaged_Func: what each protection takes off and in which order, what
 * the victim does about it, and who is told. Dummies are hit directly with chosen amounts, so no
 * swing, chance or interval disturbs the numbers. Expected values come from multiplying step by
 * step and dropping the fraction after each step, so a changed order shows up as a different
 * number. Healing, reflection, death, calls for help and deliveries are tested here too, since a
 * hit starts, reverses or interrupts them.
 */
using static Driftward.Tests.Sparring;
using Guards = Driftward.Game.Abnormal_Function_DamageEventControl_Script.DmgEvtCtrlData;

namespace Driftward.Tests;

public sealed class DamageTests
{
    private const DamagePrintType Plain = DamagePrintType.NormalHit;

    [Fact]
    public void AHitIsSharedThenStrengthenedByItsElementThenArmouredThenResistedThenShielded() => SparInRoundNumbers(game =>
    {
        var (victim, friend) = (Dummy(1), Dummy(3).Padded());
        victim.Give<Abnormal_Function_DamageShare_Script>(share => share.SetData_Func(friend, .5f));
        victim.Give<Abnormal_Function_DamageResist>(resist => resist.SetData_Func(.5f));
        victim.Give<Abnormal_Function_ProtectShield>(shield => shield.SetData_Func(100));
        var seen = new List<int>();
        victim.Subscribe_OnDamagedValue_Func(seen.Add);

        // 100, 50, 37, 18, which leaves 82 of the shield. Then 1600, 800, 1000, 750, 375.
        victim.OnDamaged_Func(100, null, out var absorbed, Plain);
        victim.OnDamaged_Func(1600, null, ElementalType.Fire, out var realDmg, Plain);

        // The shield swallowed the first hit whole, which is reported as -1 and not as 0. Of the
        // second, 375 less the 82 left in the shield makes 293.
        Assert.Equal((-1, 293), (absorbed, realDmg));
        // Observers hear only of damage that reached health, so the swallowed hit is missing.
        Assert.Equal([293], seen);
        // The friend takes its half before element and armour count: 50 + 800 = 850. The victim
        // gains mana for both hits, even the one that the shield took.
        Assert.Equal((293, 850, 2), (victim.Lost(), friend.Lost(), victim.manaClass.CurrentMana));
        // The number shown is the damage before the shield, 375, not the 293 that was lost.
        Assert.Equal((Plain, "375"), LastPrint());

        // The newer share goes first: 1600, 1200, 600. Then 450, 225, 168.
        var newFriend = Dummy(2).Padded();
        victim.Give<Abnormal_Function_DamageShare_Script>(share => share.SetData_Func(newFriend, .25f));
        // Resistances multiply and do not add up: 450 is halved to 225, and a quarter off that
        // leaves 168. The shield is used up by now, so all of it comes off health.
        victim.Give<Abnormal_Function_DamageResist>(resist => resist.SetData_Func(.25f));
        Assert.Equal((168, 400, 850 + 600), (victim.LossBy(() => victim.OnDamaged_Func(1600, null)), newFriend.Lost(), friend.Lost()));
    });

    [Fact]
    public void AHitHasItsAttackersElementUnlessItBringsOneAndArmourNeverAddsToIt() => SparInRoundNumbers(game =>
    {
        // Goes through the overloads with the same 400. With fire, from the hit itself or from
        // Hero, it is 400, 500, 375; with ice or no attacker, 400, 300. Ice named in the hit thus
        // overrides Hero's own element. Small hits show the rounding down: 2 becomes 1.5 and then
        // 1, and 1 becomes 0.
        var slime = Dummy(1);
        Action[] hits =
        [
            () => slime.OnDamaged_Func(400, Hero),
            () => slime.OnDamaged_Func(400, Hero, Plain),
            () => slime.OnDamaged_Func(400, Hero, default(Character_Damaged.DmgEvtCtrlData), Plain),
            () => slime.OnDamaged_Func(400, ElementalType.Fire),
            () => slime.OnDamaged_Func(400, ElementalType.Fire, Plain),
            () => slime.OnDamaged_Func(400, default(Character_Damaged.DmgEvtCtrlData), ElementalType.Fire, Plain),
            () => slime.OnDamaged_Func(400, Hero, ElementalType.Ice, Plain),
            () => slime.OnDamaged_Func(400, null),
            () => slime.OnDamaged_Func(2, null),
            () => slime.OnDamaged_Func(1, null),
        ];
        Assert.Equal([375, 375, 375, 375, 375, 375, 300, 300, 1, 0], hits.Select(hit => slime.LossBy(hit)));
        Assert.Equal(40, Hero.LossBy(() => Hero.OnDamaged_Func(40, slime)));

        // Three times the armour takes half, not three quarters, so its effect grows ever more
        // slowly. The change of -4 then brings it below zero, where it must count as none and not
        // add damage.
        slime.Change(CharStatType.DefencePoint, 2);
        Assert.Equal(200, slime.LossBy(() => slime.OnDamaged_Func(400, null)));
        slime.Change(CharStatType.DefencePoint, -4);
        Assert.Equal(400, slime.LossBy(() => slime.OnDamaged_Func(400, null)));
    });

    [Fact]
    public void OnlyAHeavyHitStopsFlinchesAndPushesAndEachGuardHoldsOffItsOwnPart() => SparInRoundNumbers(game =>
    {
        (int Lost, bool Stops, bool Flinches, float Pushed, bool Turns) Hit(int damage, Guards guards = default, float push = 0)
        {
            // A fresh dummy at the same spot for each case, set walking so that there is a
            // movement to stop, and with health enough to survive the hit.
            var victim = Dummy(0);
            Abnormal_Script.Activate_DmgEvtCtrl_Func(victim, 9, guards);
            victim.SetMoveState_Func(Spot(3, 3));
            victim.SetHealthPoint_Func(9000);
            var lost = victim.LossBy(() => victim.OnDamaged_Func(damage, Hero, ElementalType.None, Plain, push));
            var outcome = (lost, !victim.IsMoveState, victim.GetCurrentAniState_Func() == AnimationType.Damaged,
                victim.GetPos_Func().X - Spot(0, 0).X, victim.Target() == Hero);
            // Clears the spot, so that the next case's dummy does not stand among earlier victims.
            victim.OnDeath_Immediately_Func();
            return outcome;
        }

        Assert.Equal((1875, false, false, 0, true), Hit(2500));
        // One point more than in the case before turns a light hit into a heavy one, although both
        // cost 1875 health. The push of .5 comes with a heavy hit by itself; a push given by the
        // caller replaces it, as the next case shows.
        Assert.Equal((1875, true, true, .5f, true), Hit(2501));
        Assert.Equal((3000, true, true, 2, true), Hit(4000, push: 2));
        Assert.Equal((3000, false, true, .5f, true), Hit(4000, new(isUnstoppable: true)));
        Assert.Equal((3000, true, false, .5f, true), Hit(4000, new(isUnflinch: true)));
        Assert.Equal((3000, true, true, 0, true), Hit(4000, new(isUnpushable: true)));
        Assert.Equal((3000, true, true, .5f, false), Hit(4000, new(isIndifference: true)));
        // The unbeatable loses nothing and is not moved, but still turns on its attacker.
        Assert.Equal((0, false, false, 0, true), Hit(4000, new(isUnbeatable: true)));

        var shielded = Dummy(3, 3);
        shielded.Give<Abnormal_Function_ProtectShield>(shield => shield.SetData_Func(3000));
        // Armour brings 4000 down to 3000, exactly what the shield holds, so even a heavy hit
        // causes no flinch when nothing gets through.
        shielded.OnDamaged_Func(4000, null);
        Assert.Equal((0, AnimationType.Idle), (shielded.Lost(), shielded.GetCurrentAniState_Func()));

        var (loose, firm) = (Dummy(0), Dummy(0));
        Abnormal_Script.Activate_DmgEvtCtrl_Func(firm, 9, new(isUnpushable: true));
        Assert.Equal((true, false), (loose.TryPush_Func(Spot(-1, 0), 99), firm.TryPush_Func(Spot(-1, 0), 99)));
        // A push of 99 would leave the field; the upper bound checks that its edge stops the
        // victim.
        Assert.InRange(loose.GetPos_Func().X, 3, Voyage.Router.GetFieldSizeData_Func().fieldSizeMax.X);
        Assert.Equal(Spot(0, 0), firm.GetPos_Func());
    });

    [Fact]
    public void AHealTakesItsReceiversBonusUpToTheMaximumAndTheLastHitPointIsALife() => SparInRoundNumbers(game =>
    {
        var hero = Hero;
        hero.Change(CharStatType.HealBonus, .5f);
        // Healing power belongs to the one who heals. Raised here on the receiver, it must change
        // nothing.
        hero.Change(CharStatType.HealPower, 3);
        var shown = new List<(int, int)>();
        hero.Subscribe_HpChanged_Func((now, most) => shown.Add((now, most)), isCallback: true);

        hero.OnDamaged_Func(200, null);
        hero.OnHeal_Func(101, isCritical: false);
        // 101 times 1.5 is 151.5, shown and given as 151.
        Assert.Equal((DamagePrintType.Heal, "+151"), LastPrint());
        hero.OnHeal_Func(100, isCritical: true);
        // The print shows the whole 150, though only 49 were missing. The critical flag changes
        // the kind of print and not the amount.
        Assert.Equal((DamagePrintType.CriticalHeal, "+150"), LastPrint());
        hero.OnDamaged_Func(999, null);
        Assert.True(hero.IsAlive);
        hero.OnDamaged_Func(1, null);

        Assert.False(hero.IsAlive);
        // The first pair comes from subscribing, because isCallback asks for an immediate report.
        // The rest are 1000 - 200, + 151, + 150 cut at the maximum, - 999 and - 1.
        Assert.Equal([(1000, 1000), (800, 1000), (951, 1000), (1000, 1000), (1, 1000), (0, 1000)], shown);
    });

    [Fact]
    public void ReflectionNeedsAnAttackerAndTheObserversHealCanSaveALife() => SparInRoundNumbers(game =>
    {
        var attacker = Dummy(1).Padded();
        Hero.Padded().Give<Abnormal_Function_ReflectDmg_Script>(mirror => mirror.SetData_Func(.5f));
        // With no attacker there is nobody to reflect to; the sum checked for the attacker below
        // would show it if there were.
        Hero.OnDamaged_Func(40, ElementalType.None, DamagePrintType.Poison);
        Assert.Equal(40, Hero.Lost());

        // Half of the hit as it came, and a quarter more for the element.
        Hero.Give<Abnormal_Function_DamageResist>(resist => resist.SetData_Func(.5f));
        Hero.OnDamaged_Func(40, attacker);
        // Hero lost 40 + 20, the second hit being halved. The attacker lost half of the full 40,
        // raised by a quarter: 20, 25.
        Assert.Equal((60, 25), (Hero.Lost(), attacker.Lost()));

        Hero.SetHealthPoint_Func(50);
        Hero.Subscribe_OnDamagedValue_Func(_ => Hero.OnHeal_Func(30, isCritical: false));
        Hero.OnDamaged_Func(120, null);
        // Resistance halves 120 to 60, which takes 50 down to -10, and the observer's 30 makes 20.
        // Death must therefore be judged after the observers have run, and health must not be cut
        // off at zero before them.
        Assert.Equal((true, 20), (Hero.IsAlive, Hero.HealthPoint));

        // The unbeatable still reflect, but pass no share on.
        var friend = Dummy(3).Padded();
        Hero.Give<Abnormal_Function_DamageShare_Script>(share => share.SetData_Func(friend, .5f));
        Abnormal_Script.Activate_DmgEvtCtrl_Func(Hero, 9, new(isUnbeatable: true));
        Hero.OnDamaged_Func(40, attacker);
        Assert.Equal((20, 50, 0), (Hero.HealthPoint, attacker.Lost(), friend.Lost()));
    });

    [Fact]
    public void AVictimThatItsOwnReflectionGetsKilledDiesOnce() => Spar(game =>
    {
        var (victim, attacker, deaths) = (Dummy(1), Dummy(3).Padded(), 0);
        victim.Give<Abnormal_Function_ReflectDmg_Script>(mirror => mirror.SetData_Func(.01f));
        // Kills the victim from within the attacker's own damage event, while the victim's hit is
        // still being worked out.
        attacker.Subscribe_OnDamagedAttacker_Func(_ => victim.OnDeath_Func(attacker));
        victim.Subscribe_Death_Func(_ => deaths++);

        // Half of its health would not kill the victim, so the single death comes from the
        // observer. The hit then reports -1, like one that had no effect.
        victim.OnDamaged_Func(victim.HealthPoint / 2, attacker, out var realDmg, Plain);

        Assert.Equal((1, -1), (deaths, realDmg));
    });

    [Fact]
    public void TheDeadAreNeitherHealedNorHitNorKeptFromTheirPool() => Spar(game =>
    {
        var victim = Dummy(1).Padded();
        var (deaths, overkill) = (0, victim.HealthPoint * 2);
        victim.Subscribe_Death_Func(_ => deaths++);
        // Removes the armour, so that the reported damage can be compared with the full overkill;
        // it is not cut to the health that was left.
        victim.Change(CharStatType.DefencePoint, -9);

        victim.OnDamaged_Func(overkill, null, out var realDmg, Plain);
        victim.OnHeal_Func(50, isCritical: false);
        victim.OnDamaged_Func(5, Hero, out var second, Plain);
        // An animation started on a dead victim must not hold up its return to the pool, which the
        // next wait checks.
        victim.PlayAni_Func(AnimationType.Idle, isLoop: true);

        Assert.Equal((overkill, -1, 0, 1), (realDmg, second, victim.HealthPoint, deaths));
        game.Until(() => !Character_Script.CharClassList.Contains(victim), 2);
        // A second death after the return must not pool the victim twice, or the two dummies below
        // would be the same object.
        victim.OnDeath_Immediately_Func();
        Assert.NotSame(Dummy(1), Dummy(2));
    });

    [Fact]
    public void OnlyAHerosHitOnAnIdleMonsterCallsItsIdleNeighbours() => Spar(game =>
    {
        var (victim, neighbour, busy) = (Dummy(-1).Padded(), Dummy(0), Dummy(0, 1));
        // The victim stands at -1, so this one is its support range and 1.3 more away from it, and
        // beyond the neighbour's reach as well.
        var distant = Dummy(victim.BattleSupportRange + .3f);
        busy.AddTarget_Func(distant);

        victim.OnDamaged_Func(5, ElementalType.None, DamagePrintType.Poison);
        // This hit comes from another monster and calls nobody, but it gives the victim a target.
        // That is why Hero's hit below goes unanswered until ClearTarget_Func makes the victim
        // idle again.
        victim.OnDamaged_Func(5, busy, Plain);
        Assert.Null(neighbour.Target());
        victim.OnDamaged_Func(5, Hero, Plain);
        Assert.Null(neighbour.Target());
        victim.ClearTarget_Func();
        neighbour.SetMoveState_Func(Spot(3, 3));
        victim.OnDamaged_Func(5, Hero, out _, Plain);

        // The neighbour drops its walk and turns on Hero, the busy one keeps its own quarry, and
        // the call does not reach the distant one.
        Assert.Equal([Hero, Hero, distant, null], new[] { victim, neighbour, busy, distant }.Select(monster => monster.Target()));
        Assert.False(neighbour.IsMoveState);
        busy.ClearTarget_Func(distant);
        Assert.Null(busy.Target());
    });

    [Fact]
    public void ADeliveryGoesLoadByLoadAndAnyHitInterruptsIt() => GameDriver.Play(Voyage.At(1, 1), game =>
    {
        var (bag, submit, _) = Hero.GetHeroBehaviorGroup_Func();
        (int, int) Carried() => (bag.GetHaveValue_Func(isGold: true), bag.GetHaveValue_Func(isGold: false));
        Voyage.EmptyTheDeck();
        Hero.CollectFieldItem_Func(isGold: true, 20);
        Hero.CollectFieldItem_Func(isGold: true, 5);
        // 25 gold alone cannot be delivered; with 4 of the other goods it can, but not while the
        // field is in its Event state.
        Assert.False(submit.IsSubmitable_Func());
        Hero.CollectFieldItem_Func(isGold: false, 4);
        Assert.True(submit.IsSubmitable_Func());
        Voyage.Router.SetState_Func(FieldSystem_Manager.FieldState.Event);
        Assert.False(submit.IsSubmitable_Func());
        Voyage.Router.SetState_Func(FieldSystem_Manager.FieldState.Playing);
        // Keeps the hero from acting on its own, so that only the calls below start or end a
        // delivery.
        Hero.behaviorTree.Enabled = false;
        Battle.submitInterval = .5f;
        submit.SubmitStart_Func();
        submit.OnSubmit_Func();

        Hero.OnDamaged_Func(5, null, out _, Plain);
        game.Wait(2);
        // One load of 10 gold and 1 other had left before the hit. Two more seconds bring no
        // further load, and what remains is still carried.
        Assert.Equal((false, (15, 3)), (submit.IsSubmitState, Carried()));

        submit.SubmitStart_Func();
        submit.OnSubmit_Func();
        // The second delivery takes two intervals of half a second. Its first load leaves 5 gold,
        // the next takes those 5, and it ends with no gold left though one other item remains.
        Assert.Equal(1, game.SecondsUntil(() => !submit.IsSubmitState), .1);
        Assert.Equal((0, 1), Carried());
    });
}
