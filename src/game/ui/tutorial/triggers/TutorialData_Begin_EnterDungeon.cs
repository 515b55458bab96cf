/*
 * Compares stage type and element together as a tuple, so a dungeon that matches in only one of
 * them does not pass.
 */
namespace Driftward.Game;

/// <summary>One dungeon's screen has opened.</summary>
public sealed class TutorialData_Begin_EnterDungeon(DataBase_Manager.Stage.BaseStageData baseDungeonData) : TutorialData_Begin
{
    public override BeginType GetBeginType => BeginType.Enter_Dungeon;

    public bool IsCorrent_Func(StageType stageType, ElementalType elementalType) =>
        (stageType, elementalType) == (baseDungeonData.stageType, baseDungeonData.elementalType);
}
