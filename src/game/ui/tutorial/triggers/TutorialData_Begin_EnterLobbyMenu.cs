namespace Driftward.Game;

/// <summary>A tab of the bottom menu has been selected.</summary>
public abstract class TutorialData_Begin_EnterLobbyMenu : TutorialData_Begin;
