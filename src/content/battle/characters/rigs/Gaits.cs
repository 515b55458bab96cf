/*
 * Builds the idle and move clips for each body plan by chaining helpers that each add a curve to
 * one part and return the clip. Wave shapes a sine around a centre, and Sample turns it into keys
 * spread over the clip's whole duration. Beats are whole numbers, so a curve ends on the value it
 * began with and the loop has no jump. RigClips calls Idle and Move, and also borrows Flap for the
 * attack of fliers.
 */
using static Driftward.Content.Limb;

namespace Driftward.Content;

/// <summary>The looping clips, made of waves. Loose parts trail a little behind the body.</summary>
internal static class Gaits
{
    /// <summary>
    /// One beat takes 13 keys, as the first and last both mark the seam of the loop.
    /// </summary>
    private const int KeysPerWave = 12;
    private const float FlapSeconds = .28f;

    /// <summary>
    /// The clip lasts one breath, so the given seconds set the pace of all its waves. Lags are
    /// shares of a wave and stretch with it.
    /// </summary>
    public static PoseClip Idle(BodyPlan plan, float seconds)
    {
        var clip = new PoseClip(ClipNames.Idle, seconds).Trail(1)
            .Sway(Head, 2, lag: .15f).Bob(Head, 1.5f, lag: .12f)
            .Sway(ArmFront, -4, lag: .1f).Sway(Weapon, 3, lag: .2f).Sway(ArmBack, 5, lag: .1f)
            .Sway(ClawFront, 7, lag: .2f).Sway(ClawBack, -7, lag: .35f);
        return plan switch
        {
            BodyPlan.Blob => clip.Breathe(.06f).Bob(Face, 3, lag: .1f),
            BodyPlan.Flier => clip.Hover(7).Sway(Body, 3, lag: .25f).Sway(Legs, 8, lag: .3f).Flap(),
            BodyPlan.Rooted => clip.Breathe(.03f).Sway(Body, 3, lag: .25f).Sway(Head, 5, lag: .4f),
            BodyPlan.Biped or BodyPlan.Quadruped or BodyPlan.Crawler => clip.Breathe(.025f),
        };
    }

    /// <summary>
    /// Opposite signs make paired legs swing against each other. A biped's legs swing once per clip
    /// while it hops twice, giving one bounce per step; a quadruped hops once, with its far legs
    /// trailing the near ones by .15 of a wave.
    /// </summary>
    public static PoseClip Move(BodyPlan plan) => plan switch
    {
        BodyPlan.Biped => Stride(.46f).Hop(9, beats: 2).Sway(Body, 2, around: 5).Sway(Head, 2, lag: .15f, around: -3)
            .Sway(LegFront, 30).Sway(LegBack, -30).Sway(ArmFront, -11).Sway(Weapon, 9, lag: .08f).Sway(ArmBack, 16),
        BodyPlan.Blob => Stride(.55f).Hop(34, squash: .15f).Sway(Body, 5).Bob(Face, 4, lag: .1f),
        BodyPlan.Quadruped => Stride(.42f).Hop(12).Sway(Body, -4).Sway(Head, 5, lag: .1f)
            .Sway(Fore, -28, lag: .1f).Sway(ForeFar, -28, lag: .25f).Sway(Hind, 26, lag: .1f).Sway(HindFar, 26, lag: .25f),
        BodyPlan.Flier => Stride(.56f).Hover(9).Sway(Body, 3, around: 10).Sway(Legs, 8, around: 14).Flap(),
        BodyPlan.Crawler => Stride(.36f).Hop(4, beats: 2, squash: .05f).Sway(Head, 4, lag: .2f)
            .Sway(LegsNear, 7).Sway(LegsFar, -7).Sway(ClawFront, 10).Sway(ClawBack, -10),
        BodyPlan.Rooted => Stride(.6f).Hop(16, squash: .1f).Sway(Body, 7).Sway(Head, 8, lag: .15f).Sway(ArmFront, 12, lag: .2f)
            .Sway(ArmBack, -12, lag: .2f),
    };

