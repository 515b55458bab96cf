using System.ComponentModel;
using System.Diagnostics;

namespace Driftward.Desktop;

/// <summary>Hands an address to the desktop's opener as a single argument. No shell reads it.</summary>
public sealed class SystemBrowser : IBrowser
{
    public void Open(Uri address)
    {
        var start = OperatingSystem.IsWindows()
            ? new ProcessStartInfo("rundll32.exe", ["url.dll,FileProtocolHandler", address.AbsoluteUri])
            : new ProcessStartInfo(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [address.AbsoluteUri]);
        try
        {
            Process.Start(start)?.Dispose();
        }
        catch (Win32Exception error)
        {
            Log.Warning($"No browser could be started: {error.Message}");
        }
    }
}
