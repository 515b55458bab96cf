/*
 * Assembles the clips that Figures stores for each figure. Idle and move come from Gaits; attacks,
 * flinches and deaths are key poses joined by Stance.Clip. Heroes get the monster set plus a
 * collect clip and three skill clips, with hit counts from SkillHits. Stances are immutable, so
 * the shared poses below can be scaled and extended without changing for other clips.
 */
using static Driftward.Content.Limb;

namespace Driftward.Content;

/// <summary>Gives a figure the clips that suit its body and weapon.</summary>
internal static class RigClips
{
    /// <summary>From the wound-up pose to the hit.</summary>
    private const float StrikeSeconds = .08f;

    /// <summary>
    /// Pushed backwards, as forward is negative X. Both the flinch and the deaths start from it.
    /// </summary>
    private static readonly Stance Struck = Stance.Rest.Move(Root, 14).Squash(.11f).Turn(Body, -11).Turn(Head, -9).Move(Face, 8, -4)
        .Turn(ArmFront, -22).Turn(Weapon, 30).Turn(ArmBack, 26).Turn(LegFront, -12).Turn(Cape, -5).Turn(Tail, 16).Turn(Top, 24)
        .Turn(WingFront, 20).Turn(WingBack, 20).Turn(ClawFront, -24).Turn(Antennae, 20);

    /// <summary>
    /// Serves as anticipation for the first active skill, as wind-up for an invocation and as the
    /// base of the collecting stoop.
    /// </summary>
    private static readonly Stance Crouch = Stance.Rest.Squash(.15f).Turn(Body, 4).Turn(Head, 6).Turn(ArmFront, 14).Turn(ArmBack, -14);

    private static readonly Stance Invoke = Stance.Rest.Move(Root, 0, 24).Squash(-.09f).Turn(Body, -5).Turn(Head, -7)
        .Turn(ArmFront, -48).Turn(Weapon, 56).Grow(Weapon, .15f, .15f).Turn(ArmBack, 62).Turn(Offhand, -50)
        .Turn(LegFront, -14).Turn(LegBack, 20).Turn(Cape, 8);

    public static PoseClip[] ForMonster(Figure figure)
    {
        var plan = BodyPlans.Of(figure);
        var attack = Blows(ClipNames.Attack, Swing.Of(figure), hits: 1, firstHit: .3f, gap: 0);
        // Flap comes after Blows because it counts its beats from the finished clip's duration.
        if (plan == BodyPlan.Flier)
            attack.Flap();
        return [Gaits.Idle(plan, BreathSeconds(figure)), Gaits.Move(plan), attack, Flinch(), Death(plan)];
    }

    public static PoseClip[] ForHero(Figure figure, SkillHits hits)
    {
        var swing = Swing.Of(figure);
        // Scaling comes first, so the lift of 46 pixels and the stretch are added in full to the
        // exaggerated wind-up.
        var leap = new Swing((swing.WindUp * 1.15f).Move(Root, 0, 46).Squash(-.07f), (swing.Strike * 1.1f).Squash(.06f));
        var second = hits.StrikesInBoth ? leap : new Swing(Crouch, Invoke);
        // Here the lowered crouch stands in the place of the strike, so the hit event falls at the
        // bottom of the stoop.
        var stoop = new Swing(swing.WindUp * .5f, Crouch.Turn(Body, 16).Turn(Weapon, 40).Turn(LegFront, -20).Turn(LegBack, -14));
        return
        [
            .. ForMonster(figure),
            Blows(ClipNames.Collect, stoop, hits: 1, firstHit: .3f, gap: 0),
            Blows(Hero_View_Script.activeSkillAniName_1, leap, hits.Active1, firstHit: .5f, gap: .28f, Crouch),
            Blows(Hero_View_Script.activeSkillAniName_2, second, hits.Active2, firstHit: .42f, gap: .3f),
            Blows(Hero_View_Script.passiveSkillAniName_1, swing, hits.Passive, firstHit: .26f, gap: .17f),
        ];
    }

