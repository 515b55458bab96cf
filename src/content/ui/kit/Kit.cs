namespace Driftward.Content;

/// <summary>
/// The widgets that every screen is built from. A builder adds its widget in the middle of the parent, and <see cref="Placement"/>
/// moves it from there.
/// </summary>
public static partial class Kit
{
    public const float Margin = 32, SmallestText = 28;

    /// <summary>An empty rectangle.</summary>
    public static Node Box(Node parent, string name, float width = 0, float height = 0) => parent.AddChild(name).Sized(width, height);

    /// <summary>An empty node that covers its parent.</summary>
    public static Node Layer(Node parent, string name) => parent.AddChild(name).Stretched();

    /// <summary>
    /// Nine-sliced when its file has borders, and otherwise as large as fits. Without art it waits for a rule to give it some.
    /// </summary>
    public static Image Image(Node parent, string? art, float width, float height) =>
        Box(parent, art?[(art.LastIndexOf('/') + 1)..] ?? "picture", width, height)
            .Add(new Image { Sprite = art is null ? null : Sprite.Get(art) });

    public static Image Icon(Node parent, string? art, float size) => Image(parent, art, size, size);

    /// <summary>A picture that covers its parent.</summary>
    public static Image Back(Node parent, string art) => Image(parent, art, 0, 0).Stretched();

    /// <summary>One flat colour over the whole parent.</summary>
    public static Image Wash(Node parent, Color color) => Layer(parent, "wash").Add(new Image { Color = color });

    /// <summary>White with an ink outline, for pictures, buttons and dark panels. It wraps and shrinks to fit its box.</summary>
    public static Label Text(Node parent, float size, float width, float height = 0) =>
        Box(parent, "text", width, height > 0 ? height : size * 1.3f)
            .Add(new Label { Size = size, MinSize = Math.Min(size, SmallestText), Outline = Palette.Ink });

    /// <summary>Ink without an outline, for cream panels.</summary>
    public static Label InkText(Node parent, float size, float width, float height = 0)
    {
        var label = Text(parent, size, width, height).Tinted(Palette.Ink);
        label.Outline = Color.Clear;
        return label;
    }

    /// <summary>The framed cream panel. Its frame is about 40 pixels wide.</summary>
    public static Node Panel(Node parent, float width, float height) => Image(parent, "ui/panel", width, height).Node;

    /// <summary>A sunken area on a cream panel.</summary>
    public static Node Inset(Node parent, float width, float height) => Image(parent, "ui/panel-inset", width, height).Node;

    public static Node DarkPanel(Node parent, float width, float height) => Image(parent, "ui/panel-dark", width, height).Node;

    public static Node DarkInset(Node parent, float width, float height) => Image(parent, "ui/panel-dark-inset", width, height).Node;

    /// <summary>A raised cream card, as the rows of a list are.</summary>
    public static Node Card(Node parent, float width, float height) => Image(parent, "ui/row", width, height).Node;

    public static Image Rounded(Node parent, Color color, float width, float height) =>
        Image(parent, "ui/rounded", width, height).Tinted(color);

    public static Image Divider(Node parent, float width) => Image(parent, "ui/divider", width, 24);

    /// <summary>A title on a red, green, blue or purple ribbon, which is the label's parent.</summary>
    /// <param name="top">From the parent's top to the ribbon's; negative sticks out.</param>
    public static Label Ribbon(Node parent, Tone tone, float width, float top)
    {
        var ribbon = Image(parent, $"ui/ribbon-{AssetName.Of(tone)}", width, 132).Top(top);
        return Text(ribbon.Node, 56, width - 220, 76).At(0, 14);
    }

    /// <summary>A number on a dark pill, with an icon over its left end.</summary>
    public static KitCounter Counter(Node parent, string? icon, float width, float height = 60)
    {
        var pill = Image(parent, "ui/pill", width, height).Node;
        var value = Text(pill, height * .6f, 0).Stretched(height * .95f, 0, height * .3f, 2);
        value.Wrap = false;
        return new KitCounter(pill, Icon(pill, icon, height * 1.25f).Left(-height * .3f), value);
    }

    /// <summary>A bar for rules that set <see cref="Platform.Image.Fill"/>, with a label over it.</summary>
    public static KitGauge Gauge(Node parent, Color color, float width, float height = 40)
    {
        var back = Image(parent, "ui/gauge-back", width, height);
        var fill = Back(Layer(back.Node, "track").Stretched(Math.Min(5, height / 6)), "ui/gauge-fill").Tinted(color);
        back.PixelSize = fill.PixelSize = height / 40;
        return new KitGauge(back.Node, fill, Text(back.Node, Math.Max(SmallestText, height * .7f), width - 16, Math.Max(40, height)));
    }

    /// <summary>Lets a rule drive a gauge as a slider. Only one with a handle takes the finger.</summary>
    public static Slider AsSlider(this KitGauge gauge, bool hasHandle = false)
    {
        var handle = hasHandle ? Image(gauge.Fill.Node.Parent!, "ui/button-yellow", 56, 88).Node : null;
        return gauge.Node.Add(
            new Slider { Fill = gauge.Fill.Node, Handle = handle, Interactable = hasHandle, Enabled = hasHandle, Value = 0 });
    }

    /// <summary>Lays its children out from left to right, centred.</summary>
    public static Node Row(Node parent, float width, float height, float gap = 16) =>
        Box(parent, "row", width, height).Add(new ListLayout { IsHorizontal = true, Spacing = new(gap), Align = new(.5f) }).Node;

    /// <summary>Lays its children out from the top down.</summary>
    public static Node Column(Node parent, float width, float height, float gap = 16) =>
        Box(parent, "column", width, height).Add(new ListLayout { Spacing = new(gap) }).Node;

    /// <summary>Lays its children out in centred rows of equal cells.</summary>
    public static Node Grid(Node parent, float width, float height, Vector2 cell, float gap = 16) => Box(parent, "grid", width, height)
        .Add(new GridLayout { CellSize = cell, Spacing = new(gap), Align = new(.5f), AlignsShortRows = true }).Node;

    /// <summary>A scroll view that covers its parent. The content is as long as it is made.</summary>
    public static ScrollView Scroll(Node parent, bool isHorizontal = false)
    {
        var view = Layer(parent, "scroll");
        var content = view.AddChild("content").TopBand(0);
        if (isHorizontal) (content.AnchorMin, content.AnchorMax, content.Pivot) = (Vector2.Zero, Vector2.UnitY, new Vector2(0, .5f));
        view.Add(new Clipper());
        return view.Add(new ScrollView { Content = content, IsHorizontal = isHorizontal });
    }

    /// <summary>A scroll view whose content is a list that grows with its children.</summary>
    public static ScrollView ScrollList(Node parent, float gap = 16, float padding = 16, bool isHorizontal = false)
    {
        var scroll = Scroll(parent, isHorizontal);
        var align = isHorizontal ? new Vector2(0, .5f) : new Vector2(.5f, 1);
        scroll.Content.Add(
            new ListLayout { IsHorizontal = isHorizontal, Spacing = new(gap), Padding = new(padding), Align = align, FitsContent = true });
        return scroll;
    }

    /// <summary>A scroll view whose content is a grid that grows with its children.</summary>
    public static ScrollView ScrollGrid(Node parent, Vector2 cell, float gap = 16, float padding = 16)
    {
        var scroll = Scroll(parent);
        scroll.Content.Add(new GridLayout { CellSize = cell, Spacing = new(gap), Padding = new(padding), FitsContent = true });
        return scroll;
    }
}
