/*
 * Moves the ship from world to world by editing the record and entering the lobby anew, and shoots
 * one world of each type and one map of each route. Both loops draw on the same indexed list of
 * worlds. The boost is shot between them, in the last world that the first loop reached.
 */
namespace Driftward.Dev;

/// <summary>The ship in each kind of world, its boost, and each route of the stage map with its longest world.</summary>
public sealed class VoyageChapter : IChapter
{
    public string Name => "voyage";

    public void Show(Gallery gallery)
    {
        var (game, lobby) = (gallery.Game, Field_Lobby_Manager.Instance);
        // Indexed before any filtering or sorting, so that each world keeps its place in the
        // table, which is what SailTo needs.
        var worlds = DataBase_Manager.Instance.world.GetWorldDataArr_Func().Index().ToList();
        foreach (var (order, world) in worlds.DistinctBy(world => world.Item.worldType))
        {
            SailTo(game, order, 0);
            game.Wait(12);
            game.Until(() => FieldSystem_Manager.Instance.GetMonsterList_Func().Count > 0);
            gallery.Shot(AssetName.Of(world.worldType), .5);
        }

        lobby.OnTimeWarp_Func();
        gallery.Shot("boost", 1.2);

        // Sorted by length first, as DistinctBy keeps the first of each route, which is then its
        // longest world. The ship stands halfway along it: stage 12 of 25.
        foreach (var (order, world) in worlds.OrderByDescending(world => world.Item.StageNum)
            .DistinctBy(world => world.Item.islandPathType))
        {
            SailTo(game, order, world.StageNum / 2);
            lobby.EnterStage_Func();
            gallery.Shot($"map-{AssetName.Of(world.islandPathType)}", lobby.cameraMoveWaitTime + .6);
        }
    }

    /// <summary>
    /// The record has to change first, since the lobby is then closed and entered as at the start
    /// of the game, from where the record says. The stage map is closed too, or it would stay open
    /// from the world before.
    /// </summary>
    private static void SailTo(GameDriver game, int world, int stage)
    {
        game.Record.StandAt(world, stage);
        UI_StageMap_Manager.Instance.Deactivate_Func();
        Field_Lobby_Manager.Instance.Deactivate_Func();
        Field_Lobby_Manager.Instance.EnterLobby_FromInit_Func();
    }
}
