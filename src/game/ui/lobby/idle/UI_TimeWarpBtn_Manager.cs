/*
 * Shows the time-warp button and keeps its notice mark in step with the account's use count.
 * Activate_Func subscribes to that count and to midnight, and both the activation and the midnight
 * callback run CheckTimeWarpCount_Func, which resets the count when it is due. The count callback
 * sets the mark and has the bottom menu recheck the main tab, whose own mark depends on this one.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The lobby's time-warp button. It is marked while the day's free use is left, and starts each day's count afresh.</summary>
public sealed class UI_TimeWarpBtn_Manager : Component
{
    public static UI_TimeWarpBtn_Manager Instance = null!;

    public required UI_NoticeMark_Script noticeMarkClass;

    public bool IsNoticeMarkOn => noticeMarkClass.IsActivate;

    private static UserSystem_Manager.Common Account => User.common;

    public void Init_Func()
    {
        Instance = this;
        noticeMarkClass.Init_Func();
        Deactivate_Func(isInit: true);
    }

    public void Activate_Func()
    {
        Node.Shown = true;
        Account.Subscribe_TimeWarpCnt_Func(CallDel_TimeWarpCntChanged_Func, true);
        CheckTimeWarpCount_Func();
        TimeSystem_Manager.Subscribe_Midnight_Func(CallDel_Midnight_Func);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // Init_Func closes the button before anything is subscribed, so only later calls
        // unsubscribe.
        if (!isInit)
        {
            Account.Unsubscribe_TimeWarpCnt_Func(CallDel_TimeWarpCntChanged_Func);
            TimeSystem_Manager.Unsubscribe_Midnight_Func(CallDel_Midnight_Func);
        }

        Node.Shown = false;
    }

    public void CheckTimeWarpCount_Func()
    {
        // A count of 0 needs no reset, and any other count stands until Now reaches the midnight
        // worked out from the last use.
        if (Account.GetTimeWarpUseCnt_Func() <= 0 || TimeSystem_Manager.Now < Account.GetTimeWarpUsedTime_Func().GetMidNight_Func())
            return;
        Account.ResetTimeWarpCnt_Func(true);
        // An open pop-up does not follow the count by itself, so it is redrawn here.
        if (UI_TimeWarp_Manager.Instance.IsActive) UI_TimeWarp_Manager.Instance.SyncInfo_Func();
    }

    public void CallBtn_TimeWarp_Func() => UI_TimeWarp_Manager.Instance.Activate_Func();

    private void CallDel_TimeWarpCntChanged_Func(int count)
    {
        noticeMarkClass.SetState_Func(count == 0);
        UI_BottomMenu_Manager.Instance.CheckNoticeState_Func(UI_BottomMenu_Manager.MenuType.MainLobby);
    }

    private void CallDel_Midnight_Func() => CheckTimeWarpCount_Func();
}
