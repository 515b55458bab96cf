namespace Driftward.Platform;

/// <summary>A target that can be clicked.</summary>
public sealed class Button : PointerTarget
{
    public event Action? Clicked;

    /// <summary>Raised just before <see cref="Clicked"/> when the click came from the finger.</summary>
    public event Action? Tapped;

    /// <summary>While false the button still takes the finger and reports presses, but no click.</summary>
    public bool Interactable { get; set; } = true;

    public override void Click()
    {
        if (!Interactable) return;
        Callback.Raise(Tapped);
        Invoke();
    }

    /// <summary>Runs the click handlers, whatever state the button is in.</summary>
    public void Invoke() => Callback.Raise(Clicked);
}
