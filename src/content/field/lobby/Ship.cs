/*
 * Builds the ship from layered pictures, the marks and areas the game needs on deck, and the
 * particles around the hull. Build draws the parts from wake to flag, lets Wash add the foam, and
 * then fills Lobby_Ship_Script, for which Side makes the boarders' marks and Boost the speed
 * lines. One looping clip moves wake, sail and flag together.
 */
using static Driftward.Content.FieldArt;

namespace Driftward.Content;

/// <summary>The party's ship, with its wake.</summary>
public static class Ship
{
    private const float Seconds = 6;
    /// <summary>
    /// Leaves room between the two: the foam takes 11 and the land of the drifting islands 12.
    /// Hull, sail, mast and flag use 20 to 23.
    /// </summary>
    private const int WakeOrder = 10, HullOrder = 20;

    /// <summary>
    /// Serves both as the deck's area and as the source of the two End marks, at y 2.45 and -3.45,
    /// so the two cannot drift apart.
    /// </summary>
    private static readonly Rect Deck = Rect.Between(new(-2.75f, -3.45f), new(2.75f, 2.45f));
    private static readonly float[] BoardingRows = [1.3f, -.4f, -2.1f];

    public static Lobby_Ship_Script Build(Node parent)
    {
        var node = parent.AddChild("Ship");
        var wake = Draw(node, "lobby/ship-wake", DrawLayer.Ground, WakeOrder).Node;
        Draw(node, "lobby/ship-hull", DrawLayer.Ground, HullOrder);
        var sail = Draw(node, "lobby/ship-sail", DrawLayer.Ground, HullOrder + 1, y: 5.08f).Node;
        Draw(node, "lobby/ship-mast", DrawLayer.Ground, HullOrder + 2);
        var flag = Draw(node, "lobby/ship-flag", DrawLayer.Ground, HullOrder + 3, .05f, 5.45f).Node;
        // Unlike the rest of the ship, the rails lie in the main layer and are ordered by their y,
        // so they sort among the figures on deck instead of beneath them.
        Draw(node, "lobby/ship-rails", DrawLayer.Main, OrderAt(-3.6f));
        Wash(node);

        return node.Add(new Lobby_Ship_Script
        {
            heroSpawnPosTrfArr = Marks(node, "Hero", new(-.8f, -.3f), new(.8f, -.3f), new(-1.2f, -1.9f), new(1.2f, -1.9f)),
            masterCol = Area(node, "Deck", Deck),
            mapWallArr = [],
            fieldSizePivotPosTrfArr = Marks(node, "End", new(0, Deck.Max.Y), new(0, Deck.Min.Y)),
            fieldAreaPivotPosTrfArr = Marks(node, "Corner", new(-2.1f, -2.6f), new(2.1f, 1.7f)),
            monsterSpawnDataArr = [Side(node, -1.9f), Side(node, 1.9f)],
            speedUpPsObj = Boost(node),
            anim = Playing(node, new Clip("Sail", Seconds) { Loop = true }
                .Scale(wake, Swing(1, .018f, Seconds, 4), Swing(1, .004f, Seconds, 3))
                .Scale(sail, Swing(1, .008f, Seconds, 2), Swing(1, .05f, Seconds, 2))
                .Scale(flag, Swing(.95f, .06f, Seconds, 9), 1)
                .Rotate(flag, Swing(0, 5, Seconds, 6))),
        });
    }

    /// <summary>
    /// Three marks in a column: for x -1.9 they stand at y 1.3, -.4 and -2.1.
    /// </summary>
    private static Field_View_Script.MonsterSpawnData Side(Node ship, float x) =>
        new(Marks(ship, "Boarder", BoardingRows.Select(y => new Vector2(x, y))));

    /// <summary>Foam that the bow sheds to both sides, and ripples that spread astern.</summary>
    private static void Wash(Node ship)
    {
        foreach (int side in new[] { -1, 1 })
        {
            // Directions are in degrees, with 270 pointing straight astern. The side tilts them
            // outwards: 265 on the left and 275 on the right, while the bow foam leaves more
            // steeply, at 246 and 294.
            float outward = 270 + side * 5;
            Stream(ship.AddChild("BowFoam", side * 2.5f, 5), "lobby/foam-c", 270 + side * 24, rate: 2.2f, (.35f, .6f));
            Stream(ship.AddChild("SideFoam", side * 4.15f, 1.5f), "lobby/foam-a", outward, rate: 1.2f, (.5f, .8f)).Area =
                new Vector2(.1f, 2);
            Stream(ship.AddChild("Streaks", side * 4.5f, -1), "lobby/wake-streak", outward, rate: 1.1f, (.1f, .16f)).Area =
                new Vector2(.3f, 3);
        }
        Stream(ship.AddChild("SternFoam", 0, -6), "lobby/foam-b", 270, rate: 3, (.7f, 1.2f)).Area = new Vector2(2.9f, .1f);
        Stream(ship.AddChild("Ripples", 0, -5.8f), "lobby/wake-ripple", 270, rate: 1.2f, (5, 5.5f)).SizeOverLife =
            Curve.Linear((0, 1), (1, 1.5f));
    }

    /// <summary>
    /// Returns the emitter so that the caller can still set its area or growth. At these speeds and
    /// lifetimes a particle travels between about 2.7 and 4.8 units, and its opacity begins and
    /// ends at 0, so it neither pops up nor vanishes abruptly.
    /// </summary>
    private static ParticleEmitter Stream(
        Node node, string sprite, float direction, float rate, (float, float) size) => node.Add(new ParticleEmitter
        {
            Sprite = Sprite.Get(sprite), Layer = DrawLayer.Ground, Order = WakeOrder + 1, Loop = true, Duration = 1, Rate = rate,
            Direction = (direction, direction), Speed = (1.9f, 2.4f), Life = (1.4f, 2), Size = size,
            OpacityOverLife = Curve.Linear((0, 0), (.2f, .9f), (.6f, .7f), (1, 0)),
        });

    /// <summary>Lines of speed that race down the whole view.</summary>
    private static Node Boost(Node ship)
    {
        var node = ship.AddChild("Boost", 0, 6);
        // In its short life a line covers between 9.6 and 20.4 units. The emitter loops and
        // nothing here ends it; the node is returned so that the ship script can hold it.
        node.Add(new ParticleEmitter
        {
            Sprite = Sprite.Get("lobby/wake-streak"), Layer = DrawLayer.Front, Loop = true, Duration = 1, Rate = 60,
            Area = new Vector2(6.5f, 6),
            Direction = (270, 270), Speed = (24, 34), Life = (.4f, .6f), Size = (.14f, .3f),
            OpacityOverLife = Curve.Linear((0, 0), (.2f, .7f), (1, 0)),
        });
        return node;
    }
}
