/*
 * Builds the evolution screen and the two kinds of node that go with it, a hero for the grid and a
 * slot for an ingredient. Build stacks three bands between the lobby's top bar and bottom menu:
 * the altar, the panel with the scrolling grid, and the buttons. One UI_HeroEvolution_Manager
 * receives all the parts and the four pop-ups. The altar shows either the chosen hero or an
 * invitation to choose one, and InPlaceOf derives the second from the first.
 */
using static Driftward.Content.HeroWidgets;

namespace Driftward.Content;

/// <summary>The evolution tab of the lobby: an altar with the chosen hero and its slots, over the crew to choose from.</summary>
public static class HeroEvolutionScreen
{
    private const float EntryScale = .9f, AltarHeight = 600, ButtonsHeight = 160;

    /// <summary>
    /// A card of 200 by 280 at a scale of .9 gives 180 by 252. The grid's cells and GridEntry both
    /// use this size, so they stay equal when the scale changes.
    /// </summary>
    private static readonly Vector2 EntrySize = HeroCards.CardSize * EntryScale;

    public static UI_HeroEvolution_Manager Build(Node parent)
    {
        var page = Kit.Screen(parent, "Evolution", Color.Hex(0x27507F), Palette.Dark);
        var altar = Kit.Box(page.Body, "altar", 1080, AltarHeight).Top(LobbyScreens.TopBarHeight);
        // Stands at the same point as the figure below. The dais and its light hang from here and
        // not from the chosen layer, so they stay when no hero is chosen.
        var feet = altar.AddChild("feet", -280, -190);
        Kit.Rays(feet.AddChild("light", 0, 170), 760, Palette.Gold.WithAlpha(.45f));
        Dais(feet, 480, Color.Hex(0xB9A2F0));
        Sigil(feet, 340, Palette.Gold);

        var chosen = Kit.Layer(altar, "Chosen");
        var figure = Figures.Show(chosen, 350).At(-280, -190);
        var plate = Kit.Box(chosen, "name", 440, 232).TopRight(112, 16);
        var slots = Kit.Row(chosen, 400, 210, gap: 0).At(232, -124).Scaled(1.24f);
        var select = chosen.Add(new ClipPlayer { InRealTime = true });
        // The figure starts at .4 of its size, overshoots to 1.1 at .18 seconds and settles at 1,
        // so the clip leaves it at its normal scale.
        select.Add(new Clip("Select", .35f).Scale(figure.Node, Curve.Smooth((0, .4f), (.18f, 1.1f), (.35f, 1))).Rises(slots, 0));
        Invitation(altar, chosen);
        Kit.Sparkles(feet.AddChild("stars", 0, 160), 440, 380);
        var help = Kit.IconButton(altar, "AboutEvolution", "icons/symbols/question", Tone.Blue, 88).TopRight(24, 20);

        // Keeps clear of the altar above and the buttons below by using the same constants that
        // place them.
        var panel = Kit.DarkPanel(page.Body, 0, 0)
            .Stretched(24, LobbyScreens.TopBarHeight + AltarHeight, 24, LobbyScreens.BottomMenuHeight + ButtonsHeight);
        var scroll = Kit.ScrollGrid(Kit.DarkInset(panel, 0, 0).Stretched(24), EntrySize, gap: 12, padding: 16);
        // The row begins 20 above the bottom menu and is 128 high, so it ends at 148 of the 160
        // kept by ButtonsHeight, which leaves 12 below the panel.
        var buttons = Kit.Row(page.Body, 1016, 128, Kit.Margin).Bottom(LobbyScreens.BottomMenuHeight + 20);
        var auto = Kit.Button(buttons, "AutoEvolve", Tone.Yellow, 460, 128, "icons/symbols/auto");
        var evolve = Kit.Button(buttons, "Evolve", Tone.Grey, 460, 128, "icons/menu/evolution");

        // The pop-ups are built on parent and not on the page, after the page itself, so they are
        // its siblings and lie over it.
        var screen = page.Root.Add(new UI_HeroEvolution_Manager
        {
            groupObj = page.Group, scrollRect = scroll, slotGroupTrf = slots,
            infoGroupObj = chosen, gradeInfo = NamePlate(plate), bodySG = figure, selectAnim = select,
            evolveBtnObj = evolve.Node, evolveBtnImg = evolve.Back,
            evolveBtnTmp = evolve.Label, autoBtnObj = auto.Node, autoBtnTmp = auto.Label,
            infoClass = EvolutionPopUps.Help(parent), previewClass = EvolutionPopUps.Preview(parent),
            resultClass = EvolutionPopUps.Result(parent), autoEvoluteClass = EvolutionPopUps.Automatic(parent),
        });
        help.Clicked += screen.CallBtn_Info_Func;
        auto.Clicked += screen.CallBtn_Auto_Func;
        evolve.Clicked += screen.CallBtn_Evoluting_Func;
        return screen;
    }

