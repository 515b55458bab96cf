/*
 * Holds a wind-up and a strike pose for each way of attacking, and picks one pair for a figure.
 * Apart from Bite and Slam, the pairs start from two shared poses, Coil for the wind-up and Lunge
 * for the strike, and then adjust single limbs. Of goes by the figure's weapon trait first, and by
 * its body plan only when that trait is null. A weapon without a case ends in an AssetException
 * that names the drawing, so a new weapon needs both a Swing here and a case in Of.
 */
using static Driftward.Content.Limb;

namespace Driftward.Content;

/// <summary>The two key poses of a way of attacking. A raised arm turns its weapon back, to keep it off the face.</summary>
internal sealed record Swing(Stance WindUp, Stance Strike)
{
    /// <summary>
    /// Static fields are set in the order they are written, so Coil and Lunge must stay above the
    /// swings that are built from them. A change here reaches the wind-up of each swing that begins
    /// with Coil.
    /// </summary>
    private static readonly Stance Coil = Stance.Rest.Move(Root, 10).Squash(.06f).Turn(Body, -9).Turn(Head, -3)
        .Turn(LegFront, 2).Turn(LegBack, 12).Turn(Cape, -3).Turn(Tail, 10).Turn(WingFront, 16).Turn(WingBack, 14);

    /// <summary>
    /// The root goes to -26 against 10 in Coil, and body, tail and wings turn against their
    /// wind-up, so that the strike swings through rest to the other side.
    /// </summary>
    private static readonly Stance Lunge = Stance.Rest.Move(Root, -26).Squash(-.03f).Turn(Body, 13).Turn(Head, -4)
        .Turn(LegFront, -32).Turn(LegBack, 8).Turn(Cape, 7).Turn(Tail, -12).Turn(WingFront, -16).Turn(WingBack, -14).Turn(ArmBack, 24);

    private static readonly Swing Sword = new(
        Coil.Turn(ArmFront, -58).Turn(Weapon, 44).Turn(ArmBack, -14),
        Lunge.Turn(ArmFront, -8).Turn(Weapon, 62).Grow(Weapon, .1f, .1f));

    private static readonly Swing Twin = new(
        Coil.Turn(ArmFront, -55).Turn(Weapon, 20).Turn(ArmBack, 45).Turn(Offhand, -20),
        Lunge.Move(Root, -8).Turn(ArmFront, -16).Turn(Weapon, 50).Turn(ArmBack, -60).Turn(Offhand, 70));

    private static readonly Swing Spear = new(
        Coil.Turn(ArmFront, 34).Turn(Weapon, 38).Move(Weapon, 6),
        Lunge.Move(Root, -10).Turn(ArmFront, -26).Turn(Weapon, 84).Move(Weapon, -16, -6));

    /// <summary>
    /// The brackets matter: only the shared pose is scaled, so the root's 10 becomes 7, while the
    /// turns that follow count in full.
    /// </summary>
    private static readonly Swing Staff = new(
        (Coil * .7f).Squash(-.09f).Turn(ArmFront, -36).Turn(Weapon, 38).Turn(ArmBack, 22),
        (Lunge * .5f).Squash(.05f).Turn(ArmFront, -10).Turn(Weapon, 42));

    private static readonly Swing Shield = new(
        Coil.Squash(.05f).Move(Weapon, 14).Turn(ArmFront, 8).Turn(ArmBack, 30).Turn(Offhand, -40),
        Lunge.Move(Root, -16).Turn(ArmFront, -24).Turn(Weapon, 14).Move(Weapon, -8).Grow(Weapon, .14f, .14f).Turn(ArmBack, -36)
            .Turn(Offhand, 34));

    private static readonly Swing Bow = new(
        (Coil * .8f).Turn(ArmFront, -8).Turn(Weapon, 10).Grow(Weapon, .22f, -.1f).Turn(ArmBack, 48),
        (Lunge * .25f).Turn(ArmFront, -6).Move(Weapon, -5).Grow(Weapon, -.12f, .06f).Turn(ArmBack, 70));

