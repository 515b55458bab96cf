/*
 * Builds the heroes' tab as a tree of nodes and hands those nodes to the game's UI scripts, which
 * are told of taps through their CallBtn methods. Build makes the page, then Roster and Book fill
 * one shared panel with a layer each. Book makes a Chapter for each element, and Chapter makes a
 * Page for each hero row of that element. RosterEntry stands apart: HeroScreenPools registers it
 * as a factory, so Roster lays out a grid but puts no entries in it.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Content;

/// <summary>The heroes' tab of the lobby: the crew's cards, and the book of every hero there is.</summary>
public static class HeroManagementScreen
{
    private const float TabHeight = 104, EntryScale = 1.12f;

    /// <summary>
    /// EntrySize carries EntryScale, so the grid cell in Roster, the tap area in RosterEntry and
    /// the scaled card stay the same size. Scale a card by anything else and it no longer fills its
    /// cell.
    /// </summary>
    private static readonly Vector2 EntrySize = HeroCards.CardSize * EntryScale, PageSize = new(300, 372);

    public static UI_HeroManagement_Manager Build(Node parent)
    {
        var page = Kit.Screen(parent, "Heroes", Color.Hex(0x3F8FD8), Palette.Dark);
        var tabs = Kit.Row(page.Body, 960, TabHeight, gap: 8).Top(LobbyScreens.TopBarHeight + 16);
        // The tabs end at TopBarHeight + 16 + TabHeight and the panel starts at TopBarHeight +
        // TabHeight + 10, so the two overlap by 6.
        var panel = Kit.DarkPanel(page.Body, 0, 0)
            .Stretched(24, LobbyScreens.TopBarHeight + TabHeight + 10, 24, LobbyScreens.BottomMenuHeight + 16);
        // The script goes on the root, because Kit.Frame hides the group and would hide the
        // script's node with it. Tabs are listed in the order of the panels: roster, then
        // collection.
        return page.Root.Add(new UI_HeroManagement_Manager
        {
            groupObj = page.Group, heroListClass = Roster(panel), collectionBookClass = Book(panel),
            commonTapClassArr =
            [
                Kit.Tab(tabs, "RosterTab", Localize_UIHeroRoster, 460, TabHeight),
                Kit.Tab(tabs, "CollectionTab", Localize_UIHeroCollection, 460, TabHeight),
            ],
        });
    }

    public static Node RosterEntry()
    {
        var root = new Node("RosterEntry").Sized(EntrySize.X, EntrySize.Y);
        var button = Kit.Tappable(root, "RosterHero", EntrySize.X, EntrySize.Y);
        var entry = root.Add(new UI_HeroManagement_HeroListElem_Script
        {
            heroCardClass = HeroCards.Card(button.Face).Scaled(EntryScale), targetClassData = button.Focus,
        });
        button.Clicked += entry.CallBtn_Selected_Func;
        return root;
    }

    private static UI_HeroList_Script Roster(Node panel)
    {
        var group = Kit.Layer(panel, "Roster");
        // The 132 left free on top holds the heading row: the buy button reaches down to 28 + 96 =
        // 124 and the counter to 40 + 68 = 108.
        var scroll = Kit.ScrollGrid(Kit.DarkInset(group, 0, 0).Stretched(24, 132, 24, 28), EntrySize, gap: 16, padding: 16);
        var slots = Kit.Counter(group, "icons/symbols/party", 280, 68).TopRight(148, 40);
        var buy = Kit.IconButton(group, "BuySlots", "icons/symbols/plus", Tone.Green, 96).TopRight(36, 28);
        Kit.Text(group, 52, 480).AlignedLeft().TopLeft(56, 40).Saying(Localize_UIBottomMenu4);

        var roster = panel.Add(new UI_HeroList_Script
        {
            groupObj = group, scrollRect = scroll, usetHeroSlotTmp = slots.Value.Named("HeroSlots"),
        });
        buy.Clicked += roster.CallBtn_HeroSlotUp_Func;
        return roster;
    }

    private static UI_CollectionBook_Script Book(Node panel)
    {
        var group = Kit.Layer(panel, "Collection");
        var list = Kit.ScrollList(Kit.DarkInset(group, 0, 0).Stretched(24, 28, 24, 28), gap: 16).Content;
        // The spread runs the lazy Select at once, so chapters join the list in the same order as
        // they stand in groupElemArr.
        return panel.Add(new UI_CollectionBook_Script
        {
            groupObj = group, groupElemArr = [.. Every.Value<ElementalType>().Select(element => Chapter(list, element))],
        });
    }

    private static UI_CollectionBook_ElementalGroupElem_Script Chapter(Node list, ElementalType element)
    {
        var heading = Kit.Box(list, "heading", 932, 88);
        Kit.Icon(heading, $"icons/elements/{AssetName.Of(element)}", 80).Left(0);
        // The width allows three pages a row: 3 × 300 + 2 × 16 = 932 of 940. The height starts at
        // 0 and is left to FitsContent.
        var grid = Kit.Box(list, "pages", 940, 0);
        grid.Add(new GridLayout { CellSize = PageSize, Spacing = new(16), FitsContent = true });

        // Rows match by the enum value's exact name, so a row with another spelling counts in no
        // chapter. An element without rows still gets its heading, over an empty grid. Only the
        // count is used here; no page is tied to a hero yet.
        int heroes = GameData.Rows(HeroRow.Schema, key => new HeroRow(key)).Count(row => row.elementalType == $"{element}");
        return heading.Add(new UI_CollectionBook_ElementalGroupElem_Script
        {
            elementalType = element, elementalTmp = Kit.Text(heading, 52, 600).AlignedLeft().Left(96),
            elemClassArr = [.. Enumerable.Range(0, heroes).Select(_ => Page(grid))],
        });
    }

    private static UI_CollectionBookElem_Script Page(Node grid)
    {
        var button = Kit.Tappable(grid, "CollectionHero", PageSize.X, PageSize.Y);
        var back = Kit.Back(button.Face, "ui/rounded").Stretched(4);
        Kit.Icon(button.Face, "ui/rays", 290).At(0, 36).Tinted(Color.White.WithAlpha(.5f));
        var card = HeroCards.Card(button.Face, UI_HeroPortrait_Script.PortraitType.CollectionBookElem).Scaled(1.4f).At(0, 2);

        // The cover is added after the card and before the name plate, so it dims the picture and
        // not the name. The lock and its text are its children and hide with it.
        var cover = Kit.Rounded(button.Face, Palette.Ink.WithAlpha(.55f), 0, 0).Stretched(4).Node;
        Kit.Icon(cover, "icons/symbols/lock", 72).TopRight(12, 16);
        var plate = Kit.Rounded(button.Face, Color.White, 0, 0).BottomBand(80, 4, 4);

        var page = button.Node.Add(new UI_CollectionBookElem_Script
        {
            heroCardClass = card, bgGradient = back, nameBgImg = plate, strokeImg = Kit.Back(button.Face, "ui/rounded-outline"),
            nameTmp = Kit.Text(plate.Node, 42, 264).At(0, 2), lockGroupObj = cover, lockDescTmp = Kit.Text(cover, 30, 264, 76).Bottom(84),
        });
        button.Clicked += page.CallBtn_Func;
        return page;
    }
}
