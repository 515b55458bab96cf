/*
 * Lists the pool entries for battle and dungeon screens, adding those of CombatTexts to its own.
 * Each entry pairs a pooling type with the method that builds one element, passed uncalled; only
 * the health bar asks for a preload, of 8.
 */
namespace Driftward.Content;

/// <summary>The pools of the battle and dungeon screens.</summary>
public static class BattlePools
{
    public static IEnumerable<PoolingData> Entries =>
    [
        .. CombatTexts.Entries,
        PoolCatalogue.Entry(PoolingType.UI_FieldCharHpBar_Elem, FieldMarks.HealthBar, preload: 8),
        PoolCatalogue.Entry(PoolingType.UI_Abnormal_ElemGroup, FieldMarks.StatusRow),
        PoolCatalogue.Entry(PoolingType.UI_Abnormal_Elem, FieldMarks.StatusIcon),
        PoolCatalogue.Entry(PoolingType.UI_NormalStage_FieldElem, BattleHud.FieldNode),
        PoolCatalogue.Entry(PoolingType.UI_BattlePrepare_HeroListElem, BattlePrepareScreen.HeroEntry),
        PoolCatalogue.Entry(PoolingType.UI_InfiniteTower_FloorElem, TowerScreen.Floor),
    ];
}
