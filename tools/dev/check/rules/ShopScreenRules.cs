/*
 * Compares the built shop screen and draw cards with the product tables behind them. Check goes
 * through the products on the shelves, then the packages, and then spawns one hero card and one
 * equipment card to inspect their opening clips.
 */
namespace Driftward.Dev;

/// <summary>The shop's shelves and the cards of a draw, against the products that they sell.</summary>
public sealed class ShopScreenRules : ContentRules
{
    private const string Shelves = "src/content/ui/shop/ShopScreen.cs", Cards = "src/content/ui/shop/draws/DrawCards.cs";

    public override bool NeedsGame => true;

    public override void Check()
    {
        foreach (var product in UI_Shop_Manager.Instance.shopGroupClassArr.SelectMany(group => group.Elems))
        {
            // Shelf entries without a current product are skipped.
            if (product.GetCurrentGoodsData is { } goods) CheckProduct(product, goods);
        }

        foreach (var package in GameData.Rows(PackageRow.Schema, key => new PackageData(key)))
            Require(package.GetGoodsData_Func().currencyType == CurrencyType.Cash, package, "its product is not sold for money");

        foreach (var pool in (PoolingType[])[PoolingType.UI_GachaElem_Hero, PoolingType.UI_GachaElem_Equip])
        {
            var card = PoolingSystem_Manager.Instance.Spawn_Func<UI_GachaElem_Script>(pool)!;
            // Exactly one event must lie at the very end of the clip: with none the end would go
            // unreported, with two it would be reported twice.
            foreach (var clip in (Clip[])[card.openAni, card.openAni2])
                Require(clip.Events.Count(cue => cue.Time == clip.Duration) == 1, Cards, pool, $"{clip.Name} must report its end once");
        }
    }

    private void CheckProduct(UI_ShopElem_Script product, GoodsData goods)
    {
        Require(product.currencyTypeClass.GetCurrencyType == goods.currencyType, Shelves, goods.key, $"is priced in {goods.currencyType}");
        // The list pattern fails on an empty reward list too; rewards after the first may be of
        // any kind.
        if (product is UI_ShopElem_Daily_Script)
            Require(goods.rewardDataArr is [GoodsData.RewardData_Item, ..], goods, "a daily product begins with an item");

        // The reward value is the number of cards, and the hero layout has one place per card, so
        // its length is the limit.
        foreach (var draw in goods.rewardDataArr.OfType<GoodsData.RewardData_Once>())
            Require(draw.rewardValue <= UI_Gacha_Manager.Instance.elemGroupTrfArr_Hero.Length, goods, "draws too many cards");
    }
}
