/*
 * Runs the hero page: it shows or hides the whole page, switches between roster and book, and
 * finds the hero next to a given one. SelectedTap_Func drives two selectors side by side, one for
 * the contents and one for the tab buttons, and records the choice in GetCurrentTapType. Init_Func
 * runs in layers that it passes on to both contents; layer 0 sets Instance, wires up the tabs and
 * hides the page.
 */
using IHeroInfo = Driftward.Game.UI_HeroInfo_Manager.IHeroInfo;

namespace Driftward.Game;

/// <summary>The lobby's page of heroes, with a tab for the roster and one for the collection book.</summary>
public sealed class UI_HeroManagement_Manager : Component
{
    public static UI_HeroManagement_Manager Instance = null!;

    public required Node groupObj;
    public required UI_HeroList_Script heroListClass;
    public required UI_CollectionBook_Script collectionBookClass;
    /// <summary>The roster's, then the book's.</summary>
    public required UI_CommonTab_Script[] commonTapClassArr;

    private readonly WhichOne<IWhichOne> whichOneClass = new();
    private readonly WhichOne<UI_CommonTab_Script> tabWhichOne = new();

    public enum TapType { None = 0, HeroList = 10, CollectionBook = 20 }

    /// <summary>Whether the screen is in view, which is not the same as its component being active.</summary>
    public new bool IsActive => groupObj.Shown;
    public TapType GetCurrentTapType { get; private set; }
    public UI_HeroList_Script HeroListClass => heroListClass;

    public void Init_Func(int layer)
    {
        if (layer == 0)
        {
            Instance = this;
            for (int i = 0; i < commonTapClassArr.Length; i++) commonTapClassArr[i].Init_Func(i, CallDel_SelectedTap_Func);
            Deactivate_Func(isInit: true);
        }

        heroListClass.Init_Func(layer);
        collectionBookClass.Init_Func(layer);
    }

    public void Activate_Func()
    {
        if (IsActive) return;

        groupObj.Shown = true;
        SelectedTap_Func(TapType.HeroList);
        SetLanguage_Func();
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // During init no tab has been selected yet, so the menu and the selectors are left alone.
        if (!isInit)
        {
            UI_BottomMenu_Manager.Instance.ClearMenuSelected_Func(UI_BottomMenu_Manager.MenuType.HeroManagement);
            whichOneClass.SelectCancel_Func();
            tabWhichOne.SelectCancel_Func();
        }

        groupObj.Shown = false;
    }

    public void SelectedTap_Func(TapType tapType)
    {
        // Any value but CollectionBook, None included, opens the roster.
        bool isBook = tapType == TapType.CollectionBook;
        whichOneClass.Selected_Func(isBook ? collectionBookClass : heroListClass);
        tabWhichOne.Selected_Func(commonTapClassArr[isBook ? 1 : 0]);
        GetCurrentTapType = tapType;
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        foreach (var tab in commonTapClassArr) tab.SetLanguage_Func(languageType);
        if (GetCurrentTapType == TapType.CollectionBook) collectionBookClass.SetLanguage_Func(languageType);
    }

    /// <summary>
    /// Goes by the pivot's type and not by the open tab; null or any other kind of pivot has no
    /// neighbour. Both lists step through Neighbour, which adds Count - 1 to go left so that the
    /// index never turns negative: from index 0 of 5, (0 + 4) % 5 = 4.
    /// </summary>
    public IHeroInfo? GetNextHeroIelem_Func(IHeroInfo? pivot, bool isRight) => pivot switch
    {
        UI_CollectionBookElem_Script page => collectionBookClass.GetNextHeroElem_Func(page, isRight),
        UI_HeroManagement_HeroListElem_Script entry => heroListClass.GetNextHeroElem_Func(entry, isRight),
        _ => null,
    };

    /// <summary>
    /// Finds a card only while the roster is shown, as its list is empty otherwise; the result is
    /// then null.
    /// </summary>
    public Node? CallTuto_GetTargetData_UserHeroElem_Func(HeroType heroType, HeroGrade heroGrade) =>
        heroListClass.GetElem_Func(heroType, heroGrade)?.targetClassData.CallTuto_GetTargetData_Func();

    public void CallTuto_SelectTarget_UserHeroElem_Func(HeroType heroType, HeroGrade heroGrade) =>
        heroListClass.GetElem_Func(heroType, heroGrade)?.targetClassData.CallTuto_SelectTarget_Func();

    /// <summary>The entry beside the pivot, going round at both ends; null when the list does not hold the pivot.</summary>
    internal static T? Neighbour<T>(IList<T> entries, T pivot, bool isRight) where T : class =>
        entries.IndexOf(pivot) is var index and >= 0 ? entries[(index + (isRight ? 1 : entries.Count - 1)) % entries.Count] : null;

    /// <summary>
    /// Tabs report the position given to them in Init_Func, 0 or 1, and not the TapType values 0,
    /// 10 and 20.
    /// </summary>
    private void CallDel_SelectedTap_Func(int tapID) => SelectedTap_Func(tapID == 0 ? TapType.HeroList : TapType.CollectionBook);
}
