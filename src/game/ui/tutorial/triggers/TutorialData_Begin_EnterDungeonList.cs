namespace Driftward.Game;

/// <summary>The list of dungeons has opened.</summary>
public sealed class TutorialData_Begin_EnterDungeonList : TutorialData_Begin
{
    public override BeginType GetBeginType => BeginType.Enter_DungeonList;
}
