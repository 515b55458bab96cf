/*
 * Shows the learned skill at its new level together with the stats gained by the hero level that
 * brought it. Activate_Func is given the levels after the level-up and works out the earlier stats
 * itself, so nothing is kept between calls and closing only hides the panel.
 */
using BaseStatData = Driftward.Game.DataBase_Manager.Hero.BaseStatData;

namespace Driftward.Game;

/// <summary>Celebrates a learned skill and shows what its level brought.</summary>
public sealed class UI_HeroInfo_SkillLearnResult_Script : Component
{
    public required Node groupObj;
    public required UI_HeroInfo_SkillLearnElem_Script elemClass;
    public required UI_StatGainInfo statGainInfo;
    public required Label lvUpTmp, closeDescTmp;

    public void Init_Func() => Deactivate_Func();

    public void Activate_Func(SkillType skillType, int afterSkillLv, HeroType heroType, HeroGrade heroGrade, int afterHeroLv)
    {
        groupObj.Shown = true;
        elemClass.Activate_Func(skillType, afterSkillLv);
        // afterHeroLv has already been reached: for 10, the stats of levels 9 and 10 are compared,
        // both at the same grade.
        statGainInfo.SetData_Func(
            BaseStatData.Initialize(heroType, heroGrade, afterHeroLv - 1), BaseStatData.Initialize(heroType, heroGrade, afterHeroLv));
        lvUpTmp.SetLcz_Func(GameDataKeys.Localize_UILevelUpTitle);
        closeDescTmp.SetLcz_Func(GameDataKeys.Localize_UICloseEmptySpace);
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    public void CallBtn_Close_Func() => Deactivate_Func();
}
