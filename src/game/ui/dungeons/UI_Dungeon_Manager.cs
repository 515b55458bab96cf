/*
 * Switches the dungeon tab between the list of dungeons and the floors of one dungeon, with
 * stepType as the guard for each move. Activate_Func opens the list, SelectedDungeon_Func moves on
 * to the floors, and CloseFloorList_Func goes back. EnterDungeon_Func checks the keys, records the
 * floor and opens battle preparation. The selected dungeon and floor are shared by these steps,
 * and CloseFloors resets both.
 */
using static Driftward.Game.ScreenServices;
using BaseStageData = Driftward.Game.DataBase_Manager.Stage.BaseStageData;

namespace Driftward.Game;

/// <summary>The dungeon tab: the list of dungeons, or the floors of the one that was chosen.</summary>
public sealed class UI_Dungeon_Manager : Component
{
    private const int NoFloor = -1;

    public static UI_Dungeon_Manager Instance = null!;

    public required Node groupObj;
    public required UI_Dungeon_List_Script dungeonListClass;
    public required UI_InfiniteTower_Script towerClass;
    public required UI_EquipDungeon_Script equipDungeonClass;

    /// <summary>
    /// Changes together with what is on screen: None while the tab is closed, DungeonSelected for
    /// the list, FloorSelected for the floors.
    /// </summary>
    private StepType stepType;
    private BaseStageData selectedBaseDungeonData;

    /// <summary>What the player is choosing: a dungeon from the list, or a floor of it.</summary>
    public enum StepType { None = 0, DungeonSelected = 10, FloorSelected = 20 }

    public StageType GetStageType => selectedBaseDungeonData.stageType;
    public ElementalType GetSelectedElementalType => selectedBaseDungeonData.elementalType;
    /// <summary>
    /// Set only once EnterDungeon_Func has found enough keys, and -1 again after CloseFloors.
    /// Looking at the floors does not set it.
    /// </summary>
    public int GetSelectedFloorID { get; private set; } = NoFloor;

    /// <summary>
    /// Floor ids start at 0 and the player counts from 1, so id 0 is shown as 1 and id 9 as 10.
    /// </summary>
    public static string GetFloorStr_Func(StageType stageType, int floorID) =>
        Lcz.Format(stageType == StageType.EquipDungeon ? GameDataKeys.Localize_UIBasement : GameDataKeys.Localize_UIFloor, floorID + 1);

    public static string GetFloorStr_Tower_Func(InfiniteTowerData towerData) =>
        GetFloorStr_Func(StageType.InfiniteTower, towerData.floorID);

    public void Init_Func(int layer)
    {
        // Layer 0 must run first: it sets Instance and hides the tab, and layer 1 then sets up the
        // list and the equipment dungeon.
        if (layer == 0)
        {
            Instance = this;
            towerClass.Init_Func();
            Deactivate_Func(isInit: true);
        }
        else if (layer == 1)
        {
            dungeonListClass.Init_Func();
            equipDungeonClass.Init_Func();
        }
    }

    public void Activate_Func()
    {
        // Closes any open floors and clears the selection first, which is what lets
        // CloseFloorList_Func return to the list by calling this method.
        CloseFloors();
        (groupObj.Shown, stepType) = (true, StepType.DungeonSelected);
        dungeonListClass.Activate_Func();
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // Skipped at start-up, when the list has not had its Init_Func yet and the lobby music
        // should not be started from here.
        if (!isInit)
        {
            dungeonListClass.Deactivate_Func();
            CloseFloors();
            SoundSystem_Manager.Instance.PlayBgm_Func(SoundDataTable.BgmType.Lobby);
        }

        (groupObj.Shown, stepType) = (false, StepType.None);
    }

    /// <param name="isClearFloor">The party has just won the tower floor that it stands on, and climbs to the next.</param>
    public void SelectedDungeon_Func(StageType stageType, ElementalType elementalType, bool isClearFloor, int standFloorID)
    {
        // Lets a dungeon be opened only from the list, so a second tap, or a call while the tab is
        // closed, does nothing.
        if (stepType != StepType.DungeonSelected) return;
        (stepType, selectedBaseDungeonData) = (StepType.FloorSelected, new(stageType, elementalType));
        dungeonListClass.Deactivate_Func();
        if (stageType == StageType.EquipDungeon) equipDungeonClass.Activate_Func();
        else towerClass.Activate_Func(elementalType, isClearFloor, standFloorID);
        UI_BottomMenu_Manager.Instance.SetUi_Func(false);
    }

    /// <summary>
    /// The last two arguments are read only by the towers, so their values do not matter here.
    /// </summary>
    public void SelectedDungeon_Equip_Func() => SelectedDungeon_Func(StageType.EquipDungeon, ElementalType.None, false, 0);

    public void CloseFloorList_Func()
    {
        if (stepType != StepType.FloorSelected) return;
        Activate_Func();
        UI_BottomMenu_Manager.Instance.SetUi_Func(true);
    }

    /// <summary>Opens battle preparation for a floor of the open dungeon. Keys are only counted here: the victory spends them.</summary>
    /// <returns>False when the keys do not suffice.</returns>
    public bool EnterDungeon_Func(int floorID, int keyCost)
    {
        var key = EnumChange.GetDungeonKeyItemType_Func(selectedBaseDungeonData);
        // Holding exactly the cost is enough: with a cost of 1, one key passes and none fails.
        if (User.item.GetItemQuantity_Func(key) < keyCost) return false;

        // Stored before preparation opens, because the equipment dungeon's call below is not given
        // the floor.
        GetSelectedFloorID = floorID;
        if (GetStageType == StageType.EquipDungeon) UI_BattlePrepare_Manager.Instance.Activate_EquipDungeon_Func();
        else UI_BattlePrepare_Manager.Instance.Activate_InifiniteTowerStage_Func(GetSelectedElementalType, floorID);
        return true;
    }

    public bool IsNoticeOn_Func() => dungeonListClass.IsNoticeOn_Func();

    public TutorialData_A_FocusingTarget.TargetClassData? GetTargetClassData_ListElem_Func(
        StageType stageType, ElementalType elementalType) =>
        dungeonListClass.GetTargetClassData_Func(stageType, elementalType);

    public void SetLanguage_Func()
    {
        // The step is asked first because the selection is cleared while the list is open; the
        // other branches rely on a selected dungeon.
        if (stepType == StepType.DungeonSelected) dungeonListClass.SetLanguage_Func();
        else if (GetStageType == StageType.EquipDungeon) equipDungeonClass.SetLanguage_Func();
        else if (GetStageType == StageType.InfiniteTower) towerClass.SetLanguage_Func();
    }

    private void CloseFloors()
    {
        // The type decides which floors to close, so it must be read before the selection is reset
        // below.
        if (GetStageType == StageType.EquipDungeon) equipDungeonClass.Deactivate_Func();
        else if (GetStageType == StageType.InfiniteTower) towerClass.Deactivate_Func();
        (selectedBaseDungeonData, GetSelectedFloorID) = (default, NoFloor);
    }
}
