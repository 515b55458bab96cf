namespace Driftward.Platform;

/// <summary>A node, or something that lives on one and is placed by it.</summary>
public interface IHasNode
{
    Node Node { get; }
}
