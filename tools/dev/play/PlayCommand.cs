namespace Driftward.Dev;

/// <summary>Plays a script against the real game.</summary>
public static class PlayCommand
{
    public enum Start { Launch, Lobby, MidGame, EndGame }

    public static int Run(string script, Start start, GameSetup setup)
    {
        string[] lines = (script == "-" ? Console.In.ReadToEnd() : File.ReadAllText(script)).Split('\n');
        setup = setup with
        {
            SkipsToLobby = start != Start.Launch,
            Record = start switch { Start.MidGame => Records.MidGame, Start.EndGame => Records.EndGame, _ => null },
        };
        string? failure = null;
        try { GameDriver.PlayHere(setup, game => Script.Run(game, lines, Console.Out)); }
        catch (Exception problem) when (problem is InvalidDataException or DriverException) { failure = problem.Message; }

        if (failure is not null) Console.Error.WriteLine(failure);
        if (LoggedErrors.Count > 0) Console.Error.WriteLine(LoggedErrors.Describe());
        return failure is null && LoggedErrors.Count == 0 ? 0 : 1;
    }
}
