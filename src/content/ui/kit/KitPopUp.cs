namespace Driftward.Content;

/// <summary>A panel with a ribbon that springs open over a dimmed screen.</summary>
/// <param name="Root">Stays shown, and carries the screen's manager.</param>
/// <param name="Group">All that is seen; hidden to begin with.</param>
/// <param name="Body">The panel's inside, under the ribbon.</param>
/// <param name="Footer">A row for buttons along the bottom of the body.</param>
/// <param name="Outside">The dimmed area around the panel, named "Outside".</param>
/// <param name="Hint">A line under the panel, for saying that a tap outside closes it.</param>
/// <param name="Anim">Plays its one clip, "Open", whenever the group is shown.</param>
public sealed record KitPopUp(
    Node Root, Node Group, Node Panel, Label Title, Node Body, Node Footer, Button Outside, Label Hint, ClipPlayer Anim)
{
    /// <summary>Lets a tap outside the panel, or on a cross at its corner, close it.</summary>
    public void ClosesBy(Action close, bool hasCross = true)
    {
        Outside.Clicked += close;
        if (hasCross) Kit.CloseButton(Panel).TopRight(-16, -24).Clicked += close;
    }
}
