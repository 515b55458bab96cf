/*
 * Searches the user's heroes for one type, whatever its grade.
 */
namespace Driftward.Game;

/// <summary>A hero of the first entry's type is owned.</summary>
public sealed class TutorialData_Condition_HaveHero(params TutorialData_Condition_HaveHero.ConditionData[] conditionDataArr)
    : TutorialData_Condition
{
    public readonly record struct ConditionData(HeroType heroType);

    public override ConditionType GetConditionType => ConditionType.HaveHero;

    /// <summary>
    /// The list pattern needs at least one entry, so an empty array gives false before the roster
    /// is read.
    /// </summary>
    public override bool IsConditionDone_Func() =>
        conditionDataArr is [var first, ..]
            && UserSystem_Manager.Instance.hero.GetUserHeroDataAll_Func().Any(hero => hero.heroType == first.heroType);
}
