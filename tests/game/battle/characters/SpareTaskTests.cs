/*
 * Ticks behaviour-tree conditions directly, and puts a lobby hero through finding and collecting a
 * resource, without leaving either to a character's own tree. The first test borrows the class
 * objects from the tree roots of the held characters that Spar sets up. The second plays a plain
 * lobby game, turns the hero's tree off and drives search, target and attack by hand, in that
 * order.
 */
using static Driftward.Tests.Sparring;

namespace Driftward.Tests;

/// <summary>What characters can do that no tree and no field asks of them at present.</summary>
public sealed class SpareTaskTests
{
    [Fact]
    public void TheConditionsAndGuardsAnswerForTheirCharacter() => Spar(game =>
    {
        var monster = Dummy(3);
        Hero.moveClass.SetData_Func(isFallBackAttackRange: false, isStandingToNextSide: true);
        game.Step();
        var (hero, foe) = ((VKT_SetHeroClass)Hero.behaviorTree.Root, (VKT_SetMonsterClass)monster.behaviorTree.Root);
        var target = new Shared<IFieldSearchable> { Value = monster };
        // This child succeeds, so a composite that fails does so by its own condition: the monster
        // is no Hero, and it stands at 3 while the hero is held at -2, out of attack range.
        TreeTask[] alive = [new VKT_IsAlive(hero.Character)];
        (TreeTask Task, bool Succeeds)[] cases =
        [
            (new VKT_CheckType(target, FieldSearchableType.Monster), true),
            (new VKT_CheckType_Composite(target, FieldSearchableType.Monster) { Children = alive }, true),
            (new VKT_CheckType_Composite(target, FieldSearchableType.Hero) { Children = alive }, false),
            (new VKT_CheckAttackRange_Composite(hero.Attack, target) { Children = alive }, false),
            (new VKT_IsAlive_Composite(foe.Character) { Children = alive }, true),
            (new VKT_IsStandingToNextSide(hero.Move, target), true),
            (new VKT_CheckAniPlaying(foe.View, AnimationType.Move), false),
            (new IsIdleState(foe.Idle), true),
            (new VKT_Hero_IsOrderState(hero.Order), true),
            (new VKT_Monster_CheckOrderState(foe.Order, Monster_Order.OrderState.WaitToOrder), false),
            (new VKT_CheckSubmitable(hero.Submit), false),
            (new VKT_IsSubmitState(hero.Submit), false),
        ];

        // A Sequence stops at its first failing child, here the third, so the tree cannot give the
        // later answers; each task is ticked by itself after this step.
        Node.Create("Tree").Add(new BehaviourTree { Root = new Sequence([.. cases.Select(row => row.Task)]) });
        game.Step();

        Assert.All(cases, row => Assert.Equal(row.Succeeds, row.Task.Tick()));

        Battle.heroTargetSearchDelay = 1.25f;
        var search = new VKT_SearchNearestTargetTimer();
        var tree = Node.Create("Search").Add(new BehaviourTree { Root = search });
        game.Step();
        // Left on, the tree could use up the very firing that SecondsUntil waits for.
        tree.Enabled = false;
        Assert.Equal(1.25, game.SecondsUntil(search.Tick), .1);
    });

    [Fact]
    public void InTheLobbyAHeroFindsAResourceAndStoopsToCollectIt() => GameDriver.Play(Voyage.At(1, 1), game =>
    {
        var hero = Hero;
        hero.behaviorTree.Enabled = false;
        var stump = Node.Create("Stump").Add(new Stump { summonType = default, viewClass = null!, spawnClass = null! });
        stump.Node.Add(new CircleCollider { Radius = .5f, Layer = DataBase_Manager.Field.LayerMask_FieldSearchable });
        // At distance zero the stump is within the 1.5 that the hero reaches for a resource, so no
        // walking is needed.
        stump.Node.Position = hero.GetPos_Func();
        var search = hero.Node.Add(new Hero_Search());
        search.Init_Func(hero);
        search.SetSearchableState_Func(true);
        var blows = 0;
        hero.Subscribe_NormalAtkDone_Func(() => blows++);

        Assert.True(search.TryGetSearchNearestTarget_Func(out var found));
        Assert.Same(stump, found);
        Assert.Equal(1.5f, hero.GetAttackRange_Func(found));
        hero.ClearTarget_Func();
        hero.AddTarget_Func(found);
        hero.attackClass.TryAttack_Func(found);

        Assert.Equal(AnimationType.Collect, hero.GetCurrentAniState_Func());
        game.Until(() => blows == 1, 1);
    });

    /// <summary>A summoned unit is the smallest searchable there is, so this one poses as a resource.</summary>
    private sealed class Stump : Abnormal_Summon_Shield, IFieldSearchable
    {
        /// <summary>
        /// The class names the interface again, so calls through IFieldSearchable land here and not
        /// in the base class.
        /// </summary>
        FieldSearchableType IFieldSearchable.GetType_Func() => FieldSearchableType.Resource;
        bool IFieldSearchable.IsAlive_Func() => true;
    }
}
