namespace Driftward.Game;

/// <summary>Succeeds while the monster is under any order.</summary>
public sealed class VKT_Monster_IsOrderState(Shared<Monster_Order> order) : TreeTask
{
    public override bool Tick() => order.Value.IsOrderState;
}
