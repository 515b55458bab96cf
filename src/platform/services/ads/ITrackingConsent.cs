namespace Driftward.Platform;

/// <summary>The player's answer to the tracking question.</summary>
public enum TrackingStatus { NotDetermined, Restricted, Denied, Authorized }

/// <summary>The operating system's tracking consent and advertisement attribution, which only the iOS flavour uses.</summary>
public interface ITrackingConsent
{
    TrackingStatus Status { get; }

    string AdvertisingId { get; }

    void Request(Action<TrackingStatus> answer);

    void RegisterForAdAttribution(int conversionValue);
}
