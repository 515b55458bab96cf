/*
 * Passes orders and reports on to orderClass, so that callers need only the hero. Orders set the
 * state; reports of an attack, a death, a removal or an arrival clear it when they match the
 * order. Hero_Attack and Hero_Move send such reports themselves, which closes the circle from
 * order to fulfilment.
 */
namespace Driftward.Game;

// The orders that the player, the field and the tutorial give, and the reports that end them.
public sealed partial class Hero_Script
{
    /// <summary>Whether any order is in force.</summary>
    public bool CheckOrderState_Func() => orderClass.IsOrderState;

    public Hero_Order.HeroOrderState GetOrderState_Func() => orderClass.OrderState;

    /// <summary>
    /// By default the walk lapses after the time limit and the hero does not wait for a further
    /// order on arrival.
    /// </summary>
    public void SetOrder_MoveOverThere_Func(Vector2 arrivePos, bool isPeriodOrder = true, bool isWaitForNextOrder = false) =>
        orderClass.SetOrder_MoveOverThere_Func(arrivePos, isPeriodOrder, isWaitForNextOrder);

    /// <summary>The walk to the next field, where the hero then waits.</summary>
    public void SetOrder_FieldMoveEvent_Func(Vector2 arrivePos)
    {
        // Comes before the order, so that the conditions have already reacted when the walk is
        // set.
        abnormalConditionClass.SetOrder_FieldMoveEvent_Func();
        SetOrder_MoveOverThere_Func(arrivePos, isPeriodOrder: false, isWaitForNextOrder: true);
    }

    public void SetOrder_AttackMonster_Func(Monster_Script monster) => orderClass.SetOrder_AttackMonster_Func(monster);

    public void SetOrder_HitResource_Func(FieldResource_Script resource) => orderClass.SetOrder_HitResource_Func(resource);

    /// <summary>
    /// Matters when somebody else kills the ordered monster: without it the hero would stay under
    /// the order until the time ran out.
    /// </summary>
    public void SetOrder_MonsterDie_Func(Monster_Script monster) => orderClass.MonsterDie_Func(monster);

    public void SetOrder_FieldResourceRemove_Func(FieldResource_Script resource) => orderClass.FieldResourceRemove_Func(resource);

    public void SetOrder_AttackBeginMonster_Func(Monster_Script monster) => orderClass.AttackBeginMonster_Func(monster);

    public void SetOrder_AttackBeginFieldResource_Func(FieldResource_Script resource) => orderClass.AttackBeginFieldResource_Func(resource);

    public void SetOrder_ArrivePos_Func(Vector2 arrivePos) => orderClass.ArrivePos_Func(arrivePos);

    /// <summary>
    /// Empties the target list and holds the hero in WaitByEvent, until another order or a
    /// cancellation replaces that state.
    /// </summary>
    public void SetOrder_OnEvent_Func() => orderClass.SetOrder_EventState_Func();

    public void SetOrder_OrderCancel_Func() => orderClass.CancelOrder_Func();
}
