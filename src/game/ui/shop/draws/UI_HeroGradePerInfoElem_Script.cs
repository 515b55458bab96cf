/*
 * Writes a grade's icon, name and percentage into one row and shows it. UI_GachaPerInfo_Manager
 * hides the rows first and then fills as many as there are grades to list.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>One grade and its chance.</summary>
public sealed class UI_HeroGradePerInfoElem_Script : Component
{
    public required Image gradeImg;
    public required Label gradeTmp, perTmp;

    /// <param name="per">From 0 to 100.</param>
    public void Actiavte_Func(HeroGrade grade, float per)
    {
        Node.Shown = true;
        gradeImg.SetNativeSize_Func(Data.ui.GetHeroGradeIconSprite_Func(grade));
        gradeTmp.Text = Texts.GetLcz_Func(grade);
        perTmp.Text = per.ToString_Func(1) + StringBuilder_C.Percent;
    }

    public void Deactivate_Func() => Node.Shown = false;
}
