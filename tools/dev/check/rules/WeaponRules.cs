/*
 * Checks the weapon rows, the level cost rows and the authored options in turn. Weapons are held
 * against their type's name and grade, and against the number of cost rows, so the costs are read
 * before the weapons are walked. Options must fill every category under unique names, and
 * CheckOption then looks at the parts of each one.
 */
namespace Driftward.Dev;

/// <summary>Weapons, their level costs and their options.</summary>
public sealed class WeaponRules : ContentRules
{
    private const string OptionsFile = "src/content/data/WeaponOptions.cs";

    public override void Check()
    {
        var options = Authored.equipOptionDataClass.eodArr;
        var weapons = GameData.Rows(EquipRow.Schema, key => new EquipData(key));
        var costs = GameData.Rows(EquipUpCostRow.Schema, key => new EquipUpCostData(key));
        foreach (var type in Every.Value<EquipmentType>())
            Require(weapons.Any(weapon => weapon.equipType == type), FileOf(EquipRow.Schema), type, "has no row");
        foreach (var weapon in weapons)
        {
            RequireTexts(weapon, weapon.nameLocalizeKey);
            Require(weapon.equipGrade == EnumChange.GetGradeType_Func(weapon.equipType), weapon, "the grade is not that of its type");
            // The underscores on both sides make the job match as a whole part of the type's name,
            // not as a piece of a longer word.
            Require($"{weapon.equipType}".Contains($"_{weapon.heroJob}_"), weapon, "the job is not that of its type");
            // The number of cost rows caps the level: with 50 rows a top level of 50 passes and 51
            // fails.
            Require(Data.equipment.GetMaxLv_Func(weapon.equipGrade) <= costs.Length, weapon,
                "its top level lies beyond the table of costs");
        }

        foreach (var cost in costs)
        {
            Require(cost is { itemValue: > 0, upgradePer: > 0 and <= 1 }, cost, "the price must be above 0, and the chance a share");
            // Append puts the scroll that the upgrade itself uses under the same limit as those
            // from dismantling. The comparison relies on HeroGrade being declared in rising order.
            Require(cost.dismantleDataArr.Select(scroll => scroll.grade).Append(cost.scrollGrade).All(grade => grade <= HeroGrade.Epic),
                cost, "there are no scrolls above Epic");
        }

        foreach (var category in Every.Value<OptionCategory>())
            Require(options.Any(option => option.optionCategory == category), OptionsFile, category, "has no option to roll");
        foreach (var option in options)
        {
            Require(options.Count(other => other.name == option.name) == 1, OptionsFile, option.name, "the name is used twice");
            Try(OptionsFile, option.name, () => CheckOption(option));
        }
    }

    private void CheckOption(EquipOptionData option)
    {
        Require(option is { iBegin: not null, iFunction: not null }, OptionsFile, option.name, "needs a begin part and a function");
        // Only a stat change must have a finish part; for any other function iFinish may be null.
        Require(option.iFunction is not EquipOptionPartData_Function_StatChange || option.iFinish is not null, OptionsFile, option.name,
            "a stat change needs a finish part");
        var text = option.GetLczDesc_Func(1, 0);
        Require(!text.Contains('{'), OptionsFile, option.name, $"leaves a placeholder open: \"{text}\"");
    }
}
