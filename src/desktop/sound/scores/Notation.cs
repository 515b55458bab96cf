using System.Globalization;

namespace Driftward.Desktop;

/// <summary>The words that scores and patches are written in; assets/sound/README.md describes them.</summary>
internal static class Notation
{
    /// <summary>Hands over the words of each line, and puts the file and line in front of any complaint about them.</summary>
    public static void ReadLines(string file, Action<string[]> read)
    {
        foreach (var (index, line) in File.ReadLines(file).Index())
        {
            var words = Words(line).TakeWhile(word => !word.StartsWith('#')).ToArray();
            if (words.Length > 0) Blame($"{file}:{index + 1}", () => read(words));
        }
    }

    public static void Blame(string place, Action read)
    {
        try
        {
            read();
        }
        catch (FormatException fault)
        {
            throw new InvalidDataException($"{place}: {fault.Message}", fault);
        }
    }

    public static string[] Words(string text) => text.Split([' ', '\t'], StringSplitOptions.RemoveEmptyEntries);

    public static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);

    public static float Positive(string word) =>
        Number(word) is > 0 and var number ? number : throw new FormatException($"'{word}' must be above 0");

    /// <summary>Reads a note such as F#4; middle C is C4 and gives 60.</summary>
    public static int Pitch(string word) =>
        PitchClass(word, out var rest) is var step && rest is [>= '0' and <= '9']
            ? step + 12 * (rest[0] - '0' + 1)
            : throw new FormatException($"'{word}' is not a note");

    /// <summary>Reads a leading letter with its sharp or flat as semitones above C.</summary>
    public static int PitchClass(string word, out string rest)
    {
        var step = word is [>= 'A' and <= 'G', ..] ? "C D EF G A B".IndexOf(word[0]) : throw new FormatException($"'{word}' is not a note");
        var accidental = word switch { [_, '#', ..] => 1, [_, 'b', ..] => -1, _ => 0 };
        rest = word[(accidental == 0 ? 1 : 2)..];
        return step + accidental;
    }
}
