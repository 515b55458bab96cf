namespace Driftward.Platform;

/// <summary>A shape on the field that can be found by queries and can notice others. Switched off, it still gives its shape.</summary>
public abstract class Collider : Component
{
    private (Vector2[] Points, float Radius) outline;
    private Vector2[] worldPoints = [];
    private Matrix3x2 placedFor;
    private float worldRadius;
    private Rect bounds;
    private bool isReshaped = true;

    /// <summary>Raised in the trigger phase for each collider that has begun to overlap this one.</summary>
    public event Action<Collider>? Entered;

    /// <summary>Raised in the trigger phase when an overlap ends, or at once when either collider is switched off.</summary>
    public event Action<Collider>? Exited;

    public Layers Layer { get; set; } = Layers.Default;

    /// <summary>The layers that <see cref="Entered"/> and <see cref="Exited"/> report.</summary>
    public Layers Notices { get; set; } = Layers.All;

    /// <summary>From the node to the shape's centre.</summary>
    public Vector2 Offset { get; set => Reshape(ref field, value); }

    /// <summary>In the world.</summary>
    public Shape Shape
    {
        get
        {
            Place();
            return new Shape(worldPoints, worldRadius);
        }
    }

    /// <summary>In the world.</summary>
    public Rect Bounds
    {
        get
        {
            Place();
            return bounds;
        }
    }

    internal List<Collider> Touching { get; } = [];
    internal bool IsListening => Entered is not null || Exited is not null;

    internal void RaiseEntered(Collider other) => Callback.Raise(Entered, other);
    internal void RaiseExited(Collider other) => Callback.Raise(Exited, other);

    /// <summary>The points about the shape's centre, and the radius that thickens them.</summary>
    protected abstract (Vector2[] Points, float Radius) Outline();

    protected void Reshape<T>(ref T stored, T value) => (stored, isReshaped) = (value, true);

    protected override void OnShown() => Triggers.Add(this);
    protected override void OnHidden() => Triggers.Remove(this);

    private void Place()
    {
        var world = Node.World;
        if (!isReshaped && world == placedFor) return;
        if (isReshaped) outline = Outline();
        (placedFor, isReshaped) = (world, false);
        if (worldPoints.Length != outline.Points.Length) worldPoints = new Vector2[outline.Points.Length];
        worldRadius = outline.Radius * Painter.ScaleOf(world);
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (int i = 0; i < worldPoints.Length; i++)
        {
            worldPoints[i] = Vector2.Transform(outline.Points[i] + Offset, world);
            (min, max) = (Vector2.Min(min, worldPoints[i]), Vector2.Max(max, worldPoints[i]));
        }
        bounds = Rect.Between(min - new Vector2(worldRadius), max + new Vector2(worldRadius));
    }
}
