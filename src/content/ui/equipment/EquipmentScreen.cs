/*
 * Builds the weapon screen of a hero as a tree of nodes and hands them to a UI_Equipment_Script,
 * which runs it. Build adds the parts from back to front: the hero on a dais, an inset that asks
 * for a choice, the rack with its scrolling grid, and last the places for the worn and the chosen
 * weapon. Entry makes a cell without a parent, in the size the grid is laid out for.
 */
namespace Driftward.Content;

/// <summary>A hero over the weapons of its job. The worn weapon's panel slides up over the hero when another is compared with it.</summary>
internal static class EquipmentScreen
{
    private const float EntrySize = 156, TopPanelY = 624, BottomPanelY = -32;

    public static UI_Equipment_Script Build(Node parent)
    {
        var page = Kit.Screen(parent, "Equipment", Color.Hex(0x4F74C9), Palette.Dark);
        var feet = page.Body.AddChild("feet", 0, 390);
        Kit.Rays(feet.AddChild("light", 0, 220), 1000, Color.White.WithAlpha(.4f));
        HeroWidgets.Dais(feet, 520, Color.Hex(0xA9C2F5));
        var figure = Figures.Show(feet, 420);

        // Shares BottomPanelY with the chosen weapon's place and is 48 by 64 smaller than
        // EquipInfoPopUp.Size, so a panel of that size, added later, covers it without any
        // switching.
        var vacancy = Kit.DarkInset(page.Body, EquipInfoPopUp.Size.X - 48, EquipInfoPopUp.Size.Y - 64).At(0, BottomPanelY);
        Kit.Icon(vacancy, "icons/menu/equipment", 240).At(0, 70).Tinted(Color.White.WithAlpha(.6f));
        Kit.Text(vacancy, 44, 880, 120).At(0, -140).Saying(GameDataKeys.Localize_UIEquipmentChoose);

        var rack = Kit.DarkPanel(page.Body, 0, 0).Stretched(168, 1324, 24, 24);
        var shelf = Kit.DarkInset(rack, 0, 0).Stretched(24, 88, 24, 24);
        var back = Kit.BackButton(page.Body).Named("CloseEquipment");

        var screen = page.Root.Add(new UI_Equipment_Script
        {
            groupObj = page.Group, bodySG = figure, labelTmp = Kit.Text(rack, 44, 0).TopBand(60, 22, 40),
            scrollRect = Kit.ScrollGrid(shelf, new Vector2(EntrySize), gap: 6, padding: 16), nothingTmp = Kit.Text(shelf, 42, 720, 200),
            topControlData = new(page.Body.AddChild("worn", 0, TopPanelY)),
            bottomControlData = new(page.Body.AddChild("chosen", 0, BottomPanelY)),
        });
        back.Clicked += screen.CallBtn_Close_Func;
        return screen;
    }

    public static Node Entry()
    {
        var root = new Node("WeaponEntry").Sized(EntrySize, EntrySize);
        // Stands out by 6 on each side of the cell, as a rim around the icon layer that is added
        // over it.
        var mark = Kit.Rounded(root, Palette.Yellow, EntrySize + 12, EntrySize + 12).Pulsing(.04f, .8f);
        mark.PixelSize = 1.6f;
        root.Add(new UI_EquipElem_Script { selectedObj = mark.Node, iconGroupTrf = Kit.Layer(root, "icon") });
        return root;
    }
}
