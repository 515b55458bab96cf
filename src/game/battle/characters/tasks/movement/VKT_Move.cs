namespace Driftward.Game;

/// <summary>One step of the move under way.</summary>
public sealed class VKT_Move(Shared<Character_Move> move) : ActionTask
{
    protected override void Act() => move.Value.Move_Func();
}
