/*
 * Launches projectiles straight from launch data and checks whom they hit, for how much, and what
 * a pooled one keeps from its last flight. A test either calls Activate_Func with a type, which
 * takes the projectile from the pool and launches it, or spawns one first to set its fields and
 * then activates it. Damage reads as hit points lost since the monster appeared, so totals grow
 * over the rounds of a loop unless a test takes the difference. Several tests depend on the pool
 * handing out the same object again.
 */
using static Driftward.Game.Projectile_Script;
using static Driftward.Tests.Drafts;
using static Driftward.Tests.Sparring;

namespace Driftward.Tests;

public sealed class ProjectileTests
{
    [Fact]
    public void EveryProjectileHurtsItsTargetAndLeavesNothingBehind() => Spar(game =>
    {
        var monster = Dummy(2).Padded();
        Hero.Padded();
        foreach (var type in Enum.GetValues<ProjectileType>().Skip(1))
        {
            // Types below Bee_Normal are shot by the hero and the rest by the monster, so each is
            // aimed at an enemy of its shooter.
            var (shooter, victim) =
                type < ProjectileType.Bee_Normal ? ((Character_Script)Hero, (Character_Script)monster) : (monster, Hero);
            var before = (Shooter: shooter.Lost(), Victim: victim.Lost());

            Activate_Func(type, ActiveData.ActiveData_Func(shooter, 10, shooter.GetBonePos_Func(BoneType.FirePos)), victim);
            game.Until(() => ProjectileClassList.Count + Effect_Script.EffectClassList.Count == 0, 5, $"{type} to end");

            Assert.True(victim.Lost() > before.Victim && shooter.Lost() == before.Shooter, $"{type}");
        }
    });

    [Fact]
    public void PenetrationDecidesHowManyInARowAreHit() => Spar(game =>
    {
        // A positive budget is the number of monsters hit, 0 sets no limit, and -1 hits nobody on
        // the way. The aim is a bare spot, so no target is struck on arrival either.
        foreach (var (budget, hit) in new[] { (2, 2), (0, 3), (-1, 0) })
        {
            Monster_Script[] row = [Dummy(-.5f).Padded(), Dummy(1).Padded(), Dummy(2.5f).Padded()];
            var launch = ActiveData.ActiveData_Func(Hero, 10, Spot(-3, .6f), penetrationNum: budget);
            Activate_Func(ProjectileType.Robin_PenetrateShot, launch, Spot(6, .6f));
            game.Wait(1);

            Assert.Equal(row.Take(hit), row.Where(monster => monster.Lost() > 0));
            // Clears the row, or the next shot would meet these monsters as well.
            Array.ForEach(row, monster => monster.OnDeath_Immediately_Func());
        }
    });

    [Fact]
    public void AShotFliesPastFriendsHitsOneAndReportsWhatItsElementAndTheArmourMadeOfIt() => SparInTwos(game =>
    {
        var (victim, neighbour, reported) = (Dummy(2), Dummy(2.1f), 0);
        Mate.Node.Position = Spot(0, 0);
        StandStill();
        // It hits on its way, or else where it arrives.
        foreach (var (budget, total) in new[] { (1, 150), (-1, 300) })
        {
            // Fire on grass with 100 defence makes 160 × 1.25 × .75 = 150. CriticalHit only
            // decides how the number is printed and multiplies nothing. Both sums run on, so the
            // second shot brings them to 300.
            var launch = ActiveData.ActiveData_Func(Hero, 160, Spot(-3, .6f), DamagePrintType.CriticalHit, penetrationNum: budget,
                onTriggerDel: source => reported += PluralHitData.GetDataList_Func(source)!.Sum(hit => hit.dmg));
            var shot = Activate_Func(ProjectileType.Nana, launch, victim);
            game.Until(() => !shot.IsActive);

            // The neighbour stands .1 behind the victim, so a total of 150 per shot means that
            // just one of them was hit. Mate stands in the line of flight and loses nothing.
            Assert.Equal((total, total, 0), (reported, victim.Lost() + neighbour.Lost(), Mate.Lost()));
            Assert.Equal((DamagePrintType.CriticalHit, "150"), LastPrint());
        }
    });

