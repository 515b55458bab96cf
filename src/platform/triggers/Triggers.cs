/*
 * Keeps the switched-on colliders and works out which of them overlap. The queries test a shape
 * and its bounds against that list. Step gathers the colliders that have handlers and compares
 * what each touches now with its Touching list, raising Exited for what has gone before Entered
 * for what is new. Remove ends a collider's overlaps at once, from both sides. The lists are
 * static and reused, so calls belong on one thread.
 */
namespace Driftward.Platform;

/// <summary>Overlaps between the active colliders. Queries answer from current positions, in the order of switching on.</summary>
public static class Triggers
{
    private const int EllipseCorners = 32;

    private static readonly List<Collider> Active = [];
    /// <summary>
    /// Stays filled after a step, because Remove searches it for whoever is touching a collider.
    /// </summary>
    private static readonly List<Collider> Listeners = [];
    private static readonly List<Collider> Found = [];

    /// <summary>Fills <paramref name="results"/> as far as it reaches, and says how far that is.</summary>
    public static int OverlapCircle(Vector2 centre, float radius, Layers layers, Span<Collider> results) =>
        Overlap(new Shape([centre], radius), Rect.Around(centre, new Vector2(2 * radius)), layers, null, results);

    /// <summary>As <see cref="OverlapCircle"/>, for the ellipse that fills <paramref name="bounds"/>.</summary>
    public static int OverlapEllipse(Rect bounds, Layers layers, Span<Collider> results)
    {
        Span<Vector2> rim = stackalloc Vector2[EllipseCorners];
        // Corners stand 11.25 degrees apart on the ellipse itself; for a size of 4 by 2 the first
        // is 2 to the right of the centre.
        for (int i = 0; i < rim.Length; i++) rim[i] = bounds.Center + Vector2.UnitX.Rotated(360f * i / rim.Length) * bounds.Size / 2;
        return Overlap(new Shape(rim, 0), bounds, layers, null, results);
    }

    /// <summary>The other colliders that overlap this one, which may itself be switched off.</summary>
    public static int Overlap(Collider collider, Layers layers, Span<Collider> results) =>
        Overlap(collider.Shape, collider.Bounds, layers, collider, results);

    internal static void Add(Collider collider) => Active.Add(collider);

    internal static void Remove(Collider collider)
    {
        // Goes first, so that a query made by a handler below no longer finds this collider. Each
        // Part shortens a Touching list, which brings the loops to their end.
        Active.Remove(collider);
        while (collider.Touching is [.., var other]) Part(collider, other);
        while (FindToucher(collider) is { } listener) Part(listener, collider);
    }

    internal static void Step()
    {
        Listeners.Clear();
        // The listeners are copied out before any handler runs, since a handler that switches a
        // collider on or off changes Active.
        foreach (var collider in Active)
            if (collider.IsListening) Listeners.Add(collider);
        foreach (var listener in Listeners)
            if (listener.IsActive) Report(listener);
    }

    private static int Overlap(Shape shape, Rect bounds, Layers layers, Collider? except, Span<Collider> results)
    {
        int count = 0;
        foreach (var collider in Active)
        {
            // A full span ends the search, so the count never exceeds its length.
            if (count == results.Length) break;
            if (collider != except && Touches(collider, shape, bounds, layers)) results[count++] = collider;
        }
        return count;
    }

    /// <summary>
    /// The cheap tests for layer and bounds come before the exact one.
    /// </summary>
    private static bool Touches(Collider collider, Shape shape, Rect bounds, Layers layers) =>
        collider.Layer.Meets(layers) && collider.Bounds.Overlaps(bounds) && collider.Shape.Overlaps(shape);

    /// <summary>
    /// If Touching holds A and B and the search finds B and C, A is parted, C is entered and B
    /// raises nothing.
    /// </summary>
    private static void Report(Collider listener)
    {
        Found.Clear();
        var shape = listener.Shape;
        var bounds = listener.Bounds;
        // Colliders on the listener's own node, itself included, are left out.
        foreach (var other in Active)
            if (other.Node != listener.Node && Touches(other, shape, bounds, listener.Notices)) Found.Add(other);

        // Handlers may switch any collider off, which changes the lists under these loops.
        for (int i = listener.Touching.Count - 1; i >= 0; i--)
            if (i < listener.Touching.Count && !Found.Contains(listener.Touching[i])) Part(listener, listener.Touching[i]);
        foreach (var other in Found)
        {
            // An earlier handler may have switched either one off since the search.
            if (!listener.IsActive || !other.IsActive || listener.Touching.Contains(other)) continue;
            // Recorded before the handler runs, so that switching the other off inside it still
            // raises Exited.
            listener.Touching.Add(other);
            listener.RaiseEntered(other);
        }
    }

    private static Collider? FindToucher(Collider collider)
    {
        foreach (var listener in Listeners)
            if (listener.Touching.Contains(collider)) return listener;
        return null;
    }

    private static void Part(Collider listener, Collider other)
    {
        // Taken out before the handler runs, so that a switch-off inside it does not part the same
        // pair twice.
        listener.Touching.Remove(other);
        listener.RaiseExited(other);
    }
}
