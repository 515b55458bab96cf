/*
 * Holds the draw tables by row key and tells which table each gacha item draws from. A caller that
 * opens an item first asks GetGachaDataKey_Func for a key, checks it for null, and passes it to
 * GetGachaData_Func; the GachaData that comes back rolls the grade and holds the pool of
 * candidates. Init_Func must run before any table is looked up. A new gacha item type also needs
 * an arm in the switch here, or it counts as an item that draws nothing.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The tables that heroes, weapons and scrolls are drawn from.</summary>
    public sealed class Gacha
    {
        /// <summary>
        /// Keyed by the row key, the same text that the names from GameDataKeys stand for. It is
        /// empty until Init_Func swaps in the filled dictionary.
        /// </summary>
        private Dictionary<string, GachaData> gachaDataDic = [];

        /// <summary>
        /// Each key becomes a GachaData, whose constructor turns the category and pool columns into
        /// enums, so that work is done at load and not at each draw.
        /// </summary>
        public void Init_Func() => gachaDataDic = RowIndex.ByKey(GachaRow.Schema, key => new GachaData(key));

        /// <param name="poolCategory">What the caller expects to draw; it does not affect the look-up.</param>
        public GachaData GetGachaData_Func(string key, GachaData.PoolCategory poolCategory = GachaData.PoolCategory.None) =>
            gachaDataDic.Required(key);

        /// <summary>The table that a gacha item draws from; null for any other item.</summary>
        public string? GetGachaDataKey_Func(ItemType itemType) => itemType switch
        {
            ItemType.GachaScrollWeaponNormal => Gacha_Gacha_Scroll_ALL_Normal,
            ItemType.GachaScrollWeaponRare => Gacha_Gacha_Scroll_ALL_Rare,
            ItemType.GachaScrollWeaponEpic => Gacha_Gacha_Scroll_ALL_Epic,
            ItemType.GachaEquipWeaponNormal => Gacha_Gacha_Weapon_ALL_Normal,
            ItemType.GachaEquipWeaponRare => Gacha_Gacha_Weapon_ALL_Rare,
            ItemType.GachaEquipWeaponEpic => Gacha_Gacha_Weapon_ALL_Epic,
            ItemType.GachaEquipWeaponMeleeNormal => Gacha_Gacha_Weapon_Melee_Normal,
            ItemType.GachaEquipWeaponSupportNormal => Gacha_Gacha_Weapon_Support_Normal,
            ItemType.GachaEquipWeaponRangedNormal => Gacha_Gacha_Weapon_Ranged_Normal,
            ItemType.GachaEquipWeaponTankNormal => Gacha_Gacha_Weapon_Tank_Normal,
            ItemType.GachaEquipWeaponMeleeRare => Gacha_Gacha_Weapon_Melee_Rare,
            ItemType.GachaEquipWeaponSupportRare => Gacha_Gacha_Weapon_Support_Rare,
            ItemType.GachaEquipWeaponRangedRare => Gacha_Gacha_Weapon_Ranged_Rare,
            ItemType.GachaEquipWeaponTankRare => Gacha_Gacha_Weapon_Tank_Rare,
            ItemType.GachaEquipWeaponMeleeEpic => Gacha_Gacha_Weapon_Melee_Epic,
            ItemType.GachaEquipWeaponSupportEpic => Gacha_Gacha_Weapon_Support_Epic,
            ItemType.GachaEquipWeaponRangedEpic => Gacha_Gacha_Weapon_Ranged_Epic,
            ItemType.GachaEquipWeaponTankEpic => Gacha_Gacha_Weapon_Tank_Epic,
            ItemType.GachaEquipWeaponMeleeLegend => Gacha_Gacha_Weapon_Melee_Legend,
            ItemType.GachaEquipWeaponSupportLegend => Gacha_Gacha_Weapon_Support_Legend,
            ItemType.GachaEquipWeaponRangedLegend => Gacha_Gacha_Weapon_Ranged_Legend,
            ItemType.GachaEquipWeaponTankLegend => Gacha_Gacha_Weapon_Tank_Legend,
            _ => null,
        };
    }
}
