using static Driftward.Content.FieldArt;
using ObjectType = Driftward.Game.FieldObject_Script.ObjectType;

namespace Driftward.Content;

/// <summary>Builds a layout as an island or as a room. The pictures come later, from the world that the field is used in.</summary>
public static class FieldViews
{
    /// <summary>From one island's centre to the next one's.</summary>
    private const float Stride = 15;

    private const int NeighbourOrder = 0, IslandOrder = 1, RiverOrder = 2, BridgeOrder = 5;

    private static readonly Rect Ground = Rect.Around(Vector2.Zero, new Vector2(9.2f, 11.1f));

    /// <summary>The sea to the left of an island and its two bridges.</summary>
    private static readonly Vector2[] LeftShore =
    [
        new(-7, 7.7f), new(-1.1f, 7.7f), new(-1.1f, 5.6f), new(-3.2f, 5.4f), new(-4.5f, 4.3f),
        new(-4.5f, -3.9f), new(-2.9f, -5.4f), new(-1.1f, -5.6f), new(-1.1f, -7.7f), new(-7, -7.7f),
    ];

    public static Node Island(FieldLayout layout)
    {
        var node = new Node(layout.Name);
        var (sea, waves) = Sea(node);
        var (locks, doors) = Gates(node, top: 6, bottom: -5.9f);
        FieldLayout.Prop[] bridges = [new(ObjectType.BridgeA, 0, Stride / 2), new(ObjectType.BridgeA, 0, -Stride / 2)];

        node.Add(new Field_Stage_Island_View_Script
        {
            heroSpawnPosTrfArr = HeroMarks(node),
            masterCol = Area(node, "Ground", Ground),
            crossingCol = Area(node, "Crossing", Rect.Between(Ground.Min - new Vector2(0, Stride), Ground.Max)),
            mapWallArr = [.. layout.Water.Concat([LeftShore, Mirrored(LeftShore)]).Select(outline => Obstacle(node, outline))],
            fieldSizePivotPosTrfArr = EndMarks(node),
            fieldAreaPivotPosTrfArr = CornerMarks(node),
            fieldObjectClassArr = [.. layout.Props.Concat(bridges).Select(prop => Slot(node, prop))],
            doorFieldObjArr = doors,
            bridgeLockObstcArr = locks,
            fieldStageBgSrder = waves,
            seaSrder = sea,

            // The shores of the neighbours reach into the view, so stand-ins lie there before and after the real ones.
            groundArr = [Land(node, layout.Island!, IslandOrder), Neighbour(node, Stride), Neighbour(node, -Stride)],
        });
        return node;
    }

    public static Node Room(FieldLayout layout)
    {
        var node = new Node(layout.Name);
        var (locks, doors) = Gates(node, top: 5.7f, bottom: -6.6f);
        var ground = Area(node, "Ground", Ground);
        var room = Draw(node, (Sprite?)null, DrawLayer.Ground, IslandOrder);

        // A little larger than the view, so that a shake shows no edge.
        room.PixelsPerUnit = 97;
        node.Add(new Field_Stage_InfiniteTower_View_Script
        {
            heroSpawnPosTrfArr = HeroMarks(node),
            masterCol = ground,
            crossingCol = ground,
            mapWallArr = [],
            fieldSizePivotPosTrfArr = EndMarks(node),
            fieldAreaPivotPosTrfArr = CornerMarks(node),
            fieldObjectClassArr = [.. layout.Props.Select(prop => Slot(node, prop))],
            doorFieldObjArr = doors,
            bridgeLockObstcArr = locks,
            fieldStageBgSrder = room,
            torchClassArr = [Torch(node, -2.1f, 6.9f), Torch(node, 2.1f, 6.9f), Torch(node, -5.05f, .2f), Torch(node, 5.05f, .2f)],
        });
        return node;
    }

    private static Field_Stage_Island_View_Script.Ground Land(Node parent, string picture, int order) =>
        new(Draw(parent, (Sprite?)null, DrawLayer.Ground, order), world => Of(world, picture));

    /// <summary>Narrower than any real island, so that none of it shows round one that lies on top.</summary>
    private static Field_Stage_Island_View_Script.Ground Neighbour(Node view, float y)
    {
        var node = view.AddChild("Neighbour", 0, y);
        node.LocalScale = new Vector2(.9f, .99f);
        return Land(node, "island-2", NeighbourOrder);
    }

    private static Node[] HeroMarks(Node view) =>
        Marks(view, "Hero", new(-1, -2), new(1, -2), new(-1, -4.5f), new(1, -4.5f));
    private static Node[] EndMarks(Node view) => Marks(view, "End", new(0, Stride / 2), new(0, -Stride / 2));
    private static Node[] CornerMarks(Node view) => Marks(view, "Corner", new(-3.6f, -4.2f), new(3.6f, 4.4f));

    /// <summary>Each island brings its own sea. Three wave tiles make a stride, so two seas overlap without a seam.</summary>
    private static (TiledView Sea, TiledView Waves) Sea(Node view)
    {
        var size = new Vector2(15, 25);
        var node = view.AddChild("Sea", 0, size.Y / 2);
        node.Add(new SortGroup { Layer = DrawLayer.Background });
        var sea = node.Add(new TiledView { Size = size });
        var waves = node.AddChild("Waves").Add(new TiledView { Size = size, Order = 1, PixelsPerUnit = 512 / (Stride / 3) });
        Playing(node,
            new Clip("Swell", 1) { Loop = true }.Drive(_ => waves.Node.Offset = new Vector2(.3f * (float)Math.Sin(Time.Game * .9), 0)));
        return (sea, waves);
    }

