namespace Driftward.Platform;

/// <summary>Texts kept between runs. Changes reach the store at the end of the step and after the pause and quit notices.</summary>
public static class Preferences
{
    /// <summary>Seconds of real time for which steps leave a store alone after a write has failed.</summary>
    private const double RetryPause = 5;

    private static Dictionary<string, string> values = [];
    private static readonly Dictionary<string, Func<string>> Sources = [];
    private static bool isChanged;
    private static double retryTime;

    /// <summary>Where the values are kept; without one they last for this run only.</summary>
    public static IPreferenceStore? Store { get; private set; }

    /// <summary>The last write failed, so the store is behind.</summary>
    public static bool IsFailing { get; private set; }

    /// <summary>The values that were stored last are damaged, so older ones are used, or what is left of them, or none.</summary>
    public static bool IsDamaged => Store is { IsDamaged: true };

    public static void Open(IPreferenceStore store)
    {
        Store = store;
        values = store.Load();
        Sources.Clear();
        isChanged = IsFailing = false;
    }

    /// <summary>Gives up values that proved unusable for the store's next best. False when there were none to give up.</summary>
    public static bool TryFallBack(Exception fault)
    {
        if (Store?.TryGiveUp(fault) != true) return false;
        Open(Store);
        return true;
    }

    public static string? Get(string key) => Sources.TryGetValue(key, out var source) ? source() : values.GetValueOrDefault(key);

    /// <summary>That value and any older one that is stored, but for damaged ones.</summary>
    public static IEnumerable<string> GetWhole(string key) =>
        Store?.Whole.Select(stored => stored.GetValueOrDefault(key)).OfType<string>() ?? [];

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
        if (!isChanged) return;
        isChanged = IsFailing = Store?.TrySave(values) == false;
        retryTime = Time.Real + RetryPause;
    }

    internal static void Step()
    {
        if (!IsFailing || Time.Real >= retryTime) Flush();
    }

    private static void TakeSources()
    {
        foreach (var (key, source) in Sources.ToArray()) Callback.Raise(() => Set(key, source()));
        Sources.Clear();
    }
}
