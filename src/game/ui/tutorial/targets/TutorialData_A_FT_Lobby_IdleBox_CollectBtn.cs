/*
 * Supplies the idle reward screen's collect button for the base class to frame and press.
 */
namespace Driftward.Game;

/// <summary>The idle rewards' collect button.</summary>
public sealed class TutorialData_A_FT_Lobby_IdleBox_CollectBtn : TutorialData_A_FT_Button
{
    public override TargetType GetTargetType => TargetType.Lobby_IdleBox_CollectBtn;

    protected override TargetClassData? Button => UI_IdleReward_Manager.Instance.GetTargetClassData;
}
