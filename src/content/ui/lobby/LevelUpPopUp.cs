/*
 * Builds the level-up pop-up and the clip that opens it. Over .7 seconds the crest shrinks into
 * place, then the title, the diamonds' spot and the advert button fade in around it. Two events in
 * the clip call the manager, as do clicks on the button and outside.
 */
namespace Driftward.Content;

/// <summary>The player's new level lands on its shield between laurels, over the diamonds that it pays.</summary>
public static class LevelUpPopUp
{
    /// <summary>
    /// The second at which the crest is smallest, .92, before it settles at 1. The rest starts to
    /// appear then.
    /// </summary>
    private const float Landing = .35f;

    public static UI_UserLvUp_Manager Build(Node parent, Node wall)
    {
        var (root, group) = Kit.Frame(parent, "LevelUp");
        var outside = Kit.Outside(group);
        var crest = Kit.Box(group, "crest").At(0, 400);
        Kit.Rays(crest, 1300, Palette.Gold.WithAlpha(.8f));
        Kit.Icon(crest, "icons/symbols/laurel", 600).At(0, -10);
        var level = Kit.Text(Kit.Image(crest, "ui/level-badge", 308, 364).Node, 150, 240).At(0, 16);
        var rest = Kit.Layer(group, "reward");
        var title = Kit.Ribbon(rest, Tone.Red, 820, 790);
        var spot = Kit.Box(rest, "diamonds").At(0, -170);
        Kit.Sparkles(spot, 520, 400);
        var bonus = Kit.Button(rest, "WatchAd", Tone.Green, 600, 144, "icons/symbols/ad").At(0, -480).Shining();
        var rate = Kit.Text(Kit.Icon(bonus.Face, "ui/burst", 132).TopRight(-56, -64).Turned(-12).Node, 48, 110).Tinted(Palette.Gold);
        // Placed where the crest is but outside it, so the crest's scaling from 2.4 does not reach
        // the burst.
        var confetti = Kit.Confetti(Kit.Box(group, "burst").At(0, 400));
        // Showing the group must not set it off, as the particle event comes only at Landing.
        confetti.PlayOnShow = false;

        var popUp = root.Add(new UI_UserLvUp_Manager
        {
            mainAnim = root.Add(new ClipPlayer { InRealTime = true }), ps = confetti, wallObj = wall, groupObj = group,
            itemElemGroupTrf = spot,
            lvTmp = level, titleTmp = title, bonusTmp = bonus.Label, bonusValueTmp = rate, closeDescTmp = Kit.Hint(rest).At(0, -660),
        });
        // Added after the initialiser because its events are methods of popUp.
        popUp.mainAnim.Add(new Clip("Open", .7f)
            .Fade(group, Curve.Linear((0, 0), (.15f, 1)))
            .Scale(crest, Curve.Smooth((0, 2.4f), (Landing, .92f), (.5f, 1)))
            .Fade(rest, Curve.Linear((Landing, 0), (.55f, 1)))
            .Move(rest, 0, Curve.Smooth((Landing, -60), (.7f, 0)))
            .Event(0, popUp.CallAni_Show_Func)
            .Event(Landing, popUp.CallAni_ParticleOn_Func));
        outside.Clicked += popUp.CallBtn_Close_Func;
        bonus.Clicked += popUp.CallBtn_ShowAD_Func;
        return popUp;
    }
}
