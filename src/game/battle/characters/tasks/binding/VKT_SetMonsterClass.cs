/*
 * Adds the monster's own parts to the shared variables, after the base SetUp has filled Character
 * and Monster_Script.Init_Func has built the support component.
 */
namespace Driftward.Game;

/// <summary>The root of a monster's tree.</summary>
public sealed class VKT_SetMonsterClass : VKT_SetCharacter
{
    public Shared<Monster_Order> Order { get; } = new();
    public Shared<Monster_BattleSupport> SupportBattle { get; } = new();

    protected override void SetUp()
    {
        base.SetUp();
        var monster = (Monster_Script)Character.Value;
        (SupportBattle.Value, Order.Value) = (monster.BattleSupportClass, monster.OrderClass);
    }
}
