namespace Driftward.Platform;

/// <summary>Takes over a finger that came down on or under its node and then moved.</summary>
internal interface IDraggable
{
    bool IsActive { get; }

    void Drag(Vector2 delta);
    void EndDrag();
}
