/*
 * Holds one order as a state together with its object: a monster, a resource or a point. The
 * SetOrder methods start an order, and most of them also start a countdown after which it lapses.
 * Reports from the hero's attack and movement, or of a removed target, come back through the other
 * methods and end the order only if they concern its own object. CancelOrder_Func is the common
 * way back to WaitToOrder.
 */
namespace Driftward.Game;

/// <summary>The order that a hero is under. While one is in force, the hero picks no targets of its own.</summary>
public sealed class Hero_Order : HeroComponent
{
    /// <summary>
    /// Compared with a squared distance, so points count as the same up to 0.00001 apart.
    /// </summary>
    private const float SamePointSquared = 1e-10f;
    /// <summary>
    /// Stands for no ordered point; it lies so far out that an ordinary arrival does not match it.
    /// </summary>
    private static readonly Vector2 Nowhere = new(99999);

    private Monster_Script? monsterClass;
    private FieldResource_Script? fieldResourceClass;
    private Vector2 arrivePos = Nowhere;
    private Routine? orderStatePeriodCor;
    private float orderStatePeriodTime;
    private bool isWaitForNextOrder;

    public enum HeroOrderState
    {
        WaitToOrder = 0,
        MoveOverThere = 10,
        CloseResource = 20,
        AttackMonster = 30,
        WaitByEvent = 40,
    }

    public HeroOrderState OrderState { get; private set; }

    /// <summary>
    /// Waiting for an event counts as an order too, so such a hero does not turn on its attackers
    /// either.
    /// </summary>
    public bool IsOrderState => OrderState != HeroOrderState.WaitToOrder;

    /// <summary>On the way to the next field.</summary>
    public bool IsFieldMove => OrderState == HeroOrderState.MoveOverThere && isWaitForNextOrder;

    public void Activate_Func() => OrderState = HeroOrderState.WaitToOrder;

    public void CancelOrder_Func()
    {
        (OrderState, isWaitForNextOrder) = (HeroOrderState.WaitToOrder, false);
        (monsterClass, fieldResourceClass, arrivePos) = (null, null, Nowhere);
        orderStatePeriodCor?.Stop();
    }

    public void SetOrder_EventState_Func() => Begin(HeroOrderState.WaitByEvent);

    /// <summary>
    /// Does not go through Begin, which would empty the target list and so break off a fight that
    /// is already under way.
    /// </summary>
    public void SetOrder_AttackMonster_Func(Monster_Script monster)
    {
        // Setting off would cut the swing short, so a hero who is at it already, or near enough, fights on.
        var isEngaged = (heroClass.TryGetTarget_Func(out var target) && target == monster)
            || heroClass.attackClass.CheckAttackRange_Func(monster);
        (OrderState, monsterClass) = (HeroOrderState.AttackMonster, monster);
        ((Hero_Target)heroClass.targetClass).AddTarget_ForcedByOrder_Func(monster);
        if (!isEngaged)
            heroClass.SetMoveState_Func(monster);
        OnOrderStatePeriod_Func();
    }

    public void SetOrder_HitResource_Func(FieldResource_Script resource)
    {
        Begin(HeroOrderState.CloseResource);
        fieldResourceClass = resource;
        OnOrderStatePeriod_Func();
    }

    /// <param name="isPeriodOrder">The order lapses when it takes too long.</param>
    /// <param name="isWaitForNextOrder">On arrival the hero stands and waits.</param>
    public void SetOrder_MoveOverThere_Func(Vector2 arrivePos, bool isPeriodOrder, bool isWaitForNextOrder)
    {
        Begin(HeroOrderState.MoveOverThere);
        (this.arrivePos, this.isWaitForNextOrder) = (arrivePos, isWaitForNextOrder);
        // The point must be taken unchanged. Were it moved to valid ground, the ArrivePos that
        // Hero_Move reports could differ from the stored point and the arrival would not be
        // recognised.
        heroClass.SetMoveState_Func(arrivePos, isCheckedVaildPos: true);
        if (isPeriodOrder)
            OnOrderStatePeriod_Func();
    }

    /// <summary>
    /// The order is fulfilled as soon as the monster is attacked; a report on any other monster
    /// leaves it in force.
    /// </summary>
    public void AttackBeginMonster_Func(Monster_Script monster) => CancelWhen(HeroOrderState.AttackMonster, monster == monsterClass);

    public void MonsterDie_Func(Monster_Script monster) => AttackBeginMonster_Func(monster);

    public void AttackBeginFieldResource_Func(FieldResource_Script resource) =>
        CancelWhen(HeroOrderState.CloseResource, resource == fieldResourceClass);

    public void FieldResourceRemove_Func(FieldResource_Script resource) => AttackBeginFieldResource_Func(resource);

    /// <summary>
    /// Hero_Move calls this whenever an ordered walk ends, arrived or not, and passes the walk's
    /// destination, not the hero's position. An interrupted walk to the ordered point therefore
    /// ends here as well.
    /// </summary>
    public void ArrivePos_Func(Vector2 arrivePos)
    {
        if (isWaitForNextOrder)
        {
            // Cancelling comes first because it resets the state and stops the countdown, which
            // would otherwise go on to cancel the waiting state set next.
            CancelOrder_Func();
            OrderState = HeroOrderState.WaitByEvent;
        }
        else if (OrderState == HeroOrderState.MoveOverThere && Vector2.DistanceSquared(arrivePos, this.arrivePos) <= SamePointSquared)
        {
            // In the first case the order is not cancelled here; the arrival is only passed on to
            // the user control.
            if (UserControl_Manager.Instance.CheckWaitWhenArriveByMoveOrder_Func())
                UserControl_Manager.Instance.ArriveHero_Func();
            else
                CancelOrder_Func();
        }
    }

    /// <summary>
    /// The object of an earlier order may stay in its field. CancelWhen checks the state first, so
    /// a leftover monster does not count under a resource order.
    /// </summary>
    private void Begin(HeroOrderState state)
    {
        OrderState = state;
        heroClass.ClearTarget_Func();
    }

    private void CancelWhen(HeroOrderState state, bool isOrderedTarget)
    {
        if (OrderState == state && isOrderedTarget)
            CancelOrder_Func();
    }

    private void OnOrderStatePeriod_Func()
    {
        orderStatePeriodTime = DataBase_Manager.Instance.order.maxForcedOrderPreiod;
        // One routine serves successive orders. With a limit of 10 and 3 left, a new order just
        // refills the time to 10.
        if (orderStatePeriodCor is not { IsRunning: true })
            orderStatePeriodCor = StartRoutine(OnOrderStatePeriod_Cor());
    }

    private IEnumerator OnOrderStatePeriod_Cor()
    {
        while (orderStatePeriodTime > 0 && OrderState is not (HeroOrderState.WaitToOrder or HeroOrderState.WaitByEvent))
        {
            yield return null;
            orderStatePeriodTime -= Time.Delta;
        }

        CancelOrder_Func();
    }
}
