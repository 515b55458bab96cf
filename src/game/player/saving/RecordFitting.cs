/*
 * Works on the record in place, in a fixed order, and reports nothing back; RecordMigration.Apply
 * calls it for a record of any version and compares the JSON to see whether something changed.
 * Later steps rely on earlier ones. Heroes are checked against the weapons that FitWeapons has
 * left, the normal party against the heroes that remain, and the ending and new quests against the
 * world that ClampStage has settled. Moving a step can therefore let a stale key or position
 * through.
 */
using DeploiedHeroData = Driftward.Game.UserSystem_Manager.Hero.DeploiedHeroData;
using Option = Driftward.Game.UserData_Equipment.UserOptionData;

namespace Driftward.Game;

/// <summary>Brings a stored record into line with the tables of this build, which may lack a row or have lowered a limit since.</summary>
internal static class RecordFitting
{
    /// <summary>
    /// Returns the key by reference, so that FitKeys can read and overwrite the field of a weapon
    /// or a hero alike.
    /// </summary>
    private delegate ref int KeyOf<in T>(T entry);

    private static DataBase_Manager Tables => DataBase_Manager.Instance;

    public static void Apply(UserData record)
    {
        record.userLv = Math.Min(record.userLv, Tuning.Count(GameDataKeys.Define_USERLEVEL_MAX));
        record.passLv = Math.Min(record.passLv, Tables.pass.GetPassDataNum_Func());
        record.frontPackageData.userPackageDataList.RemoveAll(offer => !IsKnown(offer));
        FitWeapons(record.equipmentData);
        FitHeroes(record);
        FitDungeons(record.userAdventureData);
        ClampStage(record.userAdventureData);
        FitEnding(record);
        FitQuests(record);
    }

    private static bool IsKnown(HeroType type) => DataBase_Manager.Hero.AllHeroTypeArr.Contains(type);

    /// <summary>
    /// The order of the tests matters: the package's data is looked up only once its key is known
    /// to be in the table. An offer without a hero passes; one with a hero passes only if that type
    /// still exists.
    /// </summary>
    private static bool IsKnown(UserData_FrontPackage offer) =>
        Tables.package.IsContainPackageData_Func(offer.packageKey)
        && offer.GetPackageData_Func().dataType == PackageData.DataType.Front
        && (!offer.data.TryGetBaseHeroData_Func(out var hero) || IsKnown(hero.heroType));

    /// <summary>Gives whatever was written or copied in by hand a key of its own.</summary>
    private static void FitKeys<T>(List<T> owned, KeyOf<T> keyOf, ref int lastKey)
    {
        // Lifts the counter to the highest key in use before any is handed out, so a new key
        // cannot meet one further down the list. With keys 3, 3, 0 and a counter of 2, the counter
        // becomes 3 and the keys end as 3, 4, 5.
        foreach (var entry in owned) lastKey = Math.Max(lastKey, keyOf(entry));
        HashSet<int> taken = [];
        foreach (var entry in owned)
            if (keyOf(entry) <= 0 || !taken.Add(keyOf(entry))) keyOf(entry) = ++lastKey;
    }

    private static void FitWeapons(UserData.EquipmentData equipment)
    {
        var weapons = equipment.userEquipDataList;
        // Must come before the loop, which looks up table data by the weapon's type.
        weapons.RemoveAll(weapon => !weapon.equipType.IsKnown());
        FitKeys(weapons, static weapon => ref weapon.userEquipKey, ref equipment.userEquipCnt);
        foreach (var weapon in weapons)
        {
            weapon.equipLv = Math.Clamp(weapon.equipLv, 1, Tables.equipment.HighestLv);
            var categories = weapon.GetEquipData_Func().optionCategoryArr;
            // Options pair with categories by position, and surplus ones share the last category:
            // with two categories, options 0, 1 and 2 use 0, 1 and 1.
            weapon.optionDataArr =
                [.. weapon.optionDataArr.Select((option, index) => Fit(option, categories[Math.Min(index, categories.Length - 1)]))];
        }
    }

    private static Option Fit(Option option, OptionCategory category) =>
        Tables.equipment.IsContainOptionData_Func(option.optionKey) ? option : UserData_Equipment.GenerateOptionData_Func(category);

