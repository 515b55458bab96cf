/*
 * Poses the rigged scarecrow, snow man and fire spirit with static clip arrays that Summons passes
 * to EffectArt.Rig. Each array is built once and shared by all figures of its kind. Two figures
 * share Sprout for their spawn clip, and Swing supplies the keys of the idle movements.
 */
using static Driftward.Platform.Curve;
using static Driftward.Platform.PoseClip;

namespace Driftward.Content;

/// <summary>How the summoned figures move. Each has a body, a head and two arms or wings.</summary>
internal static class SummonClips
{
    /// <summary>
    /// Summons gives these same names to the views, so a clip and whatever plays it agree as long
    /// as both take the name from here.
    /// </summary>
    public const string Spawn = "spawn", Idle = "idle", Attack = "attack", Damaged = "damaged", Death = "death";

    private const string Head = "head", Front = "arm-front", Back = "arm-back";

    public static readonly PoseClip[] ScareCrow =
    [
        Sprout(),
        new PoseClip(Idle, .9f).Turn(Root, Swing(.9f, 5)).Turn(Head, Swing(.9f, -9)).Turn(Front, Swing(.9f, 14)).Turn(Back, Swing(.9f, 14)),
        new PoseClip(Damaged, .35f).Turn(Root, Smooth((0, 0), (.07f, -16), (.18f, 10), (.35f, 0)))
            .Turn(Head, Smooth((0, 0), (.12f, -22), (.35f, 0))),
        new PoseClip(Death, .5f)
            .Turn(Root, Smooth((0, 0), (.1f, 8), (.2f, -8), (.3f, 8), (.4f, -8), (.5f, 0)))
            .Scale(Root, Smooth((0, 1), (.5f, 1.35f)), Smooth((0, 1), (.5f, .8f)))
            .Move(Head, 0, Smooth((.2f, 0), (.5f, 40))),
    ];

    /// <summary>
    /// The snowball in the hand vanishes between .27 and .28, just as the clip emits OnAttackEvent
    /// at .28, and is back by .5. Move the release and both have to move together.
    /// </summary>
    public static readonly PoseClip[] SnowMan =
    [
        Sprout(),
        new PoseClip(Idle, 1.2f).Scale(Root, Swing(1.2f, .025f, 1), Swing(1.2f, -.025f, 1)).Turn(Head, Swing(1.2f, 4))
            .Turn(Back, Swing(1.2f, 10)),
        new PoseClip(Attack, .5f)
            .Turn(Root, Smooth((0, 0), (.2f, -10), (.3f, 12), (.5f, 0)))
            .Turn(Front, Smooth((0, 0), (.2f, -75), (.3f, 35), (.5f, 0)))
            .Fade("snowball", Linear((.27f, 1), (.28f, 0), (.42f, 0), (.5f, 1)))
            .Emit(.28f, DataBase_Manager.Battle.OnAttackEvent),
        new PoseClip(Death, .4f).Scale(Root, Smooth((0, 1), (.4f, 1.4f)), Smooth((0, 1), (.4f, .3f))).Turn(Head, Smooth((0, 0), (.4f, 30))),
    ];

    public static readonly PoseClip[] FireSpirit =
    [
        new PoseClip(Spawn, .25f).Scale(Root, Smooth((0, 0), (.25f, 1)), Smooth((0, 0), (.17f, 1.3f), (.25f, 1))),
        new PoseClip(Idle, .5f).Turn(Front, Swing(.5f, 20)).Turn(Back, Swing(.5f, -20))
            .Scale(Head, Swing(.5f, .06f, 1), Swing(.5f, -.08f, 1)),
        new PoseClip(Attack, .5f)
            .Scale(Root, Smooth((0, 1), (.15f, 1.15f), (.3f, 1.1f), (.5f, 1)), Smooth((0, 1), (.15f, .85f), (.3f, 1.25f), (.5f, 1)))
            .Turn(Front, Smooth((0, 0), (.15f, 25), (.3f, -35), (.5f, 0)))
            .Turn(Back, Smooth((0, 0), (.15f, -25), (.3f, 35), (.5f, 0))),
        new PoseClip(Death, .3f).Scale(Root, Smooth((0, 1), (.1f, 1.25f), (.3f, .2f)), Smooth((0, 1), (.1f, .85f), (.3f, 1.4f))),
    ];

    /// <summary>
    /// Height overshoots first and width follows: at .2 s the figure is 1.25 high and .85 wide, at
    /// .3 s it is .9 high and 1.12 wide.
    /// </summary>
    private static PoseClip Sprout() => new PoseClip(Spawn, .4f)
        .Scale(Root, Smooth((0, .4f), (.2f, .85f), (.3f, 1.12f), (.4f, 1)), Smooth((0, 0), (.2f, 1.25f), (.3f, .9f), (.4f, 1)));

    /// <summary>
    /// Starts and ends on the same value, so an idle clip of the same length repeats without a
    /// jump. Swing(.9f, 14) gives -14 at 0, 14 at .45 and -14 at .9; scales pass 1 as the middle.
    /// </summary>
    private static Curve Swing(float seconds, float by, float around = 0) =>
        Smooth((0, around - by), (seconds / 2, around + by), (seconds, around - by));
}
