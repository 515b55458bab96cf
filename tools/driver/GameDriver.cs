using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using Driftward.Desktop;
using Microsoft.Extensions.Time.Testing;

namespace Driftward.Driver;

/// <summary>Plays the real game with a finger and a set clock, as fast as it runs. <see cref="Sight"/> says what a target is.</summary>
public sealed class GameDriver : IDisposable
{
    /// <summary>How long a tap waits for a screen that is still opening, in seconds.</summary>
    private const double TapPatience = 4;

    private readonly TempFolder? temporary;
    private readonly GameHost host;
    private readonly GameSetup setup;
    private readonly Pace pace = new();
    private readonly FakeTimeProvider clock;
    private GameWindow? window;

    private GameDriver(GameSetup setup)
    {
        CultureInfo.CurrentUICulture = Locales.Of(setup.Language);
        Locale.Adopt(new CultureInfo(setup.Numbers ?? CultureInfo.CurrentUICulture.Name));
        Rng.Seed(setup.Seed);
        Folder = setup.Folder ?? (temporary = new TempFolder()).Path;
        (clock, this.setup, IsWatched) = (new FakeTimeProvider(setup.Now), setup, setup.IsWatched);
        host = new GameHost(Folder, clock);
    }

    /// <summary>Raised after each step with the time that it took, drawing included while the game is watched.</summary>
    public event Action<TimeSpan>? Stepped;

    public string Folder { get; }

    /// <summary>A watched game can be left unseen for a while, and then runs as fast as it can.</summary>
    public bool IsWatched { get; set; }

    public DateTimeOffset Now => clock.GetUtcNow();

    /// <summary>The record that the running game works on.</summary>
    public UserData Record => Records.Live ?? throw new DriverException("The record is not loaded yet.");

    /// <summary>The record as it stands in the data folder now, which is what a crash would leave.</summary>
    public UserData Saved => Records.ReadFrom(Folder);

    /// <summary>Opened on first use, which needs a display.</summary>
    public GameWindow Window => window ??= new GameWindow(setup.WindowSize, isHidden: !setup.IsWatched);

    /// <summary>Plays from the lobby of a new player who is past the tutorial.</summary>
    public static void Play(Action<GameDriver> story) => Play(new GameSetup(), story);

    /// <summary>Plays in a <see cref="Fresh"/> copy of the game and quits. A logged error fails it.</summary>
    public static void Play(GameSetup setup, Action<GameDriver> story) => Fresh.Run(() => PlayHere(setup, story));

    /// <summary>As <see cref="Play(GameSetup, Action{GameDriver})"/>, for a story that hands a result to the next run.</summary>
    public static T Ask<T>(GameSetup setup, Func<GameDriver, T> story) => Fresh.Run(() =>
    {
        T result = default!;
        PlayHere(setup, game => result = story(game));
        return result;
    });

    /// <summary>Plays on the process's own statics, which can be done once. It runs faster than a fresh copy.</summary>
    public static void PlayHere(GameSetup setup, Action<GameDriver> story)
    {
        LoggedErrors.Watch();
        using var game = new GameDriver(setup);
        setup.BeforeStart?.Invoke();
        if (setup.Tables is { } pin) game.ReplaceTables(pin(new DataFixture()));
        if (setup.SkipsToLobby) game.SkipToLobby(setup.Record);
        story(game);
    }

    public void Step(int count = 1)
    {
        for (int i = 0; i < count; i++)
        {
            // Steps are not a whole number of ticks long, so each takes the clock to where it should be.
            long step = Time.StepCount % Time.StepsPerSecond;
            const long Second = TimeSpan.TicksPerSecond;
            clock.Advance(new TimeSpan((step + 1) * Second / Time.StepsPerSecond - step * Second / Time.StepsPerSecond));
            long start = Stopwatch.GetTimestamp();
            if (!Engine.IsPaused && !Engine.HasQuit) Engine.Step();
            bool isDrawn = IsWatched && !Engine.Hurry;
            if (isDrawn)
            {
                Window.Poll();
                Window.Draw();
            }
            Stepped?.Invoke(Stopwatch.GetElapsedTime(start));
            if (isDrawn && setup.IsPaced) pace.AwaitStep();
        }
    }

    public void Wait(double seconds) => Step((int)Math.Round(seconds * Time.StepsPerSecond));

    public bool Sees(string target) => Sight.Find(target).Any();

    public bool CanTap(string target) => Sight.Find(target).Any(node => Sight.TapPoint(node) is not null);

