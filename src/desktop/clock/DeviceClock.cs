using System.Runtime.InteropServices;

namespace Driftward.Desktop;

/// <summary>
/// The computer's time at launch plus the time gone by since. Changing the system's date does not move it, but sleep counts.
/// </summary>
/// <param name="uptime">Reads a clock that only runs forward and goes on during sleep.</param>
public sealed class DeviceClock(TimeProvider system, Func<TimeSpan> uptime) : TimeProvider
{
    private const int LinuxBootTime = 7;
    private const int MacMonotonic = 6;

    private readonly DateTimeOffset bootTime = system.GetUtcNow() - uptime();

    public DeviceClock() : this(System, SystemUptime) { }

    public override TimeZoneInfo LocalTimeZone => system.LocalTimeZone;

    public override DateTimeOffset GetUtcNow() => bootTime + uptime();

    // Stopwatch will not do: on Linux and macOS it stands still while the computer sleeps.
    private static TimeSpan SystemUptime()
    {
        if (OperatingSystem.IsWindows() || ReadClock(OperatingSystem.IsLinux() ? LinuxBootTime : MacMonotonic, out var time) != 0)
            return TimeSpan.FromMilliseconds(Environment.TickCount64);

        return new TimeSpan(time.Seconds * TimeSpan.TicksPerSecond + time.Nanoseconds / TimeSpan.NanosecondsPerTick);
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int ReadClock(int clockId, out ClockReading time);

    private readonly record struct ClockReading(nint Seconds, nint Nanoseconds);
}
