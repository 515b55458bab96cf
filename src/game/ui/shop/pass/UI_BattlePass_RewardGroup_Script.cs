/*
 * Draws one level of the pass and decides what a click on its rewards does. The static
 * Activate_Func takes a row from the pool, fills both cells and moves the level label into the
 * screen's layer, and Deactivate_Func undoes this. UI_BattlePass_Manager calls SyncState_Func to
 * bring the row in line with the pass record. Clicks arrive from the cells in SelectElem_Func.
 */
using static Driftward.Game.ScreenServices;
using ToastType = Driftward.Game.UI_Toast_Manager.ToastType;

namespace Driftward.Game;

/// <summary>The pooled row of one level of the pass.</summary>
public sealed class UI_BattlePass_RewardGroup_Script : Component, IPooler
{
    public required UI_BattlePassRewardElem_Script premiumItemElemClass, freeItemElemClass;
    /// <summary>The level's label, and its home. While shown it lies in the screen's own layer, above every row.</summary>
    public required Node lvObjRtrf, lvGroupRtrf;
    public required Node currentLvObj;
    public required Label lvTmp;
    /// <summary>Plays when the row becomes the current one, and otherwise rests on its first frame.</summary>
    public required ClipPlayer anim;

    /// <summary>
    /// Counts from 0 while levels count from 1. It also picks the level's entry in the pass data
    /// and in the user's record.
    /// </summary>
    private int passID;

    private static UserSystem_Manager.Pass Pass => User.pass;

    /// <summary>
    /// At level 3 the passIDs 0, 1 and 2 are reached.
    /// </summary>
    private bool IsReached => passID < Pass.GetPassLv_Func();

    /// <param name="passID">The level - 1.</param>
    public static UI_BattlePass_RewardGroup_Script Activate_Func(int passID, Node parentTrf, Node labelParentTrf, float cellHeight)
    {
        var row = ScreenPool.Take<UI_BattlePass_RewardGroup_Script>(PoolingType.UI_BattlePass_RewardGroup, parentTrf);
        row.passID = passID;

        var rewards = Data.pass.GetPassData_Func(passID);
        row.premiumItemElemClass.Activate_Func(row, new(rewards.passRewardType, rewards.passRewardQuantity));
        row.freeItemElemClass.Activate_Func(row, new(rewards.freeRewardType, rewards.freeRewardQuantity));

        row.lvTmp.SetText_Func(passID + 1);
        row.lvObjRtrf.SetParent(labelParentTrf, keepWorld: false);
        // Outside its row the label no longer follows the layout, so its place is worked out by
        // hand as the middle of the row. With cells 100 high, passID 2 gives -250.
        row.lvObjRtrf.Offset = new Vector2(0, -cellHeight * (passID + .5f));
        return row;
    }

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Deactivate_Func()
    {
        // The label has to come home before the row goes back to the pool, or it would stay behind
        // on the screen.
        lvObjRtrf.SetParent(lvGroupRtrf, keepWorld: false);
        premiumItemElemClass.Deactivate_Func();
        freeItemElemClass.Deactivate_Func();
        ScreenPool.Return(PoolingType.UI_BattlePass_RewardGroup, this);
    }

    /// <summary>Shows what the record says of this level.</summary>
    public void SyncState_Func()
    {
        Sync(premiumItemElemClass);
        Sync(freeItemElemClass);
        // The current row is the last one reached: at level 3 it is the row with passID 2.
        SetCurrent_Func(Pass.GetPassLv_Func() == passID + 1);
    }

    /// <summary>
    /// The order of the tests decides the answer. At level 2 without the premium pass, a click on
    /// the premium reward of level 6 opens the purchase pop-up, while the free reward beside it
    /// only reports the missing level.
    /// </summary>
    public void SelectElem_Func(UI_BattlePassRewardElem_Script cell)
    {
        if (IsLocked(cell)) UI_BattlePass_BuyPopUp_Manager.Instance.Activate_Func();
        else if (!IsReached) Toast(ToastType.BattlePass_LackLv);
        else if (IsCollected(cell)) Toast(ToastType.BattlePass_AlreadyCollected);
        else Collect(cell);
    }

    private static bool IsLocked(UI_BattlePassRewardElem_Script cell) =>
        cell.passRewardType == PassRewardType.Premium && !Pass.IsPremiumBuied_Func();

    /// <summary>
    /// Kept per level and reward type, so the free and the premium reward are collected
    /// independently.
    /// </summary>
    private bool IsCollected(UI_BattlePassRewardElem_Script cell) =>
        Pass.GetUserPassData_Func(passID).IsGetReward_Func(cell.passRewardType);

    private void Sync(UI_BattlePassRewardElem_Script cell) => cell.SetState_Func(IsLocked(cell), IsCollected(cell), IsReached);

    private void SetCurrent_Func(bool isCurrent)
    {
        currentLvObj.Shown = isCurrent;
        anim.Play_Func(isRewind: !isCurrent, isImmediatly: !isCurrent);
    }

    /// <summary>
    /// Relies on SelectElem_Func having ruled out locked, unreached and collected cells, and checks
    /// nothing itself. The record is marked before Sync, which reads it to swap the button for the
    /// check mark.
    /// </summary>
    private void Collect(UI_BattlePassRewardElem_Script cell)
    {
        PayOut(UI_RewardPopUp_Manager.ActiveType.WealthEarn, cell.Reward);
        Pass.CollectReward_Func(passID, cell.passRewardType);
        Sync(cell);
    }
}
