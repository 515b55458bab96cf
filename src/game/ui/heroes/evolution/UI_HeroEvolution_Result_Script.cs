/*
 * Applies the evolution as soon as it is opened: it raises the target, removes the ingredients,
 * collects their refund and then shows the gains. Nothing is left to confirm, so the okay button
 * only closes the screen and sends the player back to the evolution screen through
 * UI_Port_Manager.
 */
using static Driftward.Game.ScreenServices;
using BaseStatData = Driftward.Game.DataBase_Manager.Hero.BaseStatData;

namespace Driftward.Game;

/// <summary>Carries an evolution out and celebrates it.</summary>
public sealed class UI_HeroEvolution_Result_Script : Component
{
    public required Node groupObj;
    public required DataBase_Manager.UI.UI_HeroGradeInfo gradeInfo;
    public required Skeleton bodySG;
    public required UI_StatGainInfo statGainInfo;
    public required Label maxLvTmp, plusMaxLvTmp, successTmp, okayTmp;

    public void Init_Func() => Deactivate_Func(isInit: true);

    public void Activate_Func(IReadOnlyList<UI_HeroEvolution_IngredientElem_Script> ingredientElemClassList)
    {
        var hero = OwnedHero(ingredientElemClassList[0].UserHeroKey);
        // Kept before OnEvolve_Func, because Show reads the new grade from this same hero object
        // afterwards.
        var oldGrade = hero.heroGrade;
        User.hero.OnEvolve_Func(hero.userHeroKey);

        // One refund is passed by reference through all ingredients, so their level costs add up
        // and are handed back together.
        DataBase_Manager.Hero.LvCostData refund = default;
        foreach (var slot in ingredientElemClassList.Skip(1)) LevelCosts.RemoveAndSaveRefund_Func(slot.UserHeroKey, ref refund);
        // Comes once, after the last removal, so listeners do not hear of a half-finished
        // evolution.
        User.hero.Notify_UserHeroNumChanged_Func(isSave: true);

        Show(hero, oldGrade);
        if (refund.IsHaveAnyQunatity_Func()) refund.HandBack();
        UI_BottomMenu_Manager.Instance.SetUi_Func(false);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // The heroes have changed, so closing asks for a new calculation of the auto evolution
        // before it reopens the screen. None of this applies at Init_Func.
        if (!isInit)
        {
            UI_AutoEvolute_Script.SetCalcImmediately_Func(true);
            UI_AutoEvolute_Script.SetCalc_Func(isNew: true);
            UI_Port_Manager.Instance.CallBtn_Elem_Evolution_Func();
            UI_BottomMenu_Manager.Instance.SetUi_Func(true);
        }

        groupObj.Shown = false;
    }

    public void CallBtn_Okay_Func() => Deactivate_Func();

    private void Show(UserData_Hero hero, HeroGrade oldGrade)
    {
        groupObj.Shown = true;
        UI_Lobby_Manager.Instance.SetSibling_Func(true, Node);
        gradeInfo.SetData_Func(hero);
        bodySG.ShowHero(hero.heroType, hero.heroGrade, AnimationType.Hero_ActiveSkill_1);
        // Both sides use the same level, so only the gain from the grade is shown.
        statGainInfo.SetData_Func(
            BaseStatData.Initialize(hero.heroType, oldGrade, hero.level),
            BaseStatData.Initialize(hero.heroType, hero.heroGrade, hero.level));
        UI_StatGainInfo.SetGain_Func(maxLvTmp, plusMaxLvTmp, MaxLvOf(oldGrade), MaxLvOf(hero.heroGrade));
        successTmp.SetLcz_Func(GameDataKeys.Localize_UIHeroEvolutionSuccess);
        okayTmp.SetLcz_Func(GameDataKeys.Localize_UIOkay);
    }
}
