namespace Driftward.Platform;

/// <summary>Takes the finger within its node's rectangle, so that nothing behind gets it. On its own it is a blocker.</summary>
public class PointerTarget : Component
{
    /// <summary>The finger came down here.</summary>
    public event Action? Pressed;

    /// <summary>The finger that came down here lifted, slid off or began to drag a scroll view.</summary>
    public event Action? Released;

    /// <summary>While this answers false the finger passes through to what is behind.</summary>
    public Func<bool>? IsSolid { get; set; }

    public virtual bool Covers(Vector2 point) => Node.World.GetDeterminant() != 0 && Node.Rect.Contains(Node.ToLocal(point));

    /// <summary>The finger came down and lifted here.</summary>
    public virtual void Click() { }

    internal virtual void Press() => Callback.Raise(Pressed);
    internal void Release() => Callback.Raise(Released);
}
