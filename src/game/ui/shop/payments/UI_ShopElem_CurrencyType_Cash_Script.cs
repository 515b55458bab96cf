/*
 * Shows the store's localized price and buys by the product key. Init_Func has to run before
 * TryBuy_Func, as it stores that key. The callback is told true or is not called at all, so a
 * caller must not wait for a false.
 */
namespace Driftward.Game;

/// <summary>Payment through the store, which reports its own failures.</summary>
public sealed class UI_ShopElem_CurrencyType_Cash_Script : UI_ShopElem_CurrencyType_Script
{
    public required Label priceTmp;

    private string goodsKey = "";

    public override CurrencyType GetCurrencyType => CurrencyType.Cash;

    public override void Init_Func(GoodsData goodsData) =>
        (goodsKey, priceTmp.Text) = (goodsData.key, InAppSystem_Manager.Instance.GetLocalizedPriceStr_Func(goodsData));

    public override void TryBuy_Func(Action<bool> callback) => InAppSystem_Manager.Instance.OnPurchase_Func(goodsKey, () => callback(true));
}
