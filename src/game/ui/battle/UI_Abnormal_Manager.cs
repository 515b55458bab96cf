namespace Driftward.Game;

/// <summary>Status-effect icons over characters.</summary>
public sealed class UI_Abnormal_Manager : Component
{
    public void Init_Func() { }
}
