/*
 * Builds the four pop-ups that go with hero evolution, and the entry for one pair of the automatic
 * list. Each builder lays out its nodes, adds the script that fills them with data, and then
 * connects the buttons to that script's methods. Preview sets two summaries side by side, both
 * made by Summary, while Result plays a reveal clip when its group is shown. Pair stands apart: it
 * returns a node without a parent, to be placed by its caller.
 */
using static Driftward.Content.HeroWidgets;
using static Driftward.Game.GameDataKeys;

namespace Driftward.Content;

/// <summary>The help, the preview, the celebration and the automatic list of the evolution screen.</summary>
internal static class EvolutionPopUps
{
    private const float PairWidth = 856, PairHeight = 240;

    public static UI_HeroEvolution_Info_Manager Help(Node parent)
    {
        var popUp = Kit.PopUp(parent, "EvolutionInfo", height: 800, ribbon: Tone.Purple);
        var ladder = Kit.Row(Kit.Showcase(popUp.Body, 260, Palette.Purple), 780, 200, gap: 0);
        foreach (var grade in HeroCards.BaseGrades)
        {
            // An arrow goes before each grade but the first, as the row is empty only then. Five
            // grades of 120 and four arrows of 44 take 776 of the row's 780, so a sixth grade
            // needs a wider row or smaller icons.
            if (ladder.Children.Count > 0) Kit.Icon(ladder, "icons/symbols/next", 44);
            Kit.Icon(ladder, $"icons/grades/{AssetName.Of(grade)}", 120);
        }

        var help = popUp.Root.Add(new UI_HeroEvolution_Info_Manager
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, closeDescTmp = popUp.Hint,
            descTmp = Kit.InkText(popUp.Body, 44, 0).BottomBand(336),
        });
        popUp.ClosesBy(help.CallBtn_Close_Func);
        return help;
    }

    public static UI_HeroEvolution_Preview_Manager Preview(Node parent)
    {
        var popUp = Kit.PopUp(parent, "EvolutionPreview", height: 1620, width: 1016, Tone.Purple);
        // The state before comes first in the array, the state after second. Each side is 440 wide
        // and centred 232 from the middle, which leaves a gap of 24. The arrow is wider than that
        // and has to be added after both sides to lie over them.
        UI_HeroEvolution_Manager.HeroSummaryInfo[] sides =
            [Summary(popUp.Body, -232, isAfter: false), Summary(popUp.Body, 232, isAfter: true)];
        Kit.Icon(popUp.Body, "icons/symbols/next", 112).Top(360).Pulsing();
        var cancel = Kit.Button(popUp.Footer, "Cancel", Tone.Blue, 320, 136);
        var evolve = Kit.Button(popUp.Footer, "ConfirmEvolution", Tone.Green, 440, 136, "icons/menu/evolution").Shining();

        // The cards come at half their size but take the room of whole ones.
        var cards = Kit.Row(popUp.Body, 600, 140, gap: -84).Top(1080).Scaled(1.5f);
        var preview = popUp.Root.Add(new UI_HeroEvolution_Preview_Manager
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, previewDataArr = sides, cancelTmp = cancel.Label, evolveTmp = evolve.Label,
            ingredientTitleTmp = Caption(popUp.Body, 1028), ingredientGroupTrf = cards,
        });
        cancel.Clicked += preview.CallBtn_Close_Func;
        evolve.Clicked += preview.CallBtn_Evolve_Func;
        popUp.ClosesBy(preview.CallBtn_Close_Func, hasCross: false);
        return preview;
    }

    public static UI_HeroEvolution_Result_Script Result(Node parent)
    {
        // Uses a bare frame and not a pop-up, so there is no ClosesBy here: the Okay button is the
        // one way out that this method connects.
        var (root, group) = Kit.Frame(parent, "EvolutionResult");
        Kit.Backdrop(group, Color.Hex(0x3566C4), Palette.Ink).Add(new PointerTarget());
        var feet = group.AddChild("feet", 0, 116);
        Kit.Rays(feet.AddChild("light", 0, 260), 1600, Palette.Gold.WithAlpha(.75f));
        Sigil(feet, 720, Palette.Gold);
        var figure = Figures.Show(feet, 500);
        Kit.Sparkles(feet.AddChild("stars", 0, 280), 900, 700, aSecond: 12);
        var title = Kit.Ribbon(group, Tone.Red, 760, 56);

        var summary = Kit.Box(group, "summary", 920, 760).Bottom(196);
        // The panel takes the lower 510 of the summary's 760. That leaves 250 above it, enough for
        // this plate of 232.
        var plate = Kit.Box(summary, "name", 640, 232).Top(0);
        // Rows stand in the order they are added: the maximum level first, then those that Gains
        // adds while the script is being filled. Calling Gains earlier would put its rows on top.
        var column = Kit.Column(Kit.Panel(summary, 920, 510).Bottom(0), 808, 392, gap: 8).At(0, 8);
        var maxLevel = GainRow(column, "icons/symbols/star-on", Localize_MaxLevel);
        var okay = Kit.Button(group, "EvolutionDone", Tone.Yellow, 480, 136).Bottom(40).Shining();

        // The sound is an event at the very start of the reveal clip, so it comes with the showing
        // of the group and needs no call from the script.
        group.OnShow(Reveal(group, figure, title, summary)
            .Event(0, () => SoundSystem_Manager.Instance.PlaySfx_Func(SoundDataTable.SfxType.UserLevelUp)));

        var result = root.Add(new UI_HeroEvolution_Result_Script
        {
            groupObj = group, successTmp = title, bodySG = figure, gradeInfo = NamePlate(plate), okayTmp = okay.Label,
            maxLvTmp = maxLevel.Value, plusMaxLvTmp = maxLevel.Gain, statGainInfo = Gains(column),
        });
        okay.Clicked += result.CallBtn_Okay_Func;
        return result;
    }

    public static UI_AutoEvolute_Script Automatic(Node parent)
    {
        var popUp = Kit.PopUp(parent, "AutoEvolution", height: 1440, width: 1000, Tone.Purple);
        // The inset starts 72 below the top of the body to leave room for the caption, which the
        // script gets as descTmp.
        var scroll = Kit.ScrollList(Kit.Inset(popUp.Body, 0, 0).Stretched(0, 72, 0, 168), gap: 8);
        var done = Kit.Button(popUp.Footer, "EvolveAll", Tone.Green, 480, 136, "icons/menu/evolution").Shining();
        var panel = popUp.Root.Add(new UI_AutoEvolute_Script
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, descTmp = Caption(popUp.Body, 4), doneTmp = done.Label, scrollRect = scroll,
        });
        done.Clicked += panel.CallBtn_AutoEvolute_Func;
        popUp.ClosesBy(panel.CallBtn_Close_Func);
        return panel;
    }

    public static Node Pair()
    {
        var root = new Node("PairEntry").Sized(PairWidth, PairHeight);
        var button = Kit.Tappable(root, "Pair", PairWidth, PairHeight).TakingDoubleClickAsOne();
        var card = Kit.Card(button.Face, PairWidth, PairHeight);
        // Places are measured from the middle of the pair, whose half width is 428. A card scaled
        // by .74 is 148 wide, so the target reaches from -410 to -262, the ingredients from -223
        // to 43, this row's arrow from 52 to 116, the result from 126 to 274 and the box from 308
        // to 404. A wider part runs into its neighbour.
        Kit.Icon(card, "icons/grades/plus", 44).At(-236, 0);
        Kit.Icon(card, "icons/symbols/next", 64).At(84, 0);
        var box = Kit.Icon(card, "ui/slot-empty", 96).Right(24, 6).Node;

        var pair = root.Add(new UI_AutoEvolute_ElemGroup_Script
        {
            targetCardClass = HeroCards.Card(card).Scaled(.74f).At(-336, 6),
            resultCardClass = HeroCards.Card(card).Scaled(.74f).At(200, 6),
            ingredientGroupTrf = Kit.Row(card, 380, 176).At(-90, 6).Scaled(.7f),
            checkObj = Kit.Icon(box, "icons/symbols/check", 104).At(6, 6).Node,
        });
        button.Clicked += pair.CallBtn_Func;
        return root;
    }

    private static UI_HeroEvolution_Manager.HeroSummaryInfo Summary(Node body, float x, bool isAfter)
    {
        var stage = Kit.DarkInset(body, 440, 630).Top(8, x);
        // Added before the figure, so that the glow lies behind it.
        if (isAfter) Kit.Light(stage, 760, Palette.Gold).At(0, -100);
        var figure = Figures.Show(stage, 310).At(0, -280);
        var column = Kit.Column(body, 440, 368, gap: 6).Top(650, x);
        // Adds a whole row to the column but returns only the label of its value, since the icon
        // and the caption stay as they are set here.
        Label Stat(string icon, string textKey)
        {
            var row = Kit.Inset(column, 440, 68);
            Kit.Icon(row, icon, 52).Left(12);
            Kit.InkText(row, 32, 190, 64).AlignedLeft().Left(76).Saying(textKey);
            return Kit.InkText(row, 40, 156).AlignedRight().Right(20).Tinted(isAfter ? GainColor : Palette.Ink);
        }

        // Initializers run in written order and each Stat call adds a row, so the order of these
        // assignments is the order on the screen. Five rows of 68 with four gaps of 6 take 364 of
        // the column's 368.
        return new()
        {
            bodySG = figure, gradeInfo = NamePlate(Kit.Box(stage, "name", 480, 232).Top(16).Scaled(.86f)),
            maxLvTmp = Stat("icons/symbols/star-on", Localize_MaxLevel), powerTmp = Stat("icons/stats/power", Localize_UIPowerUp),
            dmgTmp = Stat("icons/stats/damage", Localize_Status_ATK), hpTmp = Stat("icons/stats/hp-max", Localize_Status_HP),
            defTmp = Stat("icons/stats/defence-point", Localize_Status_ARMOR),
        };
    }
}
