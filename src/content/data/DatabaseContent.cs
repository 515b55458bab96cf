/*
 * Puts the database together from the tuning in PlayTuning, the looks in ScreenLooks and the
 * lookup tables of Cast, FieldLooks, LevelDesigns and WeaponOptions. Small sections are filled in
 * right here. TitleScene calls Build once and gives the result to the boot manager.
 */
namespace Driftward.Content;

/// <summary>The database with all that is no table row: tuning, pictures, and the templates that its rows refer to.</summary>
public static class DatabaseContent
{
    /// <summary>
    /// The manager is filled completely before Add receives it, as C# evaluates the argument first.
    /// Sprites looked up by Cast, Every and ScreenLooks are therefore fetched during this call, and
    /// a second call would build those tables anew.
    /// </summary>
    public static DataBase_Manager Build(Node parent) => parent.AddChild("Database").Add(new DataBase_Manager
    {
        define = new() { timeWarpCntMax = 4 },
        stage = new() { equipDungeon_KeyEarnAD = 1, equipDungeon_EnterCost = 1 },
        quest = new() { questPointMax = 100 },
        package = new() { packageHistoryNum = 3 },
        shop = new() { epicFixedFontSize = 44, epicFixedFontColor = Palette.Gold, resetPackageTimeMin = 240 },
        sound = new() { bgmFadeSpeed = .6f },
        battle = PlayTuning.Battle(),
        skill = PlayTuning.Skill(),
        field = PlayTuning.Field(),
        order = PlayTuning.Order(),
        lobby = PlayTuning.Lobby(),
        ui = ScreenLooks.Build(),
        dataToolManagerClass = new()
        {
            heroDataToolDic = Cast.Heroes(),
            monsterDataToolDic = Cast.Monsters(),
            monsterLDDataToolDic = Cast.MonsterGroups(),
            worldDataArrToolDic = FieldLooks.Worlds,
            fieldLevelDesignClassArr = [.. LevelDesigns.All],
            fieldViewDataClass = FieldLooks.Views,
            itemIconSpriteDic = Every.Picture<ItemType>("icons/items"),
            itemElemBgSpriteDic = ScreenLooks.ItemSlots(),
            equipitemIconSpriteDic = Every.Picture<EquipmentType>("icons/equipment"),
            equipOptionDataClass = new() { eodArr = WeaponOptions.All() },
        },
    });
}
