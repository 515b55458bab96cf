/*
 * Checks the checkers of game content: table rules, the progression sources and the translations.
 * The shipped content must give no problems, and the other tests plant mistakes and look for the
 * matching report. Table mistakes go in through a DataFixture, while progression and text mistakes
 * are written to files in a temporary folder. Reports name the place first, then the row or key,
 * and the assertions rely on that layout.
 */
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
        // The problems are joined into the failure message, so a failing run lists them all.
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    [Fact]
    public void EveryBrokenReferenceAndRuleIsReportedWithItsFileAndKey()
    {
        // Each entry overrides a few columns of one row or one constant. A mistake may be reported
        // elsewhere than where it was planted: a RAPIDHUNTING_TIME of 90 contradicts a text that
        // says two hours, so the report names UIRapidHuntDesc in en.txt.
        var problems = Fresh.Run(() => ContentCheck.CheckTables(new DataFixture()
            .Row(Hero_Hero_Red, new { LczNickKey = "Nowhere" })
            .Row(Package_Pack_Front_NewHero1, new { goodsDataKey = "Nothing", heroType = "None" })
            .Row(Equip_Equip_Weapon_Tank_2, new { heroJob = "Melee" })
            .Row(Stage_Stage2_1, new { levelDesignList = new[] { "Unbuilt" } })
            .Row(Gacha_Gacha_WeaponDraw_ALL, new { totalPer = 1000 })
            .Row(Item_StoneFire, new { itemCategoryLczKey = Localize_ItemCategoryStone })
            .Row(Gacha_Gacha_HeroStone_Grass, new { poolArr = new[] { "Nana" } })
            .Row(Localize_Language, new { pt = "Español" })
            .Row(Localize_TutorialVault1, new { ko = "보물고가 통째로 가라앉아 있어!" })
            .Row(Localize_TutorialGrassTower1, new { jp = "船長、また塔です！" })
            .Row(Localize_LoadingTip8, new { tw = "高塔每通過一層都能獲得英雄石。" })
            .Row(Quest_Quest_Daily_16, new { conditionLogType = "UnlockHero" })
            .Row(Quest_Quest_Daily_39, new { unlockConditionWorld = 0 })
            .Row(QuestAchieve_QuestAchive2, new { conditionLogType = "EvolutionHero" })
            .Row(QuestAchieve_QuestAchive3, new { endConditionCount = 999 })
            .Row(WorldBossSkill_SpawnAttack_snow, new { strVar = "Golem_Snow_Elit" })
            .Row(Pass_Pass2, new { freeRewardQuantity = 0 })
            .Row(LevelDesign_LevelDesign_Equip_1, new { levelDesignList = Array.Empty<string>() })
            .Constant(Define_RAPIDHUNTING_TIME, 90)
            .Constant(Define_IDLE_MAX_TIME, 16)
            .Constant(Define_TOWERKEY_CHARGEINTERVAL, 0)
            .Constant(Define_WINADS_MULTIPLE_MIN, 5)
            .Constant(Define_WINADS_MULTIPLE_MAX, 4)));

        // These are only the beginnings of the reports, enough to pin the file, the key and the
        // kind of problem. A reworded ending does not break the test, but a renamed file or key
        // does.
        string[] expected =
        [
            "assets/data/heroes/hero.table: Hero_Red: 'Nowhere' is not in assets/text/en.txt",
            "assets/data/shop/package.table: Pack_Front_NewHero1: 'Nothing'",
            "assets/data/shop/package.table: Pack_Front_NewHero1: needs a hero",
            "assets/data/items/equip.table: Equip_Weapon_Tank_2: the job",
            "assets/data/progression: Stage2_1: there is no level design 'Unbuilt'",
            "assets/data/items/gacha.table: Gacha_WeaponDraw_ALL: totalPer",
            "assets/data/items/item.table: StoneFire: ItemCategoryStone",
            "assets/data/items/gacha.table: Gacha_HeroStone_Grass: lacks Robin",
            "assets/text/pt.txt: Language:",
            "assets/text/ko.txt: TutorialVault1: is casual",
            "assets/text/jp.txt: TutorialGrassTower1: is formal",
            "assets/text/en.txt: LoadingTip8: does not say",
            "assets/text/en.txt: UIRapidHuntDesc: says two hours",
            "assets/data/quests/quest.table: Quest_Daily_16: UnlockHero reports a total",
            "assets/data/quests/quest.table: Quest_Daily_39: EnterTower opens only in world",
            "assets/data/quests/quest-achieve.table: QuestAchive2: EvolutionHero has no total",
            "assets/data/quests/quest-achieve.table: QuestAchive3: its last goal",
            "assets/data/battle/world-boss-skill.table: SpawnAttack_snow: strVar",
            "assets/data/shop/pass.table: Pass2: freeRewardQuantity must be above 0",
            "assets/data/battle/level-design.table: LevelDesign_Equip_1: levelDesignList is empty",
            "assets/data/define.table: IDLE_MAX_TIME:",
            "assets/data/define.table: TOWERKEY_CHARGEINTERVAL:",
            "assets/data/define.table: WINADS_MULTIPLE_MIN: must not be above WINADS_MULTIPLE_MAX",
        ];
        // Order is ignored and further problems are allowed, since one planted mistake may set off
        // several reports.
        Assert.All(expected, start => Assert.Contains(problems, problem => problem.StartsWith(start, StringComparison.Ordinal)));
    }

    [Fact]
    public void EveryPromiseThatTheTablesDoNotKeepIsReported()
    {
        // 1,200 diamonds' worth for the price of 800.
        string[] shipment = ["Item,GoldBox48H,1", "Item,Diamond,1000"];
        // These rows are valid one by one but contradict each other or the offer they describe,
        // such as a pack that pictures a Myth hero or a condition of 99 that cannot be met.
        var problems = Fresh.Run(() => ContentCheck.CheckTables(new DataFixture()
            .Row(Goods_Goods_Pack_GoldBox48H1, new { price = 4.99f, rewardDataArr = shipment })
            .Row(Goods_Goods_Shop_Dia3, new { price = 4.99f, rewardDataArr = new[] { "Item,Diamond,800" } })
            .Row(Goods_Goods_Shop_GoldBox3, new { price = 100 })
            .Row(Package_Pack_Shop_Fire1, new { valuation = 4, discountRate = .5f, floatingPer = 0 })
            .Row(Goods_Goods_Pass_Hero1, new { price = 999f })
            .Row(Goods_Goods_Shop_Dia6, new { addReward = 1 })
            .Row(Goods_Goods_FrontPack_NewHero6, new { rewardDataArr = new[] { "Item,NewHeroMyth,1" } })
            .Row(Package_Pack_Front_EquipDungeonClear9, new { beginConditionDataArr = new[] { "EquipDungeonClear,99,0" } })
            .Rows(QuestRewardRow.Schema, new { rewardDataArr = new[] { "Diamond,50" } })
            .Row(TowerGrass_TowerGrass_7, new { Item2 = "Meat" })
            .Row(DungeonEquip_DungeonEquip1_3, new { fixedRewardArr = new[] { "Gold,1,1" } })
            .Row(World_World1_30, new { monsterType = "Penguin" })));

        // Both goods cost 4.99, so 1,200 / 800 gives 1.50x. A valuation of 4 means paying a
        // quarter, a discountRate of 1 - 1/4 = 0.75, where the row says 0.5.
        string[] expected =
        [
            "and is worth 1.50x", "Pack_Shop_Fire1: 4x is a discountRate of 0.75", "Pack_Shop_Fire1: can never appear",
            "battlePassValueMultiple: claims", "Goods_Shop_Dia6: addReward", "Pack_Front_NewHero6: pictures a Myth hero",
            "Pack_Front_EquipDungeonClear9: can never appear", "PassPoint: has no source",
            "TowerGrass_7: its advertisement multiplies Star", "DungeonEquip1_3: its advertisement multiplies KeyEquipBox",
            "DungeonEquip1_3: its advertisement multiplies a scroll", "World1_30: the last boss",
        ];
        // The parts may stand anywhere in a report, unlike the beginnings matched in the test
        // above.
        Assert.All(expected, part => Assert.Contains(problems, problem => problem.Contains(part, StringComparison.Ordinal)));
    }

    /// <summary>
    /// Each case replaces the text right with wrong in one table. A wrong text ending in a line
    /// break and # cuts the row short and pushes its remainder onto a line of its own. The
    /// goldPerMin case uses 9,000,000,000, which is above the 2,147,483,647 that an int can hold.
    /// </summary>
    [Theory]
    [InlineData("towers", "| StoneFire ", "| StoneFire\n#", "(4): Row 'TowerFire'")]
    [InlineData("towers", "| Star ", "| Sand ", "(6): Row 'TowerGrass'")]
    [InlineData("curves", "weaponScrollGrade ", "weaponScrollGrade | 1:3\n#", ": Row 'weaponScrollGrade'")]
    [InlineData("curves", "goldPerMin ", "goldPerMin | 1:9000000000\n#", ": Row 'goldPerMin'")]
    [InlineData("curves", "towerMonsterLv ", "towerMonsterLv | 35100000:1\n#", ": Row 'towerMonsterLv'")]
    [InlineData("worlds", "stages:int", "stagse:int", "(3): Row 'World1_0': its column 'stages'")]
    [InlineData("worlds", "World1_0 ", "World1_0 | 0\n#", "(3): Row 'World1_0'")]
    [InlineData("fields", "Tower_01 ", "Tower_01 | Towre\n#", ": Row 'Tower_01'")]
    public void AMistakeInTheProgressionIsReportedWithItsFileAndRow(string table, string right, string wrong, string problem)
    {
        // Progression reads a whole folder, so every source file is copied and the mistake is made
        // in the copy. The shipped files stay as they are.
        using var folder = new TempFolder();
        foreach (string file in Directory.GetFiles(Assets.PathOf("data/progression")))
            File.Copy(file, Path.Combine(folder.Path, Path.GetFileName(file)));
        string path = Path.Combine(folder.Path, $"{table}.table");
        // Replace does nothing when the text is not found. This catches a sample that no longer
        // matches the table, instead of leaving a puzzling failure further down.
        Assert.Contains(right, File.ReadAllText(path));
        File.WriteAllText(path, File.ReadAllText(path).Replace(right, wrong));

        var failure = Assert.Throws<SourceException>(() => new Progression(folder.Path).Tables());
        Assert.StartsWith(path, failure.Place);
        // Place and message are joined because the expected fragment spans both, as in "(3): Row
        // 'World1_0'", where the line number belongs to the place.
        Assert.Contains(problem, $"{failure.Place}: {failure.Message}");
    }

    /// <summary>
    /// Null marks a translation that must be accepted. Placeholders may change order, but {0}
    /// twice, a stray brace or a closing tag before its opening one may not. "{1} Tage" is refused
    /// because it reads wrongly for a count of 1. "Bonus!" passes, while "taken for", carried over
    /// from the English sentence, is reported.
    /// </summary>
    [Theory]
    [InlineData("Hit\t<b>{1}</b> für {0}", null)]
    [InlineData("", "Hit: the text is missing")]
    [InlineData("Hit\t<b>{0}</b> für {0}", "Hit: the placeholders")]
    [InlineData("Hit\t<b>{0}</b> für {1}}", "Hit: the placeholders")]
    [InlineData("Hit\t</b>{0}<b> für {1}", "Hit: the tags")]
    [InlineData("Hit\t<b>{0}</b> {1}\nHit\t<b>{0}</b> {1}", "Hit: the key is listed more than once")]
    [InlineData("Hit\t<b>{0}</b> {1}\nGone\tWeg", "Gone: the key is not in en.txt")]
    [InlineData("Hit\t<b>{0}</b> für {1} Tage", "Hit: '{1} Tage' does not suit every count")]
    [InlineData("Hit\t<b>{0}</b> für {1} bis 1.000", "Hit: a number with separators")]
    [InlineData("Hit\t<b>{0}</b>로 {1}", "Hit: a particle", "ko")]
    [InlineData("Hit\t<b>{0}</b> taken for {1}", "Hit: 'taken' is still in English", "ru")]
    [InlineData("Hit\tBonus! <b>{0}</b> für {1}", null)]
    [InlineData("Hit\tOuch! <b>{0}</b> taken for {1}", "Hit: 'taken for' is still in English", "fr")]
    public void ATranslationMustMatchItsEnglish(string translation, string? problem, string translated = "de")
    {
        using var folder = new TempFolder();
        // Every language first gets a valid text, so only the one under test can cause a problem.
        // The English sentence and then the translation are written after the loop because each
        // write replaces the file's content.
        foreach (string language in TextFiles.Languages)
            File.WriteAllText(TextFiles.PathOf(folder.Path, language), "Hit\t<b>{0}</b> {1}");
        File.WriteAllText(TextFiles.PathOf(folder.Path, TextFiles.English), "Hit\t<b>{0}</b> taken for {1}");
        File.WriteAllText(TextFiles.PathOf(folder.Path, translated), translation);

        var rules = new TextRules();
        rules.Check(folder.Path);
        // Single demands exactly one report, so a mistake that trips a second rule, or touches
        // another language, fails the test as well.
        if (problem is null) Assert.Empty(rules.Problems);
        else Assert.StartsWith($"assets/text/{translated}.txt: {problem}", Assert.Single(rules.Problems));
    }
}
