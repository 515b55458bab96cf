/*
 * Builds the scrolling chart of worlds and the two timelines that play when one is cleared and the
 * next is found. Spot is the one source of positions: Leg uses it for the route and World for the
 * islands, so they stay in line. Build makes the chart as tall as the number of worlds asks, draws
 * the legs, then the worlds, then the ship, and hands everything to UI_WorldMap_Manager. The clips
 * call back into the scripts, so they get their events only after the scripts exist.
 */
namespace Driftward.Content;

/// <summary>A sea chart on which the worlds zigzag upwards along a dotted route.</summary>
public static class WorldMapScreen
{
    /// <summary>
    /// Pitch is the climb from one world to the next, Ends the water below the first and above the
    /// last, Sway the distance to either side of the middle. Grey is the brightness of an
    /// undiscovered island; the manager and the Discover clip must agree on it, or the tint would
    /// jump as the clip starts.
    /// </summary>
    private const float Pitch = 500, Ends = 620, Sway = 210, Grey = .66f;
    private const int DotsALeg = 9;

    /// <summary>The bars over and under the chart, so that no island's name passes behind the title or the way back.</summary>
    private const float TitleHeight = 152, FootHeight = 168;

    private static readonly string[] Sights = ["whale", "cloud-b", "sea-serpent", "compass-rose", "cloud-a"];

