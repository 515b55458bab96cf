/*
 * Describes one unlock and applies it to the live screens. The tutorial manager uses
 * GetUiControlType as the key of its unlock flags, then calls SetUiControl_Func to make the
 * control appear at once. For groups finished earlier it reads only the key.
 */
using MenuType = Driftward.Game.UI_BottomMenu_Manager.MenuType;

namespace Driftward.Game;

/// <summary>Unlocks one of the lobby's controls.</summary>
public sealed class TutorialData_Action_UiControl(TutorialData_Action_UiControl.UiControlType uiControlType) : TutorialData_Action
{
    public enum UiControlType
    {
        None = 0,
        IdleBox = 20,
        BattlePass = 30,
        Quest = 40,
        Inventory = 50,
        WorldMap = 60,
        TimeWarp = 70,
        LobbyBottomTap_Shop = 100,
        LobbyBottomTap_Evolution = 110,
        LobbyBottomTap_HeroManage = 120,
        LobbyBottomTap_Tower = 130,
    }

    public override ActionType GetActionType => ActionType.UiControl;

    public UiControlType GetUiControlType => uiControlType;

    /// <summary>
    /// Lobby buttons are activated and bottom tabs are unlocked, each by its own manager. None
    /// matches no case and changes nothing.
    /// </summary>
    public void SetUiControl_Func()
    {
        var (lobby, menu) = (UI_MainLobby_Manager.Instance, UI_BottomMenu_Manager.Instance);
        switch (uiControlType)
        {
            case UiControlType.IdleBox:
                lobby.Activate_IdleBoxBtn_Func();
                // The idle box also has an object in the lobby field, which is activated along
                // with the button.
                Field_Lobby_Manager.Instance.storageClass.Activate_Func();
                break;
            case UiControlType.BattlePass: lobby.Activate_BattlePassBtn_Func(); break;
            case UiControlType.Quest: lobby.Activate_QuestBtn_Func(); break;
            case UiControlType.Inventory: lobby.Activate_InventoryBtn_Func(); break;
            case UiControlType.WorldMap: lobby.Activate_WorldMapBtn_Func(); break;
            case UiControlType.TimeWarp: lobby.Activate_TimeWarpBtn_Func(); break;
            // These four pairs match the ones in the tutorial manager's IsUnlockUi_Func, so a new
            // tab needs a case in both.
            case UiControlType.LobbyBottomTap_Shop: menu.UnlockMenu_Func(MenuType.Shop); break;
            case UiControlType.LobbyBottomTap_Evolution: menu.UnlockMenu_Func(MenuType.Evolution); break;
            case UiControlType.LobbyBottomTap_HeroManage: menu.UnlockMenu_Func(MenuType.HeroManagement); break;
            case UiControlType.LobbyBottomTap_Tower: menu.UnlockMenu_Func(MenuType.Dungeon); break;
        }
    }
}
