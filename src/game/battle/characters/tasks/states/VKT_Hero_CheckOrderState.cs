namespace Driftward.Game;

/// <summary>Succeeds while the hero is under the given order.</summary>
public sealed class VKT_Hero_CheckOrderState(Shared<Hero_Order> order, Hero_Order.HeroOrderState orderState) : TreeTask
{
    public override bool Tick() => order.Value.OrderState == orderState;
}
