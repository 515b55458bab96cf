/*
 * Builds the nodes for things that drop on the field or fly across it. Build sets up the manager
 * with pool entries for coins and wood, whose nodes come from Coin and Wood on the shared base
 * made by Item. Tombstone and Load are built apart from that manager, and callers outside this
 * class can use them directly.
 */
using static Driftward.Content.FieldArt;

namespace Driftward.Content;

/// <summary>What falls onto the field: coins, logs and tombstones, and the loads that fly into the storage box.</summary>
public static class FieldItems
{
    /// <summary>
    /// Coin and Wood are handed over as methods, so the pool can make nodes when it needs them.
    /// dropMin and dropMax are the two ends of a range, and each value of the first must stay below
    /// its partner.
    /// </summary>
    public static FieldItemControl_Manager Build(Node parent) => parent.AddChild("Items").Add(new FieldItemControl_Manager
    {
        poolingData_Gold = PoolCatalogue.Entry(PoolingType.FieldItem_Gold, Coin, preload: 6),
        poolingData_Wood = PoolCatalogue.Entry(PoolingType.FieldItem_Wood, Wood),
        curve = Curve.Linear((0, 0), (1, 1)),
        dropMin = new(posX: -.7f, posY: -.5f, jumpPower: .9f, duration: .45f),
        dropMax = new(posX: .7f, posY: .3f, jumpPower: 1.6f, duration: .65f),
        randDataNum = 16,
    });

    /// <summary>
    /// The stone falls .9 units in the first .15 seconds and 2.3 in the next, so it seems to speed
    /// up. On landing at .3 it is squashed to 1.25 by .75 and has its shape back at .6. The script
    /// is added before the clip because the landing event needs its method.
    /// </summary>
    public static Node Tombstone()
    {
        const float Fall = .3f;
        var node = new Node("Tombstone");
        var shadow = Shadow(node, .55f);
        var stone = Draw(node, "field/common/tombstone", DrawLayer.Main, 0);
        var player = node.Add(new ClipPlayer());
        var tombstone = node.Add(new TombStone_Script { bodySrdr = stone, shadowSrdr = shadow, anim = player });
        player.Add(new Clip("Drop", .6f)
            .Move(stone.Node, 0, Curve.Linear((0, 3.2f), (Fall / 2, 2.3f), (Fall, 0)))
            .Fade(stone.Node, Curve.Linear((0, 0), (.1f, 1)))
            .Scale(stone.Node, Curve.Smooth((Fall, 1), (.38f, 1.25f), (.6f, 1)), Curve.Smooth((Fall, 1), (.38f, .75f), (.6f, 1)))
            .Event(Fall, tombstone.CallAni_Landing_Func));
        return node;
    }

    public static Node Load()
    {
        var node = new Node("Load");
        var body = Draw(node, "field/common/coin", DrawLayer.Front, 0, y: .8f);
        node.Add(new SubmitItem_Script { bodySRend = body, curveTime = .55f, pushPower = 1.6f });
        return node;
    }

    private static Node Coin()
    {
        // The turned picture stands on both sides of the edge, so that the four frames repeat as
        // an even spin. The first one is also what the coin shows at the start.
        Sprite[] frames =
        [
            .. new[] { "coin", "coin-turned", "coin-edge", "coin-turned" }.Select(name => Sprite.Get("field/common/" + name)),
        ];
        var (node, body, shadow, reach) = Item("Coin", frames[0]);
        node.Add(new FieldGold_Script
        {
            fieldItemType = FieldItemType.Gold, bodyRend = body, shadowRend = shadow, circleCol = reach, moveSpeed = 4,
            goldSpriteArr = frames,
        });
        return node;
    }

    private static Node Wood()
    {
        var (node, body, shadow, reach) = Item("Wood", Sprite.Get("field/common/wood"));
        node.Add(new FieldItem_Script
        {
            fieldItemType = FieldItemType.Wood, bodyRend = body, shadowRend = shadow, circleCol = reach, moveSpeed = 4,
        });
        return node;
    }

    /// <summary>
    /// The shared base of coin and wood. The body sits .26 above the node's origin, where the
    /// shadow and the circle of reach have their centre.
    /// </summary>
    private static (Node Node, SpriteView Body, Visual Shadow, CircleCollider Reach) Item(string name, Sprite sprite)
    {
        var node = new Node(name);
        var body = Draw(node, sprite, DrawLayer.Main, 0, y: .26f);
        // More pixels to a unit make the picture smaller: 60 pixels cover half a world unit.
        body.PixelsPerUnit = 120;
        return (node, body, Shadow(node, .22f), node.Add(new CircleCollider { Radius = .7f }));
    }
}
