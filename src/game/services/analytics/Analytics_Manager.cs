/*
 * Passes game events to the analytics service once its dependency check has succeeded. Init_Func
 * starts the check, and OnChecked sets app when the service is available; until then, or after a
 * failed check, SetEvent only writes an error to the log. A second check then decides on crash
 * reporting, and events do not wait for its result.
 */
namespace Driftward.Game;

/// <summary>Stands between the game and the analytics service. Events are dropped until the service is ready.</summary>
public sealed class Analytics_Manager : Component
{
    public static Analytics_Manager Instance = null!;

    // The service's check may answer on another thread.
    private volatile IAnalytics? app;

    public void Init_Func()
    {
        Instance = this;
        Services.Analytics.CheckDependencies(OnChecked);
    }

    public void SetEvent(string name, params IReadOnlyList<AnalyticsParameter> parameters)
    {
        // Reads the field once, so the null test and the call use the same value even if another
        // thread sets it in between.
        if (app is { } service)
            service.LogEvent(name, parameters);
        else
            Log.Error("분석 서비스 초기화 안 됨");
    }

    private static void OnCrashReportingChecked(AnalyticsStatus status)
    {
        var isAvailable = status == AnalyticsStatus.Available;
        if (isAvailable)
            Services.Analytics.StartCrashReporting();
        Log.Info(isAvailable ? "@@@@@@@@ Inits Crash Reporting" : "@@@@@@@@ No Crash Reporting");
    }

    private void OnChecked(AnalyticsStatus status)
    {
        if (status != AnalyticsStatus.Available)
        {
            Log.Error($"The analytics service cannot start: {status}");
            return;
        }

        app = Services.Analytics;
        Log.Info($"@ Analytics project : {app.ProjectId}");
        app.CheckDependencies(OnCrashReportingChecked);
    }
}
