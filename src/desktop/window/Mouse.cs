using Raylib_cs;

namespace Driftward.Desktop;

/// <summary>
/// Reports the left button, the position and the wheel to <see cref="Pointer"/>. The library tells only how the button stands after all
/// waiting events, which would lose a touchpad's tap that begins and ends between two frames. But it keeps the button twice, as itself
/// and as a touch, and every event sets both: if the two are put at odds before the events and agree afterwards, the button was used.
/// </summary>
internal sealed class Mouse
{
    /// <summary>The library's numbers for the events that it can play back.</summary>
    private const uint TouchUp = 14, TouchDown = 15;

    /// <summary>How far the mouse may move during a tap that begins and ends between two frames, as a fraction of the window.</summary>
    private const float LongestTap = .02f;

    private Vector2 position;
    private bool isDown;

    /// <summary>To be called before the window's events are taken.</summary>
    public void Watch() => Raylib.PlayAutomationEvent(new AutomationEvent { Type = isDown ? TouchUp : TouchDown });

    public void Report()
    {
        var window = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var (view, at) = (GameWindow.Letterbox(window), Raylib.GetMousePosition());
        Vector2 OnCanvas(Vector2 pixel) =>
            (pixel with { Y = window.Y - pixel.Y } - view.Min) / Vector2.Max(view.Size, Vector2.One) * Canvas.Size;

        var now = OnCanvas(at);
        bool isEitherDown = Raylib.IsMouseButtonDown(MouseButton.Left), isEitherUp = Raylib.IsMouseButtonUp(MouseButton.Left);
        bool wasUsed = isEitherDown != isEitherUp, down = wasUsed ? isEitherDown : isDown;
        // The way dragged begins at the last press, and while nothing is held at the window's corner. So it tells a tap from a release that
        // comes alone, as after a double click on the title bar, and whether a quick hand has moved on within the frame.
        var dragged = Raylib.GetGestureDragVector();
        bool wasTapped = wasUsed && !isDown && dragged.Length() < LongestTap;
        bool isNewPress = wasUsed && down || wasTapped, hasMovedOn = Vector2.Distance(dragged * window, at) < 1;
        var pressed = isDown ? now : OnCanvas(at - dragged * window);

        if (isDown && wasUsed) Pointer.ReportRelease(isNewPress || hasMovedOn ? position : now);
        if (isNewPress && Canvas.Bounds.Contains(pressed)) Pointer.ReportPress(pressed);
        if (isNewPress && !down) Pointer.ReportRelease(now);
        else if (isNewPress || now != position) Pointer.ReportMove(now);
        if (Raylib.GetMouseWheelMove() is not 0 and var notches) Pointer.ReportWheel(now, notches);
        (position, isDown) = (now, down);
    }
}
