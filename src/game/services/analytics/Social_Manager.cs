/*
 * Reports game events and purchases to the social service, and tells it again that the app is
 * active each time the game leaves a pause. Init_Func must run before anything else uses the
 * instance, as it publishes it, subscribes to pause changes and makes the first activation.
 */
namespace Driftward.Game;

/// <summary>Stands between the game and the social service's app events.</summary>
public sealed class Social_Manager : Component
{
    public static Social_Manager Instance = null!;

    public void Init_Func()
    {
        Instance = this;
        Engine.PauseChanged += OnPauseChanged;
        Activate();
    }

    public void SetEvent(string eventName) => Services.Social.LogEvent(eventName);

    public void SetIAPEvent(StoreProduct product) => Services.Social.LogPurchase(
        (float)product.Price,
        product.CurrencyCode,
        new Dictionary<string, string> { ["PurchaseID"] = product.Id, ["PackageName"] = Services.Settings.ApplicationId });

    protected override void OnDestroyed() => Engine.PauseChanged -= OnPauseChanged;

    private static void Activate()
    {
        // Activation needs an initialised service, so otherwise it is left to OnInitializeDone.
        // After a failed initialisation the next resume comes through here and tries again.
        if (Services.Social.IsInitialized)
            Services.Social.ActivateApp();
        else
            Services.Social.Initialize(OnInitializeDone);
    }

    private static void OnInitializeDone()
    {
        if (Services.Social.IsInitialized)
            Services.Social.ActivateApp();
        else
            Log.Info("The social service could not be initialised.");
    }

    private void OnPauseChanged(bool isPaused)
    {
        if (!isPaused)
            Activate();
    }
}
