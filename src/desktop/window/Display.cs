using System.Runtime.InteropServices;

namespace Driftward.Desktop;

/// <summary>What the window library leaves undone on Linux.</summary>
public static class Display
{
    private const string Xlib = "libX11.so.6", OpenGl = "libGL.so.1";
    private const int ButtonPress = 4, LeftButton = 1;

    /// <summary>Asks for the display before the window library does, which would crash without one.</summary>
    /// <exception cref="StartupException">There is none.</exception>
    public static void Require()
    {
        if (!OperatingSystem.IsLinux()) return;
        if (!NativeLibrary.TryLoad(Xlib, out _) || !NativeLibrary.TryLoad(OpenGl, out _))
            throw new StartupException("Driftward needs the X11 and OpenGL libraries (libx11-6 and libgl1 on Debian).");
        // The connection stays open: a server that loses its last client resets, and refuses the next one meanwhile.
        if (XOpenDisplay(0) == 0)
            throw new StartupException("There is no display to open a window on. Start Driftward from a desktop, or set DISPLAY.");
    }

    /// <summary>
    /// Whether a press of the left button is among the window's waiting events. The library tells only how the button stands after
    /// all of them, which loses a touchpad's tap that begins and ends between two frames.
    /// </summary>
    internal static bool IsPressWaiting()
    {
        if (!OperatingSystem.IsLinux() || glXGetCurrentDisplay() is not (not 0 and var display)) return false;
        if (!XCheckTypedEvent(display, ButtonPress, out var press)) return false;
        XPutBackEvent(display, press);
        return press.Button == LeftButton;
    }

    [DllImport(Xlib)] private static extern nint XOpenDisplay(nint name);
    [DllImport(Xlib)] private static extern bool XCheckTypedEvent(nint display, int type, out ButtonEvent found);
    [DllImport(Xlib)] private static extern void XPutBackEvent(nint display, in ButtonEvent found);
    [DllImport(OpenGl)] private static extern nint glXGetCurrentDisplay();

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private readonly struct ButtonEvent
    {
        [FieldOffset(84)] public readonly int Button;
    }
}
