/*
 * Supplies the main lobby's idle box button, which the base class frames and presses.
 */
namespace Driftward.Game;

/// <summary>The storage box.</summary>
public sealed class TutorialData_A_FT_Lobby_IdleBoxBtn : TutorialData_A_FT_Button
{
    public override TargetType GetTargetType => TargetType.Lobby_IdleBoxBtn;

    protected override TargetClassData? Button => UI_MainLobby_Manager.Instance.idleBoxBtnClass.GetTargetClassData;
}
