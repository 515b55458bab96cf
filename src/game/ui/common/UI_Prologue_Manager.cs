namespace Driftward.Game;

/// <summary>The story told on a first start.</summary>
public sealed class UI_Prologue_Manager : Component
{
    public IEnumerator Init_Cor() { yield break; }

    public void Activate_Func() { }

    public void Deactivate_Func() { }
}