    public static Node GridEntry()
    {
        var root = new Node("EvolutionEntry").Sized(EntrySize.X, EntrySize.Y);
        var button = Kit.Tappable(root, "EvolutionHero", EntrySize.X, EntrySize.Y).TakingDoubleClickAsOne();
        // The card brings a button of its own, which is solid only while the card is selectable.
        // The click that selects the entry belongs to the button around it.
        var card = HeroCards.Card(button.Face).Scaled(EntryScale);
        var cover = Kit.Rounded(button.Face, Palette.Ink.WithAlpha(.65f), 0, 0).Stretched(4, 14, 4, 2).Node;
        Kit.Icon(cover, "icons/symbols/lock", 56).TopRight(4, 6);
        var check = Kit.Back(button.Face, "ui/rounded-outline").Stretched(-2, 8, -2, -4).Tinted(Palette.Green).Node;
        Kit.Icon(check, "icons/symbols/check-circle", 72).TopRight(-4, -4);

        var entry = root.Add(new UI_HeroEvolution_HeroListElem_Script { heroCardClass = card, lockObj = cover, checkObj = check });
        button.Clicked += entry.SelectedElem_Func;
        return root;
    }

    public static Node Slot()
    {
        var root = new Node("EvolutionSlot").Sized(144, 210);
        var button = Kit.Tappable(root, "Ingredient", 144, 210);
        // The card hangs from a point at the bottom edge of the slot, so scaling that point would
        // keep the card standing on the edge.
        var foot = Kit.Box(button.Face, "foot").Bottom(0);
        var slot = root.Add(new UI_HeroEvolution_IngredientElem_Script { heroCardClass = HeroCards.Card(foot) });
        button.Clicked += slot.CallBtn_Func;
        return root;
    }

    private static void Invitation(Node altar, Node chosen)
    {
        var invitation = Kit.Layer(altar, "invitation");
        Kit.Icon(invitation, "icons/menu/evolution", 260).At(-280, -10).Bobbing(20);
        Kit.Text(invitation, 84, 480).At(240, 70).Tinted(Palette.Gold).Saying(GameDataKeys.Localize_UIHeroEvolution);
        Kit.Text(invitation, 46, 440, 128).At(240, -56).Saying(GameDataKeys.Localize_UIHeroEvolutionChoose);
        Kit.Icon(invitation, "icons/symbols/arrow-down", 80).At(240, -190).Bobbing(-16, 1.2f);
        altar.Add(new InPlaceOf(invitation, chosen));
    }

    /// <summary>
    /// Shows one node just when the other is hidden. It sits on the altar, which neither of the two
    /// layers can hide, so it goes on running whichever of them is away.
    /// </summary>
    private sealed class InPlaceOf(Node standIn, Node other) : Component, ILateUpdated
    {
        /// <summary>
        /// Read afresh in each late update, so whoever shows or hides the chosen layer need not
        /// know of the invitation.
        /// </summary>
        public void LateUpdate() => standIn.Shown = !other.Shown;
    }
}
