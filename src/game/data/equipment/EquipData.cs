/*
 * Turns one weapon row into typed fields and calculates the stats of such a weapon at a given
 * level. An instance describes the kind and not a player's copy, so the level is always an
 * argument. GetDefaultStat_Func joins the damage and HP from GetCalcStat_Func with the option
 * share from GetCalcSkillStat_Func. Both read their constants on each call, so the constants table
 * must be loaded by then.
 */
using static Driftward.Game.GameDataKeys;
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;

namespace Driftward.Game;

/// <summary>A kind of weapon.</summary>
public sealed class EquipData : EquipRow
{
    /// <summary>
    /// Hides the row's field of the same name. Code that holds the object as an EquipRow sees the
    /// row's field instead.
    /// </summary>
    public new readonly EquipmentType equipType;
    public new readonly HeroJob heroJob;
    public new readonly HeroGrade equipGrade;
    public readonly ItemGrade itemGrade;

    /// <summary>A new weapon rolls one option from each.</summary>
    public new readonly OptionCategory[] optionCategoryArr;

    /// <summary>What dismantling returns at any level.</summary>
    public readonly BaseItemData[] dismatleRewardDataArr;

    public EquipData(string key) : base(key)
    {
        // The field's name doubles as the column's name, so renaming one changes which column is
        // read.
        equipType = ReadEnum<EquipmentType>(nameof(equipType));
        heroJob = ReadEnum<HeroJob>(nameof(heroJob));
        equipGrade = ReadEnum<HeroGrade>(nameof(equipGrade));
        // Read from the same column as equipGrade, so its text has to be valid in both enums.
        itemGrade = ReadEnum<ItemGrade>(nameof(equipGrade));
        optionCategoryArr = ReadList(nameof(optionCategoryArr), ParseEnum<OptionCategory>);
        dismatleRewardDataArr =
        [
            .. Reward(nameof(dismantleRewardType1), dismantleRewardValue1),
            .. Reward(nameof(dismantleRewardType2), dismantleRewardValue2),
        ];

        // A quantity of 0 or less adds no entry, and the type column is then not even read. The
        // array thus has zero to two rewards.
        BaseItemData[] Reward(string column, int quantity) => quantity > 0 ? [new(ReadEnum<ItemType>(column), quantity)] : [];
    }

    /// <summary>Grows evenly, and leaps at every multiple of an interval.</summary>
    public static float GetCalcStat_Func(int level, float baseValue)
    {
        // Counts the intervals completed: with an interval of 10, level 9 gives 0 and level 25
        // gives 2.
        var leaps = (int)(level / Tuning.Value(Define_EQUIPLVUP_INCREASE_MULTIPLE_INVERVAL));
        // With base 100, rate 0.1, interval 10 and multiple 2, level 9 gives 180, while level 10
        // gives 190 doubled to 380.
        return StatGrowth.Linear(baseValue, level, Define_EQUIPLVUP_INCREASE_RATE)
            * MathF.Pow(Tuning.Value(Define_EQUIPLVUP_INCREASE_MULTIPLE_VALUE), leaps);
    }

    /// <summary>The share that a weapon's level adds to its options.</summary>
    public static float GetCalcSkillStat_Func(int level)
    {
        // Whole-number division, so the constant must be at least 1 after truncation.
        var steps = level / Tuning.Count(Define_EQUIP_OPTION_RATE_INTERVAL);
        // With interval 5, default 0.1 and increase 0.05, level 4 gives 0, level 5 gives 0.1 and
        // level 14 gives 0.15.
        return steps <= 0 ? 0
            : Tuning.Value(Define_EQUIP_OPTION_RATE_DEFAULT) + Tuning.Value(Define_EQUIP_OPTION_RATE_INCREASE) * (steps - 1);
    }

    /// <summary>
    /// Damage and HP lose their fractions here, after all the growth is applied; the option share
    /// keeps its own.
    /// </summary>
    public DefaultStat GetDefaultStat_Func(int level) =>
        new((int)GetCalcStat_Func(level, baseDmg), (int)GetCalcStat_Func(level, baseHp), GetCalcSkillStat_Func(level));

    public Sprite? GetItemBgSprite_Func() => DataBase_Manager.Instance.ui.GetItemElemBgSprite_Func(itemGrade);

    public Sprite? GetIconSprite_Func() => DataBase_Manager.Instance.ui.GetEquipIconSprite_Func(equipType);

    public string GetNameLcz_Func() => LocalizationSystem_Manager.Instance.GetLcz_Func(nameLocalizeKey);

    public string GetGradeLcz_Func() => LocalizationSystem_Manager.Instance.GetLcz_Func(equipGrade);

    /// <summary>A weapon's stats at a level.</summary>
    public record struct DefaultStat(int dmg, int hp, float skill);
}
