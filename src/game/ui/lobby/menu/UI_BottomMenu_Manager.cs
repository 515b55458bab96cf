/*
 * Owns the lobby's tabs and the choice of the selected one. Init_Func comes first, since it
 * indexes the tabs by menuType for the other methods. SelectedMenu_Func checks the lock and hands
 * the tab to whichOneClass, through which the tabs open and close their screens. Other screens
 * report here when their notices change, and the matching tab then works out its own mark.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The tab bar at the bottom of the lobby.</summary>
public sealed class UI_BottomMenu_Manager : Component
{
    public static UI_BottomMenu_Manager Instance = null!;

    public required Node groupObj;
    public required UI_BottomMenu_Script[] bottomMenuClassArr;

    private readonly Dictionary<MenuType, UI_BottomMenu_Script> bottomMenuDic = [];
    private readonly WhichOne<UI_BottomMenu_Script> whichOneClass = new();

    public enum MenuType
    {
        None = 0,
        Port = 10,
        MainLobby = 30,
        HeroManagement = 40,
        Shop = 50,
        Evolution = 60,
        Dungeon = 70,
    }

    /// <summary>
    /// Null while no tab is selected.
    /// </summary>
    private MenuType? Selected => whichOneClass.GetWhichOne_Func()?.menuType;

    public void Init_Func()
    {
        Instance = this;
        foreach (var tab in bottomMenuClassArr)
        {
            tab.Init_Func();
            // If two tabs share a menuType, the first is kept for lookups. The second is still
            // activated and deactivated through the array.
            bottomMenuDic.TryAdd(tab.menuType, tab);
        }

        Deactivate_Func(isInit: true);
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        foreach (var tab in bottomMenuClassArr) tab.Activate_Func();
        SelectedMenu_Func(MenuType.MainLobby);
    }

    /// <summary>Hides the bar and leaves the selected tab's screen as it is.</summary>
    public void Deactivate_Func(bool isInit = false)
    {
        whichOneClass.ClearWhichOne_Func();
        foreach (var tab in bottomMenuClassArr) tab.Deactivate_Func(isInit);
        groupObj.Shown = false;
    }

    public void SelectedMenu_Func(MenuType menuType)
    {
        // A type without a tab counts as locked, so the lookup below cannot miss. Choosing the tab
        // that is already selected does nothing.
        if (!IsUnlock_Func(menuType)) Toast(UI_Toast_Manager.ToastType.LockUI);
        else if (Selected != menuType) whichOneClass.Selected_Func(bottomMenuDic[menuType]);
    }

    /// <summary>For a screen that has closed itself, so that the next tap on its tab opens it again.</summary>
    public void ClearMenuSelected_Func(MenuType menuType)
    {
        if (Selected != menuType) return;
        // The screen is already closed, so the selection is only forgotten and the tab's look is
        // reset by hand. Cancelling it would close the screen a second time.
        whichOneClass.ClearWhichOne_Func();
        bottomMenuDic[menuType].ShowSelected(false);
    }

    public void DeactivateMenu_Func() => whichOneClass.SelectCancel_Func();

    /// <summary>
    /// With nothing selected this answers MainLobby, while IsMainLobby_Func answers false.
    /// </summary>
    public MenuType GetCurrentMenu_Func() => Selected ?? MenuType.MainLobby;

    public bool IsMainLobby_Func() => Selected == MenuType.MainLobby;

    public bool IsUnlock_Func(MenuType menuType) => bottomMenuDic.TryGetValue(menuType, out var tab) && tab.IsUnlock_Func();

    /// <summary>
    /// This does not lift the lock itself. The tab asks the tutorial system again, so the unlock
    /// must be recorded there before this call.
    /// </summary>
    public void UnlockMenu_Func(MenuType menuType) => bottomMenuDic[menuType].Activate_Func();

    public void CheckNoticeState_Func(MenuType menuType)
    {
        // Locked and missing tabs are passed over, so callers need not check first.
        if (IsUnlock_Func(menuType)) bottomMenuDic[menuType].CheckNoticeState_Func();
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        foreach (var tab in bottomMenuClassArr) tab.SetLanguage_Func(languageType);
    }

    /// <summary>Shows or hides the bar without touching the selection.</summary>
    public void SetUi_Func(bool isOn) => groupObj.Shown = isOn;

    public Vector2 GetMenuPos_Func(MenuType menuType) => bottomMenuDic[menuType].Node.Position;

    /// <summary>
    /// Null both when there is no such tab and when the tab is of another class.
    /// </summary>
    public T? GetMenuClass_Func<T>(MenuType menuType) where T : UI_BottomMenu_Script => bottomMenuDic.GetValueOrDefault(menuType) as T;

    public Node CallTuto_GetTargetData_Func(MenuType menuType) => bottomMenuDic[menuType].GetTargetClassData.CallTuto_GetTargetData_Func();

    public void CallTuto_SelectTarget_Func(MenuType menuType) => bottomMenuDic[menuType].GetTargetClassData.CallTuto_SelectTarget_Func();
}