    /// <summary>Only the party for normal stages is placed as it is. The others may go on naming a hero who is gone.</summary>
    private static void FitHeroes(UserData record)
    {
        record.haveHeroDataList.RemoveAll(hero => !IsKnown(hero.heroType));
        record.haveHeroTypeList.RemoveAll(type => !IsKnown(type));
        FitKeys(record.haveHeroDataList, static hero => ref hero.userHeroKey, ref record.userHeroCnt);
        var weapons = record.equipmentData.userEquipDataList.Select(weapon => weapon.userEquipKey).ToHashSet();
        foreach (var hero in record.haveHeroDataList)
        {
            hero.level = Math.Clamp(hero.level, 1, Tables.hero.HighestLv);
            // Remove lets each weapon be worn only once. When two heroes name the same weapon, the
            // first in the list keeps it and the second is disarmed.
            if (!weapons.Remove(hero.userEquipKey)) hero.SetDisarmed_Func();
        }

        var heroes = record.haveHeroDataList.Select(hero => hero.userHeroKey).ToHashSet();
        // Held by reference, so that emptied slots are written to the record's own field and not
        // to a local copy.
        ref var party = ref record.userAdventureData.deploiedHeroData_normalStage;
        for (int slot = 0; slot < party.Length; slot++)
            if (!heroes.Contains(party[slot])) party[slot] = DeploiedHeroData.Empty;
    }

    private static void FitDungeons(UserData_Adventure adventure)
    {
        Limit(adventure.fireTowerData, Tables.stage.GetTowerFloorNum_Func(ElementalType.Fire));
        Limit(adventure.iceTowerData, Tables.stage.GetTowerFloorNum_Func(ElementalType.Ice));
        Limit(adventure.grassTowerData, Tables.stage.GetTowerFloorNum_Func(ElementalType.Grass));
        Limit(adventure.equipDungeonData, Tables.stage.GetEquipDungeonHighestFloorID_Func());
    }

    /// <summary>
    /// Only the upper end is held, and a floor equal to the count is allowed: with 50 floors, 60
    /// becomes 50 and 50 stays.
    /// </summary>
    private static void Limit(UserData.InfiniteTowerData dungeon, int floors) =>
        dungeon.currentFloorID = Math.Min(dungeon.currentFloorID, floors);

    private static void ClampStage(UserData_Adventure adventure)
    {
        var worlds = Tables.world;
        int lastWorld = worlds.GetWorldDataNum_Func() - 1;
        // Noted before the clamp, which would hide the difference. With three worlds, world 3
        // becomes world 2 at its last stage, whatever stage was stored, while a record within the
        // range only has its stage clamped.
        bool isPastTheEnd = adventure.currentWorldID > lastWorld;
        adventure.currentWorldID = Math.Clamp(adventure.currentWorldID, 0, lastWorld);

        int lastStage = worlds.GetWorldData_Func(adventure.currentWorldID).StageNum - 1;
        adventure.currentStageID = isPastTheEnd ? lastStage : Math.Clamp(adventure.currentStageID, 0, lastStage);
    }

    /// <summary>A save from before the flag shows a won last stage by its victories, one a stage. A longer voyage takes it back.</summary>
    private static void FitEnding(UserData record)
    {
        var (adventure, worlds) = (record.userAdventureData, Tables.world.GetWorldDataArr_Func());
        bool isOnLastStage = (adventure.currentWorldID, adventure.currentStageID) == (worlds.Length - 1, worlds[^1].StageNum - 1);
        // The flag survives only on the very last stage. With worlds of 10 and 20 stages, 30
        // victories set it there, and 29 leave it as it was. Once a further world is added, the
        // same position is no longer the last and the flag falls.
        adventure.isLastStageWon =
            isOnLastStage && (adventure.isLastStageWon || record.userLogData.clearStage >= worlds.Sum(world => world.StageNum));
    }

    /// <summary>Draws a new quest wherever one has left the table, and keeps one achievement for each row.</summary>
    private static void FitQuests(UserData record)
    {
        var table = Tables.quest;
        foreach (var set in record.questUserDataArr)
        {
            foreach (var (slotID, slot) in set.slotDataArr.Index())
            {
                // A slot whose quest is still in the table is left untouched.
                if (!table.IsContainQuestData_Func(slot.questKey))
                    UserSystem_Manager.Quest.Roll(set, slotID, record.userAdventureData.currentWorldID);
            }
        }

        var kept = record.achieveUserDataArr;
        // Matches by position and makes the array as long as the table: with three stored and five
        // rows, 0 to 2 are kept and 3 and 4 are new; with two rows, the third is dropped.
        record.achieveUserDataArr =
            [.. Enumerable.Range(0, table.GetAcheiveDataNum_Func()).Select(id => kept.ElementAtOrDefault(id) ?? new(id))];
    }
}
