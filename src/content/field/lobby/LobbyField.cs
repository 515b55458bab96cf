/*
 * Puts the lobby together under one node: nav map, sea, ship, storage chest, drifting islands and
 * stage map, all handed to a single Field_Lobby_Manager. The ship's side of the view is centred on
 * x 0, and the stage map gets a child node of its own at MapX, so both share one sea.
 */
using static Driftward.Content.FieldArt;

namespace Driftward.Content;

/// <summary>The lobby: the ship on its sea, with the stage map lying off to the right.</summary>
public static class LobbyField
{
    /// <summary>
    /// Also sets where the sea is centred, so moving the map shifts the water with it.
    /// </summary>
    private const float MapX = 15;

    public static Field_Lobby_Manager Build(Node parent)
    {
        var node = parent.AddChild("Lobby");
        // With loops of 9 and 11 seconds, the two gulls come back into step only every 99 seconds.
        Gull(node, new Vector2(-2.9f, 6), 9);
        Gull(node, new Vector2(4.6f, -4.4f), 11);
        return node.Add(new Field_Lobby_Manager
        {
            navMap2DClass = NavMap(node),
            seaClass = Sea(node),
            shipClass = Ship.Build(node),
            storageClass = StorageBox.Build(node),
            IslandControlClass = DriftingIslands.Build(node),
            stageMapClass = StageMap.Build(node.AddChild("StageMap", MapX)),
            monsterGroupArr =
            [
                MonsterGroup.MeleeSlime, MonsterGroup.MeleeSlime, MonsterGroup.MeleeAgile, MonsterGroup.MeleePoison, MonsterGroup.MeleeStun,
                MonsterGroup.RangeMultiShot,
            ],
            cameraMoveTime = .8f,
            cameraMoveWaitTime = .9f,
            islandFocusWaitTime = 1.1f,
        });
    }

    private static Lobby_Sea_Script Sea(Node parent)
    {
        // A whole number of wave tiles, so that the scrolling has no seam.
        var size = new Vector2(8, 5) * 5.12f;
        // The sea is centred half way between ship and map. At 40.96 wide around x 7.5 it reaches
        // from about -13 to 28 and so lies under both views. If MapX grows much, the width must
        // grow too, by whole tiles.
        var node = parent.AddChild("Sea", MapX / 2, size.Y / 2);
        return node.Add(new Lobby_Sea_Script
        {
            seaSRder = node.Add(new TiledView { Size = size, Layer = DrawLayer.Background }),
            surfaceSRer = node.Add(new TiledView
            {
                Sprite = Of(WorldType.Grass, "waves"), Size = size, Layer = DrawLayer.Background, Order = 1,
            }),
        });
    }

    /// <summary>A gull that keeps the ship company.</summary>
    private static void Gull(Node parent, Vector2 pos, float seconds)
    {
        var gull = Draw(parent, "field/common/gull", DrawLayer.Front, 0, pos.X, pos.Y).Node;
        Playing(gull, new Clip("Glide", seconds) { Loop = true }
            .Nudge(gull, Swing(0, .35f, seconds), Swing(0, .3f, seconds, 2))
            .Rotate(gull, Swing(0, 7, seconds, 3))
            .Scale(gull, 1, Swing(.95f, .06f, seconds, 14)));
    }
}
