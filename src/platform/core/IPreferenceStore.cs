namespace Driftward.Platform;

/// <summary>The lasting home of <see cref="Preferences"/>.</summary>
public interface IPreferenceStore
{
    Dictionary<string, string> Load();

    /// <summary>False when the write failed and should be tried again.</summary>
    bool TrySave(IReadOnlyDictionary<string, string> values);

    /// <summary>Puts what was last loaded aside, so that <see cref="Load"/> gives an older state. False when nothing was.</summary>
    bool TrySetAside(string reason) => false;

    /// <summary>What <see cref="Load"/> would give after that, without changing anything.</summary>
    Dictionary<string, string> PeekOlder() => [];

    /// <summary>Keeps what is stored now from being overwritten, as it is damaged and will be used all the same.</summary>
    void KeepCopies(string reason) { }
}
