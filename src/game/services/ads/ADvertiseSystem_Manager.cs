/*
 * Takes a rewarded advertisement from loading to the player's reward. Init_Cor hands this listener
 * to the ad service, whose OnInitialized event starts the first load. ShowAD_Func stores the
 * callback in pending and turns the sound off, and the listener events then settle the request.
 * They do so through Reset_Func, which empties pending as it takes the request, so one request
 * cannot be answered twice. After an advertisement is hidden or fails to display, the next load
 * starts at once; after a failed load it waits for ReloadDelay.
 */
namespace Driftward.Game;

/// <summary>Shows rewarded advertisements, one at a time, with the game's sound off. It keeps one loaded.</summary>
public sealed partial class ADvertiseSystem_Manager : Component, IRewardedAdsListener
{
    private const float ReloadDelay = 3;
    private const int AttributionConversionValue = 3;

    public static ADvertiseSystem_Manager Instance = null!;

    /// <summary>
    /// Counts failed loads in a row for the log. A successful load sets it back to 0, and the delay
    /// between tries does not depend on it.
    /// </summary>
    private int retryAttempt;
    /// <summary>
    /// The request that waits for its advertisement to end, or null.
    /// </summary>
    private Request? pending;

    public enum ResultState { None = 0, Success = 10, Fail = 20 }

    public bool IsInit { get; private set; }

    private static string UnitID => Services.Settings.AdUnit;

    public IEnumerator Init_Cor()
    {
        Instance = this;
        if (Services.IsIos)
            Services.Tracking.RegisterForAdAttribution(AttributionConversionValue);
        Services.Ads.Initialize(Services.Settings.AdSdkKey, this);
        yield return UI_Title_Manager.Instance.OnLoading_Cor();
    }

    /// <summary>Runs the callback when the advertisement has been watched, and tells the player when there is none to watch.</summary>
    public void ShowAD_Func(Action callback, AdType adType) => ShowAD_Func(
        result =>
        {
            if (result == ResultState.Success)
                callback();
            else
                UI_Toast_Manager.Instance.OnToast_Func(UI_Toast_Manager.ToastType.ADNotReady);
        },
        adType);

    /// <summary>Answers once at most, and not at all when the player closes the advertisement early.</summary>
    public void ShowAD_Func(Action<ResultState> callback, AdType adType)
    {
        LogSystem_Manager.Instance.SetAD_Try_Func();
        if (!Services.Ads.IsReady(UnitID))
        {
            // Answers at once without touching pending or the sound, so there is nothing to undo.
            callback(ResultState.Fail);
            return;
        }

        // Stored before Show, so that an event raised during that call already finds it.
        pending = new Request(callback, adType);
        SoundSystem_Manager.Instance.SetSound_Func(false);
        Services.Ads.Show(UnitID);
    }

    /// <summary>Asks the system for tracking consent, in the iOS flavour only.</summary>
    public void ShowIDFA_Func()
    {
        if (!Services.IsIos)
            return;

        LogSystem_Manager.Instance.SetATT_Impression_Func();
        UserSystem_Manager.Instance.common.SetAttDone_Func();
        var status = Services.Tracking.Status;
        LogTrackingStatus(status);
        // Denied is not excluded here, so it leads to a request just as an undecided status does.
        if (status is not (TrackingStatus.Restricted or TrackingStatus.Authorized))
            Services.Tracking.Request(OnTrackingAnswered);
    }

    void IRewardedAdsListener.OnInitialized()
    {
        Load();
        IsInit = true;
    }

    void IRewardedAdsListener.OnLoaded()
    {
        Log.Info("@@@@ OnRewardedAdLoadedEvent");
        retryAttempt = 0;
    }

    void IRewardedAdsListener.OnLoadFailed(int errorCode)
    {
        retryAttempt++;
        Log.Info($"@@@@ OnRewardedAdFailedEvent : {errorCode}, attempt {retryAttempt}");
        Coroutine_C.Invoke_Func(Load, ReloadDelay);
        // A failed load also fails a pending request. With none pending this does nothing, and the
        // retry above is scheduled either way.
        FailRequest();
    }

    void IRewardedAdsListener.OnDisplayed() => Log.Info("@@@@ OnRewardedAdDisplayedEvent");

    void IRewardedAdsListener.OnClicked() => Log.Info("@@@@ OnRewardedAdClickedEvent");

    void IRewardedAdsListener.OnDisplayFailed(int errorCode)
    {
        Log.Info($"@@@@ OnRewardedAdFailedToDisplayEvent : {errorCode}");
        FailRequest();
        Load();
    }

    void IRewardedAdsListener.OnRewarded() => OnShowAdDone_Func();

    void IRewardedAdsListener.OnHidden()
    {
        Log.Info("@@@@ OnRewardedAdDismissedEvent");
        // After a reward, pending is already empty. When the player closed early, this drops the
        // request without an answer and restores the sound.
        Reset_Func();
        Load();
    }

    private static void Load() => Services.Ads.Load(UnitID);

    private static void OnTrackingAnswered(TrackingStatus status)
    {
        LogTrackingStatus(status);
        if (status == TrackingStatus.Authorized)
            LogSystem_Manager.Instance.SetATT_Confirm_Func();
        Log.Info($"IDFA : {Services.Tracking.AdvertisingId}");
    }

    private static void LogTrackingStatus(TrackingStatus status) => Log.Info("IDFA 승인 상태 : " + status switch
    {
        TrackingStatus.Restricted => "기 거절",
        TrackingStatus.Denied => "거절",
        TrackingStatus.Authorized => "승인",
        _ => "미확인",
    });

    private void OnShowAdDone_Func()
    {
        // Taking the request first empties pending, so the OnHidden that follows finds nothing and
        // a second reward event is ignored.
        if (Reset_Func() is not { } request)
            return;
        Callback.Raise(request.Answer, ResultState.Success);
        UserSystem_Manager.Instance.monetization.SetAddShowAdDone_Func(ResultState.Success, request.AdType, isSave: true, isLog: true);
    }

    private void FailRequest()
    {
        if (Reset_Func() is not { } request)
            return;

        LogSystem_Manager.Instance.SetAD_Result_Func(ResultState.Fail, request.AdType);
        Callback.Raise(request.Answer, ResultState.Fail);
    }

    /// <summary>Takes the pending request, if there is one, and brings the sound back.</summary>
    private Request? Reset_Func()
    {
        var request = pending;
        pending = null;
        // Leaves the sound alone when no request was taken, for example when a load fails with
        // nothing on show.
        if (request is not null)
            SoundSystem_Manager.Instance.SetSound_Func(true);
        return request;
    }

    private sealed record Request(Action<ResultState> Answer, AdType AdType);
}
