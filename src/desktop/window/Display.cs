using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using Raylib_cs;

namespace Driftward.Desktop;

/// <summary>Steps in where the window library would crash, or end the process unsaved, for want of a display.</summary>
public static unsafe partial class Display
{
    private const string Xlib = "libX11.so.6", OpenGl = "libGL.so.1";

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

    /// <summary>Ends the program when no window can be opened, and when the display is lost later.</summary>
    internal static void OpenWindow(Vector2 size, string title)
    {
        // The library only warns of a window that it did not get, and then crashes using it.
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&OnWarning);
        Raylib.InitWindow((int)size.X, (int)size.Y, title);
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        if (!OperatingSystem.IsLinux()) return;
        XSetIOErrorHandler(&OnLost);
        XSetErrorHandler(&OnError);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnWarning(int level, sbyte* format, sbyte* arguments)
    {
        string warning = Logging.GetLogMessage((nint)format, (nint)arguments);
        Log.Warning(warning);
        if (NoContext().IsMatch(warning)) CommandLine.Exit("No window could be opened. Driftward needs OpenGL 3.3.");
    }

    /// <summary>The warnings that name a system's way to OpenGL are those after which there is no window.</summary>
    [GeneratedRegex(@"^GLFW: (Failed to initialize|.*\b(GLX|WGL|NSGL|OpenGL)\b)")]
    private static partial Regex NoContext();

    /// <summary>The server has gone.</summary>
    [UnmanagedCallersOnly]
    private static void OnLost() => Close();

    /// <summary>The server has destroyed the window, or a program whose file is dragged over it has closed before the answer.</summary>
    [UnmanagedCallersOnly]
    private static void OnError(nint display, XError* error)
    {
        if (error->Request != XError.SendEvent) Close();
    }

    /// <summary>A loss is found while polling or drawing, so never within a step.</summary>
    private static void Close()
    {
        Engine.Quit();
        CommandLine.Exit("Driftward has lost its display, and has closed.");
    }

    [DllImport(Xlib)] private static extern nint XOpenDisplay(nint name);
    [DllImport(Xlib)] private static extern void XSetIOErrorHandler(delegate* unmanaged<void> handler);
    [DllImport(Xlib)] private static extern void XSetErrorHandler(delegate* unmanaged<nint, XError*, void> handler);

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct XError
    {
        public const byte SendEvent = 25;

        private readonly int type;
        private readonly nint display;
        private readonly nuint resource, serial;
        private readonly byte code;

        /// <summary>The number of the request that failed.</summary>
        public readonly byte Request;
    }
}
