namespace Driftward.Content;

/// <summary>The tutorial's speech box and spotlight. While a group runs they take every tap.</summary>
public static class TutorialOverlay
{
    /// <summary>Enough to reach the view's edges from anywhere in it.</summary>
    private const float Far = 2000;

    public static UI_TutorialSystem_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "Tutorial");
        group.Add(new PointerTarget());
        return root.Add(new UI_TutorialSystem_Manager
        {
            groupObj = group, focusingClass = Spotlight(group), dialogueClass = Speech(group), tutorialData = TutorialGroups.Build(),
        });
    }

    private static UI_Tutorial_Dialogue_Script Speech(Node parent)
    {
        var group = Kit.Layer(parent, "Dialogue").Hidden();
        var tap = group.Add(new Button());
        Kit.Wash(group, Palette.Dim).Gradient = Gradient.Vertical(Color.White.WithAlpha(.15f), Color.White);
        var speaker = Figures.Show(group, 600).Bottom(372, -270);
        speaker.ScaleX = -1;
        var box = Kit.Panel(group, 1016, 400).Bottom(32);
        var plate = Kit.Image(box, "ui/button-blue", 340, 96).TopRight(72, -44).Node;
        Kit.Icon(box, "icons/symbols/arrow-down", 56).BottomRight(72, 64).Bobbing(10, .8f);

        var anim = group.Add(new ClipPlayer { InRealTime = true });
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
        var frame = group.AddChild("Focus");
        var hole = Kit.Layer(frame, "hole").Stretched(-12);
        var shade = Palette.Dim.WithAlpha(.6f);
        Kit.Wash(hole, shade).TopBand(Far, -Far, -Far);
        Kit.Wash(hole, shade).BottomBand(Far, -Far, -Far);
        foreach (int side in (int[])[0, 1])
        {
            var wing = Kit.Wash(hole, shade).Node;
            (wing.AnchorMin, wing.AnchorMax) = (new Vector2(side, 0), new Vector2(side, 1));
            (wing.Pivot, wing.SizeDelta) = (new Vector2(1 - side, .5f), new Vector2(Far, 0));
        }
        var ring = Kit.Back(hole, "ui/rounded-outline").Stretched(-12).Tinted(Palette.Yellow).Node;
        var hand = Kit.Icon(frame, "icons/symbols/hand", 150).Pinned(.88f, .5f).At(104, -48).Node;

        var anim = group.Add(new ClipPlayer { InRealTime = true });
        var swell = Curve.Smooth((0, 24), (.4f, 44), (.8f, 24));
        anim.Add(new Clip("Pulse", .8f) { Loop = true }
            .Drive(time => ring.SizeDelta = new Vector2(swell.At(time)))
            .Nudge(hand, Curve.Smooth((0, 0), (.4f, 16), (.8f, 0)), Curve.Smooth((0, 0), (.4f, -24), (.8f, 0))));
        var focusing = parent.Add(new UI_Tutorial_Focusing_Script { groupObj = group, focusRtrf = frame, focusAnim = anim });
        frame.Add(new Button()).Clicked += focusing.CallBtn_Func;
        return focusing;
    }
}
