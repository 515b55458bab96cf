/*
 * Builds the loading screen: a blocking group, hidden at first, with a wave that two clips raise
 * and lower. The manager holds both clips and their player, and is told through callbacks when
 * either has ended.
 */
namespace Driftward.Content;

/// <summary>A wave that rises over the screen, with a little ship and a tip on it.</summary>
public static class LoadingCurtain
{
    /// <summary>
    /// Both clips share Sunk, so opening starts at the height where closing stops. It must be low
    /// enough to take the whole wave out of view.
    /// </summary>
    private const float Sunk = -2100, Seconds = .45f;

    public static UI_Loading_Manager Build(Node canvas)
    {
        var group = Kit.Blocker(canvas, "Loading").Hidden();
        var wave = Kit.Layer(group, "wave");
        Kit.Image(wave, "ui/wave-crest", 1440, 160).Top(-156)
            .Looping(1.2f, (clip, crest) => clip.Nudge(crest, Curve.Linear((0, -180), (1.2f, 180)), 0));
        Kit.Backdrop(wave, Color.Hex(0x35B6E0), Color.Hex(0x2456A8));
        Kit.Icon(wave, "ui/glow", 760).At(0, 180).Tinted(Color.White.WithAlpha(.35f));
        Kit.Icon(wave, "map/ship-marker", 360).At(0, 180)
            .Looping(1.6f, (clip, ship) => clip.Rotate(ship, Curve.Smooth((0, -5), (.8f, 5), (1.6f, -5))));

        var open = new Clip("Open", Seconds).Move(wave, 0, Curve.Smooth((0, Sunk), (Seconds, 0)));
        // The wave stays up for the first .25 seconds, then sinks until .7.
        var close = new Clip("Close", Seconds + .25f).Move(wave, 0, Curve.Smooth((.25f, 0), (Seconds + .25f, Sunk)));
        var curtain = canvas.Add(new UI_Loading_Manager
        {
            dontDestroyObj = canvas, groupObj = group, transitionAnim = canvas.Add(new ClipPlayer { InRealTime = true }),
            openClip = open, closeClip = close, loadingTmp = Kit.Text(wave, 48, 880, 260).Aligned(.5f, 1).At(0, -200),
        });
        // The callbacks are methods of the manager, so they can be attached only after it exists.
        curtain.transitionAnim.Add(open).OnEnd(curtain.CallAni_OpenDone_Func);
        curtain.transitionAnim.Add(close).OnEnd(curtain.CallAni_CloseDone_Func);
        return curtain;
    }
}
