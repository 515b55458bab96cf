/*
 * Describes the weapon options as data: what starts an option, what gates it, what it does and
 * what ends it. All lists them through two builders, Lasting for plain stat bonuses and
 * Conditional for effects that answer to an event. The small helpers below make the parts, and
 * each number they hold also carries the format and the placeholder with which it appears in the
 * option's text. A slot must therefore agree with the localized text behind the key.
 */
using static Driftward.Game.EquipOptionPartData_ContainData;
using static Driftward.Game.EquipOptionPartData_ContainData.FloatData;
using static Driftward.Game.GameDataKeys;

namespace Driftward.Content;

/// <summary>The options that weapons roll. Their names are stored in saves. A slot is the number of a placeholder in the text.</summary>
public static class WeaponOptions
{
    /// <summary>
    /// With a chance in front, the numbers run chance 0, effect 1, duration 2: Frenzy shows 12 % in
    /// {0}, 30 % in {1} and 4 seconds in {2}. LastStand has no chance, so its bonus takes slot 0,
    /// and a condition on health both opens and ends it.
    /// </summary>
    public static EquipOptionData[] All() =>
    [
        Lasting("Attack", Localize_EquipOptionAttack, CharStatType.Damage, .06f),
        Lasting("MaxHp", Localize_EquipOptionMaxHp, CharStatType.HpMax, .08f),
        Lasting("Armor", Localize_EquipOptionArmor, CharStatType.DefencePoint, .15f),
        Lasting("AttackSpeed", Localize_EquipOptionAttackSpeed, CharStatType.AttackInterval, .05f),
        Lasting("CritDamage", Localize_EquipOptionCritDamage, CharStatType.CritDmg, .15f),
        Lasting("EnergyGain", Localize_EquipOptionEnergyGain, CharStatType.EnergyBonus, .08f),
        Lasting("Healing", Localize_EquipOptionHealing, CharStatType.HealBonus, .12f),

        Conditional("LifeOnHit", Localize_EquipOptionLifeOnHit,
            new EquipOptionPartData_Begin_OnAttack(), Chance(.25f), Heal(CharStatType.Damage, .6f)),
        Conditional("EnergyOnHit", Localize_EquipOptionEnergyOnHit, new EquipOptionPartData_Begin_OnAttack(), Chance(.2f), Energy(10)),
        Conditional("Frenzy", Localize_EquipOptionFrenzy,
            new EquipOptionPartData_Begin_OnAttack(), Chance(.12f), Raise(CharStatType.AttackInterval, .3f, slot: 1), Seconds(4)),
        Conditional("SkillFury", Localize_EquipOptionSkillFury,
            new EquipOptionPartData_Begin_OnSkill(), Chance(.5f), Raise(CharStatType.Damage, .25f, slot: 1), Seconds(5)),
        Conditional("SecondWind", Localize_EquipOptionSecondWind,
            new EquipOptionPartData_Begin_OnFieldEvent(), Chance(.6f), Heal(CharStatType.HpMax, .2f)),
        Conditional("HeadStart", Localize_EquipOptionHeadStart, new EquipOptionPartData_Begin_EnterStage(), Chance(.7f), Energy(50)),
        Conditional("LastStand", Localize_EquipOptionLastStand,
            new EquipOptionPartData_Begin_ChangeHp(), new EquipOptionPartData_Activate_HpCondition(),
            Raise(CharStatType.DefencePoint, .2f, slot: 0), new EquipOptionPartData_Finish_HpCondition()),
    ];

    /// <summary>
    /// Begins on entering a stage and has the infinite finish. iActivate is left unset, as no gate
    /// is involved, and the bonus is the sole number in the text, hence slot 0.
    /// </summary>
    private static EquipOptionData Lasting(string name, string text, CharStatType stat, float share) => new()
    {
        name = name,
        descLczKey = text,
        optionCategory = OptionCategory.Common,
        iBegin = new EquipOptionPartData_Begin_EnterStage(),
        iFunction = Raise(stat, share, slot: 0),
        iFinish = new EquipOptionPartData_Finish_Infinite(),
    };

    /// <summary>
    /// The options that heal or give energy leave until out, so iFinish stays null; those that
    /// raise a stat pass a finish.
    /// </summary>
    private static EquipOptionData Conditional(string name, string text, EquipOptionPartData_Begin when,
        EquipOptionPartData_ActivateContainData gate, EquipOptionPartData_FunctionContainData effect,
        EquipOptionPartData.IEquipOptionPartData_Finish? until = null) => new()
        {
            name = name,
            descLczKey = text,
            optionCategory = OptionCategory.Conditional,
            iBegin = when,
            iActivate = gate,
            iFunction = effect,
            iFinish = until,
        };

    /// <summary>
    /// The chance is a share of 1, so .25 reads as 25 %. It is a fixed number and does not take
    /// part in the roll.
    /// </summary>
    private static EquipOptionPartData_Activate_Propability Chance(float share) =>
        new() { floatDataGroup = { floatData = Fixed(share, FormattingType.Percent, slot: 0) } };

    /// <summary>
    /// The inner braces have no new, so they write into groups that the part has already created
    /// itself; a part without them would throw here. The share refers to the given stat: .2 of an
    /// HpMax of 500 is 100, before the roll.
    /// </summary>
    private static EquipOptionPartData_Function_Heal Heal(CharStatType of, float share) =>
        new() { dataGroup = { healValuePerData = Rolled(share, FormattingType.Percent, slot: 1), charStatTypeData = { result = of } } };

    /// <summary>
    /// An absolute amount shown as a whole number, unlike the shares elsewhere.
    /// </summary>
    private static EquipOptionPartData_Function_ManaHeal Energy(float amount) =>
        new() { floatDataGroup = { floatData = Rolled(amount, FormattingType.Integer, slot: 1) } };

    /// <summary>
    /// The slot is a parameter because it depends on the company: 0 where the bonus is the first
    /// number, 1 behind a chance.
    /// </summary>
    private static EquipOptionPartData_Function_StatChange Raise(CharStatType stat, float share, int slot) => new()
    {
        dataGroup = { valuePerData = Rolled(share, FormattingType.Percent, slot, hasPlus: true), charStatTypeData = { result = stat } },
    };

    /// <summary>
    /// Slot 2 presumes that a chance and an effect fill 0 and 1.
    /// </summary>
    private static EquipOptionPartData_Finish_Timer Seconds(float duration) =>
        new() { floatDataGroup = { floatData = Fixed(duration, FormattingType.Integer, slot: 2) } };

    /// <summary>
    /// In the interpolated string the doubled braces stand for literal ones, so slot 2 gives the
    /// text {2}.
    /// </summary>
    private static FloatData Fixed(float value, FormattingType format, int slot) =>
        new() { result = value, formattingType = format, formatID = $"{{{slot}}}" };

    /// <summary>
    /// Differs from Fixed in the flag that lets the random roll change the value, and in being
    /// marked as rich text. The plus sign is asked for by Raise alone.
    /// </summary>
    private static FloatData Rolled(float value, FormattingType format, int slot, bool hasPlus = false) => new()
    {
        result = value,
        formattingType = format,
        formatID = $"{{{slot}}}",
        isEffectedRandValue = true,
        isRichTxt = true,
        isAddPlus = hasPlus,
    };
}
