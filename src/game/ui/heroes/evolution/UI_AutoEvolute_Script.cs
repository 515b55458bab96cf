/*
 * Lists the evolutions that the search has found and carries out the checked ones as a batch. The
 * batch removes ingredients and evolves targets without saving, records the refund as debts, and
 * then notifies, opens the result pop-up and saves once. That pop-up's callback leads to a second
 * one, which takes the debts over from owedRefund.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Lists the evolutions that the low grades allow, and carries out all that the player leaves checked.</summary>
public sealed partial class UI_AutoEvolute_Script : Component
{
    /// <summary>Seconds between the pop-up of the evolved heroes and that of the refund.</summary>
    private const float RefundDelay = .1f;

    public required Node groupObj;
    public required ScrollView scrollRect;
    public required Label titleTmp, descTmp, doneTmp;

    private readonly List<UI_AutoEvolute_ElemGroup_Script> elemGroupList = [];
    /// <summary>What the ingredients' levels had cost, until the reward pop-up takes it over.</summary>
    private readonly List<Debt> owedRefund = [];

    /// <summary>
    /// Set up in two passes: layer 0 hides the screen, and layer 1 makes the search follow changes
    /// in the number of heroes.
    /// </summary>
    public void Init_Func(int layer)
    {
        if (layer == 0) Deactivate_Func();
        else if (layer == 1) User.hero.Subscribe_UserHeroNumChanged_Func(CallDel_UserHeroNumChanged_Func);
    }

    public void Activate_Func()
    {
        // Set before the search starts, because the search reads the flag before each pause. With
        // pauses, the rows below could be built from an unfinished list.
        SetCalcImmediately_Func(true);
        SetCalc_Func(isNew: false);

        groupObj.Shown = true;
        UI_Lobby_Manager.Instance.SetSibling_Func(true, Node);
        titleTmp.SetLcz_Func(Localize_UIHeroEvolutionAuto2);
        descTmp.SetLcz_Func(Localize_UIHeroEvolutionAutoDesc);
        doneTmp.SetLcz_Func(Localize_UIOkay);
        elemGroupList.AddRange(AutoEvoluteDataList.Select(data => UI_AutoEvolute_ElemGroup_Script.Activate_Func(data, scrollRect.Content)));
        scrollRect.ShowFromTop();
    }

    public void Deactivate_Func()
    {
        elemGroupList.CloseAll(elem => elem.Deactivate_Func());
        groupObj.Shown = false;
        // Lets later searches pause between steps again.
        SetCalcImmediately_Func(false);
    }

    public void CallBtn_Close_Func() => Deactivate_Func();

    public void CallBtn_AutoEvolute_Func()
    {
        AutoEvoluteData[] chosen = [.. elemGroupList.Where(elem => elem.IsCheck).Select(elem => elem.EvoluteData)];
        DataBase_Manager.Hero.LvCostData refund = default;
        foreach (var data in chosen)
        {
            // The ingredients of all chosen evolutions add to one refund: level costs of 300 and
            // 500 gold make 800.
            foreach (int key in data.ingredientUserHeroKeyArr) LevelCosts.RemoveAndSaveRefund_Func(key, ref refund);
            User.hero.OnEvolve_Func(data.evolutionUserHeroKey, isSave: false, isLog: false);
        }

        // The debts are recorded before the save below, although the pop-up that hands them over
        // comes later. Amounts of 0 create no debt.
        owedRefund.AddRange(refund.Items().Select(item => User.ledger.Owe(item.itemType, item.quantity)));
        User.hero.SetEvolutionHero_Func(chosen.Length);
        // One notice covers the whole batch, since the removals above gave none. It also restarts
        // the search, whose old results may name heroes that are now gone.
        User.hero.Notify_UserHeroNumChanged_Func();

        var popUp = UI_RewardPopUp_Manager.Instace;
        foreach (var data in chosen) popUp.AddElem_Func(data.evolutionUserHeroKey);
        popUp.Activate_Func(UI_RewardPopUp_Manager.ActiveType.EvolutionResult, CallDel_EvoluteResult_Func);
        Saving.AtOnce();

        Deactivate_Func();
        UI_HeroEvolution_Manager.Instance.OnAutoEvoluteResult_Func();
    }

    private void CallDel_EvoluteResult_Func() => Coroutine_C.Invoke_Func(HandBackRefund, RefundDelay);

    private void HandBackRefund()
    {
        // Ingredients whose levels had cost nothing leave no debt, and then no second pop-up
        // opens.
        if (owedRefund.Count == 0) return;

        var popUp = UI_RewardPopUp_Manager.Instace;
        foreach (var debt in owedRefund) popUp.AddElem_Func(debt);
        // The pop-up has the debts now, and keeping them here would show them again after the next
        // batch.
        owedRefund.Clear();
        popUp.Activate_Func(UI_RewardPopUp_Manager.ActiveType.WealthEarn);
    }
}
