/*
 * Keeps the lobby's top bar in step with the player's items and heroes. Init_Func passes its layer
 * on to the counters, and layer 0 also sets Instance and indexes the counters by item type for the
 * icon and punch methods. Activate_Func subscribes to hero changes and Deactivate_Func undoes it,
 * so the two belong in pairs. A hero change reaches the power label through SyncUserPower_Func,
 * which waits and then runs ShowPower.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The bar of counters across the top of the lobby, with the player's level and power.</summary>
public sealed class UI_Top_Manager : Component
{
    private const float PowerSyncDelay = 1;

    public static UI_Top_Manager Instance = null!;

    public required Node groupObj, optionBtnObj;
    public required UI_Top_UserExp_Script userExpClass;
    public required Label userPowerTmp;

    /// <summary>Every counter, <see cref="userExpClass"/> among them.</summary>
    public required UI_Top_Resource_Script[] resourceClassArr;

    private readonly Dictionary<ItemType, UI_Top_Resource_Script> wealthDataDic = [];
    /// <summary>
    /// The latest scheduled refresh. It is null before the first one and stays in place after it
    /// ends, so IsRunning decides whether one is pending.
    /// </summary>
    private Routine? syncUserPowerCor;

    public UI_Top_UserExp_Script UserExpClass => userExpClass;

    private static UserSystem_Manager.Hero Heroes => User.hero;

    public void Init_Func(int layer)
    {
        foreach (var counter in resourceClassArr) counter.Init_Func(layer);
        if (layer != 0) return;
        Instance = this;
        // Of two counters with the same type the first keeps the entry. The second still runs but
        // cannot be reached by type.
        foreach (var counter in resourceClassArr) wealthDataDic.TryAdd(counter.resourceType, counter);
        Deactivate_Func(isInit: true);
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        foreach (var counter in resourceClassArr) counter.Activate_Func();
        ShowPower();
        Heroes.Subscribe_UserHeroNumChanged_Func(CallDel_HeroesChanged_Func);
        Heroes.Subscribe_Grade_Func(CallDel_HeroesChanged_Func);
        Heroes.Subscribe_Level_Func(CallDel_HeroesChanged_Func);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // At setup nothing is subscribed yet, so hiding is enough.
        if (!isInit)
        {
            foreach (var counter in resourceClassArr) counter.Deactivate_Func();
            Heroes.Unsubscribe_UserHeroNumChanged_Func(CallDel_HeroesChanged_Func);
            Heroes.Unsubscribe_Grade_Func(CallDel_HeroesChanged_Func);
            Heroes.Unsubscribe_Level_Func(CallDel_HeroesChanged_Func);
        }

        groupObj.Shown = false;
    }

    public bool IsTopItemType_Func(ItemType itemType) => wealthDataDic.ContainsKey(itemType);

    /// <summary>
    /// Throws for a type without a counter, as do the two punch methods below; IsTopItemType_Func
    /// tells beforehand.
    /// </summary>
    public Vector2 GetIconPos_Func(ItemType itemType) => wealthDataDic[itemType].GetIconPos_Func();

    public void OnPunch_Func(ItemType itemType) => wealthDataDic[itemType].OnPunch_Func();

    public void CallCurveElem_OnPunch_Func(ItemType itemType) => wealthDataDic[itemType].CallCurveElem_OnPunch_Func();

    /// <summary>Refreshes the power label. Requests made while one is pending merge into it.</summary>
    public void SyncUserPower_Func(bool isImmediately = false)
    {
        // A null or finished routine lets a new one start. An immediate request does not shorten a
        // pending wait: made 0.3 s into it, the label still changes after the remaining 0.7 s.
        if (syncUserPowerCor is not { IsRunning: true })
            syncUserPowerCor = Coroutine_C.Invoke_Func(ShowPower, isImmediately ? 0 : PowerSyncDelay);
    }

    public void CallBtn_Option_Func() => UI_Option_Manager.Instance.Activate_Func();

    private void CallDel_HeroesChanged_Func() => SyncUserPower_Func();

    private void ShowPower() => userPowerTmp.Text = User.common.GetUserPower_Func().ToString_Func();
}
