namespace Driftward.Game;

/// <summary>Succeeds while a move is under way.</summary>
public sealed class VKT_IsMoveState_Conditional(Shared<Character_Move> move) : TreeTask
{
    public override bool Tick() => move.Value.IsMoveState;
}
