/*
 * Builds one screen of sample widgets under the given node, to be looked at rather than used:
 * buttons get labels but no actions. Build goes down the page, from the counters through a large
 * panel to the side buttons and the wide button at the bottom. Places are fixed offsets, so making
 * one row taller means moving those below it by hand.
 */
namespace Driftward.Dev;

/// <summary>One of each widget, and text in every script.</summary>
public static class KitSampler
{
    public static void Build(Node parent)
    {
        var screen = Kit.Screen(parent, "Sampler", Color.Hex(0x35B6E0), Color.Hex(0x2566B0));
        var page = screen.Body;
        string[] currencies = ["gold", "meat", "star", "diamond"];
        // A step of 256 for a width of 224 leaves gaps of 32. The values run 84.2K, 168.2K, 252.2K
        // and 336.2K.
        foreach (var (i, currency) in currencies.Index())
            Kit.Counter(page, $"icons/items/{currency}", 224).TopLeft(48 + i * 256, 40).Value.Text = $"{84 * (i + 1)}.2K";

        var panel = Kit.Panel(page, 1000, 1180).Top(190);
        Kit.Ribbon(panel, Tone.Red, 720, -48).Text = "The widget kit";
        Kit.CloseButton(panel).TopRight(-16, -24);
        var stage = Kit.Inset(panel, 880, 400).Top(112);
        Kit.Rays(stage, 400, Palette.Yellow).At(-250, 0);
        stage.AddChild("figure", -250, -150)
            .Add(new Skeleton { Figure = Figure.Get("figures/heroes/red"), Skin = "legend", PixelsPerUnit = .75f });
        Kit.Sparkles(stage, 320, 320).At(-250, 0);
        // Mixes Latin, Cyrillic, Korean, Japanese and Chinese, with accents and colour and size
        // tags, so a glyph missing from the fonts shows up here.
        Kit.InkText(stage, 40, 460, 360).AlignedLeft().Right(16).Text =
            "Set sail, <color=#F2564D>captain</color>!\nПоднять паруса!\n닻을 올려라, 선장!\n"
            + "出航だ、船長！\n揚帆起航，船長！\n<size=30>Größe, déjà, ação, ¡sí!</size>";

        var slots = Kit.Row(panel, 880, 160).Top(536);
        // The slot is an icon too, and its node is the parent of the smaller diamond.
        foreach (string grade in (string[])["normal", "rare", "epic", "legend", "myth"])
            Kit.Icon(Kit.Icon(slots, $"ui/slot-{grade}", 160).Node, "icons/items/diamond", 104);
        Kit.Divider(panel, 800).Top(712);
        // Fill and label are set separately and must agree: 1,280 of 2,000 is .64.
        var gauge = Kit.Gauge(panel, Palette.Green, 420, 48).Top(760, -230);
        (gauge.Fill.Fill, gauge.Label.Text) = (.64f, "1,280 / 2,000");
        Kit.Gauge(panel, Palette.Blue, 420).Top(764, 230).AsSlider(hasHandle: true).Value = .4f;

        var small = Kit.Row(panel, 880, 104).Top(840);
        foreach (var tone in (Tone[])[Tone.Green, Tone.Blue, Tone.Red, Tone.Grey])
            Kit.Button(small, $"{tone}", tone, 208, 104).Label.Text = $"{tone}";
        var price = Kit.PriceButton(panel, "Buy", Tone.Yellow).Bottom(64, 200);
        (price.Label.Text, price.Price.Text) = ("Buy", "2,700");
        Kit.Button(panel, "Watch", Tone.Green, icon: "icons/symbols/ad").Bottom(76, -200).Label.Text = "Watch";

        var sides = Kit.Row(page, 1000, 180, 64).Top(1400);
        // One word serves as node name, icon file and label, so it must match a file among the
        // menu icons.
        foreach (string menu in (string[])["quests", "inventory", "time-warp", "world-map"])
        {
            var side = Kit.SideButton(sides, menu, $"icons/menu/{menu}");
            side.Label.Text = menu;
            // The mark is made on all four buttons and shown only on the quests.
            Kit.NoticeMark(side.Face).Node.Shown = menu == "quests";
        }
        Kit.BackButton(page);
        Kit.Button(page, "Adventure", Tone.Yellow, 560, 168, "icons/menu/adventure").Shining().Bottom(96).Label.Text = "Adventure";
        screen.Group.Shown = true;
    }
}
