/*
 * Compares what the tables ask of the battlefields with what Authored holds. Check gathers the
 * level design names used by stages, vault rows and tower floors, and looks each up among the
 * built designs. It then asks RequireLook for the scenery of each world and floor, and hands the
 * floors to RequireWholeCast, which works the other way round: it derives the monsters that the
 * fields bring and looks for monster rows left over.
 */
namespace Driftward.Dev;

/// <summary>Every field that the tables name is built and has a look where it is played, and every monster gets its turn.</summary>
public sealed class LevelDesignRules : ContentRules
{
    public override void Check()
    {
        var designs = Authored.fieldLevelDesignClassArr.Select(design => design.name).ToHashSet();
        var floors = new[] { TowerFireRow.Schema, TowerIceRow.Schema, TowerGrassRow.Schema }
            .SelectMany(schema => GameData.Rows(schema, Data.stage.GetTowerData_Func)).ToArray();
        (DataRow Row, string Name)[] uses =
        [
            .. GameData.Rows(StageRow.Schema, key => new StageRow(key)).SelectMany(row => row.levelDesignList, (row, name) => (row, name)),
            .. GameData.Rows(LevelDesignRow.Schema, key => new LevelDesignRow(key))
                .SelectMany(row => row.levelDesignList, (row, name) => (row, name)),
            .. floors.Select(floor => (floor, floor.levelDesign)),
        ];
        // Taking each name once gives one report per missing design, made against the first row
        // that uses it.
        foreach (var (row, name) in uses.DistinctBy(use => use.Name))
            Require(designs.Contains(name), row, $"there is no level design '{name}'");

        foreach (var world in Data.world.GetWorldDataArr_Func().DistinctBy(world => (world.worldType, world.worldGrade)))
            RequireLook(world, world.worldType, StageType.Normal, world.worldGrade);
        foreach (var floor in floors.DistinctBy(floor => (floor.worldType, floor.worldGrade)))
            RequireLook(floor, floor.worldType, StageType.InfiniteTower, floor.worldGrade);
        RequireWholeCast(floors);
    }

    /// <summary>A monster that no field brings is art and rows that nobody sees.</summary>
    private void RequireWholeCast(InfiniteTowerData[] floors)
    {
        (string Design, WorldType Theme)[] fields =
        [
            .. from world in Data.world.GetWorldDataArr_Func()
               from design in world.stageIdList.SelectMany(key => new StageRow(key).levelDesignList)
               select (design, world.worldType),
            .. floors.Select(floor => (floor.levelDesign, floor.worldType)),
            // The vault takes the theme of the world that the player has reached.
            .. from design in GameData.Rows(LevelDesignRow.Schema, key => new LevelDesignRow(key)).SelectMany(row => row.levelDesignList)
               from theme in Every.Value<WorldType>()
               select (design, theme),
        ];
        // The join drops names without a built design, which Check reports by itself. An entry
        // whose worldType is None takes the theme of its field, so one such entry used in two
        // themes deals two monster types; an entry with its own worldType deals the same type
        // wherever it stands.
        var dealt = (
            from field in fields.Distinct()
            join design in Authored.fieldLevelDesignClassArr on field.Design equals design.name
            from who in FieldRules.EntriesOf(design.monsterLDClass.Sample).Select(entry => entry.whoClass)
            let theme = who.worldType == WorldType.None ? field.Theme : who.worldType
            select (Data.monster.GetMonsterType_Func(who.monsterGroup, theme), who.monsterGrade)).ToHashSet();
        foreach (var row in GameData.Rows(MonsterRow.Schema, key => new MonsterRow(key)))
        {
            var monster = (row.monsterType.ToEnum<MonsterType>(), row.monsterGrade.ToEnum<MonsterGrade>());
            Require(dealt.Contains(monster), row, "no stage, tower or vault floor brings it");
        }
    }

    private void RequireLook(DataRow row, WorldType world, StageType stageType, int grade)
    {
        // Grades count from 0, so an array of 3 looks covers grades 0 to 2. If the world or the
        // stage type has no entry, the length is null, the comparison is false and the row is
        // reported.
        var looks = Authored.fieldViewDataClass.viewLdDataDic.GetValueOrDefault(world)?.fieldViewDataDic.GetValueOrDefault(stageType);
        Require(grade < looks?.worldGradeArr.Length, row, $"{world} has no {stageType} look of grade {grade}");
    }
}
