/*
 * Builds the lobby's row of tabs and hands them to one manager. Tab assembles the visuals, lets
 * the given factory create the script around them and wires the click to it. A tab has a resting
 * and a raised layer, and showing either plays the clip that puts the shared icon in the matching
 * pose.
 */
using static Driftward.Game.UI_BottomMenu_Manager;

namespace Driftward.Content;

/// <summary>The five tabs at the foot of the lobby. The selected one rises and shows its name.</summary>
public static class BottomMenu
{
    /// <summary>
    /// Tabs are centred at place * TabWidth, so the five span -540 to 540.
    /// </summary>
    private const float BarHeight = 152, TabWidth = 216;

    public static UI_BottomMenu_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "BottomMenu");
        var bar = Kit.FootBar(group, BarHeight);
        return root.Add(new UI_BottomMenu_Manager
        {
            groupObj = group,
            bottomMenuClassArr =
            [
                Tab(bar, MenuType.Shop, -2, look => new UI_BottomMenu_Shop_Script { menuType = MenuType.Shop, look = look }),
                Tab(bar, MenuType.Evolution, -1, look => new UI_BottomMenu_Script { menuType = MenuType.Evolution, look = look }),
                Tab(bar, MenuType.MainLobby, 0, look => new UI_BottomMenu_MainLobby_Script { menuType = MenuType.MainLobby, look = look }),
                Tab(bar, MenuType.HeroManagement, 1, look => new UI_BottomMenu_Script { menuType = MenuType.HeroManagement, look = look }),
                Tab(bar, MenuType.Dungeon, 2, look => new UI_BottomMenu_Dungeon_Script { menuType = MenuType.Dungeon, look = look }),
            ],
        });
    }

    /// <summary>
    /// The menu argument only names the node; the factory sets menuType itself, so the two must
    /// agree.
    /// </summary>
    private static UI_BottomMenu_Script Tab(
        Node bar, MenuType menu, int place, Func<UI_BottomMenu_Script.Look, UI_BottomMenu_Script> create)
    {
        var button = Kit.Tappable(bar, $"{menu}Tab", TabWidth, BarHeight).At(place * TabWidth, 0);
        button.Script.sfxType = SoundDataTable.SfxType.UI_MainMenuTap;
        var resting = Kit.Layer(button.Node, "resting");
        // A divider 4 wide that straddles the border with the next tab, 2 on each side. The last
        // tab has no neighbour.
        if (place < 2) Kit.Wash(resting, Palette.Ink.WithAlpha(.5f)).Right(-2).Sized(4, 88);
        var raised = Kit.Back(button.Node, "ui/tab-on").Stretched(0, -28, 0, -8).Hidden().Node;
        Kit.Icon(raised, "ui/glow", 190).At(0, 20).Tinted(Color.White.WithAlpha(.5f));
        // The two layers were added after the face and would otherwise cover its icon and title.
        button.Face.BringToFront();
        var icon = Kit.Icon(button.Face, null, 112);
        // A clip of no length that undoes what Rise leaves behind: an icon 38 higher and 1.12
        // times as large.
        resting.Add(new ClipPlayer { PlayOnShow = true }).Add(new Clip("Rest", 0).Move(icon.Node, 0, 0).Scale(icon.Node, 1));
        raised.OnShow(new Clip("Rise", .25f)
            .Move(icon.Node, 0, Curve.Smooth((0, 0), (.14f, 48), (.25f, 38)))
            .Scale(icon.Node, Curve.Smooth((0, 1), (.14f, 1.25f), (.25f, 1.12f))));
        var tab = button.Node.Add(create(new UI_BottomMenu_Script.Look
        {
            bgImgObj = resting, bgSelectedImgObj = raised, iconImg = icon, titleTmp = Kit.Text(button.Face, 36, TabWidth - 24).Bottom(6),
            noticeMarkClass = Kit.NoticeMark(button.Face).TopRight(28, 8), targetClassData = button.Focus,
        }));
        button.Clicked += tab.CallBtn_Selected_Func;
        return tab;
    }
}
