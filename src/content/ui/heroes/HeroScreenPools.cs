/*
 * Pairs pool types of the hero and equipment screens with the methods that build one instance of
 * each.
 */
namespace Driftward.Content;

/// <summary>The pools of the hero and equipment screens' lists and panels.</summary>
public static class HeroScreenPools
{
    /// <summary>
    /// The builders are passed as methods, not called here, and each read makes a new list of
    /// entries.
    /// </summary>
    public static IEnumerable<PoolingData> Entries =>
    [
        PoolCatalogue.Entry(PoolingType.UI_HeroManagement_HeroListElem, HeroManagementScreen.RosterEntry),
        PoolCatalogue.Entry(PoolingType.UI_HeroEvolution_HeroListElem, HeroEvolutionScreen.GridEntry),
        PoolCatalogue.Entry(PoolingType.UI_HeroEvolution_IngredientElem, HeroEvolutionScreen.Slot),
        PoolCatalogue.Entry(PoolingType.UI_Evolution_Auto_ElemGroup, EvolutionPopUps.Pair),
        PoolCatalogue.Entry(PoolingType.UI_EquipInfo, EquipInfoPopUp.Panel),
        PoolCatalogue.Entry(PoolingType.UI_EquipElem, EquipmentScreen.Entry),
    ];
}
