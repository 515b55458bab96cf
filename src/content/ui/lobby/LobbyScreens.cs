namespace Driftward.Content;

/// <summary>Every screen of the lobby, from back to front.</summary>
public static class LobbyScreens
{
    /// <summary>The room that the top bar and the bottom menu take from a tab's page.</summary>
    public const float TopBarHeight = 224, BottomMenuHeight = 176;

    /// <summary>The initialisers run in the order written, which is the drawing order.</summary>
    public static UI_Lobby_Manager Build(Node canvas)
    {
        var group = Kit.Layer(canvas, "LobbyScreens");
        var wall = Kit.Blocker(group, "LevelUpWall");
        var lobby = canvas.Add(new UI_Lobby_Manager
        {
            groupObj = group,

            // Over the ship
            uI_MainLobby_Manager = MainLobbyScreen.Build(group),
            uI_StagePorgress_Manager = StageMapScreen.ProgressBanner(group),

            // The tabs' pages, under the two bars
            uI_Port_Manager = MainLobbyScreen.Port(group),
            uI_HeroManagement_Manager = HeroManagementScreen.Build(group),
            uI_HeroEvolution_Manager = HeroEvolutionScreen.Build(group),
            uI_Shop_Manager = ShopScreen.Build(group),
            uI_InfiniteTower_Manager = DungeonScreen.Build(group),
            uI_Top_Manager = TopBar.Build(group),
            uI_Bottom_Manager = BottomMenu.Build(group),

            // Over the bars. The rewards of hero stones slip in two places under the hero's page.
            uI_BattlePrepare_Manager = BattlePrepareScreen.Build(group),
            uI_WorldMap_Manager = WorldMapScreen.Build(group),
            uI_Inventory_Manager = InventoryScreen.Build(group),
            uI_Quest_Manager = QuestScreen.Build(group),
            uI_BattlePass_Manager = BattlePassScreen.Build(group),
            uI_FrontPackage_Manager = FrontPackageScreen.Build(group),
            uI_Gacha_Manager = GachaScreen.Build(group),
            uI_StoneUse_Manager = StoneUseScreen.Build(group),
            uI_HeroInfo_Manager = HeroInfoScreen.Build(group),

            // Pop-ups
            uI_GachaPerInfo_Manager = GachaRatesPopUp.Build(group),
            uI_TimeWarp_Manager = TimeWarpPopUp.Build(group),
            uI_IdleReward_Manager = IdleRewardPopUp.Build(group),
            uI_Option_Manager = OptionsPopUp.Build(group),
            uI_Review_Manager = ReviewPopUp.Build(group),

            // These wait under the root and come to the front as they open.
            uI_ElementalCorrelation_Manager = InfoPopUps.ElementChart(canvas),
            uI_ConfirmPopUp_Manager = ConfirmPopUp.Build(canvas),

            // Over all of the lobby
            uI_UserLvUp_Manager = LevelUpPopUp.Build(canvas, wall),
        });

        // Just over the bars, so that it never blocks a screen whose closing the level-up waits for.
        wall.SiblingIndex = lobby.uI_Bottom_Manager.Node.SiblingIndex;
        return lobby;
    }
}
