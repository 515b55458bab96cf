/*
 * Shows a price in diamonds and leaves the payment to the confirmation pop-up, which calls back
 * with true. Init_Func must come first, as it sets the price that is asked for.
 */
using static Driftward.Game.ScreenServices;
using ConfirmType = Driftward.Game.UI_ConfirmPopUp_Manager.ConfirmType;

namespace Driftward.Game;

/// <summary>Payment in diamonds. The confirmation spends them.</summary>
public sealed class UI_ShopElem_CurrencyType_Dia_Script : UI_ShopElem_CurrencyType_Script
{
    public required Label priceTmp;
    public required ConfirmType confirmType;
    public float iconScale = 1;

    private int price;

    public override CurrencyType GetCurrencyType => CurrencyType.Diamond;

    public override void Init_Func(GoodsData goodsData)
    {
        price = (int)goodsData.price;
        priceTmp.SetText_Func(price, isContainComma: false);
    }

    public override void TryBuy_Func(Action<bool> callback)
    {
        // The slot check applies to both gacha types, since the or belongs to the pattern. With
        // full slots the callback is not called, because the toast has already given the reason.
        if (confirmType is ConfirmType.HeroGatcha_1 or ConfirmType.HeroGatcha_10 && User.hero.IsHeroSlotFull_Func())
            Toast(UI_Toast_Manager.ToastType.HeroSlotFull);
        else
            UI_ConfirmPopUp_Manager.Instance.Activate_Func(confirmType, price, () => callback(true), iconScale);
    }
}
