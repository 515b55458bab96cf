namespace Driftward.Platform;

/// <summary>A target that can be clicked.</summary>
public sealed class Button : PointerTarget
{
    public event Action? Clicked;

    /// <summary>Raised just before <see cref="Clicked"/> when the click came from the finger.</summary>
    public event Action? Tapped;

    /// <summary>Seconds from one press to the next for which the button takes no further click.</summary>
    public float RestTime { get; set; }

    public bool HasHandler => Clicked is not null;

    public override void Click()
    {
        Callback.Raise(Tapped);
        Invoke();
    }

    /// <summary>Runs the click handlers, without a finger.</summary>
    public void Invoke() => Callback.Raise(Clicked);
}
