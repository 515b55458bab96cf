/*
 * Lays out the main lobby's buttons and, separately, the port page. Build collects the scripts
 * that other screens' button builders return into one manager; their buttons sit in slots, except
 * the storage box's, which goes straight into the group. In both methods a click is wired once the
 * manager exists, because the handler is its method.
 */
namespace Driftward.Content;

/// <summary>The buttons along the ship's sides and under its stern.</summary>
public static class MainLobbyScreen
{
    /// <summary>
    /// Row 2 starts at 368 + 2 * 200 = 768. Slots are 148 tall, which leaves 52 between rows.
    /// </summary>
    private const float FirstSlotTop = 368, SlotPitch = 200;

    public static UI_MainLobby_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "MainLobby");

        // Each button is built in the middle of a slot of a side button's size.
        Node LeftSlot(int row) => Kit.Box(group, "slot", 136, 148).TopLeft(Kit.Margin, FirstSlotTop + row * SlotPitch);
        Node RightSlot(int row) => Kit.Box(group, "slot", 136, 148).TopRight(Kit.Margin, FirstSlotTop + row * SlotPitch);

        // Built ahead of the manager, whose initialiser needs its node.
        var worldMap = Kit.SideButton(RightSlot(1), "OpenWorldMap", "icons/menu/world-map").Saying(GameDataKeys.Localize_UIWorldMap);
        var screen = root.Add(new UI_MainLobby_Manager
        {
            groupObj = group,
            worldMapBtnObj = worldMap.Node,
            idleBoxBtnClass = IdleRewardPopUp.Button(group),
            timeWarpBtnClass = TimeWarpPopUp.Button(RightSlot(2)),
            uI_InventoryBtn_Manager = InventoryScreen.Button(RightSlot(0)),
            uI_QuestBtn_Manager = QuestScreen.Button(LeftSlot(0)),
            battlePassBtnClass = BattlePassScreen.Button(LeftSlot(1)),
            uI_FrontPackage_BadgeControl_Manager = FrontPackageScreen.Badges(LeftSlot(2)),
            enterStageClass =
                BattlePrepareScreen.AdventureButton(Kit.Box(group, "slot", 540, 140).Bottom(LobbyScreens.BottomMenuHeight + 24)),
        });
        worldMap.Clicked += screen.CallBtn_WorldMap_Func;
        return screen;
    }

    public static UI_Port_Manager Port(Node parent)
    {
        var page = Kit.Screen(parent, "Port", Palette.Blue, Palette.Dark);
        // The ribbon starts 224 + 24 = 248 from the top, just under the room kept for the top bar.
        Kit.Ribbon(page.Body, Tone.Blue, 680, LobbyScreens.TopBarHeight + 24).Saying(GameDataKeys.Localize_UIPort);
        Kit.Icon(page.Body, "icons/menu/port", 480).At(0, 120);
        var port = page.Root.Add(new UI_Port_Manager { groupObj = page.Group });
        Kit.Button(page.Body, "PortEvolution", Tone.Yellow, 560, 144, "icons/menu/evolution").At(0, -280)
            .Saying(GameDataKeys.Localize_UIHeroEvolution).Clicked += port.CallBtn_Elem_Evolution_Func;
        return port;
    }
}
