/*
 * Builds the battle pass screen and the side button that leads to it. Build stacks a banner, a
 * scrolling track and a footer, gives the manager their parts along with the season, points and
 * purchase pop-up components, and wires the three buttons last. The track stays empty: the manager
 * gets a grid for rows cut to BattlePassRow.Size, a node for level labels and the line for the
 * next level. Button stands apart from the screen and returns its own script.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Content;

/// <summary>The pass: a banner with the level, over a track with the free rewards on its left and the premium ones on its right.</summary>
public static class BattlePassScreen
{
    /// <summary>
    /// Distances from the top and bottom of the body that bound the track. The headings are placed
    /// from TrackTop and the footer takes FooterHeight, so the pieces move together.
    /// </summary>
    private const float TrackTop = 464, FooterHeight = 184;

    public static UI_BattlePass_Manager Build(Node parent)
    {
        var page = Kit.Screen(parent, "BattlePass", Color.Hex(0x3C8FD8), Color.Hex(0x27418F));
        var banner = Kit.Image(page.Body, "shop/pass-banner", 1000, 320).Top(Kit.Margin).Node;
        Kit.Text(banner, 64, 560).AlignedLeft().TopLeft(48, 24).Saying(Localize_UIPassName);

        var view = Kit.Layer(page.Body, "track").Stretched(0, TrackTop, 0, FooterHeight);
        Kit.Wash(view, Palette.Ink.WithAlpha(.25f));
        // Inset by half the canvas width from the left, so only the premium half is tinted. It has
        // to meet the middle line of the rows.
        Kit.Wash(view, Palette.Purple.WithAlpha(.55f)).Stretched(Canvas.Size.X / 2, 0, 0, 0);
        Kit.Wash(view, Palette.Ink).TopBand(6, -6);
        var scroll = Kit.Scroll(view);
        // Rows, next-level line and labels are siblings in this order, so the line is drawn over
        // the rows and the labels over the line.
        var rows = Kit.Box(scroll.Content, "rows").TopBand(0, 8).Add(new GridLayout { CellSize = BattlePassRow.Size });
        // A band of no height: only its position counts, and the strips and button inside it give
        // it a visible size.
        var nextLevel = Kit.Box(scroll.Content, "nextLevel").TopBand(0);
        var labels = Kit.Box(scroll.Content, "levels").TopBand(0, 8);
        // Kept in a variable because its click can be wired only after the manager below exists.
        var buyLevel = BuyLevelButton(nextLevel);

        var footer = Kit.Box(page.Body, "footer").BottomBand(FooterHeight);
        Kit.Wash(footer, Palette.Dark);
        Kit.Wash(footer, Palette.Ink).TopBand(6);
        // Seen once the button over it has gone.
        var owned = Kit.Counter(footer, "icons/symbols/crown", 360, 76).BottomRight(64, 56);
        owned.Value.Tinted(Palette.Gold).Saying(Localize_UIPremiumReward);
        var buyPremium = Kit.Button(footer, "BuyPremium", Tone.Yellow, 460, 128, "shop/pass").BottomRight(Kit.Margin, 28).Shining();
        var back = Kit.BackButton(footer);

        // The purchase pop-up is built on the page's root and not in its group, so it is a sibling
        // of the group and comes after it.
        var screen = page.Root.Add(new UI_BattlePass_Manager
        {
            groupObj = page.Group, expireClass = Season(banner), pointClass = Points(banner),
            freeTmp = Heading(page.Body, "blue", -BattlePassRow.CellX), premiumTmp = Heading(page.Body, "purple", BattlePassRow.CellX),
            scrollRect = scroll, gridLayoutGroup = rows, rewardGroupTrf = rows.Node, lvGroupTrf = labels, lvUpRtrf = nextLevel,
            premiumBuyBtnGroup = buyPremium.Node, premiumBuyBtnTmp = buyPremium.Label, buyPopUpManager = PremiumPassPopUp.Build(page.Root),
        });
        buyLevel.Clicked += screen.CallBtn_BuyBpLv_Func;
        buyPremium.Clicked += screen.CallBtn_BuyPremium_Func;
        back.Clicked += screen.CallBtn_Back_Func;
        return screen;
    }

    public static UI_BattlePassBtn_Script Button(Node slot)
    {
        var button = Kit.SideButton(slot, "OpenPass", "icons/menu/battle-pass");
        // Two layers over the same button: the gauge with the level, and the tag for rewards that
        // wait. The script receives them as its normal and collect states.
        Node progress = Kit.Layer(button.Face, "progress"), waiting = Kit.Layer(button.Face, "waiting");
        var gauge = Kit.Gauge(progress, Palette.Yellow, 96, 24).Top(-4, 12);
        var level = Kit.Image(progress, "ui/level-badge", 52, 60).TopLeft(-8, -20).Node;
        var tag = Kit.Image(waiting, "ui/button-green", 200, 56).Top(-24).Pulsing().Node;

        var script = button.Node.Add(new UI_BattlePassBtn_Script
        {
            groupObj = button.Node, titleTmp = button.Label, normalStateObj = progress, gaugeImg = gauge.Fill,
            lvTmp = Kit.Text(level, Kit.SmallestText, 52).At(0, 3),
            collectStateObj = waiting, collectTmp = Kit.Text(tag, Kit.SmallestText, 188).At(0, 4),
        });
        button.Clicked += script.CallBtn_Func;
        return script;
    }

    /// <summary>
    /// Starts 100 above the track and is 88 high, which leaves a gap of 12. Callers pass plus or
    /// minus CellX so that each heading sits over its column of rewards.
    /// </summary>
    private static Label Heading(Node body, string tone, float x) =>
        Kit.Text(Kit.Image(body, $"ui/button-{tone}", 380, 88).Top(TrackTop - 100, x).Node, 42, 340).At(0, 6);

    /// <summary>
    /// The title spans 48 to 268 from the left and the timer starts at 284, so a longer title has
    /// 16 units to spare.
    /// </summary>
    private static UI_BattlePass_Expire_Script Season(Node banner)
    {
        return banner.Add(new UI_BattlePass_Expire_Script
        {
            titleTmp = Kit.Text(banner, 30, 220, 72).AlignedLeft().TopLeft(48, 100),
            timerTmp = ShopKit.Timer(banner, 364).TopLeft(284, 110).Value,
        });
    }

    /// <summary>
    /// The badge and the point icon are children of the gauge with negative offsets, so they
    /// overhang its ends and move with it.
    /// </summary>
    private static UI_BattlePass_Point_Script Points(Node banner)
    {
        var gauge = Kit.Gauge(banner, Palette.Yellow, 456, 56).BottomLeft(132, 52);
        var badge = Kit.Image(gauge.Node, "ui/level-badge", 104, 122).Left(-88);
        Kit.Icon(gauge.Node, "icons/items/pass-point", 84).Right(-40);
        return banner.Add(new UI_BattlePass_Point_Script
        {
            gaugeImg = gauge.Fill, gaugeTmp = gauge.Label, bpLvTmp = Kit.Text(badge.Node, 48, 88).At(0, 6),
        });
    }

    private static KitButton BuyLevelButton(Node line)
    {
        // Negative insets push the strips beyond the parent of no height: 8 each way makes a dark
        // band of 16, and 4 each way a yellow one of 8 on top.
        Kit.Wash(line, Palette.Ink).Stretched(0, -8, 0, -8);
        Kit.Wash(line, Palette.Yellow).Stretched(0, -4, 0, -4);
        var button = Kit.Button(line, "BuyLevel", Tone.Yellow, 196, 92, "icons/items/diamond");
        // The price in diamonds is read from the define table once, when the screen is built.
        button.Label.Showing(DataBase_Manager.Instance.define.GetValue_Func(Define_PASS_LVUP_DIA).ToString_Func());
        return button;
    }
}
