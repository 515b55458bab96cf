namespace Driftward.Desktop;

/// <summary>There is nobody to track the player, so consent is always refused.</summary>
public sealed class LocalTrackingConsent : ITrackingConsent
{
    public TrackingStatus Status { get; private set; }

    public string AdvertisingId => Guid.Empty.ToString();

    public void Request(Action<TrackingStatus> answer) => answer(Status = TrackingStatus.Denied);

    public void RegisterForAdAttribution(int conversionValue) { }
}
