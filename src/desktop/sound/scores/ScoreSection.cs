namespace Driftward.Desktop;

/// <summary>A stretch of a score: its chords, bar by bar, and a line for each voice.</summary>
internal sealed class ScoreSection
{
    public List<Chord[]> Bars { get; } = [];
    public Dictionary<string, List<Phrase>> Lines { get; } = [];

    public float Steps(float barSteps) =>
        Lines.Values.Select(line => line.Sum(phrase => phrase.Steps)).Append(Bars.Count * barSteps).Max();

    /// <summary>The chord at a position in bars. Chords that share a bar divide it evenly.</summary>
    public Chord? ChordAt(float position)
    {
        if (Bars.Count == 0) return null;
        var chords = Bars[(int)position % Bars.Count];
        return chords[(int)(position % 1 * chords.Length)];
    }
}