    /// <summary>The text of the first label on or under a target, without its tags.</summary>
    public string Read(string target) =>
        Sight.LabelsOf(Sight.Find(target).SelectMany(node => node.Subtree(shownOnly: true))).FirstOrDefault() is { } label
            ? RichText.Strip(label.Text)
            : throw new DriverException($"No text was found on \"{target}\".");

    public void Until(string target, double seconds = 30) => Until(() => Sees(target), seconds, $"\"{target}\"");

    public void UntilGone(string target, double seconds = 30) => Until(() => !Sees(target), seconds, $"\"{target}\" to go");

    public void Until(Func<bool> condition, double seconds = 30, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        if (!TryUntil(condition, seconds)) throw new DriverException($"Waited {seconds} s for {what}.");
    }

    public bool TryUntil(Func<bool> condition, double seconds)
    {
        for (int left = (int)(seconds * Time.StepsPerSecond); !condition(); left--)
        {
            if (left <= 0) return false;
            Step();
        }
        return true;
    }

    /// <summary>Taps the frontmost target of that name, scrolling to it if need be. Fails when it stays hidden or covered.</summary>
    public void Tap(string target) => Hold(target, 0);

    public void Tap(Node node) => TapAt(Reach(() => [node], node.Path));

    /// <summary>Taps a button that shows an advertisement, and sits through it.</summary>
    public void WatchAd(string target)
    {
        Tap(target);
        Until("Advertisement", TapPatience);
        UntilGone("Advertisement");
        Step(2);
    }

    public void Hold(string target, double seconds) => TapAt(Reach(() => Sight.Find(target), target), seconds);

    /// <param name="point">In canvas pixels from the bottom left.</param>
    public void TapAt(Vector2 point, double heldSeconds = 0) => Drag(point, point, heldSeconds);

    public void Drag(Vector2 from, Vector2 to, double seconds = .25)
    {
        // A press that comes too soon after a click on something else is not taken. A person would have looked first.
        do
        {
            Pointer.ReportPress(from);
            Step();
        }
        while (!Pointer.IsDown && !Engine.IsPaused && !Engine.HasQuit);
        for (int i = 1, steps = (int)(seconds * Time.StepsPerSecond); i <= steps; i++)
        {
            Pointer.ReportMove(Vector2.Lerp(from, to, (float)i / steps));
            Step();
        }
        Pointer.ReportRelease(to);
        Step(2);
    }

    public void Pause() => Engine.SetPaused(true);

    public void Resume() => Engine.SetPaused(false);

    /// <summary>Leaves the game minimised for a while, and gives it a second to notice on its return.</summary>
    public void Away(TimeSpan span)
    {
        Pause();
        clock.Advance(span);
        Resume();
        Wait(1.1);
    }

    /// <summary>Sets the computer's date and time, as its user might.</summary>
    public void SetSystemClock(DateTimeOffset time) => clock.AdjustTime(time);

    public void Quit() => Engine.Quit();

    public void Shot(string path) => Window.Save(path);

    public void Dispose()
    {
        host.Dispose();
        window?.Dispose();
        temporary?.Dispose();
    }

    private void ReplaceTables(DataFixture tables)
    {
        // Start-up rests a step between loading the resource and reading its rows.
        Until(GameData.Schemas.Any, 60, "the game data");
        tables.Parse();
    }

    private void SkipToLobby(Action<UserData>? prepare)
    {
        bool isNewPlayer = Preferences.Get(SaveSystem_Manager.SaveKey) is null;
        // Start-up rests a step between making the record and indexing it.
        Until(() => Records.Live is not null, 60, "the record");
        if (isNewPlayer)
        {
            Records.SkipIntroduction(Record);
            prepare?.Invoke(Record);
        }
        Until(() => UI_Title_Manager.Instance is null && Sight.Reachable.Any(found => found.Target is Button), 60, "the lobby");
    }

    private Vector2 Reach(Func<IEnumerable<Node>> candidates, string name)
    {
        Vector2? point = null;
        Until(() => (point = FirstTapPoint([.. candidates()])) is not null, TapPatience, $"\"{name}\" to be tappable");
        return point!.Value;
    }

    private static Vector2? FirstTapPoint(Node[] nodes)
    {
        foreach (var node in nodes)
        {
            if (Sight.TapPoint(node) is { } point) return point;
        }
        if (nodes is [var first, ..] && first.Parent?.GetAbove<ScrollView>() is { Scrollable: true } scroll
            && Sight.TapPoint(scroll.Node) is not null)
            scroll.Reveal(first);
        return null;
    }
}
