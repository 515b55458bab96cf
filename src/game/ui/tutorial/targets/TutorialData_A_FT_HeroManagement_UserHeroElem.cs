/*
 * Finds the roster card by hero type and grade, once to place the frame and again to press it.
 */
namespace Driftward.Game;

/// <summary>A card in the roster.</summary>
public sealed class TutorialData_A_FT_HeroManagement_UserHeroElem(DataBase_Manager.Hero.BaseHeroData baseHeroData)
    : TutorialData_A_FocusingTarget
{
    public override TargetType GetTargetType => TargetType.HeroManagement_UserHeroElem;

    /// <summary>
    /// A null node here makes the tutorial skip the focusing step.
    /// </summary>
    public override TargetData GetTargetData_Func() =>
        new(UI_HeroManagement_Manager.Instance.CallTuto_GetTargetData_UserHeroElem_Func(baseHeroData.heroType, baseHeroData.heroGrade));

    public override void SelectTarget_Func() =>
        UI_HeroManagement_Manager.Instance.CallTuto_SelectTarget_UserHeroElem_Func(baseHeroData.heroType, baseHeroData.heroGrade);
}
