/*
 * Reads the shared target when it acts, so another task must have noted one earlier.
 */
namespace Driftward.Game;

/// <summary>Sets off towards the target.</summary>
public sealed class VKT_SetMoveState_Target(Shared<Character_Move> move, Shared<IFieldSearchable> target) : ActionTask
{
    protected override void Act() => move.Value.SetMoveState_Func(target.Value);
}
