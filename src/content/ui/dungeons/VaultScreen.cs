/*
 * Builds the vault's screen, with a gate scene above and a scrolling list of floors below, and its
 * pop-ups for the rules, a floor's details and the key offer. Build gives the parts to
 * UI_EquipDungeon_Script and wires the buttons to it. No floor row is made at that time: the
 * controller receives a delegate that adds one row to the list whenever it is called, and Floor
 * builds that row with its own controller.
 */
namespace Driftward.Content;

/// <summary>The equipment dungeon: the party at its gate, over the list of its depths.</summary>
public static class VaultScreen
{
    private const float GateHeight = 720;

    public static UI_EquipDungeon_Script Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "VaultFloors");
        var backdrop = Kit.Backdrop(group, Palette.Dark, Palette.Ink).Add(new PointerTarget()).Node;
        // The list starts at 720 - 8 = 712, so its top edge is tucked 8 under the gate picture,
        // which is added later and lies over it.
        var list = Kit.ScrollList(Kit.Layer(group, "floors").Stretched(0, GateHeight - 8, 0, 176), padding: 32);
        var gate = Kit.Image(group, "dungeons/vault-gate", Canvas.Size.X, GateHeight).Top(0).Node;
        Kit.Sparkles(Kit.Box(gate, "treasure").Bottom(160), 960, 200);
        var party = PartyFigures.Line(Kit.Box(gate, "party").Bottom(56), height: 200, pitch: 156);
        var element = ElementBadge.Build(gate, 96).TopLeft(Kit.Margin, LobbyScreens.TopBarHeight + 4);
        var (keys, moreKeys) = DungeonScreen.KeyCorner(group);

        var back = Kit.BackButton(group);
        var help = Kit.IconButton(group, "Help", "icons/symbols/question", size: 120).BottomRight(Kit.Margin, Kit.Margin);
        Kit.Ribbon(Kit.Box(group, "title").Bottom(152), Tone.Purple, 700, 0).Saying(GameDataKeys.Localize_UIDungeonName4);

        // The backdrop must carry an Image component, as the controller takes it for bgImg.
        var vault = root.Add(new UI_EquipDungeon_Script
        {
            groupObj = group, bgImg = backdrop.Get<Image>()!, elementalInfoClass = element, dungeonKeyClass = keys, bodySgArr = party,
            floorScroll = list, addFloorElem = () => Floor(list.Content), infoClass = DungeonPopUps.VaultInfo(root),
            floorInfoClass = DungeonPopUps.FloorInfo(root, parts => new UI_DungeonFloorInfo_EquipDungeon_Script { parts = parts }),
            keyEarnAdClass = DungeonPopUps.KeyOffer(root, (parts, _) => new UI_KeyEarnAD_EquipDungeon_Script { parts = parts }),
        });
        back.Clicked += vault.CallBtn_Close_Func;
        help.Clicked += vault.CallBtn_Info_Func;
        moreKeys.Clicked += vault.CallBtn_EarnKeyAD_Func;
        return vault;
    }

    private static UI_EquipDungeon_FloorElem_Script Floor(Node list)
    {
        var grades = HeroCards.BaseGrades;
        // The chest gets grander every second row: rows 0 and 1 take the first grade, rows 2 and 3
        // the second, and rows past the end keep the last. The count is read before the new row
        // joins the list, and it is right only while the list holds nothing but floor rows.
        string chest = AssetName.Of(grades[Math.Min(list.Children.Count / 2, grades.Length - 1)]);

        var row = Kit.Rounded(list, Color.White, 1016, 196);
        var rim = Kit.Back(row.Node, "ui/rounded-outline");
        rim.PixelSize = .7f;
        Kit.Icon(row.Node, $"shop/chest-{chest}", 164).Left(24);
        var plate = Kit.Rounded(row.Node, Color.White, 320, 96).Left(204);
        var info = Kit.IconButton(row.Node, "Info", "icons/symbols/info", size: 96).Right(364);
        var enter = Kit.PriceButton(row.Node, "Challenge", Tone.Blue, 316, 148, "icons/items/key-equip-dungeon").Right(28);

        // Only the lock is seen on the button of a locked floor.
        var terms = enter.Price.Node.Parent!;
        // The label and the node around the price move into one layer, so that unlockGroupObj
        // shows or hides both at once. The lock is put on the button's face, outside this layer,
        // and is switched separately.
        var open = Kit.Layer(enter.Face, "open");
        open.AddChild(enter.Label.Node);
        open.AddChild(terms);

        var floor = row.Node.Add(new UI_EquipDungeon_FloorElem_Script
        {
            bgImg = row, strokeImg = rim, titleBgImg = plate, floorTmp = Kit.Text(plate.Node, 52, 288),
            floorInfoBtnImg = info.Back, dungeonEnterBtnImg = enter.Back, enterTmp = enter.Label, costTmp = enter.Price,
            unlockGroupObj = open, lockImgObj = Kit.Icon(enter.Face, "icons/symbols/lock", 92).At(0, 6).Node,
        });
        enter.Clicked += floor.CallBtn_Enter_Func;
        info.Clicked += floor.CallBtn_ShowFloorInfo_Func;
        return floor;
    }
}
