namespace Driftward.Platform;

// Y is up and rotations are degrees, anticlockwise. A node on the field has no size, so its offset is its local position.
public sealed partial class Node
{
    private static readonly Vector2 Half = new(.5f);

    private bool isStale = true;
    private Matrix3x2 world;
    private Vector2 size;

    /// <summary>The corners, as fractions of the parent's rectangle, that this node's rectangle is tied to.</summary>
    public Vector2 AnchorMin { get; set => Change(ref field, value); } = Half;

    public Vector2 AnchorMax { get; set => Change(ref field, value); } = Half;

    /// <summary>The point of the rectangle, as a fraction of it, that is the node's position.</summary>
    public Vector2 Pivot { get; set => Change(ref field, value); } = Half;

    /// <summary>The anchored position: from the anchors to the pivot.</summary>
    public Vector2 Offset { get; set => Change(ref field, value); }

    /// <summary>How much larger the rectangle is than the span of its anchors.</summary>
    public Vector2 SizeDelta { get; set => Change(ref field, value); }

    public Vector2 LocalScale { get; set => Change(ref field, value); } = Vector2.One;
    public float LocalRotation { get; set => Change(ref field, value); }

    public Vector2 LocalPosition
    {
        get => AnchorPoint + Offset;
        set => Offset = value - AnchorPoint;
    }

    /// <summary>In world units on the field; in canvas pixels from the bottom left corner on a screen.</summary>
    public Vector2 Position
    {
        get => World.Translation;
        set => LocalPosition = Parent?.ToLocal(value) ?? value;
    }

    public float Rotation
    {
        get => (Parent?.Rotation ?? 0) + LocalRotation * ParentHandedness;
        set => LocalRotation = (value - (Parent?.Rotation ?? 0)) * ParentHandedness;
    }

    public Vector2 Scale
    {
        get => (Parent?.Scale ?? Vector2.One) * LocalScale;
        set
        {
            var outer = Parent?.Scale ?? Vector2.One;
            // Under a collapsed parent no local scale would do, so the present one stays.
            LocalScale = new Vector2(outer.X == 0 ? LocalScale.X : value.X / outer.X, outer.Y == 0 ? LocalScale.Y : value.Y / outer.Y);
        }
    }

    public Vector2 Size
    {
        get
        {
            if (isStale) Refresh();
            return size;
        }
        set => SizeDelta = value - AnchorSpan;
    }

    /// <summary>The rectangle in this node's own space.</summary>
    public Rect Rect => new(-Pivot * Size, Size);

    public Rect WorldRect => Rect.Transformed(World);

    public Matrix3x2 World
    {
        get
        {
            if (isStale) Refresh();
            return world;
        }
    }

    private Vector2 AnchorSpan => Parent is null ? Vector2.Zero : Parent.Size * (AnchorMax - AnchorMin);
    private Vector2 AnchorPoint =>
        Parent is null ? Vector2.Zero : Parent.Size * (AnchorMin + (AnchorMax - AnchorMin) * Pivot - Parent.Pivot);
    private float ParentHandedness => Parent?.World.GetDeterminant() < 0 ? -1 : 1;

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, World);

    public Vector2 ToLocal(Vector2 point)
    {
        var matrix = World;
        var relative = point - matrix.Translation;
        return Matrix3x2.Invert(matrix, out var inverse) ? Vector2.TransformNormal(relative, inverse) : relative;
    }

    private void Change<T>(ref T stored, T value) where T : IEquatable<T>
    {
        if (stored.Equals(value)) return;
        stored = value;
        Invalidate();
    }

    private void Invalidate()
    {
        if (isStale) return;
        isStale = true;
        foreach (var child in children) child.Invalidate();
    }

    private void Refresh()
    {
        size = AnchorSpan + SizeDelta;
        world = Matrix3x2.CreateScale(LocalScale);
        if (LocalRotation != 0) world *= Matrix3x2.CreateRotation(float.DegreesToRadians(LocalRotation));
        world.Translation = LocalPosition;
        if (Parent is not null) world *= Parent.World;
        isStale = false;
    }
}
