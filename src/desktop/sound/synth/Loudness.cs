namespace Driftward.Desktop;

/// <summary>Measures how loud a sound seems, so that scores need not be balanced against each other by hand.</summary>
internal static class Loudness
{
    // The ear and small speakers make little of what lies under about 120 Hz.
    private const float BassCut = MathF.Tau * 120 / Recording.SampleRate;

    /// <summary>The root mean square of the loudest stretch of an interleaved stereo signal.</summary>
    public static float Of(float[] stereo, float stretchSeconds)
    {
        var stretch = (int)(stretchSeconds * Recording.SampleRate);
        var power = new float[stereo.Length / 2];
        double sum = 0, loudest = 0;
        var bass = 0f;
        for (var i = 0; i < power.Length; i++)
        {
            var middle = (stereo[2 * i] + stereo[2 * i + 1]) / 2;
            bass += (middle - bass) * BassCut;
            power[i] = (middle - bass) * (middle - bass);
            sum += power[i] - (i >= stretch ? power[i - stretch] : 0);
            loudest = Math.Max(loudest, sum);
        }
        return (float)Math.Sqrt(loudest / stretch);
    }
}
