/*
 * Ties a slot to a hero chosen in the grid by holding the grid element itself. A target slot is
 * filled when activated. An ingredient slot starts as an outline of what it needs, is filled by
 * TryAddIngredient_Func and returns to the outline when deselected. Only Hold and LetGo change the
 * held element, and both set its check mark, so slot and grid agree.
 */
using static Driftward.Game.ScreenServices;
using GridElem = Driftward.Game.UI_HeroEvolution_HeroListElem_Script;

namespace Driftward.Game;

/// <summary>A slot of an evolution, for the target or for one ingredient. A tap on it is a tap on the hero that it holds.</summary>
public sealed class UI_HeroEvolution_IngredientElem_Script : Component, IPooler
{
    internal const PoolingType Pool = PoolingType.UI_HeroEvolution_IngredientElem;

    private const float TargetScale = .75f, IngredientScale = .6f;

    public required UI_HeroCard_Script heroCardClass;

    private ElemType elemType;
    /// <summary>None for any type.</summary>
    private HeroType ingredientHeroType;
    /// <summary>
    /// The demand outlives the activation, because it tests each offered hero and redraws the
    /// outline after a deselection.
    /// </summary>
    private HeroGrade ingredientHeroGrade;
    private ElementalType ingredientElementalType;

    public enum ElemType { None = 0, Evolution = 1, Ingredient = 2 }

    public GridElem? HeldElem { get; private set; }
    /// <summary>
    /// An empty slot gives -1, as does a grid element that is not in use.
    /// </summary>
    public int UserHeroKey => HeldElem?.UserHeroKey ?? -1;

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Activate_EvolutionType_Func(GridElem elemClass)
    {
        elemType = ElemType.Evolution;
        heroCardClass.Node.SetScale_Func(TargetScale);
        heroCardClass.SetData_HeroEvolution_Func();
        Hold(elemClass);
    }

    public void Activate_IngredientType_Func(HeroType heroType, HeroGrade heroGrade, ElementalType elementalType)
    {
        (elemType, ingredientHeroType, ingredientHeroGrade, ingredientElementalType) =
            (ElemType.Ingredient, heroType, heroGrade, elementalType);
        heroCardClass.Node.SetScale_Func(IngredientScale);
        heroCardClass.Activate_Ingredient_Func(heroType, heroGrade, elementalType);
    }

    /// <param name="isJustCheck">Only asks, without a toast for a hero that does not fit.</param>
    public bool TryAddIngredient_Func(GridElem elemClass, bool isJustCheck = false)
    {
        // A target slot or a filled one refuses without a toast, even when isJustCheck is false.
        if (elemType != ElemType.Ingredient || HeldElem is not null) return false;

        var hero = OwnedHero(elemClass.UserHeroKey);
        // Grade and element must match even when a certain hero is asked for. A slot for None,
        // Rare and Fire takes any Rare fire hero, but not a Rare_Plus one.
        bool fits = hero.heroGrade == ingredientHeroGrade && hero.GetElementalType == ingredientElementalType
            && (ingredientHeroType == HeroType.None || hero.heroType == ingredientHeroType);
        if (isJustCheck) return fits;

        if (fits) Hold(elemClass);
        else Toast(UI_Toast_Manager.ToastType.WrongEvolutionIngredient);
        return fits;
    }

    public void DeselectedIngredient_Func()
    {
        // A target slot keeps its hero until it is deactivated.
        if (elemType != ElemType.Ingredient) return;

        LetGo();
        heroCardClass.Activate_Ingredient_Func(ingredientHeroType, ingredientHeroGrade, ingredientElementalType);
    }

    public void Deactivate_Func()
    {
        // Clears the check mark before the slot is pooled, or the grid would go on showing the
        // hero as chosen.
        LetGo();
        elemType = ElemType.None;
        ScreenPool.Return(Pool, this);
    }

    public void CallBtn_Func() => HeldElem?.SelectedElem_Func();

    /// <summary>
    /// Expects an empty slot, since a hero already held would keep its check mark.
    /// </summary>
    private void Hold(GridElem elemClass)
    {
        HeldElem = elemClass;
        heroCardClass.Activate_Func(elemClass.UserHeroKey);
        elemClass.SetCheck_Func(true);
    }

    private void LetGo()
    {
        HeldElem?.SetCheck_Func(false);
        HeldElem = null;
    }
}
