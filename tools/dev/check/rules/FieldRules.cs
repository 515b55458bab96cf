/*
 * Tests level designs against the layouts that they are played on, then worlds against the stage
 * map and the idle box against its gold piles. For a design, EntriesOf flattens the spawn plan,
 * MapOf builds the layout's navigation map, and the private Check looks for a path from the first
 * hero position to each spot where a monster or hero appears. Each design runs inside its own Try
 * call, under its own name.
 */
namespace Driftward.Dev;

/// <summary>Every level design can be played on its layout, and every world fits its route on the stage map.</summary>
public sealed class FieldRules : ContentRules
{
    private const string DesignFile = "src/content/field/stages/LevelDesigns.cs";

    /// <summary>The scale below which an island would be lost behind its number.</summary>
    private const float SmallestIsland = .45f;

    public override void Check()
    {
        foreach (var design in Authored.fieldLevelDesignClassArr) Try(DesignFile, design.name, () => Check(design));

        var routes = StageMap.Entries.Select(entry => entry.poolingObj!().Get<IslandPath_Script>()).OfType<IslandPath_Script>().ToList();
        foreach (var world in Data.world.GetWorldDataArr_Func())
        {
            // A world whose route is not on the map gets scale 0, which falls below SmallestIsland
            // and is reported by the same line.
            float scale = routes.Find(route => route.islandPathType == world.islandPathType)?.islandScaleByStageNum(world.StageNum) ?? 0;
            Require(scale >= SmallestIsland, world, $"the route {world.islandPathType} is too short for so many stages");
        }

        int piles = StorageBox.Build(new Node("Lobby")).viewClass.goldGroupObjArr.Length;
        // The steps in idleBoxPerArr split the filling into one more state than there are steps,
        // so 3 steps need at least 4 piles.
        Require(piles > Data.lobby.idleBoxPerArr.Length, "src/content/field/lobby/StorageBox.cs", "piles", "a fill step has no gold pile");
    }

    /// <summary>
    /// Yields the group's own entries and then, by recursion, those of the groups that follow it.
    /// The groups must form a tree; one that led back to itself would never end.
    /// </summary>
    internal static IEnumerable<MonsterLevelDesign_Script.SpawnData> EntriesOf(MonsterLevelDesign_Script group) =>
        group.spawnDataList.Concat(group.nextSpawnDataGroupArr.SelectMany(EntriesOf));

    /// <summary>The map of a layout with both gates shut and all its scenery standing.</summary>
    private static NavMap2D_Script MapOf(Field_Stage_View_Script view)
    {
        var map = FieldArt.NavMap(new Node("Field"));
        // Obstacles are added without generating the map, and the last call generates it once.
        // They must therefore go in before SetMasterCol_Func.
        foreach (var obstacle in view.Node.GetAllBelow<NavObstacle_Script>()) map.AddObstacle_Func(obstacle, isGenerateMap: false);
        map.SetMasterCol_Func(view.MasterCol, isGenerateMap: true);
        return map;
    }

    private void Check(LevelDesignData_Script design)
    {
        var entries = EntriesOf(design.monsterLDClass.Sample).ToList();
        Require(entries.Count > 0, DesignFile, design.name, "its plan brings no monster");

        string[] bosses =
        [
            .. entries.Select(entry => entry.whoClass).Where(who => who.monsterGrade == MonsterGrade.ChapBoss)
                .Select(who => $"Boss_{Data.monster.GetMonsterType_Func(who.monsterGroup, who.worldType)}"),
        ];
        // A WorldBoss design must bring exactly one chapter boss and bear its name, such as Boss_
        // followed by the monster type. Other designs must bring none, so a second boss or a
        // misnamed design fails.
        string[] due = design.stageType == StageFieldType.WorldBoss ? [design.name] : [];
        Require(bosses.SequenceEqual(due), DesignFile, design.name, $"its chapter bosses are [{string.Join(", ", bosses)}]");

        var view = design.viewClass.Sample;
        var map = MapOf(view);
        foreach (var spot in entries.Select(entry => entry.whereClass.spawnPosTrf).Concat(view.heroSpawnPosTrfArr)
            .Select(mark => mark.Position))
        {
            bool isReached = false;
            // The result arrives through a callback and is read on the next line, so this relies
            // on FindPath calling back before it returns. Without a call the spot counts as out of
            // reach.
            map.FindPath(view.GetHeroSpawnPos_Func(0), spot, path => isReached = path is not null);
            // A path alone is not enough: the spot itself must also be a valid point of the map.
            Require(isReached && map.CheckPointIsValid_Func(spot), DesignFile, design.name,
                $"the party cannot walk to {spot} on {view.Node.Name}");
        }
    }
}
