namespace Driftward.Tests;

/// <summary>Always rolls the same fraction of the range.</summary>
internal sealed class FixedRoll(double fraction) : Random(1)
{
    public override int Next(int maxValue) => (int)(fraction * (maxValue - 1));
}
