/*
 * Fills four pairs of labels from the stats before and after growth. Each pair goes through the
 * static SetGain_Func, which also serves a single stat elsewhere.
 */
using BaseStatData = Driftward.Game.DataBase_Manager.Hero.BaseStatData;

namespace Driftward.Game;

/// <summary>A hero's stats after it has grown, each beside its gain.</summary>
public sealed class UI_StatGainInfo
{
    public required Label powerTmp, hpTmp, dmgTmp, defTmp, plusPowerTmp, plusHpTmp, plusDmgTmp, plusDefTmp;

    public static void SetGain_Func(Label valueTmp, Label plusTmp, int before, int after)
    {
        valueTmp.SetText_Func(after);
        // Only a rise is shown: 120 to 135 gives (+15), while an equal or lower value leaves the
        // label empty.
        plusTmp.Text = after > before ? $"(+{after - before})" : "";
    }

    public void SetData_Func(BaseStatData before, BaseStatData after)
    {
        SetGain_Func(powerTmp, plusPowerTmp, before.power, after.power);
        SetGain_Func(hpTmp, plusHpTmp, before.hp, after.hp);
        SetGain_Func(dmgTmp, plusDmgTmp, before.atk, after.atk);
        SetGain_Func(defTmp, plusDefTmp, before.def, after.def);
    }
}
