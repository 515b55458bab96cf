namespace Driftward.Game;

/// <summary>Succeeds when the hero carries no gold, or no wood.</summary>
public sealed class VKT_IsEmpty_Conditional(Shared<Hero_Bag> bag, bool isGold) : TreeTask
{
    public override bool Tick() => bag.Value.IsEmpty_Func(isGold);
}
