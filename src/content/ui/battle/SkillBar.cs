/*
 * Builds the foot of the battle screen and returns the manager that runs it. Build lays out the
 * frame, the two switches and a row of cards, then hands their nodes to the manager. Slot makes
 * one card with its gauges, clips and script, and calls ReadySign twice for the signs of a charged
 * skill. Clicks are hooked up last, since their handlers are methods of scripts that are made from
 * the finished nodes.
 */
namespace Driftward.Content;

/// <summary>The party's cards along the foot of a battle, under the two switches.</summary>
public static class SkillBar
{
    private const float BarHeight = 184;

    public static UI_HeroSkillController_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "SkillBar");
        Kit.FootBar(group, BarHeight);

        // Auto's offset of 228 has to clear Kit.Margin plus the 180 of Speed's width, so widening
        // Speed means moving Auto as well.
        var (auto, autoLight) = Switch(group, "Auto", "icons/symbols/auto", 208, right: 228);
        var (speed, speedLight) = Switch(group, "Speed", "icons/symbols/fast", 180, right: Kit.Margin);
        var cards = Kit.Row(group, 0, 0, 56).BottomBand(HeroCards.CardSize.Y, 20);
        // Slots are numbered from 1 to PartySize, so index 0 of the array holds the card named
        // Skill1.
        var skills = root.Add(new UI_HeroSkillController_Manager
        {
            groupObj = group, skillControllerClassArr = [.. Enumerable.Range(1, PartyFigures.PartySize).Select(slot => Slot(cards, slot))],
            autoBtnGroupObj = auto.Saying(GameDataKeys.Localize_UIAutoSkill).Node, autoBtnImg = autoLight,
            speedBtnGroupObj = speed.Node, speedBtnImg = speedLight, speedBtnTmp = speed.Label, deactiveColor = Color.Clear,
        });
        auto.Clicked += skills.CallBtn_AutoToggle_Func;
        speed.Clicked += skills.CallBtn_SpeedToggle_Func;
        return skills;
    }

    /// <summary>A grey button with a green one over it that is seen while the switch is on.</summary>
    private static (KitButton Button, Image Light) Switch(Node parent, string name, string icon, float width, float right)
    {
        var button = Kit.Button(parent, name, Tone.Grey, width, 92, icon).TakingDoubleClickAsOne().BottomRight(right, 340);
        var light = Kit.Back(button.Back.Node, "ui/button-green");
        // The green plate takes over the grey one's pixel size so that the two pictures match in
        // scale.
        light.PixelSize = button.Back.PixelSize;
        return (button, light);
    }

    private static UI_HeroSkillController_Script Slot(Node row, int number)
    {
        var size = HeroCards.CardSize;
        var button = Kit.Tappable(row, $"Skill{number}", size.X, size.Y);
        // Two nested layers keep the motions apart: the death clip moves "sinking", while the
        // fire, refuse and charged clips move "body" inside it, so neither overwrites the other's
        // position or scale.
        var sinking = Kit.Layer(button.Face, "sinking");
        var body = Kit.Layer(sinking, "body");
        // The halo is 20 wider and 4 higher than the card and is made before it, so only its rim
        // shows.
        var halo = Kit.Rounded(body, Palette.Gold, size.X + 20, size.Y + 4).Bottom(-8).Node;
        var card = HeroCards.Card(body);

        // The gauges take the place of the card's level.
        var gauges = Kit.Rounded(body, Color.Hex(0x6B5C9E), size.X - 16, 76).Bottom(8).Node;
        var flash = Kit.Rounded(body, Color.White, size.X - 8, size.Y - 20).Bottom(2).Node;
        var tag = Kit.Image(body, "ui/button-yellow", 148, 60).Top(-24, 20).Named("Ready").Node;
        Kit.Text(tag, 30, 0).Stretched(10, 2, 10, 12).Saying(GameDataKeys.Localize_UISkillReady);

        var anim = body.Add(new ClipPlayer { InRealTime = true });
        var script = button.Node.Add(new UI_HeroSkillController_Script
        {
            heroCardClass = card, btnClass = button.Script, anim = anim, ps = Kit.Sparkles(body, size.X + 40, size.Y + 20),
            hpImg = Kit.Gauge(gauges, Palette.Green, 164, 28).Top(8).Fill,
            coolTimeImg = Kit.Gauge(gauges, Palette.Blue, 164, 28).Bottom(8).Fill,
            skillActivateAniClip = anim.Add(new Clip("Fire", .35f)
                .Nudge(body, 0, Curve.Smooth((0, 0), (.12f, 44), (.35f, 0))).Fade(flash, Curve.Linear((0, .9f), (.35f, 0)))),
            skillUseFailAniClip = anim.Add(new Clip("Refuse", .3f)
                .Nudge(body, Curve.Smooth((0, 0), (.05f, -14), (.13f, 12), (.21f, -7), (.3f, 0)), 0)),
            skillOnAniClip = anim.Add(new Clip("Charged", .3f).Scale(body, Curve.Smooth((0, 1), (.12f, 1.14f), (.3f, 1)))),
            skillReadyAniArr = [ReadySign(halo, swell: .04f), ReadySign(tag, swell: .1f)],
            deathAnim = sinking.Add(new ClipPlayer { InRealTime = true }),
        });
        // Unlike the clips on the body, which return to rest, this one ends 16 lower and at .92 of
        // the size. It is added here because adding a clip to a player gives back the clip, while
        // deathAnim needs the player.
        script.deathAnim.Add(new Clip("Fall", .4f)
            .Nudge(sinking, 0, Curve.Smooth((0, 0), (.1f, 12), (.4f, -16)))
            .Scale(sinking, Curve.Smooth((0, 1), (.4f, .92f))));
        button.Clicked += script.CallBtn_Use_Func;
        return script;
    }

    /// <summary>Unseen while it is held on its first frame, and throbbing while it plays.</summary>
    private static ClipPlayer ReadySign(Node sign, float swell)
    {
        // A speed of 0 is the signal to hide. With a swell of .1 the sign grows from 1 to 1.1 and
        // back in .8 seconds.
        var anim = sign.Add(new ClipPlayer { InRealTime = true });
        anim.Add(new Clip("Throb", .8f) { Loop = true }
            .Scale(sign, Curve.Smooth((0, 1), (.4f, 1 + swell), (.8f, 1)))
            .Drive(_ => sign.Opacity = anim.Speed == 0 ? 0 : 1));
        return anim;
    }
}
