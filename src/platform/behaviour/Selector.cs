namespace Driftward.Platform;

/// <summary>Succeeds with the first child that does.</summary>
public sealed class Selector : CompositeTask
{
    public Selector(params TreeTask[] children) => Children = children;

    public override bool Tick() => TickUntil(true);
}
