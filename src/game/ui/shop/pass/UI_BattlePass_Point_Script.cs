using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The pass level and the gauge of points towards the next.</summary>
public sealed class UI_BattlePass_Point_Script : Component
{
    public required Image gaugeImg;
    public required Label gaugeTmp, bpLvTmp;

    /// <summary>The last level counts as full.</summary>
    public static (int Points, int Need) ProgressAt(int level)
    {
        var levels = Data.pass;
        int need = levels.GetConditionLvUpExp_Func(level), held = User.item.GetItemQuantity_Func(ItemType.PassPoint);
        return (level >= levels.GetPassDataNum_Func() ? need : Math.Min(held, need), need);
    }

    public void Activate_Func(int level)
    {
        var (points, need) = ProgressAt(level);
        bpLvTmp.SetText_Func(level);
        gaugeTmp.Text = $"{points.ToString_Func()}/{need.ToString_Func()}";
        gaugeImg.FillAmount_Func(points, need);
    }
}
