namespace Driftward.Desktop;

/// <summary>A piece or an effect as timed notes, with the loudness (in decibels of full scale) that it is rendered at.</summary>
public sealed record Score(IReadOnlyList<Score.Note> Notes, double Seconds, bool Loops, float Decibels)
{
    /// <summary>A tone that starts some seconds in, panned from -1 (left) to 1 (right).</summary>
    public readonly record struct Note(Tone Tone, double Start, float Level, float Pan);
}
