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
}
