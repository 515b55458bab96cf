/*
 * Runs the version steps from oldest to newest, so a record of version 0 passes through them all
 * and one of version 4 only through the last. RecordFitting then runs whatever the version was.
 * SaveSystem_Manager saves the record again when Apply returns true.
 */
namespace Driftward.Game;

/// <summary>Brings a stored record up to the current version, a step for each change of meaning.</summary>
public static class RecordMigration
{
    private static readonly ItemType[] TowerKeys = [ItemType.KeyFireTower, ItemType.KeyIceTower, ItemType.KeyGrassTower];

    /// <returns>Whether the record changed.</returns>
    public static bool Apply(UserData record)
    {
        // The text before and after is compared, so changes made by the fitting count as well.
        string before = RecordJson.Write(record);
        if (record.version < 1) GrantTowerKeys(record);
        if (record.version < 2) GrantDungeonKeys(record);
        if (record.version < 4) AddLanguageAndMines(record);
        if (record.version < 5) MergeKeysAndRedetectLanguage(record);
        // Also when it was higher, which only a damaged file can be: the next start would refuse it.
        record.version = UserData.CurrentVersion;
        RecordFitting.Apply(record);
        return RecordJson.Write(record) != before;
    }

    /// <summary>
    /// Adds without looking for existing entries; MergeKeysAndRedetectLanguage, which also runs for
    /// these versions, removes duplicates.
    /// </summary>
    private static void GrantTowerKeys(UserData record) =>
        record.itemDataList.AddRange(TowerKeys.Select(key => new UserData_Item(key, Tuning.Count(GameDataKeys.Define_TOWERKEY_MAX))));

    private static void GrantDungeonKeys(UserData record)
    {
        var keys = record.FindOrAddItem(ItemType.KeyEquipDungeon);
        // A stock that is not zero is kept.
        if (keys.quantity == 0) keys.quantity = Tuning.Count(GameDataKeys.Define_DUNGEONEQUIP_KEY_MAX);
    }

    private static void AddLanguageAndMines(UserData record)
    {
        if (record.languageID == 0) record.languageID = UserData.DeviceLanguageID;
        // The mines are replaced whole, whatever was stored.
        record.userShopData.userDiaMineArr = UserData_Shop.NewMines();
    }

    private static void MergeKeysAndRedetectLanguage(UserData record)
    {
        foreach (var key in TowerKeys.Append(ItemType.KeyEquipDungeon))
        {
            // Keeps the largest entry, not the sum: 2 and 5 leave 5. A key without an entry is
            // skipped.
            if (record.itemDataList.Where(entry => entry.itemType == key).MaxBy(entry => entry.quantity) is not { } largest) continue;
            record.itemDataList.RemoveAll(entry => entry.itemType == key);
            record.itemDataList.Add(largest);
        }

        if (EnumChange.GetLanguageType_Func(record.languageID) is LanguageType.English or LanguageType.Korea)
            record.languageID = UserData.DeviceLanguageID;
    }
}
