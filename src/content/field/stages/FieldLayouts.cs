/*
 * Tables of where water and objects lie on each field, measured from its centre. FieldLayout.View
 * hands a layout to FieldViews, which builds an island, or a room where the picture is null.
 * Outlines turn into obstacles, and props into slots that the world's pictures fill later. A rock
 * or local object blocks the way only if its x is within 4 and its y within 4.5 of the centre;
 * farther out it is mere decoration.
 */
using static Driftward.Content.FieldArt;
using static Driftward.Game.FieldObject_Script.ObjectType;

namespace Driftward.Content;

/// <summary>The layouts. A field reaches about 4.5 to each side and 5.5 up and down; the party comes in at the bottom.</summary>
public static class FieldLayouts
{
    /// <summary>
    /// Every prop lies beyond the blocking limits, so the whole ground stays open.
    /// </summary>
    public static readonly FieldLayout Meadow = new("Meadow", "island-1", [],
        new(LocalObjectA, -4.5f, -3.9f), new(LocalObjectD, -3.7f, -5.3f), new(RockA, -4.6f, 1.6f), new(LocalObjectD, -4.6f, .8f),
        new(LocalObjectC, 4.6f, 3.4f), new(LocalObjectB, 4.6f, -4.3f), new(LocalObjectD, 3.4f, -5.6f), new(RockA, 4.7f, -.6f));

    public static readonly FieldLayout Arena = new("Arena", "island-2", [],
        new(LocalObjectC, -4.6f, 2.4f), new(LocalObjectC, 4.6f, 2.4f), new(LocalObjectC, -4.6f, -1.4f), new(LocalObjectC, 4.6f, -1.4f),
        new(LocalObjectD, -3.5f, -5.1f), new(RockA, 3.3f, -5.2f));

    /// <summary>
    /// The three boxes leave two crossings, from 1.35 to 3.25 on either side, each 1.9 wide.
    /// </summary>
    public static readonly FieldLayout TwinBridges = new("TwinBridges", "island-3",
        [Box(-6, .1f, -3.25f, 1.85f), Box(-1.35f, .25f, 1.35f, 1.9f), Box(3.25f, .1f, 6, 1.85f)],
        new(LocalObjectB, -4.5f, -4.4f), new(LocalObjectD, -4.6f, -.9f), new(RockA, 4.6f, 2.9f), new(LocalObjectA, 4.5f, -4.6f),
        new(LocalObjectD, 3.2f, -5.6f), new(RockA, -3.2f, -5.6f));

    public static readonly FieldLayout Pond = new("Pond", "island-4", [Oval(0, 1.35f, 2.35f, 2.15f)],
        new(LocalObjectA, -4.4f, -4.7f), new(RockB, -4.8f, .6f), new(LocalObjectC, 4.8f, .9f), new(LocalObjectD, 4.6f, -.2f),
        new(LocalObjectB, 4.2f, -5), new(LocalObjectD, -3, -5.7f));

    /// <summary>
    /// The way through is the gap between x -1.3 and 1.3. The outer ends run on to 6, past the
    /// shore at 4.5, so that nobody can walk round them.
    /// </summary>
    public static readonly FieldLayout Chasm = new("Chasm", "island-5",
        [
            [new(-6, 1.3f), new(-1.3f, 1.65f), new(-1.3f, -.4f), new(-6, -.8f)],
            [new(1.3f, 1.95f), new(6, 2.3f), new(6, .1f), new(1.3f, .1f)],
        ],
        new(LocalObjectC, -4.6f, 2.5f), new(RockB, 4.6f, -.9f), new(LocalObjectA, -4.4f, -4.8f), new(LocalObjectD, 4.2f, -5.1f),
        new(RockA, 3.1f, -5.7f));

    /// <summary>
    /// The inlets reach in from opposite sides and both end near the middle. Coming from below, the
    /// party passes the lower one on the left and the upper one on the right, through the strip
    /// between about y .3 and 1.85.
    /// </summary>
    public static readonly FieldLayout Inlets = new("Inlets", "island-6",
        [
            [new(-6, 3.7f), new(-.8f, 3.7f), new(-.2f, 2.8f), new(-.8f, 1.85f), new(-6, 1.85f)],
            [new(.85f, .2f), new(6, .3f), new(6, -1.65f), new(.85f, -1.65f), new(.2f, -.8f)],
        ],
        new(LocalObjectB, -4.5f, -4.5f), new(LocalObjectD, -4.5f, .9f), new(LocalObjectC, 4.6f, 1.6f), new(LocalObjectA, 4.5f, -4.7f),
        new(RockA, -3.2f, -5.6f));

    /// <summary>
    /// Same picture as Meadow, but here the three rocks stand inside the limits and block: 1.2 wide
    /// for RockB, .8 for RockA.
    /// </summary>
    public static readonly FieldLayout Boulders = new("Boulders", "island-1", [],
        new(RockB, -1.9f, 1.6f), new(RockB, 2, .2f), new(RockA, -2.4f, -1.1f), new(LocalObjectA, 4.6f, -4.2f),
        new(LocalObjectC, -4.6f, 3.1f), new(LocalObjectD, -3.9f, -5.1f), new(LocalObjectD, 4.6f, 2.4f));

    /// <summary>
    /// The water comes from the River props, which bring their own obstacles, so the outlines stay
    /// empty. The left one blocks from x -5.75 to -1.1 and the right one mirrors it, which leaves
    /// 2.2 free at the bridge.
    /// </summary>
    public static readonly FieldLayout Brook = new("Brook", "island-1", [],
        new(River, -2.75f, .9f), new(River, 2.75f, .9f), new(BridgeB, 0, .9f), new(LocalObjectB, -4.5f, -4), new(LocalObjectA, 4.6f, -4.3f),
        new(LocalObjectD, -4.5f, 2.7f), new(RockA, 4.6f, -1), new(LocalObjectD, 3.3f, -5.6f));

    /// <summary>
    /// Arena's picture with its four pillars moved in to x 2, where they block. Each is .8 wide, so
    /// 3.2 stays free between the columns.
    /// </summary>
    public static readonly FieldLayout Ruins = new("Ruins", "island-2", [],
        new(LocalObjectC, -2, 1.8f), new(LocalObjectC, 2, 1.8f), new(LocalObjectC, -2, -1.2f), new(LocalObjectC, 2, -1.2f),
        new(LocalObjectD, -4.6f, .4f), new(RockA, 4.6f, .6f), new(LocalObjectA, -4, -4.7f), new(LocalObjectB, 4, -4.7f));

    public static readonly FieldLayout Hall = new("Hall", null, [], new(RockA, -4, -5.6f), new(RockA, 4.1f, 1));

    /// <summary>
    /// At x 2.9 all four pillars block and leave 5 units between them, while the rock at y -5.6
    /// does not.
    /// </summary>
    public static readonly FieldLayout Colonnade = new("Colonnade", null, [],
        new(LocalObjectC, -2.9f, 1.9f), new(LocalObjectC, 2.9f, 1.9f), new(LocalObjectC, -2.9f, -1.3f), new(LocalObjectC, 2.9f, -1.3f),
        new(RockA, 3.9f, -5.6f));
}
