/*
 * Checks the texts the player reads: durations, language columns, names of game values and
 * descriptions of weapon options. Most tests first override rows or constants through DataFixture,
 * load them, then ask LocalizationSystem_Manager or a data object for the finished string. A call
 * without a language uses the one currently set, while a call that passes one reads that column.
 * The option tests build their parts by hand, so that each figure in the description can be traced
 * to one input.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Listing;

namespace Driftward.Tests;

public class TextTests
{
    /// <summary>
    /// Without a day part the days are folded into the hours: 1 day and 2 hours become 24 + 2 =
    /// 26h. With one, the days are not capped, so 45 stays 45. A span below zero is shown as zero
    /// in each unit.
    /// </summary>
    [Theory]
    [InlineData("1.02:03:04", true, "1d 02h 03m 04s")]
    [InlineData("1.02:03:04", false, " 26h 03m 04s")]
    [InlineData("45.00:00:01", true, "45d 00h 00m 01s")]
    [InlineData("-00:00:05", true, "0d 00h 00m 00s")]
    public void RemainingTimeKeepsItsDaysAndStopsAtZero(string span, bool hasDays, string text) => Fresh.Run(() =>
    {
        // One-letter units replace the game's own, so the expected strings do not depend on its
        // wording.
        new DataFixture().Row(Localize_Day, new { en = "d" }).Row(Localize_Hour, new { en = "h" })
            .Row(Localize_Minute, new { en = "m" }).Row(Localize_Second, new { en = "s" }).Load();
        Assert.Equal(text, LocalizationSystem_Manager.Instance.GetLcz_Func(TimeSpan.Parse(span), hasDays));
    });

    [Fact]
    public void EachLanguageReadsItsOwnColumnAndNoneMeansThePlayers() => Fresh.Run(() =>
    {
        new DataFixture().Load();
        var texts = LocalizationSystem_Manager.Instance;
        // A language other than English is set, so that the last assertion can tell the player's
        // language from a default. Asking for Korean there must work while German stays set.
        texts.SetLangType_Func(LanguageType.De);
        Assert.StartsWith("English 日本語 繁體中文 Deutsch Français Português Español Русский 한국어",
            Each<LanguageType>(texts.GetLanguageStr_Func));
        Assert.Equal(("Deutsch", "한국어"), (texts.GetLcz_Func(Localize_Language), texts.GetLcz_Func(Localize_Language, LanguageType.Korea)));
    });

    [Fact]
    public void EachGameValueIsNamedByItsOwnTextInTheLanguageAskedFor() => Fresh.Run(() =>
    {
        // The player reads the keys themselves, and French is marked.
        GameData.Load("gde_data");
        // Each English text is its own key and each French one is the key after "fr:", so an
        // answer shows both which row and which column it came from.
        var rows = GameData.Keys(LocalizeRow.Schema).Select(key => new { key, en = key, fr = $"fr:{key}" });
        // Links a chain for the package title below: the package names the goods, the goods name
        // the text "Meet {0}", and the hero type supplies what fills the gap.
        var data = new DataFixture().Table(LocalizeRow.Schema, [.. rows])
            .Row(Localize_Language, new { en = "Meet {0}" }).Row(Goods_Goods_Shop_Dia2, new { nameKey = Localize_Language })
            .Row(Package_Pack_Front_NewHero1, new { goodsDataKey = Goods_Goods_Shop_Dia2, heroType = "Kiba" }).Load();
        var texts = LocalizationSystem_Manager.Instance;
        // Strips the expected prefix from the joined answers. A name from another group or the
        // wrong language keeps its prefix and so fails the comparison.
        string Names<T>(Func<T, string?> name, string prefix) where T : struct, Enum => Each(name).Replace(prefix, "");
        const LanguageType french = LanguageType.Fr;

        Assert.Equal("Fire Ice Grass", Names<ElementalType>(element => texts.GetLcz_Func(element, french), "fr:ElementalName"));
        // The dungeon names are not numbered in the order of the elements: Fire has 2, Ice 1 and
        // Grass 3.
        Assert.Equal("2 1 3", Names<ElementalType>(element => texts.GetLcz_InfiniteTowerName_Func(element, french), "fr:UIDungeonName"));
        Assert.Equal("Warrior Ranger Tanker Supporter", Names<HeroJob>(texts.GetLcz_Func, "HeroJob"));
        Assert.Equal("Common Condition", Names<OptionCategory>(category => texts.GetLcz_Func(category), "EquipOptionCategory"));
        Assert.Equal("Normal NormalPlus Rare RarePlus Epic EpicPlus Legend LegendPlus Myth MythPlus",
            Names<HeroGrade>(grade => texts.GetLcz_Func(grade, french), "fr:HeroGrade"));
        Assert.Equal("MoveSpeed ASPD ATK CRI CRIDMG MaxHP EnergyRecovery HealPower HPRecovery ARMOR",
            Names<CharStatType>(stat => texts.GetLcz_Func(stat, french), "fr:Status_"));
        // The first menu type is left out, and the numbers show that the keys follow another order
        // than the enum.
        Assert.Equal("3 4 1 2 5",
            Each(Every.Value<UI_BottomMenu_Manager.MenuType>()[1..], tab => texts.GetLcz_Func(tab, french)).Replace("fr:UIBottomMenu", ""));

        var weapon = data.equipment.GetEquipData_Func(EquipmentType.Weapon_Tank_3);
        // Expected and actual are paired by position, so add to both lists together. Entries
        // without "fr:" come from calls that pass no language. World ID 1 gives WorldName2, since
        // IDs count from 0, and weapon number 3 is of grade Epic.
        Assert.Equal(
            ["fr:HeroNameKiba", "fr:HeroNameKiba", "fr:HeroNickKiba", "fr:ItemMeat", "fr:WorldName2", "SkillNameSmash", "fr:SkillNameSmash",
                "fr:SkillDescSmash2", "WeaponNameTank3", "HeroGradeEpic", " 01fr:Hour 02fr:Minute 03fr:Second"],
            [
                texts.GetLcz_Func(HeroType.Kiba, french), data.hero.GetHeroData_Func(HeroType.Kiba).GetHeroName_Func(french),
                texts.GetLcz_HeroNick_Func(HeroType.Kiba, french), texts.GetLcz_Func(ItemType.Meat, french),
                data.world.GetWorldData_Func(1).GetWorldName_Func(french), texts.GetLcz_SkillName_Func(SkillType.Smash),
                texts.GetLcz_SkillName_Func(Skill_Skill_Red_2_Smash, french), texts.GetLcz_SkillDesc_Func(Skill_Skill_Red_2_Smash, french),
                weapon.GetNameLcz_Func(), weapon.GetGradeLcz_Func(), texts.GetLcz_Func(new TimeSpan(1, 2, 3), isContainDay: false, french),
            ]);
        Assert.Equal("Meet HeroNameKiba", data.package.GetPackageData_Func(Package_Pack_Front_NewHero1).GetTitleLczStr_Func());

        static T Part<T>() where T : Component, new() => new Node("Badge").Add(new T());
        var badge = new DataBase_Manager.UI.UI_HeroGradeInfo
        {
            gradeImg = Part<Image>(), gradeTmp = Part<Label>(), nickTmp = Part<Label>(), nameTmp = Part<Label>(),
        };
        badge.SetData_Func(HeroType.Kiba, HeroGrade.Rare);
        Assert.Equal("HeroGradeRare HeroNickKiba HeroNameKiba", Each([badge.gradeTmp, badge.nickTmp, badge.nameTmp], label => label.Text));
        // The argument is put into the text as it stands: "Kiba" is not looked up as a hero name,
        // unlike in the package title above.
        new LocalizationSystem_Manager.LczData(Localize_Language, badge.nameTmp).SetLcz_Func("Kiba");
        Assert.Equal("Meet Kiba", badge.nameTmp.Text);
    });

    /// <summary>
    /// The base heal is .1. A roll of 1.5 gives 15%, and a skill share is taken from the rolled
    /// amount: .1 x 2 = 20%, of which .5 is the extra 10%. In the second row .12 x .15 = 1.8% is
    /// shown as 2%. AnyBonus shows the range from .1 x .8 to .1 x 1.2 and leaves the skill share
    /// out.
    /// </summary>
    [Theory]
    [InlineData(1.5f, 0, "Heal <color=#FF0000>+15%</color> for 3.0s, 2 times")]
    [InlineData(1.2f, .15f, "Heal <color=#FF0000>+12%(+2%)</color> for 3.0s, 2 times")]
    [InlineData(2, .5f, "Heal <color=#FF0000>+20%(+10%)</color> for 3.0s, 2 times")]
    [InlineData(EquipOptionData.AnyBonus, .15f, "Heal <color=#FF0000>+8% ~ 12%</color> for 3.0s, 2 times")]
    public void AnOptionFillsItsDescriptionFromItsParts(float bonus, float skill, string text) => Fresh.Run(() =>
    {
        new DataFixture().Constant(Define_EQUIP_OPTION_RANDOMVALUE_MIN, .8f).Constant(Define_EQUIP_OPTION_RANDOMVALUE_MAX, 1.2f)
            .Load().ui.skillInfo_PassiveColor = Color.Hex(0xFF0000);
        var heal = new EquipOptionPartData_Function_Heal();
        var amount = heal.dataGroup.healValuePerData;
        (amount.result, amount.formatID, amount.isRichTxt, amount.isAddPlus) = (.1f, "{0}", true, true);
        amount.formattingType = EquipOptionPartData_ContainData.FloatData.FormattingType.Percent;
        // The integer format cuts the fraction off and does not round, so 2.9 reads as 2.
        var count = new EquipOptionPartData_Activate_Propability { floatDataGroup = { floatData = { result = 2.9f, formatID = "{2}" } } };
        count.floatDataGroup.floatData.formattingType = EquipOptionPartData_ContainData.FloatData.FormattingType.Integer;
        // Each part fills the placeholder named by its own formatID, whatever its role: the heal
        // {0}, the timer {1} and the activation {2}.
        var option = new EquipOptionData
        {
            name = "Mend",
            descLczKey = "",
            optionCategory = OptionCategory.Conditional,
            iActivate = count,
            iFunction = heal,
            iFinish = new EquipOptionPartData_Finish_Timer { floatDataGroup = { floatData = { result = 3, formatID = "{1}" } } },
        };
        Assert.Equal(text, option.GetLczDesc_Func("Heal {0} for {1}s, {2} times", bonus, skill));

        // This condition supplies nothing for {2}, so the placeholder stays in the text;
        // string.Format would throw on such a missing argument.
        option.iActivate = new EquipOptionPartData_Activate_HpCondition();
        Assert.Equal("3.0s, {2} times", option.GetLczDesc_Func("{1}s, {2} times", bonus, skill));
    });

    [Fact]
    public void AWeaponsRollScalesWhatAnOptionDoesButNotItsChanceOrItsTime()
    {
        // The parts are fresh and unconfigured, so this pins the flag each type sets by default:
        // true for the two effects, false for the chance and the timer.
        EquipOptionPartData_ContainData.FloatData[] values =
        [
            new EquipOptionPartData_Function_ManaHeal().floatDataGroup.floatData,
            new EquipOptionPartData_Function_StatChange().dataGroup.valuePerData,
            new EquipOptionPartData_Activate_Propability().floatDataGroup.floatData,
            new EquipOptionPartData_Finish_Timer().floatDataGroup.floatData,
        ];
        Assert.Equal([true, true, false, false], values.Select(value => value.isEffectedRandValue));
    }
}
