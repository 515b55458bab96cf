using System.Runtime.CompilerServices;
using System.Text.Json;
using Driftward.Content;
using Driftward.Desktop;

namespace Driftward.Driver;

/// <summary>Reaches the player's record, and turns a new one into that of a player who has come further.</summary>
public static class Records
{
    /// <summary>Null until start-up has loaded or made it.</summary>
    public static UserData? Live => UserSystem_Manager.Instance is { } user ? RecordOf(user) : null;

    public static UserData ReadFrom(string folder)
    {
        string json = File.ReadAllText(Path.Combine(folder, PreferenceFile.FileName));
        var values = JsonSerializer.Deserialize<Dictionary<string, string>>(json)!;
        return RecordJson.Read(values[SaveSystem_Manager.SaveKey], UserData.Initialize());
    }

    /// <summary>Marks the notices, the prologue and every tutorial group as seen.</summary>
    public static void SkipIntroduction(UserData record)
    {
        record.isPrologueDone = record.isPrivacyPolicy = record.isIDFA = true;
        record.userTutorialData.clearTutoGroupIdList = [.. TutorialGroups.Build().groupClassArr.Select(group => group.groupID)];
    }

    /// <summary>In the seventh world with every menu open: a strong party, one of each hero, some weapons and plenty to spend.</summary>
    public static void MidGame(UserData record)
    {
        record.StandAt(6, 3);
        record.userLv = 18;
        Enlist(record, HeroGrade.Epic, level: 90, others: HeroGrade.Rare, othersLevel: 20);
        Stock(record, currency: 500_000, diamonds: 20_000, weapons: HeroGrade.Rare);
        Climb(record, floor: 12, dungeonFloor: 1);
    }

    /// <summary>On the last stage, with every hero fully grown and the epilogue still to come.</summary>
    public static void EndGame(UserData record)
    {
        var worlds = DataBase_Manager.Instance.world.GetWorldDataArr_Func();
        record.StandAt(worlds.Length - 1, worlds[^1].StageNum - 1);
        record.userLv = 80;
        record.userTutorialData.clearTutoGroupIdList.Remove(TutorialGroups.Epilogue);
        Enlist(record, HeroGrade.Myth_Plus, level: 280, others: HeroGrade.Myth_Plus, othersLevel: 280);
        Stock(record, currency: 900_000_000, diamonds: 500_000, weapons: HeroGrade.Legend);
        Climb(record, floor: 349, dungeonFloor: 8);
    }

    /// <summary>Wherever the seed says, half the time before a world's boss, with any armed party that is about strong enough.</summary>
    public static void Anywhere(UserData record)
    {
        var tables = DataBase_Manager.Instance;
        int world = Rng.Range(2, tables.world.GetWorldDataNum_Func()), stages = tables.world.GetWorldData_Func(world).StageNum;
        record.StandAt(world, Math.Min(Rng.Range(0, 2 * stages), stages - 1));
        record.userLv = 2 * world;

        var grades = Enum.GetValues<HeroGrade>();
        var grade = grades[Math.Min(Rng.Range(3, 7) + world / 3, grades.Length - 1)];
        var types = Enum.GetValues<HeroType>().Except([HeroType.None, HeroType.Test]).Shuffled().ToArray();
        record.SetParty(grade, tables.hero.GetHeroGradeData_Func(grade).maxLv, types[..4]);
        foreach (var hero in record.haveHeroDataList)
        {
            var job = tables.hero.GetHeroData_Func(hero.heroType).heroJob;
            var weapon = Enum.GetValues<EquipmentType>().Skip(1).Shuffled()
                .First(type => tables.equipment.GetEquipData_Func(type).heroJob == job);
            record.AddWeapon(weapon, wornBy: hero.userHeroKey);
            record.AddWeapon(weapon, level: record.equipmentData.userEquipDataList[^1].GetMaxLv_Func());
        }

        // Three alike are enough to evolve.
        for (int i = 0; i < 12; i++) record.AddHero(types[3 + i / 3], grades[1 + i / 3]);
        foreach (var item in Every.Value<ItemType>())
        {
            var category = tables.item.GetItemData_Func(item).itemCategory;
            if (category is ItemCategory.Stone or ItemCategory.Key or ItemCategory.Box or ItemCategory.Scroll)
                record.SetItem(item, Rng.Range(0, 300));
        }

        Stock(record, currency: 100_000 * world * world, diamonds: 50_000, weapons: EnumChange.GetHeroGrade_Func(Rng.Range(0, 4)));
        Climb(record, floor: Rng.Range(0, 10 * world), dungeonFloor: Rng.Range(0, 9));
    }

