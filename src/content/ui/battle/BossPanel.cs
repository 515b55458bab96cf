/*
 * Builds what a chapter boss's fight shows and hands it to one UI_ChapBossStage_Manager. The bars,
 * the countdown and the warning are siblings in the frame's group, and the warning is made last so
 * that it covers the others. The warning plays its own clip whenever it is shown, whereas the
 * countdown's player waits to be started.
 */
namespace Driftward.Content;

/// <summary>The chapter boss's warning, its health with the time limit, and the last countdown.</summary>
public static class BossPanel
{
    public static UI_ChapBossStage_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "BossPanel");
        var bars = Kit.Box(group, "BossHealth", 900, 160).Top(216);
        // Moves the panel 24 to the right of the bars at the same width, and lets it stand out 10
        // above and 8 below.
        Kit.DarkPanel(bars, 0, 0).Stretched(24, -10, -24, -8);
        // Being 840 wide in a box of 900, the gauge starts at 60. The boss's burst, made later,
        // reaches from -24 to 112 and so covers its left end.
        var health = Kit.Gauge(bars, Palette.Red, 840, 60).TopRight(0, 48);
        var time = Kit.Gauge(bars, Palette.Yellow, 520, 36).Top(112, 30);
        Kit.Icon(time.Node, "icons/symbols/clock", 56).Left(-28);
        Kit.Icon(Kit.Icon(bars, "ui/burst", 136).TopLeft(-24, 8).Node, "icons/symbols/boss", 88);

        var countdown = Kit.Text(group, 220, 480).At(0, -440).Tinted(Palette.Red).Named("Countdown");
        var beat = countdown.Node.Add(new ClipPlayer());
        // The number slams down from 1.8 times its size and is clear again at .8 s, so a beat
        // started each second leaves .2 s of nothing between two numbers.
        beat.Add(new Clip("Beat", .8f)
            .Scale(countdown.Node, Curve.Smooth((0, 1.8f), (.15f, 1), (.8f, .9f)))
            .Fade(countdown.Node, Curve.Linear((0, 0), (.1f, 1), (.5f, 1), (.8f, 0))));

        var (warning, portrait) = Warning(group);
        return root.Add(new UI_ChapBossStage_Manager
        {
            groupObj = group, hpGroupObj = bars, nameTxt = Kit.Text(bars, 40, 720, 52).Top(0, 30),
            hpImg = health.Fill, hpTMP = health.Label, timerImg = time.Fill, timerTMP = time.Label,
            centerTimerAni = beat, centerTimerTmp = countdown, warningGroupObj = warning, portraitImg = portrait,
        });
    }

    private static (Node Group, Image Portrait) Warning(Node parent)
    {
        // Also the last key of the slide and the fade below, so it must stay above 1.3, where the
        // fade begins.
        const float Seconds = 1.5f;
        var group = Kit.Layer(parent, "BossWarning");
        var alarm = Kit.Wash(group, Palette.Red.WithAlpha(.3f)).Node;
        var band = Kit.Box(group, "band", 1200, 440).At(0, 160).Turned(5);
        Kit.Wash(band, Color.White).Gradient = Gradient.Horizontal(Palette.Ink, Color.Hex(0xA8233F));
        Tape(band).Top(-32);
        Tape(band).Bottom(-32);

        // A child of the group and not of the band, so the portrait stays upright while the words
        // tilt and unfold with the band.
        var stand = Kit.Box(group, "stand").At(270, 200);
        Kit.Rays(stand, 620, Palette.Gold.WithAlpha(.5f));
        var portrait = Kit.Icon(stand, null, 0);
        var words = Kit.Box(band, "words").At(-250, 0);
        Kit.Icon(words, "icons/symbols/warning", 136).At(0, 92);
        Kit.Text(words, 128, 500).At(0, -68).Tinted(Palette.Yellow).Saying(GameDataKeys.Localize_UIBossWarning);

        // The red wash peaks three times, at .25, .75 and 1.25 s. The portrait rushes in from 700
        // to 10 and then creeps on to -20, so it never quite stands still. The clip ends with the
        // group transparent but doesn't hide it.
        group.Add(new ClipPlayer { PlayOnShow = true }).Add(new Clip("Warn", Seconds)
            .Fade(alarm, Curve.Smooth((0, 0), (.25f, 1), (.5f, .2f), (.75f, 1), (1, .2f), (1.25f, 1)))
            .Scale(band, 1, Curve.Smooth((0, 0), (.15f, 1)))
            .Nudge(stand, Curve.Smooth((0, 700), (.25f, 10), (Seconds, -20)), 0)
            .Fade(group, Curve.Linear((1.3f, 1), (Seconds, 0))));
        return (group, portrait);
    }

    private static Image Tape(Node band)
    {
        var tape = Kit.Image(band, "battle/hazard-tape", band.Size.X, 64);
        tape.Fit = Image.Fitting.Tile;
        // Each loop shifts the pattern by exactly one tile, so the jump back to 0 can't be seen:
        // at .25 s of .5 it is half a tile along.
        return tape.Looping(
            .5f, (clip, _) => clip.Drive(time => tape.TileOffset = new Vector2(tape.Sprite!.Size.X * time / clip.Duration, 0)));
    }
}
