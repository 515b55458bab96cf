namespace Driftward.Game;

/// <summary>The dungeon tab has been selected.</summary>
public sealed class TutorialData_Begin_EnterLobbyMenu_InfiniteTower : TutorialData_Begin_EnterLobbyMenu
{
    public override BeginType GetBeginType => BeginType.Enter_LobbyMenu_Tower;
}
