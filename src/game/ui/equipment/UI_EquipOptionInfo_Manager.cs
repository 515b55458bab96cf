using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The table of equipment options: how many each grade carries, and what each can roll.</summary>
public sealed class UI_EquipOptionInfo_Manager : Component
{
    public static UI_EquipOptionInfo_Manager Instance = null!;

    public required Node groupObj;
    public required LocalizationSystem_Manager.LczData titleLczData, descLczData;
    public required GradeOptionDesc[] gradeOptionDescArr;
    public required OptionCategoryGroup[] optionCategoryGroupArr;
    public required Label closeDescTmp;

    public IEnumerator Init_Cor()
    {
        Instance = this;
        Deactivate_Func();
        yield return UI_Title_Manager.Instance.OnLoading_Cor(1);
    }

    public void Actiavte_Func()
    {
        groupObj.Shown = true;
        UI_Global_Manager.Instance.SetSibling_Func(true, Node);
        foreach (var grade in gradeOptionDescArr) grade.Activate_Func();
        foreach (var category in optionCategoryGroupArr) category.Activate_Func();
        titleLczData.SetLcz_Func();
        descLczData.SetLcz_Func();
        closeDescTmp.SetLcz_Func(GameDataKeys.Localize_UICloseEmptySpace);
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    public void CallBtn_Close_Func() => Deactivate_Func();

    /// <summary>The line that counts the options of one grade.</summary>
    public sealed class GradeOptionDesc(HeroGrade equipGrade, Label descTmp)
    {
        public void Activate_Func()
        {
            // The jobs' pieces of one grade all roll from the same categories.
            var categories = Data.equipment.GetEquipData_Func(HeroJob.Melee, equipGrade).optionCategoryArr;
            int commonNum = categories.Count(category => category == OptionCategory.Common), conditionNum = categories.Length - commonNum;
            string grade = Lcz.Format(GameDataKeys.Localize_Grade, Texts.GetLcz_Func(equipGrade));

            descTmp.Text = $"{RichText_C.GetColor_Func(grade, Data.ui.GetHeroGradeColor_Func(equipGrade))} = "
                + Count(OptionCategory.Common, commonNum)
                + (conditionNum > 0 ? $", {Count(OptionCategory.Conditional, conditionNum)}" : "");
        }

        private static string Count(OptionCategory category, int count) => $"{Texts.GetLcz_Func(category)} X {count}";
    }

    /// <summary>The options of one category, each with the range that it can roll.</summary>
    /// <param name="addLine">Builds one more line; lines are kept for the next opening.</param>
    public sealed class OptionCategoryGroup(OptionCategory optionCategory, Label titleTmp, Func<Label> addLine)
    {
        private readonly List<Label> optionDescList = [];

        public void Activate_Func()
        {
            titleTmp.Text = Texts.GetLcz_Func(optionCategory) ?? "";
            titleTmp.Color = Data.ui.GetOptionCategoryColor_Func(optionCategory);

            var options = Data.equipment.GetEodList_Func(optionCategory);
            while (optionDescList.Count < options.Count) optionDescList.Add(addLine());
            foreach (var (line, option) in optionDescList.Zip(options))
                line.Text = option.GetLczDesc_Func(EquipOptionData.AnyBonus, skillValue: 0);
        }
    }
}
