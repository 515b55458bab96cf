namespace Driftward.Platform;

/// <summary>The loaded scenes. A scene is a root node that bears the scene's name.</summary>
public static class Scenes
{
    /// <summary>Fills a scene's root a piece a step, yielding the progress from 0 to 1 after each piece.</summary>
    public delegate IEnumerable<float> Builder(Node root);

    private static readonly Dictionary<string, Builder> Builders = [];
    private static readonly List<Node> Loaded = [];
    private static readonly PhaseList<SceneOperation> Operations = new();

    /// <summary>The home of nodes that outlive their scene.</summary>
    public static Node Lasting { get; } = new Node("Lasting").MakeSceneRoot();

    /// <summary>The oldest loaded scene.</summary>
    public static Node Active => Loaded.Count > 0 ? Loaded[0] : Lasting;

    public static IEnumerable<Node> Roots => Loaded.Append(Lasting);

    public static void Register(string name, Builder builder) => Builders[name] = builder;

    /// <summary>Loads a scene beside the others over the coming steps. Nothing in it is live until it is complete.</summary>
    public static SceneOperation Load(string name) => Begin(Loading(name, Builders[name]));

    public static SceneOperation Unload(string name) => Begin(Unloading(name));

    /// <summary>Lets the node, with the top-level node that it hangs under, survive the unloading of its scene.</summary>
    public static void Keep(Node node)
    {
        while (node.Parent?.Parent is not null) node = node.Parent;
        node.SetParent(Lasting);
    }

    /// <summary>The first such component in any scene, on a hidden node too.</summary>
    public static T? Find<T>() where T : class => Roots.SelectMany(root => root.GetAllBelow<T>()).FirstOrDefault();

    internal static void Step() => Operations.Run(static operation =>
    {
        if (!operation.Advance()) Operations.Remove(operation);
    });

    private static SceneOperation Begin(IEnumerable<float> work)
    {
        var operation = new SceneOperation(work);
        Operations.Add(operation);
        return operation;
    }

    private static IEnumerable<float> Loading(string name, Builder builder)
    {
        var root = new Node(name);
        foreach (float progress in builder(root)) yield return progress;
        Loaded.Add(root);
        root.MakeSceneRoot();
    }

    private static IEnumerable<float> Unloading(string name)
    {
        if (Loaded.Find(root => root.Name == name) is not { } scene) yield break;
        Loaded.Remove(scene);
        scene.Destroy();
    }
}
