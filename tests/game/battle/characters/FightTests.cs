/*
 * Lets fighters act by themselves and checks how targets, orders, movement and animation play
 * together over time. Fighters begin on hold; SetOrder_OrderCancel_Func sets them free, and from
 * then on the driver steps the battle until a condition holds or its time runs out. Most events
 * are counted through subscriptions made before that release, so that no early swing is missed.
 * Several tests also check that pooled monsters, views and attacks carry nothing over to their
 * next user.
 */
using static Driftward.Game.Hero_Order;
using static Driftward.Tests.Sparring;

namespace Driftward.Tests;

public sealed class FightTests
{
    [Theory]
    [InlineData(HeroType.Red)]
    [InlineData(HeroType.Robin)]
    public void AHeroClosesInAndHitsOncePerSwingUntilItsGaugeIsFull(HeroType type) => Spar([type], game =>
    {
        Hero.Node.Position = Spot(-3.5f, -2);
        var dummy = Dummy(3, 2).Padded();
        var (swings, hits, charges) = (0, 0, 0);
        Hero.Subscribe_NormalAtkBegin_Func(() => swings++);
        Hero.Subscribe_NormalHitTheTarget_Func(_ => hits++);
        Hero.Subscribe_ManaChargeState_Func(isFull => charges += isFull ? 1 : 0);
        Hero.SetOrder_OrderCancel_Func();

        game.Until(Hero.IsManaCharged_Func, 20);

        // Despite its name, manaRegenByHit is used here as the number of hits that fill the gauge,
        // not as the mana that one hit gives.
        Assert.Equal((int)DataBase_Manager.Instance.hero.GetHeroData_Func(type).manaRegenByHit, hits);
        // As many swings as hits means that no swing struck twice or missed, and the gauge
        // reported itself full once. GetLookDir_Func is true for looking left, hence the
        // comparison of the two X positions.
        Assert.Equal((hits, 1, dummy.GetPos_Func().X < Hero.GetPos_Func().X), (swings, charges, Hero.GetLookDir_Func()));
        // The cast drops the fraction before the element is counted. Since a blow may or may not
        // be critical, the loss must lie between all plain and all critical.
        int Blow(float damage) => DataBase_Manager.Instance.battle
            .GetSuperiorityDmg_Func(Hero.GetElementalType_Func(), (int)damage, dummy.GetElementalType_Func());
        Assert.InRange(dummy.Lost(), hits * Blow(Hero.Damage), hits * Blow(Hero.Damage * Hero.CritDmg));
    });

    [Fact]
    public void EveryBlowOfAMeleeLandsAtTheHitOfItsSwingThoughComradesKnockTheTargetAbout() =>
        Spar([HeroType.Red, HeroType.Thebe, HeroType.Sigurd], game =>
        {
            var dummy = Dummy(1);
            Arena.MakeUnkillable(dummy);
            var (swings, blows) = (0, 0);
            dummy.Subscribe_OnDamagedAttacker_Func(attacker =>
            {
                var figure = ((Hero_Script)attacker!).GetAnimationState_Func();
                // Runs inside the victim's damage event and compares the attacker's clip with its
                // hit event: the blow may come up to two steps after it, but not before. Single
                // also demands that the clip has exactly one event.
                Assert.InRange(figure.Position - figure.Current!.Events.Single().Time, 0, 2 * Time.Delta);
                blows++;
            });
            foreach (var hero in Voyage.Heroes)
            {
                // Makes the blows heavy, so that the heroes keep pushing the target out of each
                // other's reach.
                hero.Change(CharStatType.Damage, 99);
                hero.Subscribe_NormalAtkTry_Func(() => swings++);
                hero.SetOrder_OrderCancel_Func();
            }

            game.Until(() => swings >= 30, 30);

            // The swing that ended the wait may not have landed yet; all earlier ones must have.
            Assert.InRange(blows, swings - 1, swings);
        });

