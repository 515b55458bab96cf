namespace Driftward.Platform;

/// <summary>The outside services. The host supplies every one of them before the first scene loads.</summary>
public static class Services
{
    public static ServiceSettings Settings { get; set; } = new();
    public static IStore Store { get; set; } = null!;
    public static IRewardedAds Ads { get; set; } = null!;
    public static ITrackingConsent Tracking { get; set; } = null!;
    public static IAnalytics Analytics { get; set; } = null!;
    public static ISocial Social { get; set; } = null!;
    public static IAttribution Attribution { get; set; } = null!;
    public static IBrowser Browser { get; set; } = null!;

    /// <summary>Draws the dialogs of the simulated store and advertisements. Content sets it when it has built them.</summary>
    public static IStandInPresenter? Presenter { get; set; }

    public static bool IsIos => Settings.Flavour == StoreFlavour.Ios;

    /// <summary>Whether <see cref="OpenLink"/> would open the address. A screen hides a link for which this is false.</summary>
    public static bool IsLink(string? address) => ToWebAddress(address) is not null;

    /// <summary>Opens an http or https address in the browser, and nothing else.</summary>
    public static void OpenLink(string? address)
    {
        if (ToWebAddress(address) is { } webAddress)
            Browser.Open(webAddress);
        else
            Log.Warning($"Not opened, as it is no web address: {address}");
    }

    private static Uri? ToWebAddress(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" ? uri : null;
}
