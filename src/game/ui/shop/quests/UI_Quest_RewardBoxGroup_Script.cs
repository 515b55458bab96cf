/*
 * Shows how many quest points a period has gathered and which boxes they have reached. Init_Func
 * must come first, as the period is taken from the quest group. Activation draws the points and
 * starts a countdown that lasts until the group is closed or the period ends. Collecting a quest
 * goes through ClearQuest_Func, which adds its points and works out every box's state again.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The gauge of a period's quest points, with its boxes and the time until the period ends.</summary>
public sealed class UI_Quest_RewardBoxGroup_Script : Component
{
    public required Node groupObj;
    public required Label expiredTimeTmp, currentPointTmp;
    public required Slider gaugeSlider;
    public required UI_Quest_RewardBoxElem_Script[] elemClassArr;

    private readonly WhichOne<UI_Quest_RewardBoxElem_Script> rewardBoxElemWhichOne = new();
    private UI_QuestGroup_Script questGroupClass = null!;
    private Routine? expireCheckCor;

    public LogPeriod GetLogPeriod => questGroupClass.QuestPeriod;

    private static UserSystem_Manager.Quest Quests => User.quest;

    public void Init_Func(UI_QuestGroup_Script questGroup)
    {
        questGroupClass = questGroup;
        foreach (var (boxID, box) in elemClassArr.Index()) box.Init_Func(this, boxID);
        gaugeSlider.Max = Data.quest.questPointMax;
        Deactivate_Func();
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        SetBoxStateFunc(GetLogPeriod, Quests.GetQuestPoint_Func(GetLogPeriod));
        // Days are shown for the weekly quests, and then while at least one whole day is left: 1
        // day and 3 hours shows the day, 23 hours does not.
        expireCheckCor = StartRoutine(Countdown.Until_Cor(
            Quests.GetUserQuestData_Func(GetLogPeriod).expireTime,
            remaining => expiredTimeTmp.SetLcz_Func(remaining, isContainDay: GetLogPeriod == LogPeriod.Weekly && remaining.Days > 0)));
    }

    public void Deactivate_Func()
    {
        expireCheckCor?.Stop();
        // Dropping the selection closes the preview of the chosen box, so it is not still open at
        // the next showing.
        rewardBoxElemWhichOne.SelectCancel_Func();
        groupObj.Shown = false;
    }

    /// <summary>Adds the points of a quest that is being collected.</summary>
    public void ClearQuest_Func(LogPeriod period, int slotID)
    {
        int points = Quests.GetUserQuestSlotData_Func(period, slotID).GetQuestData_Func().rewardPoint;
        // The new total comes back through the out parameter, so the gauge is drawn with the
        // points just added. Saving is held back here; the row marks its slot as collected right
        // after.
        Quests.SetAddQuestPoint_Func(period, points, out int total, isSave: false);
        SetBoxStateFunc(period, total);
    }

    /// <summary>
    /// A second tap on the same box cancels the selection and so hides its preview.
    /// </summary>
    public void SelectElem_Func(UI_Quest_RewardBoxElem_Script box) =>
        rewardBoxElemWhichOne.Selected_Func(box, isCancelWhenTwiceSelected: true);

    private void SetBoxStateFunc(LogPeriod period, int currentPoint)
    {
        currentPointTmp.SetText_Func(currentPoint);
        gaugeSlider.Value = currentPoint;
        // A box that was being previewed may become ready to open, so the preview is closed before
        // the states change.
        rewardBoxElemWhichOne.SelectCancel_Func();
        foreach (var box in elemClassArr)
        {
            // The points are tested first, and reaching the threshold exactly is enough. For a box
            // at 40, 39 points give Progress, while 40 give Reward, or Collected if the record
            // says it has been opened.
            box.SetState_Func(
                currentPoint < box.Row.conditionQuestPoint ? QuestState.Progress
                : Quests.GetUserBoxData_Func(period, box.GetBoxID).isCollected ? QuestState.Collected
                : QuestState.Reward);
        }
    }
}
