namespace Orvane.PoolingSystem;

/// <summary>What a registry needs of a pool without knowing its component type.</summary>
public abstract class PoolingContainer : IDisposable
{
    public const string ReturnedTwice = "이미 저장되어 있는 Item을 ObjectPooling에 저장하려고 합니다.";

    public abstract int LoadedPoolerNum { get; }

    /// <summary>The objects that have been spawned and not returned, each with the real time of its spawning.</summary>
    public abstract IEnumerable<(IPooler Pooled, double Since)> Lent { get; }

    public bool HasObject => LoadedPoolerNum > 0;

    public abstract void Dispose();

    /// <summary>Null when the pool's objects are no <typeparamref name="TWanted"/>.</summary>
    internal abstract TWanted? SpawnAs<TWanted>() where TWanted : class;

    /// <summary>Ignores a component of another type than the pool's.</summary>
    internal abstract void TakeBack(object component, bool? isSetParentTrf);
}

/// <summary>The idle copies of one template, reused in the order of their return. It neither hides nor resets them.</summary>
public sealed class PoolingContainer<T> : PoolingContainer where T : class, IPooler
{
    private readonly Queue<T> poolQueue = [];
    private readonly Dictionary<IPooler, double> lentDic = [];
    private readonly Node groupTrf;
    private readonly Func<Node> basePoolerObj;
    private readonly bool isSetParent;

    // T may be as wide as IPooler itself; the template decides what the pool really holds.
    private Type componentType = typeof(T);

    public PoolingContainer(Node groupTrf, Func<Node> basePoolerObj, int loadCount, bool isSetParent = true)
    {
        (this.groupTrf, this.basePoolerObj, this.isSetParent) = (groupTrf, basePoolerObj, isSetParent);
        for (var i = 0; i < loadCount; i++)
            Preload();
    }

    public override int LoadedPoolerNum => poolQueue.Count;

    public override IEnumerable<(IPooler Pooled, double Since)> Lent => lentDic.Select(lent => (lent.Key, lent.Value));

    /// <summary>Of several fitting components on the copy's root the last is pooled: it was wired to the others.</summary>
    public T? GenerateComponent()
    {
        var copy = groupTrf.AddChild(basePoolerObj());
        if (copy.Components.OfType<T>().LastOrDefault() is not { } component)
        {
            Log.Error($"Null : {copy.Name}");
            copy.Destroy();
            return null;
        }

        componentType = component.GetType();
        component.InitializedByPoolingSystem();
        return component;
    }

    public T? Spawn() => SpawnAs<T>();

    public void Despawn(T component) => Despawn(component, isSetParent);

    public void Despawn(T component, bool isSetParentTrf)
    {
        if (!lentDic.Remove(component) && poolQueue.Contains(component))
        {
            Log.Warning($"{ReturnedTwice} : {component}");
            return;
        }

        poolQueue.Enqueue(component);
        if (isSetParentTrf)
            NodeOf(component).SetParent(groupTrf);
    }

    public override void Dispose()
    {
        while (poolQueue.TryDequeue(out var component))
            NodeOf(component).Destroy();
    }

    internal override TWanted? SpawnAs<TWanted>() where TWanted : class
    {
        if (!HasObject)
            Preload();
        if (!poolQueue.TryPeek(out var oldest) || oldest is not TWanted wanted)
            return null;

        lentDic[poolQueue.Dequeue()] = Time.Real;
        return wanted;
    }

    internal override void TakeBack(object component, bool? isSetParentTrf)
    {
        if (componentType.IsInstanceOfType(component))
            Despawn((T)component, isSetParentTrf ?? isSetParent);
    }

    private static Node NodeOf(IPooler component) => ((Component)component).Node;

    private void Preload()
    {
        if (GenerateComponent() is { } component)
            poolQueue.Enqueue(component);
    }
}
