namespace Brumwick.Joystick;

/// <summary>A joystick that appears where the player touches. Its owner feeds it the touches; a subclass reads the knob.</summary>
public class JoyStickController_Script : Component
{
    private const string RoutineKey = "JoyStick";

    public required Node stickTrf;

    /// <summary>How far the knob may leave the centre; 0 for half this node's height.</summary>
    public float radius;

    /// <summary>The background; this node when none is set.</summary>
    public Node? bgTrf;

    private Vector2 stickInitPos;

    private Node Background => bgTrf ?? Node;

    public virtual void Init_Func()
    {
        if (radius == 0)
            radius = Node.Size.Y / 2;
        stickInitPos = stickTrf.Position;
        Deactive_Func(isInit: true);
    }

    /// <summary>Called in every step while the joystick is held.</summary>
    public virtual void OnDragging_Func(Vector2 stickPos) { }

    public void Active_Func(Vector2 touchPos)
    {
        Background.Shown = true;
        Background.Position = stickInitPos = touchPos;
        stickTrf.Position = touchPos;

        // A key keeps its first routine, so a second report could never be stopped.
        Coroutine_C.StopCoroutine_Func(RoutineKey);
        Coroutine_C.StartCoroutine_Func(StickDragChecker_Cor(), RoutineKey);
    }

    public void Deactive_Func(bool isInit = false)
    {
        if (!isInit)
            Coroutine_C.StopCoroutine_Func(RoutineKey);
        stickTrf.Position = stickInitPos;
        Background.Shown = false;
    }

    public Vector2 GetJoyDir_Func(Vector2 dragPos) => (dragPos - stickInitPos).Normalized();

    public Vector2 GetJoyDirByDistance_Func(Vector2 dragPos) => (dragPos - stickInitPos).Limited(radius);

    public void SetDragStick_Func(Vector2 dragPos) => SetDragStick_Func(dragPos, out _);

    public void SetDragStick_Func(Vector2 dragPos, out Vector2 offset)
    {
        offset = GetJoyDirByDistance_Func(dragPos);
        stickTrf.Position = stickInitPos + offset;
    }

    /// <summary>Degrees clockwise from straight up, which itself is 360.</summary>
    public float GetJoyAngle_Func(Vector2 dragPos)
    {
        var anticlockwise = (dragPos - stickInitPos).Heading() - 90;
        return anticlockwise < 0 ? -anticlockwise : 360 - anticlockwise;
    }

    private IEnumerator StickDragChecker_Cor()
    {
        while (true)
        {
            OnDragging_Func(stickTrf.Position);
            yield return null;
        }
    }
}
