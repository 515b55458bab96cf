/*
 * Runs the pop-up that pays a fixed span of idle rewards at once. Activate_Func takes one snapshot
 * of the reward data, which both the shown elements and the payout read, and SyncInfo_Func picks
 * the free, advertisement or done button from the day's use count. Both collect buttons lead to
 * SetReward_Func, which fills the reward pop-up, records the use and closes this one.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Pays some hours of idle rewards at once: free the first time each day, then for an advertisement.</summary>
public sealed class UI_TimeWarp_Manager : Component
{
    private const float RewardElemScale = 1.236f;

    public static UI_TimeWarp_Manager Instance = null!;

    public required ClipPlayer anim;
    public required Node groupObj, elemGroupTrf, freeBtnGroupObj, collectBtnGroupObj, doneBtnGroupObj;
    public required Label titleTmp, descTmp, resetTitleTmp, resetTimeTmp, remianCntTmp, bgCloseTmp, freeBtnTmp, collectBtnTmp, doneBtnTmp;
    public required UI_NoticeMark_Script noticeMarkClass;

    private static readonly ItemType[] RewardTypes = [ItemType.Gold, ItemType.Meat, ItemType.Star, ItemType.Exp];

    private readonly List<UI_ItemElem_Common_Script> rewardElemList = [];
    private DataBase_Manager.Define.IdleRewardData idleRewardData;
    /// <summary>
    /// Non-null while the reset countdown runs, which keeps a second activation from starting
    /// another.
    /// </summary>
    private Routine? timerCor;

    /// <summary>Whether the pop-up is open.</summary>
    public new bool IsActive => groupObj.Shown;

    public void Init_Func()
    {
        Instance = this;
        Deactivate_Func();
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        anim.Play_Func();
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UIRapidHuntName);
        descTmp.SetLcz_Func(GameDataKeys.Localize_UIRapidHuntDesc);
        bgCloseTmp.SetLcz_Func(GameDataKeys.Localize_UICloseEmptySpace);
        freeBtnTmp.SetLcz_Func(GameDataKeys.Localize_UIFree);
        collectBtnTmp.SetLcz_Func(GameDataKeys.Localize_UIReceive);
        doneBtnTmp.SetLcz_Func(GameDataKeys.Localize_UIComplete);
        // Must be set before SyncInfo_Func, because ShowRewards reads its amounts from here.
        idleRewardData = User.idle.GetIdleRewardData_Func(Tuning.Count(GameDataKeys.Define_RAPIDHUNTING_TIME));
        timerCor ??= Coroutine_C.StartCoroutine_Func(SetTime_Cor());
        SyncInfo_Func();
    }

    public void SyncInfo_Func()
    {
        int used = User.common.GetTimeWarpUseCnt_Func(), max = Data.define.timeWarpCntMax;
        // Exactly one button group shows. With a maximum of 3, a count of 0 gives the free button,
        // 1 and 2 give the advertisement button, and 3 gives the done button.
        bool isDone = used >= max, needsAd = !isDone && used > 0;
        remianCntTmp.Text = Lcz.Format(GameDataKeys.Localize_UIRemainingCnt, max - used, max);
        (doneBtnGroupObj.Shown, collectBtnGroupObj.Shown, freeBtnGroupObj.Shown) = (isDone, needsAd, !isDone && !needsAd);
        // This mark points at the advertisement use, while the lobby button's mark is on only at a
        // count of 0.
        noticeMarkClass.SetState_Func(needsAd);
        if (needsAd) LogSystem_Manager.Instance.SetAD_Impression_Func(ADvertiseSystem_Manager.AdType.TimeWarp);
        // SyncInfo_Func can run again while the pop-up is open, and the check for an empty list
        // keeps the reward elements from being added twice. Once the uses are spent, no rewards
        // are listed.
        if (!isDone && rewardElemList.Count == 0) ShowRewards();
    }

    public void Deactivate_Func()
    {
        rewardElemList.CloseAll(elem => elem.Deactivate_Func());
        timerCor?.Stop();
        (timerCor, idleRewardData) = (null, default);
        groupObj.Shown = false;
    }

    public void CallBtn_Collect_Free_Func() => SetReward_Func();

    public void CallBtn_Collect_AD_Func() =>
        ADvertiseSystem_Manager.Instance.ShowAD_Func(SetReward_Func, ADvertiseSystem_Manager.AdType.TimeWarp);

    public void CallBtn_CollectedDone_Func() => Toast(UI_Toast_Manager.ToastType.TimeWarp_CollectDone);

    public void CallBtn_Close_Func() => Deactivate_Func();

    private static void CallDel_RewardCollected_Func() => Field_Lobby_Manager.Instance.TimeWarpDone_Func();

    private void ShowRewards()
    {
        foreach (var itemType in RewardTypes)
        {
            int amount = idleRewardData.GetItemQuantity_Func(itemType);
            // A null result is skipped, so the list holds only elements that can be deactivated
            // later.
            if (UI_ItemElem_Common_Script.Activate_Func(itemType, amount, elemGroupTrf, RewardElemScale) is { } elem)
                rewardElemList.Add(elem);
        }
    }

    private void SetReward_Func()
    {
        var popUp = UI_RewardPopUp_Manager.Instace;
        foreach (var itemType in RewardTypes) popUp.AddElem_Func(itemType, idleRewardData.GetItemQuantity_Func(itemType));
        popUp.Activate_Func(UI_RewardPopUp_Manager.ActiveType.Reward, CallDel_RewardCollected_Func);
        Field_Lobby_Manager.Instance.OnTimeWarp_Func();
        User.log.SetTimeWarp_Func();
        User.common.OnTimeWarp_Func(true);
        // Closing comes last because it sets idleRewardData back to default, and the amounts added
        // above are read from it.
        Deactivate_Func();
    }

    private IEnumerator SetTime_Cor()
    {
        resetTitleTmp.SetLcz_Func(GameDataKeys.Localize_UIResetTime);
        // SetTime_Cor is a plain method and not an iterator, so the title is set as soon as it is
        // called. Only the returned routine repeats, rewriting the time left until midnight.
        return Countdown.Forever_Cor(() => resetTimeTmp.Text = TimeSystem_Manager.GetRemainMidNight_Func().ToString_HMS_Func());
    }
}
