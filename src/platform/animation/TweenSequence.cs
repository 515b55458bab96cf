/*
 * Drives child tweens from its own clock: At pauses each child and stretches Duration to cover it,
 * and Show seeks the children at every step.
 */
namespace Driftward.Platform;

/// <summary>Tweens one after another or side by side, played as one.</summary>
public sealed class TweenSequence() : Tween(0, null)
{
    private readonly List<Entry> entries = [];

    public TweenSequence Then(Tween tween) => At(Duration, tween);
    public TweenSequence Then(Action call) => Then(Delay(0, call));
    public TweenSequence Wait(float seconds) => Then(new Tween(seconds, null));

    public TweenSequence At(float start, Tween tween)
    {
        // A new tween plays by itself, so without the pause it would advance twice.
        entries.Add(new Entry(tween.Pause(), start));
        Duration = Math.Max(Duration, start + tween.Length);
        return this;
    }

    private protected override void Show(float elapsed, bool isAtEnd, bool backward)
    {
        // Backward runs in reverse, so the earliest tween on a shared value has the last word.
        for (int i = 0; i < entries.Count && !IsKilled; i++)
        {
            var entry = entries[backward ? entries.Count - 1 - i : i];
            float moment = isAtEnd ? entry.Tween.Length : elapsed - entry.Start;
            bool isPast = moment >= entry.Tween.Length && !(backward && moment <= 0);
            // A child that was reached gets one more seek when time falls before its start, which
            // restores its starting value.
            if (moment < 0 ? !entry.IsReached : isPast && entry.IsPast) continue;
            (entry.IsReached, entry.IsPast) = (moment >= 0, isPast);
            entry.Tween.Seek(moment, backward);
            // Paused children never raise this themselves; IsPast prevents repeats.
            if (isPast && !backward) entry.Tween.RaiseDone();
        }
    }

    private sealed record Entry(Tween Tween, float Start)
    {
        public bool IsReached, IsPast;
    }
}
