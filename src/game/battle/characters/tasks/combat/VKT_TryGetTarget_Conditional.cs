namespace Driftward.Game;

/// <summary>Succeeds when the character has a live target, and notes it.</summary>
public sealed class VKT_TryGetTarget_Conditional(Shared<Character_Target> targets, Shared<IFieldSearchable> target) : TreeTask
{
    public override bool Tick()
    {
        if (!targets.Value.TryGetTarget_Func(out var found))
            return false;

        target.Value = found;
        return true;
    }
}
