/*
 * Passes the menu type to the bottom menu, which finds the tab's node for the frame and selects
 * the tab on a press.
 */
namespace Driftward.Game;

/// <summary>A tab of the bottom menu.</summary>
public sealed class TutorialData_A_FT_Lobby_BottomTabBtn(UI_BottomMenu_Manager.MenuType menuType) : TutorialData_A_FocusingTarget
{
    public override TargetType GetTargetType => TargetType.Lobby_BottomTabBtn;

    public override TargetData GetTargetData_Func() => new(UI_BottomMenu_Manager.Instance.CallTuto_GetTargetData_Func(menuType));

    public override void SelectTarget_Func() => UI_BottomMenu_Manager.Instance.CallTuto_SelectTarget_Func(menuType);
}
