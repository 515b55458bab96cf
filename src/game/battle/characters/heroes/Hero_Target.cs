/*
 * Filters targets by the hero's order state: AddTarget_Func silently drops unordered ones while an
 * order holds, and a monster's death reaches the hero's order only after the base handling.
 */
namespace Driftward.Game;

/// <summary>A hero's targets. Under an order, only the order adds to them.</summary>
public sealed class Hero_Target : Character_Target
{
    private Hero_Script Hero => (Hero_Script)charClass;

    public override void AddTarget_Func(IFieldSearchable? target, bool isCalledOrder)
    {
        if (isCalledOrder || !Hero.CheckOrderState_Func())
            base.AddTarget_Func(target, isInsertForced: false);
    }

    public void AddTarget_ForcedByOrder_Func(Monster_Script monster)
    {
        // The insert below is not forced, so the old targets are cleared first.
        ClearTarget_Func();
        AddTarget_Func(monster, isCalledOrder: true);
    }

    protected override void CallDel_DeathTarget_Func(IFieldSearchable target)
    {
        base.CallDel_DeathTarget_Func(target);
        if (target is Monster_Script monster)
            Hero.SetOrder_MonsterDie_Func(monster);
    }
}
