namespace Driftward.Desktop;

/// <summary>One recording on its way through the mixer.</summary>
internal sealed class Playback(Mixer.IFader fader, Task<Recording?> source)
{
    // A change of gain is spread over some 5 ms, because a jump would click.
    private const float Easing = 200f / Recording.SampleRate, Silent = 1e-4f;

    private float gain = fader.Gain;

    public Task<Recording?> Source => source;
    public int Frame { get; private set; }
    public bool IsDismissed { get; private set; }
    public bool HasEnded { get; private set; }

    /// <summary>Fades out quickly and ends.</summary>
    public void Dismiss() => IsDismissed = true;

    public void AddTo(Span<Vector2> frames, bool mayLoop)
    {
        if (HasEnded || !source.IsCompleted) return;
        var samples = source.Result?.Samples ?? [];
        var length = samples.Length / Recording.Channels;
        var loops = mayLoop && fader.Loops;
        var target = IsDismissed ? 0 : fader.Gain;
        for (var i = 0; i < frames.Length && Frame < length; i++)
        {
            gain += (target - gain) * Easing;
            frames[i] += new Vector2(samples[2 * Frame], samples[2 * Frame + 1]) * (gain / short.MaxValue);
            if (++Frame == length && loops) Frame = 0;
        }
        if (gain < Silent) gain = 0;
        HasEnded = Frame == length || (IsDismissed && gain == 0);
    }
}
