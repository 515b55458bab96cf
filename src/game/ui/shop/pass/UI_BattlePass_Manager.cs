/*
 * Runs the pass screen. Layer 0 sets the instance and hides the screen, and layer 1 fetches the
 * lobby button, which the later calls rely on. Activate_Func adds the rows, sizes the scroll
 * content and ends in SyncProgress, which draws everything that depends on the user's level or the
 * premium pass. Both kinds of purchase come back through callbacks that end in SyncProgress too.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The month's track of levels, each with a free and a premium reward.</summary>
public sealed class UI_BattlePass_Manager : Component
{
    public static UI_BattlePass_Manager Instance = null!;

    public required Node groupObj, premiumBuyBtnGroup;
    public required Label premiumTmp, freeTmp, premiumBuyBtnTmp;
    public required UI_BattlePass_Expire_Script expireClass;
    public required UI_BattlePass_Point_Script pointClass;
    public required UI_BattlePass_BuyPopUp_Manager buyPopUpManager;
    public required ScrollView scrollRect;
    public required GridLayout gridLayoutGroup;
    /// <summary>Tied to the top of the scroll's content: the rows, their labels, and the line that sells the next level.</summary>
    public required Node rewardGroupTrf, lvGroupTrf, lvUpRtrf;

    /// <summary>
    /// A row's index here equals its passID, because Activate_Func adds them in order from the
    /// current count.
    /// </summary>
    private readonly List<UI_BattlePass_RewardGroup_Script> rewardGroupClassList = [];
    private UI_BattlePassBtn_Script battlePassBtnClass = null!;

    public bool IsActivate => groupObj.Shown;

    private static UserSystem_Manager.Pass Pass => User.pass;

    private static int LastLevel => Data.pass.GetPassDataNum_Func();

    private float CellHeight => gridLayoutGroup.CellSize.Y;

    public void Init_Func(int layer)
    {
        buyPopUpManager.Init_Func(layer);
        if (layer == 0)
        {
            Instance = this;
            // Only the width is replaced, by the canvas width. The height stays as the layout has
            // it and later places the labels and the level line.
            gridLayoutGroup.CellSize = new Vector2(Data.ui.GetCanvasWidth_Func(), CellHeight);
            // The lobby button is not known before layer 1, so isInit skips its redraw.
            Deactivate_Func(isInit: true);
        }
        else if (layer == 1)
        {
            battlePassBtnClass = UI_MainLobby_Manager.Instance.GetBattlePassBtnClass;
        }
    }

    public void Activate_Func()
    {
        // Comes first because SyncProgress stops early while the screen is hidden.
        groupObj.Shown = true;
        expireClass.Activate_Func();
        premiumTmp.SetLcz_Func(GameDataKeys.Localize_UIPremiumReward);
        freeTmp.SetLcz_Func(GameDataKeys.Localize_UIFreeReward);
        premiumBuyBtnTmp.SetLcz_Func(GameDataKeys.Localize_UIBuy);

        // Starts at the number of rows already there, so opening the screen twice in a row adds no
        // duplicates.
        for (int passID = rewardGroupClassList.Count; passID < LastLevel; passID++)
            rewardGroupClassList.Add(UI_BattlePass_RewardGroup_Script.Activate_Func(passID, rewardGroupTrf, lvGroupTrf, CellHeight));
        scrollRect.Content.SetScrollRtrfHeightDynamic_Func(LastLevel, gridLayoutGroup, Math.Abs(rewardGroupTrf.Offset.Y));
        scrollRect.Position = 1;
        SyncProgress();
    }

    public void Deactivate_Func(bool isInit = false)
    {
        rewardGroupClassList.CloseAll(row => row.Deactivate_Func());
        // Collecting a reward redraws only its cell, so the lobby button learns here whether
        // anything is still waiting.
        if (!isInit) battlePassBtnClass.SyncState_Func();
        groupObj.Shown = false;
    }

    public void PremiumBuied_Func() => SyncProgress();

    public void CallBtn_Back_Func() => Deactivate_Func();

    public void CallBtn_BuyPremium_Func() => buyPopUpManager.Activate_Func();

    public void CallBtn_BuyBpLv_Func() => UI_ConfirmPopUp_Manager.Instance.Activate_Func(
        UI_ConfirmPopUp_Manager.ConfirmType.BattlePassLvUp, Tuning.Count(GameDataKeys.Define_PASS_LVUP_DIA), CallDel_BpLvUp_Func);

    private void CallDel_BpLvUp_Func()
    {
        if (Pass.GetPassLv_Func() >= LastLevel) return;

        Pass.BuyPassLv_Func(out _, out _);
        Toast(UI_Toast_Manager.ToastType.BattlePass_RewardUnlock);
        SyncProgress();
    }

    // A purchase can end after the screen has closed: the store answers late, or the season ends under the confirmation.
    private void SyncProgress()
    {
        battlePassBtnClass.SyncState_Func();
        // The lobby button above lives outside this screen and is redrawn either way. The rest
        // draws on rows that closing has given up.
        if (!IsActivate) return;

        int level = Pass.GetPassLv_Func();
        foreach (var row in rewardGroupClassList) row.SyncState_Func();
        pointClass.Activate_Func(level);
        SetLvLinePos_Func(level);
        premiumBuyBtnGroup.Shown = !Pass.IsPremiumBuied_Func();
    }

    /// <summary>
    /// Places the line as many cells below the top of the rows as there are levels reached. With
    /// the rows at -200, cells 150 high and level 3, it lies at -200 - 450 = -650, between the
    /// third and the fourth row. There is no next level to sell at the last one, so it is hidden
    /// there.
    /// </summary>
    private void SetLvLinePos_Func(int level) =>
        (lvUpRtrf.Shown, lvUpRtrf.Offset) = (level < LastLevel, new Vector2(0, rewardGroupTrf.Offset.Y - CellHeight * level));
}
