namespace Driftward.Game;

/// <summary>A task that does one thing and always succeeds.</summary>
public abstract class ActionTask : TreeTask
{
    public sealed override bool Tick()
    {
        Act();
        return true;
    }

    protected abstract void Act();
}
