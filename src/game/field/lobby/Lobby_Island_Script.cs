/*
 * Moves a pooled island down past the ship and rolls for a monster at the rows it reaches.
 * Active_Island_Func takes one from the pool and activates it; the island control then calls
 * Floating_Func each frame and Deactivate_Func at the end. The lobby turns the position into a
 * row, and spawnID remembers the last one so that a row is not rolled for again.
 */
namespace Driftward.Game;

/// <summary>An island that drifts past the ship. At each row of the deck it may send a monster aboard.</summary>
public sealed class Lobby_Island_Script : Component, IPooler
{
    private const int LookNum = 3;

    public required WorldType worldType;

    /// <summary>Which of its world's looks this is.</summary>
    public required int islandID;

    public required SpriteView[] spriteRendererArr;
    public required SpriteView surfaceSrder;

    private bool isLeft;

    /// <summary>The last row passed.</summary>
    private int spawnID;

    /// <summary>The look -1 stands for any.</summary>
    public static Lobby_Island_Script Active_Island_Func(WorldType worldType, bool isLeft, Vector2 spawnPos, int islandID)
    {
        if (islandID == -1) islandID = Rng.Range(0, LookNum);
        var island = FieldPool.Take<Lobby_Island_Script>(PoolingSystem_Manager.GetPoolingType_Island_Func(worldType, islandID));
        island.Activate_Func(isLeft, spawnPos, DataBase_Manager.Instance.world.GetWorldViewData_Func(worldType).islandColor_WhiteColor);
        return island;
    }

    void IPooler.InitializedByPoolingSystem() => Deactivate_Func(isInit: true);

    /// <summary>
    /// Sets side, row and position anew, as a pooled island still has those of its last trip.
    /// </summary>
    public void Activate_Func(bool isLeft, Vector2 spawnPos, Color whiteColor)
    {
        Node.Shown = true;
        Node.Position = spawnPos;
        (this.isLeft, spawnID) = (isLeft, -1);
        // One roll for the whole island, so its sprites do not face different ways.
        bool isFlipped = VKT_Library.CheckRandom_Func(.5f);
        foreach (var sprite in spriteRendererArr) sprite.FlipX = isFlipped;
        surfaceSrder.Color = whiteColor;
    }

    public void Deactivate_Func(bool isInit = false)
    {
        Node.Shown = false;
        // The pool is found from the island's own worldType and islandID, so these must match the
        // ones it was requested by.
        if (!isInit) FieldPool.Return(PoolingSystem_Manager.GetPoolingType_Island_Func(worldType, islandID), this);
    }

    public void Floating_Func(float floatValue)
    {
        Node.Position -= new Vector2(0, floatValue);
        int row = Field_Lobby_Manager.Instance.GetSpawnID_Func(Node.Position, isLeft);
        // Several frames pass within one row, and only the first of them gets beyond this line.
        if (row <= spawnID) return;
        // The first row reached counts as 0. From -1, a row of 0 gives 0, and a later row of 1
        // gives 1.
        spawnID = spawnID == -1 ? 0 : row;
        // A failed roll is not repeated, because spawnID has already moved on.
        if (VKT_Library.CheckRandom_Func(DataBase_Manager.Instance.lobby.monsterSpawnPer))
            Field_Lobby_Manager.Instance.MonsterSpawn_Assault_Func(isLeft, spawnID, Node.Position);
    }
}