    /// <summary>Beats the wings a whole number of times, whatever else the clip does.</summary>
    public static PoseClip Flap(this PoseClip clip)
    {
        // A flier's move clip of .56 seconds gets 2 beats, and an attack of .63 seconds 2.25,
        // rounded to 2. The minimum of 1 matters for very short clips, as with 0 beats Sample
        // would divide by zero.
        var beats = Math.Max(1, (int)MathF.Round(clip.Duration / FlapSeconds));
        return clip.Turn(WingFront, clip.Wave(20, beats: beats)).Turn(WingBack, clip.Wave(16, lag: .12f, beats: beats));
    }

    private static PoseClip Stride(float seconds) => new PoseClip(ClipNames.Move, seconds).Trail(1.5f);

    /// <summary>
    /// The two side heads lag by .45 and .75 of a wave, so they move out of step with each other as
    /// well as with the body.
    /// </summary>
    private static PoseClip Trail(this PoseClip clip, float strength) => clip
        .Sway(Cape, 2.5f * strength, lag: .25f).Sway(Tail, 6 * strength, lag: .3f).Sway(Hair, 3 * strength, lag: .3f)
        .Sway(Top, 7 * strength, lag: .2f).Sway(Antennae, 7 * strength, lag: .3f).Sway(Ruff, 2 * strength, lag: .2f)
        .Sway(WingFront, 7 * strength, lag: .2f).Sway(WingBack, 6 * strength, lag: .3f)
        .Sway(HeadNear, 4 * strength, lag: .45f).Sway(HeadFar, 4 * strength, lag: .75f);

    /// <summary>
    /// With around, the swing is centred off the drawing: 2 degrees around 5 runs from 3 to 7.
    /// </summary>
    private static PoseClip Sway(this PoseClip clip, string part, float degrees, float lag = 0, float around = 0) =>
        clip.Turn(part, clip.Wave(degrees, lag, around));

    private static PoseClip Bob(this PoseClip clip, string part, float pixels, float lag) => clip.Move(part, 0, clip.Wave(pixels, lag));

    /// <summary>
    /// Centring the wave on its own amplitude keeps the figure from sinking below its node:
    /// Hover(7) moves between 0 and 14 pixels.
    /// </summary>
    private static PoseClip Hover(this PoseClip clip, float pixels) => clip.Move(Root, 0, clip.Wave(pixels, around: pixels));

    /// <summary>
    /// Width shrinks as height grows, by .7 as much. A depth of .06 gives heights from .94 to 1.06
    /// and widths from .958 to 1.042.
    /// </summary>
    private static PoseClip Breathe(this PoseClip clip, float depth) =>
        clip.Scale(Root, clip.Wave(-depth * .7f, around: 1), clip.Wave(depth, around: 1));

    /// <summary>Leaves the ground stretched and meets it squashed.</summary>
    private static PoseClip Hop(this PoseClip clip, float pixels, int beats = 1, float squash = .03f) => clip
        .Move(Root, 0, clip.Sample(beats, phase => pixels * Math.Abs(float.SinPi(phase))))
        .Scale(Root, clip.Wave(-squash, .2f, 1, beats), clip.Wave(squash, .2f, 1, beats));

    /// <param name="lag">The share of a wave by which it follows the body.</param>
    private static Curve Wave(this PoseClip clip, float amplitude, float lag = 0, float around = 0, int beats = 1) =>
        clip.Sample(beats, phase => around + amplitude * float.SinPi(2 * (phase - lag)));

    /// <summary>
    /// Phase runs from 0 to the number of beats, not to 1, while time covers the clip once. In a
    /// one-beat clip of .42 seconds the keys are .035 apart, and key 3 has phase .25.
    /// </summary>
    private static Curve Sample(this PoseClip clip, int beats, Func<float, float> atPhase) => Curve.Linear([.. Enumerable
        .Range(0, beats * KeysPerWave + 1)
        .Select(key => (clip.Duration * key / (beats * KeysPerWave), atPhase((float)key / KeysPerWave)))]);
}
