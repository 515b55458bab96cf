/*
 * Turns linear progress into eased progress: At splits the enum value into family and form, then
 * derives the out and in-out shapes from In, which leaves bounce to Bounce.
 */
namespace Driftward.Platform;

/// <summary>The shapes of <see cref="Ease"/>. Each family is defined by its "in" form; the other two mirror it.</summary>
public static class Easing
{
    public static float At(this Ease ease, float t)
    {
        // Pins both ends, since some formulas miss them: InExpo at 0 would give 2^-10, not 0.
        if (ease == Ease.Linear || t <= 0 || t >= 1) return Math.Clamp(t, 0, 1);
        // OutQuad is 5, so form is (5 - 1) % 3 = 1 and family is 5 - 1 = InQuad.
        int form = ((int)ease - 1) % 3;
        var family = ease - form;
        return form switch
        {
            0 => In(family, t),
            1 => 1 - In(family, 1 - t),
            _ => t < .5f ? In(family, 2 * t) / 2 : 1 - In(family, 2 - 2 * t) / 2,
        };
    }

    private static float In(Ease family, float t) => family switch
    {
        Ease.InSine => 1 - float.CosPi(t / 2),
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InExpo => float.Exp2(10 * t - 10),
        Ease.InBack => t * t * (2.70158f * t - 1.70158f),
        Ease.InElastic => float.Exp2(10 * t - 10) * float.CosPi((1 - t) * 20 / 3),
        _ => 1 - Bounce(1 - t),
    };

    private static float Bounce(float t)
    {
        var (peakTime, peak) = (t * 2.75f) switch
        {
            < 1 => (0, 0),
            < 2 => (1.5f, .75f),
            < 2.5f => (2.25f, .9375f),
            _ => (2.625f, .984375f),
        };
        // At t = .6 this is 1.65 - 1.5 = .15, giving .0225 + .75 = .7725.
        float fromPeak = t * 2.75f - peakTime;
        return fromPeak * fromPeak + peak;
    }
}
