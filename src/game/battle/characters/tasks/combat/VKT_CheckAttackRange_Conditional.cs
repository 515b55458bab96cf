namespace Driftward.Game;

/// <summary>Succeeds when the target is within reach.</summary>
public sealed class VKT_CheckAttackRange_Conditional(Shared<Character_Attack> attack, Shared<IFieldSearchable> target) : TreeTask
{
    public override bool Tick() => attack.Value.CheckAttackRange_Func(target.Value);
}
