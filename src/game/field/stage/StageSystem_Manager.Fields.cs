/*
 * A cleared field leads either to victory or to the next field of a normal stage. For the latter,
 * StageFieldClear_Cor pauses, NextField_Func takes a new field from the pool and places it above
 * the old one, and WalkOver_Cor leads the heroes across before the old field goes back and the new
 * one opens. Two fields are therefore alive during a walk, in clearedFieldClass and
 * currentStageFieldClass. The first field of an entry takes the same path, without anything to
 * walk from.
 */
using ElemState = Driftward.Game.UI_NormalStage_Elem_Script.ElemState;
using StatData = Driftward.Game.Abnormal_Function_StatChanger_Script.StatData;

namespace Driftward.Game;

// From one field of a stage to the next.
public sealed partial class StageSystem_Manager
{
    /// <summary>
    /// The times are in seconds. WalkTime is used both for the speed bonus and for the wait, so the
    /// two stay matched.
    /// </summary>
    private const float ClearPauseTime = 2, WalkTime = 3, WalkSpeedBonus = 1.5f;

    /// <summary>
    /// It is -1 until the first field is chosen, which tells NextField_Func that there is no
    /// earlier field to mark as cleared.
    /// </summary>
    private int stageFieldIdOrder = -1;

    /// <summary>The field that the party is walking away from.</summary>
    private Field_Stage_Script? clearedFieldClass;

    public void StageFieldClear_Func()
    {
        // With three fields, clearing 0 or 1 leads on, and clearing 2 wins because 2 + 1 is not
        // below 3. Towers and dungeons win with their first field.
        if (isStageEnd) return;
        if (stageType == StageType.Normal
            && stageFieldIdOrder + 1 < DataBase_Manager.Instance.stage.GetStageData_Func(stageDataKey).FieldNum)
            StartRoutine(StageFieldClear_Cor());
        else
            OnStageFinish_Func(FinishCondition.Victory);
    }

    private IEnumerator StageFieldClear_Cor()
    {
        CameraSystem_Manager.Instance.RemoveFollowTarget_Func(Field.Node);
        UserControl_Manager.Instance.ForgetMoveOrder_Func();
        Router.Notify_FieldEvent_Func(FieldSystem_Manager.FieldEvent.Clear);
        Router.SetState_Func(FieldSystem_Manager.FieldState.Event);
        yield return Coroutine_C.GetWaitForSeconds_Cor(ClearPauseTime);
        Router.Notify_FieldEvent_Func(FieldSystem_Manager.FieldEvent.Exit);
        NextField_Func(stageFieldIdOrder + 1);
    }

    private void NextField_Func(int nextFieldID)
    {
        if (Router.GetFieldState != FieldSystem_Manager.FieldState.Event) Router.SetState_Func(FieldSystem_Manager.FieldState.Event);
        if (stageFieldIdOrder >= 0) UI_Stage_Manager.Instance.SetElemState_Func(stageFieldIdOrder, ElemState.Cleared);
        stageFieldIdOrder = nextFieldID;
        if (ChooseLevelDesign(nextFieldID) is not { } levelDesign) return;

        // Null for the first field of an entry: no bridge is unlocked, the top edge counts as 0
        // and no walk starts.
        var cleared = clearedFieldClass = currentStageFieldClass;
        cleared?.UnlockNextStage_Func();
        currentStageFieldClass = FieldPool.Take<Field_Stage_Script>(PoolingSystem_Manager.GetPoolingType_Func(levelDesign.stageType));
        // The top edge is measured from the field's centre: a centre at 20 and a top of 8 put it
        // at 28.
        float clearedTop = cleared is null ? 0 : cleared.CenterPos.Y + cleared.GetFieldSizeData.FieldTopPosY;
        // The new field also gets the old one's obstacles, since the heroes cross both;
        // WalkOver_Cor removes them again.
        Field.Placement_Stage_Func(stageType, stageDataKey, levelDesign, clearedTop, cleared?.NavMap2DClass.NavObstacleList);
        Router.sortingOrderController.SetOffset_Func(Field.CenterPos.Y);
        CameraSystem_Manager.Instance.AddFollowTarget_Func(Field.Node, 0);
        if (cleared is not null) StartRoutine(WalkOver_Cor(cleared));
    }

    /// <summary>
    /// A tower or dungeon floor has a single design, so the field number matters only for a normal
    /// stage.
    /// </summary>
    private MainLdData? ChooseLevelDesign(int fieldID) => stageType switch
    {
        StageType.Normal => DataBase_Manager.Instance.stage.GetStageData_Func(stageDataKey).GetMainLdData_Func(fieldID),
        StageType.InfiniteTower => DataBase_Manager.Instance.stage.GetTowerData_Func(stageDataKey).GetLevelDesignData_Func(),
        StageType.EquipDungeon => DataBase_Manager.Instance.stage.GetEquipDungeonData_Func(stageDataKey).GetLevelDesignData_Func(),
        _ => null,
    };

    private IEnumerator WalkOver_Cor(Field_Stage_Script cleared)
    {
        // The index is the hero's place among the living, not the party slot: if the first of
        // three has fallen, the second walks to spawn point 0.
        foreach (var (i, hero) in GetHeroClassArr_Func().Index())
        {
            Abnormal_Script.Activate_StatChange_Func(hero, WalkTime, false, false, [new StatData(CharStatType.MoveSpeed, WalkSpeedBonus)]);

            // The time-out of a tap's order would otherwise end the walk half way.
            hero.SetOrder_OrderCancel_Func();
            hero.SetOrder_FieldMoveEvent_Func(Field.GetHeroSpawnPos_Func(i));
        }
        UI_Stage_Manager.Instance.SetElemState_Func(stageFieldIdOrder, ElemState.Active);
        yield return Coroutine_C.GetWaitForSeconds_Cor(WalkTime);

        // The obstacles are read from the old field's map, so they are removed before that field
        // returns to the pool.
        Field.RemoveObstacle_Func(cleared.NavMap2DClass.NavObstacleList);
        DeactivateField_Func(ref clearedFieldClass);
        FetchStragglers();
        Field.Activate_Func();
    }

    /// <summary>A hero who was frozen or held up on the way would be left in the sea behind the locked bridge.</summary>
    private void FetchStragglers()
    {
        foreach (var (i, hero) in roster.Heroes.Index())
        {
            if (Field.GetFieldSizeData.CheckInside_Func(hero.GetPos_Func())) continue;
            hero.Node.Position = Field.GetHeroSpawnPos_Func(i);
            hero.StopMove_Func(false);
        }
    }

    /// <summary>
    /// Taking the variable by reference clears it for the caller, so a second call does nothing and
    /// a field is not returned to the pool twice.
    /// </summary>
    private static void DeactivateField_Func(ref Field_Stage_Script? field)
    {
        if (field is null) return;
        field.Deactivate_Func();
        FieldPool.Return(PoolingSystem_Manager.GetPoolingType_Func(field.GetStageFieldType), field);
        field = null;
    }
}
