namespace Driftward.Platform;

/// <summary>Game time (scaled), real time (not scaled) and the calendar clock. The first two advance with the steps.</summary>
public static class Time
{
    public const int StepsPerSecond = 60;

    /// <summary>Seconds of real time in one step.</summary>
    public const float RealDelta = 1f / StepsPerSecond;

    /// <summary>How fast game time runs. A change shows from the next step on.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>Seconds of game time in this step.</summary>
    public static float Delta { get; private set; } = RealDelta;

    /// <summary>Seconds of game time since the start.</summary>
    public static double Game { get; private set; }

    /// <summary>Seconds of real time since the start.</summary>
    public static double Real => (double)StepCount / StepsPerSecond;

    public static long StepCount { get; private set; }

    /// <summary>The device's date, time and zone.</summary>
    public static TimeProvider Clock { get; set; } = TimeProvider.System;

    /// <summary>A time server to trust over <see cref="Clock"/>, when the host has one.</summary>
    public static INetworkTime? Network { get; set; }

    internal static void Advance()
    {
        StepCount++;
        Delta = RealDelta * Scale;
        Game += (double)Scale / StepsPerSecond;
    }
}
