/*
 * Opens and closes the port menu and remembers in currentElemType which element was opened from
 * it, so that closing the menu closes the element too. CloseElem_Func only clears that record, for
 * an element that is closed by other means.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The port menu, whose one element is hero evolution.</summary>
public sealed class UI_Port_Manager : Component
{
    public static UI_Port_Manager Instance = null!;

    public required Node groupObj;

    private PortElemType currentElemType;

    public enum PortElemType { None = 0, HeroEvolution = 10 }

    public void Init_Func()
    {
        Instance = this;
        Deactivate_Func(isInit: true);
    }

    public void Activate_Func() => groupObj.Shown = true;

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit)
        {
            // This has to come before currentElemType is cleared below, since that field alone
            // tells whether an element is open.
            if (currentElemType == PortElemType.HeroEvolution) UI_HeroEvolution_Manager.Instance.Deactivate_Func();
            UI_BottomMenu_Manager.Instance.ClearMenuSelected_Func(UI_BottomMenu_Manager.MenuType.Port);
        }

        groupObj.Shown = false;
        currentElemType = PortElemType.None;
    }

    public void CloseElem_Func(PortElemType elemType)
    {
        // A report about an element other than the recorded one is ignored, so it cannot wipe out
        // the current record.
        if (currentElemType == elemType) currentElemType = PortElemType.None;
    }

    /// <summary>Opens hero evolution afresh.</summary>
    public void CallBtn_Elem_Evolution_Func()
    {
        // The old screen is closed before the field is set, so a CloseElem_Func call made during
        // the closing cannot clear the new value.
        UI_HeroEvolution_Manager.Instance.Deactivate_Func();
        currentElemType = PortElemType.HeroEvolution;
        User.hero.Sort_Func();
        UI_HeroEvolution_Manager.Instance.Activate_Func(-1);
    }
}
