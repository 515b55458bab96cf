/*
 * Keeps a single state that the monster's tree reads: an event sets it and may clear the targets,
 * and a cancel or the next spawn resets it, so no order outlives a pooled life.
 */
namespace Driftward.Game;

/// <summary>Whether a field event holds a monster still.</summary>
public sealed class Monster_Order : CharacterComponent
{
    public enum OrderState
    {
        WaitToOrder = 0,
        WaitByEvent = 100,
    }

    public OrderState GetOrderState { get; private set; }

    public bool IsOrderState => GetOrderState != OrderState.WaitToOrder;

    public void SetOrder_EventState_Func(bool isClearTarget)
    {
        GetOrderState = OrderState.WaitByEvent;
        if (isClearTarget)
            charClass.ClearTarget_Func();
    }

    public void CancelOrder_Func() => GetOrderState = OrderState.WaitToOrder;
}
