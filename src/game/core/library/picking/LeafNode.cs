namespace Brumwick.Gacha;

/// <summary>A single entry in the pick tree.</summary>
public sealed class LeafNode : Node
{
    public required Data data;
}
