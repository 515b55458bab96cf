/*
 * Counts experience icons in flight and holds the level-up pop-up back until they have landed.
 * OnCurveElem_Func books a launch; EnterExpElem_Func books a landing, gains the level and adds its
 * diamonds to waitingReward; OpenWhenDue then schedules Activate_Func. Activate_Func moves the
 * waiting debt to shownReward, and Close sends it flying and leads either to the next pop-up or to
 * FollowUp. Keeping two debts and two level counts lets levels arrive while a pop-up is open.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Turns landing experience icons into player levels, and pays their diamonds in a pop-up once the last icon is in.</summary>
public sealed class UI_UserLvUp_Manager : Component
{
    private const float OpenDelay = .5f, FollowUpDelay = 1, RewardElemScale = 1.674f;

    public static UI_UserLvUp_Manager Instance = null!;

    public required ClipPlayer mainAnim;
    public required ParticleEmitter ps;

    /// <summary>Blocks the lobby from the launch of the deciding experience until the diamonds have flown.</summary>
    public required Node wallObj;

    public required Node groupObj, itemElemGroupTrf;
    public required Label lvTmp, titleTmp, bonusTmp, bonusValueTmp, closeDescTmp;

    private UI_ItemElem_Script? itemElemClass;
    private Routine? activateCor;
    /// <summary>
    /// Levels covered by the open pop-up, and icons launched but not yet landed.
    /// </summary>
    private int shownLvUpCnt, reserveExpElem;

    /// <summary>The diamonds of the levels that wait for a pop-up, and of those in the open one.</summary>
    private Debt? waitingReward, shownReward;

    /// <summary>Levels gained whose pop-up has not closed yet.</summary>
    public int ReserverLvUpCnt { get; private set; }

    private static UserSystem_Manager.Common Account => User.common;

    private static int HeldExp => User.item.GetItemQuantity_Func(ItemType.Exp);

    private static float AdRate => Tuning.Value(GameDataKeys.Define_USERLEVEL_REWARD_RATE);

    private Debt WaitingReward => waitingReward ??= User.ledger.Owe(ItemType.Diamond, 0);

    public void Init_Func()
    {
        Instance = this;
        Deactivate_Func(isInit: true);
    }

    public void OnCurveElem_Func(int addExp, int elemNum)
    {
        // The answer is used only to raise the wall; levels are counted and rewarded on landing.
        if (Account.TryUserLvUp_Func(Saturating.Add(HeldExp, addExp), true)) wallObj.Shown = true;
        reserveExpElem += elemNum;
    }

    /// <summary>One experience icon has landed; it brings one level at most.</summary>
    public void EnterExpElem_Func()
    {
        if (Account.TryUserLvUp_Func(HeldExp, false))
        {
            // Testing for the exact level is enough here, because a landing brings one level at
            // most and cannot jump over DueLevel.
            if (Account.UserLv == UI_Review_Manager.DueLevel) UI_Review_Manager.Instance?.SetReserve_Func();
            ReserverLvUpCnt++;
            WaitingReward.Raise(Account.GetUserLvUpRewardQuantity_Func(Account.UserLv));
        }

        reserveExpElem = Math.Max(0, reserveExpElem - 1);
        // Runs on every landing, since the icon that brings the level need not be the last. With
        // three icons and a level on the second, the pop-up waits for the third.
        OpenWhenDue();
    }

    /// <summary>
    /// Levels gained from here on start a fresh debt. With 2 levels shown and 1 arriving meanwhile,
    /// ReserverLvUpCnt is 3; Close subtracts the 2, and the remaining level gets its own pop-up.
    /// </summary>
    public void Activate_Func()
    {
        (shownReward, waitingReward, shownLvUpCnt) = (WaitingReward, null, ReserverLvUpCnt);
        groupObj.Shown = true;
        mainAnim.Play_Func();
        lvTmp.Text = Account.UserLv.ToString_Func();
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UILevelUpTitle);
        itemElemClass = UI_ItemElem_Common_Script.Activate_Func(ItemType.Diamond, shownReward.Quantity, itemElemGroupTrf, RewardElemScale);
        bonusTmp.SetLcz_Func(GameDataKeys.Localize_AdditionalReward);
        bonusValueTmp.Text = $"X{(int)MathF.Round(AdRate)}";
        closeDescTmp.SetLcz_Func(GameDataKeys.Localize_UICloseEmptySpace);
        LogSystem_Manager.Instance.SetAD_Impression_Func(ADvertiseSystem_Manager.AdType.UserLvUp);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        if (isInit)
        {
            wallObj.Shown = false;
            Hide();
        }
        else
        {
            Close();
        }
    }

    public void CallBtn_ShowAD_Func() =>
        ADvertiseSystem_Manager.Instance.ShowAD_Func(CallDel_ShowDone_Func, ADvertiseSystem_Manager.AdType.UserLvUp);

    public void CallBtn_Close_Func() => Deactivate_Func();

    public void CallAni_ParticleOn_Func()
    {
        ps.Play_Func();
        PlaySfx(SoundDataTable.SfxType.WhiteOut);
    }

    public void CallAni_Show_Func() => PlaySfx(SoundDataTable.SfxType.UserLevelUp);

    private void CallDel_ShowDone_Func()
    {
        // Raised by the difference only, as the base is already in the debt: at a rate of 2, a
        // debt of 50 is raised by 50 to 100.
        shownReward?.Raise((int)(AdRate * shownReward.Quantity) - shownReward.Quantity);
        Close();
    }

    private void OpenWhenDue()
    {
        if (reserveExpElem > 0 || ReserverLvUpCnt == 0 || shownReward is not null) return;
        // Stops an opening scheduled earlier, so that only the newest is left.
        activateCor?.Stop();
        activateCor = PopUpTurn.Await_Func(Activate_Func, OpenDelay, wallObj);
    }

    private void Close()
    {
        // A second close, or an advertisement that ends after closing, finds no debt and so
        // neither pays nor subtracts again.
        if (shownReward is null) return;

        ReserverLvUpCnt -= shownLvUpCnt;
        UI_Curve_Manager.Instance.Activate_Wealth_Func(itemElemGroupTrf.Position, shownReward);
        // Hide clears shownReward and shownLvUpCnt, so it has to follow their use above. It also
        // has to precede OpenWhenDue, which refuses while a debt is shown.
        Hide();
        if (ReserverLvUpCnt > 0) OpenWhenDue();
        else Coroutine_C.Invoke_Func(FollowUp, FollowUpDelay);
    }

    private void Hide()
    {
        itemElemClass?.Deactivate_Func();
        (itemElemClass, shownReward, shownLvUpCnt) = (null, null, 0);
        mainAnim.Stop();
        ps.Stop_Func();
        groupObj.Shown = false;
    }

    private void FollowUp()
    {
        wallObj.Shown = false;
        if (UI_Review_Manager.Instance is { } review) PopUpTurn.Await_Func(review.Activate_Func, 0);
        else UI_FrontPackage_Manager.Instance.Activate_Reserve_Func(0);
    }
}
