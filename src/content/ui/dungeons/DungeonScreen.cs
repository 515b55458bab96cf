/*
 * Builds the dungeon tab as one frame holding three views: the list of banners, the tower and the
 * vault. Build creates them under the same group and passes their controllers to
 * UI_Dungeon_Manager, which is what the caller gets back. The list has three elemental towers and
 * the vault, made by Entry from one banner layout with a different controller for the kind of
 * dungeon. KeyCounter is used on the banners and, through KeyCorner, on the tower and vault
 * screens.
 */
namespace Driftward.Content;

/// <summary>The dungeon tab: a banner for each dungeon, and behind each its floors.</summary>
public static class DungeonScreen
{
    private const float BannerWidth = 1016, BannerHeight = 344;

    public static UI_Dungeon_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "Dungeons");
        return root.Add(new UI_Dungeon_Manager
        {
            groupObj = group, dungeonListClass = List(group), towerClass = TowerScreen.Build(group),
            equipDungeonClass = VaultScreen.Build(group),
        });
    }

    /// <summary>The keys held, over the time until the next.</summary>
    public static UI_DungeonKey_Script KeyCounter(Node parent)
    {
        var counter = Kit.Counter(parent, null, 200, 68).Named("Keys");
        // The refill time hangs 42 below the counter's own box, so a caller has to leave room
        // under the counter.
        return counter.Node.Add(new UI_DungeonKey_Script
        {
            keyImg = counter.Icon, quantityTmp = counter.Value, fillTimerTmp = Kit.Text(counter.Node, 30, 200).Bottom(-42).Named("Refill"),
        });
    }

    /// <summary>A floor screen's key counter beside the button that offers more, under the top bar.</summary>
    public static (UI_DungeonKey_Script Counter, KitButton More) KeyCorner(Node parent) => (
        KeyCounter(parent).TopRight(Kit.Margin + 96, LobbyScreens.TopBarHeight + 18),
        Kit.IconButton(parent, "MoreKeys", "icons/symbols/plus", Tone.Green, 88).TopRight(Kit.Margin, LobbyScreens.TopBarHeight + 8));

    private static UI_Dungeon_List_Script List(Node parent)
    {
        var page = Kit.Screen(parent, "DungeonList", Color.Hex(0x54428C), Color.Hex(0x261C45));
        var column = Kit.Column(page.Body, 0, 0, 24).Stretched(0, LobbyScreens.TopBarHeight + 24, 0, LobbyScreens.BottomMenuHeight);
        // The element serves twice, for the node's name and for the controller: Fire gives a
        // banner named "FireTower". Only the key of the unlocking world has to be passed beside
        // it.
        UI_DungeonElem_Script Tower(ElementalType element, string unlockKey) => Entry(column, $"{element}Tower",
            parts => new UI_DungeonElem_InfiniteTower_Script(element) { parts = parts, defineKey_UnlockWorld = unlockKey });

        // Entries join the column while the array is being filled, so reordering the array also
        // reorders the banners on the screen.
        return page.Root.Add(new UI_Dungeon_List_Script
        {
            groupObj = page.Group,
            elemClassArr =
            [
                Tower(ElementalType.Fire, GameDataKeys.Define_UNLOCK_FIRETOWER_WORLD),
                Tower(ElementalType.Ice, GameDataKeys.Define_UNLOCK_ICETOWER_WORLD),
                Tower(ElementalType.Grass, GameDataKeys.Define_UNLOCK_GRASSTOWER_WORLD),
                Entry(column, "Vault", parts => new UI_DungeonElem_EquipDungeon_Script
                {
                    parts = parts, defineKey_UnlockWorld = GameDataKeys.Define_DUNGEONEQUIP_UNLOCK_WORLD,
                }),
            ],
        });
    }

    /// <summary>
    /// The delegate picks the controller and sets what is particular to it, while the layout and
    /// the click wiring stay common to the four banners.
    /// </summary>
    private static UI_DungeonElem_Script Entry(Node column, string name, Func<UI_DungeonElem_Script.Parts, UI_DungeonElem_Script> create)
    {
        var button = Kit.Tappable(column, name, BannerWidth, BannerHeight);
        var picture = Kit.Image(button.Face, null, BannerWidth, BannerHeight);
        var title = Kit.Text(button.Face, 68, 540).AlignedLeft().TopLeft(48, 36);
        var keys = KeyCounter(button.Face).TopLeft(68, 148);
        var notice = Kit.NoticeMark(button.Face).TopRight(4, 4);
        // The cover is added after the picture, the keys and the notice, so it lies over them. It
        // is 4 smaller than the banner both ways, 1012 by 340.
        var cover = Kit.Rounded(button.Face, Palette.Ink.WithAlpha(.7f), BannerWidth - 4, BannerHeight - 4).Named("Locked").Node;
        Kit.Icon(cover, "icons/symbols/lock", 104).At(0, -12);
        // Without this the dark cover would also lie over the name of a locked dungeon.
        title.Node.BringToFront();

        // The lock and the condition are children of the cover, so they show and hide together
        // with it.
        var condition = Kit.Text(cover, 42, 920).Bottom(40).Tinted(Palette.Gold);
        var entry = button.Node.Add(create(new(picture, title, keys, new(cover, condition), notice, button.Focus)));
        button.Clicked += entry.CallBtn_Func;
        return entry;
    }
}
