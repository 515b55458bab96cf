/*
 * Goes from the list of dungeons through the three towers to the vault, and wins one floor in the
 * fire tower and one in the vault. The record decides what there is to see: the grass tower stands
 * at its foot, the ice tower at its top, and the fire tower has keys to spend. Show leaves a tower
 * by its back button before it opens the next.
 */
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
            // The dungeons take over the party of the normal stage, so Win can tap Enter without
            // picking heroes.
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
        gallery.Visit("DungeonTab", "list");
        // The list was pictured in world 4; the towers are opened in world 6.
        game.Record.userAdventureData.currentWorldID = 6;
        gallery.Visit("GrassTower", "tower-foot", "Tower/Back");
        gallery.Visit("IceTower", "tower-top", "Tower/Back");

        gallery.Visit("FireTower", "tower");
        gallery.Visit("Floor13/Info", "tower-floor", "FloorInfo/Okay");
        gallery.Visit("MoreKeys", "tower-keys", "KeyOffer/Close");
        Win(gallery, "Floor13", "tower");
        game.Until("Tower");
        gallery.Shot("tower-cleared", .8);
        gallery.Shot("tower-climb", 1.6);
        game.Tap("Tower/Back");

        gallery.Visit("Vault", "vault");
        gallery.Visit("Help", "vault-info", "VaultInfo/Close");
        gallery.Visit("Depth9/Info", "vault-floor", "FloorInfo/Okay");
        gallery.Visit("MoreKeys", "vault-keys", "KeyOffer/Close");
        Win(gallery, "Depth1", "vault");
    }

    /// <summary>
    /// The floor's row must be on screen. The method ends with the tap that leaves the victory, so
    /// a caller that goes on must wait for its own screen.
    /// </summary>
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
