using Option = Driftward.Game.UserData_Equipment.UserOptionData;

namespace Driftward.Game;

/// <summary>Brings a stored record into line with the tables of this build, which may lack a row or have lowered a limit since.</summary>
internal static class RecordFitting
{
    private static DataBase_Manager Tables => DataBase_Manager.Instance;

    public static void Apply(UserData record)
    {
        record.userLv = Math.Min(record.userLv, Tuning.Count(GameDataKeys.Define_USERLEVEL_MAX));
        record.passLv = Math.Min(record.passLv, Tables.pass.GetPassDataNum_Func());
        record.frontPackageData.userPackageDataList.RemoveAll(offer => !IsKnown(offer));
        FitWeapons(record.equipmentData.userEquipDataList);
        FitHeroes(record);
        FitDungeons(record.userAdventureData);
    }

    private static bool IsKnown(HeroType type) => DataBase_Manager.Hero.AllHeroTypeArr.Contains(type);

    private static bool IsKnown(UserData_FrontPackage offer) =>
        Tables.package.IsContainPackageData_Func(offer.packageKey)
        && offer.GetPackageData_Func().dataType == PackageData.DataType.Front
        && (!offer.data.TryGetBaseHeroData_Func(out var hero) || IsKnown(hero.heroType));

    private static void FitWeapons(List<UserData_Equipment> weapons)
    {
        weapons.RemoveAll(weapon => !weapon.equipType.IsKnown());
        foreach (var weapon in weapons)
        {
            weapon.equipLv = Math.Min(weapon.equipLv, Tables.equipment.HighestLv);
            var categories = weapon.GetEquipData_Func().optionCategoryArr;
            weapon.optionDataArr = [.. weapon.optionDataArr.Select((option, index) => Fit(option, categories[Math.Min(index, categories.Length - 1)]))];
        }
    }

    private static Option Fit(Option option, OptionCategory category) =>
        Tables.equipment.IsContainOptionData_Func(option.optionKey) ? option : UserData_Equipment.GenerateOptionData_Func(category);

    /// <summary>The parties may go on naming a hero who is gone.</summary>
    private static void FitHeroes(UserData record)
    {
        record.haveHeroDataList.RemoveAll(hero => !IsKnown(hero.heroType));
        record.haveHeroTypeList.RemoveAll(type => !IsKnown(type));
        var weapons = record.equipmentData.userEquipDataList.Select(weapon => weapon.userEquipKey).ToHashSet();
        foreach (var hero in record.haveHeroDataList)
        {
            hero.level = Math.Min(hero.level, Tables.hero.HighestLv);
            if (!weapons.Contains(hero.userEquipKey)) hero.SetDisarmed_Func();
        }
    }

    private static void FitDungeons(UserData_Adventure adventure)
    {
        Limit(adventure.fireTowerData, Tables.stage.GetTowerFloorNum_Func(ElementalType.Fire));
        Limit(adventure.iceTowerData, Tables.stage.GetTowerFloorNum_Func(ElementalType.Ice));
        Limit(adventure.grassTowerData, Tables.stage.GetTowerFloorNum_Func(ElementalType.Grass));
        Limit(adventure.equipDungeonData, Tables.stage.GetEquipDungeonHighestFloorID_Func());
    }

    private static void Limit(UserData.InfiniteTowerData dungeon, int floors) =>
        dungeon.currentFloorID = Math.Min(dungeon.currentFloorID, floors);
}
