namespace Driftward.Game;

/// <summary>One stage's island on the map: greyed and flagged once cleared, with the boss on it if it has one.</summary>
public sealed class StageIsland_Script : Component, IPooler
{
    private const int MonsterOrder = 100, FrontOrder = 10, BackOrder = -10;

    public required WorldType worldType;
    public required StageIslandType stageIslandType;
    public required Node monsterPivotTrf;

    /// <summary>From front to back. The first is the cleared mark, and the second and fourth turn grey with it.</summary>
    public required Visual[] srderArr;

    private MonsterType monsterType;
    private Character_View_Script? monsterViewClass;

    public string stageDataKey { get; private set; } = "";
    public int StageID { get; private set; }
    public bool IsCleared => srderArr[0].Node.Shown;

    void IPooler.InitializedByPoolingSystem() => Deactivate_Func(isInit: true);

    public void Activate_Func(string stageDataKey, int stageID, bool isCleared, Vector2 spawnPos, MonsterType monsterType)
    {
        Node.Shown = true;
        Node.Position = spawnPos;
        (this.stageDataKey, StageID, this.monsterType) = (stageDataKey, stageID, monsterType);

        float grey = isCleared ? UI_WorldMap_Manager.Instance.clearElemBlackColorRate : 1;
        srderArr[0].Node.Shown = isCleared;
        srderArr[1].Color = srderArr[3].Color = new Color(grey, grey, grey);
        if (monsterType != MonsterType.None) ShowMonster();
        UI_StageMap_Manager.Instance.ActivateStageIsland_Func(this);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        monsterViewClass?.Deactivate_Func(isInit: false, MonsterPool, isControlledSortingOrder: false);
        (monsterType, monsterViewClass) = (MonsterType.None, null);
        SetForward_Func(false);
        Node.Shown = false;
        if (!isInit) FieldPool.Return(PoolingSystem_Manager.GetPoolingType_StageIsland_Func(worldType, stageIslandType), this);
    }

    /// <summary>An island in front stays lit while the map is darkened.</summary>
    public void SetForward_Func(bool isOn)
    {
        foreach (var (i, sprite) in srderArr.Index()) sprite.Order = (isOn ? FrontOrder : BackOrder) - i;
    }

    private PoolingType MonsterPool => PoolingSystem_Manager.GetPoolingType_Func(monsterType, MonsterGrade.ChapBoss);

    private void ShowMonster()
    {
        monsterViewClass = FieldPool.Take<Character_View_Script>(MonsterPool);
        monsterViewClass.Spawn_Func(monsterPivotTrf);
        monsterViewClass.Activate_Func(false);
        monsterViewClass.SetSortingOrder_Func(MonsterOrder);
    }
}
