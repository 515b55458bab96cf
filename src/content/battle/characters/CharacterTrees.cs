using FieldState = Driftward.Game.FieldSystem_Manager.FieldState;
using HeroOrder = Driftward.Game.Hero_Order.HeroOrderState;

namespace Driftward.Content;

/// <summary>How heroes, monsters and chapter bosses decide what to do. In a selector the earlier branch has priority.</summary>
public static class CharacterTrees
{
    /// <summary>Seconds after which a character that cannot get into place strikes from where it stands.</summary>
    private const float Patience = 1;

    private const float SecondsPerLoad = .35f;

    public static TreeTask Hero()
    {
        var hero = new VKT_SetHeroClass();
        hero.Children =
        [
            new Selector(
                new Sequence(IsBusy(hero), new Selector(IsOrdered(HeroOrder.MoveOverThere), Halt(hero))),
                new Sequence(IsOrdered(HeroOrder.MoveOverThere), new Selector(KeepMoving(hero), new OnIdle(hero.Idle))),
                new Sequence(new Selector(IsOrdered(HeroOrder.WaitByEvent), IsOutOfPlay()), Stand(hero)),
                Fight(hero),
                Search(hero, new VKT_SearchNearestTargetTimer(), CharacterType.Monster),
                Deliver(hero),
                KeepMoving(hero),
                new Sequence(IsInLobby(), Wander(hero)),
                new OnIdle(hero.Idle)),
        ];
        return hero;

        TreeTask IsOrdered(HeroOrder order) => new VKT_Hero_CheckOrderState(hero.Order, order);
    }

    public static TreeTask Monster()
    {
        var monster = new VKT_SetMonsterClass();
        monster.Children =
        [
            new Selector(
                new Sequence(IsBusy(monster), Halt(monster)),
                new Sequence(new Selector(new VKT_Monster_IsOrderState(monster.Order), IsOutOfPlay()), Stand(monster)),
                Fight(monster),
                Search(monster, new VKT_Timer(.3f, endRandTime: .5f), CharacterType.Hero),
                KeepMoving(monster),
                Wander(monster),
                new OnIdle(monster.Idle)),
        ];
        return monster;
    }

    public static TreeTask ChapterBoss()
    {
        var boss = new VKT_SetChapBoss();
        boss.Children =
        [
            new IsFieldState(FieldState.Playing),
            new VKT_ChapBoss_CheckPatternState(boss.Pattern, WorldBoss_SkillPattern.PatternState.Prepared),
            new VKT_ChapBoss_OnPattern(boss.Pattern),
        ];
        return boss;
    }

    // Were the tree to attack again during a clip, skills that begin on an attack would fire in every step.
    private static TreeTask IsBusy(VKT_SetCharacter self) => new VKT_CheckAniPlayingArr(
        self.View, AnimationType.Attack, AnimationType.Damaged, AnimationType.Collect,
        AnimationType.Hero_ActiveSkill_1, AnimationType.Hero_ActiveSkill_2, AnimationType.Hero_PassiveSkill_1);

    private static TreeTask IsOutOfPlay() => new Inverter(new IsFieldState(FieldState.Playing));

    // No stage with characters in it is in state None, and the lobby passes every test of the state.
    private static TreeTask IsInLobby() => new IsFieldState(FieldState.None);

    private static TreeTask Halt(VKT_SetCharacter self) => new VKT_StopMove(self.Character);

    private static TreeTask Stand(VKT_SetCharacter self) => new Sequence(Halt(self), new OnIdle(self.Idle));

    private static TreeTask KeepMoving(VKT_SetCharacter self) =>
        new Sequence(new VKT_IsMoveState_Conditional(self.Move), new VKT_Move(self.Move));

    private static TreeTask Wander(VKT_SetCharacter self) =>
        new Sequence(new VKT_Timer(10, endRandTime: 10), new VKT_SetMoveState_FreeMove(self.Move));

    private static TreeTask Search(VKT_SetCharacter self, VKT_Timer pace, CharacterType enemies)
    {
        var found = new Shared<IFieldSearchable>();
        return new Sequence(
            pace, new TryGetSearchNearestTarget_Conditional(self.Search, found, enemies), new VKT_AddTarget(self.Targets, found));
    }

    // Whoever stands within reach stays there: an archer that backed away from a chaser would turn twice for every shot. It attacks in
    // every step, as that also turns it to its target while the interval runs.
    private static TreeTask Fight(VKT_SetCharacter self)
    {
        var target = new Shared<IFieldSearchable>();
        var isInRange = new VKT_CheckAttackRange_Conditional(self.Attack, target);
        var isInPlace = new Sequence(new VKT_CheckReach(self.Character, target), new VKT_CheckAttackAngle_Conditional(self.Move, target));
        var (deadline, isWaiting) = (new Shared<double>(), new Shared<bool>());
        var renewPatience = new TimerStarter(deadline, isWaiting, Patience);
        var isPatient = new IsTimerCalculating(deadline, isWaiting);
        var isReady = new VKT_CheckAttackIntervalReady(self.Attack);
        var attack = new VKT_Char_Attack(self.Attack, target);
        var failAndRenewPatience = new Inverter(renewPatience);
        return new Sequence(
            new Selector(new VKT_TryGetTarget_Conditional(self.Targets, target), failAndRenewPatience),
            new Selector(
                new Sequence(isInRange, isReady, new Inverter(isPatient), Stand(self), attack, renewPatience),
                new Sequence(isInPlace, Stand(self), renewPatience, attack),
                new Sequence(
                    new Selector(isInRange, renewPatience), new VKT_SetMoveState_Target(self.Move, target), new VKT_Move(self.Move))));
    }

    // One call hands over one load of gold. Outside the lobby neither branch can succeed.
    private static TreeTask Deliver(VKT_SetHeroClass hero) => new Sequence(
        new Inverter(new VKT_IsEmpty_Conditional(hero.Bag, isGold: true)),
        new Selector(
            new Sequence(
                new VKT_CheckSubmitRange(hero.Character, hero.Submit),
                Stand(hero),
                new Selector(
                    new Inverter(new VKT_Timer(SecondsPerLoad)),
                    new Sequence(new VKT_SubmitStart(hero.Submit), new VKT_OnSubmit(hero.Submit)))),
            new Sequence(new VKT_SetSubmitMove(hero.Move), new VKT_Move(hero.Move))));
}
