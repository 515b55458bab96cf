/*
 * Base of the triggers, whose type is the key under which the tutorial manager files a group.
 */
namespace Driftward.Game;

/// <summary>A moment at which a group may start.</summary>
public abstract class TutorialData_Begin
{
    public enum BeginType
    {
        None = 0,
        EnergyCharging = 10,
        EnterLobby = 20,
        UiActivate_BattlePrepare = 30,
        HaveItem = 40,
        UiClose = 50,
        Enter_LobbyMenu_Shop = 60,
        Enter_LobbyMenu_Evolution = 70,
        Enter_LobbyMenu_Lobby = 80,
        Enter_LobbyMenu_HeroManagement = 90,
        Enter_LobbyMenu_Tower = 100,
        Enter_DungeonList = 200,
        Enter_Dungeon = 210,
    }

    /// <summary>
    /// Must stay constant for an instance, since the manager reads it again to remove a finished
    /// group.
    /// </summary>
    public abstract BeginType GetBeginType { get; }
}