    /// <summary>The exit and the entry. A door hangs under its lock, so it is seen only while the way is barred.</summary>
    private static (NavObstacle_Script[] Locks, FieldObject_Script[] Doors) Gates(Node view, float top, float bottom)
    {
        NavObstacle_Script[] locks = [Obstacle(view, Box(-1.5f, 5.6f, 1.5f, 6.4f)), Obstacle(view, Box(-1.5f, -6.4f, 1.5f, -5.6f))];
        FieldObject_Script[] doors =
        [
            Slot(locks[0].Node, new(ObjectType.Door_Top, 0, top)), Slot(locks[1].Node, new(ObjectType.Door_Bottom, 0, bottom)),
        ];
        foreach (var door in doors)
            Playing(door.Node, new Clip("Rise", .3f).Scale(door.Node, 1, Curve.Smooth((0, 0), (.18f, 1.15f), (.3f, 1))));
        return (locks, doors);
    }

    private static FieldObject_Script Slot(Node parent, FieldLayout.Prop prop)
    {
        var node = parent.AddChild(prop.Type.ToString(), prop.X, prop.Y);
        if (prop.Type == ObjectType.River) return River(node, prop);

        bool isFlat = prop.Type is ObjectType.BridgeA or ObjectType.BridgeB;
        var picture = Draw(node, (Sprite?)null, isFlat ? DrawLayer.Ground : DrawLayer.Main, isFlat ? BridgeOrder : OrderAt(prop.Y));

        // Scenery along the shore stands outside the walkable ground anyway.
        bool blocks = IsSolid(prop.Type) && Math.Abs(prop.X) < 4 && Math.Abs(prop.Y) < 4.5f;
        float half = prop.Type == ObjectType.RockB ? .6f : .4f;
        return node.Add(new FieldObject_Script
        {
            objectType = prop.Type,
            mainSrder = picture,
            navObstacleClassArr = blocks ? [Obstacle(node, Box(-half, -.1f, half, .25f))] : [],
        });
    }

    private static bool IsSolid(ObjectType type) => type switch
    {
        ObjectType.RockA or ObjectType.RockB => true,
        ObjectType.LocalObjectA or ObjectType.LocalObjectB or ObjectType.LocalObjectC or ObjectType.LocalObjectD => true,
        ObjectType.BridgeA or ObjectType.BridgeB or ObjectType.River => false,
        ObjectType.Door_Top or ObjectType.Door_Bottom or ObjectType.None => false,
    };

    /// <summary>A stream from the shore inwards. Its inner end is left open, for the bridge that lies over it.</summary>
    private static FieldObject_River_Script River(Node node, FieldLayout.Prop prop)
    {
        var fromLeftShore = Box(-3, -.7f, 1.65f, .7f);
        return node.Add(new FieldObject_River_Script
        {
            objectType = prop.Type,
            mainSrder = Draw(node, (Sprite?)null, DrawLayer.Ground, RiverOrder),
            riverSrder = Draw(node, Of(WorldType.Grass, "river-water"), DrawLayer.Ground, RiverOrder + 1),
            cliffSurfaceSrder = Draw(node, Of(WorldType.Grass, "river-bank"), DrawLayer.Ground, RiverOrder + 2),
            navObstacleClassArr = [Obstacle(node, prop.X < 0 ? fromLeftShore : Mirrored(fromLeftShore))],
        });
    }

    private static Field_Stage_InfiniteTower_View_Script.Torch Torch(Node room, float x, float y)
    {
        const float Seconds = 1.5f;
        var node = room.AddChild("Torch", x, y);
        Draw(node, "field/tower/torch", DrawLayer.Ground, BridgeOrder + 2);
        var glow = Draw(node, "field/tower/flame-glow", DrawLayer.Ground, RiverOrder, y: .3f).Tinted(Palette.Gold.WithAlpha(.5f));
        glow.Additive = true;
        var fire = node.AddChild("Fire");

        // The dungeon's plain fire, which a tower's coloured one covers.
        Draw(fire, "field/dungeon/flame", DrawLayer.Ground, BridgeOrder - 2).Tinted(Palette.Fire);
        Draw(fire, "field/dungeon/flame-core", DrawLayer.Ground, BridgeOrder - 1).Tinted(Palette.Gold);
        var flame = Draw(fire, "field/tower/flame", DrawLayer.Ground, BridgeOrder);
        var core = Draw(fire, "field/tower/flame-core", DrawLayer.Ground, BridgeOrder + 1);
        Playing(node, new Clip("Flicker", Seconds) { Loop = true }
            .Scale(fire, Swing(1, .06f, Seconds, 4), Swing(1, .12f, Seconds, 3))
            .Scale(glow.Node, Swing(1.1f, .06f, Seconds, 3))
            .Rotate(fire, Swing(0, 4, Seconds, 2)));
        return new(core, flame);
    }
}
