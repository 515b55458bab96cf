/*
 * Fills a quest row from an achievement's progress and adds an icon for its reward. Collecting
 * pays out, tells the record and then reads the progress again, so the row goes on to whatever
 * step and state the record now gives.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>An achievement at its current step. Every step pays the same reward.</summary>
public sealed class UI_QuestElem_Achieve_Script : UI_QuestElem_Script
{
    private const float IconScale = .75f;

    public required Node groupTrf;

    private UI_ItemElem_Script? rewardIcon;

    private AcheiveData Row => Data.quest.GetAcheiveData_Func(slotID);

    public override void Activate_Func()
    {
        SetData_Func();
        // Made once per showing: a second activation keeps the icon, and Deactivate_Func clears
        // the field so that the next showing makes a new one.
        rewardIcon ??= UI_ItemElem_Common_Script.Activate_Func(Row.rewardType1, Row.rewardValue1, groupTrf, IconScale);
    }

    public override void Deactivate_Func()
    {
        rewardIcon?.Deactivate_Func();
        rewardIcon = null;
        base.Deactivate_Func();
    }

    protected override Sprite GetBgSprite_Func(QuestState state) => Looks.GetAchieveElemBgSprite_Func(state);

    protected override void TryCollected_Func()
    {
        PayOut(UI_RewardPopUp_Manager.ActiveType.Reward, [new(Row.rewardType1, Row.rewardValue1)]);
        Quests.SetSlotCollected_Func(LogPeriod.Achieve, slotID);
        // Must follow SetSlotCollected_Func, or the row would show the step just paid for.
        SetData_Func();
    }

    private void SetData_Func()
    {
        var (logType, progress, goal, titleKey, state) = Quests.GetUserAchieveData_Func(slotID).GetProgressData_Func();
        Activate_Func(logType, progress, goal, titleKey, state);
    }
}
