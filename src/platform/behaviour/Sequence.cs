namespace Driftward.Platform;

/// <summary>Fails with the first child that does.</summary>
public sealed class Sequence : CompositeTask
{
    public Sequence(params TreeTask[] children) => Children = children;

    public override bool Tick() => !TickUntil(false);
}
