namespace Brumwick.Gacha;

/// <summary>A run of entries in the pick tree.</summary>
public class Node
{
    public required NodeType nodeType;
    public required Node? parentNode;

    /// <summary>The depth; 0 at the root.</summary>
    public required int siblingLv;

    /// <summary>The summed weight of all entries before the run.</summary>
    public required int FP;

    public Node[] childNodeArr = [];
}
