namespace Driftward.Platform;

/// <summary>Which store's rules apply: its product identifiers, tracking consent, restores and revenue events.</summary>
public enum StoreFlavour { Android, Ios }

/// <summary>What the outside services are set up with. The keys must never reach a log.</summary>
public sealed class ServiceSettings
{
    public StoreFlavour Flavour { get; set; } = StoreFlavour.Android;
    public string AdSdkKey { get; set; } = "local-stand-in_".PadRight(86, '0');
    public string AndroidAdUnit { get; set; } = "7d41b0c58e2f9a36";
    public string IosAdUnit { get; set; } = "b86d2a47c10e95f3";
    public string AttributionKey { get; set; } = "Wq5Nd8Rk2Ls7Xv4Bm9Pc3T";
    public string ApplicationId { get; set; } = "driftward";
    public string PrivacyPolicyLink { get; set; } = "";
    public string AndroidStoreLink { get; set; } = "";
    public string IosStoreLink { get; set; } = "";

    public string AdUnit => Flavour == StoreFlavour.Ios ? IosAdUnit : AndroidAdUnit;

    public string StoreLink => Flavour == StoreFlavour.Ios ? IosStoreLink : AndroidStoreLink;
}
