using System.Diagnostics;

namespace Driftward.Driver;

/// <summary>An X server for one game, whose window nothing else can cover and whose mouse nothing else moves.</summary>
internal sealed class VirtualDisplay : IDisposable
{
    /// <summary>The server picks a free number and prints it. It ends with this process, however that ends, as the shell's input does.</summary>
    private const string Script =
        "trap 'kill $!; wait' EXIT; Xvfb -displayfd 1 -screen 0 1280x1200x24 -nolisten tcp -noreset 2>/dev/null & exec >&-; read";

    private readonly Process shell;

    public VirtualDisplay()
    {
        var start = new ProcessStartInfo("bash", ["-c", Script]) { RedirectStandardInput = true, RedirectStandardOutput = true };
        shell = Process.Start(start)!;
        Name = $":{shell.StandardOutput.ReadLine() ?? throw new DriverException("The virtual display (Xvfb) did not start.")}";
    }

    public string Name { get; }

    public void Dispose()
    {
        shell.StandardInput.Close();
        shell.WaitForExit();
        shell.Dispose();
    }
}
