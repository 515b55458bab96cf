namespace Driftward.Game;

/// <summary>Tells the player that the game runs on the computer's own clock, as the time server did not answer.</summary>
public sealed class UI_TimeServerFail_Script : UI_TitleMessage_Script
{
    protected override string InfoKey => GameDataKeys.Localize_UINoticeInternet;

    public IEnumerator Actiavte_Cor()
    {
        yield return Show_Cor(TimeSystem_Manager.IsNetworkTimeFailed);
        UI_Title_Manager.Instance.SetLoading_Func(1);
    }
}
