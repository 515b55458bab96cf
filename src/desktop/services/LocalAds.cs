/*
 * Plays the part of a rewarded advertisement service, reporting each stage to the listener given
 * to Initialize, which must therefore come first. Show puts up the card and starts a countdown;
 * its end and an early close both finish in Close, but only the former pays.
 */
using Driftward.Game;

namespace Driftward.Desktop;

/// <summary>Advertisements that advertise nothing: a card counts down in real time and pays unless it is closed first.</summary>
public sealed class LocalAds : IRewardedAds
{
    private const int Seconds = 3;
    private const int NothingToShowOn = 1;

    private IRewardedAdsListener listener = null!;
    private bool isLoaded;
    private Routine? countdown;

    public void Initialize(string sdkKey, IRewardedAdsListener listener)
    {
        this.listener = listener;
        listener.OnInitialized();
    }

    public void Load(string unitId)
    {
        isLoaded = true;
        listener.OnLoaded();
    }

    public bool IsReady(string unitId) => isLoaded;

    public void Show(string unitId)
    {
        // One load serves one Show, even when the display fails.
        isLoaded = false;
        if (Services.Presenter is not { } presenter)
        {
            listener.OnDisplayFailed(NothingToShowOn);
            return;
        }

        presenter.ShowAdvertisement(() => CloseEarly(presenter));
        listener.OnDisplayed();
        countdown = Coroutine_C.StartCoroutine_Func(CountDown(presenter));
    }

    private IEnumerator CountDown(IStandInPresenter presenter)
    {
        for (var secondsLeft = Seconds; secondsLeft > 0; secondsLeft--)
        {
            presenter.SetAdvertisementCountdown(secondsLeft);
            // Unscaled time keeps the countdown going when game time is slowed or stopped.
            yield return Coroutine_C.GetWaitForSeconds_Cor(1f, isUnscaledTime: true);
        }

        Close(presenter, isWatched: true);
    }

    private void CloseEarly(IStandInPresenter presenter)
    {
        // No countdown means the card is already closed, so a late click does not report OnHidden
        // twice.
        if (countdown is null)
            return;

        Coroutine_C.StopCoroutine_Func(countdown);
        Close(presenter, isWatched: false);
    }

    private void Close(IStandInPresenter presenter, bool isWatched)
    {
        // Cleared before the listener is called, so a Show from within its callbacks keeps its own
        // countdown.
        countdown = null;
        presenter.HideAdvertisement();
        try
        {
            if (isWatched)
                listener.OnRewarded();
        }
        finally
        {
            // Reported even if granting the reward throws.
            listener.OnHidden();
        }
    }
}
