/*
 * Passes the stage's calls on to the panels that show them. Init_Cor has to run with layer 0
 * first, since it sets Instance and prepares the panels. After that, Activate_Func opens what the
 * stage type needs and Deactivate_Func closes it all, while the calls in between go to the strip,
 * the monster count or the timer.
 */
namespace Driftward.Game;

/// <summary>The hub of all that is shown during a stage. It keeps no game state: the stage drives it.</summary>
public sealed class UI_Stage_Manager : Component
{
    public static UI_Stage_Manager Instance = null!;

    public required Node groupObj, pauseGroupObj, timerGroupObj;
    public required Label timerTmp;
    public required UI_ChapterEnter_Manager uI_ChapterEnter_Manager;
    public required UI_NormalStage_Script normalStageUiClass;
    public required UI_Stage_InfiniteTower_Script infiniteTowerUiClass;
    public required UI_ChapBossStage_Manager uI_ChapBossStage_Manager;
    public required UI_HeroSkillController_Manager uI_HeroSkillController_Manager;
    public required UI_Result_Manager uI_Result_Manager;
    public required UI_IngameOption_Manager uI_IngameOption_Manager;

    /// <summary>
    /// Only layer 0 sets anything up, but each layer reports one step to the loading screen.
    /// </summary>
    public IEnumerator Init_Cor(int layer)
    {
        if (layer == 0)
        {
            Instance = this;
            UI_ChapterEnter_Manager.Instance = uI_ChapterEnter_Manager;
            normalStageUiClass.Deactivate_Func();
            infiniteTowerUiClass.Deactivate_Func();
            uI_ChapBossStage_Manager.Init_Func();
            uI_HeroSkillController_Manager.Init_Func();
            uI_Result_Manager.Init_Func();
            uI_IngameOption_Manager.Init_Func();
            // The panels were prepared just above, so isInit skips their teardown and the timer's
            // unsubscription, and only hides the group.
            Deactivate_Func(isInit: true);
        }

        yield return UI_Title_Manager.Instance.OnLoading_Cor(1);
    }

    public void Activate_Func(string stageDataKey, StageType stageType)
    {
        groupObj.Shown = true;
        Activate_Timer_Func();
        uI_Result_Manager.ForgetResult_Func();
        // The pause group is offered in normal stages alone.
        pauseGroupObj.Shown = stageType == StageType.Normal;
        // Towers and the equipment dungeon share one panel. A stage of any other type opens
        // neither panel here, but still gets the timer.
        switch (stageType)
        {
            case StageType.Normal: normalStageUiClass.Activate_Func(stageDataKey); break;
            case StageType.InfiniteTower: infiniteTowerUiClass.Activate_Tower_Func(stageDataKey); break;
            case StageType.EquipDungeon: infiniteTowerUiClass.Activate_EquipDungeon_Func(stageDataKey); break;
        }
    }

    /// <summary>
    /// Subscribes the label to the stage's clock. Deactive_Timer_Func is the counterpart and must
    /// be given the same handler.
    /// </summary>
    public void Activate_Timer_Func()
    {
        timerGroupObj.Shown = true;
        StageSystem_Manager.Instance.Subscribe_Timer_Func(CallDel_SetTimer_Func, isCallback: true);
    }

    public void Deactive_Timer_Func()
    {
        timerGroupObj.Shown = false;
        StageSystem_Manager.Instance.Unsubscribe_Timer_Func(CallDel_SetTimer_Func);
    }

    public void SetElemState_Func(int fieldOrder, UI_NormalStage_Elem_Script.ElemState elemState) =>
        normalStageUiClass.SetElemState_Func(fieldOrder, elemState);

    public void SetRemainMonsterNum_Func(int num) => infiniteTowerUiClass.SetRemainMonsterNum_Func(num);

    /// <summary>
    /// All panels are closed, whatever the stage type was, so the caller need not remember which
    /// one was opened.
    /// </summary>
    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit)
        {
            Deactive_Timer_Func();
            normalStageUiClass.Deactivate_Func();
            infiniteTowerUiClass.Deactivate_Func();
            uI_ChapterEnter_Manager.Deactivate_Func();
            uI_ChapBossStage_Manager.Deactivate_Func();
            uI_HeroSkillController_Manager.Deactivate_Func();
            uI_Result_Manager.Deactivate_Func();
        }

        groupObj.Shown = false;
    }

    /// <summary>
    /// Joins the formatted time and the localized word for seconds.
    /// </summary>
    private void CallDel_SetTimer_Func(float time) =>
        timerTmp.Text = StringBuilder_C.GetTensionTime_Func(time) + Lcz.Text(GameDataKeys.Localize_Second);
}
