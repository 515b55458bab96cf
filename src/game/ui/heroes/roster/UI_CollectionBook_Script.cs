/*
 * Keeps the book's entries filled and moves between them. Layer 0 of Init_Func hides the tab;
 * layer 1 fills the groups and subscribes the same refresh to changes in the number of owned
 * heroes, so lock states are kept up even while the tab is hidden. Showing the tab makes the group
 * visible and rewrites the texts.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Every hero of the game by element, with those that the player has never owned greyed out.</summary>
public sealed class UI_CollectionBook_Script : Component, IWhichOne
{
    public required Node groupObj;
    /// <summary>Fire, Ice and Grass, in this order.</summary>
    public required UI_CollectionBook_ElementalGroupElem_Script[] groupElemArr;

    public void Init_Func(int layer)
    {
        if (layer == 0)
        {
            Deactivate_Func();
        }
        else if (layer == 1)
        {
            CheckElemLockState_Func();
            User.hero.Subscribe_UserHeroNumChanged_Func(CheckElemLockState_Func);
        }
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        SetLanguage_Func();
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    public void Selected_Func(bool repeat) => Activate_Func();

    public void SelectCancel_Func() => Deactivate_Func();

    public void CheckElemLockState_Func()
    {
        foreach (var group in groupElemArr) group.SetData_Func();
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        foreach (var group in groupElemArr) group.SetLanguage_Func(languageType);
    }

    /// <summary>
    /// Joins the groups into one list in array order, so a step right from the last hero of one
    /// element lands on the first of the next.
    /// </summary>
    public UI_CollectionBookElem_Script? GetNextHeroElem_Func(UI_CollectionBookElem_Script pivot, bool isRight) =>
        UI_HeroManagement_Manager.Neighbour([.. groupElemArr.SelectMany(group => group.elemClassArr)], pivot, isRight);
}
