namespace Driftward.Platform;

/// <summary>Receives the advertisement service's notices. A reward always comes before its advertisement is hidden.</summary>
public interface IRewardedAdsListener
{
    void OnInitialized();

    void OnLoaded();

    void OnLoadFailed(int errorCode);

    void OnDisplayed();

    void OnDisplayFailed(int errorCode);

    void OnClicked();

    void OnRewarded();

    void OnHidden();
}
