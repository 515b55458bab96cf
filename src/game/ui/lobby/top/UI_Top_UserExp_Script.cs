/*
 * Shows level and experience in place of an amount. Activate_Func and each landing icon redraw
 * both from the current records through ShowProgress, while notices of a changed quantity are
 * ignored.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The player's level and experience gauge. It moves as experience icons land, not as the record changes.</summary>
public sealed class UI_Top_UserExp_Script : UI_Top_Resource_Script
{
    public required Image gaugeImg;

    public override void Activate_Func()
    {
        base.Activate_Func();
        ShowProgress();
    }

    public override void CallCurveElem_OnPunch_Func()
    {
        base.CallCurveElem_OnPunch_Func();
        ShowProgress();
    }

    public void SetLvTmp_Func() =>
        amountTMP.Text = $"<size=25>{Lcz.Text(GameDataKeys.Localize_UILvBadge)}</size>\n{User.common.UserLv}";

    /// <summary>
    /// Left empty so that amountTMP, which holds the level here, is not overwritten with the
    /// experience amount.
    /// </summary>
    protected override void CallDel_AmountChanged_Func(ItemType itemType, int amount) { }

    private void ShowProgress()
    {
        gaugeImg.FillAmount_Func(User.item.GetItemQuantity_Func(ItemType.Exp), User.common.NeedUserLvUpExp);
        SetLvTmp_Func();
    }
}
