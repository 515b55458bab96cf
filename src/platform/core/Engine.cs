namespace Driftward.Platform;

/// <summary>Runs the fixed logic step and raises the application's notices.</summary>
public static class Engine
{
    internal static readonly PhaseList<IUpdated> Updates = new();
    internal static readonly PhaseList<IAnimated> Animations = new();
    internal static readonly PhaseList<ILateUpdated> LateUpdates = new();
    internal static readonly Queue<Component> Starting = new();

    /// <summary>Raised with true when the window is minimised and with false when it comes back.</summary>
    public static event Action<bool>? PauseChanged;

    /// <summary>Raised once before the application ends, while everything still exists.</summary>
    public static event Action? Quitting;

    /// <summary>While set, the host runs steps as fast as it can instead of sixty a second.</summary>
    public static bool Hurry { get; set; }

    /// <summary>
    /// While set, an exception is not logged and survived but reaches the host, since it would leave the start-up waiting for ever.
    /// Steps write no preferences meanwhile, so a start that fails leaves them as they were.
    /// </summary>
    public static bool IsStarting { get; set; }

    public static bool IsPaused { get; private set; }
    public static bool HasQuit { get; private set; }

    public static void Step()
    {
        Time.Advance();
        Scenes.Step();
        Pointer.Step();
        while (Starting.TryDequeue(out var component)) component.RunStart();
        Updates.Run(static item => item.Update());
        Routine.StepAll();
        Animations.Run(static item => item.Animate());
        Tween.StepAll();
        LateUpdates.Run(static item => item.LateUpdate());
        Triggers.Step();
        Layout.StepAll();
        if (!IsStarting) Preferences.Step();
    }

    public static void SetPaused(bool paused)
    {
        if (paused == IsPaused) return;
        IsPaused = paused;
        Callback.Raise(PauseChanged, paused);
        Preferences.Flush();
    }

    public static void Quit()
    {
        if (HasQuit) return;
        (HasQuit, IsStarting) = (true, false);
        Callback.Raise(Quitting);
        Preferences.Flush();
    }

    /// <summary>Ends without the quit notice and without writing, as what is half started must not be saved.</summary>
    public static void Abandon() => HasQuit = true;
}
