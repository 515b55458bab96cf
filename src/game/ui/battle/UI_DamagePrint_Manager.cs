namespace Driftward.Game;

/// <summary>Floating combat numbers.</summary>
public sealed class UI_DamagePrint_Manager : Component
{
    public void Init_Func() { }
}
