using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>One row of the party bonus list: what two, three or four heroes of one element bring.</summary>
public sealed class UI_ElementalElem_Script : Component
{
    private const int SmallestParty = 2;

    public required Node activeObj;
    public required Label descTmp, dmgTmp, hpTmp;

    private int elemId;

    public void Init_Func(int id)
    {
        elemId = id;
        dmgTmp.Text = hpTmp.Text = Data.battle.GetPartyBuffValue_Func(id).GetPercentStr_Func();
        Deactivate_Func(isInit: true);
    }

    public void Activate_Func(bool isOn)
    {
        descTmp.Text = Lcz.Format(GameDataKeys.Localize_UIPartyBuffElemDesc, elemId + SmallestParty);
        activeObj.Shown = isOn;
    }

    public void Deactivate_Func(bool isInit = false) => activeObj.Shown = false;
}
