/*
 * Opens the quest screen from the lobby and carries a mark for rewards waiting there. While active
 * it listens for cleared quests, which switch the mark on. UI_Quest_Manager switches it off
 * through SetNoticeMark_Func once none of its tabs has a mark. Init_Func must run first, as it
 * sets Instance.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The lobby's quest button, marked while something can be collected.</summary>
public sealed class UI_QuestBtn_Manager : Component
{
    public static UI_QuestBtn_Manager Instance = null!;

    public required UI_NoticeMark_Script noticeMarkClass;

    public bool IsNoticeMarkOn => noticeMarkClass.IsActivate;

    private static UserSystem_Manager.Quest Quests => User.quest;

    public void Init_Func()
    {
        Instance = this;
        noticeMarkClass.Init_Func();
        Deactivate_Func(isInit: true);
    }

    public void Activate_Func()
    {
        // While quests are locked the button stays as it was, with no subscription made.
        if (!UI_TutorialSystem_Manager.Instance.IsUnlockUi_Func(TutorialData_Action_UiControl.UiControlType.Quest)) return;

        Node.Shown = true;
        Quests.Subscribe_QuestClear_Func(CallDel_QuestClear_Func);
        if (Quests.IsRewardable_Func()) SetNoticeMark_Func(true);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // Skipped on the call from Init_Func, when nothing has been subscribed yet.
        if (!isInit) Quests.Unsubscribe_QuestClear_Func(CallDel_QuestClear_Func);
        Node.Shown = false;
    }

    public void SetNoticeMark_Func(bool isOn)
    {
        noticeMarkClass.SetState_Func(isOn);
        UI_BottomMenu_Manager.Instance.CheckNoticeState_Func(UI_BottomMenu_Manager.MenuType.MainLobby);
    }

    public void CallBtn_Quest_Func() => UI_Quest_Manager.Instance.Activate_Func();

    private void CallDel_QuestClear_Func() => noticeMarkClass.SetState_Func(true);
}
