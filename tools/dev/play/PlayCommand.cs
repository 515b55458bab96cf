/*
 * Turns a named start into a setup and plays a script from it, with an exit code of 0 for a clean
 * run and 1 for a failure, whose message goes to the error stream. The monkeys use From as well,
 * so a script of theirs repeats only if it means the same start in both places.
 */
namespace Driftward.Dev;

/// <summary>Plays a script against the real game.</summary>
public static class PlayCommand
{
    public enum Start { Launch, Lobby, MidGame, EndGame, Anywhere }

    public static int Run(string script, Start start, GameSetup setup)
    {
        // A dash stands for standard input, which is read to its end before the game starts.
        string[] lines = (script == "-" ? Console.In.ReadToEnd() : File.ReadAllText(script)).Split('\n');
        if (Script.Play(From(start, setup), lines) is not { } failure) return 0;
        Console.Error.WriteLine(failure.Message);
        return 1;
    }

    /// <summary>
    /// Replaces any record that the given setup had, with null for Launch and Lobby; these two
    /// differ only in whether the opening is skipped. The setup passed in stays as it was.
    /// </summary>
    public static GameSetup From(Start start, GameSetup setup) => setup with
    {
        SkipsToLobby = start != Start.Launch,
        Record = start switch
        {
            Start.MidGame => Records.MidGame,
            Start.EndGame => Records.EndGame,
            Start.Anywhere => Records.Anywhere,
            Start.Launch or Start.Lobby => null,
        },
    };
}
