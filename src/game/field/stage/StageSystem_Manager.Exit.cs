/*
 * A stage ends in two separate steps. OnStageFinish_Func decides the result once, holds play and
 * opens the result screen; ExitStage_Func closes the loading curtain, behind which ExitStage_Cor
 * clears the field and then enters again or returns to the lobby. Both set isStageEnd, which
 * blocks any later result until the next entry resets it.
 */
namespace Driftward.Game;

// Winning, losing and leaving.
public sealed partial class StageSystem_Manager
{
    /// <summary>
    /// Set by a victory and read when the lobby is entered, so it has to outlive the result screen.
    /// </summary>
    private bool isWorldClear;

    public enum FinishCondition { None = 0, Defeat_TimeOver = 1, Defeat_Surrender = 2, Defeat_HeroAnnihilated = 3, Victory = 4 }

    public enum ExitStageNextStep { None = 0, EnterLobby = 1, NextStage = 2, Retry = 3 }

    /// <summary>
    /// Looks the key up as a tower floor, so it is only for use while the stage type is
    /// InfiniteTower.
    /// </summary>
    private InfiniteTowerData TowerFloor => DataBase_Manager.Instance.stage.GetTowerData_Func(stageDataKey);

    public void CallBtn_Surrender_Func()
    {
        if (Router.IsPlaying) OnStageFinish_Func(FinishCondition.Defeat_Surrender);
    }

    public void ExitStage_Func(ExitStageNextStep exitStageNextStep, UI_Result_Manager.ResultType resultType)
    {
        // A second call while the curtain is up would start the clean-up twice.
        if (UI_Loading_Manager.Instance.IsActivate) return;

        // While the curtain closes, nothing that is under way may start play again, bring a monster or decide a result.
        isStageEnd = true;
        // This has to come before the curtain's callback starts ExitStage_Cor, or that routine
        // would be stopped too.
        StopRoutines();
        currentStageFieldClass?.StopSpawning_Func();
        UserControl_Manager.Instance.ForgetMoveOrder_Func();
        Router.SetState_Func(FieldSystem_Manager.FieldState.Event);
        UI_Loading_Manager.Instance.Activate_Func(false, () => StartRoutine(ExitStage_Cor(exitStageNextStep, resultType)));
    }

    private void OnStageFinish_Func(FinishCondition finishCondition)
    {
        if (isStageEnd) return;
        // Set before the result is handled, so that the first result stands: a hero who falls
        // after the victory cannot turn it into a defeat.
        isStageEnd = true;
        SetTimeScale_Func(false);
        Router.SetState_Func(FieldSystem_Manager.FieldState.Event);
        timerCor?.Stop();
        isWorldClear = false;
        if (finishCondition == FinishCondition.Victory) Win();
        else UI_Result_Manager.Instance.OnDefeat_Func(stageType);
    }

    private void Win()
    {
        var element = stageType == StageType.InfiniteTower ? TowerFloor.GetElementalType_Func() : ElementalType.None;
        // Saving the clear comes before the result screen, which needs the two flags it returns.
        UserSystem_Manager.Instance.stage.SetStageClear_Func(stageType, stageDataKey, out isWorldClear, out bool isFirstVictoryAD);
        roster.KillMonsters(isReward: true, isImmediately: false);
        UI_Result_Manager.Instance.OnVictory_Func(stageType, element, rewardDataList, isFirstVictoryAD, isWorldClear);
    }

    private IEnumerator ExitStage_Cor(ExitStageNextStep nextStep, UI_Result_Manager.ResultType resultType)
    {
        SetTimeScale_Func(false);
        UI_Stage_Manager.Instance.Deactivate_Func(false);
        timerCor?.Stop();
        stageTimer = 0;
        yield return null;
        CameraSystem_Manager.Instance.ExitStage_Func();
        yield return null;
        yield return Router.CleanField_Cor();

        roster.EndAll();
        // Still set only when the party was left in the middle of a walk, as WalkOver_Cor was
        // stopped before it could return this field.
        DeactivateField_Func(ref clearedFieldClass);
        DeactivateField_Func(ref currentStageFieldClass);
        rewardDataList.Clear();
        if (nextStep == ExitStageNextStep.Retry) EnterStage_Func(stageDataKey, party, stageType);
        else if (nextStep != ExitStageNextStep.None) ReturnToLobby(nextStep == ExitStageNextStep.NextStage, resultType);
    }

    /// <summary>
    /// The stage type and key are read for choosing the lobby entry, so the type is reset last.
    /// </summary>
    private void ReturnToLobby(bool isNextStage, UI_Result_Manager.ResultType resultType)
    {
        var lobby = Field_Lobby_Manager.Instance;
        if (isNextStage)
            lobby.EnterLobby_FromNormalStage_Func(UI_Result_Manager.ResultType.Victory, isWorldClear: false, isRetry: true);
        else if (stageType == StageType.Normal)
            lobby.EnterLobby_FromNormalStage_Func(resultType, isWorldClear, isRetry: false);
        else if (stageType == StageType.InfiniteTower)
            lobby.EnterLobby_FromInfiniteTower_Func(TowerFloor.GetElementalType_Func(), resultType, TowerFloor.floorID);
        else
            lobby.EnterLooby_FromEquipDungeon_Func(resultType);
        (isWorldClear, stageType) = (false, StageType.None);
    }
}
