namespace Driftward.Desktop;

/// <summary>Keeps attribution events in the event file. It generates no store links.</summary>
public sealed class LocalAttribution(EventFile events) : IAttribution
{
    public string Version => "local";

    public void Start(string developerKey, Action<string> storeLinkGenerated) { }

    public void LogEvent(string name, IReadOnlyDictionary<string, string> values) =>
        events.Append("attribution", name, EventFile.ToParameters(values));
}
