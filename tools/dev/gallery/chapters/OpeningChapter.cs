namespace Driftward.Dev;

/// <summary>A first launch: the notices, the prologue and the curtain.</summary>
public sealed class OpeningChapter : IChapter
{
    public string Name => "opening";

    public GameSetup Setup => GameSetup.FirstLaunch with
    {
        BeforeStart = () =>
        {
            (Services.Settings.Flavour, Services.Settings.PrivacyPolicyLink) = (StoreFlavour.Ios, "https://example.org/privacy");
            Preferences.Open(new DamagedStore());
        },
    };

    public void Show(Gallery gallery)
    {
        var game = gallery.Game;
        game.Until("SaveDamaged");
        gallery.Shot("save-damaged");
        gallery.Visit("SaveDamaged/Okay", "privacy");
        gallery.Visit("Agree", "tracking");
        // Has to be in place before Continue is tapped, or the notice of a failed time server
        // would not come up.
        Time.Network = new SilentServer();
        gallery.Visit("Continue", "time-server", "TimeServerFail/Okay");
        for (int page = 1; page <= 4; page++)
        {
            game.Until($"Page{page}");
            gallery.Shot($"prologue-{page}", settleSeconds: 2.6);
        }

        game.Until("Loading");
        gallery.Shot("curtain", settleSeconds: .3);
        // The arrival is shot only once the curtain is gone, or it would be in the picture.
        game.UntilGone("Loading");
        gallery.Shot("arrival", settleSeconds: 1.5);
    }

    private sealed class DamagedStore : IPreferenceStore
    {
        /// <summary>
        /// Reports damage, loads nothing and claims that each save succeeds, so the notice is about
        /// the loading alone.
        /// </summary>
        public bool IsDamaged => true;

        public Dictionary<string, string> Load() => [];

        public bool TrySave(IReadOnlyDictionary<string, string> values) => true;
    }

    private sealed class SilentServer : INetworkTime
    {
        /// <summary>
        /// Decided and failed at once: nothing waits for an answer, and Restart changes neither, so
        /// trying again fails too.
        /// </summary>
        public bool IsUndecided => false;

        public bool HasFailed => true;

        public DateTimeOffset UtcNow => default;

        public void Restart() { }
    }
}
