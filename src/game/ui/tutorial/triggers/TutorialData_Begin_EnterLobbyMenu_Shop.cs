namespace Driftward.Game;

/// <summary>The shop tab has been selected.</summary>
public sealed class TutorialData_Begin_EnterLobbyMenu_Shop : TutorialData_Begin_EnterLobbyMenu
{
    public override BeginType GetBeginType => BeginType.Enter_LobbyMenu_Shop;
}
