/*
 * Grants a won stage's rewards and then stages the panel that shows them. Activate_Func grants
 * each entry, collects icons for what came out and saves, while Open_Cor waits before it makes the
 * panel visible. From there two coroutines run side by side: one reveals the icons, the other
 * brings in the buttons. The wait for the buttons and the wait until a background tap counts both
 * grow with the number of rewards. Deactivate_Func stops the coroutines and empties the lists, so
 * it has to run before the panel is filled again.
 */
using static Driftward.Game.ScreenServices;
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;
using BubbleType = Driftward.Game.UI_ItemElem_Bubble_Script.BubbleType;
using RewardData = Driftward.Game.StageSystem_Manager.RewardData;

namespace Driftward.Game;

/// <summary>The victory panel. The rewards are granted and saved at once; it opens after the last death, and their icons pop in.</summary>
public sealed partial class UI_Result_Victory_Script : Component
{
    public required Node groupObj, elemGroupTrf;
    public required LocalizationSystem_Manager.LczData victoryLczData;

    /// <summary>The buttons' entrances, in the order in which they play.</summary>
    public required ClipPlayer[] btnGroupAnimArr;

    /// <summary>Holds the next button and the advertisement's offer, neither of which the first world has.</summary>
    public required Node firstBtnObj;

    public required Node nextBtnObj;
    public required Label nextBtnTmp, exitLobbyTmp;

    private readonly List<UI_ItemElem_Script> elemClassList = [];

    /// <summary>What was really granted: a drawn scroll is listed as the scroll.</summary>
    private readonly List<BaseItemData> rewardItemDataList = [];

    private StageType stageType;
    private bool isWorldClear;
    private double bgTouchWaitTime;

    private static DataBase_Manager.UI Settings => Data.ui;

    private bool HasNextStage => stageType == StageType.Normal && !User.stage.IsLastStageWon_Func();

    public void Activate_Func(
        StageType stageType, ElementalType elementalType, IReadOnlyList<RewardData> rewardDataList,
        bool isFirstVictoryAD, bool isWorldClear)
    {
        (this.stageType, this.isWorldClear) = (stageType, isWorldClear);
        foreach (var reward in rewardDataList) Activate_RewardItemElem_Func(reward);
        StartRoutine(Open_Cor(rewardDataList.Count));

        firstBtnObj.Shown = User.stage.GetCurrentWorldID_Func() >= 1;
        nextBtnTmp.SetLcz_Func(isWorldClear ? GameDataKeys.Localize_UIWorldClear : GameDataKeys.Localize_UINext);
        // The tests run from left to right, so TryPrepareOffer is not called when the node is
        // hidden or no offer is due.
        ShowOffer(firstBtnObj.Shown && IsOfferDue(isFirstVictoryAD) && TryPrepareOffer(elementalType, rewardDataList));

        exitLobbyTmp.SetLcz_Func(GameDataKeys.Localize_UIGoLobby);
        victoryLczData.SetLcz_Func();
        // One save covers the grants above, which were made without saving.
        Saving.AtOnce();
    }

    public void Deactivate_Func()
    {
        // Stopped first, so that no coroutine goes on to show an icon that has just been closed.
        StopRoutines();
        elemClassList.CloseAll(elem => elem.Deactivate_Func());
        rewardItemDataList.Clear();
        groupObj.Shown = false;
    }

    public void CallBtn_NextStage_Func()
    {
        // After a cleared world the same button leaves the stage, which is why Activate_Func gives
        // it another text.
        if (isWorldClear) UI_Result_Manager.Instance.OnExitStage_Func();
        else UI_Result_Manager.Instance.OnNextStage_Func();
    }

    public void CallBtn_ExitStage_Func() => UI_Result_Manager.Instance.OnExitStage_Func();

    public void CallBtn_Bg_Func()
    {
        if (Time.Real >= bgTouchWaitTime) CallBtn_ExitStage_Func();
    }

    /// <summary>Grants one reward, without saving, and lists its icon. A reward of nothing has none.</summary>
    private void Activate_RewardItemElem_Func(RewardData reward)
    {
        bool isTagged = reward.bubbleType != BubbleType.None;
        // An untagged box is neither granted nor listed here, while a tagged one goes on.
        if (!isTagged && Data.item.GetItemData_Func(reward.itemType).itemCategory == ItemCategory.Box) return;

        float scale = Settings.ingame_resultRewardElemScale;
        // A tagged reward keeps its item type. An untagged one goes through DrawItem, and a result
        // of None sends the reward's own type on to the weapon draw.
        var item = new BaseItemData(isTagged ? reward.itemType : GachaSystem_Manager.Instance.DrawItem(reward.itemType), reward.quantity);
        if (item.itemType == ItemType.None)
        {
            // A weapon draw gives one piece whatever its quantity.
            elemClassList.AddRange(UI_ItemElem_Equip_Script.Grant_Func(reward.itemType, elemGroupTrf, 1, scale));
        }
        else if (item.quantity > 0)
        {
            User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Earn, item, isSave: false);
            rewardItemDataList.Add(item);
            // The quantity is above 0 here, so neither call returns null.
            elemClassList.Add(isTagged
                ? UI_ItemElem_Bubble_Script.Activate_Func(reward.bubbleType, item.itemType, item.quantity, elemGroupTrf, scale)!
                : UI_ItemElem_Common_Script.Activate_Func(item, elemGroupTrf, scale)!);
        }
    }

    private IEnumerator Open_Cor(int rewardNum)
    {
        yield return Coroutine_C.GetWaitForSeconds_Cor(Settings.ingame_resultDeathTime);
        groupObj.Shown = true;
        PlaySfx(SoundDataTable.SfxType.Result_Win);
        // The icons are copied, so that a change to the list cannot break the loop that is still
        // revealing them.
        StartRoutine(RewardElemPopUp_Cor([.. elemClassList]));
        StartRoutine(BringInButtons_Cor(rewardNum));
        // With 3 rewards a tap counts after the touch delay plus three icon intervals. Rewards are
        // counted, not icons, so a skipped box lengthens the wait too.
        bgTouchWaitTime = Time.Real + Settings.ingame_resultTouchDelay + Settings.ingame_resultRewardElemActivateInterval * rewardNum;
    }

    private static IEnumerator RewardElemPopUp_Cor(UI_ItemElem_Script[] elems)
    {
        // All are hidden in a pass of their own, or the later icons would be visible while the
        // first ones pop in.
        foreach (var elem in elems) elem.Node.Shown = false;
        foreach (var elem in elems)
        {
            elem.Activate_Func();
            yield return Coroutine_C.GetWaitForSeconds_Cor(Settings.ingame_resultRewardElemActivateInterval);
        }
    }

    private IEnumerator BringInButtons_Cor(int rewardNum)
    {
        foreach (var anim in btnGroupAnimArr) anim.Rewind();
        // With 3 rewards the first button starts after 3 delays, the second after 4 and the third
        // after 5.
        yield return Coroutine_C.GetWaitForSeconds_Cor(Settings.ingame_resultDelay * rewardNum);
        foreach (var anim in btnGroupAnimArr)
        {
            anim.Play_Func();
            yield return Coroutine_C.GetWaitForSeconds_Cor(Settings.ingame_resultDelay);
        }
    }
}
