namespace Driftward.Platform;

/// <summary>A task with children. Once one of them has disabled the tree, no more are ticked.</summary>
public abstract class CompositeTask : TreeTask
{
    public TreeTask[] Children { get; set; } = [];

    /// <summary>Ticks children in order until one gives <paramref name="answer"/>, and says whether one did.</summary>
    protected bool TickUntil(bool answer)
    {
        foreach (var child in Children)
        {
            if (child.Tick() == answer) return true;
            if (!Tree.IsActive) break;
        }
        return false;
    }

    internal override void SetUpAll(BehaviourTree tree)
    {
        base.SetUpAll(tree);
        foreach (var child in Children) child.SetUpAll(tree);
    }
}
