/*
 * Lists the sea and surface colours of the four world themes and turns them into a dictionary
 * keyed by world.
 */
namespace Driftward.Content;

/// <summary>The sea of each world theme.</summary>
public static class WorldLooks
{
    /// <summary>
    /// The key is read from the entry itself, and listing a world twice would throw.
    /// </summary>
    public static Dictionary<WorldType, DataTool_World_Script> Build() => new[]
    {
        Look(WorldType.Grass, sea: 0x35B6E0, surface: 0xE6FAFF),
        Look(WorldType.Desert, sea: 0x2FC4C0, surface: 0xE4FFF4),
        Look(WorldType.Snow, sea: 0x3D7FC9, surface: 0xE9F4FB),
        Look(WorldType.Volcano, sea: 0x5A3E78, surface: 0xC9A3DE),
    }.ToDictionary(look => look.worldType);

    /// <summary>
    /// The surface colour serves both the white of the sea and the island's surface.
    /// </summary>
    private static DataTool_World_Script Look(WorldType world, uint sea, uint surface) => new()
    {
        worldType = world,
        seaColor = Color.Hex(sea),
        seaWhiteColor = Color.Hex(surface),
        islandSurfaceColor = Color.Hex(surface),
        islandNum = 3,
    };
}
