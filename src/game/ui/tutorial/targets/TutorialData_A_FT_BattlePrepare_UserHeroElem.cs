/*
 * Names a card by hero type and grade and leaves the search to battle preparation, so no node is
 * kept here.
 */
namespace Driftward.Game;

/// <summary>A card in battle preparation's list.</summary>
public sealed class TutorialData_A_FT_BattlePrepare_UserHeroElem(DataBase_Manager.Hero.BaseHeroData baseHeroData)
    : TutorialData_A_FocusingTarget
{
    public override TargetType GetTargetType => TargetType.BattlePrepare_UserHeroElem;

    public override TargetData GetTargetData_Func() =>
        new(UI_BattlePrepare_Manager.Instance.CallTuto_GetTargetData_UserHeroElem_Func(baseHeroData.heroType, baseHeroData.heroGrade));

    /// <summary>
    /// Reached from a tap only if the focusing step has isInvokeBtnFunc set.
    /// </summary>
    public override void SelectTarget_Func() =>
        UI_BattlePrepare_Manager.Instance.CallTuto_SelectTarget_UserHeroElem_Func(baseHeroData.heroType, baseHeroData.heroGrade);
}
