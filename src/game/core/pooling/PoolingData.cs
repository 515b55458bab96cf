namespace Driftward.Game;

/// <summary>Describes one pool.</summary>
public class PoolingData
{
    public required PoolingType poolingType;

    /// <summary>The template: it builds one copy, whose root node carries the pooled component.</summary>
    public required Func<Node>? poolingObj;

    /// <summary>How many copies are built when the pool is created.</summary>
    public int poolingNum = 1;

    /// <summary>Whether returned objects go back under the pool's group.</summary>
    public bool isSetParentTrf = true;

    public override string ToString() => poolingType.ToString();
}
