/*
 * Shows a proposed evolution as a row of cards and keeps the player's decision on it. The static
 * Activate_Func takes a row from the pool and fills it, and the screen that lists the rows later
 * reads EvoluteData and IsCheck. The visibility of the check mark is itself the decision, with no
 * separate flag.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>One proposed evolution: the hero, its ingredients and what it becomes. A tap checks or unchecks it.</summary>
public sealed class UI_AutoEvolute_ElemGroup_Script : Component, IPooler
{
    private const PoolingType Pool = PoolingType.UI_Evolution_Auto_ElemGroup;

    public required UI_HeroCard_Script targetCardClass, resultCardClass;
    public required Node ingredientGroupTrf, checkObj;

    private readonly List<UI_HeroCard_Script> ingredientCardList = [];

    public UI_AutoEvolute_Script.AutoEvoluteData EvoluteData { get; private set; }
    public bool IsCheck => checkObj.Shown;

    public static UI_AutoEvolute_ElemGroup_Script Activate_Func(UI_AutoEvolute_Script.AutoEvoluteData evoluteData, Node parentTrf)
    {
        var elem = ScreenPool.Take<UI_AutoEvolute_ElemGroup_Script>(Pool, parentTrf);
        elem.Activate_Func(evoluteData);
        return elem;
    }

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Deactivate_Func()
    {
        // The ingredient cards are pooled on their own and go back before the row, or they would
        // still sit in it at its next use.
        ingredientCardList.CloseAll(card => card.Deactivate_Func());
        ScreenPool.Return(Pool, this);
    }

    public void CallBtn_Func() => checkObj.Shown = !IsCheck;

    private void Activate_Func(UI_AutoEvolute_Script.AutoEvoluteData evoluteData)
    {
        EvoluteData = evoluteData;
        var hero = OwnedHero(evoluteData.evolutionUserHeroKey);
        targetCardClass.Activate_Func(hero.userHeroKey);
        // The preview keeps the hero's type and level and changes only the grade.
        resultCardClass.Activate_Func(hero.heroType, hero.level, Data.hero.GetEvolutionGrade_Func(hero.heroGrade));
        foreach (int key in evoluteData.ingredientUserHeroKeyArr)
            ingredientCardList.Add(UI_HeroCard_Script.Activate_Func(UI_HeroPortrait_Script.PortraitType.Small, key, ingredientGroupTrf));
        // A proposal starts checked, which also clears the decision left on a reused row.
        checkObj.Shown = true;
    }
}
