/*
 * Evaluates a value over time by finding the two keys around a moment and blending between them,
 * in a straight line or with slopes worked out once at construction. Keys are expected in order of
 * time, and the array is kept without copying, so it must not be changed afterwards.
 */
namespace Driftward.Platform;

/// <summary>A value over time, given by keys. Before the first key and after the last it holds still.</summary>
public sealed class Curve
{
    private readonly (float Time, float Value)[] keys;
    private readonly float[]? slopes;

    private Curve((float Time, float Value)[] keys, bool smooth)
    {
        ArgumentOutOfRangeException.ThrowIfZero(keys.Length);
        // Must be set before the slopes, because SlopeAt reads it.
        this.keys = keys;
        if (smooth) slopes = [.. Enumerable.Range(0, keys.Length).Select(SlopeAt)];
    }

    public float Duration => keys[^1].Time;

    public static Curve Linear(params (float Time, float Value)[] keys) => new(keys, smooth: false);

    /// <summary>Eases out of the first key and into the last, and never overshoots one between them.</summary>
    public static Curve Smooth(params (float Time, float Value)[] keys) => new(keys, smooth: true);

    public static implicit operator Curve(float constant) => Linear((0, constant));

    public float At(float time)
    {
        if (time <= keys[0].Time) return keys[0].Value;
        for (int i = 1; i < keys.Length; i++)
        {
            // The first later key ends the stretch, so the span is above zero even where two keys
            // share a time; such a pair makes a step.
            if (time >= keys[i].Time) continue;
            var (from, to) = (keys[i - 1], keys[i]);
            float span = to.Time - from.Time, t = (time - from.Time) / span;
            if (slopes is null) return float.Lerp(from.Value, to.Value, t);
            // The first term is flat at both ends; the second adds the slope wanted at each. For
            // keys (0, 0), (1, 1), (2, 4), time .5 gives .5 - .1875 = .3125.
            return float.Lerp(from.Value, to.Value, t * t * (3 - 2 * t)) + span * t * (1 - t) * ((1 - t) * slopes[i - 1] - t * slopes[i]);
        }
        return keys[^1].Value;
    }

    private float SlopeAt(int i)
    {
        if (i == 0 || i == keys.Length - 1) return 0;
        float before = (keys[i].Value - keys[i - 1].Value) / (keys[i].Time - keys[i - 1].Time);
        float after = (keys[i + 1].Value - keys[i].Value) / (keys[i + 1].Time - keys[i].Time);
        // The harmonic mean leans to the gentler side: slopes of 1 and 3 give 1.5.
        float slope = 2 * before * after / (before + after);
        // A peak, a dip or a level side gets slope 0, as do keys at the same time, whose division
        // is not finite.
        return before * after > 0 && float.IsFinite(slope) ? slope : 0;
    }
}
