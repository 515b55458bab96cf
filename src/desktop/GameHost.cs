namespace Driftward.Desktop;

/// <summary>Gives the game its data folder, clock, fonts and services, and starts it. Disposing it quits the game, which saves.</summary>
public sealed class GameHost : IDisposable
{
    private readonly PreferenceFile preferences;
    private readonly LogFile log;

    /// <exception cref="StartupException">The folder or its settings cannot be used, or another copy of the game is using them.</exception>
    public GameHost(string dataDirectory, TimeProvider clock)
    {
        _ = Assets.Root;
        NativeHeap.GiveBackLargeBlocks();
        var settings = Settings.Load(dataDirectory);
        Time.Clock = clock;
        Time.Network = SntpTime.For(settings.TimeServer, clock);
        preferences = new PreferenceFile(dataDirectory);
        log = new LogFile(dataDirectory);
        Preferences.Open(preferences);
        LocalServices.Install(settings, dataDirectory, clock);
        Glyph.Typeface = Typefaces.Installed;
        Scenes.Lasting.AddChild("Typeface").Add(new RegionalTypeface());
        GameContent.Start();
    }

    public static string DefaultDataDirectory => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Driftward");

    public void Dispose()
    {
        Engine.Quit();
        log.Dispose();
        preferences.Dispose();
    }
}
