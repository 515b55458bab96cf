/*
 * Puts together the inventory pop-up, the two item pop-ups inside it and the button for it, and
 * leaves the behaviour to the scripts it adds. Build makes one scrolling grid and gives it to both
 * the item group and the weapon group, so the two tabs use the same shelves. ItemInfo and ItemUse
 * share the upper part made by Describe. In each builder the nodes come first, then the script
 * that takes them, then the clicks, because the handlers are methods of that script.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Content;

/// <summary>The inventory with its two tabs, the pop-ups that explain and use an item, and the lobby's button for it.</summary>
public static class InventoryScreen
{
    private const int SlotsInView = 20;

    public static UI_InventoryBtn_Manager Button(Node parent)
    {
        var button = Kit.SideButton(parent, "OpenInventory", "icons/menu/inventory").Saying(Localize_UIInventory);
        var manager = button.Node.Add(new UI_InventoryBtn_Manager
        {
            iconRtrf = button.Icon.Node, noticeMarkClass = Kit.NoticeMark(button.Face),
        });
        button.Clicked += manager.CallBtn_Inventory_Func;
        return manager;
    }

    public static UI_Inventory_Manager Build(Node parent)
    {
        var popUp = Kit.PopUp(parent, "Inventory", height: 1304, width: 960);
        var tabs = Kit.Row(popUp.Body, 848, 104, gap: 8).Top(0);
        var scroll = Shelves(Kit.Inset(popUp.Body, 0, 0).Stretched(0, 100, 0, 0));
        // Both item pop-ups hang from the inventory's group and not from its parent, so they are
        // hidden along with it.
        var items = popUp.Root.Add(new UI_InventoryGroup_Item_Script
        {
            scrollRect = scroll, itemInfoClass = ItemInfo(popUp.Group), consumableItemInfoClass = ItemUse(popUp.Group),
        });

        var inventory = popUp.Root.Add(new UI_Inventory_Manager
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, closeDescTmp = popUp.Hint,
            tabCoupleArr =
            [
                new(Kit.Tab(tabs, "ItemsTab", Localize_UIInventoryItems, 392), items),
                new(
                    Kit.Tab(tabs, "WeaponsTab", Localize_UIInventoryWeapons, 392),
                    popUp.Root.Add(new UI_InventoryGroup_Equip_Script { scrollRect = scroll })),
            ],
        });
        popUp.ClosesBy(inventory.CallBtn_Close_Func);
        return inventory;
    }

    /// <summary>A grid of icons over a first page of empty slots, which scroll with them.</summary>
    private static ScrollView Shelves(Node inset)
    {
        const float Gap = 24, Padding = 28;
        var scroll = Kit.ScrollGrid(inset, ItemIcons.Cell, Gap, Padding);
        // The slots hang from the scroll's node and not from its content, so they don't count
        // among the content's children.
        var slots = scroll.Node.AddChild("slots").TopBand(0);
        // Cell, gap and padding are the ones given to the grid above, which puts each icon right
        // over its slot. Change them only together.
        slots.Add(new GridLayout { CellSize = ItemIcons.Cell, Spacing = new(Gap), Padding = new(Padding), FitsContent = true });
        for (int i = 0; i < SlotsInView; i++) Kit.Icon(slots, "ui/slot-empty", ItemIcons.Size);
        // The slots were added after the content and would otherwise cover the icons.
        scroll.Content.BringToFront();
        // Outside the content the slots don't move by themselves, so the content's offset is
        // copied to them at each scroll.
        scroll.Scrolled += _ => slots.Offset = scroll.Content.Offset;
        return scroll;
    }

    private static UI_ItemInfo_Script ItemInfo(Node parent)
    {
        var popUp = Kit.PopUp(parent, "ItemInfo", height: 840, width: 880);
        var (icon, category, description) = Describe(popUp.Body);
        var okay = Kit.Button(popUp.Footer, "Okay", Tone.Blue, 400, 136);
        var info = popUp.Root.Add(new UI_ItemInfo_Script
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, itemElemGroupTrf = icon, categoryTmp = category, descTmp = description,
            okayBtnTmp = okay.Label,
        });
        okay.Clicked += info.CallBtn_Close_Func;
        popUp.ClosesBy(info.CallBtn_Close_Func, hasCross: false);
        return info;
    }

    private static UI_ItemInfo_Consumable_Script ItemUse(Node parent)
    {
        var popUp = Kit.PopUp(parent, "ItemUse", height: 1160, width: 880);
        var (icon, category, description) = Describe(popUp.Body);
        var rates = Kit.IconButton(popUp.Body, "StoneRates", "icons/symbols/search", Tone.Blue, 96).TopRight(20, 28);
        // The parts have fixed places, measured from the top of the body: description 340 to 492,
        // gauge 504 to 556, chooser 588 to 812. Making one taller means moving those below it.
        var stock = Kit.Gauge(popUp.Body, Palette.Green, 520, 52).Top(504);

        var chooser = Kit.Inset(popUp.Body, 0, 0).TopBand(224, 588);
        var fewer = Kit.IconButton(chooser, "Fewer", "icons/symbols/minus").BottomLeft(20, 20);
        var more = Kit.IconButton(chooser, "More", "icons/symbols/plus").BottomRight(20, 20);
        var slider = Kit.Gauge(chooser, Palette.Yellow, 420, 56).Bottom(48).Named("Count").AsSlider(hasHandle: true);
        // A drag can't stop between two counts.
        slider.WholeNumbers = true;
        var use = Kit.Button(popUp.Footer, "Use", Tone.Yellow, 440, 136).Shining();

        var info = popUp.Root.Add(new UI_ItemInfo_Consumable_Script
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, itemElemGroupTrf = icon, categoryTmp = category, descTmp = description,
            okayBtnTmp = use.Label, infoBtnObj = rates.Node, haveProgressImg = stock.Fill, haveProgressTmp = stock.Label, slider = slider,
            quantityTmp = Kit.InkText(chooser, 38, 420).AlignedLeft().TopLeft(32, 24).Tinted(Palette.Brown),
            consumeProgressTmp = Kit.InkText(chooser, 52, 260).AlignedRight().TopRight(32, 14).Named("Uses"),
        });
        // Connected last, when the script holds its slider and labels, so no earlier change of the
        // slider can reach a half-filled script.
        slider.Changed += info.CallValueChanged_Slider_Func;
        fewer.Clicked += info.CallBtn_Subtract_Func;
        more.Clicked += info.CallBtn_Add_Func;
        rates.Clicked += info.CallBtn_Info_Func;
        use.Clicked += info.CallBtn_Selected_Func;
        popUp.ClosesBy(info.CallBtn_Close_Func);
        return info;
    }

    /// <summary>
    /// Returns the three parts that the script of the pop-up needs. The category lies in the
    /// showcase beside the item node, not under it, so the scale of 1.15 enlarges the item alone.
    /// </summary>
    private static (Node Icon, Label Category, Label Description) Describe(Node body)
    {
        var showcase = Kit.Showcase(body, 320, Palette.Yellow);
        return (
            showcase.AddChild("item", 0, 30).Scaled(1.15f), Kit.InkText(showcase, 36, 0).BottomBand(56, 14).Tinted(Palette.Brown),
            Kit.InkText(body, 40, 0).TopBand(152, 340));
    }
}
