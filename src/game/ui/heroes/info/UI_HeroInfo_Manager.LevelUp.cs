/*
 * Takes a press of the level-up button through its checks: the grade's level limit first, then
 * whether the next level brings a skill, then the price. A skill opens a question instead of
 * levelling, and OnLevelUp_Func takes isSkillLearn so that the level-up after it can show the
 * skill's result. The new level reaches the stats on screen through the subscription made in
 * WatchHero, not by a call from here.
 */
using static Driftward.Game.ScreenServices;
using BaseStatData = Driftward.Game.DataBase_Manager.Hero.BaseStatData;
using HeroSkillType = Driftward.Game.Skill_Hero_Script.HeroSkillType;
using ToastType = Driftward.Game.UI_Toast_Manager.ToastType;

namespace Driftward.Game;

// Raising and resetting the level of an owned hero.
public sealed partial class UI_HeroInfo_Manager
{
    public required UI_HeroInfo_SkillLearn_Script skillLearnClass;
    public required UI_HeroInfo_SkillLearnResult_Script skillLearnResultClass;
    public required UI_HeroInfo_Reset_Script resetClass;
    public required LvUpText lvUpTextClass;
    public required TutorialData_A_FocusingTarget.TargetClassData targetClassData_lvUpBtn;

    public TutorialData_A_FocusingTarget.TargetClassData GetTargetClassData_lvUpBtn => targetClassData_lvUpBtn;

    public void CallBtn_LevelUp_Func()
    {
        // A held button would repeat a refusal or the question about a skill many times a second.
        if (!TryLevelUpAtOnce()) targetClassData_lvUpBtn.targetBtnClass.OnPointerUp_Func();
    }

    /// <returns>False, with nothing spent, when the player cannot pay.</returns>
    public bool OnLevelUp_Func(bool isSkillLearn)
    {
        CloseSkillInfo_Func();
        var hero = OwnedHero(userHeroKey);
        var costs = hero.GetLvUpCostData_Func().AsCost().Items();
        // Checks every currency before any is spent, so that a lack of the second cannot cost the
        // player the first.
        if (!costs.All(cost => User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Spend, cost, isJustCheck: true)))
        {
            Toast(ToastType.LackResource);
            return false;
        }

        foreach (var cost in costs) User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Spend, cost, isSave: false);
        User.hero.LevelUp_Func(userHeroKey);
        // Sorting waits until the screen closes, so paging keeps its order while levels are being
        // raised.
        isNeedSortUserHeroList = true;

        var (grade, lv) = (hero.heroGrade, hero.level);
        if (isSkillLearn)
            skillLearnResultClass.Activate_Func(skillLearnClass.GetSkillType, skillLearnClass.GetLearnSkillLv, heroType, grade, lv);
        // The level was read after LevelUp_Func and is already the new one. Going from 4 to 5,
        // this takes the stats at 5 minus those at 4.
        PrintGains(BaseStatData.Initialize(heroType, grade, lv) - BaseStatData.Initialize(heroType, grade, lv - 1));
        bodySG.SetAni_Func(heroType, grade, AnimationType.Attack);
        return true;
    }

    public void SyncResetPackage_Func() => resetClass.SyncResetPackage_Func();

    public void CallBtn_Reset_Func() => resetClass.Activate_Func(userHeroKey);

    /// <summary>
    /// True only when a level was gained. The limit, a question about a skill and a lack of
    /// currency all give false, which makes the caller release the button.
    /// </summary>
    private bool TryLevelUpAtOnce()
    {
        var hero = OwnedHero(userHeroKey);
        if (hero.level < MaxLvOf(hero.heroGrade)) return !TryAskToLearnSkill(hero) && OnLevelUp_Func(isSkillLearn: false);

        // Below Myth_Plus a higher grade can still lift the limit, so the toast points to
        // evolution.
        Toast(hero.heroGrade < HeroGrade.Myth_Plus ? ToastType.NeedEvolute : ToastType.MaxLv);
        return false;
    }

    /// <returns>False when the next level brings this hero no skill.</returns>
    private bool TryAskToLearnSkill(UserData_Hero hero)
    {
        // Asks about the level to be reached, not the present one. The result is a kind of skill,
        // which the next line turns into this hero's own skill or None.
        Data.skill.TryGetUnlockSkill_Func(hero.level + 1, out int skillLv, out HeroSkillType heroSkillType);
        var skillType = UI_HeroInfo_SkillInfo_Script.GetSkillType_Func(heroSkillType, Data.hero.GetHeroData_Func(heroType));
        if (skillType == SkillType.None) return false;

        // Skill level 1 is an unlock, 2 and above an upgrade.
        var activeType = skillLv < 2 ? UI_HeroInfo_SkillLearn_Script.ActiveType.Unlock : UI_HeroInfo_SkillLearn_Script.ActiveType.Upgrade;
        skillLearnClass.Activate_Func(activeType, skillType, skillLv, heroType, hero.heroGrade, hero.level, heroSkillType);
        return true;
    }

    private void PrintGains(BaseStatData gain)
    {
        // Numbers the places without gaps: damage takes 0, defence 1 and health 2, but health
        // moves up to 1 when defence has not grown. Hiding all places first removes a third gain
        // left from the level before.
        int elemID = 0;
        lvUpTextClass.Deactivate_Func();
        lvUpTextClass.Activate_Func(elemID++, CharStatType.Damage, gain.atk);
        if (gain.def > 0) lvUpTextClass.Activate_Func(elemID++, CharStatType.DefencePoint, gain.def);
        lvUpTextClass.Activate_Func(elemID, CharStatType.HpMax, gain.hp);
    }
}
