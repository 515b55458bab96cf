/*
 * Builds the idle reward's button for the lobby and, separately, its pop-up. Both make the visuals
 * first, hand them to a script or manager, and wire the clicks last, since the handlers are
 * methods of that object. Build sets no amounts, time or button labels, but passes their labels to
 * the manager.
 */
namespace Driftward.Content;

/// <summary>The button over the ship's storage box and the pop-up that it opens.</summary>
public static class IdleRewardPopUp
{
    public static UI_IdleBoxBtn_Script Button(Node parent)
    {
        // The script sits on the holder, so hiding groupObj, which is the button, leaves the
        // script's own node shown.
        var holder = Kit.Layer(parent, "storage");
        var button = Kit.Tappable(holder, "IdleBox", 240, 220);
        var script = holder.Add(new UI_IdleBoxBtn_Script { groupObj = button.Node, targetClassData = button.Focus });
        button.Script.sfxType = SoundDataTable.SfxType.IdleBox_Open;
        button.Clicked += script.CallBtn_Func;
        return script;
    }

    public static UI_IdleReward_Manager Build(Node parent)
    {
        var popUp = Kit.PopUp(parent, "IdleReward", height: 1200, width: 960, ribbon: Tone.Green);
        // A box without size, so the pieces below are placed around one point 170 under the body's
        // top.
        var picture = Kit.Box(popUp.Body, "picture").Top(170);
        Kit.Rays(picture, 480, Palette.Yellow.WithAlpha(.8f));
        Kit.Icon(picture, "shop/gold-3", 220).At(-250, -50);
        Kit.Icon(picture, "shop/meat-3", 220).At(250, -50);
        Kit.Icon(picture, "lobby/storage-box-open", 320).Pulsing(.03f);
        Kit.Sparkles(picture, 640, 280);
        var time = Kit.Counter(popUp.Body, "icons/symbols/clock", 720, 68).Top(352);
        var rates = Kit.Row(popUp.Body, 848, 60, gap: 44).Top(492, 8);
        // Three counters of 244 and two gaps of 44 take 820 of the row's 848.
        KitCounter Rate(string item) => Kit.Counter(rates, $"icons/items/{item}", 244);
        KitCounter gold = Rate("gold"), meat = Rate("meat"), experience = Rate("exp");
        var icons = Kit.Grid(Kit.Inset(popUp.Body, 0, 0).TopBand(248, 592), 848, 248, ItemIcons.Cell, gap: 24);
        var watch = Kit.Button(popUp.Footer, "WatchAd", Tone.Green, 400, 136, "icons/symbols/ad");
        var collect = Kit.Button(popUp.Footer, "Collect", Tone.Yellow, 400, 136).Shining();
        // The manager also gets each label's parent, the red picture, so that a badge can be
        // hidden whole and not just its text.
        Label goldBonus = Badge(gold.Node), meatBonus = Badge(meat.Node);
        var screen = popUp.Root.Add(new UI_IdleReward_Manager
        {
            groupObj = popUp.Group, anim = popUp.Anim, titleTmp = popUp.Title, timeTmp = time.Value, elemGroupTrf = icons,
            goldTmp = gold.Value, meatTmp = meat.Value, expTmp = experience.Value,
            goldBonusGroupObj = goldBonus.Node.Parent!, goldBonusTmp = goldBonus, meatBonusGroupObj = meatBonus.Node.Parent!,
            meatBonusTmp = meatBonus,
            getTmp = collect.Label, targetClassData = collect.Focus,
            adBtnGroupObj = watch.Node, bonusGetTmp = watch.Label, adBonusTmp = Badge(watch.Face),
            adBtnActivateTuto = TutorialGroups.IdleBox,
        });
        popUp.Hint.Saying(GameDataKeys.Localize_UICloseEmptySpace);
        watch.Clicked += screen.CallBtn_ShowAD_Func;
        collect.Clicked += screen.CallBtn_Collect_Func;
        popUp.ClosesBy(screen.CallBtn_Close_Func);
        return screen;
    }

    /// <summary>
    /// Sticks out 8 to the right of its owner and 40 above it. The text's box becomes 116 by 48,
    /// and the bottom margin lifts its middle by 4.
    /// </summary>
    private static Label Badge(Node owner) =>
        Kit.Text(Kit.Image(owner, "ui/button-red", 132, 56).TopRight(-8, -40).Node, 30, 0).Stretched(8, 0, 8, 8);
}
