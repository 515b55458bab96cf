/*
 * Wraps the store and the advertisements, and supplies a network time if there is none, each with
 * a mood that a script can change while the game runs. Install gives every wrapper a function that
 * looks its mood up in the shared dictionary, and Set changes that dictionary. The wrappers pass
 * most calls through Answer, which forwards them at once, forwards them late or reports a failure
 * to the game's listener.
 */
namespace Driftward.Driver;

/// <summary>Stands between the game and its store, advertisements and time server, and makes them fail or answer late.</summary>
public static class MoodyServices
{
    public static readonly string[] Names = [Store, Ads, TimeServer], Moods = [Working, Failing, Slow];

    private const string Store = "store", Ads = "ads", TimeServer = "time";
    private const string Working = "working", Failing = "failing", Slow = "slow";

    /// <summary>In seconds: longer than the game waits for either.</summary>
    private const float StoreDelay = 20, AdDelay = 2;

    private const int ErrorCode = 500;

    /// <param name="moods">By service. It is read at every call, and one that it leaves out works.</param>
    internal static void Install(Dictionary<string, string> moods)
    {
        // Returns a function and not the mood itself, so that a later Set takes effect without
        // another Install.
        Func<string> MoodOf(string name) => () => moods.GetValueOrDefault(name, Working);
        Services.Store = new MoodyStore(Services.Store, MoodOf(Store));
        Services.Ads = new MoodyAds(Services.Ads, MoodOf(Ads));
        Time.Network ??= new MoodyTime(MoodOf(TimeServer));
    }

    /// <summary>
    /// An unknown name or mood throws before the assignment, so the dictionary stays as it was.
    /// </summary>
    internal static void Set(Dictionary<string, string> moods, string name, string mood) =>
        moods[name] = Names.Contains(name) && Moods.Contains(mood) ? mood : throw new FormatException("There is no such service or mood.");

    /// <summary>
    /// Slow still succeeds: the real call is only made once the delay has passed. The mood counts
    /// at the moment of the call, so changing it later does not affect an answer under way.
    /// </summary>
    private static void Answer(string mood, float delay, Action succeed, Action fail)
    {
        if (mood == Slow) Coroutine_C.Invoke_Func(succeed, delay, true);
        else if (mood == Failing) fail();
        else succeed();
    }

    private sealed class MoodyStore(IStore store, Func<string> mood) : IStore
    {
        /// <summary>
        /// Set by Initialize, which must come before Purchase, as a failing purchase is reported
        /// here without asking the real store.
        /// </summary>
        private IStoreListener listener = null!;

        public bool IsAskingPlayer => store.IsAskingPlayer;

        public void Initialize(IReadOnlyList<ProductDefinition> products, IStoreListener listener)
        {
            this.listener = listener;
            Answer(mood(), StoreDelay, () => store.Initialize(products, listener), () => listener.OnInitializeFailed(Failing));
        }

        public void Purchase(string productId) =>
            Answer(mood(), StoreDelay, () => store.Purchase(productId), () => listener.OnPurchaseFailed(null, PurchaseFailure.Unknown));

        public void Finish(StoreProduct product) => store.Finish(product);

        public void Restore(Action done) => store.Restore(done);
    }

    private sealed class MoodyAds(IRewardedAds ads, Func<string> mood) : IRewardedAds
    {
        private IRewardedAdsListener listener = null!;

        /// <summary>
        /// Ignores the mood, but keeps the listener for the failures that Load and Show report
        /// themselves.
        /// </summary>
        public void Initialize(string sdkKey, IRewardedAdsListener listener) => ads.Initialize(sdkKey, this.listener = listener);

        public void Load(string unitId) => Answer(mood(), AdDelay, () => ads.Load(unitId), () => listener.OnLoadFailed(ErrorCode));

        public bool IsReady(string unitId) => ads.IsReady(unitId);

        public void Show(string unitId)
        {
            // Only failing matters here; a slow service delays the loading, not the showing.
            if (mood() == Failing) listener.OnDisplayFailed(ErrorCode);
            else ads.Show(unitId);
        }
    }

    private sealed class MoodyTime(Func<string> mood) : INetworkTime
    {
        public bool IsUndecided => false;

        /// <summary>
        /// There is no delay to play out here, so slow counts as failed too.
        /// </summary>
        public bool HasFailed => mood() != Working;

        public DateTimeOffset UtcNow => Time.Clock.GetUtcNow();

        public void Restart() { }
    }
}
