/*
 * Tests single skill functions and ways of aiming through exact numbers. A test builds parts with
 * a SkillDraft, or makes a function directly, lets Hero use it on Mate or on dummies, and compares
 * losses, positions, targets and statuses. The sums rely on the pinned round stats: with 200
 * damage a deal of 2 gives 200 × 2 × 1.25 = 500. Skills from Bind are set up and tied to Hero
 * before Fire, which fails the test if the skill does not start.
 */
using static Driftward.Tests.Drafts;
using static Driftward.Tests.Sparring;
using Ranking = Driftward.Game.SkillData_FocusTarget_Character.TargetConditionType;
using ZoneSizeType = Driftward.Game.Zone_Script.ZoneSizeType;

namespace Driftward.Tests;

/// <summary>What skills do, and to whom. Red's fire deals a quarter more to the slimes.</summary>
public sealed class FunctionTests
{
    /// <summary>
    /// Hero's damage becomes 200 × 2 = 400 while Mate's stays at 200, so a function that read the
    /// target's stats would give other sums. HealPower adds half: 400 × .5 × 1.5 = 300, and from
    /// the maximum of 1000 hit points 1000 × .25 × 1.5 = 375. The 200 of the lasting heal fits two
    /// helpings of 400 × .25 without HealPower. Poison deals 400 × 1.5 = 600 in all, and the deal
    /// adds fire's quarter to that: 750.
    /// </summary>
    [Fact]
    public void AmountsGoByTheCastersPresentStatsAndNotByTheTargets() => SparInTwos(game =>
    {
        var s = Draft();
        Hero.Change(CharStatType.Damage, 1);
        Hero.Change(CharStatType.HealPower, .5f);
        // Mate needs room to gain as well as to lose.
        Mate.Padded().SetHealthPoint_Func(10_000);
        (SkillData_Function Function, int Gain)[] cases =
        [
            (new SkillData_Function_Heal { healValuePer = .5f }, 300),
            (new SkillData_Function_Heal { healValuePer = .25f, charStatType = CharStatType.HpMax }, 375),
            (new SkillData_Function_Abnormal_ContinueHeal { healValuePer = .25f, healInterval = 2, finishConditionClass = s.Seconds(3) },
                200),
            (new SkillData_Function_Abnormal_Poison { damagePer = 1.5f, finishConditionClass = s.Seconds(3) }, -600),
            (new SkillData_Function_Deal { wayClass = s.AtOnce(), dealValueByAttackDamage = 1.5f }, -750),
        ];
        // LossBy counts losses, so a gain is its negative. The wait of 3.5 seconds outlasts the
        // statuses of three, which keeps one case from running into the next.
        Assert.All(cases, each => Assert.Equal(each.Gain, -Mate.LossBy(() =>
        {
            each.Function.Init_Func();
            each.Function.Activate_Func(Hero, Mate);
            game.Wait(3.5);
        })));

        // The shield holds 2 × 400 = 800, so 200 of the 1000 come through.
        new SkillData_Function_Abnormal_ProtectShield { shieldValuePerByDamage = 2 }.Activate_Func(Hero, Mate);
        Assert.Equal(200, Mate.LossBy(() => Mate.OnDamaged_Func(1000, null)));

        var energy = Mate.manaClass.CurrentMana;
        new SkillData_Function_ManaHeal { manaHealValue = 30 }.Activate_Func(Hero, Mate);
        Assert.Equal(energy + 30, Mate.manaClass.CurrentMana);
        // Mate's gauge jumps to its full 200, while the caster's own stays empty.
        new SkillData_Function_ManaHeal { isChargeMax = true }.Activate_Func(Hero, Mate);
        Assert.Equal((0, 200), (Hero.manaClass.CurrentMana, Mate.manaClass.CurrentMana));
    });

