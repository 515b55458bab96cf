namespace Driftward.Content;

/// <summary>A page that covers the view.</summary>
/// <param name="Root">Stays shown, and carries the screen's manager.</param>
/// <param name="Group">All that is seen; hidden to begin with.</param>
/// <param name="Body">What slides in over the backdrop.</param>
/// <param name="Anim">Plays its one clip, "Open", whenever the group is shown.</param>
public sealed record KitScreen(Node Root, Node Group, Node Body, ClipPlayer Anim);
