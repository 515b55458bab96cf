/*
 * Shows the idle time and the rewards gathered in it, and pays them out. Activate_Func writes the
 * fixed texts and subscribes to the timer, whose callback then refreshes time, amounts and
 * advertisement offer while the screen is open. Collecting, with or without an advertisement, ends
 * in OnRewarding_Func, which reads the amounts anew, sends them off, resets the idle time and
 * closes. Every closing goes through CloseUI_Func, which ends the subscription and empties
 * wealthElemClassDic.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Shows what the crew has gathered since the last collection, and pays it out.</summary>
public sealed class UI_IdleReward_Manager : Component
{
    public static UI_IdleReward_Manager Instance = null!;

    public required ClipPlayer anim;
    public required Node groupObj, elemGroupTrf, goldBonusGroupObj, meatBonusGroupObj, adBtnGroupObj;
    public required Label titleTmp, getTmp, bonusGetTmp, timeTmp, goldTmp, meatTmp, expTmp, goldBonusTmp, meatBonusTmp, adBonusTmp;
    public required TutorialData_A_FocusingTarget.TargetClassData targetClassData;

    /// <summary>The id of the tutorial group after which the advertisement is offered.</summary>
    public required string adBtnActivateTuto;

    /// <summary>
    /// Items are created and paid in this order, and a type that is not listed is neither shown nor
    /// paid.
    /// </summary>
    private static readonly ItemType[] RewardTypes = [ItemType.Exp, ItemType.Gold, ItemType.Meat, ItemType.Star];

    /// <summary>
    /// Holds the item on show for each type, so that a timer call changes its quantity instead of
    /// adding a second one. An entry lasts from the first positive amount until the screen closes.
    /// </summary>
    private readonly Dictionary<ItemType, UI_ItemElem_Common_Script> wealthElemClassDic = [];

    public TutorialData_A_FocusingTarget.TargetClassData GetTargetClassData => targetClassData;

    private static UserSystem_Manager.Idle Idle => User.idle;

    private static float AdRate => Tuning.Value(GameDataKeys.Define_IDLEREWARD_RV_BONUSRATE);

    public void Init_Func(int layer)
    {
        if (layer == 0)
        {
            Instance = this;
            Deactivate_Func();
        }
        else if (layer == 1)
        {
            // Written once at the second step, unlike the texts that Activate_Func writes at each
            // opening.
            adBonusTmp.Text = AdRate.GetPercentStr_Func();
        }
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UIIdleRewardTitle);
        getTmp.SetLcz_Func(GameDataKeys.Localize_UIReceive);
        bonusGetTmp.SetLcz_Func(GameDataKeys.Localize_UIReceiveBonus);
        var rates = Idle.GetIdleRewardData_Func(1);
        (goldTmp.Text, meatTmp.Text, expTmp.Text) = (PerMinute(rates.gold), PerMinute(rates.meat), PerMinute(rates.exp));
        ShowBonus(ItemType.Gold, goldBonusGroupObj, goldBonusTmp);
        ShowBonus(ItemType.Meat, meatBonusGroupObj, meatBonusTmp);
        anim.Play_Func();
        StirStorage();
        // The idle time, the items and the advertisement button are filled by this callback alone;
        // nothing above writes them.
        TimeSystem_Manager.Subscribe_OnTimer_Func(CallDel_OnTimer_Func, true);
    }

    public void Deactivate_Func() => CloseUI_Func(isTutoCall: false);

    public void CloseUI_Func(bool isTutoCall)
    {
        // Ending the subscription belongs with clearing the items: a later timer call would create
        // them again on the hidden screen.
        TimeSystem_Manager.Unsubscribe_OnTimer_Func(CallDel_OnTimer_Func);
        foreach (var elem in wealthElemClassDic.Values) elem.Deactivate_Func();
        wealthElemClassDic.Clear();
        groupObj.Shown = adBtnGroupObj.Shown = false;
        // Only the player's own closing, by the close button or by collecting, is reported to the
        // tutorial. Deactivate_Func also runs at initialisation and when the lobby is hidden, and
        // must not count as a step.
        if (isTutoCall) UI_TutorialSystem_Manager.Instance.OnBegin_UiClose_Func(TutorialData_Begin_UiClose.CloseUi.IdleReward);
    }

    public void CallBtn_OnIdleReward_Func()
    {
        // The test guards this entry alone; Activate_Func opens the screen without it.
        if (!UI_BattlePrepare_Manager.Instance.IsActive && !Field_Lobby_Manager.Instance.IsWorldClearPlaying) Activate_Func();
    }

    public void CallBtn_Collect_Func() => OnRewarding_Func(isShowAD: false);

    /// <summary>
    /// The payout is in the callback, so nothing is paid unless the advertisement system calls it,
    /// and the amounts are those of that moment, not of the tap.
    /// </summary>
    public void CallBtn_ShowAD_Func() =>
        ADvertiseSystem_Manager.Instance.ShowAD_Func(() => OnRewarding_Func(isShowAD: true), ADvertiseSystem_Manager.AdType.IdleReward);

    public void CallBtn_Close_Func() => CloseUI_Func(isTutoCall: true);

    /// <summary>Makes the storage box jump and sparkle.</summary>
    /// <param name="fillRatio">0 for how full it is now.</param>
    internal static void StirStorage(float fillRatio = 0)
    {
        var storage = Field_Lobby_Manager.Instance.storageClass;
        storage.OnEffectIdleBox_Func(fillRatio);
        storage.PlayAni_Func();
    }

    private static string PerMinute(int amount) => $"+{amount.ToString_Func()}/{Lcz.Text(GameDataKeys.Localize_Minute)}";

    private static void ShowBonus(ItemType itemType, Node badge, Label label)
    {
        // The bonus value is a factor in which 1 means no bonus: 1.25 leaves 0.25, shown as a
        // percentage, and 1 hides the badge.
        float bonus = Idle.GetBonusValue_Func(itemType) - 1;
        (badge.Shown, label.Text) = (bonus > 0, "+" + bonus.GetPercentStr_Func());
    }

    private void CallDel_OnTimer_Func(DateTime now)
    {
        var idleTime = Idle.GetIdleRewardTime_Func(out _);
        timeTmp.Text = $"{Lcz.Text(GameDataKeys.Localize_UIIdleTime)} : {Texts.GetLcz_Func(idleTime, false)}";
        var amounts = Idle.GetIdleRewardData_Func(out _);
        foreach (var itemType in RewardTypes) ShowAmount(itemType, amounts.GetItemQuantity_Func(itemType));
        ShowAdOffer(idleTime);
    }

    private void ShowAmount(ItemType itemType, int amount)
    {
        // A type gets no item until its amount is above 0, so a fresh period starts with an empty
        // list that fills as amounts arrive.
        if (amount <= 0) return;
        if (wealthElemClassDic.TryGetValue(itemType, out var elem)) elem.SetQuantity_Func(amount);
        else wealthElemClassDic[itemType] = UI_ItemElem_Common_Script.Activate_Func(itemType, amount, elemGroupTrf)!;
    }

    private void ShowAdOffer(TimeSpan idleTime)
    {
        var tutorial = User.tutorial;
        // Whole minutes are compared, and hours count in: 9 minutes 59 seconds is 9 and misses a
        // minimum of 10, while 2 hours is 120.
        bool isOffered = (tutorial.IsClearTutoAll_Func() || tutorial.IsClearTuto_Func(adBtnActivateTuto))
            && (int)idleTime.TotalMinutes >= Tuning.Value(GameDataKeys.Define_IDLEREWARD_RV_MINTIME);
        // This runs at each timer call, so the impression is logged only when the button turns
        // from hidden to shown. The test must therefore come before the assignment below. Closing
        // hides the button, so the next opening can log again.
        if (isOffered && !adBtnGroupObj.Shown) LogSystem_Manager.Instance.SetAD_Impression_Func(ADvertiseSystem_Manager.AdType.IdleReward);
        adBtnGroupObj.Shown = isOffered;
    }

    private void OnRewarding_Func(bool isShowAD)
    {
        var amounts = Idle.GetIdleRewardData_Func(out float fillRatio);
        // The factor is applied before the filter, so the choice of types and the quantities sent
        // off rest on the same amounts.
        if (isShowAD) amounts = amounts.SetMultiple_Func(AdRate);
        ItemType[] earned = [.. RewardTypes.Where(itemType => amounts.GetItemQuantity_Func(itemType) > 0)];
        foreach (var itemType in earned)
        {
            // The reward flies from its item on screen. A type that reached its first unit since
            // the last timer call has no item yet and starts from the group instead. This must
            // happen before CloseUI_Func empties the dictionary.
            var start = wealthElemClassDic.GetValueOrDefault(itemType)?.Node ?? elemGroupTrf;
            UI_Curve_Manager.Instance.Activate_Wealth_Func(start.Position, itemType, amounts.GetItemQuantity_Func(itemType));
        }

        // With nothing earned the idle time is not reset, so time too short for a first unit goes
        // on counting; the screen closes all the same.
        if (earned.Length > 0)
        {
            Idle.SetIdleRewardTime_Func();
            // The ratio read before the reset is passed, because 0 would make the box use its
            // present fill, which now belongs to the new period.
            StirStorage(fillRatio);
            User.log.SetTakeIdleReward_Func();
        }

        CloseUI_Func(isTutoCall: true);
    }
}
