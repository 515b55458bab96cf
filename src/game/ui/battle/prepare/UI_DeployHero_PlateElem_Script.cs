/*
 * Draws one party slot. ElemClass alone says whether the slot is taken: Deploy_Func sets it and
 * shows the hero, and Disband_Func clears it and hides the hero. Neither touches the marks on the
 * list row, which UI_BattlePrepare_DeployHero_Script keeps in step.
 */
using static Driftward.Game.ScreenServices;
using Correlation = Driftward.Game.DataBase_Manager.Battle.ElementalCorrelationType;

namespace Driftward.Game;

/// <summary>One place of the party, with the hero who stands on it and how its element fares on this stage.</summary>
public sealed class UI_DeployHero_PlateElem_Script : Component
{
    public required Skeleton heroSg;
    public required ClipPlayer anim;
    public required Node superiorityStateObj, inferiorityStateObj;
    public required TutorialData_A_FocusingTarget.TargetClassData targetClassData;

    public UI_BattlePrepare_HeroListElem_Script? ElemClass { get; private set; }
    public bool isWaitDeploying => ElemClass is null;

    public void Deploy_Func(UI_BattlePrepare_HeroListElem_Script elemClass)
    {
        ElemClass = elemClass;
        var hero = elemClass.GetUserHeroData_Func();
        heroSg.SetSDA_Func(hero.heroType, hero.heroGrade);
        heroSg.Node.Shown = true;
        anim.Play_Func();
        // The hero's element goes first and the stage's second. The manager must already know the
        // stage's element, or the marks would reflect an earlier one.
        ShowCorrelation(Data.battle.GetElementalCorrelationType_Func(
            hero.GetElementalType, UI_BattlePrepare_Manager.Instance.GetStageElementalType));
    }

    public void Disband_Func()
    {
        ElemClass = null;
        heroSg.Node.Shown = false;
        anim.Rewind();
        ShowCorrelation(Correlation.None);
    }

    public bool TryGetDeployHeroType_Func(out int userHeroKey)
    {
        // Gives the hero's key, not the type. An empty plate gives -1 and returns false.
        userHeroKey = ElemClass?.UserHeroKey ?? -1;
        return !isWaitDeploying;
    }

    public void CallBtn_Selected_Func()
    {
        if (ElemClass is not null) UI_BattlePrepare_Manager.Instance.OnDisbandHero_Func(ElemClass, this);
    }

    /// <summary>
    /// At most one mark shows. A correlation other than these two hides both.
    /// </summary>
    private void ShowCorrelation(Correlation correlation) =>
        (superiorityStateObj.Shown, inferiorityStateObj.Shown) =
            (correlation == Correlation.Superiority, correlation == Correlation.Inferiority);
}
