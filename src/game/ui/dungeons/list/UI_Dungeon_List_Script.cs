/*
 * Shows and hides the dungeon list by passing each call on to the elements of elemClassArr, which
 * do their own work. Init_Func prepares the elements, then Activate_Func and Deactivate_Func run
 * in pairs. The group is shown before the elements wake and hidden after they are put away.
 */
namespace Driftward.Game;

/// <summary>The list of the three towers and the equipment dungeon.</summary>
public sealed class UI_Dungeon_List_Script : Component
{
    public required Node groupObj;
    public required UI_DungeonElem_Script[] elemClassArr;

    public void Init_Func()
    {
        foreach (var elem in elemClassArr) elem.Init_Func();
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        foreach (var elem in elemClassArr) elem.Activate_Func();
        // Told only after the elements are active, so the tutorial starts on a list that is
        // already built.
        UI_TutorialSystem_Manager.Instance.OnBegin_EnterDungeonList_Func();
        SoundSystem_Manager.Instance.PlayBgm_Func(SoundDataTable.BgmType.Tower);
    }

    public void Deactivate_Func()
    {
        foreach (var elem in elemClassArr) elem.Deactivate_Func();
        groupObj.Shown = false;
    }

    /// <summary>
    /// Stops at the first element with a notice, and gives false for an empty array.
    /// </summary>
    public bool IsNoticeOn_Func() => elemClassArr.Any(elem => elem.IsNoticeOn_Func());

    /// <summary>The element matters only for a tower.</summary>
    public TutorialData_A_FocusingTarget.TargetClassData? GetTargetClassData_Func(StageType stageType, ElementalType elementalType) =>
        Array.Find(elemClassArr, elem => elem.GetStageType == stageType
            && (stageType != StageType.InfiniteTower || elem.GetBaseDungeonData.elementalType == elementalType))?.parts.targetClassData;

    public void SetLanguage_Func()
    {
        foreach (var elem in elemClassArr) elem.SetLanguage_Func();
    }
}
