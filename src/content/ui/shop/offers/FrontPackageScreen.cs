/*
 * Builds the parts of the timed offers: the panel with its arrows and position text, the strip for
 * lobby badges, and the templates of a badge and of an offer page. Build and Badges each return a
 * manager that is given an empty node for its elements, pages in one and scroll content in the
 * other. The two template methods return detached nodes with their scripts already filled in and
 * their clicks wired. An offer page sells through a PackageCard, which ties the buy button to the
 * package script.
 */
namespace Driftward.Content;

/// <summary>The timed offers: their badges in the lobby, and the panel on which a hero presents one at a time.</summary>
public static class FrontPackageScreen
{
    public static UI_FrontPackage_Manager Build(Node parent)
    {
        var (root, group, _, _) = Kit.Screen(parent, "Offers", Color.Hex(0xC2569B), Color.Hex(0x2E2459));
        var pages = Kit.Layer(group, "pages");
        Kit.Ribbon(group, Tone.Red, 760, 112).Saying(GameDataKeys.Localize_UIShopOffer);
        var position = Kit.Text(Kit.Image(group, "ui/pill", 200, 72).Bottom(128).Node, 44, 180);

        // The manager has to exist before the buttons below, as their handlers call into it. Both
        // arrows share one method and differ in the isLeft flag.
        var screen = root.Add(new UI_FrontPackage_Manager { groupObj = group, elemGroupTrf = pages, positionTmp = position });
        Kit.IconButton(group, "PreviousOffer", "icons/symbols/arrow-left").Bottom(112, -184)
            .Clicked += () => screen.CallBtn_NextElem_Func(isLeft: true);
        Kit.IconButton(group, "NextOffer", "icons/symbols/arrow-right").Bottom(112, 184)
            .Clicked += () => screen.CallBtn_NextElem_Func(isLeft: false);
        Kit.CloseButton(group).TopRight(Kit.Margin, 112).Clicked += screen.CallBtn_Close_Func;
        return screen;
    }

    /// <summary>A strip that runs down from the slot, and scrolls when there are more badges than fit.</summary>
    public static UI_FrontPackage_BadgeControl_Manager Badges(Node slot)
    {
        var strip = Kit.Box(slot, "OfferBadges", 200, 760).Top(-12);
        var scroll = Kit.ScrollList(strip, gap: 24, padding: 12);
        scroll.IsSolid = () => false;
        return slot.Add(new UI_FrontPackage_BadgeControl_Manager { groupObj = strip, elemGroupTrf = scroll.Content });
    }

    /// <summary>
    /// The root has no parent here. The hero picture and the time are left blank and handed to the
    /// badge script, whose own method answers the tap.
    /// </summary>
    public static Node BadgeTemplate()
    {
        var root = new Node("badge").Sized(136, 168);
        var button = Kit.Tappable(root, "OfferBadge", 136, 168);
        Kit.Rays(Kit.Box(button.Face, "light").Top(64), 200, Palette.Gold);
        var frame = Kit.Icon(button.Face, "ui/slot-legend", 128).Top(0).Node;
        // The picture is 128 wide in a window of 104, so the clipper trims 12 from each side and
        // keeps it within the frame.
        var hero = Kit.Icon(Kit.Box(frame, "window", 104, 104).Add(new Clipper()).Node, null, 128);
        Kit.Icon(frame, "icons/menu/offer", 60).TopRight(-16, -12).Pulsing(.15f);

        var time = Kit.Text(button.Face, Kit.SmallestText, 196, 68).Aligned(.5f, 1).Top(120);
        button.Clicked += root.Add(new UI_FrontPackage_Badge_Script { heroImg = hero, remainTmp = time }).CallBtn_SelectedElem_Func;
        return root;
    }

    public static Node PageTemplate()
    {
        // The root keeps the canvas size while the opening clip scales and fades the page inside
        // it, so whoever places the root is not disturbed by the animation.
        var root = new Node("OfferPage") { SizeDelta = Canvas.Size };
        var page = Kit.Layer(root, "page");
        var stage = Kit.Box(page, "stage").At(0, 200);
        Kit.Rays(stage, 1300, Palette.Gold.WithAlpha(.6f)).At(0, 180);
        Kit.Icon(stage, "shop/gold-4", 280).At(-380, 50);
        Kit.Icon(stage, "shop/diamond-5", 300).At(376, 56);
        var hero = Figures.Show(stage, 440);
        hero.At(24, -20);
        Kit.Sparkles(stage, 900, 500).At(0, 220);

        var description = Kit.Text(Kit.DarkPanel(page, 960, 148).At(0, 84), 38, 880, 104).At(0, 4);
        // Made before the script because the package element takes its labels, banner, contents
        // and buy button from this card.
        var card = new PackageCard(Kit.Box(page, "offer").At(0, -292), "BuyOffer");
        // Grows from .8 past full size to 1.03 and settles at 1, while the fade is over after .1
        // seconds.
        root.OnShow(new Clip("Open", .3f)
            .Scale(page, Curve.Smooth((0, .8f), (.16f, 1.03f), (.3f, 1))).Fade(page, Curve.Linear((0, 0), (.1f, 1))));
        // Sells puts the package element on the card, connects it to the buy button and returns
        // it, so the page script holds the same instance that the button calls.
        return root.Add(new UI_FrontPackage_Script
        {
            descTmp = description, skeletonGraphic = hero, remainTimeTmp = ShopKit.Timer(page, 320).At(8, -640).Scaled(1.3f).Value,
            packageElemClass = card.Sells(new UI_FrontPackage_PackageElem_Script
            {
                currencyTypeClass = card.Buy.ForCash(), targetClassData = card.Buy.Focus, bgImg = card.Banner, titleTmp = card.Title,
                valuationTmp = card.Value, discountTmp = card.Discount, originalPriceTmp = card.FullPrice, elemGroupTrf = card.Contents,
            }),
        }).Node;
    }
}
