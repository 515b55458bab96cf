namespace Driftward.Game;

/// <summary>Turns what happens in the game into analytics events. Sending never changes the game.</summary>
public sealed partial class LogSystem_Manager : Component
{
    private const int PlayTimeMinStep = 5;
    private const int PlayTimeMinMax = 120;

    public static LogSystem_Manager Instance = null!;

    public required Analytics_Manager AnalyticsManager;
    public required Social_Manager SocialManager;

    // The minutes of play that have yet to be reported, in ascending order.
    private Queue<int> playTimeList = [];

    public IEnumerator Init_Cor(int layer)
    {
        Log.Info($"@ LogSystem_Manager.Init_Cor Start : {layer}");
        if (layer == 0)
        {
            Instance = this;
            AnalyticsManager.Init_Func();
            SocialManager.Init_Func();
        }
        else if (layer == 1)
        {
            var played = UserSystem_Manager.Instance.common.GetPlayTimeMin_Func();
            playTimeList = new(Enumerable.Sequence(PlayTimeMinStep, PlayTimeMinMax, PlayTimeMinStep).Where(minutes => minutes > played));
        }

        yield return UI_Title_Manager.Instance.OnLoading_Cor();
        Log.Info($"@ LogSystem_Manager.Init_Cor Done : {layer}");
    }

    /// <summary>The player's state now. Several events of one happening share one reading.</summary>
    public AnalyticsParameter[] GetDefaultParamArr_Func() => Parameter_L.GetDefaultParamArr_Func();

    public void SetLog_Func(string? eventName) => SetLog_Func(eventName, []);

    public void SetLog_Func(string? eventName, bool isContainDefaultParam, params ReadOnlySpan<AnalyticsParameter> parameters) =>
        SetLog_Func(eventName, isContainDefaultParam ? GetDefaultParamArr_Func() : [], parameters);

    /// <summary>Only the analytics service gets the parameters, the event's own before the defaults; the other two get the name.</summary>
    public void SetLog_Func(string? eventName, AnalyticsParameter[] defaultParamArr, params ReadOnlySpan<AnalyticsParameter> parameters)
    {
        if (string.IsNullOrEmpty(eventName))
        {
            Log.Error("Log Event Key가 비어있습니다.");
            return;
        }

        AnalyticsManager.SetEvent(eventName, [.. parameters, .. defaultParamArr]);
        SocialManager.SetEvent(eventName);
        Attribution_Manager.Instance.SetEvent(eventName);
    }
}
