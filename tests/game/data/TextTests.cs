using static Driftward.Game.GameDataKeys;

namespace Driftward.Tests;

public class TextTests
{
    [Theory]
    [InlineData("1.02:03:04", true, "1d 02h 03m 04s")]
    [InlineData("1.02:03:04", false, " 26h 03m 04s")]
    [InlineData("45.00:00:01", true, "45d 00h 00m 01s")]
    [InlineData("-00:00:05", true, "0d 00h 00m 00s")]
    public void RemainingTimeKeepsItsDaysAndStopsAtZero(string span, bool hasDays, string text) => Fresh.Run(() =>
    {
        new DataFixture().Row(Localize_Day, new { en = "d" }).Row(Localize_Hour, new { en = "h" })
            .Row(Localize_Minute, new { en = "m" }).Row(Localize_Second, new { en = "s" }).Load();
        Assert.Equal(text, LocalizationSystem_Manager.Instance.GetLcz_Func(TimeSpan.Parse(span), hasDays));
    });

    [Fact]
    public void NoneMeansThePlayersLanguage() => Fresh.Run(() =>
    {
        new DataFixture().Row(Localize_Language, new { de = "Deutsch", ko = "한국어" }).Load();
        var texts = LocalizationSystem_Manager.Instance;
        texts.SetLangType_Func(LanguageType.De);
        Assert.Equal(("Deutsch", "한국어"), (texts.GetLcz_Func(Localize_Language), texts.GetLcz_Func(Localize_Language, LanguageType.Korea)));
    });

    [Theory]
    [InlineData(1.5f, 0, "Heal <color=#FF0000>+15%</color> for 3.0s")]
    [InlineData(1.2f, .15f, "Heal <color=#FF0000>+12%(+2%)</color> for 3.0s")]
    [InlineData(EquipOptionData.AnyBonus, .15f, "Heal <color=#FF0000>+8% ~ 12%</color> for 3.0s")]
    public void AnOptionFillsItsDescriptionFromItsParts(float bonus, float skill, string text) => Fresh.Run(() =>
    {
        new DataFixture().Constant(Define_EQUIP_OPTION_RANDOMVALUE_MIN, .8f).Constant(Define_EQUIP_OPTION_RANDOMVALUE_MAX, 1.2f)
            .Load().ui.skillInfo_PassiveColor = Color.Hex(0xFF0000);
        var heal = new EquipOptionPartData_Function_Heal();
        var amount = heal.dataGroup.healValuePerData;
        (amount.result, amount.formatID, amount.isRichTxt, amount.isAddPlus) = (.1f, "{0}", true, true);
        amount.formattingType = EquipOptionPartData_ContainData.FloatData.FormattingType.Percent;
        var option = new EquipOptionData
        {
            name = "Mend",
            descLczKey = "",
            optionCategory = OptionCategory.Conditional,
            iActivate = new EquipOptionPartData_Activate_HpCondition(),
            iFunction = heal,
            iFinish = new EquipOptionPartData_Finish_Timer { floatDataGroup = { floatData = { result = 3, formatID = "{1}" } } },
        };
        Assert.Equal(text, option.GetLczDesc_Func("Heal {0} for {1}s", bonus, skill));
    });
}
