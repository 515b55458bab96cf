namespace Driftward.Platform;

/// <summary>
/// An object in a scene's tree: a name, a place, a rectangle and components. A new node belongs to no scene, so a template can be
/// built in peace; it is live once it hangs in a scene with itself and all its ancestors shown.
/// </summary>
public sealed partial class Node(string name) : IHasNode
{
    private static readonly List<Component> Changed = [];

    private readonly List<Node> children = [];
    private readonly List<Component> components = [];
    private bool isSceneRoot;

    public string Name { get; set; } = name;
    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => children;
    public IReadOnlyList<Component> Components => components;
    public bool IsLive { get; private set; }
    public bool IsDestroyed { get; private set; }

    /// <summary>This node's own switch. Hiding ends the routines on it and under it for good.</summary>
    public bool Shown
    {
        get;
        set
        {
            field = value;
            RefreshLive();
        }
    } = true;

    /// <summary>Fades everything drawn on this node and under it.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>The place among the siblings; later ones draw on top. Values out of range go to the nearest end.</summary>
    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null) return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
        }
    }

    /// <summary>Counts re-parentings, so that a layout notices a pooled child that left and came back to the same place.</summary>
    internal int Placings { get; private set; }

    Node IHasNode.Node => this;

    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>A new, live node at the top of the active scene.</summary>
    public static Node Create(string name) => Scenes.Active.AddChild(name);

    public Node AddChild(string name, float x = 0, float y = 0) => AddChild(new Node(name) { Offset = new Vector2(x, y) });

    /// <summary>Adopts a node with its local placement as it is.</summary>
    public Node AddChild(Node child)
    {
        child.SetParent(this, keepWorld: false);
        return child;
    }

    /// <summary>Makes this the last child of <paramref name="parent"/>, or of the active scene when that is null.</summary>
    public void SetParent(Node? parent, bool keepWorld = true)
    {
        parent ??= Scenes.Active;
        if (parent.IsUnder(this)) throw new InvalidOperationException($"'{Path}' cannot be put under itself.");
        keepWorld &= parent != Parent;
        var (position, rotation, scale) = keepWorld ? (Position, Rotation, Scale) : default;
        Parent?.children.Remove(this);
        Parent = parent;
        parent.children.Add(this);
        Placings++;
        Invalidate();
        if (keepWorld) (Position, Rotation, Scale) = (position, rotation, scale);
        RefreshLive();
    }

    public void BringToFront() => SiblingIndex = int.MaxValue;

    /// <summary>True for the node itself too.</summary>
    public bool IsUnder(Node ancestor) => this == ancestor || Parent?.IsUnder(ancestor) == true;

    public T Add<T>(T component) where T : Component
    {
        component.Node = this;
        components.Add(component);
        component.RefreshActive();
        return component;
    }

    /// <summary>The first component of this node that is a <typeparamref name="T"/>.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T match) return match;
        return null;
    }

    /// <summary>Looks on this node, then upwards.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? Parent?.GetAbove<T>();

    /// <summary>Looks on this node and under it, hidden nodes included, in tree order.</summary>
    public IEnumerable<T> GetAllBelow<T>() where T : class => Subtree().SelectMany(node => node.components.OfType<T>());

    /// <summary>This node and everything under it, parents first.</summary>
    public IEnumerable<Node> Subtree(bool shownOnly = false)
    {
        var pending = new Stack<Node>([this]);
        while (pending.TryPop(out var node))
        {
            if (shownOnly && !node.Shown) continue;
            yield return node;
            for (int i = node.children.Count - 1; i >= 0; i--) pending.Push(node.children[i]);
        }
    }

    /// <summary>Removes this node and everything under it at once.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        RefreshLive();
        foreach (var child in children.ToArray()) child.Destroy();
        foreach (var component in components.ToArray()) component.Destroy();
        Parent?.children.Remove(this);
        Parent = null;
    }

    public override string ToString() => Path;

    internal void Detach(Component component) => components.Remove(component);

    internal Node MakeSceneRoot()
    {
        isSceneRoot = true;
        RefreshLive();
        return this;
    }

    private void RefreshLive()
    {
        if (IsLive == ShouldBeLive) return;
        // The whole subtree changes before any callback runs, so that callbacks see a settled tree and may rearrange it.
        int first = Changed.Count;
        SpreadLive();
        int end = Changed.Count;
        for (int i = first; i < end; i++) Changed[i].RefreshActive();
        Changed.RemoveRange(first, end - first);
    }

    private bool ShouldBeLive => Shown && !IsDestroyed && (Parent?.IsLive ?? isSceneRoot);

    private void SpreadLive()
    {
        if (IsLive == ShouldBeLive) return;
        IsLive = !IsLive;
        foreach (var component in components)
        {
            if (!IsLive) component.StopRoutines();
            Changed.Add(component);
        }
        foreach (var child in children) child.SpreadLive();
    }
}
