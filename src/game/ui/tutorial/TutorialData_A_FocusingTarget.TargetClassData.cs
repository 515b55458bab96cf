namespace Driftward.Game;

public partial class TutorialData_A_FocusingTarget
{
    /// <summary>What a screen offers the tutorial to point at and press.</summary>
    public sealed class TargetClassData
    {
        public required Node targetRtrf;
        public required UI_Button_Script targetBtnClass;

        public Node CallTuto_GetTargetData_Func() => targetRtrf;

        public void CallTuto_SelectTarget_Func() => targetBtnClass.OnPointerClick_Func(isInvokeBtn: true);
    }
}
