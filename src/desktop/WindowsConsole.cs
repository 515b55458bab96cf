using System.Runtime.InteropServices;

namespace Driftward.Desktop;

/// <summary>On Windows a program with a window has no console of its own, so what it writes would go unseen.</summary>
internal static class WindowsConsole
{
    private const int StandardError = -12, ParentProcess = -1, ErrorIcon = 0x10;

    /// <summary>Writes to the console that the program was started from. False when there is none, as after a double click.</summary>
    public static bool TryJoin() => !OperatingSystem.IsWindows() || GetStdHandle(StandardError) != 0 || AttachConsole(ParentProcess);

    public static void ShowInstead(string message) => MessageBoxW(0, message, "Driftward", ErrorIcon);

    [DllImport("kernel32")] private static extern nint GetStdHandle(int which);
    [DllImport("kernel32")] private static extern bool AttachConsole(int process);
    [DllImport("user32", CharSet = CharSet.Unicode)] private static extern int MessageBoxW(nint owner, string text, string title, int kind);
}
