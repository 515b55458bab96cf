using System.Runtime.InteropServices;
using Raylib_cs;

namespace Driftward.Desktop;

/// <summary>The part of the window's monitor that is left for what it shows, between its own frame and the desktop's panels.</summary>
internal static class WorkArea
{
    /// <summary>What the title bar and a panel take above and below on other systems than Windows, at a density of 1.</summary>
    private const float Above = 70, Below = 50;

    private const int NearestMonitor = 2;

    /// <summary>In the coordinates of monitors, with Y down.</summary>
    public static Rect Find(float density)
    {
        if (OperatingSystem.IsWindows()) return FindOnWindows();
        int monitor = Raylib.GetCurrentMonitor();
        var size = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor) - (Above + Below) * density);
        return new Rect(Raylib.GetMonitorPosition(monitor) + new Vector2(0, Above * density), size);
    }

    private static unsafe Rect FindOnWindows()
    {
        nint window = (nint)Raylib.GetWindowHandle();
        var monitor = new MonitorInfo { Size = sizeof(MonitorInfo) };
        GetMonitorInfoW(MonitorFromWindow(window, NearestMonitor), ref monitor);
        GetWindowRect(window, out var outside);
        GetClientRect(window, out var inside);
        var frame = outside.Size - inside.Size;
        return new Rect(monitor.Work.Min + Raylib.GetWindowPosition() - outside.Min, monitor.Work.Size - frame);
    }

    [DllImport("user32")] private static extern nint MonitorFromWindow(nint window, int otherwise);
    [DllImport("user32")] private static extern int GetMonitorInfoW(nint monitor, ref MonitorInfo info);
    [DllImport("user32")] private static extern int GetWindowRect(nint window, out Edges edges);
    [DllImport("user32")] private static extern int GetClientRect(nint window, out Edges edges);

    private readonly record struct Edges(int Left, int Top, int Right, int Bottom)
    {
        public Vector2 Min => new(Left, Top);

        public Vector2 Size => new(Right - Left, Bottom - Top);
    }

    private struct MonitorInfo
    {
        public int Size;
        public Edges Whole, Work;
        public int Flags;
    }
}
