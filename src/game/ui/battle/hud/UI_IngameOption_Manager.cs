using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The pause menu. It freezes the battle, and leaves or retries only while a field is being played.</summary>
public sealed class UI_IngameOption_Manager : Component
{
    private const float TruceSeconds = 99;

    public static UI_IngameOption_Manager Instance = null!;

    public required Node groupObj;
    public required Label exitTmp, retryTmp, continueTmp;

    public void Init_Func()
    {
        Instance = this;
        Deactivate_Func(isInit: true);
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        exitTmp.SetLcz_Func(GameDataKeys.Localize_UIExit);
        retryTmp.SetLcz_Func(GameDataKeys.Localize_UIRetry);
        continueTmp.SetLcz_Func(GameDataKeys.Localize_UIContinue);
        Time.Scale = 0;
    }

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit) StageSystem_Manager.Instance.SetTimeScaleOriginal_Func();
        groupObj.Shown = false;
    }

    /// <summary>Closes the menu, and tells whether the stage may be left now. If so, no monster can be beaten any more.</summary>
    public bool TryDeactivate_Func()
    {
        Deactivate_Func();
        if (FieldSystem_Manager.Instance.GetFieldState != FieldSystem_Manager.FieldState.Playing)
        {
            Toast(UI_Toast_Manager.ToastType.WaitPlay);
            return false;
        }

        var untouchable = Abnormal_Function_DamageEventControl_Script.DmgEvtCtrlData.GetAllActivate_Func();
        foreach (var monster in StageSystem_Manager.Instance.GetMonsterClassArr_Func())
            Abnormal_Script.Activate_DmgEvtCtrl_Func(monster, TruceSeconds, untouchable);
        return true;
    }

    public void CallBtn_Activate_Func() => Activate_Func();

    public void CallBtn_Continue_Func() => Deactivate_Func();

    public void CallBtn_Exit_Func()
    {
        if (TryDeactivate_Func()) UI_Result_Manager.Instance.OnExitStage_Func();
    }

    public void CallBtn_Retry_Func()
    {
        if (TryDeactivate_Func()) UI_Result_Manager.Instance.OnRetry_Func();
    }
}
