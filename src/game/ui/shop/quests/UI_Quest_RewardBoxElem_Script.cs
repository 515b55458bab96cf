/*
 * Handles one reward box: its look, its preview and its opening. The box group sets the state from
 * the points and the record. A tap on a box in the Reward state pays out through Open, while other
 * taps go to the group, which keeps one box selected and calls back Selected_Func or
 * SelectCancel_Func to show or hide the preview. Both preview and payout take their contents from
 * Rewards, so the pass bonus appears in both.
 */
using static Driftward.Game.ScreenServices;
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;

namespace Driftward.Game;

/// <summary>A box on the quest gauge. A tap opens it when it is due, and otherwise shows what is in it.</summary>
public sealed class UI_Quest_RewardBoxElem_Script : Component, IWhichOne
{
    public required Image img, bgImg;
    public required Label pointTmp;
    public required UI_NoticeMark_Script noticeMarkClass;
    public required RewardPreviewData rewardPreviewData;

    private UI_Quest_RewardBoxGroup_Script boxGroupClass = null!;

    public int GetBoxID { get; private set; } = -1;

    public QuestState QuestState { get; private set; }

    public LogPeriod GetLogPeriod => boxGroupClass.GetLogPeriod;

    public QuestRewardData Row => Data.quest.GetQuestRewardData_Func(GetLogPeriod, GetBoxID);

    /// <summary>
    /// Worked out anew each time it is enumerated, so the pass bonus is the one in force at that
    /// moment.
    /// </summary>
    private IEnumerable<BaseItemData> Rewards => Row.rewardDataArr.Select(WithPassBonus);

    public void Init_Func(UI_Quest_RewardBoxGroup_Script group, int boxID)
    {
        (boxGroupClass, GetBoxID) = (group, boxID);
        // Row is looked up by the group's period and the box's ID, so both must be set by now.
        pointTmp.SetText_Func(Row.conditionQuestPoint);
        noticeMarkClass.Init_Func();
        rewardPreviewData.Deactivate_Func();
    }

    public void SetState_Func(QuestState state)
    {
        var ui = Data.ui;
        QuestState = state;
        img.SetNativeSize_Func(ui.GetQuestRewardBoxSprite_Func(state));
        bgImg.Color = ui.GetQuestBoxPointBgColor_Func(state);
        noticeMarkClass.SetState_Func(state == QuestState.Reward);
    }

    public void Selected_Func(bool repeat)
    {
        // A repeated selection is passed over, as activating the preview again would add a second
        // set of icons.
        if (!repeat) rewardPreviewData.Activate_Func(Rewards);
    }

    public void SelectCancel_Func() => rewardPreviewData.Deactivate_Func();

    public void CallBtn_Func()
    {
        if (QuestState == QuestState.Reward) Open();
        else boxGroupClass.SelectElem_Func(this);
    }

    /// <summary>
    /// Raises pass points by the pass's bonus and leaves other rewards alone. The extra is cut to a
    /// whole number: with a bonus of 0.25, 10 points gain 2 rather than 2.5 and become 12. The copy
    /// made by the with expression leaves the data table's row unchanged.
    /// </summary>
    private static BaseItemData WithPassBonus(BaseItemData reward) =>
        reward.itemType == ItemType.PassPoint && User.pass.GetPassPoinBonus_Func() is > 0 and var bonus
            ? reward with { quantity = reward.quantity + (int)(bonus * reward.quantity) }
            : reward;

    private void Open()
    {
        PayOut(UI_RewardPopUp_Manager.ActiveType.Reward, Rewards);
        // Leaving the Reward state sends later taps to the preview instead of a second payout.
        SetState_Func(QuestState.Collected);
        User.quest.SetRewardCollected_Func(GetLogPeriod, GetBoxID);
        // Comes last, as the tab's mark depends on the box already being collected in the record.
        UI_Quest_Manager.Instance.CheckTapNoticeMark_Func(GetLogPeriod);
    }

    /// <summary>The bubble that shows a box's contents.</summary>
    public sealed class RewardPreviewData
    {
        public required Node rewardPreviewGroupObj, elemGroupTrf;

        private readonly List<UI_ItemElem_Script> elemClassList = [];

        public void Activate_Func(IEnumerable<BaseItemData> rewards)
        {
            rewardPreviewGroupObj.Shown = true;
            // OfType leaves out rewards for which no icon was returned.
            elemClassList.AddRange(
                rewards.Select(reward => UI_ItemElem_Common_Script.Activate_Func(reward, elemGroupTrf)).OfType<UI_ItemElem_Script>());
        }

        public void Deactivate_Func()
        {
            elemClassList.CloseAll(icon => icon.Deactivate_Func());
            rewardPreviewGroupObj.Shown = false;
        }
    }
}
