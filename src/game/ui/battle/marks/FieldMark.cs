namespace Driftward.Game;

/// <summary>What the marks over the field have in common.</summary>
internal static class FieldMark
{
    public static void PlaceOver(this Node mark, Vector2 worldPos) =>
        mark.Position = CameraSystem_Manager.Instance.GetScreenPos_Func(worldPos);
}
