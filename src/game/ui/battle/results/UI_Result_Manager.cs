using NextStep = Driftward.Game.StageSystem_Manager.ExitStageNextStep;

namespace Driftward.Game;

/// <summary>Opens the victory or the defeat panel. Every way out of a stage leads through here.</summary>
public sealed class UI_Result_Manager : Component
{
    public static UI_Result_Manager Instance = null!;

    public required Node groupObj;
    public required UI_Result_Victory_Script victoryClass;
    public required UI_Result_Defeat_Script defeatClass;

    private ResultType resultType;

    public enum ResultType { None = 0, Victory = 10, Defeat = 20 }

    public void Init_Func()
    {
        Instance = this;
        Deactivate_Func();
    }

    /// <summary>A new stage has no result yet, so leaving it from the pause menu reports none.</summary>
    public void ForgetResult_Func() => resultType = ResultType.None;

    /// <param name="isFirstVictoryAD">Whether this kind of stage has already offered its advertisement in this run.</param>
    public void OnVictory_Func(
        StageType stageType, ElementalType elementalType, IReadOnlyList<StageSystem_Manager.RewardData> rewardDataList,
        bool isFirstVictoryAD, bool isWorldClear)
    {
        (groupObj.Shown, resultType) = (true, ResultType.Victory);
        victoryClass.Activate_Func(stageType, elementalType, rewardDataList, isFirstVictoryAD, isWorldClear);
    }

    public void OnDefeat_Func(StageType stageType)
    {
        (groupObj.Shown, resultType) = (true, ResultType.Defeat);
        float delay = StageSystem_Manager.Instance.CheckHeroAlive_Func() ? 0 : ScreenServices.Data.ui.ingame_resultDeathTime;
        StartRoutine(Coroutine_C.Invoke_Cor(() => defeatClass.Activate_Func(stageType), delay));
    }

    public void OnExitStage_Func() => Leave(NextStep.EnterLobby);

    public void OnNextStage_Func() => Leave(NextStep.NextStage);

    public void OnRetry_Func() => Leave(NextStep.Retry);

    public void Deactivate_Func()
    {
        StopRoutines();
        victoryClass.Deactivate_Func();
        defeatClass.Deactivate_Func();
        groupObj.Shown = false;
    }

    private void Leave(NextStep nextStep)
    {
        StageSystem_Manager.Instance.ExitStage_Func(nextStep, resultType);
        Deactivate_Func();
    }
}
