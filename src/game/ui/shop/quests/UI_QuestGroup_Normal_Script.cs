/*
 * Adds a gauge with reward boxes to the plain list of quests and keeps the two in step. The gauge
 * opens and closes with the list, and a collected row reaches it through ClearQuest_Func. Midnight
 * closes the whole quest screen while this list is open.
 */
namespace Driftward.Game;

/// <summary>The daily or the weekly quests, with their reward boxes.</summary>
public sealed class UI_QuestGroup_Normal_Script : UI_QuestGroup_Script
{
    public required UI_Quest_RewardBoxGroup_Script rewardBoxGroupClass;
    public required UI_QuestElem_Normal_Script[] elemClassList;

    protected override IReadOnlyList<UI_QuestElem_Script> Rows => elemClassList;

    public override void Init_Func()
    {
        base.Init_Func();
        rewardBoxGroupClass.Init_Func(this);
    }

    public override void Activate_Func()
    {
        base.Activate_Func();
        TimeSystem_Manager.Subscribe_Midnight_Func(CallDel_Midnight_Func);
        rewardBoxGroupClass.Activate_Func();
    }

    public override void Deactivate_Func()
    {
        // This may run on a list that is not open, since closing the quest screen deactivates
        // every group.
        base.Deactivate_Func();
        TimeSystem_Manager.Unsubscribe_Midnight_Func(CallDel_Midnight_Func);
        rewardBoxGroupClass.Deactivate_Func();
    }

    public void ClearQuest_Func(int slotID) => rewardBoxGroupClass.ClearQuest_Func(questPeriod, slotID);

    // The quests on show are about to be replaced.
    private void CallDel_Midnight_Func() => UI_Quest_Manager.Instance.Deactivate_Func();
}
