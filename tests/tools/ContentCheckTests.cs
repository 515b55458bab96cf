using Driftward.DataBuild;
using Driftward.Dev;
using static Driftward.Game.GameDataKeys;

namespace Driftward.Tests;

public class ContentCheckTests
{
    [Fact]
    public void TheContentIsClean()
    {
        var problems = ContentCheck.Run();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    [Fact]
    public void EveryBrokenReferenceAndRuleIsReportedWithItsFileAndKey()
    {
        var problems = Fresh.Run(() => ContentCheck.CheckTables(new DataFixture()
            .Row(Hero_Hero_Red, new { LczNickKey = "Nowhere" })
            .Row(Package_Pack_Front_NewHero1, new { goodsDataKey = "Nothing" })
            .Row(Stage_Stage2_1, new { levelDesignList = new[] { "Unbuilt" } })
            .Row(Gacha_Gacha_WeaponDraw_ALL, new { totalPer = 1000 })
            .Constant(Define_TOWERKEY_CHARGEINTERVAL, 0)));

        string[] expected =
        [
            "assets/data/heroes/hero.table: Hero_Red: 'Nowhere' is not in assets/text/en.txt",
            "assets/data/shop/package.table: Pack_Front_NewHero1: 'Nothing'",
            "assets/data/progression: Stage2_1: there is no level design 'Unbuilt'",
            "assets/data/items/gacha.table: Gacha_WeaponDraw_ALL: totalPer",
            "assets/data/define.table: TOWERKEY_CHARGEINTERVAL:",
        ];
        Assert.All(expected, start => Assert.Contains(problems, problem => problem.StartsWith(start, StringComparison.Ordinal)));
    }

    [Theory]
    [InlineData("Hit\t<b>{1}</b> für {0}", null)]
    [InlineData("", "Hit: the text is missing")]
    [InlineData("Hit\t<b>{0}</b> für {0}", "Hit: the placeholders")]
    [InlineData("Hit\t<b>{0}</b> für {1}}", "Hit: the placeholders")]
    [InlineData("Hit\t</b>{0}<b> für {1}", "Hit: the tags")]
    [InlineData("Hit\t<b>{0}</b> {1}\nHit\t<b>{0}</b> {1}", "Hit: the key is listed more than once")]
    [InlineData("Hit\t<b>{0}</b> {1}\nGone\tWeg", "Gone: the key is not in en.txt")]
    public void ATranslationMustMatchItsEnglish(string german, string? problem)
    {
        using var folder = new TempFolder();
        foreach (string language in TextFiles.Languages)
            File.WriteAllText(TextFiles.PathOf(folder.Path, language), language == "de" ? german : "Hit\t<b>{0}</b> for {1}");

        var rules = new TextRules();
        rules.Check(folder.Path);
        if (problem is null) Assert.Empty(rules.Problems);
        else Assert.StartsWith($"assets/text/de.txt: {problem}", Assert.Single(rules.Problems));
    }
}
