/*
 * Builds the two layers through which the tutorial speaks and points, and the manager that runs
 * them. Both start hidden and hand their taps to their scripts. Speech draws a figure with a text
 * box and two clips, one for an entrance and one for a speaker who goes on. Spotlight darkens all
 * but one frame, which the focusing script receives, and Highlight fits the hole, the ring and the
 * hand to that frame after each update.
 */
namespace Driftward.Content;

/// <summary>The tutorial's speech box and spotlight. While a group runs they take every tap.</summary>
public static class TutorialOverlay
{
    /// <summary>Enough to reach the view's edges from anywhere in it.</summary>
    private const float Far = 2000;

    public static UI_TutorialSystem_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "Tutorial");
        // Catches the taps that fall beside the buttons, so that they do not reach the screens
        // below while a group runs.
        group.Add(new PointerTarget());
        // The spotlight is built before the speech, so the speech lies over it. The groups are
        // built here too, which needs the game data.
        return root.Add(new UI_TutorialSystem_Manager
        {
            groupObj = group, focusingClass = Spotlight(group), dialogueClass = Speech(group), tutorialData = TutorialGroups.Build(),
        });
    }

    private static UI_Tutorial_Dialogue_Script Speech(Node parent)
    {
        var group = Kit.Layer(parent, "Dialogue").Hidden();
        // The whole layer is the button, so a tap anywhere goes on. The rest time covers a quick
        // double click, which would otherwise skip a line.
        var tap = group.Add(new Button { RestTime = Pointer.QuickDoubleClickTime });
        Kit.Wash(group, Palette.Dim).Gradient = Gradient.Vertical(Color.White.WithAlpha(.15f), Color.White);
        var speaker = Figures.Show(group, 600).Bottom(372, -270);
        // Mirrors the figure, so that it faces the other way.
        speaker.ScaleX = -1;
        var box = Kit.Panel(group, 1016, 400).Bottom(32);
        var plate = Kit.Image(box, "ui/button-blue", 340, 96).TopRight(72, -44).Node;
        Kit.Icon(box, "icons/symbols/arrow-down", 56).BottomRight(72, 64).Bobbing(10, .8f);

        var anim = group.Add(new ClipPlayer { InRealTime = true });
        // The script sits on the parent and not on the group, so it is not hidden with it. In the
        // start clip the figure slides in from 500 to the left, overshoots by 20 and settles at .3
        // seconds while the box swells. In the repeat clip it only hops by 24.
        var dialogue = parent.Add(new UI_Tutorial_Dialogue_Script
        {
            groupObj = group, mainAnim = anim, speakerSG = speaker,
            speakerNameTmp = Kit.Text(plate, 46, 0).Stretched(24, 6, 24, 18),
            dialogueTmp = Kit.InkText(box, 46, 0).AlignedLeft().Stretched(72, 64, 128, 72).Named("Line"),
            startAniClip = anim.Add(new Clip("Start", .3f)
                .Nudge(speaker.Node, Curve.Smooth((0, -500), (.2f, 20), (.3f, 0)), 0)
                .Scale(box, Curve.Smooth((0, .8f), (.16f, 1.03f), (.3f, 1)))),
            repeatAniClip = anim.Add(new Clip("Repeat", .2f)
                .Nudge(speaker.Node, 0, Curve.Smooth((0, 0), (.1f, 24), (.2f, 0)))
                .Scale(box, Curve.Smooth((0, .97f), (.2f, 1)))),
        });
        tap.Clicked += dialogue.CallBtn_Func;
        return dialogue;
    }

    private static UI_Tutorial_Focusing_Script Spotlight(Node parent)
    {
        var group = Kit.Layer(parent, "Spotlight").Hidden();
        // The script gets this frame to lay over its target. The hole is a child of its own
        // because it may be smaller than the frame at the edge of the view.
        var frame = group.AddChild("Focus");
        var hole = Kit.Box(frame, "hole");
        var shade = Palette.Dim.WithAlpha(.6f);
        // The upper and lower bands reach 2000 past the hole on both sides, and the wings fill
        // only its height, so no shades overlap and darken twice.
        Kit.Wash(hole, shade).TopBand(Far, -Far, -Far);
        Kit.Wash(hole, shade).BottomBand(Far, -Far, -Far);
        foreach (int side in (int[])[0, 1])
        {
            // Side 0 is anchored to the hole's left edge with its pivot at 1, so it grows to the
            // left. Side 1 has its pivot at 0 and grows to the right.
            var wing = Kit.Wash(hole, shade).Node;
            (wing.AnchorMin, wing.AnchorMax) = (new Vector2(side, 0), new Vector2(side, 1));
            (wing.Pivot, wing.SizeDelta) = (new Vector2(1 - side, .5f), new Vector2(Far, 0));
        }
        var highlight = frame.Add(new Highlight(
            hole, Kit.Back(hole, "ui/rounded-outline").Tinted(Palette.Yellow).Node.Named("Ring"),
            Kit.Icon(frame, "icons/symbols/hand", Highlight.HandSize).Node.Named("Hand")));

        var anim = group.Add(new ClipPlayer { InRealTime = true });
        // Goes from 0 to 1 and back in .8 seconds. The clip only stores the value, and LateUpdate
        // turns it into the size of the ring and the place of the hand.
        var swell = Curve.Smooth((0, 0), (.4f, 1), (.8f, 0));
        anim.Add(new Clip("Pulse", .8f) { Loop = true }.Drive(time => highlight.Swell = swell.At(time)));
        var focusing = parent.Add(new UI_Tutorial_Focusing_Script { groupObj = group, focusRtrf = frame, focusAnim = anim });
        // The button covers the frame, so a tap on the lit element comes to the focusing script.
        frame.Add(new Button()).Clicked += focusing.CallBtn_Func;
        return focusing;
    }

    /// <summary>
    /// Puts a ring around the element that its node covers, and a hand that points at it. Both stay within the view, wherever that is.
    /// </summary>
    private sealed class Highlight(Node hole, Node ring, Node hand) : Component, ILateUpdated
    {
        public const float HandSize = 150;

        /// <summary>
        /// Gap is the space from the element to the hole and again from the hole to the ring. Pulse
        /// is how far the ring grows, and Beat how far the hand swings.
        /// </summary>
        private const float Gap = 12, Pulse = 10, Beat = 24;

        /// <summary>From the middle of the picture up to the finger's tip.</summary>
        private const float Reach = 66;

        /// <summary>From 0 to 1 and back.</summary>
        public float Swell { get; set; }

        /// <summary>
        /// Works late in the frame, so that it follows a target or a frame that has moved in the
        /// same update.
        /// </summary>
        public void LateUpdate()
        {
            // The view is narrowed by 12 + 10 = 22 on each side, the most the ring reaches beyond
            // the hole, so even a full swell stays visible.
            var view = Rect.Around(Canvas.Bounds.Center, Canvas.Size - new Vector2(2 * (Gap + Pulse)));
            var lit = Rect.Around(Node.WorldRect.Center, Node.WorldRect.Size + new Vector2(2 * Gap)).Intersect(view);
            (hole.Size, hole.Position) = (lit.Size, lit.Center);
            ring.SizeDelta = new Vector2(2 * (Gap + Pulse * Swell));

            // From below, or from above where there is no room below.
            bool isBelow = lit.Center.Y > Reach + HandSize / 2 + Beat;
            // Below, the hand needs 66 + 75 + 24 = 165 under the element's middle: the reach, half
            // its own size and the swing. With less room it goes above, its tip 24 under the
            // hole's upper edge, and is turned upside down.
            float side = isBelow ? -1 : 1, tip = isBelow ? lit.Center.Y : lit.Max.Y - 2 * Gap;
            hand.LocalScale = new Vector2(1, -side);
            // The hand keeps to the hole's right edge, but its middle stops 99 short of the canvas
            // edge. The swing adds at most 14.4, which leaves 9.6 beside its half width of 75.
            hand.Position = new Vector2(
                Math.Min(lit.Max.X - Gap, Canvas.Size.X - HandSize / 2 - Beat) + .6f * Beat * Swell, tip + side * (Reach + Beat * Swell));
        }
    }
}
