/*
 * Scales the mix by a smoothed gain while a ring buffer holds each frame back by 128 frames, about
 * 3 ms, so that the gain is down before a peak comes out.
 */
namespace Driftward.Desktop;

/// <summary>Turns the whole mix down just before it would clip, and eases it back up afterwards.</summary>
internal sealed class Limiter
{
    private const float Ceiling = 0.92f;
    private const int LookAheadFrames = 128;
    /// <summary>
    /// Over 128 frames this attack closes all but about 0.003% of the gap.
    /// </summary>
    private const float Attack = 10f / LookAheadFrames, Recovery = 1 / (0.25f * Recording.SampleRate);

    private readonly Vector2[] delayed = new Vector2[LookAheadFrames];
    private int at, held;
    private float target = 1, gain = 1;

    public void Apply(Span<Vector2> frames)
    {
        foreach (ref var frame in frames)
        {
            // Is 1 up to the ceiling; a peak of 1.84 needs 0.92 / 1.84 = 0.5.
            var needed = Ceiling / MathF.Max(Ceiling, MathF.Max(MathF.Abs(frame.X), MathF.Abs(frame.Y)));
            if (held > 0) held--;
            else target += (1 - target) * Recovery;
            if (needed < target) target = needed;
            // Keeps the target down until this frame has left the delay.
            if (needed < 1) held = LookAheadFrames;
            gain += (target - gain) * Attack;

            (frame, delayed[at]) = (delayed[at] * gain, frame);
            at = (at + 1) % LookAheadFrames;
        }
    }
}
