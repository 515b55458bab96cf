/*
 * Fills the labels and the body that show a hero at a grade and level handed in by the caller, so
 * it can also show a grade that the hero has not reached yet.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

public sealed partial class UI_HeroEvolution_Manager
{
    /// <summary>A hero with its stats at one grade.</summary>
    public sealed class HeroSummaryInfo
    {
        public required DataBase_Manager.UI.UI_HeroGradeInfo gradeInfo;
        public required Skeleton bodySG;
        public required Label powerTmp, maxLvTmp, hpTmp, dmgTmp, defTmp;

        public void SetData_Func(HeroType heroType, HeroGrade heroGrade, int lv)
        {
            gradeInfo.SetData_Func(heroType, heroGrade);
            bodySG.ShowHero(heroType, heroGrade);

            var stats = DataBase_Manager.Hero.BaseStatData.Initialize(heroType, heroGrade, lv);
            (powerTmp.Text, hpTmp.Text, dmgTmp.Text, defTmp.Text) = ($"{stats.power}", $"{stats.hp}", $"{stats.atk}", $"{stats.def}");
            // Follows from the grade alone, unlike the stats above, which need the level too.
            maxLvTmp.Text = $"{MaxLvOf(heroGrade)}";
        }
    }
}
