/*
 * Shows weapons first from a hero's page and then from the inventory. The record adds a hero, a
 * weapon for that hero and a spare one, and keeps the first two ids in fields for Show to tap.
 * ShowWeapons closes what it opened, since ShowInventory starts from the lobby tab.
 */
namespace Driftward.Dev;

/// <summary>A hero's weapons, the forge, and the inventory with its pop-ups.</summary>
public sealed class EquipmentChapter : IChapter
{
    /// <summary>
    /// Filled by the Record callback, so Show must run on the same instance after the record is
    /// made.
    /// </summary>
    private int hero, worn;

    public string Name => "equipment";

    public GameSetup Setup => new()
    {
        Record = record =>
        {
            Records.MidGame(record);
            hero = record.AddHero(HeroType.Sigurd, HeroGrade.Legend, 120);
            // One below the maximum: a limit of 40 would give 39.
            int lastLevel = DataBase_Manager.Instance.equipment.GetMaxLv_Func(HeroGrade.Epic) - 1;
            worn = record.AddWeapon(EquipmentType.Weapon_Melee_3, lastLevel, hero);
            // The last entry is the worn weapon only while this line directly follows its
            // AddWeapon.
            record.equipmentData.userEquipDataList[^1].upgradeFailCnt = 9;
            // Must be the next weapon added, because Show finds it as worn + 1.
            record.AddWeapon(EquipmentType.Weapon_Melee_4, 24);
            for (int level = 1; level < 8; level++) record.AddWeapon(EquipmentType.Weapon_Melee_1, level);
            record.SetItem(ItemType.ScrollWeaponMeleeEpic, 240);
            record.SetItem(ItemType.StoneFire, 12);
        },
    };

    public void Show(Gallery gallery)
    {
        ShowWeapons(gallery, gallery.Game);
        ShowInventory(gallery, gallery.Game);
    }

    private void ShowWeapons(Gallery gallery, GameDriver game)
    {
        game.OpenHero(hero);
        gallery.Visit("WeaponSlot", "worn");
        game.TapWeapon(worn + 1);
        gallery.Shot("comparison");
        gallery.Visit(Lcz.Text(GameDataKeys.Localize_UIDismantle), "dismantle", "EquipDismantle/Close");
        gallery.Visit("OptionTable", "options", "EquipOptions/Close");

        gallery.Visit(Lcz.Text(GameDataKeys.Localize_UIUpgrade), "forge");
        game.Tap("TryUpgrade");
        gallery.Shot("forged", 1.2);
        // The same button now opens the enhancement, so this has to follow the first upgrade.
        gallery.Visit("TryUpgrade", "enhance", "EquipEnhance/Cancel");
        game.Tap("EquipUpgrade/Close");
        game.Tap("CloseEquipment");
        game.Tap("HeroInfo/Back");
    }

    private void ShowInventory(Gallery gallery, GameDriver game)
    {
        game.Tap("MainLobbyTab");
        gallery.Visit("OpenInventory", "inventory");
        game.TapItem(ItemType.StoneEpic);
        gallery.Shot("use");
        game.Tap("ItemUse/Close");
        game.TapItem(ItemType.ScrollWeaponMeleeEpic);
        gallery.Shot("item");
        game.Tap("ItemInfo/Okay");
        game.Tap("WeaponsTab");
        game.TapWeapon(worn + 1);
        gallery.Shot("weapon");
    }
}
