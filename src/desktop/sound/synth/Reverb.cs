namespace Driftward.Desktop;

/// <summary>A small hall: damped echoes side by side, then smeared by all-pass delays.</summary>
internal static class Reverb
{
    public const float TailSeconds = 1.6f;
    private const float Brightness = 0.55f, Diffusion = 0.6f, Gain = 0.12f;

    // Lengths in samples; all prime, so that no two echoes keep landing together.
    private static readonly int[] Echoes = [1201, 1327, 1459, 1601, 1747, 1889, 2053, 2203];
    private static readonly int[] Smears = [521, 373, 199, 89];

    /// <summary>The hall's answer to a mono signal. Each ear is given its own <paramref name="offset"/>, which widens the room.</summary>
    public static float[] Of(float[] dry, int offset)
    {
        var wet = new float[dry.Length];
        foreach (var length in Echoes) AddEcho(dry, wet, length + offset);
        foreach (var length in Smears) Smear(wet, length + offset);
        return wet;
    }

    private static void AddEcho(float[] dry, float[] wet, int length)
    {
        var line = new float[length];
        var feedback = MathF.Pow(0.001f, length / (TailSeconds * Recording.SampleRate));
        var damped = 0f;
        for (int i = 0, at = 0; i < dry.Length; i++, at = at + 1 == length ? 0 : at + 1)
        {
            damped += (line[at] - damped) * Brightness;
            wet[i] += damped * Gain;
            line[at] = dry[i] + damped * feedback;
        }
    }

    private static void Smear(float[] wet, int length)
    {
        var line = new float[length];
        for (int i = 0, at = 0; i < wet.Length; i++, at = at + 1 == length ? 0 : at + 1)
        {
            var fed = wet[i] + line[at] * Diffusion;
            wet[i] = line[at] - fed * Diffusion;
            line[at] = fed;
        }
    }
}
