namespace Driftward.Game;

/// <summary>The red dot. It is on while its own node is shown.</summary>
public sealed class UI_NoticeMark_Script : Component
{
    public bool IsActivate => Node.Shown;

    public void Init_Func() => SetState_Func(false);

    public void SetState_Func(bool isOn) => Node.Shown = isOn;
}
