namespace Driftward.Game;

/// <summary>Succeeds while the idle clip plays.</summary>
public sealed class IsIdleState(Shared<Character_Idle> idle) : TreeTask
{
    public override bool Tick() => idle.Value.IsIdleState;
}
