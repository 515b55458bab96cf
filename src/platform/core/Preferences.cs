namespace Driftward.Platform;

/// <summary>Texts kept between runs. Changes reach the store at the end of the step and after the pause and quit notices.</summary>
public static class Preferences
{
    private static Dictionary<string, string> values = [];
    private static readonly Dictionary<string, Func<string>> Sources = [];
    private static bool isChanged;

    /// <summary>Where the values are kept; without one they last for this run only.</summary>
    public static IPreferenceStore? Store { get; private set; }

    public static void Open(IPreferenceStore store)
    {
        Store = store;
        values = store.Load();
        Sources.Clear();
        isChanged = false;
    }

    /// <summary>Gives up values that proved unusable for the store's next older ones. False when there were none to give up.</summary>
    public static bool TryFallBack(string reason)
    {
        if (Store?.TrySetAside(reason) != true) return false;
        Open(Store);
        return true;
    }

    public static string? Get(string key) => Sources.TryGetValue(key, out var source) ? source() : values.GetValueOrDefault(key);

    public static void Set(string key, string value)
    {
        Sources.Remove(key);
        if (Get(key) == value) return;
        values[key] = value;
        isChanged = true;
    }

    /// <summary>The value is taken at the next flush, so that it holds all that happens until then.</summary>
    public static void Set(string key, Func<string> source) => Sources[key] = source;

    public static void Flush()
    {
        if (Sources.Count > 0) TakeSources();
        if (isChanged && Store?.TrySave(values) != false) isChanged = false;
    }

    private static void TakeSources()
    {
        foreach (var (key, source) in Sources.ToArray()) Callback.Raise(() => Set(key, source()));
        Sources.Clear();
    }
}
