namespace Driftward.Driver;

/// <summary>
/// Plays a text of one command a line, over as many launches as it asks for, up to the first line that fails or logs an error.
/// Blank lines and those that start with # are skipped.
/// </summary>
public static class Script
{
    public static ScriptFailure? Play(GameSetup setup, IEnumerable<string> lines)
    {
        var left = new Queue<string>(lines);
        return Play(setup, _ => left.TryDequeue(out string? line) ? line : null);
    }

    /// <param name="next">
    /// Gives the next line, or null at the end. Each launch calls its own <see cref="Fresh"/> copy, so whatever it remembers
    /// belongs in objects of .NET's own types.
    /// </param>
    public static ScriptFailure? Play(GameSetup setup, Func<GameDriver, string?> next)
    {
        using var temporary = new TempFolder();
        var moods = new Dictionary<string, string>();
        var ending = new Launch.Ending(0, setup.Now);
        setup = setup with { Folder = setup.Folder ?? temporary.Path };
        while (ending.NextLaunch is { } now)
        {
            ending = new Launch(next, moods, ending.Lines, ending.Record).Play(setup with { Now = now });
            setup = setup with { SkipsToLobby = false, Seed = setup.Seed + 1 };
        }
        return ending.Failure;
    }
}
