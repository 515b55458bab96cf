/*
 * Reports events and purchases to the install-attribution service and opens the store links it
 * generates. Init_Cor sets Instance and starts the service, so it has to run before events are
 * sent.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Driftward.Game;

/// <summary>Stands between the game and the install-attribution service.</summary>
public sealed partial class Attribution_Manager : Component
{
    public static Attribution_Manager Instance = null!;

    /// <summary>
    /// Stays empty, because events sent through SetEvent carry only their name.
    /// </summary>
    private readonly Dictionary<string, string> eventValues = [];

    /// <summary>The number inside a price text; empty when it has no digit.</summary>
    public static string GetRealNumber(string text) => Number().Match(text.Replace(",", "")).Value;

    public IEnumerator Init_Cor()
    {
        Instance = this;
        Services.Attribution.Start(Services.Settings.AttributionKey, onOpenStoreLinkGenerated);
        Log.Info($"@ Attribution version : {Services.Attribution.Version}");
        yield return UI_Title_Manager.Instance.OnLoading_Cor();
    }

    public void SetEvent(string eventName) => Services.Attribution.LogEvent(eventName, eventValues);

    /// <summary>
    /// The price is formatted with the invariant culture, since GetRealNumber would remove a
    /// decimal comma and turn 4,99 into 499.
    /// </summary>
    public void SetIAPEvent(StoreProduct product) => Services.Attribution.LogEvent("revenue", new Dictionary<string, string>
    {
        ["content_id"] = product.Id,
        ["content_type"] = product.Type.ToString(),
        ["revenue"] = GetRealNumber(product.Price.ToString(CultureInfo.InvariantCulture)),
        ["currency"] = product.CurrencyCode,
    });

    public void onOpenStoreLinkGenerated(string link)
    {
        Log.Info($"@@@@ onOpenStoreLinkGenerated:: generated store link = {link}");
        Services.OpenLink(link);
    }

    /// <summary>
    /// The match has to end in a digit, and only the first one is used. With the commas already
    /// removed, "$1,234.50" gives 1234.50.
    /// </summary>
    [GeneratedRegex(@"[0-9]*\.*[0-9]+")]
    private static partial Regex Number();
}
