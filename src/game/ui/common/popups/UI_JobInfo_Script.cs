/*
 * Shows a title and the names of four jobs. The texts are looked up at each opening, so a change
 * of language made while it was closed is picked up. Setup and the close button both end in
 * Deactivate_Func, which only hides the group.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The pop-up that names the four jobs.</summary>
public sealed class UI_JobInfo_Script : Component
{
    public required Node groupObj;
    public required Label titleTmp, warriorTmp, rangerTmp, tankerTmp, supporterTmp;

    public void Init_Func() => Deactivate_Func();

    public void Activate_Func()
    {
        groupObj.Shown = true;
        SetLanguage_Func();
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        titleTmp.SetLcz_Func(GameDataKeys.Localize_HeroJobTitle, languageType);
        warriorTmp.Text = Texts.GetLcz_Func(HeroJob.Melee);
        rangerTmp.Text = Texts.GetLcz_Func(HeroJob.Ranged);
        tankerTmp.Text = Texts.GetLcz_Func(HeroJob.Tank);
        supporterTmp.Text = Texts.GetLcz_Func(HeroJob.Support);
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    public void CallBtn_Close_Func() => Deactivate_Func();
}
