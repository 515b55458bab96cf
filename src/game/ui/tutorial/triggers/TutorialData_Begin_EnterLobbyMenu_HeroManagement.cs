namespace Driftward.Game;

/// <summary>The hero tab has been selected.</summary>
public sealed class TutorialData_Begin_EnterLobbyMenu_HeroManagement : TutorialData_Begin_EnterLobbyMenu
{
    public override BeginType GetBeginType => BeginType.Enter_LobbyMenu_HeroManagement;
}
