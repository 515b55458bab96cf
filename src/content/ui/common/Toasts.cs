/*
 * Builds the strip at the top of the canvas where messages appear, and the template for a single
 * message. The template stretches over its parent, so the strip's box decides its size. Its show
 * and hide clips report their ends to the toast's script.
 */
namespace Driftward.Content;

/// <summary>The place where short messages appear, and their look. They cover a screen's title and never what is tapped or watched.</summary>
public static class Toasts
{
    private const float Height = 132;

    public static UI_Toast_Manager Build(Node canvas) =>
        canvas.Add(new UI_Toast_Manager { elemGroupTrf = Kit.Box(canvas, "messages", 960, Height).Top(12) });

    public static Node Template()
    {
        var root = new Node("Toast").Stretched();
        var plate = Kit.DarkPanel(root, 0, 0).Stretched();
        Kit.Icon(plate, "icons/symbols/bell", 72).Left(28, 2);
        // The plate is also moved back to 0 here, because hiding leaves it 60 higher and a pooled
        // toast is shown again.
        var show = new Clip("Show", .22f).Scale(plate, Curve.Smooth((0, .8f), (.12f, 1.04f), (.22f, 1)))
            .Move(plate, 0, 0).Fade(plate, Curve.Linear((0, 0), (.1f, 1)));
        var hide = new Clip("Hide", .25f).Move(plate, 0, Curve.Smooth((0, 0), (.25f, 60))).Fade(plate, Curve.Linear((0, 1), (.25f, 0)));
        var toast = root.Add(new UI_Toast_Script
        {
            animator = root.Add(new TwoStateAnimator { ShowClip = show, HideClip = hide, InRealTime = true }),
            contentTmp = Kit.Text(plate, 38, 0).Stretched(116, 16, 48, 22),
        });
        // Attached last, since the callbacks belong to the script, which itself needs the animator
        // with both clips.
        show.OnEnd(toast.CallAni_ShowDone_Func);
        hide.OnEnd(toast.CallAni_HideDone_Func);
        return root;
    }
}
