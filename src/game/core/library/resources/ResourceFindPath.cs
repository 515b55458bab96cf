namespace Brumwick.ResourceFindPath;

/// <summary>Finds resources by their path, or by a path type that stands for one.</summary>
/// <param name="resources">Everything that can be found, by path: sprites, sounds and templates, for instance.</param>
public class ResourceFindPath<TPathType>(IReadOnlyDictionary<string, object> resources) where TPathType : struct, Enum
{
    private readonly Dictionary<TPathType, string> pathDic = [];

    /// <summary>Starts with an empty table. A subclass sets its paths here.</summary>
    public virtual void Init_Func() => pathDic.Clear();

    /// <summary>A type keeps its first path.</summary>
    public void SetPath_Func(TPathType pathType, string path) => pathDic.Add_Func(pathType, path);

    public T? GetResource_Func<T>(string path, bool isDebug = true) where T : class
    {
        var resource = resources.GetValueOrDefault(path) as T;
        if (resource is null && isDebug)
            LogMissing(path);
        return resource;
    }

    public T? GetResource_Func<T>(TPathType pathType, bool isDebug = true) where T : class =>
        pathDic.GetValue_Func(pathType) is { } path ? GetResource_Func<T>(path, isDebug) : null;

    /// <summary>Everything of that type at the path or under it.</summary>
    public T[] GetResourceAll_Func<T>(string path, bool isDebug = true) where T : class
    {
        var underPath = resources.Where(pair => $"{pair.Key}/".StartsWith($"{path}/", StringComparison.Ordinal));
        T[] found = [.. underPath.Select(pair => pair.Value).OfType<T>()];
        if (found.Length == 0 && isDebug)
            LogMissing(path);
        return found;
    }

    public T[] GetResourceAll_Func<T>(TPathType pathType, bool isDebug = true) where T : class =>
        pathDic.GetValue_Func(pathType) is { } path ? GetResourceAll_Func<T>(path, isDebug) : [];

    /// <summary>Builds the template at the type's path into the active scene.</summary>
    public T? GetComponentByInstantiateObj_Func<T>(TPathType pathType) where T : class =>
        GetResource_Func<Func<Node>>(pathType) is { } template ? Scenes.Active.AddChild(template()).Get<T>() : null;

    private static void LogMissing(string path)
    {
        Log.Error("Bug : 데이터 로드 실패");
        Log.Error($"Path : {path}");
    }
}
