namespace Driftward.Game;

/// <summary>
/// Puts a new combat text into the nearest place in view that is clear of other texts and, where there is one, of faces. There it
/// stays beside its character, or over that spot of the field. All texts rise at one speed, so two that begin apart stay apart.
/// </summary>
public sealed class PrintPlacement : Component, ILateUpdated
{
    /// <summary>With more texts or faces than this no place is clear, and the search for one would only slow the step.</summary>
    private const int MostObstacles = 40;

    /// <summary>The best first: above the target, then beside it, and last below.</summary>
    private static readonly Vector2[] Shifts =
    [
        .. from column in Enumerable.Range(-7, 15)
           from row in Enumerable.Range(-6, 20)
           let shift = new Vector2(column * 32, row * 24)
           orderby (shift * new Vector2(1.5f, row < 0 ? 3 : 1)).Length()
           select shift,
    ];

    private static readonly List<PrintPlacement> Placed = [];
    private static readonly List<Rect> Faces = [];

    public required Node bodyTrf;

    /// <summary>Fits the body to its text, and gives the size to which it swells.</summary>
    public required Func<Vector2> arrangeDel;

    /// <summary>The part of the canvas in which texts can be read.</summary>
    public required Rect viewArea;

    public bool isBelowPreferred;

    private Character_Script? bearer;
    private Vector2? fromBearer;
    private Vector2 bearerPos, size;

    public void SetBearer_Func(Character_Script? bearer) => this.bearer = bearer;

    public void LateUpdate()
    {
        if (Camera.Main is not { } camera) return;
        // The dead soon come back elsewhere as somebody new.
        if (bearer is { IsAlive: false }) bearer = null;
        if (bearer is not null) bearerPos = bearer.GetPos_Func().GetUp_Func(bearer.BodyHeight);
        fromBearer ??= camera.CanvasToWorld(Place(camera)) - bearerPos;

        var next = InView(camera.WorldToCanvas(bearerPos + fromBearer.Value));
        // A text waits rather than run into another.
        if (next != Node.Position && IsOnText(BoxAt(next))) fromBearer = camera.CanvasToWorld(Node.Position) - bearerPos;
        else Node.Position = next;
    }

    protected override void OnHidden()
    {
        (bearer, fromBearer) = (null, null);
        Placed.Remove(this);
    }

    /// <summary>With room for a few steps.</summary>
    private static Rect FaceOf(Character_Script character, Camera camera)
    {
        var chest = camera.WorldToCanvas(character.GetBonePos_Func(BoneType.Hitted));
        var crown = camera.WorldToCanvas(character.GetBonePos_Func(BoneType.Overhead));
        return Rect.Around(Vector2.Lerp(chest, crown, .3f), new Vector2(1.2f * Vector2.Distance(chest, crown)));
    }

    private static bool IsOnFace(Rect box)
    {
        foreach (var face in Faces)
            if (box.Overlaps(face)) return true;
        return false;
    }

    private Vector2 Place(Camera camera)
    {
        size = arrangeDel();
        if (Math.Max(Placed.Count, Character_Script.CharClassList.Count) > MostObstacles) return Node.Position;

        Placed.Add(this);
        Faces.Clear();
        foreach (var character in Character_Script.CharClassList) Faces.Add(FaceOf(character, camera));
        Vector2? onFace = null;
        foreach (var shift in Shifts)
        {
            var place = InView(Node.Position + (isBelowPreferred ? -shift : shift));
            var box = BoxAt(place);
            if (IsOnText(box)) continue;
            if (!IsOnFace(box)) return place;
            onFace ??= place;
        }
        return onFace ?? Node.Position;
    }

    private bool IsOnText(Rect box)
    {
        foreach (var other in Placed)
            if (other != this && box.Overlaps(other.BoxAt(other.Node.Position))) return true;
        return false;
    }

    /// <summary>A text can be read in full, unless it belongs to something that is out of sight.</summary>
    private Vector2 InView(Vector2 position) => BoxAt(position).Overlaps(Canvas.Bounds)
        ? Vector2.Clamp(position, viewArea.Min + size / 2, viewArea.Max - size / 2)
        : position;

    private Rect BoxAt(Vector2 position) => Rect.Around(position + bodyTrf.Offset, size);
}
