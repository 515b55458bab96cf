/*
 * Pairs each pooled type of the shop with the method that builds its template, so that the pool
 * can make its objects by type.
 */
namespace Driftward.Content;

/// <summary>The pools of the draws, the offers and the pass.</summary>
public static class ShopPools
{
    /// <summary>
    /// A computed property: each read makes the entries anew.
    /// </summary>
    public static IEnumerable<PoolingData> Entries =>
    [
        PoolCatalogue.Entry(PoolingType.UI_GachaElem_Hero, DrawCards.Hero),
        PoolCatalogue.Entry(PoolingType.UI_GachaElem_Equip, DrawCards.Equipment),
        PoolCatalogue.Entry(PoolingType.UI_FrontPackage, FrontPackageScreen.PageTemplate),
        PoolCatalogue.Entry(PoolingType.UI_FrontPackage_Badge, FrontPackageScreen.BadgeTemplate),
        PoolCatalogue.Entry(PoolingType.UI_BattlePass_RewardGroup, BattlePassRow.Template),
    ];
}
