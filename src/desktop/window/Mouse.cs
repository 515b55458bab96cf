using System.Runtime.InteropServices;
using Raylib_cs;

namespace Driftward.Desktop;

/// <summary>Reports the left button, the position and the wheel to <see cref="Pointer"/>.</summary>
internal sealed class Mouse
{
    private const int StickyButtons = 0x00033003;

    private readonly nint stickyWindow = MakeButtonsSticky();
    private Vector2 position;
    private bool isDown;

    public void Report()
    {
        var window = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var (view, at) = (GameWindow.Letterbox(window), Raylib.GetMousePosition());
        var now = (at with { Y = window.Y - at.Y } - view.Min) / Vector2.Max(view.Size, Vector2.One) * Canvas.Size;
        bool down = stickyWindow != 0 ? glfwGetMouseButton(stickyWindow, 0) != 0 : Raylib.IsMouseButtonDown(MouseButton.Left);

        if (down && !isDown && Canvas.Bounds.Contains(now)) Pointer.ReportPress(now);
        else if (!down && isDown) Pointer.ReportRelease(now);
        else if (now != position) Pointer.ReportMove(now);
        if (Raylib.GetMouseWheelMove() is not 0 and var notches) Pointer.ReportWheel(now, notches);
        (position, isDown) = (now, down);
    }

    /// <summary>
    /// A touchpad's tap can begin and end between two frames, which polling would miss. A sticky button stays down until it has been
    /// read. Gives 0 where the native library does not offer that.
    /// </summary>
    private static nint MakeButtonsSticky()
    {
        try
        {
            nint window = glfwGetCurrentContext();
            glfwSetInputMode(window, StickyButtons, 1);
            return window;
        }
        catch (EntryPointNotFoundException) { return 0; }
    }

    [DllImport(Raylib.NativeLibName)]
    private static extern nint glfwGetCurrentContext();

    [DllImport(Raylib.NativeLibName)]
    private static extern void glfwSetInputMode(nint window, int mode, int value);

    [DllImport(Raylib.NativeLibName)]
    private static extern int glfwGetMouseButton(nint window, int button);
}