    /// <summary>
    /// The splash of 2 around the aim at -1 takes in the frail one at 0 and leaves out the one at
    /// 3. What Hero gains fits .25 × 400 = 100 for each hit, before fire's quarter: two hits lead
    /// from 1 to 201, and the second shot, with one victim left, to 301.
    /// </summary>
    [Fact]
    public void ASplashSparesFriendsAndEachOfItsHitsPushesDrainsAndCountsItsKill() => SparInTwos(game =>
    {
        var (s, kills) = (Draft(), 0);
        var (aim, frail, outside) = (Dummy(-1).Padded(), Dummy(0).Padded(), Dummy(3).Padded());
        var skill = Bind(s.On(s.NearestEnemy(), [s.Part(new SkillData_Function_Deal
        {
            wayClass = s.AtOnce(), dealValueByAttackDamage = 2, splashDealRange = 2, pushValue = 1.5f,
            dealAfterFunctionClassArr = [s.Part(new SkillData_Function_DealAfter_BloodSucking { suckingValuePer = .25f })],
            afterFunctionClassArr =
            [
                s.Stun(9), s.Part(new SkillData_Function_Abnormal_Poison { finishConditionClass = s.Seconds(9) }),
                s.Part(new SkillData_Function_Heal { healValuePer = 1 }),
            ],
        })]));
        Battle.damageInteractionMinValue = 0;
        Hero.Subscribe_KillBySkill_Func(() => kills++);
        // With 1 hit point Hero has room for all she drains, and the frail one is sure to die of
        // the first hit.
        Hero.SetHealthPoint_Func(1);
        frail.SetHealthPoint_Func(1);

        skill.Fire();
        Assert.Equal((500, 0, 0, 1, 201), (aim.Lost(), outside.Lost(), Mate.Lost(), kills, Hero.HealthPoint));
        // Pushed by 1.5 from -1. The second shot therefore strikes from .5, and the dummy at 3 is
        // still out of its range.
        Assert.Equal(Spot(.5f, 0), aim.GetPos_Func());
        Assert.All([AbnormalType.Stun, AbnormalType.Poison], status => Assert.True(aim.IsAbnormalState_Func(status)));

        skill.Fire();
        // The kill count stays at 1, since the second shot kills nobody.
        Assert.Equal((1000, 1, 301), (aim.Lost(), kills, Hero.HealthPoint));
    });

    /// <summary>
    /// With a penetration of 2 the shot hurts the first two in the row for 500 each and spares the
    /// third.
    /// </summary>
    [Fact]
    public void ASkillsShotPiercesAsManyAsItSaysAndPushesThem() => SparInRoundNumbers(game =>
    {
        var s = Draft();
        Monster_Script[] row = [Dummy(-.5f).Padded(), Dummy(1.5f).Padded(), Dummy(3.5f).Padded()];
        // Shuffling would blur the push of .25 that is measured below.
        StandStill();
        Bind(s.On(s.ThroughTarget(), [s.Part(new SkillData_Function_Deal
        {
            dealValueByAttackDamage = 2, pushValue = .25f,
            wayClass = s.Part(new SkillData_Function_Deal_Way_Projectile
            {
                projectileType = ProjectileType.Robin_PenetrateShot, penetrationNum = 2,
            }),
        })])).Fire();

        // The push is measured as soon as the first one is hurt; the shot gets another second to
        // go through the rest of the row.
        game.Until(() => row[0].Lost() > 0);
        Assert.Equal(.25, Vector2.Distance(Spot(-.5f, 0), row[0].GetPos_Func()), .01);
        game.Wait(1);
        Assert.Equal([500, 500, 0], row.Select(monster => monster.Lost()));
    });

