namespace Driftward.Dev;

/// <summary>The list of dungeons, the towers from foot to roof with a climb, and the equipment dungeon.</summary>
public sealed class DungeonChapter : IChapter
{
    public string Name => "dungeons";

    public GameSetup Setup => new()
    {
        Record = record =>
        {
            Records.MidGame(record);
            var adventure = record.userAdventureData;
            foreach (var dungeon in new[] { adventure.fireTowerData, adventure.iceTowerData, adventure.equipDungeonData })
                dungeon.deploiedHeroData = adventure.deploiedHeroData_normalStage;
            (adventure.currentWorldID, adventure.grassTowerData.currentFloorID) = (4, 0);
            adventure.iceTowerData.currentFloorID = DataBase_Manager.Instance.stage.GetTowerFloorNum_Func(ElementalType.Ice);
            record.SetItem(ItemType.KeyFireTower, 3);
        },
    };

    public void Show(Gallery gallery)
    {
        var game = gallery.Game;
        Visit(gallery, "DungeonTab", "list");
        game.Record.userAdventureData.currentWorldID = 6;
        Visit(gallery, "GrassTower", "tower-foot", "Tower/Back");
        Visit(gallery, "IceTower", "tower-top", "Tower/Back");

        Visit(gallery, "FireTower", "tower");
        Visit(gallery, "Floor13/Info", "tower-floor", "FloorInfo/Okay");
        Visit(gallery, "MoreKeys", "tower-keys", "KeyOffer/Close");
        Win(gallery, "Floor13", "tower");
        game.Until("Tower");
        gallery.Shot("tower-cleared", .8);
        gallery.Shot("tower-climb", 1.6);
        game.Tap("Tower/Back");

        Visit(gallery, "Vault", "vault");
        Visit(gallery, "Help", "vault-info", "VaultInfo/Close");
        Visit(gallery, "Depth9/Info", "vault-floor", "FloorInfo/Okay");
        Visit(gallery, "MoreKeys", "vault-keys", "KeyOffer/Close");
        Win(gallery, "Depth1", "vault");
    }

    private static void Visit(Gallery gallery, string way, string shot, string? wayBack = null)
    {
        gallery.Game.Tap(way);
        gallery.Shot(shot);
        if (wayBack is not null) gallery.Game.Tap(wayBack);
    }

    private static void Win(Gallery gallery, string floor, string shot)
    {
        var game = gallery.Game;
        game.Tap($"{floor}/Challenge");
        game.Tap("Enter");
        game.Until("FloorPanel");
        gallery.Shot($"{shot}-fight", 5);
        game.Until("Victory", 180);
        gallery.Shot($"{shot}-victory", 2);
        game.Tap("Victory/Lobby");
    }
}
