/*
 * Carries one field through a use. Placement_Stage_Func takes the plan and the view, opens the way
 * in, joins the cleared field below to the walkable map and starts the waves; Activate_Func then
 * shuts the entry behind the party and narrows the map to this field. StageClear_Func reports the
 * field cleared once the plan is spent, and UnlockNextStage_Func opens both locks. Deactivate_Func
 * returns plan and view under the keys in mainLdData, after which viewClass throws until the next
 * placement.
 */
namespace Driftward.Game;

/// <summary>One field of a stage. For each use it takes a view and a spawn plan from their pools, and has neither in between.</summary>
public abstract class Field_Stage_Script : FieldSystem_Script, IPooler
{
    private Field_Stage_View_Script? placedViewClass;
    private MonsterLevelDesign_Script? MonsterLevelDesignClass;
    private MainLdData mainLdData = null!;

    public abstract StageFieldType GetStageFieldType { get; }

    public override FieldType GetFieldType => FieldType.Stage;
    public override Field_View_Script GetFielViewClass => viewClass;

    private Field_Stage_View_Script viewClass =>
        placedViewClass ?? throw new InvalidOperationException($"{Node.Name} has been given back, and its view with it.");

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public MainLdData GetMainLdData_Func() => mainLdData;
    public Vector2 GetFieldCenterPos_Func() => viewClass.Node.Position;

    /// <summary>Stacks the field on top of the cleared one, if there is one, and starts its monster waves.</summary>
    public virtual void Placement_Stage_Func(
        StageType stageType, string stageDataKey, MainLdData levelDesign, float beforeFieldTotalTopPosY,
        List<NavObstacle_Script>? clearedStageObstacleList)
    {
        mainLdData = levelDesign;
        MonsterLevelDesignClass = FieldPool.Take<MonsterLevelDesign_Script>(levelDesign.monsterLDkey);
        StageSystem_Manager.Instance.SetTotalMonsterNum_Func(MonsterLevelDesignClass.GetTotalMonsterNum_Func());

        var (worldType, worldGrade) = GetLook(stageType, stageDataKey);
        placedViewClass = FieldPool.Take<Field_Stage_View_Script>(levelDesign.viewKey);
        viewClass.SetData_Func(worldType, stageType, worldGrade);
        SetFieldSizeData_Func(viewClass);

        // Obstacles go in without a rebuild of the map; when a cleared field lies below, the
        // rebuild comes with crossingCol further down. A null list means there is no such field.
        foreach (var obstacle in clearedStageObstacleList ?? []) navMap2DClass.AddObstacle_Func(obstacle, isGenerateMap: false);
        navMap2DClass.AddObstacle_Func(viewClass.SetBridgeLock_Exit_Func(true), isGenerateMap: false);
        viewClass.SetBridgeLock_Enter_Func(false);
        // The offset needs the size data taken above. With a bottom of 5 and a previous top of 20
        // it is 25; a previous top of zero or less gives 0.
        Placement_Func(viewClass, beforeFieldTotalTopPosY > 0 ? GetFieldSizeData.FieldBottomPosY + beforeFieldTotalTopPosY : 0);
        if (clearedStageObstacleList is not null) navMap2DClass.SetMasterCol_Func(viewClass.crossingCol, isGenerateMap: true);
        SetFieldSizeData_Func(viewClass);

        // The waves start after placement, since their centre is read from the view's node.
        MonsterLevelDesignClass.Activate_Func(worldType, GetFieldCenterPos_Func(), isMain: true);
    }

    public override void Activate_Func()
    {
        navMap2DClass.AddObstacle_Func(viewClass.SetBridgeLock_Enter_Func(true), isGenerateMap: false);
        navMap2DClass.SetMasterCol_Func(viewClass.MasterCol, isGenerateMap: true);
        base.Activate_Func();
        FieldSystem_Manager.Instance.Notify_FieldEvent_Func(FieldSystem_Manager.FieldEvent.Enter);

        // Poison can take the last hero on the way here, while play is held.
        StageSystem_Manager.Instance.CheckAnnihilated_Func();
    }

    /// <summary>The last living monster has died; the field is cleared unless more are to come.</summary>
    public virtual void StageClear_Func(Monster_Script lastMonsterClass)
    {
        // With no plan the comparison is false, so a death after the field has been given back
        // clears nothing.
        if (MonsterLevelDesignClass?.IsSpawnDone_Func() == true) StageSystem_Manager.Instance.StageFieldClear_Func();
    }

    public virtual void UnlockNextStage_Func()
    {
        // Each call hides a lock and hands it back, so both can leave the map before one rebuild.
        RemoveObstacle_Func([viewClass.SetBridgeLock_Enter_Func(false), viewClass.SetBridgeLock_Exit_Func(false)]);
        navMap2DClass.GenerateMap_Obstacle_Func();
    }

    public void RemoveObstacle_Func(List<NavObstacle_Script> obstacleList)
    {
        foreach (var obstacle in obstacleList) navMap2DClass.RemoveObstacle_Func(obstacle, isGenerateMap: false);
    }

    /// <summary>No more monsters arrive after this.</summary>
    public void StopSpawning_Func()
    {
        MonsterLevelDesignClass?.Deactivate_Func();
        StopRoutines();
    }

    public override void Deactivate_Func(bool isInit = false)
    {
        // A field without a plan skips this, so a second call does not return the same objects
        // twice. The two fields are emptied last, because viewClass throws once its view is gone.
        if (MonsterLevelDesignClass is { } plan)
        {
            StopSpawning_Func();
            viewClass.Deactivate_Func();
            PoolingSystem_Manager.Instance.Despawn_Func(mainLdData.monsterLDkey, plan);
            PoolingSystem_Manager.Instance.Despawn_Func(mainLdData.viewKey, viewClass);
            (MonsterLevelDesignClass, placedViewClass) = (null, null);
        }
        base.Deactivate_Func(isInit);
    }

    /// <summary>
    /// Only a tower reads stageDataKey. Other stages take the player's current world, and of those
    /// only Normal keeps its grade, the rest using 0.
    /// </summary>
    private static (WorldType Type, int Grade) GetLook(StageType stageType, string stageDataKey)
    {
        if (stageType == StageType.InfiniteTower)
        {
            var floor = DataBase_Manager.Instance.stage.GetTowerData_Func(stageDataKey);
            return (floor.worldType, floor.worldGrade);
        }
        var world = UserSystem_Manager.Instance.stage.GetCurrentWorldData_Func();
        return (world.worldType, stageType == StageType.Normal ? world.worldGrade : 0);
    }
}
