/*
 * Two groups of widgets that screens fill in and refresh through SetData_Func. Each call looks up
 * sprites and colours in the ui part of DataBase_Manager, and the hero badge takes its texts from
 * the localization manager, so both must be ready first. Nothing is remembered between calls, so a
 * changed hero or language shows only after another call.
 */
namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    public sealed partial class UI
    {
        /// <summary>A hero's grade, nickname and name on a screen.</summary>
        public sealed class UI_HeroGradeInfo
        {
            public required Image gradeImg;
            public required Label gradeTmp, nickTmp, nameTmp;

            public void SetData_Func(UserData_Hero userHeroData) => SetData_Func(userHeroData.heroType, userHeroData.heroGrade);

            /// <summary>
            /// Without isPrintTxt the nickname and name are blanked, while the grade's icon and
            /// text still show.
            /// </summary>
            public void SetData_Func(HeroType heroType, HeroGrade heroGrade, bool isPrintTxt = true)
            {
                var texts = LocalizationSystem_Manager.Instance;
                gradeImg.SetNativeSize_Func(Instance.ui.GetHeroGradeIconSprite_Func(heroGrade));
                gradeTmp.Text = texts.GetLcz_Func(heroGrade);
                gradeTmp.Color = nameTmp.Color = Instance.ui.GetHeroGradeColor_Func(heroGrade);
                // Set to empty text rather than skipped, so a reused badge doesn't keep the names
                // of the hero before.
                nickTmp.Text = isPrintTxt ? texts.GetLcz_HeroNick_Func(heroType) : "";
                nameTmp.Text = isPrintTxt ? texts.GetLcz_Func(heroType) : "";
            }
        }

        /// <summary>An element's icon on its colour.</summary>
        public sealed class UI_ElementalInfo
        {
            public required Image elementalImg, elementalBgImg;

            public void SetData_Func(ElementalType elementalType)
            {
                elementalImg.SetNativeSize_Func(Instance.ui.GetElementalSprite_Func(elementalType));
                elementalBgImg.Color = Instance.ui.GetElementalColor_Func(elementalType);
            }
        }
    }
}
