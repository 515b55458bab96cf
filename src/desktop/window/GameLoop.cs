using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Driftward.Desktop;

/// <summary>Runs sixty steps a second and draws after them, until the window is closed or the process is told to end.</summary>
public sealed class GameLoop(GameWindow window)
{
    private const int MostStepsInAFrame = 5;

    private static readonly TimeSpan StepTime = TimeSpan.FromSeconds(1.0 / Time.StepsPerSecond);
    private static readonly TimeSpan HurriedFrame = TimeSpan.FromMilliseconds(40), MinimisedNap = TimeSpan.FromMilliseconds(100);

    private readonly Stopwatch watch = Stopwatch.StartNew();
    private TimeSpan nextStep;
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
    }

    /// <summary>The quit notice must be raised on the main thread, so a signal only asks the loop to stop.</summary>
    private void EndSoon(PosixSignalContext signal) => signal.Cancel = isToldToEnd = true;

    private void RunFrame()
    {
        var start = watch.Elapsed;
        if (nextStep < start - MostStepsInAFrame * StepTime) nextStep = start - StepTime;
        // Half a step of slack keeps a 60 Hz monitor at one step a frame in spite of jitter.
        for (; nextStep <= start + StepTime / 2; nextStep += StepTime) Engine.Step();
        while (Engine.Hurry && watch.Elapsed - start < HurriedFrame) Engine.Step();
        window.Draw();
        if (nextStep - watch.Elapsed is { Ticks: > 0 } spare) Thread.Sleep(spare);
    }
}
