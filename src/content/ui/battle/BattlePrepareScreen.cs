/*
 * Builds the screen on which a party is picked before a stage, and hands its nodes to the scripts
 * that run it. Build lays out the page first, then makes the deploy script from the plates and the
 * hero list, and then the manager, which takes that script along with the presets, the bonus
 * pop-up and the labels. Clicks are wired last, as their handlers are methods of those scripts.
 * AdventureButton and HeroEntry build pieces that Build doesn't place itself. Two private
 * components read the game's state in LateUpdate, so the preset marks and the picture of the
 * destination follow it without being told.
 */
namespace Driftward.Content;

/// <summary>The party lined up on deck, over the list of heroes to choose from.</summary>
public static class BattlePrepareScreen
{
    /// <summary>
    /// PlatePitch runs from middle to middle, so plates 232 wide stand 20 apart. DeckHeight also
    /// places what lies below the deck: the presets start 20 under it and are 96 tall, and the list
    /// starts 132 under it, which leaves 16 between them.
    /// </summary>
    private const float DeckHeight = 880, PlatePitch = 252;

    public static UI_BattlePrepare_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "BattlePrepare");

        // Going back hides the deploy panel first, so all that is seen belongs to it and the camera's way home shows.
        var page = Kit.Layer(group, "page");
        Kit.Backdrop(page, Color.Hex(0x54428C), Palette.Dark).Add(new PointerTarget());
        var deck = Kit.Image(page, "battle/deck", Canvas.Size.X, DeckHeight).Top(0).Node;
        // Starts without a picture, as Destination sets one in its LateUpdate.
        var destination = Kit.Icon(deck, null, 340).Top(168);
        var title = Kit.Ribbon(deck, Tone.Blue, 860, 32);
        var advice = Chip(deck, "Elements").TopLeft(Kit.Margin, 184);
        var bonus = Chip(deck, "PartyBonus").TopRight(Kit.Margin, 184).Saying(GameDataKeys.Localize_UIPartyBuffTitle);
        var presets = Presets(Kit.Row(page, 0, 0).TopBand(96, DeckHeight + 20, Kit.Margin));
        // The bottom inset of 200 keeps the list clear of the enter button, which reaches up to 24
        // + 144 = 168.
        var list =
            Kit.ScrollGrid(Kit.DarkInset(page, 0, 0).Stretched(Kit.Margin, DeckHeight + 132, Kit.Margin, 200), HeroCards.CardSize, 32, 24);
        var back = Kit.BackButton(page);
        var enter = Kit.Button(page, "Enter", Tone.Yellow, 540, 144, "icons/symbols/swords").Bottom(24).Shining();
        // Fades the page alone: the bonus pop-up hangs beside it in the group and isn't touched.
        page.OnShow(new Clip("Open", .2f).Fade(page, Curve.Linear((0, 0), (.2f, 1))));

        var deploy = page.Add(new UI_BattlePrepare_DeployHero_Script
        {
            deployPlateArr = [.. Enumerable.Range(0, PartyFigures.PartySize).Select(slot => Plate(deck, slot))],
            heroListScroll = list,
        });
        // Four pips of 44 with three gaps of 8 take 200 of the row's 220, so a larger party needs
        // a wider row or smaller pips.
        var pips = Kit.Row(bonus.Face, 220, 44, 8).Bottom(16);
        // Replaces the band that Chip gave the label. The element badge ends at 20 + 84 = 104, so
        // text that starts at 112 stays clear of it.
        advice.Label.Stretched(112, 8, 16, 16);
        var screen = root.Add(new UI_BattlePrepare_Manager
        {
            groupObj = group, deployHeroClass = deploy, partySelectClass = presets, partyBuffClass = BonusPopUp(group),
            partyBuffIconImgArr = [.. Enumerable.Range(0, PartyFigures.PartySize).Select(_ => Kit.Icon(pips, "battle/pip", 44))],
            stageElementalData = new()
            {
                stageNameTmp = title, stageElementalDescTmp = advice.Label,
                elementalInfoClass = ElementBadge.Build(advice.Face, 84).Left(20, 4),
            },
            adventureBtnRtrf = enter.Node, adventureBtnClass = enter.Script, enterBtnTmp = enter.Label,
        });
        // Added only now because it asks the finished manager for the stage's type and element.
        destination.Node.Add(new Destination(screen, destination));
        advice.Clicked += screen.CallBtn_ElemenalCorrelation_Func;
        bonus.Clicked += screen.CallBtn_PartyBuff_Func;
        back.Clicked += screen.CallBtn_Back_Func;
        // Entering the stage goes to the deploy script, which holds the plates, while the other
        // three clicks go to the manager.
        enter.Clicked += deploy.CallBtn_StageEnter_Func;
        return screen;
    }

    /// <summary>
    /// Fills the slot that it is given. The slot's size is read once, here, so it must be set
    /// before the call.
    /// </summary>
    public static UI_EnterStage_Script AdventureButton(Node slot)
    {
        var button = Kit.Button(slot, "Adventure", Tone.Yellow, slot.Size.X, slot.Size.Y, "icons/menu/adventure").Shining();
        button.Label.Size = 68;
        var script = button.Node.Add(new UI_EnterStage_Script { tmp = button.Label, targetClassData = button.Focus });
        button.Clicked += script.CallBtn_Func;
        return script;
    }

    /// <summary>
    /// Builds one entry of the hero list with an empty holder for its card. It takes its size from
    /// HeroCards.CardSize, as the grid in Build does for its cells, so the two can't drift apart.
    /// </summary>
    public static Node HeroEntry()
    {
        var size = HeroCards.CardSize;
        var root = new Node("Pick").Sized(size.X, size.Y);
        var button = Kit.Tappable(root, "Select", size.X, size.Y).TakingDoubleClickAsOne();
        var holder = Kit.Box(button.Face, "card");
        // Made after the holder so that it darkens the card. The check and the lock are its
        // children and share its middle: hiding the shade hides both, and showing both at once
        // would lay one over the other.
        var shade = Kit.Rounded(button.Face, Palette.Ink.WithAlpha(.55f), size.X - 8, size.Y - 20).Bottom(2).Node;
        var entry = root.Add(new UI_BattlePrepare_HeroListElem_Script
        {
            heroCardTrf = holder, selectedGroupObj = shade, targetClassData = button.Focus,
            checkObj = Kit.Icon(shade, "icons/symbols/check-circle", 104).Node, lockObj = Kit.Icon(shade, "icons/symbols/lock", 104).Node,
        });
        button.Clicked += entry.CallBtn_Selected_Func;
        return root;
    }

    /// <summary>
    /// Makes a dark button with a line of text along its top, which leaves the rest of the face to
    /// the caller: Build puts the pips there on one chip and stretches the label over the other.
    /// </summary>
    private static KitButton Chip(Node parent, string name)
    {
        var chip = Kit.Tappable(parent, name, 372, 124);
        chip.Back = Kit.Back(chip.Face, "ui/panel-dark");
        chip.Label = Kit.Text(chip.Face, 34, 0).TopBand(48, 14, 16);
        return chip;
    }

    private static UI_DeployHero_PlateElem_Script Plate(Node deck, int slot)
    {
        // Centres the plates on the deck: slots 0 to 3 land at -378, -126, 126 and 378. The 1.5 is
        // half of the party size less one, so it must change along with PartyFigures.PartySize.
        var button = Kit.Tappable(deck, $"Plate{slot + 1}", 232, 400).Bottom(56, (slot - 1.5f) * PlatePitch);
        Kit.Image(button.Face, "battle/plate", 232, 120).Bottom(0);
        var vacancy = Kit.Icon(button.Face, "icons/symbols/plus", 84).Bottom(112).Tinted(Color.White.WithAlpha(.8f)).Bobbing().Node;
        var glow = Kit.Image(button.Face, "ui/glow", 320, 320).Bottom(24).Node;
        var stand = Kit.Box(button.Face, "stand").Bottom(72);
        var anim = button.Node.Add(new ClipPlayer { InRealTime = true });
        // The hero drops 120 in .14 s, drawn out thin, is squashed to 1.14 by .84 at .22 s and is
        // back in shape at .36 s. The glow peaks as the feet touch down. The clip ends with the
        // glow at .3 and the plus unseen, which is the look of a filled plate.
        anim.Add(new Clip("Land", .36f)
            .Nudge(stand, 0, Curve.Smooth((0, 120), (.14f, 0)))
            .Scale(
                stand, Curve.Smooth((0, .8f), (.14f, .9f), (.22f, 1.14f), (.36f, 1)),
                Curve.Smooth((0, 1.2f), (.14f, 1.1f), (.22f, .84f), (.36f, 1)))
            .Fade(glow, Curve.Linear((0, 0), (.14f, 1), (.36f, .3f)))
            .Fade(vacancy, Curve.Linear((0, 1), (.05f, 0))));

        // Both arrows take the same corner, so they are meant to be shown one at a time.
        Node Marker(string arrow) =>
            Kit.Icon(button.Face, $"icons/statuses/{arrow}-arrow", 76).BottomRight(-4, 16).Bobbing(8, 1).Named(arrow).Node;
        var plate = button.Node.Add(new UI_DeployHero_PlateElem_Script
        {
            heroSg = PartyFigures.One(stand, 252), anim = anim, targetClassData = button.Focus,
            superiorityStateObj = Marker("buff"), inferiorityStateObj = Marker("debuff"),
        });
        button.Clicked += plate.CallBtn_Selected_Func;
        return plate;
    }

    private static UI_PartySelect_Script Presets(Node row)
    {
        // The order matters: a name's index is the preset's id, for the click handler as well as
        // for Occupancy.
        string[] names = [GameDataKeys.Localize_UIPartyPreset1, GameDataKeys.Localize_UIPartyPreset2, GameDataKeys.Localize_UIPartyPreset3];
        // The array is needed because the buttons are gone through twice below; a lazy query would
        // build a second set on the second pass.
        var buttons = names.Select((_, id) => Kit.Tappable(row, $"Preset{id + 1}", 328, 96)).ToArray();
        // Stacks the dark back and the blue one on the same face and gives both to the script,
        // which can then change a button's look by showing one or the other.
        UI_PartySelect_Script.BtnElem Look(KitButton button, string name)
        {
            var look = new UI_PartySelect_Script.BtnElem(
                Kit.Back(button.Face, "ui/button-dark").Node, Kit.Back(button.Face, "ui/button-blue").Node);
            var mark = Kit.Icon(button.Face, null, 60).Left(28, 4);
            var title = Kit.Text(button.Face, 38, 0).Stretched(96, 8, 24, 18).Saying(name);
            // Finds the id by the name, so the names must differ: two equal ones would both report
            // on the first of them. The third name gives id 2.
            button.Node.Add(new Occupancy(Array.IndexOf(names, name), mark, title));
            return look;
        }

        var presets = row.Add(new UI_PartySelect_Script { btnElemClassArr = [.. buttons.Zip(names, Look)] });
        // Each pass has its own id, so each handler keeps the number of its own button.
        foreach (var (id, button) in buttons.Index()) button.Clicked += () => presets.CallBtn_Selected_Func(id);
        return presets;
    }

    /// <summary>
    /// Called while the manager is being filled in, when the page already exists, so the pop-up
    /// comes after it in the group and lies over it.
    /// </summary>
    private static UI_PartyBuff_Script BonusPopUp(Node parent)
    {
        var popUp = Kit.PopUp(parent, "PartyBonusInfo", height: 760);
        var rows = Kit.Column(popUp.Body, 0, 0).BottomBand(416);
        var bonus = popUp.Root.Add(new UI_PartyBuff_Script
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, descTmp = Kit.InkText(popUp.Body, 40, 0).TopBand(148),
            elemClassArr = [.. Enumerable.Range(0, 3).Select(_ => InfoPopUps.PartyBonusRow(rows, 808))],
        });
        popUp.ClosesBy(bonus.CallBtn_Close_Func);
        return bonus;
    }

    /// <summary>Gives a preset that holds nobody a plus and a pale name, as a tap on it clears the deck to be filled.</summary>
    private sealed class Occupancy(int preset, Image mark, Label title) : Component, ILateUpdated
    {
        private static readonly Sprite Party = Sprite.Get("icons/symbols/party"), Nobody = Sprite.Get("icons/symbols/plus");
        private static readonly Color Pale = Color.Hex(0xA79CCB);

        /// <summary>
        /// Asks for the preset's heroes on each call instead of waiting for an event, so a change
        /// made anywhere shows without a call to this class.
        /// </summary>
        public void LateUpdate()
        {
            bool isEmpty = !UserSystem_Manager.Instance.stage.GetDeployHeroData_Party_Func(preset).Heroes().Any();
            mark.Sprite = isEmpty ? Nobody : Party;
            mark.Color = title.Color = isEmpty ? Pale : Color.White;
        }
    }

    /// <summary>Puts the place that the party is bound for on the horizon.</summary>
    private sealed class Destination(UI_BattlePrepare_Manager screen, Image picture) : Component, ILateUpdated
    {
        private static readonly Sprite Vault = Sprite.Get("battle/vault-isle");
        private static readonly Dictionary<ElementalType, Sprite> Towers = Every.Picture<ElementalType>("battle/tower-isles");

        private static WorldType World => UserSystem_Manager.Instance.stage.GetCurrentWorldData_Func().worldType;

        /// <summary>
        /// Only a tower looks at the element, and only a normal stage or none looks at the current
        /// world. There is no default arm, so a stage type not listed here would throw: a new one
        /// needs its own arm.
        /// </summary>
        public void LateUpdate() => picture.Sprite = screen.GetStageType switch
        {
            StageType.InfiniteTower => Towers[screen.GetStageElementalType],
            StageType.EquipDungeon => Vault,
            StageType.Normal or StageType.None => DataBase_Manager.Instance.ui.GetWorldMapIslandSprite_Func(World),
        };
    }
}
