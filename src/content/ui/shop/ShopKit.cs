namespace Driftward.Content;

/// <summary>Small widgets that the screens which sell things share.</summary>
internal static class ShopKit
{
    public static GoodsData Goods(string key) => DataBase_Manager.Instance.goods.GetGoodsData_Func(key);

    /// <summary>A label on a tilted starburst.</summary>
    public static Label Sticker(Node parent, float size) =>
        Kit.Text(Kit.Icon(parent, "ui/burst", size).Turned(10).Pulsing(.06f).Node, size * .24f, size * .66f, size * .6f)
            .Tinted(Palette.Gold);

    /// <summary>A remaining time after a clock.</summary>
    public static KitCounter Timer(Node parent, float width) => Kit.Counter(parent, "icons/symbols/clock", width, 52);

    /// <summary>Payment for money on a button that shows only the price.</summary>
    public static UI_ShopElem_CurrencyType_Cash_Script ForCash(this KitButton button) =>
        button.Node.Add(new UI_ShopElem_CurrencyType_Cash_Script { priceTmp = button.Label });
}
