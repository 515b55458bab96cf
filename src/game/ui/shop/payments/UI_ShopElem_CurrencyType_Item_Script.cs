/*
 * Pays with an item straight from the user's record. Init_Func works out the cost, and TryBuy_Func
 * answers within the same call, with true or false.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Payment with an item, which is spent without asking.</summary>
public sealed class UI_ShopElem_CurrencyType_Item_Script : UI_ShopElem_CurrencyType_Script
{
    public required Label priceTmp;
    public required CurrencyType currencyType;

    private DataBase_Manager.Item.BaseItemData costData;

    public override CurrencyType GetCurrencyType => currencyType;

    public bool IsItemType => EnumChange.TryGetItemType_Func(currencyType, out _);

    public override void Init_Func(GoodsData goodsData)
    {
        if (EnumChange.TryGetItemType_Func(goodsData.currencyType, out var itemType)) costData = new(itemType, (int)goodsData.price);
    }

    /// <summary>
    /// A cost of zero or less counts as paid without touching the record. Otherwise the callback
    /// gets the outcome of the spending.
    /// </summary>
    public override void TryBuy_Func(Action<bool> callback) => callback(
        costData.quantity <= 0
        || User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Spend, costData));

    /// <summary>
    /// The price is written here and not in Init_Func, so the label depends on this call coming
    /// after it.
    /// </summary>
    public override void SetLanguage_Func(LanguageType languageType = LanguageType.None) => priceTmp.SetText_Func(costData.quantity);
}
