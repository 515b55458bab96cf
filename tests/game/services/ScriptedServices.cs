/*
 * Stands in for the store, advertisements, analytics, attribution and tracking consent with a
 * single object. Install puts it in all five places of Services, which has to happen before the
 * game starts, because start-up is when the listeners are handed over. Play does this, clears part
 * of what start-up left behind and runs the test's story. From then on a test reads the recorded
 * lists and calls the Store or Ads listener itself to give an answer.
 */
namespace Driftward.Tests;

/// <summary>Outside services that answer only when a test makes them, and that remember the events they were sent.</summary>
public sealed class ScriptedServices : IStore, IRewardedAds, IAnalytics, IAttribution, ITrackingConsent
{
    /// <summary>
    /// When false, Initialize still fills the catalogue and keeps the listener, but OnInitialized
    /// isn't called.
    /// </summary>
    public bool AnswersSetUp { get; init; } = true;
    /// <summary>
    /// When false, Restore still delivers its product but never reports that it is done.
    /// </summary>
    public bool EndsRestoring { get; init; } = true;
    public bool AnswersAdSetUp { get; init; } = true;
    /// <summary>Null for a check that never answers.</summary>
    public AnalyticsStatus? AnalyticsAnswer { get; init; } = AnalyticsStatus.Available;
    public bool HasAdvertisement { get; set; } = true;
    public TrackingStatus TrackingSoFar { get; set; }
    public TrackingStatus TrackingAnswer { get; set; }
    /// <summary>
    /// Null until the game calls Initialize, so a test can answer only after start-up has reached
    /// the store.
    /// </summary>
    public IStoreListener Store { get; private set; } = null!;
    public IRewardedAdsListener Ads { get; private set; } = null!;
    public IReadOnlyList<ProductDefinition> Registered { get; private set; } = [];
    public List<StoreProduct> Catalogue { get; } = [];
    public List<StoreProduct> Asked { get; } = [];
    public List<StoreProduct> Finished { get; } = [];
    public List<(string Name, IReadOnlyList<AnalyticsParameter> Parameters)> Events { get; } = [];
    public List<string> Attributed { get; } = [];
    public IReadOnlyDictionary<string, string>? LastAttributedValues { get; private set; }
    public int Loads { get; set; }

    /// <summary>
    /// Evaluated anew at each reading, so it includes events sent since the last look.
    /// </summary>
    public IEnumerable<string> EventNames => Events.Select(sent => sent.Name);

    bool IStore.IsAskingPlayer => false;
    string IAnalytics.ProjectId => "scripted";
    string IAttribution.Version => "scripted";
    string ITrackingConsent.AdvertisingId => "scripted";
    TrackingStatus ITrackingConsent.Status => TrackingSoFar;

    /// <summary>Plays from the lobby with these services, which have forgotten what start-up sent them.</summary>
    public static void Play(Action<GameDriver, ScriptedServices> story, StoreFlavour flavour = StoreFlavour.Android) =>
        Play(new GameSetup(), story, flavour);

    public static void Play(GameSetup setup, Action<GameDriver, ScriptedServices> story, StoreFlavour flavour = StoreFlavour.Android)
    {
        void Prepare()
        {
            Services.Settings.Flavour = flavour;
            new ScriptedServices().Install();
        }

        GameDriver.Play(setup with { BeforeStart = Prepare }, game =>
        {
            // The cast gives back the object that Prepare installed, since Services.Store holds
            // this very instance.
            var services = (ScriptedServices)Services.Store;
            // Only the events and the ad loads are reset. The catalogue has to survive, as
            // purchases are looked up in it, and Attributed also keeps what start-up sent.
            services.Events.Clear();
            services.Loads = 0;
            story(game, services);
        });
    }

    public void Install() =>
        (Services.Store, Services.Ads, Services.Analytics, Services.Attribution, Services.Tracking) = (this, this, this, this, this);

    /// <summary>
    /// Compares the whole label with the text in the current language, so a label with anything
    /// added doesn't count.
    /// </summary>
    public static bool Shows(string textKey) =>
        Sight.Labels.Any(label => label.Text == LocalizationSystem_Manager.Instance.GetLcz_Func(textKey));

    void IStore.Initialize(IReadOnlyList<ProductDefinition> products, IStoreListener listener)
    {
        (Registered, Store) = (products, listener);
        // Prices are copied from the registered definitions, so a price set in a test's tables
        // comes back as the store's price. The catalogue is filled before the listener is told,
        // because the listener receives this same list.
        Catalogue.AddRange(products.Select(product => new StoreProduct(product.Id, product.Type, product.ListPrice, "EUR", "priced")));
        if (AnswersSetUp)
            listener.OnInitialized(Catalogue);
    }

    /// <summary>
    /// Only notes the request. Single throws for a product that was never registered, so a wrong
    /// identifier fails the test at once.
    /// </summary>
    void IStore.Purchase(string productId) => Asked.Add(Catalogue.Single(product => product.Id == productId));
    void IStore.Finish(StoreProduct product) => Finished.Add(product);

    void IStore.Restore(Action done)
    {
        // The product arrives before done is called, and the catalogue must hold at least one
        // product.
        Store.ProcessPurchase(Catalogue[0]);
        if (EndsRestoring)
            done();
    }

    void IRewardedAds.Initialize(string sdkKey, IRewardedAdsListener listener)
    {
        Ads = listener;
        if (AnswersAdSetUp)
            listener.OnInitialized();
    }

    void IRewardedAds.Load(string unitId) => Loads++;
    bool IRewardedAds.IsReady(string unitId) => HasAdvertisement;
    void IRewardedAds.Show(string unitId) { }

    void IAnalytics.CheckDependencies(Action<AnalyticsStatus> answer)
    {
        if (AnalyticsAnswer is { } status)
            answer(status);
    }
    void IAnalytics.StartCrashReporting() { }
    void IAnalytics.LogEvent(string name, IReadOnlyList<AnalyticsParameter> parameters) => Events.Add((name, parameters));

    void IAttribution.Start(string developerKey, Action<string> storeLinkGenerated) { }
    void IAttribution.LogEvent(string name, IReadOnlyDictionary<string, string> values)
    {
        // Names pile up, while only the values of the latest event are kept.
        Attributed.Add(name);
        LastAttributedValues = values;
    }

    /// <summary>
    /// Answers within the call itself, so the caller's callback runs before Request returns.
    /// </summary>
    void ITrackingConsent.Request(Action<TrackingStatus> answer) => answer(TrackingAnswer);

    void ITrackingConsent.RegisterForAdAttribution(int conversionValue) { }
}
