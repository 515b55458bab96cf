/*
 * Builds the scrolling tower screen and, on demand, the single floors that fill it. Build sets up
 * the sky, the scroll with its ground and roof, the header and the two pop-ups, and hands them to
 * UI_InfiniteTower_Script. Floor makes one hall with its door, torches, party and buttons, along
 * with the clips for unlocking and clearing it. The scroll controller is told the same floor and
 * ground heights that the pictures are drawn with, so the constants must go on serving both.
 */
namespace Driftward.Content;

/// <summary>A tower seen from the side, a hall on each floor, against the sky.</summary>
public static class TowerScreen
{
    /// <summary>
    /// The ground and three floors fill the view, which keeps every floor at one height on the screen when it is scrolled to.
    /// </summary>
    private const float FloorHeight = 560, GroundHeight = 240;

    /// <summary>From a floor's bottom middle to the threshold of its door, and to where the party waits.</summary>
    private static readonly Vector2 Door = new(-232, 112), Waiting = new(-150, 72);

    public static UI_InfiniteTower_Script Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "Tower");
        Kit.Backdrop(group, Color.Hex(0x4C6FD0), Color.Hex(0xA8E2F5));
        var scroll = Kit.Scroll(group);
        // The content begins as a band of no height at the bottom, and the ground and roof are
        // placed from that bottom edge.
        scroll.Content.BottomBand(0);
        // The picture is 240 + 400 = 640 tall and starts 400 below the content's edge, so its top
        // lands exactly at GroundHeight and the rest reaches below the first floor's ground.
        Kit.Image(scroll.Content, "dungeons/tower-ground", Canvas.Size.X, GroundHeight + 400).Bottom(-400);
        var roof = Kit.Image(scroll.Content, "dungeons/tower-roof", Canvas.Size.X, FloorHeight).Bottom(0).Node;
        var header = Kit.Blocker(group, "header").TopBand(LobbyScreens.TopBarHeight + 132);
        Kit.Wash(header, Color.Hex(0x54428C));
        Kit.Wash(header, Palette.Ink).BottomBand(6, -6);
        var (keys, moreKeys) = DungeonScreen.KeyCorner(group);
        var back = Kit.BackButton(group);

        var tower = root.Add(new UI_InfiniteTower_Script
        {
            groupObj = group, backBtnObj = back.Node, keyClass = keys,
            titleTmp = Kit.Text(header, 64, 640).AlignedLeft().BottomLeft(Kit.Margin + 8, 28),
            elemControllerClass = new() { scrollRect = scroll, roofRtrf = roof, elemHeight = FloorHeight, letterBoxHeight = GroundHeight },
            floorInfoClass = DungeonPopUps.FloorInfo(root, parts => new UI_DungeonFloorInfo_InfiniteTower_Script { parts = parts }),
            keyEarnAdClass =
                DungeonPopUps.KeyOffer(root, (parts, note) => new UI_KeyEarnAD_InfiniteTower_Script { parts = parts, descTmp = note }),
        });
        // The wiring has to wait until here, because the callbacks belong to the controller that
        // was given these buttons' screen.
        back.Clicked += tower.CallBtn_Back_Func;
        moreKeys.Clicked += tower.CallBtn_KeyEarn_Func;
        return tower;
    }

    /// <summary>
    /// Returns the root node, with the floor's controller attached as a component. The root is
    /// pinned at its bottom middle, which is the point that Door and Waiting are measured from.
    /// </summary>
    public static Node Floor()
    {
        var root = new Node("Floor").Sized(Canvas.Size.X, FloorHeight).Pinned(.5f, 0);
        var hall = Kit.Image(root, null, Canvas.Size.X, FloorHeight);
        // The clipper cuts off what leaves the doorway. The gate is 252 tall and rises by 260 in
        // the clips, so it ends wholly out of sight instead of covering the wall above.
        var doorway = Kit.Box(root, "doorway", 220, 252).Bottom(Door.Y - 6, Door.X).Add(new Clipper()).Node;
        var gate = Kit.Image(doorway, "field/tower/door", 220, 252).Node;
        // The torches stand 176 to either side of the door, at -408 and -56.
        UI_InfiniteTower_FloorElem_Script.Torch[] torches = [Torch(root, Door.X - 176), Torch(root, Door.X + 176)];
        // The gloom is added after the hall, the gate and the torches, and before the party, the
        // sign and the buttons, so only the former are darkened.
        var gloom = Kit.Wash(root, Palette.Ink.WithAlpha(.45f)).Stretched(90, 42, 90, 36).Node;
        var party = Kit.Box(root, "party").Bottom(0);

        var sign = Kit.DarkPanel(root, 256, 104).TopRight(200, 128);
        var info = Kit.IconButton(root, "Info", "icons/symbols/info", size: 96).TopRight(96, 132);
        var enter = Kit.PriceButton(root, "Challenge", Tone.Yellow, 296, icon: null).BottomRight(96, 124);
        var stamp = Kit.Text(root, 96, 480).At(Door.X + 60, 136).Turned(8).Tinted(Palette.Gold)
            .Saying(GameDataKeys.Localize_UIFloorCleared);
        Kit.Confetti(stamp.Pulsing().Node, 40);

        // The player is made before the controller because the initializer below registers both
        // clips with it.
        var anim = root.Add(new ClipPlayer());
        var floor = root.Add(new UI_InfiniteTower_FloorElem_Script
        {
            bgImg = hall, torchClassArr = torches, bodySgArr = PartyFigures.Line(party, height: 184, pitch: 124),
            floorTmp = Kit.Text(sign, 48, 224), clearTmpObj = stamp.Node,
            enterBtnObj = enter.Node, enterTmp = enter.Label, keyImg = enter.Icon, keyCostTmp = enter.Price,
            floorAnim = anim, unlockAniClip = anim.Add(Arrival(party, gate, gloom)), clearAniClip = anim.Add(Departure(party, gate, gloom)),
        });
        // The controller hears of the end of the departure through the clip itself, so a change in
        // the clip's length needs no second timer.
        floor.clearAniClip.OnEnd(floor.CallAni_HeroMoveOut_Func);
        enter.Clicked += floor.CallBtn_Enter_Func;
        info.Clicked += floor.CallBtn_FloorInfo_Func;
        return root;
    }

    /// <summary>The hall lights up, the gate rises and the party hops out of the doorway.</summary>
    private static Clip Arrival(Node party, Node gate, Node gloom) => new Clip("Unlock", 1)
        .Fade(gloom, Curve.Linear((0, 1), (.3f, 0)))
        .Move(gate, 0, Curve.Smooth((.1f, 0), (.5f, 260)))
        .Move(party, Curve.Smooth((.5f, Door.X), (1, Waiting.X)), Curve.Smooth((.5f, Door.Y), (.72f, Door.Y + 30), (1, Waiting.Y)))
        .Scale(party, Curve.Smooth((.5f, .4f), (1, 1)))
        .Fade(party, Curve.Linear((.5f, 0), (.7f, 1)));

    /// <summary>
    /// The gloom and the gate are set at once to where Arrival leaves them, 0 and 260, so the clip
    /// looks right even if Arrival has not just been played. The party then takes the same way
    /// back, over a hop to Door.Y + 30 = 142, and fades only from .45 seconds on, when it is close
    /// to the door.
    /// </summary>
    private static Clip Departure(Node party, Node gate, Node gloom) => new Clip("Clear", .7f)
        .Fade(gloom, 0)
        .Move(gate, 0, 260)
        .Move(party, Curve.Smooth((0, Waiting.X), (.7f, Door.X)), Curve.Smooth((0, Waiting.Y), (.3f, Door.Y + 30), (.7f, Door.Y)))
        .Scale(party, Curve.Smooth((0, 1), (.7f, .4f)))
        .Fade(party, Curve.Linear((.45f, 1), (.7f, 0)));

    /// <summary>
    /// The core is a child of the flame and so pulses with it, while the glow belongs to the torch
    /// and keeps its own slower beat.
    /// </summary>
    private static UI_InfiniteTower_FloorElem_Script.Torch Torch(Node floor, float x)
    {
        var torch = Kit.Image(floor, "field/tower/torch", 68, 94).Bottom(248, x).Node;
        Kit.Icon(torch, "field/tower/flame-glow", 220).At(0, 72).Pulsing(.15f, .7f);
        var flame = Kit.Image(torch, "field/tower/flame", 64, 90).Bottom(80).Pulsing(.12f, .5f);
        return new(flame, Kit.Image(flame.Node, "field/tower/flame-core", 32, 42).Bottom(10));
    }
}
