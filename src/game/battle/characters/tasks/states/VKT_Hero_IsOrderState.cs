namespace Driftward.Game;

/// <summary>Succeeds while the hero is under any order.</summary>
public sealed class VKT_Hero_IsOrderState(Shared<Hero_Order> order) : TreeTask
{
    public override bool Tick() => order.Value.IsOrderState;
}
