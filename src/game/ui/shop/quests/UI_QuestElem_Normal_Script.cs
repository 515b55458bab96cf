/*
 * Fills a quest row from the slot of its group's period and shows the points it is worth.
 * Collecting hands those points to the group's gauge instead of opening a reward pop-up.
 */
namespace Driftward.Game;

/// <summary>A daily or weekly quest, which pays in quest points.</summary>
public sealed class UI_QuestElem_Normal_Script : UI_QuestElem_Script
{
    public required Label pointTmp;

    public override void Activate_Func()
    {
        var slot = Quests.GetUserQuestSlotData_Func(questGroupClass.QuestPeriod, slotID);
        var quest = slot.GetQuestData_Func();
        pointTmp.SetText_Func(quest.rewardPoint);
        Activate_Func(slot.logType, slot.progress, slot.questGoal, quest.titleKey, slot.questState);
    }

    protected override Sprite GetBgSprite_Func(QuestState state) => Looks.GetQuestElemBgSprite_Func(state);

    protected override void TryCollected_Func()
    {
        // The row turns to Collected at once, then the gauge gains the points, and the slot is
        // marked in the record last.
        SetState_Func(QuestState.Collected);
        ((UI_QuestGroup_Normal_Script)questGroupClass).ClearQuest_Func(slotID);
        Quests.SetSlotCollected_Func(questGroupClass.QuestPeriod, slotID);
    }
}
