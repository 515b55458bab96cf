/*
 * Compares the campaign tables with one another and with the authored looks. Check takes the
 * worlds and the stages itself, then hands over to CheckLastBoss, CheckTowers and CheckMonsters,
 * which share no state and look their rows up again. A world whose monster type has no boss data
 * is reported by the first loop, and the later checks treat that gap as a null and not as an
 * error.
 */
namespace Driftward.Dev;

/// <summary>Worlds, stages, towers and the monsters that fill them.</summary>
public sealed class CampaignRules : ContentRules
{
    /// <summary>The longest time box, 48 hours.</summary>
    private const long MostIdleMinutes = 2880;

    public override void Check()
    {
        foreach (var world in Data.world.GetWorldDataArr_Func())
        {
            RequireTexts(world, world.nameLcz);
            RequireKeys(world, StageRow.Schema, world.stageIdList);
            Require(Data.monster.GetWorldBossData_Func(world.monsterType) is not null, world, $"{world.monsterType} is no chapter boss");
            Require(Authored.worldDataArrToolDic.ContainsKey(world.worldType), world, $"{world.worldType} has no look");
        }

        var stages = GameData.Rows(StageRow.Schema, Data.stage.GetStageData_Func);
        foreach (var stage in stages)
        {
            float[] rates = [stage.goldPerMin, stage.meatPerMin, stage.expPerMin, stage.starPerMin];
            // The product is a float, so it can pass the int range here without wrapping. The
            // highest whole rate that holds is 745,654 a minute, which makes 2,147,483,520 in
            // 2,880 minutes.
            Require(rates.All(rate => rate * MostIdleMinutes < int.MaxValue), stage, "48 hours of an idle rate do not fit 32 bits");
            Require(stage.FieldNum > 0, stage, "has no field");
        }

        // Last means the last row in the order that Rows returns, so a stage appended to the table
        // moves this demand to itself.
        Require(stages[^1].gemReward == 0, stages[^1], "the last stage can be replayed, so it must pay no diamonds");
        CheckLastBoss();
        CheckTowers();
        CheckMonsters();
    }

    private void CheckLastBoss()
    {
        var worlds = Data.world.GetWorldDataArr_Func();
        int? HealthOf(WorldData world) => Data.monster.GetWorldBossData_Func(world.monsterType)?.healthPoint;
        // A comparison with a null int is false, so a world without boss data fails here on either
        // side. Equal HP fails as well, and with a single world there is nothing to compare.
        Require(worlds[..^1].All(world => HealthOf(world) < HealthOf(worlds[^1])), worlds[^1],
            "the last boss must have more HP than any before it");
    }

    private void CheckTowers()
    {
        foreach (var element in Every.Value<ElementalType>())
        {
            for (var floorID = 0; floorID < Data.stage.GetTowerFloorNum_Func(element); floorID++)
            {
                var floor = Data.stage.GetTowerData_Func(element, floorID);
                Require(floor.GetElementalType_Func() == element, floor, $"the theme {floor.worldType} is not of the tower's element");
                // Floors count from 0, so the first one must carry floorID 0, and a row that is
                // moved must be renumbered.
                Require(floor.floorID == floorID, floor, "floorID is not the floor's position");
            }
        }
    }

    /// <summary>
    /// Tells whether strVar names a member of the enum that the skill draws on. strVar2 is lowered
    /// first, so "Projectile" and "projectile" both lead to ProjectileType, while skillType must
    /// match in case. A SpawnAttack with any other strVar2 fails, and other skill types pass
    /// unchecked.
    /// </summary>
    private static bool NamesWhatItBrings(WorldBossSkillRow skill) => (skill.skillType, skill.strVar2.ToLowerInvariant()) switch
    {
        ("Summon", _) => Enum.TryParse(skill.strVar, ignoreCase: true, out SkillData_SummonWay.SummonWay _),
        ("SpawnAttack", "effect") => Enum.TryParse(skill.strVar, ignoreCase: true, out EffectType _),
        ("SpawnAttack", "projectile") => Enum.TryParse(skill.strVar, ignoreCase: true, out ProjectileType _),
        ("SpawnAttack", _) => false,
        _ => true,
    };

    private void CheckMonsters()
    {
        var monsters = GameData.Rows(MonsterRow.Schema, key => new MonsterRow(key));
        foreach (var monster in monsters)
            Require(monster is { attackInterval: > 0, healthPoint: > 0 }, monster, "HP and attack interval must be above 0");
        foreach (var type in Every.Value<MonsterType>())
        {
            var grades = monsters.Where(row => row.monsterType.ToEnum<MonsterType>() == type)
                .Select(row => row.monsterGrade.ToEnum<MonsterGrade>());
            // Sorting makes the row order irrelevant but keeps duplicates, so two Normal rows and
            // one Boss row fail. The comparison relies on Normal sorting below Boss in the enum.
            Require(grades.Order().SequenceEqual([MonsterGrade.Normal, MonsterGrade.Boss]), FileOf(MonsterRow.Schema), type,
                "needs one Normal and one Boss row");
            // Types without world boss data have no patterns to follow up.
            if (Data.monster.GetWorldBossData_Func(type) is { } boss)
                RequireKeys(boss, WorldBossSkillRow.Schema, boss.patternBaseDataArr.Select(pattern => pattern.skillID));
        }

        foreach (var skill in GameData.Rows(WorldBossSkillRow.Schema, key => new WorldBossSkillRow(key)))
        {
            RequireKeys(skill, TargetTypeRow.Schema, skill.targetTypeID);
            Require(NamesWhatItBrings(skill), skill, $"strVar and strVar2 name nothing that a {skill.skillType} can bring");
        }

        foreach (var group in Every.Value<MonsterGroup>())
        {
            // A group with no entry gives a null length, which equals no number and is reported.
            // Only the length is compared, not which monster stands for which theme.
            Require(Authored.monsterLDDataToolDic.GetValueOrDefault(group)?.Length == Every.Value<WorldType>().Length,
                "src/content/data/Cast.cs", group, "needs one monster for each theme");
        }
    }
}
