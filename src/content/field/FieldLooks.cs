/*
 * Builds two tables keyed by the worlds in FieldTheme.All: one of sea colours, and one of sprites
 * by stage type and world grade. Views passes a look function to ByGrade, which runs it once per
 * grade; Island or Room then names the pictures, and Look loads them as sprites. Both tables are
 * computed properties, so each read builds them afresh.
 */
using ObjectType = Driftward.Game.FieldObject_Script.ObjectType;

namespace Driftward.Content;

/// <summary>How each kind of world dresses the lobby's sea and the layouts of its stages, towers and dungeons.</summary>
public static class FieldLooks
{
    /// <summary>Which of a theme's four pieces of scenery fill the slots A to D, for each world grade.</summary>
    private static readonly string[] SceneryByGrade = ["abcd", "bbcd", "cacd"];

    /// <summary>
    /// ToDictionary throws on a repeated key, so a world may stand only once in FieldTheme.All. The
    /// island number is the length of "abc", that is 3, and so keeps step with the looks that
    /// DriftingIslands pools.
    /// </summary>
    public static Dictionary<WorldType, DataTool_World_Script> Worlds => FieldTheme.All.ToDictionary(
        theme => theme.World,
        theme => new DataTool_World_Script
        {
            worldType = theme.World,
            seaColor = theme.Sea,
            seaWhiteColor = theme.Waves,
            islandSurfaceColor = theme.Foam,
            islandNum = DriftingIslands.Looks.Length,
        });

    public static DataTool_FieldViewData_Script Views => new()
    {
        viewLdDataDic = FieldTheme.All.ToDictionary(theme => theme.World, theme => new DataTool_FieldViewData_World_Script
        {
            fieldViewDataDic = new()
            {
                [StageType.Normal] = ByGrade(scenery => Island(theme.World, scenery)),
                [StageType.InfiniteTower] = ByGrade(
                    _ => Room("tower", $"room-{AssetName.Of(EnumChange.GetElementalType_Func(theme.World))}")),
                [StageType.EquipDungeon] = ByGrade(_ => Room("dungeon", "room")),
            },
        }),
    };

    /// <summary>
    /// The array takes its length and order from SceneryByGrade, so there are three grades. Towers
    /// and dungeons ignore the letters and look the same in all three.
    /// </summary>
    private static DataTool_FieldViewData_Stage_Script ByGrade(Func<string, DataTool_FieldViewData_WorldGrade_Script> look) =>
        new() { worldGradeArr = [.. SceneryByGrade.Select(look)] };

    /// <summary>
    /// Letters go to slots by position. For "cacd", slot A shows local-object-c, B local-object-a,
    /// C local-object-c again and D local-object-d. A string of fewer than four letters would throw
    /// here.
    /// </summary>
    private static DataTool_FieldViewData_WorldGrade_Script Island(
        WorldType world, string scenery) => Look(AssetName.Of(world), "waves", new()
        {
            [ObjectType.BridgeA] = "bridge",
            [ObjectType.BridgeB] = "bridge-b",
            [ObjectType.River] = "river",
            [ObjectType.RockA] = "rock-a",
            [ObjectType.RockB] = "rock-b",
            [ObjectType.LocalObjectA] = $"local-object-{scenery[0]}",
            [ObjectType.LocalObjectB] = $"local-object-{scenery[1]}",
            [ObjectType.LocalObjectC] = $"local-object-{scenery[2]}",
            [ObjectType.LocalObjectD] = $"local-object-{scenery[3]}",
            [ObjectType.Door_Top] = "door-top",
            [ObjectType.Door_Bottom] = "door-bottom",
        });

    /// <summary>
    /// Hall and Colonnade, the layouts without an island, use only RockA and LocalObjectC besides
    /// the doors. A new kind of object in a room layout needs its picture listed here as well.
    /// </summary>
    private static DataTool_FieldViewData_WorldGrade_Script Room(string folder, string room) => Look(folder, room, new()
    {
        [ObjectType.RockA] = "rubble",
        [ObjectType.LocalObjectC] = "pillar",
        [ObjectType.Door_Top] = "door",
        [ObjectType.Door_Bottom] = "door-bottom",
    });

    /// <summary>
    /// Background and objects come from the same folder: for the dungeon, field/dungeon/room goes
    /// with field/dungeon/rubble and field/dungeon/pillar.
    /// </summary>
    private static DataTool_FieldViewData_WorldGrade_Script Look(
        string folder, string background, Dictionary<ObjectType, string> objects) => new()
        {
            fieldBgSprite = Sprite.Get($"field/{folder}/{background}"),
            fieldObjClassDic = objects.ToDictionary(slot => slot.Key, slot => Sprite.Get($"field/{folder}/{slot.Value}")),
        };
}
