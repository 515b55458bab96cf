namespace Driftward.Content;

// A screen's group bears the name that tests and scripts wait for; its root is that name followed by "Root".
public static partial class Kit
{
    public static KitPopUp PopUp(Node parent, string name, float height, float width = 920, Tone ribbon = Tone.Blue)
    {
        var (root, group) = Frame(parent, name);
        var outside = Dim(group).Node.Add(new Button()).Named("Outside");
        var panel = Panel(group, width, height).Add(new PointerTarget()).Node;
        var body = Layer(panel, "body").Stretched(56, 96, 56, 76);
        var hint = Hint(group).At(0, -height / 2 - 72);

        var anim = Opening(group, new Clip("Open", .3f)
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
        var anim = Opening(group, new Clip("Open", .2f).Move(body, 0, Curve.Smooth((0, -40), (.2f, 0))).Fade(body, Curve.Linear((0, 0), (.12f, 1))));
        return new KitScreen(root, group, body, anim);
    }

    /// <summary>The root and the hidden group of a screen that brings its own look.</summary>
    public static (Node Root, Node Group) Frame(Node parent, string name)
    {
        // Screens are moved between layers, so the root has a size of its own instead of its parent's.
        var root = Box(parent, name + "Root", Canvas.Size.X, Canvas.Size.Y);
        return (root, Layer(root, name).Hidden());
    }

    /// <summary>A quiet line that says what a tap anywhere does.</summary>
    public static Label Hint(Node parent) => Text(parent, 34, 960, 88).Aligned(.5f, 1).Tinted(Color.Hex(0xD9D2F2));

    /// <summary>Darkens what is behind. It takes no taps unless a target is added to its node.</summary>
    public static Image Dim(Node parent) => Wash(parent, Palette.Dim);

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
            Sprite = Sprite.Get("ui/rounded"), InRealTime = true, Burst = pieces, Area = new Vector2(120, 20),
            Size = (14, 26), Life = (1.4f, 2.4f), Speed = (700, 1900), Direction = (20, 160), Drag = 3, Gravity = new Vector2(0, -420),
            Rotation = (0, 90), Spin = (-420, 420), Colors = [Palette.Yellow, Palette.Green, Palette.Blue, Palette.Red, Color.White],
        });

    private static ClipPlayer Opening(Node group, Clip clip)
    {
        var anim = group.Add(new ClipPlayer { PlayOnShow = true, InRealTime = true });
        anim.Add(clip);
        return anim;
    }
}
