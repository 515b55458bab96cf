/*
 * Shows the chart of elements with a line of text on the damage bonus. The entries are filled once
 * in Init_Func, while each opening refreshes the texts and brings the node forward in the lobby,
 * which closing undoes.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The chart of which element beats which.</summary>
public sealed class UI_ElementalCorrelation_Manager : Component
{
    public static UI_ElementalCorrelation_Manager Instance = null!;

    public required Node groupObj;
    public required Label titleTmp, descTmp;

    /// <summary>Fire, Ice and Grass, in this order.</summary>
    public required UI_ElementalInfo_Script[] elementalInfoClassArr;

    public void Init_Func()
    {
        Instance = this;
        // The position in the array decides the element, so reordering the entries changes what
        // each one shows.
        for (int i = 0; i < elementalInfoClassArr.Length; i++) elementalInfoClassArr[i].Activate_Func(EnumChange.GetElementalType_Func(i));
        Deactivate_Func(isInit: true);
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        UI_Lobby_Manager.Instance.SetSibling_Func(true, Node);
        // The setting is a whole multiplier, and taking 1 off leaves the extra part: 1.5 would
        // give 0.5 for the percent text.
        float bonus = Data.battle.SuperiorityDmg - 1;
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UIElementalCorrelationTtile);
        descTmp.Text = Lcz.Format(GameDataKeys.Localize_UIElementalCorrelationDesc, bonus.GetPercentStr_Func());
    }

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit) UI_Lobby_Manager.Instance.SetSibling_Func(false, Node);
        groupObj.Shown = false;
    }

    public void CallBtn_Close_Func() => Deactivate_Func();
}
