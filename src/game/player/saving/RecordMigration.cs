namespace Driftward.Game;

/// <summary>Brings a stored record up to the current version, and into line with the tables of this build.</summary>
public static class RecordMigration
{
    private static readonly ItemType[] TowerKeys = [ItemType.KeyFireTower, ItemType.KeyIceTower, ItemType.KeyGrassTower];

    /// <returns>Whether the record changed.</returns>
    public static bool Apply(UserData record)
    {
        string before = RecordJson.Write(record);
        RecordFitting.Apply(record);
        ClampStage(record.userAdventureData);
        FitEnding(record);
        if (record.version < 1) GrantTowerKeys(record);
        if (record.version < 2) GrantDungeonKeys(record);
        if (record.version < 4) AddLanguageAndMines(record);
        if (record.version < 5) MergeKeysAndRedetectLanguage(record);
        FitQuests(record);
        // Also when it was higher, which only a damaged file can be: the next start would refuse it.
        record.version = UserData.CurrentVersion;
        return RecordJson.Write(record) != before;
    }

    private static void ClampStage(UserData_Adventure adventure)
    {
        var worlds = DataBase_Manager.Instance.world;
        int lastWorld = worlds.GetWorldDataNum_Func() - 1;
        bool isPastTheEnd = adventure.currentWorldID > lastWorld;
        adventure.currentWorldID = Math.Clamp(adventure.currentWorldID, 0, lastWorld);

        int lastStage = worlds.GetWorldData_Func(adventure.currentWorldID).StageNum - 1;
        adventure.currentStageID = isPastTheEnd ? lastStage : Math.Clamp(adventure.currentStageID, 0, lastStage);
    }

    /// <summary>A save from before the flag shows a won last stage by its victories, one a stage. A longer voyage takes it back.</summary>
    private static void FitEnding(UserData record)
    {
        var (adventure, worlds) = (record.userAdventureData, DataBase_Manager.Instance.world.GetWorldDataArr_Func());
        bool isOnLastStage = (adventure.currentWorldID, adventure.currentStageID) == (worlds.Length - 1, worlds[^1].StageNum - 1);
        adventure.isLastStageWon =
            isOnLastStage && (adventure.isLastStageWon || record.userLogData.clearStage >= worlds.Sum(world => world.StageNum));
    }

    private static void GrantTowerKeys(UserData record) =>
        record.itemDataList.AddRange(TowerKeys.Select(key => new UserData_Item(key, Tuning.Count(GameDataKeys.Define_TOWERKEY_MAX))));

    private static void GrantDungeonKeys(UserData record)
    {
        var keys = record.FindOrAddItem(ItemType.KeyEquipDungeon);
        if (keys.quantity == 0) keys.quantity = Tuning.Count(GameDataKeys.Define_DUNGEONEQUIP_KEY_MAX);
    }

    /// <summary>Draws a new quest wherever one has left the table, and keeps one achievement for each row.</summary>
    private static void FitQuests(UserData record)
    {
        var table = DataBase_Manager.Instance.quest;
        foreach (var set in record.questUserDataArr)
        {
            foreach (var (slotID, slot) in set.slotDataArr.Index())
            {
                if (!table.IsContainQuestData_Func(slot.questKey))
                    UserSystem_Manager.Quest.Roll(set, slotID, record.userAdventureData.currentWorldID);
            }
        }

        var kept = record.achieveUserDataArr;
        record.achieveUserDataArr =
            [.. Enumerable.Range(0, table.GetAcheiveDataNum_Func()).Select(id => kept.ElementAtOrDefault(id) ?? new(id))];
    }

    private static void AddLanguageAndMines(UserData record)
    {
        if (record.languageID == 0) record.languageID = UserData.DeviceLanguageID;
        record.userShopData.userDiaMineArr = UserData_Shop.NewMines();
    }

    private static void MergeKeysAndRedetectLanguage(UserData record)
    {
        foreach (var key in TowerKeys.Append(ItemType.KeyEquipDungeon))
        {
            if (record.itemDataList.Where(entry => entry.itemType == key).MaxBy(entry => entry.quantity) is not { } largest) continue;
            record.itemDataList.RemoveAll(entry => entry.itemType == key);
            record.itemDataList.Add(largest);
        }

        if (EnumChange.GetLanguageType_Func(record.languageID) is LanguageType.English or LanguageType.Korea)
            record.languageID = UserData.DeviceLanguageID;
    }
}
