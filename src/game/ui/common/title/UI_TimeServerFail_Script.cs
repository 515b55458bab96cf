namespace Driftward.Game;

/// <summary>Tells the player that the game runs on the computer's own clock, as the time server did not answer.</summary>
public sealed class UI_TimeServerFail_Script : UI_TitleNotice_Script
{
    public required Label titleTmp, infoTmp, btnTmp;

    public IEnumerator Actiavte_Cor()
    {
        yield return Show_Cor(TimeSystem_Manager.IsNetworkTimeFailed);
        UI_Title_Manager.Instance.SetLoading_Func(1);
    }

    public void CallBtn_Func() => Deactivate_Func();

    protected override void Activate_Func()
    {
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UINotice);
        infoTmp.SetLcz_Func(GameDataKeys.Localize_UINoticeInternet);
        btnTmp.SetLcz_Func(GameDataKeys.Localize_UIOkay);
    }
}
