/*
 * Checks heroes one by one and then the tables around them: draws, grades, skills and unlock
 * levels. Check calls CheckHero only for a type that is listed exactly once, since that method
 * reads the hero's data. CheckPool, CheckGrade and CheckSkills hold tables against one another, so
 * a new hero can make an existing draw fail.
 */
namespace Driftward.Dev;

/// <summary>Heroes, their grades and their skill rows.</summary>
public sealed class HeroRules : ContentRules
{
    public override void Check()
    {
        foreach (var heroType in Every.Value<HeroType>())
        {
            // Counting catches a duplicate row as well as a missing one.
            var hasRow = DataBase_Manager.Hero.AllHeroTypeArr.Count(listed => listed == heroType) == 1;
            Require(hasRow, FileOf(HeroRow.Schema), heroType, "needs exactly one row");
            if (hasRow)
                CheckHero(Data.hero.GetHeroData_Func(heroType));
        }

        // Draws whose pool data is of another kind are passed over here.
        foreach (var draw in GameData.Rows(GachaRow.Schema, key => new GachaData(key)))
            if (draw.poolData is GachaData.HeroTypePoolData pool) CheckPool(draw, pool.poolArr);

        var grades = GameData.Rows(HeroGradeRow.Schema, key => new HeroGradeData(key));
        // The comparison covers number and order, so two swapped rows fail although no grade is
        // missing.
        Require(grades.Select(row => row.heroGrade).SequenceEqual(Every.Value<HeroGrade>()), FileOf(HeroGradeRow.Schema), "heroGrade",
            "every grade needs one row, in ascending order");
        foreach (var grade in grades)
            CheckGrade(grade);
        CheckSkills();
    }

    private void CheckHero(HeroData hero)
    {
        RequireTexts(hero, hero.LczNameKey, hero.LczNickKey);
        Require(hero is { attackInterval: > 0, healthPoint: > 0, moveSpeed: > 0 }, hero, "HP, speed and attack interval must be above 0");
        Require(hero.manaRegenByHit >= 1, hero, "manaRegenByHit is the number of hits that fill the gauge");
        // MaxGradeID counts from 0, so a value of 4 asks for 5 portraits.
        Require(Authored.heroDataToolDic[hero.heroType].portraitDataArr.Length == DataBase_Manager.Hero.MaxGradeID + 1,
            "src/content/data/Cast.cs", hero.heroType, "needs a portrait for each base grade");
        // The keys are built from the hero's type, so a new hero needs both of these LogEvent
        // rows.
        RequireKeys(hero, "LogEvent", $"Game_HeroGet_{hero.heroType}", $"Game_HeroBattle_{hero.heroType}");
    }

    /// <summary>A draw offers every hero of the elements that it deals in.</summary>
    private void CheckPool(GachaData draw, HeroType[] pool)
    {
        // Elements with no hero in the pool are dropped, and Except leaves the heroes that the
        // pool lacks from the others. If it holds one of three heroes of an element, the two
        // others are reported. Each hero that gets this far is a failure, hence the constant
        // false.
        var elements = DataBase_Manager.Hero.AllHeroTypeArr.GroupBy(hero => Data.hero.GetHeroData_Func(hero).elementalType);
        foreach (var hero in elements.Where(kin => kin.Any(pool.Contains)).SelectMany(kin => kin.Except(pool)))
            Require(false, draw, $"lacks {hero}, and offers other heroes of that element");
    }

    private void CheckGrade(HeroGradeData grade)
    {
        RequireTexts(grade, grade.lczKey);
        // The number of cost rows is the limit: 100 rows allow a maxLv of up to 100.
        Require(grade.maxLv <= GameData.Keys(LvUpCostRow.Schema).Count, grade, "maxLv lies beyond the table of level costs");
        // Grades from Epic upwards are free to ask for other ingredients.
        if (grade.heroGrade < HeroGrade.Epic)
        {
            Require(grade.ingredientCount is 2 or 3 && grade.ingredientGrade == grade.heroGrade, grade,
                "automatic evolution needs 2 or 3 heroes of this very grade");
        }
    }

    private void CheckSkills()
    {
        var skills = GameData.Rows(SkillRow.Schema, key => new SkillData(key));
        foreach (var skill in skills)
            RequireTexts(skill, skill.nameKey, skill.descKey);
        // Skill types without a pooling key at level 1 are left out and need no rows.
        foreach (var type in Every.Value<SkillType>().Where(type => PoolingSystem_Manager.GetPoolingKey_Func(type, 1) is not null))
        {
            // Levels are sorted first, so rows may stand in any order, but a gap, a repeat or a
            // fifth level fails.
            Require(skills.Where(skill => skill.skillType == type).Select(skill => skill.skillLv).Order().SequenceEqual([1, 2, 3, 4]),
                FileOf(SkillRow.Schema), type, "needs one row for each of the four levels");
        }

        var levels = GameData.Rows(SkillUnlockRow.Schema, key => new SkillUnlockRow(key).unlockLv);
        // The pattern needs at least one row and a first level of 1 or less, so an empty table
        // fails. Equal neighbours pass: 1, 5, 5, 20 counts as ascending.
        Require(levels is [<= 1, ..] && levels.SequenceEqual(levels.Order()), FileOf(SkillUnlockRow.Schema), "unlockLv",
            "must start at level 1 and ascend");
    }
}
