namespace Driftward.Platform;

/// <summary>The one finger. The host reports what it does, in canvas pixels; each step delivers that to the screens.</summary>
public static class Pointer
{
    private enum Change { Move, Press, Release, Wheel }

    /// <summary>Seconds from press to press: the most that systems allow for a double click, and what most hands need.</summary>
    public const float DoubleClickTime = .5f, QuickDoubleClickTime = .3f;

    private const float DragThreshold = 24, DoubleClickRange = 48;

    private static readonly Queue<(Change Change, Vector2 Position, float Notches)> Reports = new();
    private static PointerTarget? held;
    private static IDraggable? draggable;
    private static Vector2 pressPosition;
    private static long pressStep;
    private static bool isDragging;
    private static (PointerTarget Place, float RestTime, Vector2 Position, long PressStep)? lastClick;

    public static Vector2 Position { get; private set; }
    public static bool IsDown { get; private set; }

    /// <summary>True during the one step in which the finger came down.</summary>
    public static bool WasPressed { get; private set; }

    /// <summary>True during the one step in which the finger lifted.</summary>
    public static bool WasReleased { get; private set; }

    public static void ReportMove(Vector2 position) => Reports.Enqueue((Change.Move, position, 0));
    public static void ReportPress(Vector2 position) => Reports.Enqueue((Change.Press, position, 0));
    public static void ReportRelease(Vector2 position) => Reports.Enqueue((Change.Release, position, 0));

    /// <summary>Positive notches scroll towards the top.</summary>
    public static void ReportWheel(Vector2 position, float notches) => Reports.Enqueue((Change.Wheel, position, notches));

    /// <summary>The frontmost target at a point; null where the finger would reach the field.</summary>
    public static PointerTarget? HitTest(Vector2 point)
    {
        for (int i = Canvas.All.Count - 1; i >= 0; i--)
            if (HitTest(Canvas.All[i].Node, point) is { } target) return target;
        return null;
    }

    internal static void Step()
    {
        (WasPressed, WasReleased) = (false, false);
        // One press or release a step, so that code which polls the finger sees each of them.
        while (!WasPressed && !WasReleased && Reports.TryDequeue(out var report))
        {
            try
            {
                MoveTo(report.Position);
                if (report.Change == Change.Press && !IsDown) Press();
                else if (report.Change == Change.Release && IsDown) Release();
                else if (report.Change == Change.Wheel) HitTest(Position)?.Node.GetAbove<ScrollView>()?.Wheel(report.Notches);
            }
            catch (Exception exception) when (!Engine.IsStarting) { Log.Exception(exception); }
        }
    }

    private static PointerTarget? HitTest(Node node, Vector2 point)
    {
        if (!node.Shown || node.Get<Clipper>() is { Enabled: true } && !node.WorldRect.Contains(point)) return null;
        for (int i = node.Children.Count - 1; i >= 0; i--)
            if (HitTest(node.Children[i], point) is { } inner) return inner;
        return node.Get<PointerTarget>() is { Enabled: true } target && target.Covers(point) && target.IsSolid?.Invoke() != false
            ? target
            : null;
    }

    private static void Press()
    {
        var target = HitTest(Position);
        if (IsSecondHalf(target)) return;
        (IsDown, WasPressed, isDragging, pressPosition, pressStep) = (true, true, false, Position, Time.StepCount);
        held = target;
        draggable = target?.Node.GetAbove<IDraggable>();
        if (draggable is ScrollView list)
        {
            if (list.IsFlying) (held, lastClick) = (null, (list, QuickDoubleClickTime, Position, pressStep));
            list.Velocity = 0;
        }
        held?.Press();
    }

    // Many people click everything twice. They mean what the first click hit, not what it has opened or uncovered, nor to undo it.
    private static bool IsSecondHalf(PointerTarget? target) =>
        lastClick is var (place, restTime, position, step)
        && Time.StepCount - step <= (PlaceOf(target) == place ? restTime : DoubleClickTime) * Time.StepsPerSecond
        && Vector2.Distance(Position, position) < DoubleClickRange;

    // A list counts as one place: when a row is done with and leaves, the click on the next one is meant.
    private static PointerTarget? PlaceOf(PointerTarget? target) => target?.Node.GetAbove<ScrollView>() ?? target;

    private static void MoveTo(Vector2 position)
    {
        var delta = position - Position;
        Position = position;
        if (!IsDown || delta == Vector2.Zero) return;
        // What is dragged by itself has no click to lose, and follows at once.
        if (!isDragging && draggable is { IsActive: true }
            && (draggable == held || Vector2.Distance(position, pressPosition) > DragThreshold))
        {
            (isDragging, lastClick) = (true, null);
            LetGo();
        }
        if (isDragging && draggable!.IsActive) draggable.Drag(delta);
        else if (held is not null && !held.Covers(position) && Vector2.Distance(position, pressPosition) > DragThreshold) LetGo();
    }

    private static void Release()
    {
        (IsDown, WasReleased) = (false, true);
        if (isDragging) draggable!.EndDrag();
        var target = held;
        // A button shrinks under the finger, so the press counts as long as nothing else has come over it.
        bool isClick = target is not null && (HitTest(Position) is not { } top || top == target || !target.Covers(Position));
        LetGo();
        if (target is Button button) lastClick = (PlaceOf(button)!, button.RestTime, Position, pressStep);
        if (isClick && target!.IsActive) target.Click();
    }

    private static void LetGo()
    {
        var target = held;
        held = null;
        target?.Release();
    }
}
