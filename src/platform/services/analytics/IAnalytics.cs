namespace Driftward.Platform;

/// <summary>Whether analytics can run on this device.</summary>
public enum AnalyticsStatus { Available, Disabled, UpdateRequired, Unavailable }

/// <summary>The analytics and crash-reporting service.</summary>
public interface IAnalytics
{
    string ProjectId { get; }

    /// <summary>May answer on another thread.</summary>
    void CheckDependencies(Action<AnalyticsStatus> answer);

    void StartCrashReporting();

    void LogEvent(string name, IReadOnlyList<AnalyticsParameter> parameters);
}
