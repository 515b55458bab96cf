/*
 * Takes the rectangle to frame straight from battle preparation's adventureBtnRtrf, while the
 * press goes through that screen's own tutorial method.
 */
namespace Driftward.Game;

/// <summary>Battle preparation's enter button.</summary>
public sealed class TutorialData_A_FT_BattlePrepare_EnterStageBtn : TutorialData_A_FocusingTarget
{
    public override TargetType GetTargetType => TargetType.BattlePrepare_EnterStageBtn;

    public override TargetData GetTargetData_Func() => new(UI_BattlePrepare_Manager.Instance.adventureBtnRtrf);

    public override void SelectTarget_Func() => UI_BattlePrepare_Manager.Instance.CallTuto_SelectTarget_AdventureBtn_Func();
}
