/*
 * Builds the victory and the defeat up front, in one frame under one manager. Each begins with a
 * Sheet, which makes the frame, the light, the panel and the ribbon, and then adds its own content
 * to the sheet's panel. The panel stacks its children in the order in which they are made and
 * grows to fit them, so that order is the layout and Buttons has to be called last. Clicks are
 * wired once the result's script exists, as its methods handle them.
 */
namespace Driftward.Content;

/// <summary>The victory and the defeat: a panel as tall as what it shows, under a ribbon and over its buttons.</summary>
public static class ResultPanels
{
    /// <summary>
    /// The difference leaves 56 on each side of what the panel holds.
    /// </summary>
    private const float PanelWidth = 920, InnerWidth = 808;

    public static UI_Result_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "Result");

        // The stage takes no more taps while its last death plays out.
        Kit.Blocker(group);
        return root.Add(new UI_Result_Manager { groupObj = group, victoryClass = Victory(group), defeatClass = Defeat(group) });
    }

    private static UI_Result_Victory_Script Victory(Node parent)
    {
        var sheet = new Sheet(parent, "Victory", Tone.Red, Palette.Gold);
        Kit.Image(sheet.Crest, "battle/victory-wreath", 880, 400).At(0, 150);
        var trophy = Kit.Icon(sheet.Crest, "icons/symbols/trophy", 320).At(0, 140).Node;
        // The trophy stays at nothing for .3 s, until the sheet's own opening of .35 s is nearly
        // over, and then pops up past its full size.
        trophy.OnShow(new Clip("Pop", .6f).Scale(trophy, Curve.Smooth((.3f, 0), (.46f, 1.35f), (.6f, 1))));
        Kit.Sparkles(sheet.Crest, 900, 420);
        Kit.Confetti(sheet.Group.AddChild("burst", 0, 480), 80);

        var lineUp = Kit.Box(sheet.Panel, "crew", InnerWidth, 256);
        Kit.Image(lineUp, "battle/victory-ground", InnerWidth, 96).Bottom(-12);
        // Fills itself with the last battle's party each time it is shown. Four heroes 192 apart
        // put the outer two 576 from each other, well within the 808 of the line-up.
        var crew = PartyFigures.Recent(Kit.Box(lineUp, "floor").Bottom(32), height: 204, pitch: 192);
        // The periods run .56, .60, .64 and .68 s, so the heroes drift out of step instead of
        // hopping as one.
        foreach (var (i, hero) in crew.Index()) hero.Bobbing(20, .56f + .04f * i);
        Heading(sheet.Panel).Saying(GameDataKeys.Localize_UIStageReward);
        // Made with no height, as the grid layout below stretches it around however many rewards
        // are put in.
        var tray = Kit.Inset(sheet.Panel, InnerWidth, 0);
        tray.Add(
            new GridLayout
            {
                CellSize = ItemIcons.Cell, Spacing = new(16, 24), Padding = new(24), AlignsShortRows = true, FitsContent = true,
            });

        var buttons = sheet.Buttons();
        var lobby = LobbyButton(buttons);
        // Groups the two buttons that lead on, so that they can make their entrance as one. Its
        // width follows its content. The foot has room for just one of them beside the lobby
        // button, so they are meant to take turns.
        var onward = Kit.Row(buttons, 0, 152);
        onward.Get<ListLayout>()!.FitsContent = true;
        var next = Kit.Button(onward, "Next", Tone.Yellow, 520, 152, "icons/symbols/fast").Shining();
        var offer = Kit.Button(onward, "WatchAd", Tone.Green, 520, 152, "icons/symbols/ad").Shining();
        // Leaves room for the icons at both ends: the picture on the right reaches in to 32 + 96 =
        // 128, and the text stops at 132.
        offer.Label.Stretched(120, 10, 132, 22).Size = 42;
        var burst = Kit.Icon(offer.Face, "ui/burst", 124).TopRight(-36, -64).Turned(-10).Pulsing().Node;

        // The order of the entrances is the order in the array, with the buttons that lead on
        // before the lobby. The player of each is added here but not started.
        var victory = sheet.Root.Add(new UI_Result_Victory_Script
        {
            groupObj = sheet.Group, elemGroupTrf = tray, victoryLczData = new(GameDataKeys.Localize_UIVictory, sheet.Title),
            btnGroupAnimArr = [Entrance(onward), Entrance(lobby.Node)], firstBtnObj = onward,
            nextBtnObj = next.Node, nextBtnTmp = next.Label, exitLobbyTmp = lobby.Label,
            multipleAdGroupObj = offer.Node, multipleAdDescLczData = new(GameDataKeys.Localize_UIVictoryAd, offer.Label),
            multipleAdImg = Kit.Icon(offer.Face, null, 96).Right(32, -4), multipleAdTmp = Kit.Text(burst, 42, 104).Tinted(Palette.Gold),
        });
        sheet.Outside.Clicked += victory.CallBtn_Bg_Func;
        lobby.Clicked += victory.CallBtn_ExitStage_Func;
        next.Clicked += victory.CallBtn_NextStage_Func;
        offer.Clicked += victory.CallBtn_VictoryAD_Func;
        return victory;
    }

    private static UI_Result_Defeat_Script Defeat(Node parent)
    {
        var sheet = new Sheet(parent, "Defeat", Tone.Purple, Palette.Purple.WithAlpha(.45f));
        Kit.Icon(sheet.Crest, "icons/symbols/swords", 380).At(0, 132).Tinted(Color.Hex(0xB9B2D0));
        Kit.Icon(sheet.Crest, "icons/symbols/skull", 208).At(0, 136).Turned(-8).Bobbing();

        var heading = Heading(sheet.Panel);
        // A plain list, as nothing in it can be tapped.
        var tips = Kit.Column(sheet.Panel, InnerWidth, 288, gap: 8);
        // Adds a line to the list and returns its label, so the order of the calls is the order on
        // screen. Three lines of 88 with two gaps of 8 take 280 of the list's 288.
        Label Tip(string icon)
        {
            var line = Kit.Box(tips, "tip", 480, 88);
            Kit.Icon(line, icon, 84).Left(0);
            return Kit.InkText(line, 40, 372, 80).AlignedLeft().Right(0);
        }

        // Built before the buttons because the panel stacks from the top down. The watch button
        // comes back too, as its handler belongs to a script that doesn't exist yet.
        var (offer, watch) = DefeatOffer(sheet.Panel);
        var buttons = sheet.Buttons();
        var lobby = LobbyButton(buttons);
        var retry = Kit.Button(buttons, "Retry", Tone.Yellow, 520, 152, "icons/symbols/reset").Shining();

        // The tips are made while this is filled in, after the offer and the buttons, yet they
        // appear above both because their list already has its place in the panel.
        var defeat = sheet.Root.Add(new UI_Result_Defeat_Script
        {
            groupObj = sheet.Group, defeatLczData = new(GameDataKeys.Localize_UIDefeat, sheet.Title), recommendTmp = heading,
            content1Tmp = Tip("icons/menu/heroes"), content2Tmp = Tip("icons/menu/evolution"), content3Tmp = Tip("shop/hero-draw-1"),
            rewardAdClass = offer, lobbyTmp = lobby.Label, retryBtnObj = retry.Node, btnTmp = retry.Label,
        });
        sheet.Outside.Clicked += defeat.CallBtn_Bg_Func;
        lobby.Clicked += defeat.CallBtn_ExitStage_Func;
        retry.Clicked += defeat.CallBtn_Retry_Func;
        watch.Clicked += defeat.CallBtn_ShowAD_Func;
        return defeat;
    }

    /// <summary>
    /// Lays out the reward for watching an ad: its picture with the worth on a plate beneath, the
    /// quantity, the pitch, and how many are left. The images and counts start empty and go to the
    /// script by way of the returned object.
    /// </summary>
    private static (UI_Result_Defeat_Script.RewardAD Offer, KitButton Watch) DefeatOffer(Node panel)
    {
        var inset = Kit.Inset(panel, InnerWidth, 232).Named("Offer");
        var watch = Kit.Button(inset, "WatchAd", Tone.Green, 288, 120, "icons/symbols/ad").TopRight(24, 32)
            .Saying(GameDataKeys.Localize_UIWatchAd);
        var quantity = Kit.Counter(inset, null, 236).Left(248, -36);
        Kit.InkText(inset, 36, 264, 88).Left(228, 48).Saying(GameDataKeys.Localize_UIDefeatOffer);

        var box = Kit.Icon(inset, null, 152).Left(42, 28);
        var worth = Kit.Text(Kit.Rounded(box.Node, Palette.Dark, 196, 68).Bottom(-52).Node, 32, 180, 68);
        return (new()
        {
            groupObj = inset, rewardTypeImg = box, timeValueTmp = worth,
            rewardTypeIconImg = quantity.Icon, rewardQuantityTmp = quantity.Value,
            remainCntTmp = Kit.InkText(inset, 30, 288).BottomRight(24, 28),
        }, watch);
    }

    /// <summary>
    /// With the gap of 24 and a button of 520 beside it, 376 fills the panel's width exactly: 376 +
    /// 24 + 520 = 920. Widening any of them makes the row overflow.
    /// </summary>
    private static KitButton LobbyButton(Node row) => Kit.Button(row, "Lobby", Tone.Blue, 376, 152, "icons/symbols/back");

    private static Label Heading(Node panel)
    {
        var heading = Kit.InkText(panel, 40, InnerWidth, 72).Aligned(.5f, 1).Tinted(Palette.Brown);
        Kit.Divider(heading.Node, 640).Bottom(-4);
        return heading;
    }

    /// <summary>
    /// Gives the node a player with one short pop from nothing past full size. It doesn't play on
    /// show, so the result's script decides when the buttons come in.
    /// </summary>
    private static ClipPlayer Entrance(Node buttons)
    {
        var anim = buttons.Add(new ClipPlayer());
        anim.Add(new Clip("Enter", .25f).Scale(buttons, Curve.Smooth((0, 0), (.15f, 1.1f), (.25f, 1))));
        return anim;
    }

    /// <summary>What both results have. The panel lays its children out from the top down.</summary>
    private sealed class Sheet
    {
        public Sheet(Node parent, string name, Tone ribbon, Color light)
        {
            (Root, Group) = Kit.Frame(parent, name);
            // Made before the panel, so that the panel lies over it and only taps beside the panel
            // count as outside.
            Outside = Kit.Outside(Group);
            Kit.Rays(Kit.Box(Group, "light").At(0, 360), 1400, light);
            // The height of 0 is a start for the list layout, which fits it to the content. The
            // pointer target makes the panel take the taps on its bare parts, which would
            // otherwise reach the button behind and count as taps outside.
            Panel = Kit.Panel(Group, PanelWidth, 0).At(0, -32).Add(new PointerTarget()).Node;
            Panel.Add(new ListLayout { Spacing = new(20), Padding = new(0, 52), FitsContent = true });

            // Takes only 32 of the list's height. The crest and the title hang above it by
            // negative offsets, so they rise over the panel's edge without pushing the content
            // down. The crest is made first and stays behind the ribbon.
            var head = Kit.Box(Panel, "head", PanelWidth, 32);
            Crest = Kit.Box(head, "crest").Top(-132);
            Title = Kit.Ribbon(Kit.Box(head, "title").Top(-164).Scaled(1.5f), ribbon, 680, 0);
            Title.Size = 66;
            // Scales the panel alone, which carries the ribbon, the crest and the buttons with it,
            // while the fade takes in the light as well.
            Group.OnShow(new Clip("Open", .35f)
                .Scale(Panel, Curve.Smooth((0, .6f), (.2f, 1.05f), (.35f, 1)))
                .Fade(Group, Curve.Linear((0, 0), (.15f, 1))));
        }

        public Node Root { get; }
        public Node Group { get; }
        public Button Outside { get; }
        public Node Panel { get; }

        /// <summary>A point behind the top of the ribbon.</summary>
        public Node Crest { get; }

        public Label Title { get; }

        /// <summary>Ends the panel with a row that hangs under it.</summary>
        public Node Buttons() => Kit.Row(Kit.Box(Panel, "foot"), PanelWidth, 152, 24).Top(96);
    }
}
