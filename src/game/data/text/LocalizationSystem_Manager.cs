/*
 * Turns heroes, stats, items, times and other game values into text. Most methods only find the
 * key for their value and pass it to the GetLcz_Func that takes a string, which settles the
 * language and asks the text table. Init_Func is called by layer: layer 0 publishes the instance,
 * and layer 1 takes the language from the player's record, which must be loaded by then. A change
 * of language affects later lookups only, so texts already on screen must be set again, for which
 * ILanguage exists.
 */
using static Driftward.Game.GameDataKeys;
using MenuType = Driftward.Game.UI_BottomMenu_Manager.MenuType;

namespace Driftward.Game;

/// <summary>Gives the text for a key or a game value. The language None stands for the player's.</summary>
public sealed partial class LocalizationSystem_Manager : Component
{
    /// <summary>
    /// Numbers and units alternate: days, hours, minutes, seconds. All but the days are padded to
    /// two digits. The days may be left empty, but the space after them stays.
    /// </summary>
    private const string formatMHMS = "{0}{1} {2:00}{3} {4:00}{5} {6:00}{7}";
    private const LanguageType Players = LanguageType.None;

    public static LocalizationSystem_Manager Instance = null!;

    private static readonly string[] LoadingLczKeyArr =
    [
        Localize_LoadingTip1, Localize_LoadingTip2, Localize_LoadingTip3, Localize_LoadingTip4, Localize_LoadingTip5,
        Localize_LoadingTip6, Localize_LoadingTip7, Localize_LoadingTip8, Localize_LoadingTip9, Localize_LoadingTip10,
    ];

    /// <summary>English until the player's record is read.</summary>
    public LanguageType languageType = LanguageType.English;

    /// <summary>Whatever must redo its texts when the language changes.</summary>
    public interface ILanguage
    {
        void SetLanguage_Func(LanguageType languageType);
    }

    /// <summary>
    /// Fetched at each use, so nothing needs setting up here, but the database's instance must
    /// exist before the first text is asked for.
    /// </summary>
    private static DataBase_Manager Data => DataBase_Manager.Instance;

    public void Init_Func(int layer)
    {
        // The instance comes first, so that others can refer to it before the player's record is
        // there. A layer other than 0 and 1 does nothing.
        if (layer == 0)
            Instance = this;
        else if (layer == 1)
            languageType = UserSystem_Manager.Instance.common.GetLanguageType_Func();
    }

    /// <summary>
    /// Only stores the choice; it tells no ILanguage about it.
    /// </summary>
    public void SetLangType_Func(LanguageType languageType) => this.languageType = languageType;

    /// <summary>
    /// None is replaced here, because the text table has no column for it. With the player's
    /// language set to Korea, None reads the Korean text, while Fr still reads the French one.
    /// </summary>
    public string GetLcz_Func(string lczID, LanguageType languageType = Players) =>
        Data.localize.GetLcz_Func(lczID, languageType == Players ? this.languageType : languageType);

    /// <summary>A language's own name for itself.</summary>
    public string GetLanguageStr_Func(LanguageType languageType) => Data.localize.GetLcz_Func(Localize_Language, languageType);

    /// <summary>
    /// Draws a new tip at each call, so asking again after a change of language may give a
    /// different tip, not a translation of the same one.
    /// </summary>
    public string GetLcz_LoadingTxt_Func(LanguageType languageType = Players) =>
        GetLcz_Func(LoadingLczKeyArr.GetRandItem_Func(), languageType);

    public string GetLcz_Func(HeroType heroType, LanguageType languageType = Players) =>
        GetLcz_Func(Data.hero.GetHeroData_Func(heroType).LczNameKey, languageType);

    public string GetLcz_HeroNick_Func(HeroType heroType, LanguageType languageType = Players) =>
        GetLcz_Func(Data.hero.GetHeroData_Func(heroType).LczNickKey, languageType);

    public string GetLcz_Func(HeroGrade heroGrade, LanguageType languageType = Players) =>
        GetLcz_Func(Data.hero.GetHeroGradeData_Func(heroGrade).lczKey, languageType);

    /// <summary>
    /// Takes no language, so the name comes in the player's.
    /// </summary>
    public string GetLcz_Func(HeroJob heroJob) => GetLcz_Func(heroJob switch
    {
        HeroJob.Melee => Localize_HeroJobWarrior,
        HeroJob.Ranged => Localize_HeroJobRanger,
        HeroJob.Tank => Localize_HeroJobTanker,
        HeroJob.Support => Localize_HeroJobSupporter,
        _ => "",
    });

    /// <summary>
    /// The keys don't follow the names of the stats: AttackInterval reads the ASPD key, for one. A
    /// new stat needs its own line here to get a name.
    /// </summary>
    public string GetLcz_Func(CharStatType charStatType, LanguageType languageType = Players) => GetLcz_Func(charStatType switch
    {
        CharStatType.MoveSpeed => Localize_Status_MoveSpeed,
        CharStatType.AttackInterval => Localize_Status_ASPD,
        CharStatType.Damage => Localize_Status_ATK,
        CharStatType.CritPer => Localize_Status_CRI,
        CharStatType.CritDmg => Localize_Status_CRIDMG,
        CharStatType.HpMax => Localize_Status_MaxHP,
        CharStatType.EnergyBonus => Localize_Status_EnergyRecovery,
        CharStatType.HealPower => Localize_Status_HealPower,
        CharStatType.HealBonus => Localize_Status_HPRecovery,
        CharStatType.DefencePoint => Localize_Status_ARMOR,
        _ => "",
    }, languageType);

