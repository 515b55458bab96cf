using System.Diagnostics;
using System.Runtime.InteropServices;
using Driftward.Desktop;

namespace Driftward.Driver;

/// <summary>The built game in a process and a window of its own, seen and clicked from outside as a player would.</summary>
public sealed class GameProcess : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    private readonly Process process;
    private readonly Task<string> errors;
    private string? window;

    /// <param name="command">What starts the game, after any NAME=VALUE for its environment. By default <see cref="Built"/>.</param>
    public GameProcess(string[] arguments, string[]? command = null)
    {
        // A shell's background jobs ignore Ctrl+C, and the game would inherit that.
        var start = new ProcessStartInfo("env", ["--default-signal=INT", .. command ?? Built, .. arguments])
        {
            RedirectStandardError = true,
            RedirectStandardOutput = true,
        };
        process = Process.Start(start)!;
        errors = process.StandardError.ReadToEndAsync();
        process.BeginOutputReadLine();
    }

    /// <summary>The command for the game as it was built beside this program.</summary>
    public static string[] Built => ["dotnet", typeof(GameHost).Assembly.Location];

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

    /// <summary>Tells the window that it is minimised, in place of the window manager that a virtual display lacks.</summary>
    public void Minimise()
    {
        const int iconic = 3;
        nint display = XOpenDisplay(0), state = XInternAtom(display, "WM_STATE", false);
        XChangeProperty(display, nint.Parse(Window), state, state, 32, 0, [iconic, 0], 2);
        XCloseDisplay(display);
    }

    public void UntilPixel(Vector2 pixel, Func<Color, bool> isWanted)
    {
        nint display = XOpenDisplay(0);
        try
        {
            for (var watch = Stopwatch.StartNew(); !isWanted(Read(display, pixel)); Thread.Sleep(10))
            {
                if (watch.Elapsed > Patience || process.HasExited)
                    throw new DriverException($"The pixel at {pixel} stayed {Read(display, pixel).ToHex()}.");
            }
        }
        finally { XCloseDisplay(display); }
    }

    public void Dispose()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
    }

    private static string Tool(string name, params string[] arguments)
    {
        var start = new ProcessStartInfo("timeout", [$"{Patience.TotalSeconds}", name, .. arguments]) { RedirectStandardOutput = true };
        using var tool = Process.Start(start)!;
        string output = tool.StandardOutput.ReadToEnd();
        tool.WaitForExit();
        return tool.ExitCode == 0 ? output.Trim() : throw new DriverException($"{name} {string.Join(' ', arguments)} failed.");
    }

    private Color Read(nint display, Vector2 pixel)
    {
        const int wholePixels = 2;
        nint image = XGetImage(display, nint.Parse(Window), (int)pixel.X, (int)pixel.Y, 1, 1, -1, wholePixels);
        var color = Color.Hex((uint)XGetPixel(image, 0, 0));
        XDestroyImage(image);
        return color;
    }

    [DllImport("libX11.so.6")] private static extern nint XOpenDisplay(nint name);
    [DllImport("libX11.so.6")] private static extern void XCloseDisplay(nint display);
    [DllImport("libX11.so.6")] private static extern nuint XGetPixel(nint image, int x, int y);
    [DllImport("libX11.so.6")] private static extern void XDestroyImage(nint image);
    [DllImport("libX11.so.6")] private static extern nint XInternAtom(nint display, string name, bool onlyIfKnown);

    [DllImport("libX11.so.6")]
    private static extern nint XGetImage(nint display, nint window, int x, int y, int w, int h, nint planes, int format);

    [DllImport("libX11.so.6")]
    private static extern void XChangeProperty(nint display, nint window, nint name, nint type, int bits, int mode, nint[] data, int count);
}
