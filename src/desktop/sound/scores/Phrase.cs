/*
 * Parses a word once into a function that yields its pitches later, when the voice and the current
 * chord are known. The same phrase can therefore be played by several voices and over changing
 * chords. A misspelt note fails while parsing, a wrong chord degree only when it is played.
 */
namespace Driftward.Desktop;

/// <summary>
/// One word of a voice's line: the pitches to play (none for a rest), their length in steps and how hard they are struck.
/// </summary>
internal sealed record Phrase(Phrase.Pitches Play, float Steps, float Level)
{
    public delegate IEnumerable<(int From, int To)> Pitches(Voice voice, Chord? chord);

    private const float SoftLevel = 0.5f;

    public static Phrase Parse(string word)
    {
        // C4+E4':2 becomes two pitches, 2 steps long, at level 0.5; a second apostrophe would make
        // that 0.25.
        var parts = word.Split(':', 2);
        var sounds = parts[0].TrimEnd('\'').Split('+').Select(ParsePitches).ToArray();
        return new(
            (voice, chord) => sounds.SelectMany(sound => sound(voice, chord)),
            parts.Length > 1 ? Notation.Positive(parts[1]) : 1,
            MathF.Pow(SoftLevel, parts[0].Count('\'')));
    }

    private static Pitches ParsePitches(string word)
    {
        switch (word)
        {
            case ".":
                return (_, _) => [];
            case "x":
                return (voice, _) => [Steady(voice.Patch.HitPitch)];
            case "*":
                return (voice, chord) => Required(chord).Voicing(voice.Lowest).Select(Steady);
            case [>= '1' and <= '9', ..]:
                return (voice, chord) => [Steady(Required(chord).Degree(word, voice.Lowest))];
            default:
                // C4~G4 glides from 60 to 67, and a single note is both ends. Only notes spelt out
                // like this are transposed.
                var ends = word.Split('~', 2).Select(Notation.Pitch).ToArray();
                return (voice, _) => [(ends[0] + voice.Transpose, ends[^1] + voice.Transpose)];
        }
    }

    private static (int, int) Steady(int pitch) => (pitch, pitch);

    private static Chord Required(Chord? chord) => chord ?? throw new FormatException("a voice follows chords, but its section has none");
}
