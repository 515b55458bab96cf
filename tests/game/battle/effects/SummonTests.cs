/*
 * Checks the units that a skill puts on the field, such as scarecrows, shields, snow men and fire
 * spirits, from their arrival to their removal. Most tests place one through Arena.Summon with
 * made-up skill data, let the game clock run, and then look at what happened to the dummies, the
 * hero or the unit. A summon is itself a status, so Units finds them in the static list of running
 * statuses. Ending one may take time: Finished_Func starts a parting that game time has to
 * complete, while an immediate deactivation skips it.
 */
using static Driftward.Tests.Drafts;
using static Driftward.Tests.Sparring;
using FieldEvent = Driftward.Game.FieldSystem_Manager.FieldEvent;

namespace Driftward.Tests;

public sealed class SummonTests
{
    private const DamagePrintType Plain = DamagePrintType.NormalHit;

    /// <summary>
    /// A new list is built on each read, so a result can be kept and compared while the running
    /// statuses change.
    /// </summary>
    private static List<Abnormal_Summon_Script> Units => [.. Abnormal_Script.AbnormalClassList.OfType<Abnormal_Summon_Script>()];

    [Fact]
    public void EveryFormOfAnEnemysHitHurtsTheScareCrowAndNoneOfAFriends() => SparInRoundNumbers(game =>
    {
        var monster = Dummy(3);
        var settings = new SkillData_Abnormal_Summon_ScareCrow { hpPer = .1f, provokeRange = 0 };
        // An earlier one leaves nothing of its health behind.
        Arena.Summon(Hero, settings, Spot(0, 0)).Deactivate_Func(isImmediately: true);
        var crow = Arena.Summon(Hero, settings, Spot(0, 0));
        // The overloads differ in the element and in the out value, and each has to tell friend
        // from enemy and take off the same damage.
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
            Assert.Equal((before, true), (crow.HealthPointPer, crow.IsAlive_Func()));
            hit(monster);
            // A hit of 5 takes a quarter of the health, so the fourth form fells the crow.
            // Quarters are exact as floats, which allows a comparison without tolerance.
            Assert.Equal(before - .25f, crow.HealthPointPer);
        }

        Assert.False(crow.IsAlive_Func());
    });

    [Fact]
    public void AScareCrowProvokesOnItsBeatAndBurstsWhenTheFieldIsCleared() => SparInRoundNumbers(game =>
    {
        Battle.scareCrowRadius = 1.5f;
        var crow = Arena.Summon(Hero, new SkillData_Abnormal_Summon_EliteScareCrow
        {
            provokeRange = 3, provokeTime = .5f, provokeInterval = 1.25f, stunRange = 1.5f, stunTime = 2, pushValue = .75f,
        }, Spot(0, 0));
        // The crow lands 1.5 away from the wanted spot. It is then moved back by hand, so that the
        // distances of the dummies can be reckoned from that spot.
        Assert.Equal(1.5, Vector2.Distance(Spot(0, 0), crow.SummonPos), .01);
        crow.Node.Position = Spot(0, 0);
        // The provoke range of 3 reaches the dummies at 1.2 and 2.6 but not the one at 3.4. The
        // stun range of 1.5 reaches just the first.
        Monster_Script[] row = [Dummy(1.2f), Dummy(2.6f), Dummy(-3.4f)];
        StandStill();
        bool[] Under(AbnormalType status) => Array.ConvertAll(row, monster => monster.IsAbnormalState_Func(status));

        game.Until(() => Under(AbnormalType.Common_Provoke)[0]);
        Assert.Equal([true, true, false], Under(AbnormalType.Common_Provoke));
        // Provoked for .5 out of every 1.25 seconds, so .75 pass until the next beat.
        Assert.Equal(.5, game.SecondsUntil(() => !Under(AbnormalType.Common_Provoke)[0]), .05);
        Assert.Equal(.75, game.SecondsUntil(() => Under(AbnormalType.Common_Provoke)[0]), .05);

        Voyage.Router.Notify_FieldEvent_Func(FieldEvent.Clear);
        game.Until(() => Units.Count == 0, 2);
        Assert.Equal([true, false, false], Under(AbnormalType.Stun));
        // The burst pushes the nearest dummy outwards: 1.2 + .75 = 1.95.
        Assert.Equal(1.95, Vector2.Distance(Spot(0, 0), row[0].GetPos_Func()), .05);
        Assert.Equal(2, game.SecondsUntil(() => !Under(AbnormalType.Stun)[0]), .05);
    });

    [Fact]
    public void ProvokedMonstersKnockTheScareCrowDownWithEveryKindOfAttack() => Spar(game =>
    {
        var settings = new SkillData_Abnormal_Summon_ScareCrow { hpPer = .5f, provokeRange = 15, provokeTime = 2 };
        foreach (var type in new[] { MonsterType.PinkSlime, MonsterType.Bee, MonsterType.Golem, MonsterType.Trient })
        {
            // It lands some way from this spot, but never where the hero would catch the shots.
            var crow = Arena.Summon(Hero, settings, Spot(3, 0));
            // Lets the crow arrive before there is a monster to provoke.
            game.Wait(1);
            var monster = Arena.Spawn(2, 4, type);

            // The limit of 30 seconds is the actual check: a kind of attack that cannot hurt the
            // crow would never get it hidden.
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
        // Provoke and stun reach far beyond the dummy, so whether they happen depends solely on
        // the crow getting that far under the hits.
        var crow = (Abnormal_Summon_ScareCrow)Arena.Summon(Hero, settings, Spot(0, 0));
        var deaths = 0;
        crow.Subscribe_Death_Func(_ => deaths++);
        // Strikes once per poll for as long as the awaited state is missing. The state is read
        // before the call, so the blow comes after the look and shows at the next poll.
        bool HitUntil(bool isDone, int damage)
        {
            if (!isDone)
                crow.OnDamaged_Func(damage, monster, Plain, 0);
            return isDone;
        }

        // Blows of 0 rain down from the moment of the summoning and must not keep the crow from
        // its first provoke.
        game.Until(() => HitUntil(monster.IsAbnormalState_Func(AbnormalType.Common_Provoke), 0), 2);
        // Deadly blows go on until the crow is hidden, so they also strike while it is dying. It
        // still has to burst, as the stun shows, and to report a single death.
        game.Until(() => HitUntil(!crow.Node.Shown, 99999), 2);

        Assert.Equal(1, deaths);
        Assert.True(monster.IsAbnormalState_Func(AbnormalType.Stun));
        Assert.Empty(Units);
    });

    [Fact]
    public void AShieldHitsEverybodyAroundItEvenAsTheyDieAndTheNextOneReplacesIt() => SparInRoundNumbers(game =>
    {
        // The sturdy dummy stands between two that die of the hit. If a death upset the walk
        // through the targets, one of the three would be missed.
        Monster_Script[] near = [Dummy(-1), Dummy(0, 1).Padded(), Dummy(1)];
        var far = Dummy(2.9f);
        StandStill();
        Battle.damageInteractionMinValue = 0;
        foreach (var frail in new[] { near[0], near[2] })
            frail.SetHealthPoint_Func(1);
        var settings = new SkillData_Abnormal_Summon_Shield { dmgPer = 2, radius = 2.5f, pushValue = .75f, durationTime = 9 };

        var first = Arena.Summon(Hero, settings, Spot(0, 0));
        game.Until(() => near[1].Lost() > 0, 2);
        Assert.Equal([false, true, false], near.Select(monster => monster.IsAlive));
        // Twice the hero's damage of 250 makes 500. The hit also turns the survivor against the
        // hero, and the dummy at 2.9 lies outside the radius of 2.5.
        Assert.Equal((Hero, 500, 0), (near[1].Target(), near[1].Lost(), far.Lost()));
        Assert.Equal(.75, Vector2.Distance(Spot(0, 1), near[1].GetPos_Func()), .05);

        // The older shield counts as dead at once, but its parting may take a while, hence the
        // second before the units are compared.
        var second = Arena.Summon(Hero, settings, Spot(0, 0));
        Assert.False(first.IsAlive_Func());
        game.Wait(1);
        Assert.Equal([second], Units);

        // The order to move is enough to end the shield; no time passes before the check.
        Hero.SetOrder_FieldMoveEvent_Func(Spot(0, 3));
        Assert.False(second.IsAlive_Func());
    });

    [Fact]
    public void ACursedMonsterRisesAsASnowManThatFightsForTheCaster() => Spar(game =>
    {
        var (cursed, removed, target) = (Dummy(0).Padded(), Dummy(0, 3).Padded(), Dummy(3).Padded());
        // Both dummies are cursed alike, so that the manner of their death makes the difference.
        // The second after the throws lets the snowballs arrive.
        foreach (var victim in new[] { cursed, removed })
            Projectile_Script.Activate_Func(
                ProjectileType.SnowBall_Abnormal_1, Projectile_Script.ActiveData.ActiveData_Func(Hero, 1, Spot(-1, 2)), victim);
        game.Wait(1);

        cursed.OnDeath_Func(null);
        // A monster that is removed at once raises nothing, so the single unit has to stand where
        // the other one died.
        removed.OnDeath_Immediately_Func();
        Hero.AddTarget_Func(target, true);

        Assert.Equal(Spot(0, 0), Assert.Single(Units).SummonPos);
        // The hero is given the target but no order to strike, and the target's loss is awaited
        // within 5 seconds.
        game.Until(() => target.Lost() > 0, 5);
    });

    [Fact]
    public void ASummonStandsOnTheGroundAndAtTheShoreOnItsSummonersOtherSide() => Spar(game =>
    {
        var settings = new SkillData_Abnormal_Summon_Shield();
        // Asks for a place one step to the left of the hero and returns the offset that came out:
        // -1 on open ground, and 1 at -4, where the left side has no ground.
        float SideOf(float x)
        {
            Hero.Node.Position = Spot(x, 0);
            var shield = PoolingSystem_Manager.Instance.Spawn_Func<Abnormal_Script>(PoolingType.Abnormal_Summon_Shield_1)!;
            Abnormal_Summon_Script.SetSummonAbnormal_Func(shield, Hero.GetPos_Func(), settings, new(-1, 0), new(-1, 0));
            shield.Activate_Func(Hero, null);
            return ((Abnormal_Summon_Script)shield).SummonPos.X - Hero.GetPos_Func().X;
        }

        Assert.Equal((-1, 1), (SideOf(0), SideOf(-4)));
        // The wanted spot lies far off the ground, so the unit has to be brought to a point that
        // the map accepts.
        var adrift = Arena.Summon(Hero, new SkillData_Abnormal_Summon_SnowMan(), Spot(20, 0)).SummonPos;
        Assert.True(Voyage.Router.GetNavMapClass_Func().CheckPointIsValid_Func(adrift), $"{adrift}");
    });

    [Fact]
    public void ASnowManThatIsClearedAwayInMidTurnComesBackAtItsFullWidth() => Spar(game =>
    {
        // The scale is read before the unit is cleared away, since the clearing may reset it for
        // the next use.
        Vector2 WidthAfter(Action<Abnormal_Summon_Script> deed)
        {
            var snowMan = Arena.Summon(Hero, new SkillData_Abnormal_Summon_SnowMan(), Spot(0, 0));
            deed(snowMan);
            var scale = snowMan.viewClass.Node.Scale;
            snowMan.Deactivate_Func(isImmediately: true);
            return scale;
        }

        Assert.InRange(WidthAfter(snowMan =>
        {
            // Three steps into the turn the view is narrowed, neither at its full width nor past
            // the middle.
            snowMan.SetDirection_Func(isLeft: false, isImmediateChange: true);
            game.Step(3);
        }).X, .5f, .95f);
        // This unit is not touched, so any narrowing would have come over from the one cleared in
        // mid-turn. That is why this call has to follow the other.
        Assert.Equal(Vector2.One, WidthAfter(_ => { }));
    });

    [Fact]
    public void ACurseLiftsWhenItsTimeIsUpOrItsCasterFalls() => SparInTwos(game =>
    {
        var victim = Dummy(0).Padded();
        bool IsCursed() => victim.IsAbnormalState_Func(AbnormalType.SnowMan_Curse);
        // The mate is the caster in both rounds, so the round that kills the mate has to come
        // last.
        foreach (var lift in (Action[])[() => game.Wait(10), () => Mate.OnDeath_Func(null)])
        {
            Projectile_Script.Activate_Func(
                ProjectileType.SnowBall_Abnormal_1, Projectile_Script.ActiveData.ActiveData_Func(Mate, 1, Spot(-1, 2)), victim);
            game.Until(IsCursed);
            lift();
            // The victim is still alive when the curse lifts, so no snow man may rise either.
            Assert.Equal((false, 0), (IsCursed(), Units.Count));
        }
    });

    [Fact]
    public void SnowMenThrowFasterForEachOtherThatStandsAndMeltWhenTheFieldIsLeft() => SparInRoundNumbers(game =>
    {
        // The rest between throws is 3 / (1 + .25 * others): 3 alone, 2 with two others and 2.4
        // with one.
        Player.Tables.skill.snowManInterval = 3;
        var target = Dummy(3).Padded();
        Hero.AddTarget_Func(target, true);
        Abnormal_Summon_Script Raise() =>
            Arena.Summon(Hero, new SkillData_Abnormal_Summon_SnowMan { dmgPer = .4f, atkSpdUpValue = .25f }, Spot(0, 0));
        var (first, throws) = (Raise(), 0);
        first.GetAnimationState_Func()!.Emitted += _ => throws++;
        // Waits for a throw, then adds the remainder of that attack clip to the pause before the
        // next one starts. The clip before the throw stays out of the sum. The two parts must be
        // measured in this order.
        double Rest()
        {
            var before = throws;
            game.Until(() => throws > before);
            return game.SecondsUntil(() => first.GetCurrentAniType_Func() != AnimationType.Attack)
                + game.SecondsUntil(() => first.GetCurrentAniType_Func() == AnimationType.Attack);
        }

        game.Wait(3);
        // The first throw is not made on arrival; the interval has to pass before it too.
        Assert.Equal(0, throws);
        Assert.Equal(3, Rest(), .05);
        Assert.Equal(100, target.Lost());
        Abnormal_Summon_Script[] others = [Raise(), Raise()];
        Assert.Equal(2, Rest(), .05);
        others[0].Finished_Func();
        Assert.Equal(2.4, Rest(), .05);

        // Clearing the field leaves snow men standing; leaving it ends them, and no throw may land
        // afterwards.
        Voyage.Router.Notify_FieldEvent_Func(FieldEvent.Clear);
        Assert.True(first.IsAlive_Func());
        Voyage.Router.Notify_FieldEvent_Func(FieldEvent.Exit);
        game.Wait(1);
        Assert.Equal((0, 0), (Units.Count, target.LossBy(() => game.Wait(5))));
    });

    [Fact]
    public void AnEliteSpiritHealsItsHostOnItsBeatAndTheHeroesNearbyAsItGoes() => SparInTwos(game =>
    {
        var monster = Dummy(-1);
        StandStill();
        foreach (var (distance, parting) in ((float, int)[])[(1.8f, 100), (2.3f, 0)])
        {
            // The hero stands at x = -2, so the mate is 1.8 or 2.3 away, on either side of the
            // radius of 2. The monster is closer than both and must still gain nothing.
            Mate.Node.Position = Spot(distance - 2, 0);
            foreach (var character in Character_Script.CharClassList) character.SetHealthPoint_Func(1);
            var spirit = Arena.Summon(Hero, new SkillData_Abnormal_Summon_EliteFireSpirit
            {
                healPer = .1f, healInterval = .5f, radiusHealPer = .5f, healRadius = 2,
            }, Spot(-2, 2));
            game.Wait(1.2);
            spirit.Finished_Func();
            game.Wait(2);

            // With a maximum of 200, three beats of 20 and the parting 100 lift the hero from 1 to
            // 161. The mate gets the parting heal alone, and that only inside the radius.
            Assert.Equal((161, 1 + parting, 1), (Hero.HealthPoint, Mate.HealthPoint, monster.HealthPoint));
        }
    });

    [Fact]
    public void ASpiritLeavesEvenWhenItsSummonerIsGoneFirst() => Spar(game =>
    {
        var summoner = Dummy(1);
        Arena.Summon(summoner, new SkillData_Abnormal_Summon_FireSpirit(), Spot(1, 1));
        game.Wait(1);

        // The spirit is already on its way out when its summoner vanishes, so the rest of its
        // parting has to do without one.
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
        // Puts this unit in the middle of its parting while the snow man still lives, so the
        // clean-up meets both states in one pass.
        dying.Finished_Func();

        Abnormal_Script.DeactivateAll_Func();

        Assert.Empty(Abnormal_Script.AbnormalClassList);
        // An empty list is not enough: a unit could be struck off and yet stay visible, so the
        // scene itself is searched as well.
        Assert.DoesNotContain(Scenes.Roots.SelectMany(root => root.GetAllBelow<Abnormal_Script>()), status => status.Node.Shown);
    });
}
