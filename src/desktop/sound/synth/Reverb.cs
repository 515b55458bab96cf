namespace Driftward.Desktop;

/// <summary>A small hall: damped echoes side by side, then smeared by all-pass delays.</summary>
/// <param name="offset">Each ear is given its own, which widens the room.</param>
internal sealed class Reverb(int offset)
{
    public const float TailSeconds = 1.6f;
    private const float Brightness = 0.55f, Diffusion = 0.6f, Gain = 0.12f;

    // Lengths in samples; all prime, so that no two echoes keep landing together.
    private readonly Delay[] echoes = Delays(offset, 1201, 1327, 1459, 1601, 1747, 1889, 2053, 2203);
    private readonly Delay[] smears = Delays(offset, 521, 373, 199, 89);

    /// <summary>The hall's answer to the next sample of a mono signal.</summary>
    public float Answer(float dry)
    {
        var wet = 0f;
        foreach (var echo in echoes) wet += echo.Echo(dry) * Gain;
        foreach (var smear in smears) wet = smear.Smear(wet);
        return wet;
    }

    private static Delay[] Delays(int offset, params int[] lengths) => Array.ConvertAll(lengths, length => new Delay(length + offset));

    private sealed class Delay(int length)
    {
        private readonly float[] line = new float[length];
        private readonly float feedback = MathF.Pow(0.001f, length / (TailSeconds * Recording.SampleRate));
        private float damped;
        private int at;

        public float Echo(float dry)
        {
            damped += (line[at] - damped) * Brightness;
            Feed(dry + damped * feedback);
            return damped;
        }

        public float Smear(float wet)
        {
            var delayed = line[at];
            var fed = wet + delayed * Diffusion;
            Feed(fed);
            return delayed - fed * Diffusion;
        }

        private void Feed(float sample)
        {
            line[at] = sample;
            at = at + 1 == line.Length ? 0 : at + 1;
        }
    }
}
