/*
 * Fills the defeat panel and passes its buttons to UI_Result_Manager, which leaves the stage.
 * Activate_Func settles whether a retry is possible and whether an advertisement is offered, and
 * an offer hides the retry button. canRetry outlives that call, so the button can return once the
 * advertisement has been watched.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The defeat panel: advice, the ways out, and now and then an advertisement in place of the retry button.</summary>
public sealed partial class UI_Result_Defeat_Script : Component
{
    public required Node groupObj, retryBtnObj;
    public required LocalizationSystem_Manager.LczData defeatLczData;
    public required Label btnTmp, lobbyTmp, recommendTmp, content1Tmp, content2Tmp, content3Tmp;
    public required RewardAD rewardAdClass;

    private double bgTouchWaitTime;
    private bool canRetry;

    public void Activate_Func(StageType stageType)
    {
        groupObj.Shown = true;
        // Until this moment a touch on the background is ignored, so a tap left over from the
        // battle does not close the panel. The exit button does not wait.
        bgTouchWaitTime = Time.Real + Data.ui.ingame_resultTouchDelay;
        PlaySfx(SoundDataTable.SfxType.Result_Lose);
        defeatLczData.SetLcz_Func();
        recommendTmp.SetLcz_Func(GameDataKeys.Localize_UIResultDefeatName);
        content1Tmp.SetLcz_Func(GameDataKeys.Localize_UIResultDefeat1);
        content2Tmp.SetLcz_Func(GameDataKeys.Localize_UIResultDefeat2);
        content3Tmp.SetLcz_Func(GameDataKeys.Localize_UIResultDefeat3);
        lobbyTmp.SetLcz_Func(GameDataKeys.Localize_UIGoLobby);
        btnTmp.SetLcz_Func(GameDataKeys.Localize_UIRetry);

        canRetry = stageType == StageType.Normal && User.stage.GetCurrentWorldID_Func() >= 1;
        // Called even when no retry is possible, because it also counts down the interval between
        // offers. A second call per defeat would count twice.
        bool isOffered = rewardAdClass.TryShowAdBtn_Func();
        retryBtnObj.Shown = canRetry && !isOffered;
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    public void CallBtn_Retry_Func() => UI_Result_Manager.Instance.OnRetry_Func();

    public void CallBtn_ExitStage_Func() => UI_Result_Manager.Instance.OnExitStage_Func();

    public void CallBtn_Bg_Func()
    {
        if (Time.Real >= bgTouchWaitTime) CallBtn_ExitStage_Func();
    }

    public void CallBtn_ShowAD_Func() => rewardAdClass.ShowAD_Func(onWatched: () => retryBtnObj.Shown = canRetry);
}
