/*
 * Passes events whose values are text to attribution, and gets a store link through the callback
 * given at the start.
 */
namespace Driftward.Platform;

/// <summary>The install-attribution service.</summary>
public interface IAttribution
{
    string Version { get; }

    void Start(string developerKey, Action<string> storeLinkGenerated);

    void LogEvent(string name, IReadOnlyDictionary<string, string> values);
}
