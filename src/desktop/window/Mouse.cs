using Raylib_cs;

namespace Driftward.Desktop;

/// <summary>Reports the left button, the position and the wheel to <see cref="Pointer"/>.</summary>
internal sealed class Mouse
{
    private Vector2 position;
    private bool isDown;

    /// <param name="wasTapped">A press has come since the last report, although the button may be up again.</param>
    public void Report(bool wasTapped)
    {
        var window = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var (view, at) = (GameWindow.Letterbox(window), Raylib.GetMousePosition());
        var now = (at with { Y = window.Y - at.Y } - view.Min) / Vector2.Max(view.Size, Vector2.One) * Canvas.Size;
        bool down = Raylib.IsMouseButtonDown(MouseButton.Left), isNewPress = wasTapped || down && !isDown;

        if (isDown && (isNewPress || !down)) Pointer.ReportRelease(isNewPress ? position : now);
        if (isNewPress && Canvas.Bounds.Contains(now)) Pointer.ReportPress(now);
        if (isNewPress && !down) Pointer.ReportRelease(now);
        else if (now != position) Pointer.ReportMove(now);
        if (Raylib.GetMouseWheelMove() is not 0 and var notches) Pointer.ReportWheel(now, notches);
        (position, isDown) = (now, down);
    }
}
