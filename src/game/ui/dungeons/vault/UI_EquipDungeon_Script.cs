/*
 * Runs the equipment dungeon's screen with a fixed set of rows, made once and repainted at each
 * opening. Init_Func makes a row for each floor, and Activate_Func then reads the player's
 * progress to set the colours, the party, the locks and the scroll position. Rows call back into
 * EnterDungeon_Func and ShowFloorInfo_Func, which hand over to the dungeon manager and the floor
 * pop-up.
 */
using static Driftward.Game.ScreenServices;
using BaseStageData = Driftward.Game.DataBase_Manager.Stage.BaseStageData;

namespace Driftward.Game;

/// <summary>The floors of the equipment dungeon, which takes its element and its colours from the player's current world.</summary>
public sealed class UI_EquipDungeon_Script : Component
{
    /// <summary>
    /// Progress, keys and the key pop-up are all looked up with this pair. Its element is None; the
    /// world's element is used only for display.
    /// </summary>
    private static readonly BaseStageData Dungeon = new(StageType.EquipDungeon, ElementalType.None);

    public required Node groupObj;
    public required UI_ElementalInfo_Script elementalInfoClass;
    public required UI_DungeonKey_Script dungeonKeyClass;
    public required Image bgImg;
    public required Skeleton[] bodySgArr;
    public required UI_EquipDungeon_Info_Script infoClass;
    public required UI_KeyEarnAD_EquipDungeon_Script keyEarnAdClass;
    public required UI_DungeonFloorInfo_EquipDungeon_Script floorInfoClass;
    public required ScrollView floorScroll;

    /// <summary>Adds the next floor's row to the list.</summary>
    public required Func<UI_EquipDungeon_FloorElem_Script> addFloorElem;

    private UI_EquipDungeon_FloorElem_Script[] floorElemClassArr = [];

    private static UserSystem_Manager.Stage Progress => User.stage;
    /// <summary>
    /// Read afresh at each use, so it follows the player into another world.
    /// </summary>
    private static ElementalType GetCurrentElementalType => Progress.GetCurrentWorldElementalType_Func();

    /// <summary>Needs the game data, which says how many floors there are.</summary>
    public void Init_Func()
    {
        // The number is taken as a count: 10 makes rows with IDs 0 to 9.
        floorElemClassArr = new UI_EquipDungeon_FloorElem_Script[Data.stage.GetEquipDungeonHighestFloorID_Func()];
        for (int floorID = 0; floorID < floorElemClassArr.Length; floorID++)
            (floorElemClassArr[floorID] = addFloorElem()).Init_Func(this, floorID);
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        var colors = Data.ui.GetEquipDungeonBgColorData_Func(Progress.GetCurrentWorldType_Func());
        bgImg.Gradient = Gradient.Vertical(colors.topBgColor, colors.bottomBgColor);
        elementalInfoClass.Activate_Func(GetCurrentElementalType);
        dungeonKeyClass.Activate_Func(Dungeon);
        Progress.GetDeployHeroData_Func(StageType.EquipDungeon).OnDeploySkeletonGraphic_Func(bodySgArr);

        // Progress can stand one past the last floor when all are won. With 10 rows, progress 3
        // unlocks floors 0 to 3, while progress 10 is cut to 9, which unlocks all rows and keeps
        // the index used for the scroll below inside the array.
        int deepest = Math.Min(Progress.GetCurrentDungeonFloor_Func(Dungeon), floorElemClassArr.Length - 1);
        foreach (var (floorID, row) in floorElemClassArr.Index()) row.Activate_Func(isUnlock: floorID <= deepest);
        // The rows are arranged before the scroll, so that the deepest open row is revealed at its
        // final place. Content without a Layout skips this step.
        floorScroll.Content.Get<Layout>()?.Arrange();
        floorScroll.Reveal(floorElemClassArr[deepest].Node);

        UI_TutorialSystem_Manager.Instance.OnBegin_EnterDungeon_Func(StageType.EquipDungeon, ElementalType.None);
        SoundSystem_Manager.Instance.PlayBgm_Func(SoundDataTable.BgmType.EquipDungeon);
    }

    /// <summary>
    /// Closes the pop-ups along with the screen, so none is still open when the player comes back.
    /// </summary>
    public void Deactivate_Func()
    {
        infoClass.Deactivate_Func();
        floorInfoClass.Deactivate_Func();
        keyEarnAdClass.Deactivate_Func();
        dungeonKeyClass.Deactivate_Func();
        groupObj.Shown = false;
    }

    public void SetLanguage_Func()
    {
        foreach (var row in floorElemClassArr) row.SetLanguage_Func();
    }

    public void EnterDungeon_Func(int floorID)
    {
        // When the manager refuses the entry, the player is offered the pop-up for earning keys.
        if (!UI_Dungeon_Manager.Instance.EnterDungeon_Func(floorID, Data.stage.equipDungeon_EnterCost))
            CallBtn_EarnKeyAD_Func();
    }

    /// <summary>
    /// Passes the current world's element, not the None held in Dungeon.
    /// </summary>
    public void ShowFloorInfo_Func(int floorID) => floorInfoClass.Activate_Func(GetCurrentElementalType, floorID);

    public void CallBtn_Close_Func() => UI_Dungeon_Manager.Instance.CloseFloorList_Func();

    public void CallBtn_Info_Func() => infoClass.Activate_Func();

    public void CallBtn_EarnKeyAD_Func() => keyEarnAdClass.Activate_Func(Dungeon);
}
