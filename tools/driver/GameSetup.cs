namespace Driftward.Driver;

/// <summary>How a driven game starts.</summary>
public sealed record GameSetup
{
    /// <summary>A Wednesday morning in the middle of a month, so that no reset is near.</summary>
    public static readonly DateTimeOffset DefaultNow = new(2030, 5, 15, 9, 0, 0, TimeSpan.Zero);

    /// <summary>An empty data folder and nothing skipped: the game is handed over at its first step.</summary>
    public static GameSetup FirstLaunch => new() { SkipsToLobby = false };

    /// <summary>The data folder; by default a temporary one. Two runs on one <see cref="TempFolder"/> make a restart.</summary>
    public string? Folder { get; init; }

    public int Seed { get; init; } = 1;

    /// <summary>The computer's language, which a new player gets.</summary>
    public LanguageType Language { get; init; } = LanguageType.English;

    /// <summary>The computer's number format, as a culture's name; by default that of its language.</summary>
    public string? Numbers { get; init; }

    /// <summary>The clock's first reading. The zone is UTC.</summary>
    public DateTimeOffset Now { get; init; } = DefaultNow;

    /// <summary>
    /// Runs the game until its lobby takes taps. In a folder without a save, the new player is taken to have seen the
    /// notices, the prologue and the whole tutorial.
    /// </summary>
    public bool SkipsToLobby { get; init; } = true;

    /// <summary>
    /// Changes the new record that <see cref="SkipsToLobby"/> starts from. <see cref="Records"/> has some ready-made changes.
    /// </summary>
    public Action<UserData>? Record { get; init; }

    /// <summary>Pins values of the tables before the game reads them.</summary>
    public Func<DataFixture, DataFixture>? Tables { get; init; }

    /// <summary>Runs before the first step, when the services can still be replaced.</summary>
    public Action? BeforeStart { get; init; }

    /// <summary>Shows the game in a window as it runs, a frame for each step.</summary>
    public bool IsWatched { get; init; }

    /// <summary>Holds a watched game to its natural speed, which otherwise only a monitor would.</summary>
    public bool IsPaced { get; init; }

    public Vector2 WindowSize { get; init; } = Desktop.GameWindow.DefaultSize;
}
