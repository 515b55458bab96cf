/*
 * Supplies the confirm pop-up's button, which the base class frames and presses.
 */
namespace Driftward.Game;

/// <summary>The confirm pop-up's buy button.</summary>
public sealed class TutorialData_A_FT_PopUp_Confirm_BuyBtn : TutorialData_A_FT_Button
{
    public override TargetType GetTargetType => TargetType.PopUp_Confirm_BuyBtn;

    protected override TargetClassData? Button => UI_ConfirmPopUp_Manager.Instance.GetTargetClassData;
}
