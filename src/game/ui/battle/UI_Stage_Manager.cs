namespace Driftward.Game;

/// <summary>The hub of the battle screens.</summary>
public sealed class UI_Stage_Manager : Component
{
    public IEnumerator Init_Cor(int layer) { yield break; }
}
