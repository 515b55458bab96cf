using static Driftward.Game.Projectile_Script;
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
        foreach (var (budget, hit) in new[] { (2, 2), (0, 3), (-1, 0) })
        {
            Monster_Script[] row = [Dummy(-.5f).Padded(), Dummy(1).Padded(), Dummy(2.5f).Padded()];
            var launch = ActiveData.ActiveData_Func(Hero, 10, Spot(-3, .6f), penetrationNum: budget);
            Activate_Func(ProjectileType.Robin_PenetrateShot, launch, Spot(6, .6f));
            game.Wait(1);

            Assert.Equal(row.Take(hit), row.Where(monster => monster.Lost() > 0));
            Array.ForEach(row, monster => monster.OnDeath_Immediately_Func());
        }
    });

    [Fact]
    public void ABoomerangHitsOnItsWayOutAndOnItsWayBack() => Spar(game =>
    {
        var hits = 0;
        Dummy(0).Padded().Subscribe_OnDamagedValue_Func(_ => hits++);
        Activate_Func(
            ProjectileType.Kiba_ActiveSkill, ActiveData.ActiveData_Func(Hero, 10, Spot(-2, .6f), penetrationNum: 0), Spot(4, .6f));
        game.Until(() => ProjectileClassList.Count == 0, 3);
        Assert.Equal(2, hits);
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

            Assert.InRange(StepsOfAFlight(type), undisturbed - 1, undisturbed + 1);
        }
    });

    [Fact]
    public void APooledProjectileForgetsItsLastTargetAndItsUnreadHits() => Spar(game =>
    {
        var (first, second) = (Dummy(0, 3).Padded(), Dummy(2).Padded());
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
        Activate_Func(ProjectileType.Nana, ActiveData.ActiveData_Func(Hero, 10, Spot(-4, .6f)), first);
        first.OnDeath_Immediately_Func();
        game.Step();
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
        shot.Activate_Func(ActiveData.ActiveData_Func(Dummy(3, 3), 10, Spot(-1, .6f)), victim);
        game.Wait(1);
        Assert.Equal(2, victim.Lost());
    });
}
