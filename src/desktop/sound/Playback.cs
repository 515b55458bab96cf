namespace Driftward.Desktop;

/// <summary>One recording on its way through the mixer.</summary>
internal sealed class Playback(Mixer.IFader fader, Task<Recording?> source, bool isMusic)
{
    // A change of gain is spread over some 5 ms, because a jump would click.
    public const float Easing = 200f / Recording.SampleRate, Silent = 1e-4f;

    // A piece whose fader is needed for the next may still be heard in full, and takes about as long to go as a cross-fade.
    private const float MusicFarewell = 4f / Recording.SampleRate;

    private float gain = fader.Gain;

    public Task<Recording?> Source => source;
    public int Frame { get; private set; }
    public bool IsDismissed { get; private set; }
    public bool HasEnded { get; private set; }

    /// <summary>Fades out and ends: music gently, an effect quickly.</summary>
    public void Dismiss() => IsDismissed = true;

    public void AddTo(Span<Vector2> frames)
    {
        if (HasEnded || !source.IsCompleted) return;
        var samples = source.Result?.Samples ?? [];
        var length = samples.Length / Recording.Channels;
        var loops = isMusic && fader.Loops;
        var target = IsDismissed ? 0 : fader.Gain;
        var easing = isMusic && IsDismissed ? MusicFarewell : Easing;
        for (var i = 0; i < frames.Length && Frame < length; i++)
        {
            gain += (target - gain) * easing;
            frames[i] += new Vector2(samples[2 * Frame], samples[2 * Frame + 1]) * (gain / short.MaxValue);
            if (++Frame == length && loops) Frame = 0;
        }
        if (gain < Silent) gain = 0;
        HasEnded = Frame == length || (IsDismissed && gain == 0);
    }
}
