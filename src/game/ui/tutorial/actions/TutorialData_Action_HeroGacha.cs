/*
 * Hands the given heroes to the draw screen, reports the changed roster with a save, and only then
 * opens the presentation.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Gives heroes, and presents them as a draw.</summary>
public sealed class TutorialData_Action_HeroGacha(params DataBase_Manager.Hero.BaseHeroData[] baseHeroDataArr) : TutorialData_Action
{
    public override ActionType GetActionType => ActionType.HeroGacha;

    public void Activate_Func()
    {
        // Each hero must be queued before the screen is activated below.
        foreach (var hero in baseHeroDataArr) UI_Gacha_Manager.Instance.SetData_Func(hero.heroType, hero.heroGrade, true, false);
        User.hero.Notify_UserHeroNumChanged_Func(isSave: true);
        UI_Gacha_Manager.Instance.Activate_Hero_Func();
    }
}
