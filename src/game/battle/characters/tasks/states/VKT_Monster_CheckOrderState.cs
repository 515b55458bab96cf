namespace Driftward.Game;

/// <summary>Succeeds while the monster is under the given order.</summary>
public sealed class VKT_Monster_CheckOrderState(Shared<Monster_Order> order, Monster_Order.OrderState orderState) : TreeTask
{
    public override bool Tick() => order.Value.GetOrderState == orderState;
}
