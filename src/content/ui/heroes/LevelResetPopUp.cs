/*
 * Lays out the pop-up for resetting a hero's level and gives its labels, buttons and refund row to
 * UI_HeroInfo_Reset_Script. The parts come first, then the script that holds them, then the click
 * handlers, which are methods of that script.
 */
using static Driftward.Content.HeroWidgets;

namespace Driftward.Content;

/// <summary>A hero's level now and after a reset, over all that comes back.</summary>
internal static class LevelResetPopUp
{
    public static UI_HeroInfo_Reset_Script Build(Node parent)
    {
        var popUp = Kit.PopUp(parent, "LevelReset", height: 1000);
        var change = Kit.Inset(popUp.Body, 0, 0).TopBand(220, 8);
        var grade = IconIn(Kit.Box(change, "grade", 128, 128).TopLeft(64, 20));
        var level = LevelShield(change, -30);
        Kit.Icon(change, "icons/symbols/next", 88).At(120, 0);
        // The target level is always 1, so this shield is written once and not handed to the
        // script; only the left one becomes currentLvTmp.
        LevelShield(change, 270).Showing("1");

        var refund = Kit.Row(popUp.Body, 808, ItemIcons.Size, gap: 32).Top(308);
        var close = Kit.Button(popUp.Footer, "Close", Tone.Blue, 320, 152);
        var okay = Kit.PriceButton(popUp.Footer, "ConfirmReset", Tone.Red, 400);
        // Sits on the group, outside the panel: the panel's lower edge is at -500, and this button
        // spans -536 to -664.
        var package = Kit.Button(popUp.Group, "FreeResets", Tone.Green, 560, 128, "icons/symbols/gift").At(0, -600).Shining();

        var reset = popUp.Root.Add(new UI_HeroInfo_Reset_Script
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, gradeImg = grade, currentLvTmp = level, elemGroupTrf = refund,
            gradeTmp = Kit.InkText(change, 38, 232).TopLeft(12, 152), refundTmp = Caption(popUp.Body, 244),
            descTmp = Kit.InkText(popUp.Body, 40, 0).TopBand(144, 508),
            closeBtnTmp = close.Label, okayBtnTmp = okay.Label, refundCostTmp = okay.Price,
            lvResetPackageBtnObj = package.Node, lvResetPackageBtnTmp = package.Label,
        });
        close.Clicked += reset.CallBtn_Close_Func;
        okay.Clicked += reset.CallBtn_Okay_Func;
        package.Clicked += reset.CallBtn_LvResetPackage_Func;
        // Closing the pop-up by other means runs the same handler as the Close button.
        popUp.ClosesBy(reset.CallBtn_Close_Func, hasCross: false);
        return reset;
    }

    private static Label LevelShield(Node parent, float x) =>
        Kit.Text(Kit.Image(parent, "ui/level-badge", 154, 182).At(x, 0).Node, 60, 120).At(0, 8);
}
