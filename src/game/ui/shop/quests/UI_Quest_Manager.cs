/*
 * Runs the quest screen: one group of rows is open at a time, chosen by its tab. Init_Func
 * prepares the groups and gives each tab SelectedTap_Func as its callback. Opening the screen
 * selects the first tab and then refreshes the marks from the record. Rows and boxes call
 * CheckTapNoticeMark_Func after a reward is collected, which updates the tab's mark and then the
 * lobby button's.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The daily quests, the weekly quests and the achievements, under a tab each.</summary>
public sealed class UI_Quest_Manager : Component
{
    public static UI_Quest_Manager Instance = null!;

    public required Node groupObj;
    public required ClipPlayer anim;
    public required Label titleTmp;
    /// <summary>In the order of the tabs.</summary>
    public required UI_QuestGroup_Script[] questGroupClassArr;
    /// <summary>
    /// Shares its indexes with questGroupClassArr: the tab at index 1 opens the group at index 1.
    /// </summary>
    public required UI_CommonTab_Script[] tapClassArr;
    /// <summary>Daily, weekly, achievements.</summary>
    public required UI_NoticeMark_Script[] noticeMarkClassArr;

    private readonly WhichOne<UI_CommonTab_Script> tapWhichOne = new();

    public bool IsActivate => groupObj.Shown;

    public void Init_Func()
    {
        Instance = this;
        foreach (var group in questGroupClassArr) group.Init_Func();
        foreach (var (tabID, tab) in tapClassArr.Index()) tab.Init_Func(tabID, SelectedTap_Func);
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        anim.Play_Func();
        SelectedTap_Func(0);
        foreach (var group in questGroupClassArr) SyncTabMark(group.QuestPeriod);
        // Has to wait until the marks of all groups are refreshed, because it reads them and not
        // the record.
        SyncLobbyMark();
        foreach (var tab in tapClassArr) tab.Activate_Func();
    }

    public void Deactivate_Func()
    {
        foreach (var group in questGroupClassArr) group.Deactivate_Func();
        groupObj.Shown = false;
    }

    public void CheckTapNoticeMark_Func(LogPeriod period)
    {
        SyncTabMark(period);
        SyncLobbyMark();
    }

    public void CallBtn_Close_Func() => Deactivate_Func();

    private void SelectedTap_Func(int tabID)
    {
        // Closes the group of the previous tab, so it must run before Selected_Func replaces the
        // selection. Nothing is selected on the very first opening. The selection outlives
        // closing, so on reopening this closes the group used last before the first one opens.
        if (tapWhichOne.GetWhichOne_Func() is { } selected) questGroupClassArr[selected.GetTabID].Deactivate_Func();

        var group = questGroupClassArr[tabID];
        group.Activate_Func();
        titleTmp.SetLcz_Func(group.QuestPeriod switch
        {
            LogPeriod.Daily => GameDataKeys.Localize_DailyQuest,
            LogPeriod.Weekly => GameDataKeys.Localize_WeeklyQuest,
            _ => GameDataKeys.Localize_Achieve,
        });
        tapWhichOne.Selected_Func(tapClassArr[tabID]);
    }

    private void SyncTabMark(LogPeriod period) =>
        noticeMarkClassArr[EnumChange.GetEnumID_Func(period)].SetState_Func(User.quest.IsRewardable_Func(period));

    private void SyncLobbyMark()
    {
        var button = UI_QuestBtn_Manager.Instance;
        // This can switch the lobby mark off but not on. If the daily mark goes out while the
        // weekly one is lit, the lobby mark stays.
        if (button.IsNoticeMarkOn && !noticeMarkClassArr.Any(mark => mark.IsActivate)) button.SetNoticeMark_Func(false);
    }
}
