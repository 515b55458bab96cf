/*
 * Checks that the pooling system sets objects up once, reuses them, and refuses wrong keys or
 * types. Each test builds its pool with string keys under a new node, mostly through PoolOf and
 * Take. Pebble counts its own set-ups, while Moss is a second pooled component that shows which
 * one a pool takes from the template.
 */
namespace Driftward.Tests;

public class PoolTests
{
    private const string Key = "pebble";

    [Fact]
    public void ObjectsAreSetUpOnceAndReusedInTheOrderOfTheirReturn() => Fresh.Run(() =>
    {
        var pools = PoolOf<Pebble>(preload: 2);
        // Two objects are preloaded, so the third has to be made on demand.
        Pebble[] taken = [Take(pools), Take(pools), Take(pools)];

        // Object 2 is returned twice, and the second return must not count: two are loaded, and
        // they come out in the order 2, 0.
        foreach (var index in new[] { 2, 0, 2 })
            pools.Despawn(Key, taken[index]);

        Assert.Equal(2, pools.GetLoadedCount(Key));
        Assert.Equal([taken[2], taken[0]], [Take(pools), Take(pools)]);
        Assert.All(taken, pebble => Assert.Equal(1, pebble.SetUps));
    });

    [Theory]
    [InlineData(true, null, true)]
    [InlineData(false, null, false)]
    [InlineData(true, false, false)]
    [InlineData(false, true, true)]
    public void TheCallerOrElseThePoolDecidesWhetherAnObjectGoesHome(bool byPool, bool? byCaller, bool goesHome) => Fresh.Run(() =>
    {
        var pools = PoolOf<Pebble>(preload: 0, byPool);
        var pebble = Take(pools);
        // Read before the object is moved away, because this is the parent it should return to. A
        // null from the caller leaves the choice to the pool; true or false overrides it.
        var home = pebble.Node.Parent;
        pebble.Node.SetParent(Node.Create("Elsewhere"));

        pools.Despawn(Key, pebble, byCaller);

        Assert.Equal(goesHome, pebble.Node.Parent == home);
    });

    [Fact]
    public void APoolOfAnyPoolerHoldsTheTemplatesLastOneAndNoOtherType() => Fresh.Run(() =>
    {
        var pools = PoolOf<IPooler>(preload: 1);

        // None of the four refused calls may change the pool, so one object is still loaded at the
        // end and it was set up once.
        Assert.Null(pools.Spawn<Moss>(Key));
        Assert.Null(pools.Spawn<Pebble>("unknown"));
        pools.Despawn(Key, Node.Create("Stray").Add(new Moss()));
        Assert.False(pools.TryGeneratePool<Moss>(Key, Template, 5));

        Assert.Equal(1, pools.GetLoadedCount(Key));
        Assert.Equal(1, Take(pools).SetUps);
    });

    [Fact]
    public void ATemplateWithoutTheComponentIsReported() => Fresh.Run(() =>
    {
        var pools = new PoolingSystemManager<string>(Node.Create("Pools"));
        // With nothing preloaded the pool is created from the bare template; the spawn then gives
        // null, and the report names the node.
        pools.GeneratePool<Pebble>(Key, () => new Node("Bare"), 0);

        Assert.Null(pools.Spawn<Pebble>(Key));
        LoggedErrors.Expect("Null : Bare");
    });

    private static PoolingSystemManager<string> PoolOf<T>(int preload, bool isSetParent = true) where T : class, IPooler
    {
        var pools = new PoolingSystemManager<string>(Node.Create("Pools"));
        pools.GeneratePool<T>(Key, Template, preload, isSetParent);
        return pools;
    }

    /// <summary>
    /// Pebble must be added after Moss: a pool of IPooler takes the last matching component, and
    /// Take expects a Pebble.
    /// </summary>
    private static Node Template() => new Node("Pebble").Add(new Moss()).Node.Add(new Pebble()).Node;

    private static Pebble Take(PoolingSystemManager<string> pools) => pools.Spawn<Pebble>(Key)!;

    private sealed class Pebble : Component, IPooler
    {
        public int SetUps { get; private set; }

        public void InitializedByPoolingSystem() => SetUps++;
    }

    private sealed class Moss : Component, IPooler
    {
        public void InitializedByPoolingSystem() { }
    }
}
