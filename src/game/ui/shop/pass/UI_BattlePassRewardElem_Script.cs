/*
 * Shows one reward cell of a pass row and leaves the rules to that row. The row hands in the
 * reward and the state flags, and a click goes back to its SelectElem_Func. Activate_Func must run
 * first, as it sets the row that the click needs.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The free or the premium reward of one level of the pass.</summary>
public sealed class UI_BattlePassRewardElem_Script : Component
{
    public required PassRewardType passRewardType;
    public required Node lockObj, checkObj, collectBtnObj, itemElemTrf;
    public required Label collectTmp;

    private UI_BattlePass_RewardGroup_Script rewardGroupClass = null!;
    private UI_ItemElem_Script? itemElemClass;

    public DataBase_Manager.Item.BaseItemData Reward { get; private set; }

    public void Activate_Func(UI_BattlePass_RewardGroup_Script row, DataBase_Manager.Item.BaseItemData reward)
    {
        (rewardGroupClass, Reward) = (row, reward);
        itemElemClass = UI_ItemElem_Common_Script.Activate_Func(reward, itemElemTrf, Data.ui.battlePassRewardElemSize);
        collectTmp.SetLcz_Func(GameDataKeys.Localize_UIReceive);
    }

    public void Deactivate_Func()
    {
        // Clearing the field afterwards keeps a second call from closing the same item element
        // again.
        itemElemClass?.Deactivate_Func();
        itemElemClass = null;
    }

    /// <summary>
    /// A premium cell that is reached but not paid for shows only the lock, as isLock also holds
    /// back the collect button.
    /// </summary>
    public void SetState_Func(bool isLock, bool isCollected, bool isReached) =>
        (lockObj.Shown, checkObj.Shown, collectBtnObj.Shown) = (isLock, isCollected, isReached && !isLock && !isCollected);

    public void CallBtn_Selected_Func() => rewardGroupClass.SelectElem_Func(this);
}
