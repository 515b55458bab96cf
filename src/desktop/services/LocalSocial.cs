/*
 * Appends each social event to the event file under one service name; a purchase has its amount
 * and currency written ahead of the caller's parameters.
 */
namespace Driftward.Desktop;

/// <summary>Keeps app events in the event file.</summary>
public sealed class LocalSocial(EventFile events) : ISocial
{
    private const string Service = "social";

    public bool IsInitialized { get; private set; }

    public void Initialize(Action done)
    {
        // Set first, so that done already sees it true.
        IsInitialized = true;
        done();
    }

    public void ActivateApp() => LogEvent("activate_app");

    public void LogEvent(string name) => events.Append(Service, name, []);

    public void LogPurchase(float amount, string currencyCode, IReadOnlyDictionary<string, string> parameters) =>
        events.Append(Service, "purchase", [new("amount", amount), new("currency", currencyCode), .. EventFile.ToParameters(parameters)]);
}
