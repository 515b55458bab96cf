/*
 * Offers the lobby through a static Instance, which tombstones use to place revived heroes.
 */
namespace Driftward.Game;

/// <summary>The lobby field.</summary>
public sealed class Field_Lobby_Manager : Component
{
    public static Field_Lobby_Manager Instance = null!;

    public void EnterLobby_FromInit_Func() { }
}
