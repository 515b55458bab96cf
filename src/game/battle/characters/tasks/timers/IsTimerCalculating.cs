namespace Driftward.Game;

/// <summary>Succeeds until the deadline, and notes when it has passed.</summary>
public sealed class IsTimerCalculating(Shared<double> deadline, Shared<bool> isRunning) : TreeTask
{
    public override bool Tick()
    {
        var isBefore = Time.Game < deadline.Value;
        isRunning.Value &= isBefore;
        return isBefore;
    }
}
