/*
 * Builds the forge pop-up, where a weapon is upgraded, together with its hammer animation, its
 * particle sprays and a second pop-up for enhancing. Build lays out the parts, passes them to
 * UI_EquipUpgrade_Manager and wires the button, the closing and the end of the charge to it. After
 * a press, two things run side by side: a clip with three blows and a stamped verdict, and the
 * charging spray, whose end calls the manager back. Both are timed by Verdict, so the clip, the
 * spray and the callback have to be changed together.
 */
using static Driftward.Content.HeroWidgets;
using static Driftward.Game.GameDataKeys;
using LczData = Driftward.Game.LocalizationSystem_Manager.LczData;

namespace Driftward.Content;

/// <summary>The forge: a weapon on an anvil under a hammer, over what a level brings, what it costs and how likely it is.</summary>
public static class EquipUpgradePopUp
{
    /// <summary>Seconds from the press to the last blow, which is about when the charge ends.</summary>
    private const float Verdict = .9f;

    public static UI_EquipUpgrade_Manager Build(Node parent)
    {
        var popUp = Kit.PopUp(parent, "EquipUpgrade", height: 1680, width: 980);
        var forge = Kit.DarkInset(popUp.Body, 0, 0).TopBand(500, 8);
        Kit.Light(forge, 900, Palette.Fire);
        Kit.Icon(forge, "hall/anvil", 360).At(-8, -160);
        var weapon = Kit.Box(forge, "weapon", ItemIcons.Size, ItemIcons.Size).At(0, 6);
        // The sparks share the weapon's centre and are added after it, so they burst out of the
        // weapon and in front of it.
        var sparks = Kit.Box(forge, "sparks").At(0, 6);

        var stats = Kit.Column(popUp.Body, 868, 312, gap: 8).Top(524);
        var price = Kit.Box(popUp.Body, "price", 868, 280).Top(944);
        var costs = Kit.Column(price, 868, 224, gap: 8).Top(52);
        var chances = Kit.Row(popUp.Body, 868, 88, gap: 16).Top(1244);
        // Creation order puts the chance of success first in the row and the bonus second.
        var (chance, bonus) = (Chance(chances, Palette.Gold), Chance(chances, Palette.Green));
        // The bonus has a player of its own, so that its pill can pop up independently of the
        // hammering.
        var bonusAnim = bonus.Node.Add(new ClipPlayer { InRealTime = true });
        bonusAnim.Add(new Clip("Grow", .4f).Scale(bonus.Node, Curve.Smooth((0, .6f), (.2f, 1.15f), (.4f, 1))));
        var button = Kit.Button(popUp.Footer, "TryUpgrade", Tone.Yellow, 520, 144, "icons/symbols/hammer").Shining();

        // The initializer runs from top to bottom and adds children as it goes, so its order is
        // also the layering. The hammer and the stamps come after the texts and sparks and cover
        // them, and the blocker is made after the enhance pop-up so that it lies over the whole
        // group.
        var screen = popUp.Root.Add(new UI_EquipUpgrade_Manager
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, iconGroupTrf = weapon, btnTmp = button.Label,
            nameTmp = Kit.Text(forge, 52, 0).TopBand(72, 16, 24),
            gradeTmp = Kit.Text(forge, 38, 240).AlignedLeft().BottomLeft(28, 20),
            maxLvTmp = Kit.Text(forge, 34, 240).AlignedRight().BottomRight(28, 20),
            statInfoArr =
            [
                Stat(stats, "icons/symbols/star-on", Localize_Status_Lv, isAddPlus: false),
                Stat(stats, "icons/stats/damage", Localize_Status_ATK),
                Stat(stats, "icons/stats/hp-max", Localize_Status_HP),
                Stat(stats, "icons/stats/energy-bonus", Localize_UIEquipmentOptionStat),
            ],
            skillDescLczData = new(Localize_UIEquipUpgradeSkillDesc, Kit.InkText(popUp.Body, 32, 0).TopBand(44, 848)),
            enhanceDescLczData =
                new(Localize_UIEquipUpgradeEnhanceDesc, Kit.InkText(popUp.Body, 32, 0).TopBand(44, 892).Tinted(Color.Hex(0x8A3FE0))),
            costGroupObj = price, maxLvGroupObj = Mastered(popUp.Body),
            costTmp = Caption(price, 0), costDataArr = [Cost(costs), Cost(costs)],
            successPerGroupObj = chance.Node, successPerNameTmp = chance.Name, successPerTmp = chance.Value,
            bonusAnim = bonusAnim, bonusPerNameTmp = bonus.Name, bonusPerTmp = bonus.Value,

            anim = Hammering(popUp.Root, forge, weapon),
            chargePs = Spray(sparks, "ui/sparkle", Palette.Yellow, count: 0, speed: 500, aSecond: 50),
            successPsArr = [Spray(sparks, "effects/star", Color.White, count: 16, speed: 900), Kit.Confetti(sparks).Hidden()],
            failPs = Spray(sparks, "effects/puff", Palette.Grey, count: 12, speed: 400),
            enhancePs = Spray(sparks, "ui/sparkle", Palette.Purple, count: 40, speed: 1100, aSecond: 40),
            uiEnhanceClass = Enhance(popUp.Group), blockerObj = Kit.Blocker(popUp.Group, "Forging"),
        });
        // The charge emits for .6 seconds and its last sparks live .3 more, so this call comes at
        // about .9 seconds, just after the third blow.
        screen.chargePs.Ended += screen.CallPS_OnChargeEffDone_Func;
        button.Clicked += screen.CallBtn_TryUpgrade_Func;
        popUp.ClosesBy(screen.CallBtn_Close_Func);
        return screen;
    }

    /// <summary>
    /// A row reads from left to right as icon and name, the present value, an arrow, and the value
    /// to come in the gain color. The isAddPlus flag is passed on to the manager and is false only
    /// for the level.
    /// </summary>
    private static UI_EquipUpgrade_Manager.StatInfo Stat(Node column, string icon, string textKey, bool isAddPlus = true)
    {
        var row = Kit.Inset(column, column.Size.X, StatRowHeight);
        Kit.Icon(row, icon, 60).Left(16);
        Kit.Icon(row, "icons/symbols/next", 48).Right(224);
        return new(
            new LczData(textKey, Kit.InkText(row, 38, 280).AlignedLeft().Left(92)),
            Kit.InkText(row, 42, 190).AlignedRight().Right(292),
            Kit.InkText(row, 42, 190).AlignedLeft().Right(16).Tinted(GainColor), isAddPlus);
    }

    /// <summary>
    /// Two rows of 108 and the gap of 8 fill the column's 224 exactly, so a third cost would not
    /// fit. The item's node is scaled to .58 to suit the row's height.
    /// </summary>
    private static UI_EquipUpgrade_Manager.CostData Cost(Node column)
    {
        var row = Kit.Inset(column, 640, 108);
        return new(row.AddChild("item", -256).Scaled(.58f), Kit.InkText(row, 48, 480).Right(24));
    }

    /// <summary>Takes the place of the costs at the highest level.</summary>
    private static Node Mastered(Node body)
    {
        // The wreath starts at 956, within the box of the costs that starts at 944, so the two
        // must not be shown together; the manager holds them as maxLvGroupObj and costGroupObj.
        var wreath = Kit.Icon(body, "icons/symbols/laurel", 300).Top(956).Node;
        Kit.Icon(wreath, "icons/symbols/crown", 136).At(0, 10);
        Kit.InkText(wreath, 48, 600).Top(308).Tinted(Palette.Brown).Saying(Localize_MaxLevel);
        return wreath;
    }

    /// <summary>
    /// Returns the pill itself along with its labels, because the manager switches the success pill
    /// as a whole and the bonus pill is also scaled by a clip.
    /// </summary>
    private static (Node Node, Label Name, Label Value) Chance(Node row, Color color)
    {
        var pill = Kit.Image(row, "ui/pill", 424, 80).Node;
        return (pill, Kit.Text(pill, 32, 252, 72).AlignedLeft().Left(28), Kit.Text(pill, 46, 124).AlignedRight().Right(24).Tinted(color));
    }

    /// <summary>
    /// Makes a hidden emitter in one of two kinds. With aSecond at 0 it is a single burst whose
    /// particles live .6 to .9 seconds. Above 0 it also streams for Verdict - .3 = .6 seconds with
    /// lives of .3, so 50 a second gives about 30 sparks, the last of them gone at the verdict.
    /// Particles leave at between half and full speed.
    /// </summary>
    private static ParticleEmitter Spray(Node parent, string art, Color color, int count, float speed, float aSecond = 0) =>
        parent.AddChild("spray").Hidden().Add(new ParticleEmitter
        {
            Sprite = Sprite.Get(art), InRealTime = true, Burst = count, Rate = aSecond, Duration = aSecond > 0 ? Verdict - .3f : 0,
            Life = aSecond > 0 ? (.3f, .3f) : (.6f, .9f), Speed = (speed * .5f, speed), Drag = 3, Area = new Vector2(50),
            Size = (36, 76), Spin = (-180, 180), Colors = [color],
        });

    /// <summary>Three blows and then the verdict. It plays on the root, so that it always comes to rest.</summary>
    private static ClipPlayer Hammering(Node root, Node forge, Node weapon)
    {
        // The grip is the pivot: the hammer hangs 100 above it, so turning the grip swings the
        // head in an arc instead of spinning the picture in place.
        var grip = forge.AddChild("grip", 250, -68);
        Kit.Icon(grip, "hall/hammer", 240).At(0, 100);
        var player = root.Add(new ClipPlayer { InRealTime = true });
        // Both stamps must exist before the clips, since each clip shows one and hides the other.
        Node success = Stamp(Tone.Green, Localize_UIEquipUpgradeSucceeded), failure = Stamp(Tone.Red, Localize_UIEquipUpgradeFailed);
        player.Add(Blows(UI_EquipUpgrade_Manager.SuccessClip, success).Fade(failure, 0));
        // Hiding the other stamp keeps an earlier verdict from showing in a new try. Posing this
        // clip at 0 leaves both stamps invisible until the first one is played.
        player.Add(Blows(UI_EquipUpgrade_Manager.FailClip, failure).Fade(success, 0)).Pose(0);
        return player;

        // The parent of the returned node is what the clips scale and fade, so that everything
        // under it moves as one.
        Node Stamp(Tone tone, string textKey) => Kit.Ribbon(forge, tone, 460, 316).Saying(textKey).Node.Parent!;

        // The hammer lands at .2, .48 and .86 seconds, and the weapon is squeezed .02 later each
        // time, to .9, .9 and finally .8. The stamp appears at .9, shrinks from 1.8 to full size
        // by 1.05, holds until 1.9 and is gone when the clip ends at 2.2. Moving a blow means
        // moving the matching keys in the weapon's curve and, for the last, Verdict.
        Clip Blows(string name, Node stamp) => new Clip(name, 2.2f)
            .Rotate(grip, Curve.Smooth((0, 0), (.1f, -20), (.2f, 48), (.38f, -20), (.48f, 48), (.76f, -40), (.86f, 52), (1.3f, 0)))
            .Scale(weapon, Curve.Linear((.18f, 1), (.22f, .9f), (.46f, 1), (.5f, .9f), (.6f, 1), (.84f, 1), (.88f, .8f), (1, 1)))
            .Scale(stamp, Curve.Smooth((Verdict, 1.8f), (Verdict + .15f, 1)))
            .Fade(stamp, Curve.Linear((Verdict, 0), (Verdict + .1f, 1), (1.9f, 1), (2.2f, 0)));
    }

    /// <summary>
    /// This pop-up is built inside the forge's own group, so it is shown and hidden along with the
    /// forge. Its two "now" and "then" nodes start empty, on either side of the arrow, and the
    /// second is 1.3 times as large to make the result stand out.
    /// </summary>
    private static UI_EquipEnhance_Script Enhance(Node parent)
    {
        var popUp = Kit.PopUp(parent, "EquipEnhance", height: 860, ribbon: Tone.Purple);
        var showcase = Kit.Showcase(popUp.Body, 340, Palette.Yellow);
        Kit.Icon(showcase, "icons/symbols/next", 112).Pulsing();
        var cancel = Kit.Button(popUp.Footer, "Cancel", Tone.Blue, 320, 136);
        var done = Kit.Button(popUp.Footer, "ConfirmEnhance", Tone.Green, 420, 136).Shining();

        var panel = popUp.Root.Add(new UI_EquipEnhance_Script
        {
            groupObj = popUp.Group, currentElemGroupTrf = showcase.AddChild("now", -210),
            enhancedElemGroupTrf = showcase.AddChild("then", 220).Scaled(1.3f),
            lczDataArr =
            [
                new(Localize_UIEquipEnhanceTitle, popUp.Title),
                new(Localize_UIEquipEnhanceDesc, Kit.InkText(popUp.Body, 42, 0).TopBand(160, 364)),
                new(Localize_UICancel, cancel.Label), new(Localize_UIHeroEvolutionEvolution, done.Label),
                new(Localize_UICloseEmptySpace, popUp.Hint),
            ],
        });
        cancel.Clicked += panel.CallBtn_Close_Func;
        done.Clicked += panel.CallBtn_Enhance_Func;
        // The hint, the Cancel button and the closing share one callback, so leaving in any of
        // these ways never enhances the weapon.
        popUp.ClosesBy(panel.CallBtn_Close_Func, hasCross: false);
        return panel;
    }
}
