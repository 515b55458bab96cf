namespace Driftward.Platform;

/// <summary>The lasting home of <see cref="Preferences"/>.</summary>
public interface IPreferenceStore
{
    /// <summary>What was stored last is damaged.</summary>
    bool IsDamaged => false;

    /// <summary>Why the last write failed; null when it did not.</summary>
    string? Failure => null;

    /// <summary>All that is stored and not damaged, also what is older than the values that <see cref="Load"/> gives.</summary>
    IEnumerable<Dictionary<string, string>> Whole => [];

    /// <summary>The newest values that are whole, or else the newest that can be read.</summary>
    /// <exception cref="StartupException">None are left, but some were given up that are just as they were saved.</exception>
    Dictionary<string, string> Load();

    /// <summary>Counts what was last loaded as damaged, so that <see cref="Load"/> gives the next best. False when nothing was.</summary>
    bool TryGiveUp(Exception fault) => false;

    /// <summary>False when the write failed and should be tried again.</summary>
    bool TrySave(IReadOnlyDictionary<string, string> values);
}
