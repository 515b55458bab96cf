/*
 * Shows a help panel with fixed texts, which are looked up anew at each opening. Init_Func only
 * publishes the instance and does not hide the panel, so it has to run before other code uses
 * Instance.
 */
namespace Driftward.Game;

/// <summary>Explains evolution.</summary>
public sealed class UI_HeroEvolution_Info_Manager : Component
{
    public static UI_HeroEvolution_Info_Manager Instance = null!;

    public required Node groupObj;
    public required Label titleTmp, descTmp, closeDescTmp;

    public void Init_Func() => Instance = this;

    public void Activate_Func()
    {
        groupObj.Shown = true;
        UI_Lobby_Manager.Instance.SetSibling_Func(true, Node);
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UIHeroEvolutionInfoTitle);
        descTmp.SetLcz_Func(GameDataKeys.Localize_UIHeroEvolutionInfoDesc);
        closeDescTmp.SetLcz_Func(GameDataKeys.Localize_UICloseEmptySpace);
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    public void CallBtn_Close_Func() => Deactivate_Func();
}
