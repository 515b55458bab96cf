/*
 * Pairs pooling types with the factories of their templates, and with a preload count for the
 * widgets named here with one.
 */
namespace Driftward.Content;

/// <summary>The pools of the widgets that every screen uses.</summary>
public static class CommonPools
{
    /// <summary>
    /// The list is built anew at each read, so read it once and keep the result. The hero cards
    /// need a lambda because their builders take a parent, null here, and return a script whose
    /// Node is the template.
    /// </summary>
    public static IEnumerable<PoolingData> Entries =>
    [
        PoolCatalogue.Entry(PoolingType.UI_Toast, Toasts.Template, preload: 2),
        PoolCatalogue.Entry(PoolingType.UI_ItemElem_Common, ItemIcons.Common, preload: 8),
        PoolCatalogue.Entry(PoolingType.UI_ItemElem_TimeBox, ItemIcons.TimeBox),
        PoolCatalogue.Entry(PoolingType.UI_ItemElem_Bubble, ItemIcons.Bubble),
        PoolCatalogue.Entry(PoolingType.UI_ItemElem_Gacha, ItemIcons.Gacha),
        PoolCatalogue.Entry(PoolingType.UI_ItemElem_Equipment, ItemIcons.Equipment),
        PoolCatalogue.Entry(PoolingType.UI_ItemElem_Hero, ItemIcons.Hero),
        PoolCatalogue.Entry(PoolingType.UI_HeroCard, () => HeroCards.Card(null).Node, preload: 4),
        PoolCatalogue.Entry(PoolingType.UI_HeroCard_Small, () => HeroCards.Small(null).Node),
        PoolCatalogue.Entry(PoolingType.UI_StageIsland_Elem, StageMapScreen.LabelTemplate),
    ];
}
