/*
 * Asks the player to confirm a hero level-up that brings a skill level, showing the power gain and
 * the cost. Activate_Func keeps the hero and the skill, so that a tap on the icon can open the
 * description. The level-up itself is made by UI_HeroInfo_Manager.OnLevelUp_Func. Deactivate_Func
 * is the way out for cancelling and for a level-up that succeeded, and Init_Func uses it too.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;
using HeroSkillType = Driftward.Game.Skill_Hero_Script.HeroSkillType;

namespace Driftward.Game;

/// <summary>Asks before a level-up that unlocks or raises a skill.</summary>
public sealed class UI_HeroInfo_SkillLearn_Script : Component
{
    public required Node groupObj;
    public required Label titleTmp, powerTmp, powerValueTmp, ingredientTmp, closeBtnTmp, OkayBtnTmp;
    public required UI_HeroInfo_SkillLearnElem_Script learnElemClass;
    public required UI_HeroInfo_Manager.IngredientData[] ingredientDataArr;

    private HeroType heroType;
    private HeroSkillType heroSkillType;
    private int heroLv;

    public enum ActiveType { None = 0, Unlock = 1, Upgrade = 2 }

    public ActiveType GetActiveType { get; private set; }
    public SkillType GetSkillType { get; private set; }
    /// <summary>
    /// It is -1 while no request is open. Deactivate_Func resets it, whereas GetActiveType and
    /// GetSkillType keep their last values.
    /// </summary>
    public int GetLearnSkillLv { get; private set; } = -1;

    public void Init_Func() => Deactivate_Func();

    public void Activate_Func(
        ActiveType activeType, SkillType skillType, int learnSkillLv, HeroType heroType, HeroGrade heroGrade, int currentHeroLv,
        HeroSkillType heroSkillType)
    {
        groupObj.Shown = true;
        (GetActiveType, GetSkillType, GetLearnSkillLv) = (activeType, skillType, learnSkillLv);
        (this.heroType, this.heroSkillType, heroLv) = (heroType, heroSkillType, currentHeroLv);

        learnElemClass.Activate_Func(skillType, learnSkillLv);
        // The gain is the difference of two totals at the same grade: at hero level 9, the power
        // at 10 less the power at 9.
        powerValueTmp.SetText_Func(
            Data.hero.GetPower_Func(heroType, heroLv + 1, heroGrade) - Data.hero.GetPower_Func(heroType, heroLv, heroGrade));
        // The cost is looked up by the level the hero has now, not by the one to be reached.
        UI_HeroInfo_Manager.IngredientData.ShowAll(ingredientDataArr, Data.hero.GetLvUpCostData_Func(heroLv));

        titleTmp.SetLcz_Func(Localize_UISkillUnlock);
        powerTmp.SetLcz_Func(Localize_UIPowerUp);
        ingredientTmp.SetLcz_Func(Localize_UIHeroInfoLvUpMaterial);
        closeBtnTmp.SetLcz_Func(Localize_UICancel);
        OkayBtnTmp.SetLcz_Func(Localize_UIOkay);
    }

    public void Deactivate_Func()
    {
        (GetLearnSkillLv, heroType, heroSkillType) = (-1, HeroType.None, HeroSkillType.None);
        // The description may have been opened from this pop-up's icon and would otherwise stay
        // behind. Init_Func comes through here as well, so UI_HeroInfo_Manager.Instance must be
        // set before it runs.
        UI_HeroInfo_Manager.Instance.CloseSkillInfo_Func();
        groupObj.Shown = false;
    }

    public void CallBtn_Okay_Func()
    {
        // If the level-up is refused the pop-up stays open with its request intact, and the player
        // can try again or cancel.
        if (UI_HeroInfo_Manager.Instance.OnLevelUp_Func(isSkillLearn: true)) Deactivate_Func();
    }

    public void CallBtn_Cancel_Func() => Deactivate_Func();

    /// <summary>
    /// The hero's present level is passed, so the description shows the skill as it stands before
    /// the level-up.
    /// </summary>
    public void CallBtn_SkillElem_Func() => UI_HeroInfo_Manager.Instance.skillInfoClass.Activate_Func(heroSkillType, heroType, heroLv);
}
