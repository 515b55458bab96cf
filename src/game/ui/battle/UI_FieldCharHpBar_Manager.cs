namespace Driftward.Game;

/// <summary>Health bars over characters.</summary>
public sealed class UI_FieldCharHpBar_Manager : Component
{
    public void Init_Func() { }
}