    /// <summary>
    /// Follows one leap from take-off to landing. In the air Hero takes no damage, cannot attack
    /// and is dropped as a target. The landing at 2 hurts the far enemy for 200 × 1.25 = 250, but
    /// not the near one three units away, nor Mate, who stands within the area.
    /// </summary>
    [Fact]
    public void ALeaperIsOutOfHarmsWayUntilSheLandsOnHerEnemies() => SparInTwos(game =>
    {
        var s = Draft();
        var (near, far) = (Dummy(-1).Padded(), Dummy(2).Padded());
        var flames = new SkillData_Function_SpawnZone { zoneData = new ExternalZoneData_FireWall { sizeType = ZoneSizeType.Small } };
        // Puts Mate inside the landing area, as otherwise her being unhurt would prove nothing.
        Mate.Node.Position = Spot(2, .5f);
        StandStill();
        // Both are set on each other first, so that the loss of near's target and Hero's later
        // change to far can be seen.
        Hero.AddTarget_Func(near, true);
        near.AddTarget_Func(Hero);
        Bind(s.On(s.Part(new SkillData_FocusTarget_Character_Farthest()), [s.Part(new SkillData_Function_Jump
        {
            jumpSpeed = 2, landingArea = 1.5f, landingAfterFunctionClassArr = [s.Part(flames)],
            afterFunctionClassArr =
                [s.Part(new SkillData_Function_Deal { wayClass = s.AtOnce() }), s.Part(new SkillData_Function_TargetChange())],
        })])).Fire();

        Assert.Equal((0, null), (Hero.LossBy(() => Hero.OnDamaged_Func(50, null)), near.Target()));
        Assert.False(Hero.attackClass.TryAttack_Func(near));
        // The flight takes about two seconds: nothing may have happened at 1.95, and the blow must
        // fall within the next .1.
        game.Wait(1.95);
        Assert.Equal(0, far.Lost());
        // A hero under an order keeps her target.
        Hero.SetOrder_OrderCancel_Func();
        game.Until(() => far.Lost() > 0, .1);
        Assert.Equal((250, 0, 0, far), (far.Lost(), near.Lost(), Mate.Lost(), Hero.Target()));
        Assert.Equal((Spot(2, 0), true), (Hero.GetPos_Func(), Hero.IsCollderEnable));
        Assert.Equal(Spot(2, 0), Assert.Single(Zone_Script.ZoneClassList).Node.Position);
        Assert.Equal(50, Hero.LossBy(() => Hero.OnDamaged_Func(50, null)));
    });

    /// <summary>
    /// The landing spot is .2 from the monster, close enough to make it move. At 1.9 of 2 seconds
    /// it must still be exactly where it was.
    /// </summary>
    [Fact]
    public void NobodyMakesRoomForALeaperBeforeTheLanding() => SparInRoundNumbers(game =>
    {
        var monster = Dummy(2);
        SkillData_Function_Jump.Jump_Func(Hero, Spot(1.8f, 0), jumpHeight: 2, duration: 2, 1, null, isWarningPrint: false);
        game.Wait(1.9);
        Assert.Equal(Spot(2, 0), monster.GetPos_Func());
        game.Until(() => monster.GetPos_Func() != Spot(2, 0), .5);
    });

    /// <summary>
    /// Halfway through the 1.5 seconds the body is at its full height of 2. The monster can be hurt
    /// there but not pushed, and its attack succeeds after the other .75 seconds.
    /// </summary>
    [Fact]
    public void SomebodyWhoIsTossedCannotAttackButCanBeHurt() => SparInRoundNumbers(game =>
    {
        var monster = Dummy(1).Padded();
        new SkillData_Function_AirBorne { height = 2, duration = 1.5f }.Activate_Func(Hero, monster);
        game.Wait(.75);

        Assert.Equal(2, monster.ViewClass.GetBodyLocalPos_Func() - monster.GetDefaultHeight_Func(), .05);
        Assert.Equal((50, true), (monster.LossBy(() => monster.OnDamaged_Func(50, null)), monster.IsCollderEnable));
        Assert.False(monster.TryPush_Func(Spot(-1, 0), 1));
        // The condition is itself the attempt to attack, repeated until it succeeds.
        Assert.Equal(.75, game.SecondsUntil(() => monster.attackClass.TryAttack_Func(Hero)), .05);
        Assert.Equal(Spot(1, 0), monster.GetPos_Func());
    });

