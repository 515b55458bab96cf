namespace Driftward.Game;

/// <summary>The pop-ups that lie above every screen.</summary>
public sealed class UI_Global_Manager : Component
{
    public IEnumerator Init_Cor(int layer) { yield break; }
}
