/*
 * Opens over the evolution screen with the slots that the player has filled and builds two
 * summaries and a card for each ingredient from them. It changes no hero itself: confirming calls
 * back into UI_HeroEvolution_Manager, which still holds the slots, and then closes the preview.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Shows a hero before and after its evolution, and who is used up, before the player confirms.</summary>
public sealed class UI_HeroEvolution_Preview_Manager : Component
{
    private const float IngredientScale = .5f;

    public static UI_HeroEvolution_Preview_Manager Instance = null!;

    public required Node groupObj, ingredientGroupTrf;
    /// <summary>Before, then after.</summary>
    public required UI_HeroEvolution_Manager.HeroSummaryInfo[] previewDataArr;
    public required Label titleTmp, ingredientTitleTmp, cancelTmp, evolveTmp;

    private readonly List<UI_HeroCard_Script> cardList = [];

    public void Init_Func()
    {
        Instance = this;
        Deactivate_Func();
    }

    /// <summary>
    /// Needs the target in slot 0 and a hero in each slot after it, which the manager checks with
    /// GetEvolutable_Func before it calls.
    /// </summary>
    public void Activate_Func(IReadOnlyList<UI_HeroEvolution_IngredientElem_Script> ingredientElemClassList)
    {
        groupObj.Shown = true;
        UI_Lobby_Manager.Instance.SetSibling_Func(true, Node);

        var hero = OwnedHero(ingredientElemClassList[0].UserHeroKey);
        previewDataArr[0].SetData_Func(hero.heroType, hero.heroGrade, hero.level);
        // Both summaries use the hero's present level, so the difference between them comes from
        // the grade alone.
        previewDataArr[1].SetData_Func(hero.heroType, Data.hero.GetEvolutionGrade_Func(hero.heroGrade), hero.level);
        foreach (var slot in ingredientElemClassList.Skip(1))
            cardList.Add(
                UI_HeroCard_Script.Activate_Func(
                    UI_HeroPortrait_Script.PortraitType.Card, slot.UserHeroKey, ingredientGroupTrf, IngredientScale));
        SetLanguage_Func();
    }

    public void Deactivate_Func()
    {
        // Closes the cards of this opening, because Activate_Func only adds to the list and would
        // otherwise show old ingredients beside the new ones.
        cardList.CloseAll(card => card.Deactivate_Func());
        groupObj.Shown = false;
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        titleTmp.SetLcz_Func(Localize_UIHeroEvolution, languageType);
        ingredientTitleTmp.SetLcz_Func(Localize_UIHeroEvolutionSpend, languageType);
        cancelTmp.SetLcz_Func(Localize_UICancel, languageType);
        evolveTmp.SetLcz_Func(Localize_UIHeroEvolutionEvolution, languageType);
    }

    public void CallBtn_Close_Func() => Deactivate_Func();

    public void CallBtn_Evolve_Func()
    {
        // Goes by the manager's own slots and not by the cards, so closing the preview afterwards
        // takes nothing away from the evolution.
        UI_HeroEvolution_Manager.Instance.OnEvolve_Func();
        Deactivate_Func();
    }
}
