/*
 * Turns each line into a Patch filed under the line's first word. Notation splits the lines and
 * puts file and line in front of a FormatException thrown here, while NamedValues hands out the
 * settings, with defaults for those left out.
 */
namespace Driftward.Desktop;

/// <summary>Reads a file of patches: a name and its settings on each line.</summary>
internal static class PatchReader
{
    public static Dictionary<string, Patch> Read(string file)
    {
        var patches = new Dictionary<string, Patch>();
        Notation.ReadLines(file, words =>
        {
            if (!patches.TryAdd(words[0], ReadPatch(new NamedValues(words[1..])))) throw new FormatException($"a second '{words[0]}'");
        });
        return patches;
    }

    private static Patch ReadPatch(NamedValues values)
    {
        var patch = new Patch
        {
            Partials = [.. values.Text("partials", "").Split(',', StringSplitOptions.RemoveEmptyEntries).Select(ReadPartial)],
            Level = values.Positive("level", 1),
            Attack = values.Positive("attack", 0.003f),
            Decay = values.Positive("decay", 0.3f),
            Sustain = values.Number("sustain"),
            Release = values.Positive("release", 0.1f),
            Damping = values.Number("damping"),
            Bloom = values.Number("bloom"),
            Vibrato = values.Number("vibrato"),
            Detune = values.Number("detune"),
            Drop = values.Number("drop"),
            Noise = values.Number("noise"),
            NoiseRatio = values.Positive("band", 1),
            NoiseWidth = values.Positive("width", 1),
            Wet = values.Number("wet", 0.3f),
            HitPitch = Notation.Pitch(values.Text("hit", "C4")),
        };
        // Has to follow the last lookup, because a lookup removes its setting and whatever remains
        // is rejected.
        values.RejectLeftovers();
        return patch;
    }

    /// <summary>
    /// Reads level or level@ratio; a bare level takes its place in the list as its ratio. In
    /// 1,0.5,0.2@5 the ratios are 1, 2 and 5.
    /// </summary>
    private static Patch.Partial ReadPartial(string word, int index) => word.Split('@') is [var level, var ratio]
        ? new(Notation.Positive(ratio), Notation.Positive(level))
        : new(index + 1, Notation.Positive(word));
}
