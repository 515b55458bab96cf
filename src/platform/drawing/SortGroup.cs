namespace Driftward.Platform;

/// <summary>Sorts everything on and under its node as one thing on the field; the members' own orders count only among them.</summary>
public sealed class SortGroup : Component
{
    public DrawLayer Layer { get; set; } = DrawLayer.Main;
    public int Order { get; set; }
}
