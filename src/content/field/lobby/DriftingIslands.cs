/*
 * Makes the islets beside the ship and the marks between which they move. Entries offers one pool
 * entry for each pair of world and look, and its factory calls Island; Build sets up the control
 * with two lanes at the top and an exit below. Looks is the shared list of variants, which
 * FieldLooks also counts.
 */
using static Driftward.Content.FieldArt;

namespace Driftward.Content;

/// <summary>The islets that drift past the ship: three for each kind of world.</summary>
public static class DriftingIslands
{
    public const string Looks = "abc";

    private const float LaneX = 5.8f, EdgeY = 12.7f;

    public static IEnumerable<PoolingData> Entries =>
        from theme in FieldTheme.All
        from look in Enumerable.Range(0, Looks.Length)
        select PoolCatalogue.Entry(PoolingSystem_Manager.GetPoolingType_Island_Func(theme.World, look), () => Island(theme.World, look));

    public static Lobby_IslandControl_Script Build(Node parent)
    {
        var node = parent.AddChild("Islands");
        return node.Add(new Lobby_IslandControl_Script
        {
            islandSpawnTrfArr = Marks(node, "Lane", new(-LaneX, EdgeY), new(LaneX, EdgeY)),
            islandOutTrf = node.AddChild("Out", 0, -EdgeY),
        });
    }

    /// <summary>
    /// The look is an index into Looks, from 0 to 2: 2 gives drifting-island-c, and anything beyond
    /// throws.
    /// </summary>
    public static Node Island(WorldType world, int look)
    {
        var node = new Node("DriftingIsland");
        var foam = Draw(node, Of(world, $"drifting-island-{Looks[look]}-surface"), DrawLayer.Ground, 0);
        // At 12 the land covers the ship's wake and foam, at 10 and 11, yet stays under the hull
        // at 20. Its own foam lies at 0, below them all.
        var land = Draw(node, Of(world, $"drifting-island-{Looks[look]}"), DrawLayer.Ground, 12);
        Playing(node, new Clip("Lap", 2.4f) { Loop = true }.Scale(foam.Node, Swing(1, .02f, 2.4f)));
        node.Add(new Lobby_Island_Script { worldType = world, islandID = look, spriteRendererArr = [foam, land], surfaceSrder = foam });
        return node;
    }
}
