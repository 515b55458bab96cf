namespace Driftward.Desktop;

/// <summary>Measures how loud a sound seems, so that scores need not be balanced against each other by hand.</summary>
internal static class Loudness
{
    // The ear and small speakers make little of what lies under about 120 Hz.
    private const float BassCut = MathF.Tau * 120 / Recording.SampleRate;

    /// <summary>The root mean square of the loudest stretch of an interleaved stereo signal.</summary>
    public static float Of(ReadOnlySpan<float> stereo, float stretchSeconds)
    {
        var stretch = (int)(stretchSeconds * Recording.SampleRate);
        var power = new float[stretch];
        double sum = 0, loudest = 0;
        var bass = 0f;
        for (var i = 0; i < stereo.Length / 2; i++)
        {
            var middle = (stereo[2 * i] + stereo[2 * i + 1]) / 2;
            bass += (middle - bass) * BassCut;
            var latest = (middle - bass) * (middle - bass);
            sum += latest - power[i % stretch];
            power[i % stretch] = latest;
            loudest = Math.Max(loudest, sum);
        }
        return (float)Math.Sqrt(loudest / stretch);
    }
}
