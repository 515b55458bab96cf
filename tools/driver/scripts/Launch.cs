/*
 * Plays script lines in one run of the game and reports how it ended. Play hands PlayHere to
 * Fresh.Run; PlayHere starts the game with PlayLines as its script and turns whatever goes wrong
 * into a failure. PlayLines takes lines until the script is over, an error is logged or End sets
 * the next launch time. The record that End leaves behind goes into the Ending, and the next
 * launch checks it against what it has loaded.
 */
namespace Driftward.Driver;

/// <summary>The part of a script that is played between one start of the game and the next.</summary>
/// <param name="lines">How many lines the earlier launches took.</param>
/// <param name="record">What the last launch left behind, which this one must load.</param>
internal sealed class Launch(Func<GameDriver, string?> next, Dictionary<string, string> moods, int lines, string? record)
{
    private static readonly TimeSpan LongestStep = TimeSpan.FromMinutes(1);

    private string line = "";
    private DateTimeOffset? nextLaunch;

    /// <param name="NextLaunch">When the game starts again; null when the script is over.</param>
    public sealed record Ending(int Lines, DateTimeOffset? NextLaunch, string? Record = null, ScriptFailure? Failure = null);

    private string Place => $"Line {lines}, \"{line}\"";

    public Ending Play(GameSetup setup)
    {
        // PlayHere catches what the lines throw, so an exception that arrives here comes from the
        // run as a whole and has no line to name.
        try { return Fresh.Run(() => PlayHere(setup)); }
        catch (InvalidOperationException death) { return new Ending(lines, null, Failure: new ScriptFailure(death.Message, IsHang: true)); }
    }

    private Ending PlayHere(GameSetup setup)
    {
        Exception? problem = null;
        // Added after the setup's own actions, so that the moody services wrap whatever those have
        // put in place.
        try { GameDriver.PlayHere(setup with { BeforeStart = setup.BeforeStart + (() => MoodyServices.Install(moods)) }, PlayLines); }
        catch (Exception failure) { problem = failure; }

        if (problem is null && LoggedErrors.Count == 0) return new Ending(lines, nextLaunch, record);
        string reason = LoggedErrors.Count > 0 ? LoggedErrors.Describe()
            : problem is DriverException or HangException or FormatException or OverflowException or StartupException ? problem.Message
            : problem!.ToString();
        // TakeAll stands first so that it is called whatever the problem is. A logged error
        // outranks a hang.
        bool isHang = LoggedErrors.TakeAll() is [] && problem is HangException;
        return new Ending(lines, null, Failure: new ScriptFailure($"{Place}: {reason}", isHang));
    }

    private void PlayLines(GameDriver game)
    {
        using var watchdog = WatchForEndlessStep();
        PoolWatch.Install();
        Audit.WatchWrites(game);
        if (record is not null) Soundness.CheckLoaded(game, record);
        // The next line is asked for last, so a launch that is over leaves it to the following
        // one.
        while (LoggedErrors.Count == 0 && nextLaunch is null && next(game) is { } text)
        {
            (line, lines) = (text.Trim(), lines + 1);
            // At most two parts: "touch 10 20" becomes "touch" and "10 20". A restart without a
            // span, or a service without exactly two words after it, falls through to Perform,
            // which rejects it.
            switch (line.Split(' ', 2, StringSplitOptions.TrimEntries))
            {
                case [""] or [['#', ..], ..]: break;
                case ["restart" or "crash", var span] words: End(game, words[0] == "crash", ScriptCommands.Span(span)); break;
                case ["service", var rest] when rest.Split(' ') is [var name, var mood]: MoodyServices.Set(moods, name, mood); break;
                case var words: ScriptCommands.Perform(game, words); break;
            }
        }
    }

    private Timer WatchForEndlessStep()
    {
        (long Step, int Line) last = (-1, -1);
        return new Timer(_ =>
        {
            // The comparison reads the old pair before it is replaced. A step that hangs 10 s
            // after a tick is noted at the next tick and ends the process at the one after, 110 s
            // into the hang.
            if (last != (last = (Time.StepCount, lines))) return;
            Console.Error.WriteLine($"{Place}: A step never ended.");
            Environment.Exit(1);
        }, null, LongestStep, LongestStep);
    }

    private void End(GameDriver game, bool isCrash, TimeSpan absence)
    {
        // Both this and the next launch time are taken before Settle, which lets the game play on.
        string? flushed = Preferences.Get(SaveSystem_Manager.SaveKey);
        nextLaunch = game.Now + absence;
        if (isCrash)
        {
            // The doomed game plays on unrecorded, to show what the player had coming.
            Preferences.Open(new LostWrites());
            Audit.Settle(game);
        }

        game.Quit();
        bool savesOnQuit = !isCrash && UI_Title_Manager.Instance is null && Records.Live is { isPrologueDone: true };
        // After a proper quit the live record is expected, not the stored one, so that a save that
        // was missed shows up when the next launch loads.
        record = savesOnQuit ? RecordJson.Write(game.Record) : isCrash ? flushed : Preferences.Get(SaveSystem_Manager.SaveKey);
    }

    private sealed class LostWrites : IPreferenceStore
    {
        public Dictionary<string, string> Load() => [];

        public bool TrySave(IReadOnlyDictionary<string, string> values) => true;
    }
}
