/*
 * Builds a note as mono samples. Render first works out the frequency at each sample, which
 * partials and noise both read, adds them into one tape, and applies the envelope to the sum. The
 * caller must dispose the tape it gets.
 */
namespace Driftward.Desktop;

/// <summary>One note of a patch, held for some seconds while it slides from one pitch to another (60 is middle C).</summary>
public readonly record struct Tone(Patch Patch, int Pitch, int EndPitch, float Seconds)
{
    private const float Step = 1f / Recording.SampleRate;
    private const float HighestHertz = 14000, Inaudible = 1e-4f;
    private const float VibratoHertz = 5.4f, VibratoOnset = 0.35f, DropSeconds = 0.022f;

    /// <summary>The note and its release, in mono.</summary>
    internal Tape Render()
    {
        var tape = new Tape((int)((Seconds + Patch.Release) * Recording.SampleRate));
        var samples = tape.Samples;
        using var pitches = PitchCurve(samples.Length);
        var hertz = pitches.Samples;
        // Scales the partials to a joint power of 1 whatever their number: levels 3 and 4 give 5,
        // and so become 0.6 and 0.8.
        var power = MathF.Sqrt(Patch.Partials.Sum(partial => partial.Level * partial.Level));
        foreach (var (ratio, level) in Patch.Partials)
        {
            AddPartial(samples, hertz, ratio, level / power);
            if (Patch.Detune > 0) AddPartial(samples, hertz, ratio * Interval(Patch.Detune), 0.4f * level / power);
        }
        if (Patch.Noise > 0) AddNoise(samples, hertz);
        ApplyEnvelope(samples);
        return tape;
    }

    private static float Interval(float semitones) => MathF.Pow(2, semitones / 12);

    private Tape PitchCurve(int length)
    {
        var tape = new Tape(length);
        var hertz = tape.Samples;
        for (var i = 0; i < length; i++)
        {
            var time = i * Step;
            // The slide is linear over the held time and stays at the end pitch through the
            // release.
            var slide = (EndPitch - Pitch) * MathF.Min(time / Seconds, 1);
            var vibrato = Patch.Vibrato * MathF.Min(time / VibratoOnset, 1) * MathF.Sin(MathF.Tau * VibratoHertz * time);
            // Pitch 69 is 440 Hz and 12 more doubles it, so 60 gives about 261.6 Hz.
            hertz[i] = 440 * Interval(Pitch - 69 + slide + vibrato + Patch.Drop * MathF.Exp(-time / DropSeconds));
        }
        return tape;
    }

    private void AddPartial(Span<float> samples, ReadOnlySpan<float> hertz, float ratio, float level)
    {
        // A partial that starts or ends too high is left out whole: at a steady 440 Hz, ratio 32
        // would reach 14080 Hz.
        if (ratio * MathF.Max(hertz[0], hertz[^1]) > HighestHertz) return;
        var height = MathF.Max(ratio - 1, 0);
        var fall = MathF.Exp(-Patch.Damping * height * Step);
        // The added step keeps the divisor above zero when there is no bloom or the ratio is 1 or
        // less; such a partial opens within a few samples.
        var opening = 1 - MathF.Exp(-Step / (Patch.Bloom * height + Step));
        float phase = 0, open = 0;
        for (var i = 0; i < samples.Length && level > Inaudible; i++)
        {
            samples[i] += level * open * MathF.Sin(MathF.Tau * phase);
            // Summing the frequency keeps the wave unbroken while the pitch moves. Phase counts
            // turns, and dropping whole ones keeps it precise.
            phase += hertz[i] * ratio * Step;
            if (phase >= 1) phase -= 1;
            open += (1 - open) * opening;
            level *= fall;
        }
    }

    /// <summary>White noise through a state-variable band-pass, scaled to be equally strong at any pitch and width.</summary>
    private void AddNoise(Span<float> samples, ReadOnlySpan<float> hertz)
    {
        // Seeding with the pitch makes the same tone come out alike each time.
        var random = new Random(Pitch);
        float width = Patch.NoiseWidth, bandState = 0, lowState = 0, smooth = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var tuning = MathF.Tan(MathF.PI * MathF.Min(hertz[i] * Patch.NoiseRatio, HighestHertz) * Step);
            var band = (bandState + tuning * (random.NextSingle() * 2 - 1 - lowState)) / (1 + tuning * (tuning + width));
            bandState = 2 * band - bandState;
            lowState += 2 * tuning * band;
            // The band's upper skirt is hiss; a gentle low-pass takes it off.
            smooth += (band - smooth) * MathF.Min(4 * tuning, 1);
            // The band passes noise power in proportion to tuning over width, and this root undoes
            // that.
            samples[i] += Patch.Noise * smooth * MathF.Sqrt(2 * width / tuning);
        }
    }

    private void ApplyEnvelope(Span<float> samples)
    {
        for (var i = 0; i < samples.Length; i++)
        {
            var time = i * Step;
            var rise = MathF.Min(time / Patch.Attack, 1);
            // After the attack the gap to the sustain shrinks to 37% in each decay time: with a
            // sustain of 0.5, the first leaves 0.68.
            var body = float.Lerp(Patch.Sustain, 1, MathF.Exp(-MathF.Max(time - Patch.Attack, 0) / Patch.Decay));
            // Counted back from the tape's end, so it stays 1 until the release begins; squared,
            // it is a quarter halfway through.
            var left = MathF.Min((samples.Length - i) * Step / Patch.Release, 1);
            samples[i] *= Patch.Level * rise * body * left * left;
        }
    }
}
