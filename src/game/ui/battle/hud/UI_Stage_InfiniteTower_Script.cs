/*
 * Two kinds of stage share this panel: each entry method turns its own stage data into a floor
 * text, and Show displays it. The monster count comes separately, through
 * SetRemainMonsterNum_Func.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The floor and the count of monsters left, in a tower or in the equipment dungeon.</summary>
public sealed class UI_Stage_InfiniteTower_Script : Component
{
    public required Node groupObj;
    public required Label remianMonsterNumTmp, floorTmp;

    public void Activate_Tower_Func(string stageDataKey) =>
        Show(UI_Dungeon_Manager.GetFloorStr_Tower_Func(Data.stage.GetTowerData_Func(stageDataKey)));

    public void Activate_EquipDungeon_Func(string stageDataKey) => Show(UI_Dungeon_Manager.GetFloorStr_Func(
        StageType.EquipDungeon, Data.stage.GetEquipDungeonData_Func(stageDataKey).floorID));

    /// <summary>
    /// Show does not reset this label, so the last count stays until a new one is set here.
    /// </summary>
    public void SetRemainMonsterNum_Func(int num) => remianMonsterNumTmp.SetText_Func(num);

    public void Deactivate_Func() => groupObj.Shown = false;

    private void Show(string floor) => (groupObj.Shown, floorTmp.Text) = (true, floor);
}
