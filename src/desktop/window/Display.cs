using System.Runtime.InteropServices;

namespace Driftward.Desktop;

/// <summary>Asks for the display before the window library does, which would crash without one.</summary>
public static class Display
{
    private const string Xlib = "libX11.so.6";

    /// <exception cref="StartupException">There is none.</exception>
    public static void Require()
    {
        if (!OperatingSystem.IsLinux()) return;
        if (!NativeLibrary.TryLoad(Xlib, out _) || !NativeLibrary.TryLoad("libGL.so.1", out _))
            throw new StartupException("Driftward needs the X11 and OpenGL libraries (libx11-6 and libgl1 on Debian).");
        // The connection stays open: a server that loses its last client resets, and refuses the next one meanwhile.
        if (XOpenDisplay(0) == 0)
            throw new StartupException("There is no display to open a window on. Start Driftward from a desktop, or set DISPLAY.");
    }

    [DllImport(Xlib)]
    private static extern nint XOpenDisplay(nint name);
}
