namespace Driftward.Platform;

/// <summary>Texts kept between runs. Changes reach the store at the end of the step and after the pause and quit notices.</summary>
public static class Preferences
{
    private static Dictionary<string, string> values = [];
    private static bool isChanged;

    /// <summary>Where the values are kept; without one they last for this run only.</summary>
    public static IPreferenceStore? Store { get; private set; }

    public static void Open(IPreferenceStore store)
    {
        Store = store;
        values = store.Load();
        isChanged = false;
    }

    /// <summary>Gives up values that proved unusable for the store's next older ones. False when there were none to give up.</summary>
    public static bool TryFallBack(string reason)
    {
        if (Store?.TrySetAside(reason) != true) return false;
        Open(Store);
        return true;
    }

    public static string? Get(string key) => values.GetValueOrDefault(key);

    public static void Set(string key, string value)
    {
        if (Get(key) == value) return;
        values[key] = value;
        isChanged = true;
    }

    public static void Flush()
    {
        if (isChanged && Store?.TrySave(values) != false) isChanged = false;
    }
}