    [Fact]
    public void AChapterBossIsFoughtFromOutsideItsBodyAndDoesNotWalkOnTheSpotWhenProvoked() => Spar(game =>
    {
        var boss = Arena.Boss();
        var health = boss.HealthPoint;
        // Starts the hero inside the boss's body, from where it has to step out before it fights.
        Hero.Node.Position = boss.GetPos_Func() + new Vector2(.3f, 0);
        Hero.SetOrder_OrderCancel_Func();
        // The first argument provokes the second: the boss is made to want Hero, yet must stay
        // idle and in its place.
        Abnormal_Script.Activate_Provoke_Func(Hero, boss, 9);
        Assert.Equal(AnimationType.Idle, boss.GetCurrentAniState_Func());

        game.Wait(3);

        Assert.Equal(Spot(0, 2), boss.GetPos_Func());
        Assert.True(Vector2.Distance(Hero.GetPos_Func(), boss.GetPos_Func()) > 1.6f && boss.HealthPoint < health);
    });

    [Fact]
    public void ABlowReachesAsFarAsTheRangeAndNoFartherWhateverTheTargetsSize() => Spar(game =>
    {
        var blow = Hero.Node.GetAllBelow<Skill_NormalMeleeAttack_Script>().First();
        foreach (var target in (Monster_Script[])[Dummy(0).Padded(), Arena.Boss()])
        {
            foreach (var beyond in (float[])[-.01f, .01f])
            {
                var (health, mana) = (target.HealthPoint, Hero.manaClass.CurrentMana);
                // Range counts from the target's position, not from its outline, so the same
                // hundredth of a unit decides for a small dummy and for a boss.
                Hero.Node.Position = target.GetPos_Func() + new Vector2(Hero.AttackRange + beyond, 0);
                // Calls the blow directly, without a swing, so that neither interval nor movement
                // blurs the border. Mana must rise just when the blow lands.
                blow.Activate_Func(target);
                Assert.Equal((beyond < 0, beyond < 0), (target.HealthPoint < health, Hero.manaClass.CurrentMana > mana));
            }
        }
    });

    [Theory]
    [InlineData(HeroType.Robin, .6f, 3)]
    [InlineData(HeroType.Red, .6f, 4)]
    [InlineData(HeroType.Robin, 3, 6)]
    [InlineData(HeroType.Red, 3, 6)]
    public void AHeroTurnsOnceForATargetAtItsBackAndBeforeItHasWalkedFar(HeroType type, float x, float y) => Spar([type], game =>
    {
        Hero.Node.Position = Spot(0, -1);
        // With the hero at -1, y - 1 puts the dummy exactly (x, y) away from it. It lies to the
        // right while the hero looks left, where ScaleX is 1.
        var (dummy, figure) = (Dummy(x, y - 1).Padded(), Hero.GetAnimationState_Func());
        var (facings, narrowest, backwards) = (new List<float> { 1 }, 1f, 0f);
        game.Stepped += _ =>
        {
            // Notes a facing only when it changes, so turning back and forth would add entries to
            // the expected pair of 1 and -1.
            if (figure.ScaleX != facings[^1]) facings.Add(figure.ScaleX);
            // The node's own scale shows how far the figure is squeezed while it turns; it must
            // keep more than three quarters of its width.
            narrowest = Math.Min(narrowest, figure.Node.Scale.X);
            // Holds how far the hero had walked right when it was last seen still looking left.
            if (figure.ScaleX > 0) backwards = Hero.GetPos_Func().X - Spot(0, 0).X;
        };
        Hero.SetOrder_OrderCancel_Func();

        game.Wait(4);

        Assert.Equal([1, -1], facings);
        Assert.True(dummy.Lost() > 0 && narrowest > .75f);
        Assert.InRange(backwards, 0, .7f);
    });

    [Fact]
    public void AFighterTurnsToItsTargetWhileItWaitsForItsNextBlow() => Spar(game =>
    {
        var dummy = Dummy(0).Padded();
        Hero.SetOrder_OrderCancel_Func();
        // Waits for the pause between two blows, where no swing turns the fighter for another
        // reason.
        game.Until(() => dummy.Lost() > 0 && Hero.GetCurrentAniState_Func() == AnimationType.Idle, 5);
        Assert.False(Hero.GetLookDir_Func());

        // Puts the dummy on the hero's other side, still near, so that turning is all there is to
        // do.
        dummy.Node.Position = Hero.GetPos_Func() - new Vector2(1.5f, 0);
        game.Step(2);

        Assert.Equal((true, AnimationType.Idle), (Hero.GetLookDir_Func(), Hero.GetCurrentAniState_Func()));
    });

