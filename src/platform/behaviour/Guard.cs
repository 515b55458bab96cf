namespace Driftward.Platform;

/// <summary>Runs its children as a sequence while its condition holds, and fails when it does not.</summary>
public abstract class Guard : CompositeTask
{
    public override bool Tick() => Allows() && !TickUntil(false);

    protected abstract bool Allows();
}
