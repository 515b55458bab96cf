namespace Driftward.Game;

/// <summary>Succeeds while a shared flag is set.</summary>
public sealed class IsChecker(Shared<bool> sharedBool) : TreeTask
{
    public override bool Tick() => sharedBool.Value;
}
