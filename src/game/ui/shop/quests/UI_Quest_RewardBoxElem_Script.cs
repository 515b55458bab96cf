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

    public QuestRewardData Row => DataBase_Manager.Instance.quest.GetQuestRewardData_Func(GetLogPeriod, GetBoxID);

    private IEnumerable<BaseItemData> Rewards => Row.rewardDataArr.Select(WithPassBonus);

    public void Init_Func(UI_Quest_RewardBoxGroup_Script group, int boxID)
    {
        (boxGroupClass, GetBoxID) = (group, boxID);
        pointTmp.SetText_Func(Row.conditionQuestPoint);
        noticeMarkClass.Init_Func();
        rewardPreviewData.Deactivate_Func();
    }

    public void SetState_Func(QuestState state)
    {
        var ui = DataBase_Manager.Instance.ui;
        QuestState = state;
        img.SetNativeSize_Func(ui.GetQuestRewardBoxSprite_Func(state));
        bgImg.Color = ui.GetQuestBoxPointBgColor_Func(state);
        noticeMarkClass.SetState_Func(state == QuestState.Reward);
    }

    public void Selected_Func(bool repeat)
    {
        if (!repeat) rewardPreviewData.Activate_Func(Rewards);
    }

    public void SelectCancel_Func() => rewardPreviewData.Deactivate_Func();

    public void CallBtn_Func()
    {
        if (QuestState == QuestState.Reward) Open();
        else boxGroupClass.SelectElem_Func(this);
    }

    private static BaseItemData WithPassBonus(BaseItemData reward) =>
        reward.itemType == ItemType.PassPoint && UserSystem_Manager.Instance.pass.GetPassPoinBonus_Func() is > 0 and var bonus
            ? reward with { quantity = reward.quantity + (int)(bonus * reward.quantity) }
            : reward;

    private void Open()
    {
        foreach (var reward in Rewards) UI_RewardPopUp_Manager.Instace.AddElem_Func(reward);
        UI_RewardPopUp_Manager.Instace.Activate_Func(UI_RewardPopUp_Manager.ActiveType.Reward);
        SetState_Func(QuestState.Collected);
        UserSystem_Manager.Instance.quest.SetRewardCollected_Func(GetLogPeriod, GetBoxID);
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
            elemClassList.AddRange(
                rewards.Select(reward => UI_ItemElem_Common_Script.Activate_Func(reward, elemGroupTrf)).OfType<UI_ItemElem_Script>());
        }

        public void Deactivate_Func()
        {
            foreach (var icon in elemClassList) icon.Deactivate_Func();
            elemClassList.Clear();
            rewardPreviewGroupObj.Shown = false;
        }
    }
}
