namespace Driftward.Content;

/// <summary>What a player has on the first launch.</summary>
public static class NewPlayer
{
    public static TestUserData Preset() => new()
    {
        version = UserData.CurrentVersion,
        testClassArr = [new(HeroType.Red, HeroGrade.Normal, heroLv: 1), new(HeroType.Nana, HeroGrade.Normal, heroLv: 1)],
        deployHeroDataArr = [1, 2],
        testItemDataArr =
        [
            new(ItemType.Gold, 200),
            new(ItemType.Meat, 100),
            new(ItemType.Diamond, 300),
            Full(ItemType.KeyFireTower, StageType.InfiniteTower),
            Full(ItemType.KeyIceTower, StageType.InfiniteTower),
            Full(ItemType.KeyGrassTower, StageType.InfiniteTower),
            Full(ItemType.KeyEquipDungeon, StageType.EquipDungeon),
        ],

        // So that the idle box is not empty the first time it is opened.
        idleMinute = 20,
    };

    private static TestUserData.TestItemData Full(ItemType key, StageType dungeon) =>
        new(key, DungeonKeyRefillSystem_Manager.GetKeyMaxQuantity_Func(dungeon));
}
