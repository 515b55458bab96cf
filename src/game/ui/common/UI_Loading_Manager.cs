namespace Driftward.Game;

/// <summary>The curtain that covers a change of scene.</summary>
public sealed class UI_Loading_Manager : Component
{
    public static UI_Loading_Manager Instance = null!;

    public IEnumerator Init_Cor() { yield break; }

    public void Activate_Func(bool isCloseStartCallSelf, Action? openDoneCallback) { }
}
