/*
 * Names the places where an advertisement is offered and finds the one that belongs to a dungeon
 * or to an item. Each look-up answers None for a combination that has no place of its own.
 */
namespace Driftward.Game;

public sealed partial class ADvertiseSystem_Manager
{
    /// <summary>Where an advertisement is offered.</summary>
    public enum AdType
    {
        /// <summary>
        /// The values are written out in steps of ten, so a place can be added between two others
        /// without renumbering them.
        /// </summary>
        None = 0,
        UserLvUp = 10,
        ShopDia = 20,
        IdleReward = 30,
        TowerKeyEarn_Fire = 40,
        TowerKeyEarn_Ice = 50,
        TowerKeyEarn_Grass = 60,
        DefeatAdReward_Gold = 70,
        DefeatAdReward_Meat = 80,
        DefeatAdReward_Star = 90,
        TimeWarp = 100,
        ShopEquipGacha = 110,
        DungeonKeyEarn_Equip = 120,
        VictoryAd = 130,
    }

    public static AdType GetAdType_TowerKeyEarn_Func(DataBase_Manager.Stage.BaseStageData stage) =>
        GetAdType_TowerKeyEarn_Func(stage.stageType, stage.elementalType);

    /// <summary>
    /// The equipment dungeon matches with whatever element is given, while a tower needs Fire, Ice
    /// or Grass: InfiniteTower with ElementalType.None gives AdType.None.
    /// </summary>
    public static AdType GetAdType_TowerKeyEarn_Func(StageType stageType, ElementalType elemType) => (stageType, elemType) switch
    {
        (StageType.InfiniteTower, ElementalType.Fire) => AdType.TowerKeyEarn_Fire,
        (StageType.InfiniteTower, ElementalType.Ice) => AdType.TowerKeyEarn_Ice,
        (StageType.InfiniteTower, ElementalType.Grass) => AdType.TowerKeyEarn_Grass,
        (StageType.EquipDungeon, _) => AdType.DungeonKeyEarn_Equip,
        _ => AdType.None,
    };

    public static AdType GetAdType_DefeatAdReward_Func(ItemType itemType) => itemType switch
    {
        ItemType.Gold => AdType.DefeatAdReward_Gold,
        ItemType.Meat => AdType.DefeatAdReward_Meat,
        ItemType.Star => AdType.DefeatAdReward_Star,
        _ => AdType.None,
    };
}
