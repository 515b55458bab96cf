/*
 * Builds the pop-up that asks whether to dismantle a weapon, with the weapon on top and the
 * materials it yields below. The "weapon" node and the wealth row are created empty and passed to
 * UI_EquipDismantle_Manager as the places for their icons.
 */
using static Driftward.Content.HeroWidgets;

namespace Driftward.Content;

/// <summary>A weapon over what is left of it when it is dismantled.</summary>
public static class EquipDismantlePopUp
{
    public static UI_EquipDismantle_Manager Build(Node parent)
    {
        var popUp = Kit.PopUp(parent, "EquipDismantle", height: 1080, ribbon: Tone.Red);
        var showcase = Kit.Showcase(popUp.Body, 320, Palette.Fire);
        var close = Kit.Button(popUp.Footer, "Close", Tone.Blue, 300, 136);
        var dismantle = Kit.Button(popUp.Footer, "ConfirmDismantle", Tone.Red, 460, 136, "icons/symbols/dismantle");

        var screen = popUp.Root.Add(new UI_EquipDismantle_Manager
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, closeTmp = close.Label, dismantleTmp = dismantle.Label,
            iconGroupTrf = showcase.AddChild("weapon", 0, 40), nameTmp = Kit.InkText(showcase, 48, 0).BottomBand(72, 16, 16),
            wealthTitleTmp = Caption(popUp.Body, 348), wealthElemGroupTrf = Kit.Row(popUp.Body, 808, ItemIcons.Size).Top(412),
            descTmp = Kit.InkText(popUp.Body, 40, 0).TopBand(120, 616),
        });
        close.Clicked += screen.CallBtn_Close_Func;
        dismantle.Clicked += screen.CallBtn_Dismantle_Func;
        // Closing the pop-up goes through the same callback as the Close button, so only the red
        // button can start the dismantling.
        popUp.ClosesBy(screen.CallBtn_Close_Func, hasCross: false);
        return screen;
    }
}