    /// <summary>Adds a hero to a record that is being prepared, and gives its key.</summary>
    public static int AddHero(this UserData record, HeroType type, HeroGrade grade, int level = 1)
    {
        record.haveHeroDataList.Add(new UserData_Hero(++record.userHeroCnt, new(type, grade), level));
        if (!record.haveHeroTypeList.Contains(type)) record.haveHeroTypeList.Add(type);
        return record.userHeroCnt;
    }

    /// <summary>Replaces the heroes of a record that is being prepared by one party for normal stages.</summary>
    public static void SetParty(this UserData record, HeroGrade grade, int level, params HeroType[] types)
    {
        record.haveHeroDataList.Clear();
        for (int slot = 0; slot < record.userAdventureData.deploiedHeroData_normalStage.Length; slot++)
            record.userAdventureData.deploiedHeroData_normalStage[slot] =
                slot < types.Length ? record.AddHero(types[slot], grade, level) : -1;
    }

    /// <summary>Puts the player before a stage of the main road. Worlds and stages count from 0.</summary>
    public static void StandAt(this UserData record, int world, int stage) =>
        (record.userAdventureData.currentWorldID, record.userAdventureData.currentStageID) = (world, stage);

    /// <summary>Sets a quantity in a record that is being prepared.</summary>
    public static void SetItem(this UserData record, ItemType type, int quantity)
    {
        if (record.itemDataList.Find(item => item.itemType == type) is { } held) held.quantity = quantity;
        else record.itemDataList.Add(new UserData_Item(type, quantity));
    }

    public static int Quantity(this UserData record, ItemType type) =>
        record.itemDataList.Find(item => item.itemType == type)?.quantity ?? 0;

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "userData")]
    private static extern ref UserData? RecordOf(UserSystem_Manager user);

    private static IEnumerable<T> Shuffled<T>(this IEnumerable<T> items) => items.OrderBy(_ => Rng.Value);

    private static void Enlist(UserData record, HeroGrade grade, int level, HeroGrade others, int othersLevel)
    {
        HeroType[] party = [HeroType.Red, HeroType.Nana, HeroType.Thebe, HeroType.Robin];
        record.SetParty(grade, level, party);
        foreach (var type in Enum.GetValues<HeroType>().Except([HeroType.None, HeroType.Test, .. party]))
            record.AddHero(type, others, othersLevel);
    }

    private static void Stock(UserData record, int currency, int diamonds, HeroGrade weapons)
    {
        foreach (var type in (ItemType[])[ItemType.Gold, ItemType.Meat, ItemType.Star]) record.SetItem(type, currency);
        foreach (var type in (ItemType[])[ItemType.StoneRare, ItemType.StoneEpic, ItemType.GoldBox2H, ItemType.ScrollWeaponMeleeRare])
            record.SetItem(type, 120);
        record.SetItem(ItemType.Diamond, diamonds);
        foreach (var weapon in Every.Value<EquipmentType>())
            if (DataBase_Manager.Instance.equipment.GetEquipData_Func(weapon).equipGrade == weapons) record.AddWeapon(weapon);
    }

    private static void Climb(UserData record, int floor, int dungeonFloor)
    {
        var adventure = record.userAdventureData;
        adventure.fireTowerData.currentFloorID = adventure.iceTowerData.currentFloorID = adventure.grassTowerData.currentFloorID = floor;
        adventure.equipDungeonData.currentFloorID = dungeonFloor;
    }
}
