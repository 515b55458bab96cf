namespace Driftward.Desktop;

/// <summary>A chord symbol such as Bb or F#m7, from which accompanying voices take their notes.</summary>
internal sealed record Chord(int Root, int[] Intervals)
{
    public static Chord Parse(string word) => new(Notation.PitchClass(word, out var kind), kind switch
    {
        "" => [0, 4, 7],
        "m" => [0, 3, 7],
        "7" => [0, 4, 7, 10],
        "m7" => [0, 3, 7, 10],
        "maj7" => [0, 4, 7, 11],
        "sus" => [0, 5, 7],
        "dim" => [0, 3, 6],
        _ => throw new FormatException($"'{word}' is not a chord"),
    });

    /// <summary>Every note, kept within one octave so that the voices barely move from chord to chord.</summary>
    public IEnumerable<int> Voicing(int lowest) => Intervals.Select(interval => AtOrAbove(lowest, Root + interval));

    public int Degree(string degree, int lowest) => AtOrAbove(lowest, Root) + degree switch
    {
        "1" => 0,
        "3" => Intervals[1],
        "5" => Intervals[2],
        "8" => 12,
        "10" => 12 + Intervals[1],
        "12" => 12 + Intervals[2],
        _ => throw new FormatException($"'{degree}' is not a degree of a chord"),
    };

    private static int AtOrAbove(int lowest, int pitchClass) => lowest + ((pitchClass - lowest) % 12 + 12) % 12;
}
