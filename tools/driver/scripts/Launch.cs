namespace Driftward.Driver;

using Outcome = (int Lines, System.DateTimeOffset? NextLaunch, string? Record, string? Problem, bool IsHang);

/// <summary>The part of a script that is played between one start of the game and the next.</summary>
/// <param name="lines">How many lines the earlier launches took.</param>
/// <param name="record">What the last launch left behind, which this one must load.</param>
internal sealed class Launch(
    Func<GameDriver, string?> next, TextWriter output, Dictionary<string, string> moods, int lines, string? record)
{
    private string line = "";
    private DateTimeOffset? nextLaunch;

    /// <param name="NextLaunch">When the game starts again; null when the script is over.</param>
    public sealed record Ending(int Lines, DateTimeOffset? NextLaunch, string? Record, string? Problem, bool IsHang);

    public Ending Play(GameSetup setup)
    {
        var outcome = Fresh.Run(() => PlayHere(setup));
        return new Ending(outcome.Lines, outcome.NextLaunch, outcome.Record, outcome.Problem, outcome.IsHang);
    }

    private Outcome PlayHere(GameSetup setup)
    {
        Exception? problem = null;
        try { GameDriver.PlayHere(setup with { BeforeStart = setup.BeforeStart + (() => MoodyServices.Install(moods)) }, PlayLines); }
        catch (Exception failure) when (failure is DriverException or HangException or FormatException or OverflowException)
        {
            problem = failure;
        }

        if (problem is null && LoggedErrors.Count == 0) return (lines, nextLaunch, record, null, false);
        string message = $"Line {lines}, \"{line}\": {(LoggedErrors.Count > 0 ? LoggedErrors.Describe() : problem!.Message)}";
        return (lines, null, null, message, LoggedErrors.TakeAll() is [] && problem is HangException);
    }

    private void PlayLines(GameDriver game)
    {
        PoolWatch.Install();
        if (record is not null) Soundness.CheckLoaded(game, record);
        while (LoggedErrors.Count == 0 && nextLaunch is null && next(game) is { } text)
        {
            (line, lines) = (text.Trim(), lines + 1);
            switch (line.Split(' ', 2, StringSplitOptions.TrimEntries))
            {
                case [""] or [['#', ..], ..]: break;
                case ["restart" or "crash", var span] words: End(game, words[0] == "crash", ScriptCommands.Span(span)); break;
                case ["service", var rest] when rest.Split(' ') is [var name, var mood]: MoodyServices.Set(moods, name, mood); break;
                case var words: ScriptCommands.Perform(game, words, output); break;
            }
        }
    }

    private void End(GameDriver game, bool isCrash, TimeSpan absence)
    {
        string? flushed = Preferences.Get(SaveSystem_Manager.SaveKey);
        if (isCrash) Preferences.Open(new LostWrites());
        game.Quit();
        bool savesOnQuit = !isCrash && UI_Title_Manager.Instance is null && Records.Live is { isPrologueDone: true };
        record = savesOnQuit ? RecordJson.Write(game.Record) : isCrash ? flushed : Preferences.Get(SaveSystem_Manager.SaveKey);
        nextLaunch = game.Now + absence;
    }

    private sealed class LostWrites : IPreferenceStore
    {
        public Dictionary<string, string> Load() => [];

        public bool TrySave(IReadOnlyDictionary<string, string> values) => true;
    }
}
