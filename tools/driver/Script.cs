/*
 * Plays commands against a running game in order and stops at the first that fails. Run trims and
 * numbers the lines, Perform picks the command by its first word, and the helpers below it parse
 * the rest. Malformed text surfaces as a FormatException, which Run rethrows with the line's
 * number and text.
 */
using System.Globalization;

namespace Driftward.Driver;

/// <summary>Plays a text of one command a line. Blank lines and those that start with # are skipped.</summary>
public static class Script
{
    public static void Run(GameDriver game, IEnumerable<string> lines, TextWriter output)
    {
        // Counted before blanks and comments are skipped, so the number in an error matches the
        // script's own lines.
        foreach (var (index, line) in lines.Select(line => line.Trim()).Index())
        {
            if (line is "" or ['#', ..]) continue;
            // At most two parts, so a target or label may itself contain spaces.
            try { Perform(game, line.Split(' ', 2, StringSplitOptions.TrimEntries), output); }
            catch (Exception problem) when (problem is DriverException or FormatException or OverflowException)
            {
                throw new InvalidDataException($"Line {index + 1}, \"{line}\": {problem.Message}");
            }
        }
    }

    private static void Perform(GameDriver game, string[] words, TextWriter output)
    {
        switch (words)
        {
            case ["tap", var target]: game.Tap(target); break;
            case ["until", var rest]: Until(game, rest); break;
            case ["wait", var seconds]: game.Wait(Number(seconds)); break;
            case ["away", var span]: game.Away(Span(span)); break;
            case ["look"]: output.WriteLine(Sight.Describe()); break;
            case ["shot", var file]: game.Shot(file); break;
            case ["pause"]: game.Pause(); break;
            case ["resume"]: game.Resume(); break;
            case ["quit"]: game.Quit(); break;
            case ["touch", var point]: game.TapAt(Points(point, 1)[0]); break;
            case ["drag", var rest] when Points(rest, 3) is [var from, var to, var time]: game.Drag(from, to, time.X); break;
            default: throw new FormatException("There is no such command.");
        }
    }

    private static void Until(GameDriver game, string rest)
    {
        // A numeric last word is the time limit: "Some Label 30" waits up to 30 seconds for "Some
        // Label". A lone "30" has no space before it and stays a target.
        int space = rest.LastIndexOf(' ');
        if (space > 0 && double.TryParse(rest[space..], CultureInfo.InvariantCulture, out double seconds)) game.Until(rest[..space], seconds);
        else game.Until(rest);
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>HH:MM:SS, with as many hours as are wanted.</summary>
    private static TimeSpan Span(string text) => text.Split(':') is [var hours, var minutes, var seconds]
        ? TimeSpan.FromSeconds(Number(hours) * 3600.0 + Number(minutes) * 60 + Number(seconds))
        : throw new FormatException("A span is written HH:MM:SS.");

    /// <summary>
    /// An odd last number fills both coordinates, so drag's "10 20 30 40 0.5" gives three points,
    /// the third (0.5, 0.5), whose X is the time.
    /// </summary>
    private static Vector2[] Points(string text, int count) =>
        text.Split(' ').Select(Number).Chunk(2).Select(pair => new Vector2(pair[0], pair[^1])).ToArray() is var points && points.Length == count
            ? points
            : throw new FormatException("The number of coordinates is wrong.");
}
