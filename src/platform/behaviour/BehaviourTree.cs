namespace Driftward.Platform;

/// <summary>Ticks a tree of tasks from its root in every step while it is enabled. The tasks keep their state when it is not.</summary>
public sealed class BehaviourTree : Component, IUpdated
{
    private bool isSetUp;

    public required TreeTask Root { get; init; }

    void IUpdated.Update()
    {
        if (!isSetUp) Root.SetUpAll(this);
        isSetUp = true;
        Root.Tick();
    }
}
