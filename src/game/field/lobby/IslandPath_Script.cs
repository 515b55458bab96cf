namespace Driftward.Game;

/// <summary>One shape of the way across the stage map.</summary>
public sealed class IslandPath_Script : Component, IPooler
{
    public required IslandPathType islandPathType;
    public required Node[] islandPathTrfArr;

    /// <summary>The scale of the islands for a world of so many stages: the more there are, the smaller they must be.</summary>
    public required Func<int, float> islandScaleByStageNum;

    public int PathNum => islandPathTrfArr.Length;

    public static IslandPath_Script? GetIslandPath_Func(IslandPathType islandPathType)
    {
        var path = FieldPool.Take<IslandPath_Script>(PoolingSystem_Manager.GetPoolingType_Func(islandPathType));
        if (path.islandPathType != islandPathType) return null;
        path.Activate_Func();
        return path;
    }

    void IPooler.InitializedByPoolingSystem() => Deactivate_Func(isInit: true);

    public Vector2 GetPathPos_Func(int id) => islandPathTrfArr[id].Position;

    public void Activate_Func() => Node.Shown = true;

    public void Deactivate_Func(bool isInit = false)
    {
        Node.Shown = false;
        if (!isInit) FieldPool.Return(PoolingSystem_Manager.GetPoolingType_Func(islandPathType), this);
    }
}
