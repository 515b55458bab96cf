namespace Driftward.Game;

/// <summary>The ship's tab, which is marked while one of the ship's buttons is.</summary>
public sealed class UI_BottomMenu_MainLobby_Script : UI_BottomMenu_Script
{
    protected override bool HasNotice =>
        UI_InventoryBtn_Manager.Instance.IsNoticeMarkOn || UI_QuestBtn_Manager.Instance.IsNoticeMarkOn
        || UI_TimeWarpBtn_Manager.Instance.IsNoticeMarkOn;
}