    [Fact]
    public void ABurstHitsEveryEnemyAroundItsTargetUpToItsLimit() => SparInTwos(game =>
    {
        Monster_Script[] crowd = [Dummy(1).Padded(), Dummy(1.6f).Padded(), Dummy(1.5f, .4f).Padded(), Dummy(4).Padded()];
        Mate.Node.Position = Spot(1.2f, -.4f);
        StandStill();
        // Each hit is 40 × 1.25 = 50. Three of the crowd are within 1.5 of the first, which makes
        // 150; a limit of 2 then adds 100. The fourth is 3 away, and Mate is inside the burst but
        // a friend.
        foreach (var (limit, total) in ((int, int)[])[(10, 150), (2, 250)])
        {
            var shot = PoolingSystem_Manager.Instance.Spawn_Func(ProjectileType.Horus_LargeExplosion)!;
            (shot.targetClass.targetNum, shot.targetClass.hitRange) = (limit, 1.5f);
            shot.Activate_Func(ActiveData.ActiveData_Func(Hero, 40, Spot(-2, .6f)), crowd[0]);
            game.Until(() => !shot.IsActive);

            Assert.Equal((total, 0, 0), (crowd.Sum(monster => monster.Lost()), crowd[3].Lost(), Mate.Lost()));
        }
    });

    [Fact]
    public void AHerosShotFollowsItsTargetAndAMonstersCanBeDodged() => SparInRoundNumbers(game =>
    {
        var monster = Dummy(3).Padded();
        Activate_Func(ProjectileType.Nana, ActiveData.ActiveData_Func(Hero, 40, Spot(-2, .6f)), monster);
        monster.Node.Position = Spot(2, 3);
        game.Until(() => ProjectileClassList.Count == 0);
        Assert.Equal(50, monster.Lost());

        foreach (var type in new[] { ProjectileType.Bee_Normal, ProjectileType.Golem_Grass_Normal, ProjectileType.Trient_Normal })
        {
            foreach (var (y, loss) in ((float, int)[])[(0, 40), (-2.5f, 0)])
            {
                Hero.Node.Position = Spot(-2, 0);
                // Each cast fits one kind of movement and the assignments on the others do
                // nothing. The flight takes 5 / 4 = 1.25 seconds, or the drop or delay 1 second,
                // so nothing lands within the .9 seconds before the hero moves.
                var shot = PoolingSystem_Manager.Instance.Spawn_Func(type)!;
                (shot.movementClass as Projectile_Movement_Strait_Script)?.moveSpeed = 4;
                (shot.movementClass as Projectile_Movement_Drop_Script)?.dropTime = 1;
                (shot.movementClass as Projectile_Movement_Spawn_Script)?.spawnDelayTime = 1;
                shot.Activate_Func(ActiveData.ActiveData_Func(monster, 40, Spot(3, .6f)), Hero);
                Assert.Equal(0, Hero.LossBy(() => game.Wait(.9)));
                Hero.Node.Position = Spot(-2, y);
                Assert.Equal((type, loss), (type, Hero.LossBy(() => game.Wait(2))));
            }
        }
    });

    [Fact]
    public void AShotFliesAtItsSpeedAndWhatItCarriesRidesOnThatFlightOnly() => SparInRoundNumbers(game =>
    {
        var (first, second) = (Dummy(2).Padded(), Dummy(2, 3).Padded());
        var shot = PoolingSystem_Manager.Instance.Spawn_Func(ProjectileType.Nana)!;
        ((Projectile_Movement_Strait_Script)shot.movementClass).moveSpeed = 2;
        // The loads must be set before Activate_Func, as they belong to the next flight alone.
        shot.SetData_Func(new SkillData_FDW_Projectile_Abnormal_Frozen { frozenData = new(1, 9) });
        shot.SetData_Func(new ExternalZoneData_FireWall { sizeType = Zone_Script.ZoneSizeType.Small, durationTime = 1, dealDmgTotal = 2 });
        shot.Activate_Func(ActiveData.ActiveData_Func(Hero, 40, Spot(-2, .3f)), Spot(2, .3f));
        game.Wait(1);
        Assert.Equal(Spot(0, 0).X, shot.Node.Position.X, .05);
        game.Until(() => !shot.IsActive);
        // Puts the monster where the shot ended, so that it stands in the fire for the whole
        // second the zone lasts.
        first.Node.Position = shot.Node.Position;
        game.Wait(1.5);
        // The hit makes 50 and the fire 2 × 200 attack × 1.25 = 500.
        Assert.Equal((550, true), (first.Lost(), first.IsAbnormalState_Func(AbnormalType.Frozen)));

        Assert.Same(shot, Activate_Func(ProjectileType.Nana, ActiveData.ActiveData_Func(Hero, 40, Spot(0, 3)), second));
        game.Until(() => !shot.IsActive);
        Assert.Equal((50, false, 0), (second.Lost(), second.IsAbnormalState_Func(AbnormalType.Frozen), Zone_Script.ZoneClassList.Count));
    });

    [Fact]
    public void AnArrowLooksLikeItsArchersGrade() => GameDriver.Play(Arena.Setup, game =>
    {
        var arena = new Arena(game);
        foreach (var (grade, art) in ((HeroGrade, string)[])[(HeroGrade.Legend_Plus, "legend"), (HeroGrade.Rare, "rare")])
        {
            // The grade goes into the owned record before Enter puts the hero on the field.
            arena.Owned(HeroType.Robin).heroGrade = grade;
            var shot = Activate_Func(ProjectileType.Robin, ActiveData.ActivateData_Func(arena.Enter(0, HeroType.Robin), 1), Spot(3, 3));
            Assert.Equal(Sprite.Get($"projectiles/arrow-{art}"), ((Projectile_View_Sprite_Script)shot.ViewClass!).bodySrder.Sprite);
        }
    });

