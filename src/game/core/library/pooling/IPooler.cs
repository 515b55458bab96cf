namespace Orvane.PoolingSystem;

/// <summary>A pooled component.</summary>
public interface IPooler
{
    /// <summary>Called once, when the pool has built the component; never again when it is reused.</summary>
    void InitializedByPoolingSystem();
}
