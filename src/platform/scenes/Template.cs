namespace Driftward.Platform;

/// <summary>
/// A function that builds a node with a <typeparamref name="T"/> on it, for those who must also read what it would build.
/// </summary>
public sealed class Template<T>(Func<Node> build) where T : Component
{
    public Func<Node> Build => build;

    /// <summary>One copy, built on first use and never shown.</summary>
    public T Sample => field ??= BuildSample();

    public static implicit operator Template<T>(Func<Node> build) => new(build);

    private T BuildSample()
    {
        var node = build();
        node.Shown = false;
        return node.Get<T>() ?? throw new InvalidOperationException($"The template '{node.Name}' has no {typeof(T).Name}.");
    }
}
