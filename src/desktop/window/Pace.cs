using System.Diagnostics;

namespace Driftward.Desktop;

/// <summary>Keeps the steps in time with the wall clock. A slow frame is caught up by a few steps, no more.</summary>
public sealed class Pace
{
    private const int MostStepsInAFrame = 5;

    private static readonly TimeSpan StepTime = TimeSpan.FromSeconds(1.0 / Time.StepsPerSecond);

    private readonly Stopwatch watch = Stopwatch.StartNew();
    private TimeSpan nextStep;

    /// <summary>How many steps have fallen due since it was last asked.</summary>
    public int TakeDueSteps()
    {
        var now = watch.Elapsed;
        if (nextStep < now - MostStepsInAFrame * StepTime) nextStep = now - StepTime;
        int due = 0;
        // Half a step of slack keeps a 60 Hz monitor at one step a frame in spite of jitter.
        for (; nextStep <= now + StepTime / 2; nextStep += StepTime) due++;
        return due;
    }

    /// <summary>For a caller that draws after every step, and so catches nothing up.</summary>
    public void AwaitStep()
    {
        Rest();
        TakeDueSteps();
    }

    /// <summary>Sleeps until the next step is due.</summary>
    public void Rest()
    {
        if (nextStep - watch.Elapsed is { Ticks: > 0 } spare) Thread.Sleep(spare);
    }
}
