namespace Driftward.Game;

/// <summary>A hero's movement, which reports the end of an ordered walk.</summary>
public sealed class Hero_Move : Character_Move
{
    private Hero_Script Hero => (Hero_Script)charClass;

    public override void MoveDone_Func(bool isArrive, bool isTargetOrderChange)
    {
        base.MoveDone_Func(isArrive, isTargetOrderChange);
        if (Hero.GetOrderState_Func() == Hero_Order.HeroOrderState.MoveOverThere)
            Hero.SetOrder_ArrivePos_Func(ArrivePos);
    }

    /// <summary>The walk to the next field only pauses: were it to end, the hero would be left behind.</summary>
    public override void Interrupt_Func(bool isTargetOrderChange)
    {
        if (Hero.orderClass.IsFieldMove)
            charClass.navAgent.Stop();
        else
            base.Interrupt_Func(isTargetOrderChange);
    }

    public override bool CheckFallBackAttackRange_Func(IFieldSearchable target) =>
        target.GetType_Func() != FieldSearchableType.Resource && base.CheckFallBackAttackRange_Func(target);

    public override bool CheckStandingToNextSide_Func(IFieldSearchable target) =>
        target.GetType_Func() == FieldSearchableType.Resource || base.CheckStandingToNextSide_Func(target);
}