    /// <summary>Differs a little between figures, so that a party does not breathe in step.</summary>
    private static float BreathSeconds(Figure figure) => 1.4f + figure.Name.Sum(letter => letter) % 7 * .07f;

    /// <summary>Winds up, strikes as often as asked with a hit event on each blow, follows through and settles.</summary>
    /// <param name="anticipation">A pose passed through on the way to the wind-up.</param>
    private static PoseClip Blows(string name, Swing swing, int hits, float firstHit, float gap, Stance? anticipation = null)
    {
        // Needs at least one hit, since the keys below count from the last. Three hits from .42
        // with a gap of .3 fall at .42, .72 and 1.02, and the clip ends at 1.35.
        var hitTimes = Enumerable.Range(0, hits).Select(hit => firstHit + hit * gap).ToArray();
        List<(float, Stance)> keys = [(0, Stance.Rest), (firstHit * .3f, anticipation ?? swing.WindUp * .7f)];
        // Each blow needs its wound-up key .08 seconds earlier, so a gap between several hits must
        // be longer than that to keep the keys in order. Later blows draw back only 70 percent.
        // The exact comparison holds because the first time is firstHit plus zero.
        foreach (var time in hitTimes)
            keys.AddRange((time - StrikeSeconds, time == firstHit ? swing.WindUp : swing.WindUp * .7f), (time, swing.Strike));
        // Overshoots the strike, swings slightly past rest and settles. The last key also sets the
        // clip's duration.
        keys.AddRange(
            (hitTimes[^1] + .09f, swing.Strike * 1.08f), (hitTimes[^1] + .26f, swing.Strike * -.06f), (hitTimes[^1] + .33f, Stance.Rest));

        var clip = Stance.Clip(name, [.. keys]);
        foreach (var time in hitTimes)
            clip.Emit(time, DataBase_Manager.Battle.OnAttackEvent);
        return clip;
    }

    /// <summary>
    /// Starts already at 60 percent of the pose, so the reaction shows from the first frame.
    /// </summary>
    private static PoseClip Flinch() =>
        Stance.Clip(ClipNames.Damaged, (0, Struck * .6f), (.08f, Struck), (.2f, Struck * -.3f), (.3f, Stance.Rest));

    /// <summary>
    /// A blob flattens to 1.4 of its width and .38 of its height, low walkers collapse with legs
    /// splayed, and the others topple by 84 degrees.
    /// </summary>
    private static PoseClip Death(BodyPlan plan)
    {
        var (thrown, fallen) = plan switch
        {
            BodyPlan.Blob => (Stance.Rest.Move(Root, 10, 30).Squash(-.25f), Stance.Rest.Move(Root, 16).Grow(Root, .4f, -.62f)),
            BodyPlan.Quadruped or BodyPlan.Crawler => (
                Struck.Move(Root, 10, 40).Squash(-.22f).Turn(Root, -16),
                Stance.Rest.Move(Root, 34, -10).Grow(Root, .12f, -.36f).Turn(Head, 16).Turn(Tail, -24).Turn(ClawFront, 30)
                    .Turn(Fore, -70).Turn(ForeFar, -60).Turn(Hind, 70).Turn(HindFar, 60)),
            BodyPlan.Biped or BodyPlan.Flier or BodyPlan.Rooted => (
                Struck.Move(Root, -20, 44).Squash(-.2f).Turn(Root, -30),
                Stance.Rest.Move(Root, -56, 46).Turn(Root, -84).Turn(Head, 8).Turn(ArmFront, 30).Turn(Weapon, 60).Turn(LegFront, -26)),
        };
        // The body lands at .36, bounces 9 pixels and lies still from .56 to .66. Vanished then
        // takes 1 from a resting opacity of 1, so it fades out completely by .9.
        return Stance.Clip(
            ClipNames.Death,
            (0, Struck), (.16f, thrown), (.36f, fallen), (.46f, fallen.Move(Root, 3, 9)), (.56f, fallen), (.66f, fallen),
            (.9f, fallen.Vanished()));
    }
}
