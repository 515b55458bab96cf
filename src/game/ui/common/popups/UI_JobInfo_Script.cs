namespace Driftward.Game;

/// <summary>The pop-up that names the four jobs.</summary>
public sealed class UI_JobInfo_Script : Component
{
    public required Node groupObj;
    public required Label titleTmp, warriorTmp, rangerTmp, tankerTmp, supporterTmp;

    public void Init_Func() => Deactivate_Func(isInit: true);

    public void Activate_Func()
    {
        groupObj.Shown = true;
        SetLanguage_Func();
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        var texts = LocalizationSystem_Manager.Instance;
        titleTmp.SetLcz_Func(GameDataKeys.Localize_HeroJobTitle, languageType);
        warriorTmp.Text = texts.GetLcz_Func(HeroJob.Melee);
        rangerTmp.Text = texts.GetLcz_Func(HeroJob.Ranged);
        tankerTmp.Text = texts.GetLcz_Func(HeroJob.Tank);
        supporterTmp.Text = texts.GetLcz_Func(HeroJob.Support);
    }

    public void Deactivate_Func(bool isInit = false) => groupObj.Shown = false;

    public void CallBtn_Close_Func() => Deactivate_Func();
}
