/*
 * Drives the evolution screen from a grid of owned heroes and a row of slots. SelectedElem_Func
 * takes each choice in the grid: the first one sets the target and builds its slots, choosing the
 * target again drops everything, and other choices fill or empty the ingredient slots. The slot
 * list is the shared state, and its being empty means that there is no target. The evolve button
 * opens the preview, whose confirmation comes back through OnEvolve_Func, which hands the same
 * slots to the result.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;
using GridElem = Driftward.Game.UI_HeroEvolution_HeroListElem_Script;
using Slot = Driftward.Game.UI_HeroEvolution_IngredientElem_Script;
using ToastType = Driftward.Game.UI_Toast_Manager.ToastType;

namespace Driftward.Game;

/// <summary>Raises one hero by a grade: the player picks it and its ingredients from a grid of all owned heroes.</summary>
public sealed partial class UI_HeroEvolution_Manager : Component
{
    public static UI_HeroEvolution_Manager Instance = null!;

    public required Node groupObj, slotGroupTrf, infoGroupObj, evolveBtnObj, autoBtnObj;
    public required UI_HeroEvolution_Info_Manager infoClass;
    public required UI_HeroEvolution_Preview_Manager previewClass;
    public required UI_HeroEvolution_Result_Script resultClass;
    public required UI_AutoEvolute_Script autoEvoluteClass;
    public required ScrollView scrollRect;
    public required DataBase_Manager.UI.UI_HeroGradeInfo gradeInfo;
    public required Skeleton bodySG;
    public required ClipPlayer selectAnim;
    public required Image evolveBtnImg;
    public required Label evolveBtnTmp, autoBtnTmp;

    private readonly List<GridElem> heroListElemClassList = [];
    /// <summary>The target's own slot, then the ingredients'. Empty without a target.</summary>
    private readonly List<Slot> ingredientElemClassList = [];

    private IEnumerable<Slot> IngredientSlots => ingredientElemClassList.Skip(1);

    public void Init_Func(int layer)
    {
        // The screen and its children are set up in layer 0 alone, while the auto evolution gets
        // every layer passed on.
        if (layer == 0)
        {
            Instance = this;
            infoClass.Init_Func();
            previewClass.Init_Func();
            resultClass.Init_Func();
            Deactivate_Func(isInit: true);
        }

        autoEvoluteClass.Init_Func(layer);
    }

    /// <param name="selectedUserHeroKey">-1 selects nobody.</param>
    public void Activate_Func(int selectedUserHeroKey = -1)
    {
        // Gives back the elements of an earlier opening first, or each hero would stand in the
        // grid twice.
        ReleaseGrid();
        groupObj.Shown = true;
        foreach (var hero in User.hero.GetUserHeroDataAll_Func())
            heroListElemClassList.Add(GridElem.Activate_Func(hero.userHeroKey, scrollRect.Content));
        scrollRect.ShowFromTop();
        // A preselected hero takes the same path as a choice in the grid. A key that no element
        // has leaves the screen without a target.
        if (heroListElemClassList.Find(elem => elem.UserHeroKey == selectedUserHeroKey) is { } selected) SelectedElem_Func(selected);

        UI_AutoEvolute_Script.SetCalcImmediately_Func(true);
        UI_AutoEvolute_Script.SetCalc_Func(isNew: false);
        // Has to stay below the two calls that set up the calculation, since it reads what the
        // auto evolution has found.
        autoBtnObj.Shown = UI_AutoEvolute_Script.IsEvoluteHeroHave;
        SetLanguage_Func();
    }

    public void SetLanguage_Func()
    {
        autoBtnTmp.SetLcz_Func(Localize_UIHeroEvolutionAuto);
        evolveBtnTmp.SetLcz_Func(Localize_UIHeroEvolutionEvoluting);
        if (ingredientElemClassList is [var target, ..]) gradeInfo.SetData_Func(OwnedHero(target.UserHeroKey));
    }

    public void Deactivate_Func(bool isInit = false)
    {
        ReleaseGrid();
        // At Init_Func no child screen has been opened yet, so there is nothing to close but the
        // screen's own node.
        if (!isInit)
        {
            infoClass.Deactivate_Func();
            previewClass.Deactivate_Func();
            UI_Port_Manager.Instance.CloseElem_Func(UI_Port_Manager.PortElemType.HeroEvolution);
            autoEvoluteClass.Deactivate_Func();
        }

        groupObj.Shown = false;
    }

    public void SelectedElem_Func(GridElem selectedElemClass)
    {
        if (ingredientElemClassList is not [var target, ..]) SelectTarget(selectedElemClass);
        else if (target.HeldElem == selectedElemClass) EvolveCancel_Func();
        else ToggleIngredient(selectedElemClass);

        // Runs after all three cases, since each can change the answer. Gray is only a look and
        // does not block the press, so CallBtn_Evoluting_Func asks again.
        evolveBtnImg.Sprite =
            Data.ui.GetBtnSprite_Func(GetEvolutable_Func() ? DataBase_Manager.UI.BtnType.Green : DataBase_Manager.UI.BtnType.Gray);
    }

    /// <summary>
    /// All is true for an empty list, so the count keeps a screen without a target from passing as
    /// ready.
    /// </summary>
    public bool GetEvolutable_Func() => ingredientElemClassList.Count > 0 && ingredientElemClassList.All(slot => slot.HeldElem is not null);

    /// <summary>Drops the target and every slot.</summary>
    public void EvolveCancel_Func()
    {
        // The list has to end up empty, because SelectedElem_Func takes the next choice for a
        // target only then.
        ingredientElemClassList.CloseAll(slot => slot.Deactivate_Func());
        evolveBtnObj.Shown = infoGroupObj.Shown = false;
        foreach (var elem in heroListElemClassList) elem.SetLock_Func(false);
    }

    public void OnEvolve_Func() => resultClass.Activate_Func(ingredientElemClassList);

    public void OnAutoEvoluteResult_Func() => UI_Port_Manager.Instance.CallBtn_Elem_Evolution_Func();

    public void CallBtn_Evoluting_Func()
    {
        if (GetEvolutable_Func()) previewClass.Activate_Func(ingredientElemClassList);
        else Toast(ToastType.LackHero);
    }

    public void CallBtn_Info_Func() => infoClass.Activate_Func();

    public void CallBtn_Auto_Func() => autoEvoluteClass.Activate_Func();

    private void ReleaseGrid()
    {
        // Comes first because it unlocks the elements that are still in the grid list, which the
        // next line closes.
        EvolveCancel_Func();
        heroListElemClassList.CloseAll(elem => elem.Deactivate_Func());
    }

    private void SelectTarget(GridElem target)
    {
        var hero = OwnedHero(target.UserHeroKey);
        // Myth itself still passes. A higher grade returns before any slot exists, so the next
        // choice is again that of a target.
        if (hero.heroGrade > HeroGrade.Myth) return;

        evolveBtnObj.Shown = infoGroupObj.Shown = true;
        gradeInfo.SetData_Func(hero);
        bodySG.ShowHero(hero.heroType, hero.heroGrade);
        selectAnim.Play_Func();

        AddSlot().Activate_EvolutionType_Func(target);
        var recipe = Data.hero.GetHeroGradeData_Func(hero.heroGrade);
        // The count includes the target, hence the start at 1: an ingredientCount of 3 adds two
        // slots here and makes three in the list.
        for (int i = 1; i < recipe.ingredientCount; i++)
            AddSlot().Activate_IngredientType_Func(
                recipe.isSameHeroType ? hero.heroType : HeroType.None, recipe.ingredientGrade, hero.GetElementalType);

        // All ingredient slots get the same conditions, so the first can judge for the rest, and
        // isJustCheck keeps it unfilled. Without an ingredient slot the result is null, which is
        // not true, so every element is locked.
        var firstSlot = IngredientSlots.FirstOrDefault();
        foreach (var elem in heroListElemClassList) elem.SetLock_Func(firstSlot?.TryAddIngredient_Func(elem, isJustCheck: true) != true);
    }

    private Slot AddSlot()
    {
        ingredientElemClassList.Add(ScreenPool.Take<Slot>(Slot.Pool, slotGroupTrf));
        return ingredientElemClassList[^1];
    }

    /// <summary>
    /// The holder is looked for before an empty slot, so choosing an ingredient again takes it
    /// back. When no slot is free, the toast tells a full recipe from one that has no ingredient
    /// slots.
    /// </summary>
    private void ToggleIngredient(GridElem elem)
    {
        if (IngredientSlots.FirstOrDefault(slot => slot.HeldElem == elem) is { } holder) holder.DeselectedIngredient_Func();
        else if (IngredientSlots.FirstOrDefault(slot => slot.HeldElem is null) is { } empty) empty.TryAddIngredient_Func(elem);
        else Toast(IngredientSlots.Any() ? ToastType.FullEvolutionIngredient : ToastType.SelectDone);
    }
}