    /// <summary>
    /// Growing the weapon by -.9 on both axes leaves almost nothing of it at the strike, so that it
    /// seems to have left the hand.
    /// </summary>
    private static readonly Swing Throw = new(
        (Coil * 1.3f).Turn(ArmFront, -58).Turn(Weapon, 30).Turn(ArmBack, -16),
        (Lunge * .7f).Turn(ArmFront, 18).Turn(Weapon, 50).Grow(Weapon, -.9f, -.9f));

    private static readonly Swing Horn = new(
        Coil.Squash(-.12f).Turn(ArmFront, -34).Turn(Weapon, 30).Grow(Head, .06f, .03f),
        (Lunge * .4f).Squash(.07f).Turn(ArmFront, -38).Turn(Weapon, 58).Grow(Weapon, .28f, .28f));

    private static readonly Swing Fist = new(
        Coil.Turn(ArmFront, -48).Turn(ArmBack, 20),
        Lunge.Squash(.06f).Turn(ArmFront, 14).Grow(ArmFront, .15f, .15f));

    private static readonly Swing Breath = new(
        Coil.Turn(Head, -14).Grow(Head, .1f, .1f).Turn(ArmFront, -20).Turn(ArmBack, 20),
        (Lunge * .5f).Turn(Head, 8).Move(Head, -8).Grow(Head, .08f, -.05f).Turn(ArmFront, 16));

    private static readonly Swing Sting = new(
        Coil.Turn(Tail, -30).Turn(ClawFront, -18).Turn(ClawBack, -14).Turn(Antennae, -14),
        (Lunge * .6f).Turn(Tail, 36).Turn(ClawFront, 12).Turn(ClawBack, 10).Turn(Antennae, 18));

    /// <summary>
    /// Serves quadrupeds, fliers, crawlers and rooted bodies alike, which is why it poses heads,
    /// claws and several kinds of legs at once. Retuning a limb for one plan can change the others.
    /// </summary>
    private static readonly Swing Bite = new(
        Stance.Rest.Move(Root, 16).Squash(.08f).Turn(Body, -8).Turn(Head, -13).Turn(HeadNear, -16).Turn(HeadFar, -10).Turn(Tail, 14)
            .Turn(Fore, -24).Turn(ForeFar, -16).Turn(ClawFront, -40).Turn(ClawBack, -24).Turn(LegsNear, 5).Turn(LegsFar, 5),
        Stance.Rest.Move(Root, -42, 4).Grow(Root, .09f, -.03f).Turn(Body, 6).Turn(Head, 9).Grow(Head, .1f, .1f).Turn(HeadNear, 12)
            .Turn(Tail, -12).Turn(Fore, -14).Turn(Hind, 28).Turn(HindFar, 22)
            .Turn(ClawFront, 24).Turn(ClawBack, 14).Turn(LegsNear, -6).Turn(LegsFar, -6));

    /// <summary>
    /// The squash changes sign, .24 to -.16, so that a blob gathers itself before it leaps; it is
    /// used only when no weapon is declared.
    /// </summary>
    private static readonly Swing Slam = new(
        Stance.Rest.Move(Root, 14).Squash(.24f).Turn(Top, 14).Move(Face, 4, -3),
        Stance.Rest.Move(Root, -44, 18).Squash(-.16f).Turn(Body, 16).Turn(Top, -26).Move(Face, -8, 3));

    /// <summary>By the weapon that the figure's file declares, or else by its body.</summary>
    public static Swing Of(Figure figure) => figure.Trait("weapon") switch
    {
        "sword" => Sword,
        "twin" => Twin,
        "spear" => Spear,
        "staff" => Staff,
        "shield" => Shield,
        "bow" => Bow,
        "throw" => Throw,
        "horn" => Horn,
        "breath" => Breath,
        "sting" => Sting,
        "fist" => Fist,
        null => BodyPlans.Of(figure) switch
        {
            BodyPlan.Biped => Fist,
            BodyPlan.Blob => Slam,
            BodyPlan.Quadruped or BodyPlan.Flier or BodyPlan.Crawler or BodyPlan.Rooted => Bite,
        },
        var weapon => throw new AssetException($"art/{figure.Name}.svg", $"the weapon '{weapon}' has no swing"),
    };
}
