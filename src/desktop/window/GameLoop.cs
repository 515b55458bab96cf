using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Driftward.Desktop;

/// <summary>Runs sixty steps a second and draws after them, until the window is closed or the process is told to end. Then quits.</summary>
public sealed class GameLoop(GameWindow window)
{
    private static readonly TimeSpan HurriedFrame = TimeSpan.FromMilliseconds(40), MinimisedNap = TimeSpan.FromMilliseconds(100);

    private readonly Pace pace = new();
    private volatile bool isToldToEnd;

    public void Run()
    {
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, EndSoon);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, EndSoon);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, EndSoon);
        while (!isToldToEnd && !window.IsCloseRequested && !Engine.HasQuit)
        {
            window.Poll();
            Engine.SetPaused(window.IsMinimised);
            if (Engine.IsPaused) Thread.Sleep(MinimisedNap);
            else RunFrame();
        }

        // Here the signals are still caught, and a logout sends more than one.
        Engine.Quit();
    }

    /// <summary>The quit notice must be raised on the main thread, so a signal only asks the loop to stop.</summary>
    private void EndSoon(PosixSignalContext signal) => signal.Cancel = isToldToEnd = true;

    private void RunFrame()
    {
        long start = Stopwatch.GetTimestamp();
        for (int due = pace.TakeDueSteps(); due > 0; due--) Engine.Step();
        while (Engine.Hurry && Stopwatch.GetElapsedTime(start) < HurriedFrame) Engine.Step();
        window.Draw();
        if (!Engine.Hurry) pace.Rest();
    }
}
