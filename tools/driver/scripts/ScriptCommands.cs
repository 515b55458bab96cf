/*
 * Translates a script line, already split into a command and the rest, into a call on the game,
 * the pointer or one of the checks. Perform picks the command by its word and by whether it has an
 * argument, and the helpers below parse that argument. Anything malformed throws a
 * FormatException, which Launch reports by its message alone.
 */
using System.Globalization;

namespace Driftward.Driver;

/// <summary>The commands of a script that act on the running game.</summary>
internal static class ScriptCommands
{
    public static void Perform(GameDriver game, string[] words)
    {
        switch (words)
        {
            case ["tap", var target]: game.Tap(target); break;
            case ["until", var rest]: Until(game, rest); break;
            case ["wait", var seconds]: game.Wait(Number(seconds)); break;
            case ["away", var span]: game.Away(Span(span)); break;
            // Relative to the game's present time, so a negative span sets the clock back.
            case ["clock", var span]: game.SetSystemClock(game.Now + Span(span)); break;
            case ["look"]: Console.WriteLine(Sight.Describe()); break;
            case ["shot", var file]: game.Shot(file); break;
            case ["pause"]: game.Pause(); break;
            case ["resume"]: game.Resume(); break;
            case ["quit"]: game.Quit(); break;
            case ["touch", var point]: game.TapAt(Points(point, 1)[0]); break;
            case ["press", var point]: Pointer.ReportPress(Points(point, 1)[0]); break;
            case ["release", var point]: Pointer.ReportRelease(Points(point, 1)[0]); break;
            // Takes five numbers: "drag 10 20 30 40 .5" gives the points (10, 20) and (30, 40)
            // and, from the lone last number, (.5, .5), whose X is the time. Any other number of
            // points throws inside Points and never reaches the default case.
            case ["drag", var rest] when Points(rest, 3) is [var from, var to, var time]: game.Drag(from, to, time.X); break;
            case ["check"]: Soundness.CheckRecord(); break;
            case ["settle"]: Audit.Settle(game); break;
            case ["home"]: WayHome.Take(game); break;
            default: throw new FormatException("There is no such command.");
        }
    }

    /// <summary>HH:MM:SS, with as many hours as are wanted, after a minus sign for a span into the past.</summary>
    public static TimeSpan Span(string text) => text.TrimStart('-').Split(':') is [var hours, var minutes, var seconds]
        ? TimeSpan.FromSeconds(Number(hours) * 3600.0 + Number(minutes) * 60 + Number(seconds)) * (text[0] == '-' ? -1 : 1)
        : throw new FormatException("A span is written HH:MM:SS.");

    private static void Until(GameDriver game, string rest)
    {
        // Only a number after the last space is a time limit: "Close 30" waits for "Close" with a
        // limit of 30, while a name with spaces and no number at its end is kept whole.
        int space = rest.LastIndexOf(' ');
        if (space > 0 && double.TryParse(rest[space..], CultureInfo.InvariantCulture, out double seconds))
            game.Until(rest[..space], seconds);
        else
            game.Until(rest);
    }

    /// <summary>
    /// The invariant culture keeps the point as decimal separator on every machine.
    /// </summary>
    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>
    /// Pairs the numbers up. With an odd count the last chunk holds one number, which pair[^1] uses
    /// for Y as well.
    /// </summary>
    private static Vector2[] Points(string text, int count) =>
        text.Split(' ').Select(Number).Chunk(2).Select(pair => new Vector2(pair[0], pair[^1])).ToList() is var all && all.Count == count
            ? [.. all]
            : throw new FormatException("The number of coordinates is wrong.");
}
