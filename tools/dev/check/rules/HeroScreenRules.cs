/*
 * Writes out the skill descriptions of each hero at each level and searches them for badly filled
 * text, then compares the equipment rows with the panel that lists their options. CheckDescription
 * does the first part with two patterns, Unfilled and OneOfMany. The last check reads the upgrade
 * screen through its Instance, so NeedsGame is true.
 */
using System.Text.RegularExpressions;
using HeroSkillType = Driftward.Game.Skill_Hero_Script.HeroSkillType;

namespace Driftward.Dev;

/// <summary>Every skill description can be filled, and the hero and equipment screens have room for what the tables hold.</summary>
public sealed partial class HeroScreenRules : ContentRules
{
    private const string Skills = "src/content/battle/skills", Screens = "src/content/ui/equipment";

    public override bool NeedsGame => true;

    public override void Check()
    {
        foreach (var type in Every.Value<HeroType>())
        {
            foreach (var kind in Every.Value<HeroSkillType>())
                for (int level = 1; level <= DataBase_Manager.Skill.MaxSkillLv; level++) CheckDescription(type, kind, level);
        }

        int lines = EquipInfoPopUp.Panel().Get<UI_EquipInfo_Script>()!.optionDescTmpArr.Length;
        foreach (var row in Every.Value<EquipmentType>().Select(Data.equipment.GetEquipData_Func))
        {
            // An Epic piece can have one option beyond its categories, so 3 categories need 4
            // lines.
            int mostOptions = row.optionCategoryArr.Length + (row.equipGrade == HeroGrade.Epic ? 1 : 0);
            Require(mostOptions <= lines, row, $"can have more options than the {lines} lines of its panel");
            // The Melee row of the same grade is the yardstick for the other jobs, and the order
            // of the categories counts.
            var meleeRow = Data.equipment.GetEquipData_Func(HeroJob.Melee, row.equipGrade);
            Require(row.optionCategoryArr.SequenceEqual(meleeRow.optionCategoryArr), row,
                "rolls other categories than the option table says of its grade");
        }

        Require(UI_EquipUpgrade_Manager.Instance.chargePs is { Loop: false }, Screens, "chargePs", "must end, or an upgrade never does");
    }

    /// <summary>
    /// Finds a leftover brace, NaN, Infinity, a negative number, or a zero that stands alone. "0%"
    /// and "0.0" match, while "10" and "0.5" do not, because the lookarounds rule out digits that
    /// belong to a longer number.
    /// </summary>
    [GeneratedRegex(@"[{}]|(?<![\d.,])(0|0\.0|-\d+)(?![\d.,]?\d)|NaN|Infinity")]
    private static partial Regex Unfilled { get; }

    /// <summary>
    /// Finds a lone 1 before a word in -s, with at most one word between: "1 enemies" and "1 nearby
    /// enemies" match, "11 enemies" and "1 second" do not.
    /// </summary>
    [GeneratedRegex(@"(?<![\d.,])1 (\w+ )?\w+s\b")]
    private static partial Regex OneOfMany { get; }

    private void CheckDescription(HeroType type, HeroSkillType kind, int level)
    {
        string key = $"{type} {kind} {level}";
        Try(Skills, key, () =>
        {
            // Levels run from 1 here, but GetDesc_Func is given them counted from 0.
            string text = UI_HeroInfo_SkillInfo_Script.GetDesc_Func(kind, Data.hero.GetHeroData_Func(type), level - 1);
            Require(!Unfilled.IsMatch(text), Skills, key, $"has a placeholder or an empty value in \"{text}\"");
            Require(!OneOfMany.IsMatch(text), Skills, key, $"counts 1 in the plural in \"{text}\"");
        });
    }
}
