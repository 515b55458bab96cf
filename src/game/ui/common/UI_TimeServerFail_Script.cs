namespace Driftward.Game;

/// <summary>Says that the time server could not be reached.</summary>
public sealed class UI_TimeServerFail_Script : Component
{
    public IEnumerator Init_Cor() { yield break; }

    public IEnumerator Actiavte_Cor() { yield break; }
}
