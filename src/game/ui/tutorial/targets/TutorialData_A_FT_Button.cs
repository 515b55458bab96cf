namespace Driftward.Game;

/// <summary>A target whose screen hands over the button itself.</summary>
public abstract class TutorialData_A_FT_Button : TutorialData_A_FocusingTarget
{
    protected abstract TargetClassData? Button { get; }

    public override TargetData GetTargetData_Func() => new(Button?.CallTuto_GetTargetData_Func());

    public override void SelectTarget_Func() => Button?.CallTuto_SelectTarget_Func();
}