    [Fact]
    public void AnArcherAtTheWatersEdgeShootsAcrossWithoutRunningOnTheSpot() => Spar([HeroType.Robin], game =>
    {
        var map = FieldSystem_Manager.Instance.GetNavMapClass_Func();
        // Lays an obstacle between archer and target and rebuilds the map, so that walking
        // straight there is no longer possible.
        map.AddObstacle_Func(FieldArt.Obstacle(map.Node, FieldArt.Box(-6, 0, 6, 2)), isGenerateMap: true);
        Hero.Node.Position = Spot(0, -.2f);
        Hero.SetOrder_OrderCancel_Func();
        Hero.AddTarget_Func(Dummy(0, 4.4f).Padded());

        // A fifth of a second leaves no time for a walk first, so the archer has to shoot from
        // where it stands.
        game.Until(() => Hero.GetCurrentAniState_Func() == AnimationType.Attack, .2);
    });

    [Fact]
    public void AMeleeSpreadsOutWhereItBegan() => Spar([HeroType.Red, HeroType.Thebe], game =>
    {
        // Three monsters start a tenth of a unit or so apart, so the spacing checked at the end
        // has to come from their own movement.
        Character_Script[] fighters = [.. Voyage.Heroes, Dummy(-2, 2), Dummy(-2.1f, 2), Dummy(-1.9f, 2.1f)];
        // Nobody may die within the 8 seconds, or the final comparison would include the dead.
        foreach (var fighter in fighters)
            fighter.Padded();
        Voyage.Heroes.ForEach(hero => hero.SetOrder_OrderCancel_Func());
        Arena.Monsters.ForEach(monster => monster.SetOrder_OrderCancel_Func());

        game.Wait(8);

        Assert.All(fighters, one =>
        {
            Assert.InRange(Vector2.Distance(one.GetPos_Func(), Spot(-1, 1)), 0, 4);
            Assert.DoesNotContain(fighters, other => other != one && Vector2.Distance(one.GetPos_Func(), other.GetPos_Func()) < 1.1f);
        });
    });

    [Fact]
    public void AShotIsNotCreditedToTheNextUserOfItsDeadShootersAttack() => Spar(game =>
    {
        Hero.Padded();
        var shooter = Dummy(2, 0, MonsterType.Bee);
        shooter.attackClass.TryAttack_Func(Hero);
        game.Until(() => Projectile_Script.ProjectileClassList.Count > 0, 2);
        var attack = shooter.Node.GetAllBelow<Skill_NormalRangeAttack_Script>().Single();
        var (heir, credited) = (Dummy(3, 3), 0);
        heir.Subscribe_NormalHitTheTarget_Func(_ => credited++);

        // Hands the attack to its next user while the shot is in the air. The shooter need not die
        // for this; the handover alone is what could misdirect the credit.
        attack.Subscribed_Func(heir);

        game.Until(() => Hero.Lost() > 0, 2);
        Assert.Equal(0, credited);
    });

    [Fact]
    public void AMonsterInItsSecondLifeWatchesItsNewView() => Spar(game =>
    {
        Hero.Padded();
        var lives = new List<Monster_Script>();
        foreach (var type in (MonsterType[])[MonsterType.PinkSlime, MonsterType.Goblin])
        {
            Monster_Script monster;
            // Creates monsters until the pool gives back the very object of the first life. In the
            // first round the list is empty, and one is enough.
            do monster = Dummy(-1, 0, type);
            while (lives.Count > 0 && monster != lives[0]);
            lives.Add(monster);
            var swings = 0;
            monster.Subscribe_NormalAtkBegin_Func(() => swings++);
            monster.SetOrder_OrderCancel_Func();

            var before = Hero.Lost();
            game.Until(() => Hero.Lost() > before, 5);
            // One hit on Hero must go with exactly one reported swing. Zero would mean that the
            // monster still listens to its former view, and two that it listens to both.
            Assert.Equal(1, swings);
            monster.OnDeath_Immediately_Func();
        }
    });

