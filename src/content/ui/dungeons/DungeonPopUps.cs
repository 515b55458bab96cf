/*
 * Builds three pop-ups for the dungeon screens: the details of a floor, the offer of a key for an
 * advert, and the explanation of the vault. A method lays out the widgets first, hands their nodes
 * and labels to a controller added to the pop-up's root, and then wires the clicks to that
 * controller's callbacks. FloorInfo and KeyOffer leave the choice of controller to a delegate from
 * the caller, so the tower and the vault share one layout but keep their own logic.
 */
namespace Driftward.Content;

/// <summary>The pop-ups of the floor screens.</summary>
public static class DungeonPopUps
{
    public static T FloorInfo<T>(Node parent, Func<UI_DungeonFloorInfo_Script.Parts, T> create) where T : UI_DungeonFloorInfo_Script
    {
        var popUp = Kit.PopUp(parent, "FloorInfo", height: 1060);
        // The offsets depend on one another: the header ends at 8 + 196 = 204, the reward line
        // starts at 228 and the tray at 292. A taller header means moving both of the others.
        var header = Kit.Card(popUp.Body, 0, 0).TopBand(196, 8);
        var tray = Kit.Inset(popUp.Body, 0, 0).TopBand(416, 292);
        var okay = Kit.Button(popUp.Footer, "Okay", Tone.Blue);

        var info = popUp.Root.Add(create(new()
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, okayBtnTmp = okay.Label,
            elementalInfoClass = ElementBadge.Build(header, 132).Left(40, 6),
            subtitleTmp = Kit.InkText(header, 40, 560).AlignedLeft().TopLeft(208, 28).Tinted(Palette.Brown),
            floorTmp = Kit.InkText(header, 64, 560).AlignedLeft().TopLeft(208, 76),
            rewardTmp = Kit.InkText(popUp.Body, 40, 640).Top(228).Tinted(Palette.Brown),
            elemGroupTrf = Kit.Grid(tray, 0, 0, ItemIcons.Cell).Stretched(16),
        }));
        okay.Clicked += info.CallBtn_Close_Func;
        // No cross is shown, since the Okay button already closes through the same callback.
        popUp.ClosesBy(info.CallBtn_Close_Func, hasCross: false);
        return info;
    }

    /// <param name="create">Is also given the line under the key, for a kind that has something to add.</param>
    public static T KeyOffer<T>(Node parent, Func<UI_KeyEarnAD_Script.Parts, Label, T> create) where T : UI_KeyEarnAD_Script
    {
        var popUp = Kit.PopUp(parent, "KeyOffer", height: 900, width: 840, Tone.Green);
        var showcase = Kit.Showcase(popUp.Body, 400, Palette.Yellow, top: 16);
        // The controller gets this holder as elemGroupTrf, so whatever is put under it appears
        // 1.35 times its size.
        var holder = Kit.Box(showcase, "key").At(0, 36).Scaled(1.35f);
        Kit.Sparkles(showcase, 480, 280);
        var watch = Kit.Button(popUp.Footer, "WatchAd", Tone.Green, 480, 144, "icons/symbols/ad").Shining();
        var done = Kit.Button(popUp.Footer, "Done", Tone.Grey, 480, 144);

        var parts = new UI_KeyEarnAD_Script.Parts
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, closeTmp = popUp.Hint, elemGroupTrf = holder,
            keyNameTmp = Kit.InkText(showcase, 48, 660).Bottom(28), remainCntTmp = Kit.InkText(popUp.Body, 42, 700).Top(436),
            adBtnObj = watch.Node, adBtnTmp = watch.Label, doneBtnObj = done.Node, doneBtnTmp = done.Label,
        };
        // The note is made before create runs and stays on the pop-up even if the delegate ignores
        // it, as the vault's does. It gets no text here.
        var offer = popUp.Root.Add(create(parts, Kit.InkText(popUp.Body, 32, 720, 72).Top(492).Tinted(Palette.Brown)));
        watch.Clicked += offer.CallBtn_ShowAD_Func;
        done.Clicked += offer.CallBtn_Close_Func;
        popUp.ClosesBy(offer.CallBtn_Close_Func);
        return offer;
    }

    public static UI_EquipDungeon_Info_Script VaultInfo(Node parent)
    {
        var popUp = Kit.PopUp(parent, "VaultInfo", height: 940);
        var lines = Kit.Column(popUp.Body, 0, 0).BottomBand(672);
        // A call adds a card to the column and returns its label, so the order of the calls below
        // sets both the order on the screen and the index in descTitleTmpArr.
        Label Line(string icon)
        {
            var card = Kit.Card(lines, 808, 156);
            Kit.Icon(card, icon, 104).Left(24, 6);
            return Kit.InkText(card, 36, 0).AlignedLeft().Stretched(152, 12, 24, 24);
        }

        var info = popUp.Root.Add(new UI_EquipDungeon_Info_Script
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, subtitleTmp = Kit.InkText(popUp.Body, 52, 720).Top(8).Tinted(Palette.Brown),
            descTitleTmpArr =
            [
                Line("icons/symbols/swords"), Line("icons/items/key-equip-dungeon"),
                Line("icons/symbols/unlock"), Line("shop/chest-legend-open"),
            ],
        });
        popUp.ClosesBy(info.CallBtn_Close_Func);
        return info;
    }
}
