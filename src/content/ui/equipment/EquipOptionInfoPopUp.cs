/*
 * Builds the pop-up that explains weapon options: a line for each of four grades on top, and below
 * it a scrolling list split into common and conditional options. The texts are left to
 * UI_EquipOptionInfo_Manager, which gets the labels paired with their grade or category and can
 * add option lines itself.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Content;

/// <summary>The table of weapon options.</summary>
public static class EquipOptionInfoPopUp
{
    private const float LineWidth = 840;

    /// <summary>
    /// The order here is the order of the lines from top to bottom.
    /// </summary>
    private static readonly HeroGrade[] Grades = [HeroGrade.Normal, HeroGrade.Rare, HeroGrade.Epic, HeroGrade.Legend];

    public static UI_EquipOptionInfo_Manager Build(Node parent)
    {
        var popUp = Kit.PopUp(parent, "EquipOptions", height: 1560, width: 1000);
        // The height is exactly four grade lines of 58, 4 * 58 = 232, with no gap; another grade
        // needs more room here and in the inset.
        var grades = Kit.Column(Kit.DarkInset(popUp.Body, 0, 0).TopBand(264, 108), LineWidth, 232, gap: 0);
        var list = Kit.ScrollList(Kit.Inset(popUp.Body, 0, 0).Stretched(0, 388, 0, 0), gap: 8).Content;

        var table = popUp.Root.Add(new UI_EquipOptionInfo_Manager
        {
            groupObj = popUp.Group, closeDescTmp = popUp.Hint, titleLczData = new(Localize_UIEquipOptionInfoTitle, popUp.Title),
            descLczData = new(Localize_UIEquipOptionInfoDesc, Kit.InkText(popUp.Body, 36, 0).TopBand(96)),
            gradeOptionDescArr = [.. Grades.Select(grade => GradeLine(grades, grade))],
            optionCategoryGroupArr = [Category(list, OptionCategory.Common), Category(list, OptionCategory.Conditional)],
        });
        popUp.ClosesBy(table.CallBtn_Close_Func);
        return table;
    }

    private static UI_EquipOptionInfo_Manager.GradeOptionDesc GradeLine(Node column, HeroGrade grade)
    {
        var line = Kit.Box(column, "grade", LineWidth, 58);
        Kit.Icon(line, $"icons/grades/{AssetName.Of(grade)}", 54).Left(0);
        return new(grade, Kit.Text(line, 34, LineWidth - 68).AlignedLeft().Left(68));
    }

    private static UI_EquipOptionInfo_Manager.OptionCategoryGroup Category(Node list, OptionCategory category)
    {
        var title = Kit.Text(list, 44, LineWidth, 68).AlignedLeft();
        var lines = Kit.Column(list, LineWidth, 0, gap: 10);
        // The column starts with no height and must grow with its lines, or the next category
        // would not be pushed down.
        lines.Get<ListLayout>()!.FitsContent = true;
        // The delegate adds a fresh line to this category's own column at each call, so the number
        // of options need not be known here.
        return new(category, title, () => EquipInfoPopUp.OptionLine(lines, LineWidth, textSize: 32));
    }
}
