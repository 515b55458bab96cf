/*
 * Draws one tab and opens or closes the screen that its menuType selects. Activate_Func stops at
 * the lock icon for a locked tab, and otherwise sets the title, subscribes through
 * Activate_Unlock_Func and checks the notice. A tap goes to the manager's SelectedMenu_Func and
 * comes back as Selected_Func. Subclasses override HasNotice and, where they need events, pair
 * Activate_Unlock_Func with Deactivate_Func.
 */
using static Driftward.Game.ScreenServices;
using static Driftward.Game.UI_BottomMenu_Manager;

namespace Driftward.Game;

/// <summary>One tab of the bottom menu. Selecting it opens its screen and leaving it closes the screen.</summary>
public class UI_BottomMenu_Script : Component, IWhichOne
{
    public required MenuType menuType;
    public required Look look;

    public TutorialData_A_FocusingTarget.TargetClassData GetTargetClassData => look.targetClassData;

    protected virtual bool HasNotice => false;

    public void Init_Func() => Deactivate_Func(isInit: true);

    public void Activate_Func()
    {
        var ui = Data.ui;
        bool isUnlock = IsUnlock_Func();
        look.iconImg.Sprite = isUnlock ? ui.GetBottomTapIconSprite_Func(menuType) : ui.bottomTapLockIconSprite;
        // A locked tab gets no title, subscription or notice check. Calling Activate_Func again
        // after the unlock completes it.
        if (!isUnlock) return;
        SetLanguage_Func();
        Activate_Unlock_Func();
        CheckNoticeState_Func();
    }

    /// <summary>
    /// Overrides receive isInit as true before anything is subscribed, and must call this base
    /// method to reset the tab's look and mark.
    /// </summary>
    public virtual void Deactivate_Func(bool isInit = false)
    {
        ShowSelected(false);
        look.noticeMarkClass.SetState_Func(false);
    }

    public bool IsUnlock_Func() => UI_TutorialSystem_Manager.Instance.IsUnlockUi_Func(menuType);

    /// <summary>
    /// Works the mark out anew from HasNotice, so events need only say that something changed.
    /// </summary>
    public void CheckNoticeState_Func() => look.noticeMarkClass.SetState_Func(HasNotice);

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None) =>
        look.titleTmp.Text = Texts.GetLcz_Func(menuType, languageType);

    public void Selected_Func(bool repeat)
    {
        // A type without a case, such as Port, opens no screen but still gets the selected look
        // and the tutorial call.
        switch (menuType)
        {
            case MenuType.MainLobby: ReturnToShip(); break;
            case MenuType.HeroManagement: UI_HeroManagement_Manager.Instance.Activate_Func(); break;
            case MenuType.Shop: UI_Shop_Manager.Instance.Activate_Func(); break;
            case MenuType.Evolution: UI_HeroEvolution_Manager.Instance.Activate_Func(-1); break;
            case MenuType.Dungeon: UI_Dungeon_Manager.Instance.Activate_Func(); break;
        }

        ShowSelected(true);
        // Comes after the switch, so the tutorial step begins with the screen already activated.
        UI_TutorialSystem_Manager.Instance.OnBegin_EnterLobbyUI_Func(menuType);
    }

    public void SelectCancel_Func()
    {
        if (!IsUnlock_Func()) return;
        // MainLobby has no case because selecting it only refreshes the lobby and opens no screen
        // that would need closing.
        switch (menuType)
        {
            case MenuType.HeroManagement: UI_HeroManagement_Manager.Instance.Deactivate_Func(); break;
            case MenuType.Shop: UI_Shop_Manager.Instance.Deactivate_Func(); break;
            case MenuType.Evolution: UI_HeroEvolution_Manager.Instance.Deactivate_Func(); break;
            case MenuType.Dungeon: UI_Dungeon_Manager.Instance.Deactivate_Func(); break;
        }

        ShowSelected(false);
    }

    public void CallBtn_Selected_Func() => Instance.SelectedMenu_Func(menuType);

    /// <summary>
    /// One of the two backgrounds shows at a time, and the title only on the selected tab.
    /// </summary>
    internal void ShowSelected(bool isOn) =>
        (look.bgImgObj.Shown, look.bgSelectedImgObj.Shown, look.titleTmp.Node.Shown) = (!isOn, isOn, isOn);

    /// <summary>Subscribes to whatever changes the red dot.</summary>
    protected virtual void Activate_Unlock_Func() { }

    private static void ReturnToShip()
    {
        // The idle storage is left alone until the tutorial has unlocked its box.
        if (UI_TutorialSystem_Manager.Instance.IsUnlockUi_Func(TutorialData_Action_UiControl.UiControlType.IdleBox))
            UI_IdleReward_Manager.StirStorage();
        UI_Top_Manager.Instance.SyncUserPower_Func();
        UI_MainLobby_Manager.Instance.SetLanguage_Func();
    }

    /// <summary>The widgets that every kind of tab has.</summary>
    public sealed class Look
    {
        public required Node bgImgObj, bgSelectedImgObj;
        public required Image iconImg;
        public required Label titleTmp;
        public required TutorialData_A_FocusingTarget.TargetClassData targetClassData;
        public required UI_NoticeMark_Script noticeMarkClass;
    }
}