    [Fact]
    public void AChasedArcherShootsAndACrowdAllGetsToStrike() => Spar([HeroType.Robin], game =>
    {
        Hero.Padded().SetOrder_OrderCancel_Func();
        var strikers = new HashSet<IFieldSearchable?>();
        Hero.Subscribe_OnDamagedAttacker_Func(attacker => strikers.Add(attacker));
        // Two rows of four at X from -1 to 2, so the goblins behind have to find a way round those
        // in front.
        var crowd = Enumerable.Range(0, 8).Select(i => Dummy(i % 4 - 1, 2 + i / 4, MonsterType.Goblin).Padded()).ToArray();
        foreach (var goblin in crowd)
            goblin.SetOrder_OrderCancel_Func();

        game.Until(() => strikers.Count == crowd.Length && crowd.Any(goblin => goblin.Lost() > 0), 10);
    });

    [Fact]
    public void TargetsQueueUpAndTheSearchPassesOverTheUntargetable() => Spar(game =>
    {
        var (hidden, far, near, other) = (Dummy(-1), Dummy(3), Dummy(1), Dummy(2));
        Abnormal_Script.Activate_Untargetable_Func(hidden, 9);
        Assert.Same(near, Hero.searchClass.GetSearchNearestTarget_Func(CharacterType.Monster));
        Assert.Same(Hero, far.searchClass.GetSearchNearestTarget_Func(CharacterType.Hero));
        // Untargetable counts against the other side only; a fellow monster may still be given it
        // as a target.
        Assert.True(near.targetClass.CheckTargetable_Func(hidden));

        Hero.SetOrder_OrderCancel_Func();
        foreach (var monster in (Monster_Script[])[hidden, near, far])
            Hero.AddTarget_Func(monster);
        // The hidden one was refused, and far is merely queued behind near. Adding far again moves
        // it to the front, and its death brings near back.
        Assert.Same(near, Hero.Target());
        Hero.AddTarget_Func(far);
        Assert.Same(far, Hero.Target());
        far.OnDeath_Func(null);
        Assert.Same(near, Hero.Target());

        Abnormal_Script.Activate_Provoke_Func(other, near, 9);
        near.AddTarget_Func(Hero);
        // Added twice, Hero would come to the front as far did above, but a provoked monster stays
        // with its provoker.
        near.AddTarget_Func(Hero);
        Assert.Same(other, near.Target());
    });

    [Fact]
    public void AnAttackOrderReplacesAMoveOrderAndHoldsUntilTheFirstBlowOrItsQuarrysDeath() => Spar(game =>
    {
        var (pest, quarry) = (Dummy(-1).Padded(), Dummy(3).Padded());
        Hero.SetOrder_MoveOverThere_Func(Spot(-3, -3));
        Hero.OnDamaged_Func(1, pest);
        Hero.AddTarget_Func(pest);
        // Under a move order, neither a hit nor an added target distracts the hero.
        Assert.Null(Hero.Target());
        Hero.SetOrder_AttackMonster_Func(pest);
        Hero.SetOrder_AttackMonster_Func(quarry);
        Hero.OnDamaged_Func(1, pest);
        Assert.Same(quarry, Hero.Target());

        game.Until(() => quarry.Lost() > 0, 5);
        // The first blow on the quarry fulfils the order, and the pest was left alone although it
        // kept provoking.
        Assert.Equal((false, 0), (Hero.CheckOrderState_Func(), pest.Lost()));

        Hero.SetOrder_AttackMonster_Func(pest);
        quarry.OnDeath_Func(null);
        // The death of an earlier quarry must not end an order that is aimed at another.
        Assert.True(Hero.CheckOrderState_Func());
        pest.OnDeath_Func(null);
        Assert.False(Hero.CheckOrderState_Func());
    });

