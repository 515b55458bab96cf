/*
 * Lays out a world's stages as pooled islands along a path and hands them back when the map
 * closes. SetData_Func fetches the path, spreads the stages over its points and fills the island
 * list, which the lookups then read by stage ID. Deactivate_Func must run before another world is
 * set, because SetData_Func only appends to the list.
 */
namespace Driftward.Game;

/// <summary>The current world beside the ship: one island for each stage, along a path.</summary>
public sealed class StageMap_Script : Component
{
    private readonly List<StageIsland_Script> stageIslandClassList = [];
    private IslandPath_Script? islandPathClass;

    /// <summary>The path point of each stage. They are spread evenly, and the last stage has the last point.</summary>
    public static IEnumerable<int> GetPathIDs_Func(int pathNum, int stageNum)
    {
        // With 10 points and 4 stages the step is 3.33, which gives the points 0, 3, 6 and finally
        // 9. A single stage skips the loop, and with it a division by zero, and gets the last
        // point.
        float along = 0;
        for (int i = 0; i < stageNum - 1; i++, along += (float)pathNum / (stageNum - 1)) yield return (int)along;
        yield return pathNum - 1;
    }

    public void Init_Func() => Deactivate_Func(isInit: true);

    public void SetData_Func(WorldData worldData)
    {
        // Without a path the list stays empty, so TryGetIslandPos_Func then finds nothing.
        if (IslandPath_Script.GetIslandPath_Func(worldData.islandPathType) is not { } path) return;
        islandPathClass = path;
        path.Node.Position = Node.Position;
        int currentStageID = UserSystem_Manager.Instance.stage.GetCurrentStageID_Func();
        var scale = new Vector2(path.islandScaleByStageNum(worldData.StageNum));
        foreach (var (stageID, pathID) in GetPathIDs_Func(path.PathNum, worldData.StageNum).Index())
        {
            var stage = worldData.GetStageData_Func(stageID);
            var island = FieldPool.Take<StageIsland_Script>(
                PoolingSystem_Manager.GetPoolingType_StageIsland_Func(worldData.worldType, stage.stageIslandType));
            island.Node.LocalScale = scale;
            island.Activate_Func(stage.key, stageID, isCleared: stageID < currentStageID, path.GetPathPos_Func(pathID), stage.monsterType);
            // Stages come in ascending order from 0, so an island's index in the list is its stage
            // ID.
            stageIslandClassList.Add(island);
        }
    }

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit)
        {
            foreach (var island in Enumerable.Reverse(stageIslandClassList)) island.Deactivate_Func();
            islandPathClass?.Deactivate_Func();
        }
        stageIslandClassList.Clear();
        islandPathClass = null;
    }

    /// <summary>
    /// The stage must be on the map, or the index throws; TryGetIslandPos_Func is for callers who
    /// can't be sure.
    /// </summary>
    public void SetForwardToIsland_Func(int stageID, bool isOn, out Vector2 islandPos)
    {
        stageIslandClassList[stageID].SetForward_Func(isOn);
        islandPos = stageIslandClassList[stageID].Node.Position;
    }

    public bool TryGetIslandPos_Func(int stageID, out Vector2 islandPos)
    {
        var island = stageIslandClassList.ElementAtOrDefault(stageID);
        islandPos = island?.Node.Position ?? Vector2.Zero;
        return island is not null;
    }

    public int GetIslandNum_Func() => stageIslandClassList.Count;
}
