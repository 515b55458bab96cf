namespace Driftward.Platform;

/// <summary>A piece of behaviour or look on a <see cref="Node"/>. It is active while it is enabled and its node is live.</summary>
public abstract class Component : IHasNode
{
    private List<Routine>? routines;
    private bool hasStarted;

    public Node Node { get; internal set; } = null!;

    /// <summary>A disabled component gets no step calls and is not drawn; its routines go on.</summary>
    public bool Enabled
    {
        get;
        set
        {
            field = value;
            RefreshActive();
        }
    } = true;

    public bool IsActive { get; private set; }
    public bool IsDestroyed { get; private set; }

    /// <summary>Runs the routine to its first yield. Null when it ended there, or when the node is not live.</summary>
    public Routine? StartRoutine(IEnumerator body)
    {
        if (Node is { IsLive: true } && !IsDestroyed) return Routine.Start(this, body);
        Log.Warning($"A routine of {GetType().Name} was not started, as its node '{Node?.Name}' is hidden.");
        return null;
    }

    public void StopRoutines()
    {
        while (routines is [.., var last]) last.Stop();
    }

    /// <summary>Takes this component off its node for good.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        StopRoutines();
        RefreshActive();
        Node.Detach(this);
        Callback.Raise(OnDestroyed);
    }

    /// <summary>Called once, early in the first step that finds the component active.</summary>
    protected virtual void OnStart() { }

    /// <summary>Called at once whenever the component becomes active.</summary>
    protected virtual void OnShown() { }

    /// <summary>Called at once whenever the component stops being active.</summary>
    protected virtual void OnHidden() { }

    protected virtual void OnDestroyed() { }

    internal void Remember(Routine routine) => (routines ??= []).Add(routine);
    internal void Forget(Routine routine) => routines!.Remove(routine);

    internal void RunStart()
    {
        if (hasStarted || !IsActive) return;
        hasStarted = true;
        try { OnStart(); }
        catch (Exception exception) when (!Engine.IsStarting) { Log.Exception(exception); }
    }

    internal void RefreshActive()
    {
        bool active = Enabled && !IsDestroyed && Node is { IsLive: true };
        if (active == IsActive) return;
        IsActive = active;
        Enlist(Engine.Updates);
        Enlist(Engine.Animations);
        Enlist(Engine.LateUpdates);
        if (active && !hasStarted) Engine.Starting.Enqueue(this);
        try
        {
            if (active) OnShown();
            else OnHidden();
        }
        catch (Exception exception) when (!Engine.IsStarting) { Log.Exception(exception); }
    }

    private void Enlist<T>(PhaseList<T> phase) where T : class
    {
        if (this is not T member) return;
        if (IsActive) phase.Add(member);
        else phase.Remove(member);
    }
}
