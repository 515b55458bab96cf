namespace Driftward.Platform;

/// <summary>
/// Slides a larger child behind its node's rectangle, by drag with inertia or by the wheel. Add a <see cref="Clipper"/> beside it.
/// </summary>
public sealed class ScrollView : PointerTarget, IDraggable, ILateUpdated
{
    private const float Friction = 4, SpringBack = 14, WheelSpeed = 900, SlowestSpeed = 8;

    private Vector2 lastOffset;
    private float dragged;
    private bool isDragging, isFlung;

    /// <summary>Raised with the position in every step in which the content moved, by code too.</summary>
    public event Action<float>? Scrolled;

    public required Node Content { get; init; }
    public bool IsHorizontal { get; init; }

    /// <summary>While false the finger and the wheel move nothing; code still can.</summary>
    public bool Scrollable { get; set; } = true;

    /// <summary>Of the content, in pixels a second.</summary>
    public float Velocity { get; set; }

    /// <summary>0 shows the bottom (or left) end and 1 the other.</summary>
    public float Position
    {
        get => Slack > 0 ? Overhang / Slack : IsHorizontal ? 0 : 1;
        set
        {
            Velocity = 0;
            Shift(Overhang - (Slack > 0 ? value * Slack : Clamped(0)));
        }
    }

    /// <summary>A press is meant to stop it. After turning the wheel it is not, and people aim before the list has come to rest.</summary>
    internal bool IsFlying => Math.Abs(Velocity) > (isFlung ? 200 : 600);

    private Vector2 Axis => IsHorizontal ? Vector2.UnitX : Vector2.UnitY;

    /// <summary>How much larger the content is than the view.</summary>
    private float Slack => Vector2.Dot(Content.Size - Node.Size, Axis);

    /// <summary>How far the content reaches out below (or left of) the view.</summary>
    private float Overhang => Vector2.Dot(Node.Rect.Min - Content.LocalPosition - Content.Rect.Min, Axis);

    private float Excess => Overhang - Clamped(Overhang);

    /// <summary>Scrolls as little as brings a node of the content into view.</summary>
    public void Reveal(Node node)
    {
        var (view, rect) = (Node.Rect, Rect.Between(Node.ToLocal(node.WorldRect.Min), Node.ToLocal(node.WorldRect.Max)));
        float shift = Math.Max(0, Vector2.Dot(view.Min - rect.Min, Axis)) + Math.Min(0, Vector2.Dot(view.Max - rect.Max, Axis));
        Velocity = 0;
        Shift(Overhang - Clamped(Overhang - shift));
    }

    void IDraggable.Drag(Vector2 delta)
    {
        if (!Scrollable) return;
        isDragging = true;
        float distance = Vector2.Dot(delta, Axis) * (Excess == 0 ? 1 : .35f);
        dragged += distance;
        Shift(distance);
    }

    void IDraggable.EndDrag() => (isDragging, isFlung) = (false, true);

    void ILateUpdated.LateUpdate()
    {
        if (isDragging) Velocity = float.Lerp(Velocity, dragged / Time.RealDelta, .35f);
        else Coast();
        dragged = 0;
        if (Content.Offset == lastOffset) return;
        lastOffset = Content.Offset;
        Callback.Raise(Scrolled, Position);
    }

    internal void Wheel(float notches)
    {
        if (!Scrollable || !IsActive) return;
        Velocity += (IsHorizontal ? notches : -notches) * WheelSpeed;
        isFlung = false;
    }

    protected override void OnHidden() => (Velocity, isDragging) = (0, false);

    private void Coast()
    {
        Shift(Velocity * Time.RealDelta);
        float excess = Excess;
        Velocity *= excess == 0 ? 1 - Friction * Time.RealDelta : .5f;
        if (Math.Abs(Velocity) < SlowestSpeed) Velocity = 0;
        if (Math.Abs(excess) > .01f) Shift(Math.Abs(excess) < 1 ? excess : excess * SpringBack * Time.RealDelta);
    }

    // Content that is smaller than the view rests at the top, or at the left.
    private float Clamped(float overhang) => Slack > 0 ? Math.Clamp(overhang, 0, Slack) : IsHorizontal ? 0 : Slack;

    private void Shift(float distance) => Content.Offset += Axis * distance;
}
