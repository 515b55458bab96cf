namespace Driftward.Game;

/// <summary>
/// Puts a new combat text into the nearest place in view that is clear of faces and of other texts, and keeps it there beside its
/// character, or over that spot of the field. All texts rise at one speed, so two that begin apart stay apart.
/// </summary>
public sealed class PrintPlacement : Component, ILateUpdated
{
    /// <summary>With more texts or faces than this no place is clear, and the search for one would only slow the step.</summary>
    private const int MostTexts = 32, MostFaces = 40;

    /// <summary>How far a text would go, in canvas pixels, to avoid each.</summary>
    private const float OnText = 2000, OnFace = 450;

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
    private static readonly List<Obstacle> Obstacles = [];

    public required Node bodyTrf;

    /// <summary>Fits the body to its text, and gives its size.</summary>
    public required Func<Vector2> arrangeDel;

    /// <summary>The part of the canvas in which texts can be read.</summary>
    public required Rect viewArea;

    /// <summary>How long the text lasts, the canvas pixels that it rises in that time, and the scale to which it swells.</summary>
    public required float seconds, rise, swell;

    public bool isBelowPreferred;

    private Character_Script? bearer;
    private Vector2? spot;
    private Vector2 lastPos, size;

    public void SetBearer_Func(Character_Script? bearer) => this.bearer = bearer;

    public void LateUpdate()
    {
        if (Camera.Main is not { } camera) return;
        // The dead soon come back elsewhere as somebody new.
        if (bearer is { IsAlive: false }) bearer = null;
        var bearerPos = bearer?.GetPos_Func().GetUp_Func(bearer.BodyHeight) ?? lastPos;
        if (spot is null) spot = Place(camera);
        else if (bearerPos != lastPos) GoAlong(bearerPos - lastPos, camera);
        lastPos = bearerPos;
        Node.Position = InView(camera.WorldToCanvas(spot.Value));
    }

    protected override void OnHidden()
    {
        (bearer, spot) = (null, null);
        Placed.Remove(this);
    }

    /// <summary>A text waits rather than run into another.</summary>
    private void GoAlong(Vector2 walk, Camera camera)
    {
        var next = BoxAt(InView(camera.WorldToCanvas(spot!.Value + walk)));
        foreach (var other in Placed)
            if (other != this && next.Overlaps(other.BoxAt(other.Node.Position))) return;
        spot += walk;
    }

    /// <summary>The canvas pixels that a character will have walked in half a text's time.</summary>
    private Vector2 WalkOf(Character_Script? character, Camera camera)
    {
        if (character is null) return Vector2.Zero;
        var agent = character.GetNavAgent_Func();
        return agent.MovingDirection * agent.CurrentSpeed * seconds / 2 * camera.PixelsPerUnit;
    }

    private Rect FaceOf(Character_Script character, Camera camera)
    {
        var chest = camera.WorldToCanvas(character.GetBonePos_Func(BoneType.Hitted));
        var crown = camera.WorldToCanvas(character.GetBonePos_Func(BoneType.Overhead));
        float height = Vector2.Distance(chest, crown);
        return Rect.Around(Vector2.Lerp(chest, crown, .4f) - new Vector2(0, rise / 2), new Vector2(height, height + rise));
    }

    private static float ShareOf(Rect box, Rect within)
    {
        var part = box.Intersect(within);
        return part.Width * part.Height / (box.Width * box.Height);
    }

    /// <summary>Now, and when everybody has walked on for half the text's time.</summary>
    private static float CostOf(Rect box, Vector2 walk)
    {
        float total = 0;
        foreach (var obstacle in Obstacles)
        {
            if (box.Overlaps(obstacle.Box)) total += obstacle.Cost * (.1f + ShareOf(box, obstacle.Box));
            var later = new Rect(obstacle.Box.Min + obstacle.Walk - walk, obstacle.Box.Size);
            if (box.Overlaps(later)) total += obstacle.Cost * (.1f + ShareOf(box, later));
        }
        return total;
    }

    private Vector2 Place(Camera camera)
    {
        size = arrangeDel() * swell;
        if (Placed.Count >= MostTexts || Character_Script.CharClassList.Count > MostFaces) return camera.CanvasToWorld(Node.Position);

        Obstacles.Clear();
        foreach (var other in Placed) Obstacles.Add(new(other.BoxAt(other.Node.Position), OnText, WalkOf(other.bearer, camera)));
        foreach (var character in Character_Script.CharClassList)
            Obstacles.Add(new(FaceOf(character, camera), OnFace, WalkOf(character, camera)));
        Placed.Add(this);

        var walk = WalkOf(bearer, camera);
        var (best, least) = (Node.Position, float.MaxValue);
        foreach (var (shift, distance) in Places)
        {
            if (distance >= least) break;
            var place = InView(Node.Position + (isBelowPreferred ? -shift : shift));
            float cost = distance + CostOf(BoxAt(place), walk);
            if (cost < least) (best, least) = (place, cost);
        }

        return camera.CanvasToWorld(best);
    }

    /// <summary>A text can be read in full, unless it belongs to something that is out of sight.</summary>
    private Vector2 InView(Vector2 position) => BoxAt(position).Overlaps(Canvas.Bounds)
        ? Vector2.Clamp(position, viewArea.Min + size / 2, viewArea.Max - size / 2 - new Vector2(0, rise))
        : position;

    private Rect BoxAt(Vector2 position) => Rect.Around(position + bodyTrf.Offset, size);

    private readonly record struct Obstacle(Rect Box, float Cost, Vector2 Walk);
}
