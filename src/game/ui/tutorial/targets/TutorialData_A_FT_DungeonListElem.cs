/*
 * Finds the row by the dungeon's stage type and element; the base class then frames and presses
 * what the list returns.
 */
namespace Driftward.Game;

/// <summary>A row of the dungeon list.</summary>
public sealed class TutorialData_A_FT_DungeonListElem(DataBase_Manager.Stage.BaseStageData baseDungeonData) : TutorialData_A_FT_Button
{
    public override TargetType GetTargetType => TargetType.Dungeon_ListElem;

    protected override TargetClassData? Button =>
        UI_Dungeon_Manager.Instance.GetTargetClassData_ListElem_Func(baseDungeonData.stageType, baseDungeonData.elementalType);
}