    /// <summary>
    /// Each case does its own lookup, so an element without a name, such as None, gives an empty
    /// text without asking the table.
    /// </summary>
    public string GetLcz_Func(ElementalType elementalType, LanguageType languageType = Players) => elementalType switch
    {
        ElementalType.Fire => GetLcz_Func(Localize_ElementalNameFire, languageType),
        ElementalType.Ice => GetLcz_Func(Localize_ElementalNameIce, languageType),
        ElementalType.Grass => GetLcz_Func(Localize_ElementalNameGrass, languageType),
        _ => "",
    };

    public string GetLcz_Func(MenuType menuType, LanguageType languageType = Players) => GetLcz_Func(menuType switch
    {
        MenuType.Shop => Localize_UIBottomMenu1,
        MenuType.Evolution => Localize_UIBottomMenu2,
        MenuType.MainLobby => Localize_UIBottomMenu3,
        MenuType.HeroManagement => Localize_UIBottomMenu4,
        MenuType.Dungeon => Localize_UIBottomMenu5,
        _ => "",
    }, languageType);

    /// <summary>
    /// Names the tower, not the element; the overload for ElementalType gives the element's own
    /// name.
    /// </summary>
    public string GetLcz_InfiniteTowerName_Func(ElementalType elementalType, LanguageType languageType = Players) =>
        GetLcz_Func(elementalType switch
        {
            ElementalType.Ice => Localize_UIDungeonName1,
            ElementalType.Fire => Localize_UIDungeonName2,
            ElementalType.Grass => Localize_UIDungeonName3,
            _ => "",
        }, languageType);

    public string GetLcz_InfiniteTowerDesc_Func(ElementalType elementalType) => GetLcz_InfiniteTowerName_Func(elementalType);

    /// <summary>Always in the player's language.</summary>
    public string GetLcz_SkillName_Func(SkillType skillType, LanguageType languageType = Players) =>
        GetLcz_Func(Data.skill.GetSkillData_Func(skillType, 1)?.nameKey ?? "");

    /// <summary>
    /// Unlike the lookup by skill type, this one honours the language it is given.
    /// </summary>
    public string GetLcz_SkillName_Func(string skillKey, LanguageType languageType = Players) =>
        GetLcz_Func(Data.skill.GetSkillData_Func(skillKey).nameKey, languageType);

    public string GetLcz_SkillDesc_Func(string skillKey, LanguageType languageType = Players) =>
        GetLcz_Func(Data.skill.GetSkillData_Func(skillKey).descKey, languageType);

    /// <summary>
    /// Goes by way of the item's data, so an item type and its ItemData give the same name.
    /// </summary>
    public string GetLcz_Func(ItemType itemType, LanguageType languageType = Players) =>
        GetLcz_Func(Data.item.GetItemData_Func(itemType), languageType);

    public string GetLcz_Func(ItemData itemData, LanguageType languageType = Players) =>
        GetLcz_Func(itemData.NameLocalizeKey, languageType);

    /// <summary>Always in the player's language.</summary>
    public string GetLcz_Func(EquipmentType equipmentType, LanguageType languageType = Players) =>
        Data.equipment.GetEquipData_Func(equipmentType).GetNameLcz_Func();

    /// <summary>Always in the player's language.</summary>
    public string? GetLcz_Func(OptionCategory optionCategory, LanguageType languageType = Players) => optionCategory switch
    {
        OptionCategory.Common => GetLcz_Func(Localize_EquipOptionCategoryCommon),
        OptionCategory.Conditional => GetLcz_Func(Localize_EquipOptionCategoryCondition),
        _ => null,
    };

    /// <summary>A remaining time such as "1d 02h 03m 04s", or " 26h 03m 04s" without days. A span below zero reads as zero.</summary>
    public string GetLcz_Func(TimeSpan timeSpan, bool isContainDay, LanguageType languageType = Players)
    {
        // A countdown that has run out would otherwise show a minus sign on its parts.
        var span = timeSpan < TimeSpan.Zero ? TimeSpan.Zero : timeSpan;
        string Unit(string key) => GetLcz_Func(key, languageType);
        // Without days, the hours take them in: 1 day and 2 hours become 1 * 24 + 2 = 26. The
        // padding never cuts a number, so 100 hours read as 100. The days and their unit must be
        // dropped together, or one would stand alone.
        return string.Format(formatMHMS,
            isContainDay ? span.Days : "", isContainDay ? Unit(Localize_Day) : "",
            isContainDay ? span.Hours : span.Days * 24 + span.Hours, Unit(Localize_Hour),
            span.Minutes, Unit(Localize_Minute), span.Seconds, Unit(Localize_Second));
    }

    /// <summary>The remaining time that a date stands for, counted from the start of the calendar.</summary>
    public string GetLcz_Func(DateTime dateTime, bool isContainDay, LanguageType languageType = Players) =>
        GetLcz_Func(new TimeSpan(dateTime.Ticks), isContainDay, languageType);
}
