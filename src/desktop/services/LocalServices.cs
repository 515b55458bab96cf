namespace Driftward.Desktop;

/// <summary>A desktop has no store, advertisements or analytics, so the game runs on stand-ins. Nothing leaves the machine.</summary>
public static class LocalServices
{
    public static void Install(Settings settings, string dataDirectory, TimeProvider? clock = null)
    {
        var events = new EventFile(Path.Combine(dataDirectory, EventFile.FileName), clock ?? TimeProvider.System);
        Services.Settings = settings.Services;
        Services.Store = new LocalStore();
        Services.Ads = new LocalAds();
        Services.Tracking = new LocalTrackingConsent();
        Services.Analytics = new LocalAnalytics(events);
        Services.Social = new LocalSocial(events);
        Services.Attribution = new LocalAttribution(events);
        Services.Browser = new SystemBrowser();
    }
}
