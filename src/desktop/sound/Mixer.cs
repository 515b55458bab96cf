namespace Driftward.Desktop;

/// <summary>Sums what is playing into one limited signal. The game starts sounds on its thread while the device mixes on another.</summary>
public sealed class Mixer
{
    /// <summary>The fader that sounds are played through; it is read afresh for every block.</summary>
    public interface IFader
    {
        float Gain { get; }
        bool Loops { get; }
    }

    private const int MostEffects = 24, MostRepeats = 4;

    /// <summary>Steps without mixing after which nobody does, because the sound server hangs or has yet to be found.</summary>
    private const int LongestBreak = Time.StepsPerSecond / 4;

    // Copies that start closer than this are not heard as more hits, only as one louder hit.
    private const int RepeatGapFrames = Recording.SampleRate / 16;

    private readonly Lock gate = new();
    private readonly Dictionary<IFader, Playback> pieces = [];
    private readonly List<Playback> effects = [];
    private readonly Limiter limiter = new();
    private float volume = 1;
    private long lastMixStep;

    /// <summary>While set, there is silence, after which everything goes on from where it was.</summary>
    public bool IsPaused { get; set; }

    /// <summary>Replaces the fader's piece, which fades out. The new one starts as soon as it has been rendered.</summary>
    public void Play(IFader fader, Task<Recording?> piece)
    {
        lock (gate)
        {
            if (pieces.TryGetValue(fader, out var last) && last.Frame > 0)
            {
                last.Dismiss();
                effects.Add(last);
            }
            pieces[fader] = new Playback(fader, piece, isMusic: true);
        }
    }

    /// <summary>
    /// Adds an effect, unless it has only just been started, or is not rendered yet or nobody mixes: late would be worse than never.
    /// </summary>
    public void PlayOnce(IFader fader, Task<Recording?> effect)
    {
        if (!effect.IsCompleted || Time.StepCount - lastMixStep > LongestBreak) return;
        lock (gate)
        {
            if (MakeRoomFor(effect)) effects.Add(new Playback(fader, effect, isMusic: false));
        }
    }

    public void Mix(Span<Vector2> frames)
    {
        frames.Clear();
        lastMixStep = Time.StepCount;
        var target = IsPaused ? 0 : 1;
        if (IsPaused && volume < Playback.Silent) return;
        lock (gate)
        {
            foreach (var piece in pieces.Values) piece.AddTo(frames);
            foreach (var effect in effects) effect.AddTo(frames);
            effects.RemoveAll(effect => effect.HasEnded);
        }
        limiter.Apply(frames);
        foreach (ref var frame in frames) frame *= volume += (target - volume) * Playback.Easing;
    }

    /// <summary>The oldest sound gives way, since it has the least left to say.</summary>
    private bool MakeRoomFor(Task<Recording?> recording)
    {
        Playback? oldest = null, oldestRepeat = null;
        int playing = 0, repeats = 0;
        foreach (var effect in effects)
        {
            if (effect.IsDismissed) continue;
            playing++;
            oldest ??= effect;
            if (effect.Source != recording) continue;
            if (effect.Frame < RepeatGapFrames) return false;
            repeats++;
            oldestRepeat ??= effect;
        }
        if (repeats >= MostRepeats) oldestRepeat?.Dismiss();
        else if (playing >= MostEffects) oldest?.Dismiss();
        return true;
    }
}
