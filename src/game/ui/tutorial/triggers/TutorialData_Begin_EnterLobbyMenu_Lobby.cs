namespace Driftward.Game;

/// <summary>The lobby tab has been selected.</summary>
public sealed class TutorialData_Begin_EnterLobbyMenu_Lobby : TutorialData_Begin_EnterLobbyMenu
{
    public override BeginType GetBeginType => BeginType.Enter_LobbyMenu_Lobby;
}
