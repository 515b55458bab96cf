namespace Driftward.Platform;

/// <summary>A value between two ends, shown by a stretched fill and a handle. It serves as a scroll bar too.</summary>
public sealed class Slider : PointerTarget, IDraggable
{
    /// <summary>From the handle's middle to where it was taken hold of.</summary>
    private Vector2 grip;

    /// <summary>Raised for changes made by code too.</summary>
    public event Action<float>? Changed;

    /// <summary>Its anchors are set to span from the start of its parent to the value.</summary>
    public Node? Fill { get; init; }

    /// <summary>Its anchors are set to the value's place in its parent.</summary>
    public Node? Handle { get; init; }

    public bool IsVertical { get; init; }
    public bool WholeNumbers { get; set; }
    public bool Interactable { get; set; } = true;
    public float Min { get; set { field = value; Value = Value; } }
    public float Max { get; set { field = value; Value = Value; } } = 1;

    public float Value
    {
        get;
        set
        {
            float before = field;
            field = float.IsNaN(value) ? Min : Math.Max(Min, Math.Min(Max, WholeNumbers ? MathF.Round(value) : value));
            ShowValue();
            if (field != before) Callback.Raise(Changed, field);
        }
    }

    /// <summary>The value as a fraction of its range.</summary>
    public float Fraction => Max > Min ? (Value - Min) / (Max - Min) : 0;

    void IDraggable.Drag(Vector2 delta) => FollowPointer();
    void IDraggable.EndDrag() { }

    public override bool Covers(Vector2 point) => base.Covers(point) || IsOnHandle(point);

    internal override void Press()
    {
        base.Press();
        grip = IsOnHandle(Pointer.Position) ? Pointer.Position - Handle!.WorldRect.Center : Vector2.Zero;
        FollowPointer();
    }

    protected override void OnShown() => ShowValue();

    private bool IsOnHandle(Vector2 point) => Handle is not null && Handle.WorldRect.Contains(point);

    private void FollowPointer()
    {
        var track = Handle?.Parent ?? Node;
        var at = (track.ToLocal(Pointer.Position - grip) - track.Rect.Min) / track.Size;
        if (Interactable) Value = float.Lerp(Min, Max, IsVertical ? at.Y : at.X);
    }

    private void ShowValue()
    {
        if (Fill is not null)
            (Fill.AnchorMin, Fill.AnchorMax) = (Vector2.Zero, IsVertical ? new Vector2(1, Fraction) : new Vector2(Fraction, 1));
        if (Handle is not null) Handle.AnchorMin = Handle.AnchorMax = IsVertical ? new Vector2(.5f, Fraction) : new Vector2(Fraction, .5f);
    }
}
