namespace Driftward.Game;

/// <summary>The evolution tab has been selected.</summary>
public sealed class TutorialData_Begin_EnterLobbyMenu_Evolution : TutorialData_Begin_EnterLobbyMenu
{
    public override BeginType GetBeginType => BeginType.Enter_LobbyMenu_Evolution;
}
