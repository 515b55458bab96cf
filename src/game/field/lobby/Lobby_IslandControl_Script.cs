/*
 * Creates islands at a fixed interval, moves them with the ship's speed and returns them to the
 * pool once they are out. Activate_Func starts the generator and subscribes to the lobby, whose
 * sailing routine then calls Floating_Func each frame. Both work on islandClassList, which
 * Deactivate_Func empties after stopping them.
 */
namespace Driftward.Game;

/// <summary>Sends islands past the ship, left and right in turn.</summary>
public sealed class Lobby_IslandControl_Script : Component, Field_Lobby_Manager.IFloater
{
    /// <summary>Left, then right.</summary>
    public required Node[] islandSpawnTrfArr;

    /// <summary>Islands below this point are gone.</summary>
    public required Node islandOutTrf;

    private readonly List<Lobby_Island_Script> islandClassList = [];
    private int islandNum;
    private float generateInterval;

    public void Init_Func() => generateInterval = Tuning.Value(GameDataKeys.Define_IDLE_MONSTERISLET_DELAY);

    /// <param name="islandNum">How many looks the world's islands have.</param>
    public void SetData_Func(int islandNum) => this.islandNum = islandNum;

    public void Activate_Func()
    {
        StartRoutine(GenerateIsland_Cor());
        Field_Lobby_Manager.Instance.Subscribe_Floater_Func(this);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // Nothing has been started or subscribed at initialisation.
        if (isInit) return;
        StopRoutines();
        Field_Lobby_Manager.Instance.Unsubscrbie_Floater_Func(this);
        foreach (var island in islandClassList) island.Deactivate_Func();
        islandClassList.Clear();
    }

    public float GetIslandOutPosY_Func() => islandOutTrf.Position.Y;
    public Vector2 GetIslandSpawnPos_Func(bool isLeft) => islandSpawnTrfArr[isLeft ? 0 : 1].Position;
    /// <summary>
    /// An island exactly on the line still counts as in.
    /// </summary>
    public bool IsIslandOut_Func(Vector2 pos) => pos.Y < GetIslandOutPosY_Func();

    public void Floating_Func(float floatValue)
    {
        // Runs backwards because of RemoveAt: taking out index 1 of 3 moves index 2 down to 1, and
        // a forward loop would skip it.
        for (int i = islandClassList.Count - 1; i >= 0; i--)
        {
            var island = islandClassList[i];
            island.Floating_Func(floatValue);
            if (!IsIslandOut_Func(island.Node.Position)) continue;
            island.Deactivate_Func();
            islandClassList.RemoveAt(i);
        }
    }

    private IEnumerator GenerateIsland_Cor()
    {
        for (var (isLeft, look) = (true, 0); ; isLeft = !isLeft)
        {
            // The wait comes first, so the sea is empty of islands for one interval after
            // activation.
            yield return Coroutine_C.GetWaitForSeconds_Cor(generateInterval);
            look = Math_C.Case_Func(look + 1, 0, islandNum - 1);
            // Read anew for each island, so a world change takes effect without restarting the
            // routine.
            var world = Field_Lobby_Manager.Instance.WorldType;
            islandClassList.Add(Lobby_Island_Script.Active_Island_Func(world, isLeft, GetIslandSpawnPos_Func(isLeft), look));
        }
    }
}
