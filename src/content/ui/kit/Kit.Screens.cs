namespace Driftward.Content;

// A screen's group bears the name that tests and scripts wait for; its root is that name followed by "Root".
public static partial class Kit
{
    public static KitPopUp PopUp(Node parent, string name, float height, float width = 920, Tone ribbon = Tone.Blue)
    {
        var (root, group) = Frame(parent, name);
        var outside = Outside(group);
        var panel = Panel(group, width, height).Add(new PointerTarget()).Node;
        var body = Layer(panel, "body").Stretched(56, 96, 56, 76);
        var hint = Hint(group).At(0, -height / 2 - 72);

        var anim = group.OnShow(new Clip("Open", .3f)
            .Scale(panel, Curve.Smooth((0, .7f), (.16f, 1.05f), (.3f, 1)))
            .Fade(group, Curve.Linear((0, 0), (.1f, 1))));
        var title = Ribbon(panel, ribbon, Math.Min(width - 160, 760), -48);
        return new KitPopUp(root, group, panel, title, body, Row(body, 0, 0, Margin).BottomBand(152), outside, hint, anim);
    }

    /// <summary>A page on a patterned backdrop, which takes every tap that nothing on it does.</summary>
    public static KitScreen Screen(Node parent, string name, Color top, Color bottom)
    {
        var (root, group) = Frame(parent, name);
        Backdrop(group, top, bottom).Add(new PointerTarget());
        var body = Layer(group, "body");
        var anim = group.OnShow(new Clip("Open", .2f)
            .Move(body, 0, Curve.Smooth((0, -40), (.2f, 0)))
            .Fade(body, Curve.Linear((0, 0), (.12f, 1))));
        return new KitScreen(root, group, body, anim);
    }

    /// <summary>The root and the hidden group of a screen that brings its own look.</summary>
    public static (Node Root, Node Group) Frame(Node parent, string name)
    {
        // Screens are moved between layers, so the root has a size of its own instead of its parent's.
        var root = Box(parent, name + "Root", Canvas.Size.X, Canvas.Size.Y);
        return (root, Layer(root, name).Hidden());
    }

    /// <summary>A quiet line that says what a tap anywhere does, in a shade that hides the words of the screen behind.</summary>
    public static Label Hint(Node parent)
    {
        var shade = Icon(parent, "ui/shade", 0).Tinted(Palette.Dim.WithAlpha(.94f));
        shade.Fit = Platform.Image.Fitting.Stretch;
        var hint = Text(parent, 34, 960, 88).Tinted(Color.Hex(0xD9D2F2));
        shade.Node.Add(new ShadeBehind(hint));
        return hint;
    }

    /// <summary>Darkens what is behind. It takes no taps unless a target is added to its node.</summary>
    public static Image Dim(Node parent) => Wash(parent, Palette.Dim);

    /// <summary>Darkens what is behind a pop-up, and takes the taps that miss it.</summary>
    public static Button Outside(Node group) => Dim(group).Node.Add(new Button()).Named("Outside");

    /// <summary>The dark bar along the foot of the screen.</summary>
    public static Node FootBar(Node parent, float height)
    {
        var bar = Blocker(parent, "bar").BottomBand(height);
        Wash(bar, Palette.Dark);
        Wash(bar, Palette.Ink).TopBand(6, -6);
        Wash(bar, Color.Hex(0x5A4A8C)).TopBand(6);
        return bar;
    }

    /// <summary>Swallows every tap on its parent while it is shown.</summary>
    public static Node Blocker(Node parent, string name = "Blocker") => Layer(parent, name).Add(new PointerTarget()).Node;

    /// <summary>A gradient under a faint drifting pattern.</summary>
    public static Node Backdrop(Node parent, Color top, Color bottom)
    {
        var backdrop = Wash(parent, Color.White);
        backdrop.Gradient = Gradient.Vertical(top, bottom);
        var pattern = Back(backdrop.Node, "ui/pattern").Tinted(Color.White.WithAlpha(.07f));
        pattern.Fit = Platform.Image.Fitting.Tile;
        pattern.Looping(24, (clip, _) => clip.Drive(time => pattern.TileOffset = pattern.Sprite!.Size * (time / clip.Duration)));
        return backdrop.Node;
    }

    /// <summary>Slowly turning rays over a glow.</summary>
    public static Image Rays(Node parent, float size, Color color)
    {
        var rays = Icon(parent, "ui/rays", size).Tinted(color).Spinning(24);
        Icon(rays.Node, "ui/glow", size * .8f).Tinted(color.WithAlpha(color.A * .6f));
        return rays;
    }

    /// <summary>A sunken area along the top of a pop-up, with light turning behind whatever is put on it.</summary>
    public static Node Showcase(Node body, float height, Color light, float top = 8)
    {
        var showcase = Inset(body, 0, 0).TopBand(height, top);
        Light(showcase, 760, light);
        return showcase;
    }

    /// <summary>Turning rays that stay inside a sunken area.</summary>
    public static Image Light(Node inset, float size, Color color) =>
        Rays(Layer(inset, "light").Stretched(6).Add(new Clipper()).Node, size, color.WithAlpha(.6f));

    /// <summary>Twinkles in an ellipse for as long as it is shown.</summary>
    public static ParticleEmitter Sparkles(Node parent, float width, float height, float aSecond = 5) => parent.AddChild("sparkles").Add(
        new ParticleEmitter
        {
            Sprite = Sprite.Get("ui/sparkle"), InRealTime = true, Loop = true, Duration = 1, Rate = aSecond,
            Area = new Vector2(width, height) / 2, Size = (28, 60), Life = (.6f, 1.1f), Colors = [Color.White, Palette.Gold],
            SizeOverLife = Curve.Smooth((0, 0), (.4f, 1), (1, 0)), OpacityOverLife = 1,
        });

    /// <summary>One burst of falling paper whenever it is shown or played.</summary>
    public static ParticleEmitter Confetti(Node parent, int pieces = 60) => parent.AddChild("confetti").Add(
        new ParticleEmitter
        {
            Sprite = Sprite.Get("ui/confetti"), InRealTime = true, Burst = pieces, Area = new Vector2(120, 20),
            Size = (22, 38), Life = (1.4f, 2.4f), Speed = (700, 1900), Direction = (20, 160), Drag = 3, Gravity = new Vector2(0, -420),
            Rotation = (0, 90), Spin = (-420, 420), Colors = [Palette.Yellow, Palette.Green, Palette.Blue, Palette.Red, Color.White],
        });

    /// <summary>Plays a clip, in real time, each time the node comes into view.</summary>
    public static ClipPlayer OnShow(this Node node, Clip clip)
    {
        var anim = node.Add(new ClipPlayer { PlayOnShow = true, InRealTime = true });
        anim.Add(clip);
        return anim;
    }
}
