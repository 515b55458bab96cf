/*
 * Picks one entry from a weighted list by a whole number. The constructor splits the list into
 * nested runs, and each node stores the weight that lies before it. A draw takes a number from 1
 * to TotalFP and descends from the root's children to a leaf, whose arrID indexes the results.
 */
namespace Brumwick.Gacha;

/// <summary>Draws results in proportion to their weights, through a tree of running sums that is built once.</summary>
public sealed class GachaSystem<T>
{
    /// <summary>
    /// The caller's array itself, while the weights are copied into dataArr: an entry replaced
    /// later changes what is returned, not its chance.
    /// </summary>
    private readonly GachaResultData<T>[] gachaResultDataArr;
    private readonly Data[] dataArr;
    private readonly int splitCount;
    private readonly Node rootNode;

    /// <param name="splitCount">The most children that a node has.</param>
    public GachaSystem(GachaResultData<T>[] results, int splitCount)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(splitCount, 2);
        (gachaResultDataArr, this.splitCount) = (results, splitCount);
        dataArr = [.. results.Select((result, index) => new Data(index, result.floatingProbability))];
        TotalFP = dataArr.Sum(data => data.floatingProbability);
        // Refuses an empty list too, so GetNode_Func always starts with at least one entry.
        ArgumentOutOfRangeException.ThrowIfLessThan(TotalFP, 1);
        rootNode = GetNode_Func(null, 0, 0, dataArr.Length, 0, TotalFP);
    }

    public int TotalFP { get; }

    /// <summary>The index of the entry on which a number from 1 to the total weight falls.</summary>
    public static int GetGachaID_Func(int checkFP, Node[] nodes)
    {
        // Siblings ascend in FP, so the first match from the back is the right one. Weights 1, 3
        // and 6 have 0, 1 and 4 before them: number 4 falls on the second entry, 5 on the third.
        foreach (var node in Enumerable.Reverse(nodes))
        {
            if (node.nodeType is not (NodeType.Leaf or NodeType.Normal))
            {
                Log.Error($"_nodeType : {node.nodeType}");
                break;
            }

            if (node.FP < checkFP)
                return node is LeafNode leaf ? leaf.data.arrID : GetGachaID_Func(checkFP, node.childNodeArr);
        }

        Log.Error($"_checkFP : {checkFP}");
        return 0;
    }

    /// <summary>
    /// The random top is excluded, so adding 1 turns 0 to TotalFP - 1 into 1 to TotalFP.
    /// </summary>
    public T GetGachaResultType_Func() => GetGachaResultType_Func(Random_C.Random_Func(0, TotalFP) + 1);

    /// <summary>
    /// A single entry makes the root a leaf without children, so the root itself is searched.
    /// </summary>
    public T GetGachaResultType_Func(int checkFP) =>
        gachaResultDataArr[GetGachaID_Func(checkFP, rootNode is LeafNode ? [rootNode] : rootNode.childNodeArr)].resultType;

    private Node GetNode_Func(Node? parent, int depth, int first, int end, int fpBefore, int runWeight)
    {
        if (end - first == 1)
            return new LeafNode { nodeType = NodeType.Leaf, parentNode = parent, siblingLv = depth, FP = fpBefore, data = dataArr[first] };

        var nodeType = depth == 0 ? NodeType.Root : NodeType.Normal;
        var node = new Node { nodeType = nodeType, parentNode = parent, siblingLv = depth, FP = fpBefore };
        var children = new List<Node>();
        var (groupFirst, sumBefore, sum) = (first, 0, 0);
        for (var i = first; i < end; i++)
        {
            sum += dataArr[i].floatingProbability;
            // A group closes once the sum passes its share of the run; the last takes the rest.
            // The long keeps the product from overflowing.
            var isOverThreshold = children.Count < splitCount - 1 && sum > (long)runWeight * (children.Count + 1) / splitCount;

            // The first group must leave an entry for the second, or the run would never get shorter.
            var mustLeaveOne = children.Count == 0 && i == end - 2;
            if (isOverThreshold || mustLeaveOne || i == end - 1)
            {
                // FP counts from the start of the whole list, not of the run, so the drawn number
                // passes down unchanged.
                children.Add(GetNode_Func(node, depth + 1, groupFirst, i + 1, fpBefore + sumBefore, sum - sumBefore));
                (groupFirst, sumBefore) = (i + 1, sum);
            }
        }

        node.childNodeArr = [.. children];
        return node;
    }
}
