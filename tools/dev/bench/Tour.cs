/*
 * Walks through the lobby, heroes, shop, dungeons and a battle in a fixed order, each part leaving
 * the game on a screen from which the next can go on. Taps go through Visit, which sets Place,
 * then acts and waits, so TourTrial, which reads Place at every step, can tell which screen a slow
 * frame belongs to. The walk relies on the record that Prepare makes.
 */
namespace Driftward.Dev;

/// <summary>Opens the screens of the game one after another by their buttons, at the pace of a brisk player.</summary>
internal sealed class Tour(GameDriver game)
{
    private const double Glance = .6;

    /// <summary>What was tapped last.</summary>
    public string Place { get; private set; } = "Lobby";

    public static void Prepare(UserData record)
    {
        Records.MidGame(record);
        var adventure = record.userAdventureData;
        adventure.isIngameOption_AutoSkillUse = true;
        // The walk never chooses a party for the tower, so one is deployed beforehand.
        foreach (var dungeon in new[] { adventure.fireTowerData, adventure.equipDungeonData })
            dungeon.deploiedHeroData = adventure.deploiedHeroData_normalStage;
        record.SetItem(ItemType.KeyFireTower, 3);
        // SeeHeroes opens the hero of the highest level and goes straight on to the weapon's
        // options and upgrade, so that hero has to wear one.
        record.AddWeapon(EquipmentType.Weapon_Melee_3, wornBy: record.AddHero(HeroType.Sigurd, HeroGrade.Legend, 120));
        for (int copy = 0; copy < 3; copy++) record.AddHero(HeroType.Kiba, HeroGrade.Normal);
    }

    public void Walk()
    {
        game.Wait(2);
        SeeLobby();
        SeeHeroes();
        SeeShop();
        SeeDungeons();
        SeeBattle();
    }

    private void SeeLobby()
    {
        Tap("OpenTimeWarp", "TimeWarp/Close", "OpenWorldMap", "WorldMap/Back", "OpenOptions", "Options/Language", "Options/Close");
        Tap("OpenQuests", "WeeklyTab", "AchieveTab", "Quests/Close", "OpenPass", "BuyPremium", "PremiumPass/Close", "BattlePass/Back");
        Tap("OpenInventory");
        Visit("ItemUse", () => game.TapItem(ItemType.StoneEpic));
        Tap("ItemUse/Close", "WeaponsTab", "Inventory/Close", "IdleBox", "IdleReward/Close");
    }

    private void SeeHeroes()
    {
        Tap("HeroManagementTab");
        Visit("HeroInfo", () => game.TapHero(game.Record.haveHeroDataList.MaxBy(hero => hero.level)!.userHeroKey));
        Tap("PassiveSkill", "SkillInfo/Close", "ResetLevel", "LevelReset/Close", "LevelUpHero");
        Tap("WeaponSlot", "OptionTable", "EquipOptions/Close", "Upgrade", "EquipUpgrade/Close", "CloseEquipment", "HeroInfo/Back");
        Tap("CollectionTab", "CollectionHero", "HeroInfo/Back");
        Tap("EvolutionTab", "AboutEvolution", "EvolutionInfo/Close", "AutoEvolve", "AutoEvolution/Close");
    }

    private void SeeShop()
    {
        Tap("ShopTab", "HeroRates", "Okay", "Supply1", "Confirm/Buy", "RewardPopUp/Outside");
        Visit("Gacha", () => GachaSystem_Manager.Instance.Activate_Equip_Func(GameDataKeys.Gacha_Gacha_WeaponDraw_ALL, 10));
        Tap("RevealAll");
        game.Wait(2);
        Tap("Gacha/Back");
    }

    private void SeeDungeons()
    {
        Tap("DungeonTab", "Vault", "Help", "VaultInfo/Close", "VaultFloors/Back");
        Tap("FireTower", "Floor13/Info", "FloorInfo/Okay", "MoreKeys", "KeyOffer/Close", "Floor13/Challenge", "Enter");
        End("Defeat", () => StageSystem_Manager.Instance.SetTimer_Func(.1f));
        game.Until("Tower");
        Tap("Tower/Back", "MainLobbyTab");
    }

    private void SeeBattle()
    {
        Tap("Adventure", "Enter");
        game.Wait(4);
        Tap("Pause", "PauseMenu/Continue");
        // Each call fells one monster at most, and does nothing while none has its collider on, so
        // clearing a stage takes many calls.
        End("Victory", () => Arena.Monsters.Find(monster => monster.IsCollderEnable)?.OnDeath_Func(null));
        game.Wait(3);
    }

    /// <summary>Lets a fight run for a while, hastens it to its result, and leaves.</summary>
    private void End(string result, Action hasten)
    {
        Place = "fight";
        game.Wait(5);
        // At most 300 tries of .2 seconds, about a minute. One call of hasten need not end the
        // fight, so it is repeated. If the result has still not come, the tap on its Lobby button
        // is tried all the same.
        for (int tries = 0; tries < 300 && !game.Sees(result); tries++)
        {
            hasten();
            game.Wait(.2);
        }
        Visit(result, () => game.Wait(1));
        Tap($"{result}/Lobby");
    }

    private void Tap(params string[] targets)
    {
        foreach (string target in targets) Visit(target, () => game.Tap(target));
    }

    private void Visit(string place, Action open)
    {
        // Set before opening, so that the frames in which the screen is built count as its own.
        Place = place;
        open();
        game.Wait(Glance);
    }
}
