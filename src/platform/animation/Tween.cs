namespace Driftward.Platform;

/// <summary>
/// A change over time. It plays from the next animation phase on, eased with <see cref="Ease.OutQuad"/> on game time, and is gone
/// when it ends unless it is <see cref="Kept"/>. Of two tweens on one value the one started later wins.
/// </summary>
public class Tween
{
    private static readonly PhaseList<Tween> Playing = new();

    private readonly Action? begin;
    private readonly Action<float>? apply;
    private Ease ease = Ease.OutQuad;
    private Curve? curve;
    private Action? done;
    private Node? target;
    private float delay, time;
    private bool hasBegun, isKept, isRealTime, isBackward;

    /// <param name="apply">Takes the eased progress, 0 to 1.</param>
    /// <param name="begin">Runs once before the first progress, to read starting values.</param>
    public Tween(float duration, Action<float>? apply, Action? begin = null)
    {
        (Duration, this.apply, this.begin) = (duration, apply, begin);
        SetPlaying(true);
    }

    public float Duration { get; protected set; }
    public bool IsPlaying { get; private set; }
    public bool IsKilled { get; private set; }

    internal float Length => delay + Duration;

    public static Tween Value(float from, float to, float duration, Action<float> apply) =>
        new(duration, t => apply(float.Lerp(from, to, t)));

    public static Tween Delay(float seconds, Action call) => new Tween(seconds, null).OnDone(call);

    public Tween Eased(Ease shape) => With(() => (ease, curve) = (shape, null));
    public Tween Eased(Curve shape) => With(() => curve = shape);
    public Tween After(float seconds) => With(() => delay = seconds);
    public Tween InRealTime() => With(() => isRealTime = true);

    /// <summary>Stays usable after its end, to be restarted or reversed.</summary>
    public Tween Kept() => With(() => isKept = true);

    /// <summary>Replaces the call made at the forward end. A killed tween never makes it.</summary>
    public Tween OnDone(Action? call) => With(() => done = call);

    /// <summary>Dies with the node.</summary>
    public Tween TiedTo(Node node) => With(() => target = node);

    public Tween Pause() => With(() => SetPlaying(false));

    public void Play() => PlayTowards(backward: false);
    public void PlayBackward() => PlayTowards(backward: true);

    /// <summary>Goes back to the starting values and waits there.</summary>
    public void Rewind()
    {
        SetPlaying(false);
        time = 0;
        if (hasBegun && !IsKilled) Seek(delay, backward: true);
    }

    public void Restart()
    {
        Rewind();
        Play();
    }

    /// <summary>Stops for good, where it is.</summary>
    public void Kill()
    {
        SetPlaying(false);
        IsKilled = true;
    }

    internal static void StepAll() => Playing.Run(static tween => tween.Advance());

    /// <summary>Shows the state at a moment of this tween's own time.</summary>
    internal void Seek(float moment, bool backward)
    {
        if (moment < delay && !hasBegun) return;
        if (!hasBegun) begin?.Invoke();
        hasBegun = true;
        Show(Math.Clamp(moment - delay, 0, Duration), moment >= Length && !(backward && Duration == 0), backward);
    }

    internal void RaiseDone() => Callback.Raise(done);

    private protected virtual void Show(float elapsed, bool isAtEnd, bool backward)
    {
        float t = isAtEnd ? 1 : Duration > 0 ? elapsed / Duration : 0;
        apply?.Invoke(curve?.At(t * curve.Duration) ?? ease.At(t));
    }

    private Tween With(Action change)
    {
        change();
        return this;
    }

    private void PlayTowards(bool backward)
    {
        isBackward = backward;
        SetPlaying(false);
        SetPlaying(!IsKilled);
    }

    private void SetPlaying(bool playing)
    {
        if (playing == IsPlaying) return;
        IsPlaying = playing;
        if (playing) Playing.Add(this);
        else Playing.Remove(this);
    }

    private void Advance()
    {
        float delta = isRealTime ? Time.RealDelta : Time.Delta;
        if (target?.IsDestroyed == true) Kill();
        else if (delta > 0) MoveTo(Math.Clamp(time + (isBackward ? -delta : delta), 0, Length));
    }

    private void MoveTo(float moment)
    {
        time = moment;
        try { Seek(moment, isBackward); }
        catch
        {
            Kill();
            throw;
        }
        // A callback inside a sequence may have killed or restarted this tween.
        if (IsKilled || time != moment || (isBackward ? time > 0 : time < Length)) return;
        if (isKept) SetPlaying(false);
        else Kill();
        if (!isBackward) RaiseDone();
    }
}
