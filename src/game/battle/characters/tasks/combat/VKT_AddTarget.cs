namespace Driftward.Game;

/// <summary>Offers the noted target to the character.</summary>
public sealed class VKT_AddTarget(Shared<Character_Target> targets, Shared<IFieldSearchable> target) : ActionTask
{
    protected override void Act() => targets.Value.AddTarget_Func(target.Value, false);
}
