namespace Driftward.Game;

/// <summary>The stage map.</summary>
public sealed class UI_StageMap_Manager : Component
{
    public void Init_Func() { }
}
