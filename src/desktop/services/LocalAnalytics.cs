namespace Driftward.Desktop;

/// <summary>Keeps analytics events in the event file. Crashes are in the game's log already.</summary>
public sealed class LocalAnalytics(EventFile events) : IAnalytics
{
    public string ProjectId => "local";

    public void CheckDependencies(Action<AnalyticsStatus> answer) => answer(AnalyticsStatus.Available);

    public void StartCrashReporting() { }

    public void LogEvent(string name, IReadOnlyList<AnalyticsParameter> parameters) => events.Append("analytics", name, parameters);
}