    /// <summary>
    /// The edge of the shout lies between .8 and 1.3. All characters are searched for the status,
    /// so Mate and Hero are shown to be free of it as well.
    /// </summary>
    [Fact]
    public void AShoutProvokesTheEnemiesInItsRangeAndNoFriend() => SparInTwos(game =>
    {
        var s = Draft();
        var (inside, outside) = (Dummy(.8f), Dummy(1.3f));
        Bind(s.On(s.Self(), [s.Part(new SkillData_Function_Abnormal_Provoke { range = 3, finishConditionClass = s.Seconds(9) })])).Fire();

        Assert.Equal([inside], Character_Script.CharClassList.Where(each => each.IsAbnormalState_Func(AbnormalType.Common_Provoke)));
        Assert.Equal((Hero, null), (inside.Target(), outside.Target()));
    });

    /// <summary>
    /// The distances rank the dummies first, second, third, while Hero's present target is the
    /// second; this tells aiming at the target from aiming at the nearest. Order numbers count from
    /// zero, and one that is too high, such as 9, falls back to the last in the ranking.
    /// MostWounded goes by the share of health, so Nana comes before Robin.
    /// </summary>
    [Fact]
    public void EachWayOfAimingPicksItsOwn() => Spar([HeroType.Red, HeroType.Robin, HeroType.Nana], game =>
    {
        var (s, robin, nana) = (Draft(), Mate, Voyage.Heroes[2]);
        var (second, third, first) = (Dummy(1), Dummy(3), Dummy(-1));
        Hero.AddTarget_Func(second, true);
        // The smaller share of health is the greater number of points.
        Arena.SetHealth(nana.Padded(), .25f);
        Arena.SetHealth(robin, .5f);
        (SkillData_FocusTarget Aim, Character_Script[] Picked)[] cases =
        [
            (s.Target(), [second]),
            (s.NearestEnemy(), [first]),
            (new SkillData_FocusTarget_Character_Nearest { nearestOrderId = 1 }, [second]),
            (new SkillData_FocusTarget_Character_Farthest(), [third]),
            (new SkillData_FocusTarget_Character_Farthest { farthestOrderId = 9 }, [first]),
            (new SkillData_FocusTarget_Character_Range { radius = 2 }, [first]),
            (s.MostWounded(2), [nana, robin]),
            (s.Pick(TargetAlly.Ally, Ranking.All, notSelf: true), [robin, nana]),
            (s.Pick(TargetAlly.Ally, Ranking.Stronger), [Hero]),
            (s.Pick(TargetAlly.Ally, Ranking.Stronger, notSelf: true), [nana]),
        ];
        Assert.All(cases, each =>
        {
            each.Aim.Activate_Func(Hero);
            Assert.Equal(each.Picked, each.Aim.GetSearchableArr_Func(Hero));
        });

        var lot = s.Pick(TargetAlly.Enemy, Ranking.Random);
        // Each draw must give exactly one monster, and 50 draws must reach all three. With even
        // odds, missing one has a chance of about five in a billion.
        Assert.Equal(3, Enumerable.Range(0, 50).Select(_ => Assert.Single(lot.GetSearchableArr_Func(Hero)!)).Distinct().Count());
    }, _ =>
    {
        // The attack damages are far apart, which makes the Stronger ranking plain: Red, then
        // Nana, then Robin.
        foreach (var (type, attackDamage) in ((HeroType, int)[])[(HeroType.Red, 3000), (HeroType.Robin, 10), (HeroType.Nana, 1000)])
            Pinning.Pin(Player.Tables.hero.GetHeroData_Func(type), new { attackDamage });
    });
}
