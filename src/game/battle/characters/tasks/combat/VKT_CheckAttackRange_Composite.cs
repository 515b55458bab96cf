namespace Driftward.Game;

/// <summary>Runs its children while the target is within reach.</summary>
public sealed class VKT_CheckAttackRange_Composite(Shared<Character_Attack> attack, Shared<IFieldSearchable> target) : Guard
{
    protected override bool Allows() => attack.Value.CheckAttackRange_Func(target.Value);
}
