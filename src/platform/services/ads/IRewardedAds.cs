namespace Driftward.Platform;

/// <summary>The rewarded-advertisement service. It answers through its listener, on the main thread.</summary>
public interface IRewardedAds
{
    void Initialize(string sdkKey, IRewardedAdsListener listener);

    void Load(string unitId);

    bool IsReady(string unitId);

    void Show(string unitId);
}
