using System.Diagnostics;
using System.Runtime.InteropServices;
using Driftward.Desktop;

namespace Driftward.Driver;

/// <summary>The built game in a process and on a display of its own, seen and clicked from outside as a player would.</summary>
public sealed class GameProcess : IDisposable
{
    /// <summary>For a game that hangs. One that shares two slow cores with other work can need a minute.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(5);

    private readonly VirtualDisplay display = new();
    private readonly long startedAt = Stopwatch.GetTimestamp();
    private readonly Process process;
    private readonly Task<string> errors;
    private string? window;

    /// <param name="command">What starts the game, after any NAME=VALUE for its environment. By default <see cref="Built"/>.</param>
    public GameProcess(string[] arguments, string[]? command = null)
    {
        // A shell's background jobs ignore Ctrl+C, and what nohup starts ignores a hang-up. The game would inherit that.
        var start = new ProcessStartInfo("env", ["--default-signal", .. command ?? Built, .. arguments])
        {
            Environment = { ["DISPLAY"] = display.Name },
            RedirectStandardError = true,
            RedirectStandardOutput = true,
        };
        process = Process.Start(start)!;
        errors = process.StandardError.ReadToEndAsync();
        process.BeginOutputReadLine();
    }

    /// <summary>The command for the game as it was built beside this program.</summary>
    public static string[] Built => ["dotnet", typeof(GameHost).Assembly.Location];

    /// <summary>How long ago it was started.</summary>
    public TimeSpan Age => Stopwatch.GetElapsedTime(startedAt);

    /// <summary>What all its threads have used so far.</summary>
    public TimeSpan ProcessorTime
    {
        get
        {
            process.Refresh();
            return process.TotalProcessorTime;
        }
    }

    private string Window => window ?? UntilWindow();

    /// <summary>The tool could wait by itself, but looks only twice a second.</summary>
    public string UntilWindow()
    {
        string search = $"xdotool search --all --onlyvisible --pid {process.Id} --name '^Driftward$' 2>/dev/null";
        return window = Tool("bash", "-c", $"until {search}; do kill -0 {process.Id} || exit; sleep .02; done");
    }

    public (int Code, string Errors) Ending(TimeSpan? patience = null)
    {
        if (!process.WaitForExit(patience ?? Patience)) throw new DriverException("The game did not end.");
        return (process.ExitCode, errors.Result);
    }

    public void Signal(string name) => Tool("bash", "-c", $"kill -s {name} {process.Id}");

    /// <summary>Has the display's server drop the game, which to the game is as if the server had died.</summary>
    public void CutOffDisplay() => Tool("xdotool", "windowkill", Window);

    public void Resize(Vector2 size) =>
        Tool("xdotool", "windowmove", Window, "0", "0", "windowsize", "--sync", Window, $"{size.X}", $"{size.Y}");

    /// <summary>Down and up at once, as a touchpad's tap is.</summary>
    public void Click(Vector2 pixel) =>
        Tool("xdotool", "mousemove", "--window", Window, $"{(int)pixel.X}", $"{(int)pixel.Y}", "click", "1");

    /// <summary>Clicks with a quick hand, which is elsewhere by the next frame.</summary>
    public void ClickInPassing(Vector2 pixel) =>
        Tool("xdotool", "mousemove", "--window", Window, $"{(int)pixel.X}", $"{(int)pixel.Y}",
            "mousedown", "1", "sleep", ".1", "mouseup", "1", "mousemove_relative", "--", "0", "-300");

    /// <summary>Lets go of a button over the game that went down on something else, such as the menu of a title bar.</summary>
    public void ReleaseAlone(Vector2 pixel)
    {
        nint connection = XOpenDisplay(display.Name);
        XGrabPointer(connection, XDefaultRootWindow(connection), false, 0, 1, 1, 0, 0, 0);
        Tool("xdotool", "mousemove", "--window", Window, $"{(int)pixel.X}", $"{(int)pixel.Y}", "mousedown", "1");
        XCloseDisplay(connection);
        Tool("xdotool", "mousemove_relative", "1", "1", "mouseup", "1");
    }

    /// <summary>Tells the window that it is minimised, in place of the window manager that a virtual display lacks.</summary>
    public void Minimise()
    {
        const int iconic = 3;
        nint connection = XOpenDisplay(display.Name), state = XInternAtom(connection, "WM_STATE", false);
        XChangeProperty(connection, nint.Parse(Window), state, state, 32, 0, [iconic, 0], 2);
        XCloseDisplay(connection);
    }

    public void UntilPixel(Vector2 pixel, Func<Color, bool> isWanted)
    {
        nint connection = XOpenDisplay(display.Name);
        try { Until(() => isWanted(Read(connection, pixel)), () => $"the pixel at {pixel}, which is {Read(connection, pixel).ToHex()}"); }
        finally { XCloseDisplay(connection); }
    }

    /// <summary>Waits for a text in the log that the game keeps in a data folder.</summary>
    public void UntilLogged(string text, TempFolder folder)
    {
        string log = Path.Combine(folder.Path, "game.log");
        Until(() => File.Exists(log) && File.ReadAllText(log).Contains(text), () => $"\"{text}\" in its log");
    }

    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
        display.Dispose();
    }

    private void Until(Func<bool> condition, Func<string> describe)
    {
        for (var watch = Stopwatch.StartNew(); !condition(); Thread.Sleep(10))
        {
            if (process.HasExited) throw new DriverException($"The game ended early: {errors.Result}");
            if (watch.Elapsed > Patience) throw new DriverException($"The game kept the test waiting for {describe()}.");
        }
    }

    private string Tool(string name, params string[] arguments)
    {
        var start = new ProcessStartInfo("timeout", [$"{Patience.TotalSeconds}", name, .. arguments])
        {
            Environment = { ["DISPLAY"] = display.Name },
            RedirectStandardOutput = true,
        };
        using var tool = Process.Start(start)!;
        string output = tool.StandardOutput.ReadToEnd();
        tool.WaitForExit();
        return tool.ExitCode == 0 ? output.Trim() : throw new DriverException($"{name} {string.Join(' ', arguments)} failed.");
    }

    private Color Read(nint connection, Vector2 pixel)
    {
        const int wholePixels = 2;
        nint image = XGetImage(connection, nint.Parse(Window), (int)pixel.X, (int)pixel.Y, 1, 1, -1, wholePixels);
        var color = Color.Hex((uint)XGetPixel(image, 0, 0));
        XDestroyImage(image);
        return color;
    }

    [DllImport("libX11.so.6")] private static extern nint XOpenDisplay(string name);
    [DllImport("libX11.so.6")] private static extern void XCloseDisplay(nint display);
    [DllImport("libX11.so.6")] private static extern nuint XGetPixel(nint image, int x, int y);
    [DllImport("libX11.so.6")] private static extern void XDestroyImage(nint image);
    [DllImport("libX11.so.6")] private static extern nint XDefaultRootWindow(nint display);
    [DllImport("libX11.so.6")] private static extern nint XInternAtom(nint display, string name, bool onlyIfKnown);

    [DllImport("libX11.so.6")]
    private static extern int XGrabPointer(
        nint display, nint window, bool ownerEvents, uint events, int pointerMode, int keyboardMode, nint confine, nint cursor, nuint time);

    [DllImport("libX11.so.6")]
    private static extern nint XGetImage(nint display, nint window, int x, int y, int w, int h, nint planes, int format);

    [DllImport("libX11.so.6")]
    private static extern void XChangeProperty(nint display, nint window, nint name, nint type, int bits, int mode, nint[] data, int count);
}
