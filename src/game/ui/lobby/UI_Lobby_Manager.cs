namespace Driftward.Game;

/// <summary>The hub of the lobby screens.</summary>
public sealed class UI_Lobby_Manager : Component
{
    public IEnumerator Init_Cor(int layer) { yield break; }
}
