namespace Driftward.Content;

/// <summary>Keeps a shade around the text of a centred label that shares its parent.</summary>
internal sealed class ShadeBehind(Label label) : Component, ILateUpdated
{
    private static readonly Vector2 Padding = new(560, 116);

    public void LateUpdate()
    {
        Node.Opacity = label.Node.Shown && label.Text.Length > 0 ? label.Node.Opacity : 0;
        Node.Size = label.TextSize + Padding;
        Node.LocalPosition = label.Node.LocalPosition + label.Node.Rect.Center;
    }
}