    [Fact]
    public void ABoomerangHitsOnItsWayOutAndOnItsWayBack() => Spar(game =>
    {
        var hits = 0;
        Dummy(0).Padded().Subscribe_OnDamagedValue_Func(_ => hits++);
        var shot = Activate_Func(
            ProjectileType.Kiba_ActiveSkill, ActiveData.ActiveData_Func(Hero, 10, Spot(-2, .6f), penetrationNum: 0), Spot(4, .6f));
        game.Until(() => hits == 2, 3);

        // Moving the hero during the return shows that the boomerang heads for where he is now,
        // not for the launch spot at -2.
        Hero.Node.Position = Spot(-4, 0);
        var last = shot.Node.Position;
        // The position is noted before each step, so last holds the final one at which the shot
        // was still active.
        for (; shot.IsActive; game.Step())
            last = shot.Node.Position;
        Assert.Equal(2, hits);
        Assert.Equal(Spot(-4, 0).X, last.X, .5);
    });

    [Fact]
    public void ARelaunchedProjectileDoesNotLandOnItsEarlierFlightsTime() => Spar(game =>
    {
        var launch = ActiveData.ActivateData_Func(Hero, 1);
        int StepsOfAFlight(ProjectileType type)
        {
            var (shot, steps) = (Activate_Func(type, launch, Spot(3, 3)), 0);
            for (; shot.IsActive; steps++)
                game.Step();
            return steps;
        }

        foreach (var type in new[] { ProjectileType.Golem_Grass_Normal, ProjectileType.Trient_Normal, ProjectileType.Meteus_Meteor })
        {
            var undisturbed = StepsOfAFlight(type);
            var cancelled = Activate_Func(type, launch, Spot(3, 3));
            game.Step(6);
            cancelled.OnMoveStop_Func();

            // A timer left over from the cancelled flight would end this one about six steps
            // early, well outside the single step allowed.
            Assert.InRange(StepsOfAFlight(type), undisturbed - 1, undisturbed + 1);
        }
    });

    [Fact]
    public void APooledProjectileForgetsItsLastTargetAndItsUnreadHits() => Spar(game =>
    {
        var (first, second) = (Dummy(0, 3).Padded(), Dummy(2).Padded());
        // This launch has no callback, so its hit on the first monster stays unread; if it were
        // kept, the next flight would report it along with its own.
        var shot = Activate_Func(ProjectileType.Nana, ActiveData.ActiveData_Func(Hero, 10, Spot(-2, .6f)), first);
        game.Wait(1);
        var reported = new List<IFieldSearchable>();
        var launch = ActiveData.ActiveData_Func(Hero, 10, Spot(-2, .6f),
            onTriggerDel: source => reported.AddRange(PluralHitData.GetDataList_Func(source)!.Select(hit => hit.hittedIfs)));

        Assert.Same(shot, Activate_Func(ProjectileType.Nana, launch, Spot(2, .6f)));
        game.Wait(1);

        Assert.Equal([second], reported);
    });

    [Fact]
    public void AGuidedShotLetsGoOfATargetThatDies() => Spar(game =>
    {
        var first = Dummy(4);
        var shot = Activate_Func(ProjectileType.Nana, ActiveData.ActiveData_Func(Hero, 10, Spot(-4, .6f)), first);
        first.OnDeath_Immediately_Func();
        Assert.False(shot.TryOnDamage_Func(first, isFindNearTarget: false));
        game.Step();
        // Spawns until the dead target's object is back in play elsewhere. A shot that still held
        // the reference would turn and hit it.
        while (Dummy(-4, 4) != first) { }

        game.Wait(2);

        Assert.All(Voyage.Monsters, monster => Assert.Equal(0, monster.Lost()));
    });

    [Fact]
    public void DividedDamageRoundsHalvesToEven() => Spar(game =>
    {
        var victim = Dummy(0).Padded();
        var shot = PoolingSystem_Manager.Instance.Spawn_Func(ProjectileType.Nana)!;
        shot.dmgDivideCount = 4;
        // A quarter of 10 is 2.5, which becomes 2; rounding halves up would take 3. Shooter and
        // victim are both slimes, so no elemental bonus changes the 10.
        shot.Activate_Func(ActiveData.ActiveData_Func(Dummy(3, 3), 10, Spot(-1, .6f)), victim);
        game.Wait(1);
        Assert.Equal(2, victim.Lost());
    });
}
