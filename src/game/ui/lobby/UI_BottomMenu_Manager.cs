/*
 * Holds the lobby's menu values, by which UI_Lobby_Manager picks the screen to rewrite in a new
 * language and UI_Port_Manager clears its own tab.
 */
namespace Driftward.Game;

/// <summary>The lobby's tab bar.</summary>
public sealed class UI_BottomMenu_Manager : Component
{
    public static UI_BottomMenu_Manager Instance = null!;

    public enum MenuType
    {
        None = 0,
        Port = 10,
        MainLobby = 30,
        HeroManagement = 40,
        Shop = 50,
        Evolution = 60,
        Dungeon = 70,
    }

    public bool IsMainLobby_Func() => true;
}