    public static UI_WorldMap_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "WorldMap");
        // The world data must be loaded before Build is called, as the number of worlds fixes the
        // chart's height and the length of the script array.
        int worlds = DataBase_Manager.Instance.world.GetWorldDataNum_Func();
        Kit.Backdrop(group, Color.Hex(0x54428C), Palette.Dark).Add(new PointerTarget());
        var window = Kit.Layer(group, "window").Stretched(0, TitleHeight, 0, FootHeight);
        var scroll = Kit.Scroll(window);
        // Three worlds give 2 * 620 + 2 * 500 = 2240; the last then stands at 1620, with 620 left
        // above it.
        var chart = scroll.Content.BottomBand(2 * Ends + (worlds - 1) * Pitch);
        Kit.Back(chart, "map/sea").Fit = Image.Fitting.Tile;
        // There is one leg fewer than there are worlds. The legs are drawn before the islands, so
        // that the islands lie over the ends of the route.
        for (int order = 0; order < worlds - 1; order++) Leg(chart, order);
        UI_WorldElem_Script[] elems = [.. Enumerable.Range(0, worlds).Select(order => World(chart, order))];
        var marker = Kit.Box(chart, "ship");
        Kit.Icon(marker, "map/ship-marker", 170).At(-190, 0).Bobbing(16, 1.6f);

        Kit.Back(window, "map/frame");
        Kit.Ribbon(group, Tone.Blue, 720, 16).Saying(GameDataKeys.Localize_UIWorldMap);
        var back = Kit.BackButton(group).BottomLeft(Kit.Margin, 24);
        var map = root.Add(new UI_WorldMap_Manager
        {
            groupObj = group, worldElemClassArr = elems, scrollRect = scroll, contentRtrf = chart, closeBtnGroupObj = back.Node,
            currentWorldImgTrf = marker, currentArrowOffsetY = 170, currentFocusMoveTime = 1, clearElemBlackColorRate = Grey,
            blockScrollObj = Kit.Blocker(group), anim = group.Add(new ClipPlayer()), clearClip = new Clip("WorldClear", 4.2f),
        });
        // This clip moves nothing by itself and only keeps time: the stamp at 1.1 seconds, the
        // next world at 2.2, the arrival at the end, 4.2. The focus move is set to take 1 second,
        // so the gaps leave room for it.
        map.anim.Add(map.clearClip)
            .Event(1.1f, map.CallAni_ClearStampOn_Func)
            .Event(2.2f, map.CallAni_ActivateNextWorld_Func)
            .OnEnd(map.CallAni_ArriveNextWorld_Func);
        back.Clicked += map.CallBtn_Close_Func;
        return map;
    }

    /// <summary>
    /// Even orders stand on the left and odd ones on the right: 0 is at (-210, 620), 1 at (210,
    /// 1120), 2 at (-210, 1620).
    /// </summary>
    private static Vector2 Spot(int order) => new(order % 2 == 0 ? -Sway : Sway, Ends + order * Pitch);

    /// <summary>The route from one world to the next, and something to see in the open water beside it.</summary>
    private static void Leg(Node chart, int order)
    {
        Vector2 from = Spot(order), to = Spot(order + 1);
        // The dots run from 1/9 to 8/9 of the curve, leaving out both ends, where the islands are.
        // The middle point, (315, 620) on the first leg, makes the route leave sideways before it
        // climbs.
        for (int dot = 1; dot < DotsALeg; dot++)
            Kit.Icon(chart, "map/route-dot", 32).Node.LocalPosition =
                Math_C.GetBezier_Func(from, new(to.X * 1.5f, from.Y), to, (float)dot / DotsALeg);
        // The sight goes to the side the leg leads to but a little below its start, so it faces
        // the lower island across open water: (357, 530) on the first leg. The list of sights
        // repeats when there are more legs than sights.
        Kit.Icon(chart, $"map/{Sights[order % Sights.Length]}", 200).Node.LocalPosition = new Vector2(to.X * 1.7f, from.Y - 90);
    }

    private static UI_WorldElem_Script World(Node chart, int order)
    {
        var node = Kit.Box(chart, $"World{order + 1}");
        node.LocalPosition = Spot(order);
        var island = Kit.Icon(node, null, 0).Scaled(.86f);
        var boss = Kit.Icon(node, null, 0).Scaled(.75f).At(150, -20);
        var leftCloud = Kit.Image(node, "map/cloud-a", 340, 130).At(-100, -30).Node;
        var rightCloud = Kit.Image(node, "map/cloud-b", 290, 118).At(110, 50).Node;
        var unknown = Kit.Icon(node, "icons/symbols/question", 140).At(140, -40).Node;
        var title = Kit.Text(Kit.Image(node, "ui/pill", 480, 68).At(0, -190).Node, 38, 440);
        var stamp = Kit.Icon(node, "map/cleared-stamp", 200).At(-130, -30).Turned(12).Node;

        // In Discover the clouds part by 240 each and fade from .3 seconds on, while the island
        // brightens until .7. The question mark is gone at .4, just when the boss begins to appear
        // in the same spot.
        var elem = node.Add(new UI_WorldElem_Script
        {
            islandImg = island, worldBossImg = boss, unknownBossObj = unknown, titleTmp = title, ani = node.Add(new ClipPlayer()),
            aniClip_Clear = new Clip("Stamp", .5f)
                .Scale(stamp, Curve.Smooth((0, 3.5f), (.25f, .85f), (.5f, 1)))
                .Fade(stamp, Curve.Linear((0, 0), (.15f, 1))),
            aniClip_SetFind = new Clip("Discover", 1)
                .Nudge(leftCloud, Curve.Smooth((0, 0), (1, -240)), 0).Fade(leftCloud, Curve.Linear((.3f, 1), (1, 0)))
                .Nudge(rightCloud, Curve.Smooth((0, 0), (1, 240)), 0).Fade(rightCloud, Curve.Linear((.3f, 1), (1, 0)))
                .Fade(unknown, Curve.Linear((0, 1), (.4f, 0)))
                .Tint(island, new Color(Grey, Grey, Grey), Color.White, Curve.Linear((0, 0), (.7f, 1)))
                .Tint(boss, Color.Clear, Color.White, Curve.Linear((.4f, 0), (1, 1))),
        });
        // The event falls at .25 seconds, when the stamp has shrunk from 3.5 to .85 and hits the
        // chart before it settles at 1.
        elem.ani.Add(elem.aniClip_Clear).Event(.25f, elem.CallAni_Stamping_Func);
        elem.ani.Add(elem.aniClip_SetFind);
        return elem;
    }
}
