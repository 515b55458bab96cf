/*
 * Supplies two coroutines that end on their first step, showing nothing.
 */
namespace Driftward.Game;

/// <summary>The privacy notice.</summary>
public sealed class UI_PrivacyPolicy_Script : Component
{
    public IEnumerator Init_Cor() { yield break; }

    public IEnumerator Actiavte_Cor() { yield break; }
}
