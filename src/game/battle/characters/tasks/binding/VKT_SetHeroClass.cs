/*
 * Adds the hero's own parts to the shared variables. The base SetUp must run first, because it
 * fills Character, which is cast here.
 */
namespace Driftward.Game;

/// <summary>The root of a hero's tree.</summary>
public sealed class VKT_SetHeroClass : VKT_SetCharacter
{
    public Shared<Hero_Bag> Bag { get; } = new();
    public Shared<Hero_Submit> Submit { get; } = new();
    public Shared<Hero_Order> Order { get; } = new();

    protected override void SetUp()
    {
        base.SetUp();
        (Bag.Value, Submit.Value, Order.Value) = ((Hero_Script)Character.Value).GetHeroBehaviorGroup_Func();
    }
}
