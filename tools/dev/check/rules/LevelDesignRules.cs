namespace Driftward.Dev;

/// <summary>Every field that the tables name is built, and has a look in the world where it is played.</summary>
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
        foreach (var (row, name) in uses.DistinctBy(use => use.Name))
            Require(designs.Contains(name), row, $"there is no level design '{name}'");

        foreach (var world in Data.world.GetWorldDataArr_Func().DistinctBy(world => (world.worldType, world.worldGrade)))
            RequireLook(world, world.worldType, StageType.Normal, world.worldGrade);
        foreach (var floor in floors.DistinctBy(floor => (floor.worldType, floor.worldGrade)))
            RequireLook(floor, floor.worldType, StageType.InfiniteTower, floor.worldGrade);
    }

    private void RequireLook(DataRow row, WorldType world, StageType stageType, int grade)
    {
        var looks = Authored.fieldViewDataClass.viewLdDataDic.GetValueOrDefault(world)?.fieldViewDataDic.GetValueOrDefault(stageType);
        Require(grade < looks?.worldGradeArr.Length, row, $"{world} has no {stageType} look of grade {grade}");
    }
}
