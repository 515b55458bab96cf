namespace Driftward.Platform;

/// <summary>Succeeds when its child fails.</summary>
public sealed class Inverter : CompositeTask
{
    public Inverter(TreeTask child) => Children = [child];

    public override bool Tick() => TickUntil(false);
}