    [Fact]
    public void AnOrderThatCannotBeCarriedOutLapses() => Spar(game =>
    {
        // Takes all speed away, so that no order can be fulfilled and only time can end it.
        Hero.Change(CharStatType.MoveSpeed, -1);
        DataBase_Manager.Instance.order.maxForcedOrderPreiod = 3;
        Hero.SetOrder_MoveOverThere_Func(Spot(3, 3));
        game.Wait(2);
        Hero.SetOrder_AttackMonster_Func(Dummy(3));
        // 4.9 seconds have passed since the first order but 2.9 since the second, so the limit of
        // 3 starts anew with each order. The .2 below goes past it.
        game.Wait(2.9);
        Assert.Equal(HeroOrderState.AttackMonster, Hero.GetOrderState_Func());
        game.Wait(.2);
        Assert.Equal(HeroOrderState.WaitToOrder, Hero.GetOrderState_Func());

        Hero.SetOrder_MoveOverThere_Func(Spot(3, 3));
        Assert.Null(Hero.Target());
        Assert.Equal(3, game.SecondsUntil(() => !Hero.CheckOrderState_Func()), .1);

        // A walk ordered by the field's event does not lapse: 3.2 seconds are more than the limit,
        // and the order still stands.
        Hero.SetOrder_FieldMoveEvent_Func(Spot(3, 3));
        game.Wait(3.2);
        Assert.True(Hero.CheckOrderState_Func());
    });

    [Fact]
    public void TheWalkToTheNextFieldGoesOnAfterAPoisonTickAndEndsWhereTheHeroAlreadyStands() => Spar(game =>
    {
        Voyage.Router.SetState_Func(FieldSystem_Manager.FieldState.Event);
        Hero.SetOrder_FieldMoveEvent_Func(Spot(3, 0));
        game.Wait(.3);
        // Hits the hero on its way. The walk must go on to the end, as WaitByEvent is reached only
        // on arrival.
        Hero.OnDamaged_Func(20, new Character_Damaged.DmgEvtCtrlData(true, true, false), ElementalType.None, DamagePrintType.Poison);
        game.Until(() => Hero.GetOrderState_Func() == HeroOrderState.WaitByEvent, 4);
        Assert.InRange(Vector2.Distance(Hero.GetPos_Func(), Spot(3, 0)), 0, .3f);

        // A walk of no length must still count as arrived, or whoever waits for WaitByEvent would
        // wait for good.
        Hero.SetOrder_FieldMoveEvent_Func(Hero.GetPos_Func());
        game.Until(() => Hero.GetOrderState_Func() == HeroOrderState.WaitByEvent, 1);
    });

    [Fact]
    public void AFrozenMonsterKeepsItsPoseAndItsPlace() => Spar(game =>
    {
        var monster = Dummy(3);
        monster.SetOrder_OrderCancel_Func();
        // Freezes the monster in mid-walk, so that a pose or place that went on changing would
        // show.
        game.Until(() => monster.GetPos_Func().X < Spot(2.5f, 0).X, 3);
        Abnormal_Script.Activate_Frozen_Func(monster, 1);
        // The overhead bone stands for the pose: it would move with the animation even if the
        // monster kept its place.
        var frozen = (monster.GetPos_Func(), monster.GetBonePos_Func(BoneType.Overhead));

        game.Wait(.9);
        Assert.Equal(frozen, (monster.GetPos_Func(), monster.GetBonePos_Func(BoneType.Overhead)));
        game.Until(() => Hero.Lost() > 0, 6);
    });

    [Fact]
    public void AViewShowsItsHighestTintAndReturnsToItsPoolClean() => Spar(game =>
    {
        var monster = Dummy(1);
        var (view, body) = (monster.ViewClass, monster.GetAnimationState_Func());
        monster.ActivateAdditionalColor_Func(Color.Grey, 30);
        monster.ActivateAdditionalColor_Func(Color.Black, 10);
        // The higher number wins, not the later call; once 30 is taken away, the waiting 10 shows.
        Assert.Equal(Color.Grey, body.Color);
        monster.DeactivateAdditionalColor_Func(30);
        Assert.Equal(Color.Black, body.Color);

        monster.SetBodyHeight_Func(2);
        monster.SetDirection_Func(isLeft: false, isImmediateChange: true);
        // The turn must have happened before the death, or the check of ScaleX below would prove
        // nothing. The tint at 10 is left on for the same reason.
        game.Until(() => body.ScaleX < 0, 1);
        monster.OnDeath_Immediately_Func();
        // Takes dummies until the pool hands out the same view again, now with another monster.
        while (Dummy(1).ViewClass != view) { }

        Assert.Equal((Color.White, 1, Vector2.One, Spot(1, 0)), (body.Color, body.ScaleX, body.Node.Scale, body.Node.Position));
    });
}
