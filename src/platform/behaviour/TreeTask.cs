namespace Driftward.Platform;

/// <summary>A node of a behaviour tree. It answers within the tick: true for success.</summary>
public abstract class TreeTask
{
    protected BehaviourTree Tree { get; private set; } = null!;

    public abstract bool Tick();

    /// <summary>Called once, before the tree's first tick, parents first.</summary>
    protected virtual void SetUp() { }

    internal virtual void SetUpAll(BehaviourTree tree)
    {
        Tree = tree;
        SetUp();
    }
}
