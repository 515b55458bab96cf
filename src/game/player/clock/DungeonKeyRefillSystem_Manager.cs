/*
 * Holds one refill clock for each elemental type's tower and one for the equipment dungeon, and
 * gives each its interval and maximum from the tuning values. The counting is done in their shared
 * base class, which asks back here for the maximum by stage type. Init_Cor starts the clocks in
 * layer 1; the player's record has to be loaded by then, because each clock reads and watches its
 * key item.
 */
namespace Driftward.Game;

/// <summary>Gives the keys of the three towers and of the equipment dungeon back over time, also while the game is closed.</summary>
public sealed partial class DungeonKeyRefillSystem_Manager
{
    public sealed class DungeonKeyRefill_Tower(ElementalType elementalType) : DungeonKeyRefill(StageType.InfiniteTower, elementalType)
    {
        public static int MaxQuantity => Tuning.Count(GameDataKeys.Define_TOWERKEY_MAX);

        public override float GetRefillInterval_Func() => Tuning.Value(GameDataKeys.Define_TOWERKEY_CHARGEINTERVAL);
    }

    public sealed class DungeonKeyRefill_Equip() : DungeonKeyRefill(StageType.EquipDungeon, ElementalType.None)
    {
        public static int MaxQuantity => Tuning.Count(GameDataKeys.Define_DUNGEONEQUIP_KEY_MAX);

        public override float GetRefillInterval_Func() => Tuning.Value(GameDataKeys.Define_DUNGEONEQUIP_KEY_CHARGEINTERVAL);
    }

    private readonly Dictionary<ElementalType, DungeonKeyRefill_Tower> towerKeyRefillClassDic =
        DataBase_Manager.Battle.GetAllElementalTypeArr.ToDictionary(element => element, element => new DungeonKeyRefill_Tower(element));

    private readonly DungeonKeyRefill_Equip equipDungeonKeyRefillClass = new();

    private DungeonKeyRefillSystem_Manager() { }

    public static DungeonKeyRefillSystem_Manager Instance => field ??= new();

    /// <summary>
    /// With -1 as the maximum, a quantity of 0 or more is never below it, so no key counts as
    /// missing.
    /// </summary>
    public static int GetKeyMaxQuantity_Func(StageType stageType) => stageType switch
    {
        StageType.InfiniteTower => DungeonKeyRefill_Tower.MaxQuantity,
        StageType.EquipDungeon => DungeonKeyRefill_Equip.MaxQuantity,
        _ => -1,
    };

    public IEnumerator Init_Cor(int layer)
    {
        // Other layers start nothing and only take their loading step.
        if (layer == 1)
        {
            foreach (var tower in towerKeyRefillClassDic.Values) tower.Init_Func();
            equipDungeonKeyRefillClass.Init_Func();
        }

        yield return UI_Title_Manager.Instance.OnLoading_Cor();
    }

    /// <summary>
    /// The equipment dungeon ignores the element. A stage without refills gives null, which the
    /// caller has to check.
    /// </summary>
    public DungeonKeyRefill? GetTowerKeyRefillClass_Func(StageType stageType, ElementalType elementalType = ElementalType.None) =>
        stageType switch
        {
            StageType.InfiniteTower => towerKeyRefillClassDic.GetValue_Func(elementalType),
            StageType.EquipDungeon => equipDungeonKeyRefillClass,
            _ => null,
        };
}
