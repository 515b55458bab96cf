namespace Driftward.Content;

/// <summary>
/// Moves a new combat text to the nearest place that is clear of faces and of other texts, and keeps it over that spot of the field.
/// All texts rise at one speed, so two that begin apart stay apart.
/// </summary>
/// <param name="arrange">Fits the body to its text, and gives its size.</param>
internal sealed class PrintPlacement(Node body, Func<Vector2> arrange, bool prefersBelow) : Component, ILateUpdated
{
    /// <summary>How long a text lasts, and the canvas pixels that it rises in that time.</summary>
    public const float Seconds = .7f, Rise = 32;

    /// <summary>The scale to which a text swells as it appears.</summary>
    public const float Swell = 1.15f;

    /// <summary>With more texts or faces than this no place is clear, and the search for one would only slow the step.</summary>
    private const int MostTexts = 32, MostFaces = 40;

    // How far a text would go, in canvas pixels, to avoid each.
    private const float OnText = 2000, OnFace = 450, OutOfView = 900;

    /// <summary>What the bars above and below the field leave of the view.</summary>
    private static readonly Rect View = new(0, 280, Canvas.Size.X, Canvas.Size.Y - 520);

    /// <summary>The best first: above the target, then beside it, and last below.</summary>
    private static readonly (Vector2 Shift, float Cost)[] Places =
    [
        .. from column in Enumerable.Range(-7, 15)
           from row in Enumerable.Range(-6, 20)
           let shift = new Vector2(column * 32, row * 24)
           let cost = (shift * new Vector2(1.5f, row < 0 ? 3 : 1)).Length()
           orderby cost
           select (shift, cost),
    ];

    private static readonly List<PrintPlacement> Placed = [];
    private static readonly List<(Rect Box, float Cost)> Obstacles = [];

    private Vector2? spot;
    private Vector2 size;

    public void LateUpdate()
    {
        if (Camera.Main is { } camera) Node.Position = camera.WorldToCanvas(spot ??= Place(camera));
    }

    protected override void OnHidden()
    {
        spot = null;
        Placed.Remove(this);
    }

    /// <summary>Where a text would cover the face: now, once it has risen, or when the character has walked on for half its time.</summary>
    private static void AvoidFace(Character_Script character, Camera camera)
    {
        var chest = camera.WorldToCanvas(character.GetBonePos_Func(BoneType.Hitted));
        var crown = camera.WorldToCanvas(character.GetBonePos_Func(BoneType.Overhead));
        float height = Vector2.Distance(chest, crown);
        var face = Rect.Around(Vector2.Lerp(chest, crown, .4f) - new Vector2(0, Rise / 2), new Vector2(height, height + Rise));
        var agent = character.GetNavAgent_Func();
        var walk = camera.WorldToCanvas(agent.MovingDirection * agent.CurrentSpeed * Seconds / 2) - camera.WorldToCanvas(Vector2.Zero);
        Obstacles.Add((face, OnFace));
        Obstacles.Add((new Rect(face.Min + walk, face.Size), OnFace));
    }

    private static float ShareOf(Rect box, Rect within)
    {
        var part = box.Intersect(within);
        return part.Width * part.Height / (box.Width * box.Height);
    }

    private static float CostOf(Rect box)
    {
        float total = OutOfView * (1 - ShareOf(box, View));
        foreach (var (obstacle, cost) in Obstacles)
            if (box.Overlaps(obstacle)) total += cost * (.1f + ShareOf(box, obstacle));
        return total;
    }

    private Vector2 Place(Camera camera)
    {
        size = arrange() * Swell;
        if (Placed.Count >= MostTexts || Character_Script.CharClassList.Count > MostFaces) return camera.CanvasToWorld(Node.Position);

        Obstacles.Clear();
        foreach (var other in Placed) Obstacles.Add((other.BoxAt(camera.WorldToCanvas(other.spot!.Value)), OnText));
        foreach (var character in Character_Script.CharClassList) AvoidFace(character, camera);
        Placed.Add(this);

        var (best, least) = (Node.Position, float.MaxValue);
        foreach (var (shift, distance) in Places)
        {
            if (distance >= least) break;
            var place = Node.Position + (prefersBelow ? -shift : shift);
            float cost = distance + CostOf(BoxAt(place));
            if (cost < least) (best, least) = (place, cost);
        }

        return camera.CanvasToWorld(best);
    }

    private Rect BoxAt(Vector2 position) => Rect.Around(position + body.Offset, size);
}
