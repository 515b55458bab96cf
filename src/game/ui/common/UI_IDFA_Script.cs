/*
 * Supplies two coroutines that end on their first step, showing nothing.
 */
namespace Driftward.Game;

/// <summary>Explains the tracking-consent prompt.</summary>
public sealed class UI_IDFA_Script : Component
{
    public IEnumerator Init_Cor() { yield break; }

    public IEnumerator Activate_Cor() { yield break; }
}
