/*
 * Leaves both halves to the main lobby's manager: one call returns the node to frame, the other
 * performs the button's press.
 */
namespace Driftward.Game;

/// <summary>The lobby's adventure button.</summary>
public sealed class TutorialData_A_FT_Lobby_AdventureBtn : TutorialData_A_FocusingTarget
{
    public override TargetType GetTargetType => TargetType.Lobby_AdventureBtn;

    public override TargetData GetTargetData_Func() => new(UI_MainLobby_Manager.Instance.CallTuto_GetTargetData_AdventureBtn_Func());

    public override void SelectTarget_Func() => UI_MainLobby_Manager.Instance.CallTuto_SelectAdventureBtn_Func();
}
