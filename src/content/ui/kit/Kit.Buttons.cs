namespace Driftward.Content;

// A button's name is what tests and scripts tap.
public static partial class Kit
{
    /// <summary>A button without a look: draw it under its face.</summary>
    public static KitButton Tappable(Node parent, string name, float width, float height)
    {
        var node = Box(parent, name, width, height);
        var (button, face) = (node.Add(new Button()), Layer(node, "face"));
        return new KitButton(button, node.Add(new UI_Button_Script { btnClass = button, punchTrfArr = [face] }), face);
    }

    /// <summary>A label on a coloured button, after an icon if one is named.</summary>
    public static KitButton Button(Node parent, string name, Tone tone, float width = 360, float height = 128, string? icon = null)
    {
        var button = Coloured(parent, name, tone, width, height);
        float iconSize = icon is null ? 0 : height * .58f;
        if (icon is not null) button.Icon = Icon(button.Face, icon, iconSize).Left(24, 5);
        button.Label = Text(button.Face, Math.Clamp(height * .38f, 32, 72), 0).Stretched(24 + iconSize, 10, 24, 22);
        return button;
    }

    /// <summary>A label over an icon and a price.</summary>
    public static KitButton PriceButton(
        Node parent, string name, Tone tone, float width = 360, float height = 152, string? icon = "icons/items/diamond")
    {
        var button = Coloured(parent, name, tone, width, height);
        float line = (height - 40) / 2;
        button.Label = Text(button.Face, line * .72f, 0).TopBand(line, 12, 20);
        var tag = Rounded(button.Face, Palette.Ink.WithAlpha(.3f), Math.Min(width - 56, 280), line - 4).Bottom(28).Node;
        button.Icon = Icon(tag, icon, line + 4).Left(-4);
        button.Price = Text(tag, line * .72f, 0).Stretched(line, 0, 16, 0);
        button.Price.Wrap = false;
        return button;
    }

    /// <summary>An icon on a square coloured button.</summary>
    public static KitButton IconButton(Node parent, string name, string? icon, Tone tone = Tone.Blue, float size = 104)
    {
        var button = Coloured(parent, name, tone, size, size);
        button.Icon = Icon(button.Face, icon, size * .58f).At(0, size * .05f);
        return button;
    }

    /// <summary>A large icon on a tile with its label under it, as along the lobby's sides.</summary>
    public static KitButton SideButton(Node parent, string name, string? icon)
    {
        var button = Tappable(parent, name, 136, 148);
        button.Back = Image(button.Face, "ui/side-button", 120, 128).Top(0);
        button.Icon = Icon(button.Back.Node, icon, 96).At(0, 6);
        button.Label = Text(button.Face, SmallestText, 196, 68).Aligned(.5f, 1).Top(108);
        return button;
    }

    public static KitButton CloseButton(Node parent) => IconButton(parent, "Close", "icons/symbols/close", Tone.Red, 96);

    public static KitButton BackButton(Node parent) =>
        IconButton(parent, "Back", "icons/symbols/back", Tone.Blue, 120).BottomLeft(Margin, Margin);

    /// <summary>One tab of a tab bar, wired to tell its owner when it is tapped.</summary>
    public static UI_CommonTab_Script Tab(Node parent, string name, string textKey, float width, float height = 104)
    {
        var button = Tappable(parent, name, width, height);
        Node off = Back(button.Face, "ui/tab-off").Stretched(0, 12, 0, 0).Node, on = Back(button.Face, "ui/tab-on").Hidden().Node;
        Label[] labels = [Text(off, 36, 0).Stretched(16, 12, 16, 8).Tinted(Color.Hex(0xCFC6EE)), Text(on, 42, 0).Stretched(16, 14, 16, 8)];
        var tab = button.Node.Add(new UI_CommonTab_Script { onObj = on, offObj = off, nameTmpArr = labels, lczKey = textKey });
        button.Clicked += tab.CallBtn_Selected_Func;
        return tab;
    }

    /// <summary>The red dot, hidden, over its parent's top right corner.</summary>
    public static UI_NoticeMark_Script NoticeMark(Node parent)
    {
        var mark = Box(parent, "notice", 48, 48).TopRight(-10, -10).Hidden();
        Icon(mark, "ui/red-dot", 48).Pulsing(.2f, .9f);
        return mark.Add(new UI_NoticeMark_Script());
    }

    private static KitButton Coloured(Node parent, string name, Tone tone, float width, float height)
    {
        var button = Tappable(parent, name, width, height);
        button.Back = Back(button.Face, $"ui/button-{AssetName.Of(tone)}");
        button.Back.PixelSize = Math.Clamp(height / 112, .8f, 1.25f);
        return button;
    }
}
