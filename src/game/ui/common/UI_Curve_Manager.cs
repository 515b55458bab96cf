namespace Driftward.Game;

/// <summary>Flies resource icons to their counters.</summary>
public sealed class UI_Curve_Manager : Component
{
    public static UI_Curve_Manager Instance = null!;

    public void Init_Func(int layer) { }

    public void OnApplicationQuit_Func() { }
}
