namespace Driftward.Content;

/// <summary>The story's opening in four moving pictures. A tap turns the page early.</summary>
public static class Prologue
{
    private const float PageSeconds = 6, FadeSeconds = .5f, LettersASecond = 60;

    private static readonly (string Art, string TextKey, Action<Node> Stage)[] Pages =
    [
        ("harbour", GameDataKeys.Localize_Prologue1, Harbour),
        ("storm", GameDataKeys.Localize_Prologue2, Storm),
        ("overrun", GameDataKeys.Localize_Prologue3, Overrun),
        ("setting-sail", GameDataKeys.Localize_Prologue4, SettingSail),
    ];

    public static UI_Prologue_Manager Build(Node parent)
    {
        var (root, group) = Kit.Frame(parent, "Prologue");
        var player = root.Add(new ClipPlayer { InRealTime = true });
        var prologue = root.Add(new UI_Prologue_Manager { groupObj = group, groupAnim = player, groupAniClipArr = new Clip[Pages.Length] });
        Node? previous = null;
        foreach (var (index, (art, textKey, stage)) in Pages.Index())
        {
            var page = Kit.Layer(group, $"Page{index + 1}").Hidden();
            var picture = Kit.Back(page, $"prologue/{art}").Node;
            stage(picture);
            var caption = Caption(page, textKey);
            var clip = new Clip(art, PageSeconds)
                .Show(page, 0)
                .Fade(page, Curve.Linear((0, 0), (FadeSeconds, 1)))
                .Scale(picture, Curve.Linear((0, 1.12f), (PageSeconds, 1.05f)))
                .Drive(time => caption.VisibleCount = (int)(Math.Max(0, time - FadeSeconds) * LettersASecond))
                .OnEnd(() => prologue.CallAni_GroupOpenDone_Func(index));
            if (previous is not null) clip.Show(previous, 0, until: FadeSeconds);
            prologue.groupAniClipArr[index] = player.Add(clip);
            previous = page;
        }

        Kit.Hint(group).Bottom(8).Saying(GameDataKeys.Localize_UIPrologueNext);
        Kit.Layer(group, "NextPage").Add(new Button()).Clicked += prologue.CallBtn_Next_Func;
        return prologue;
    }

    private static Label Caption(Node page, string textKey) =>
        Kit.InkText(Kit.Image(page, "map/parchment", 1016, 320).Bottom(112).Node, 46, 0).Stretched(72, 52, 72, 52).Saying(textKey);

    private static void Harbour(Node picture)
    {
        Actor(picture, "heroes/ragnar", 340, -300, 340).Hopping(0, 1.9f);
        Actor(picture, "heroes/robin", -350, -300, 340, facesRight: true).Hopping(24, 1.1f);
        Actor(picture, "heroes/thebe", 190, -400, 340).Hopping(40, .8f);
        Actor(picture, "heroes/nana", -200, -410, 360, facesRight: true).Hopping(20, 1.3f);
        Actor(picture, "heroes/red", 0, -470, 420).Hopping(0, 1.6f);
        Kit.Sparkles(Kit.Box(picture, "water").At(200, 60), 600, 240);
    }

    private static void Storm(Node picture)
    {
        picture.Looping(2.6f, (clip, deck) => clip.Rotate(deck, Curve.Smooth((0, -1.3f), (1.3f, 1.3f), (2.6f, -1.3f))));
        SweptAway(Actor(picture, "heroes/robin", -120, -120, 300), x: -900, delay: 1);
        SweptAway(Actor(picture, "heroes/thebe", 200, -160, 300), x: 800, delay: 2);
        Actor(picture, "heroes/nana", 180, -420, 380).Hopping(8, .3f);
        Actor(picture, "heroes/red", -130, -460, 420, facesRight: true).Hopping(0, .7f);
        picture.AddChild("rain", 200, 1000).Add(new ParticleEmitter
        {
            Sprite = Sprite.Get("prologue/raindrop"), InRealTime = true, Loop = true, Duration = 1, Rate = 90, Area = new Vector2(900, 40),
            Direction = (255, 255), FacesDirection = true, Speed = (2000, 2600), Size = (70, 130), Life = (.9f, .9f),
        });
        Kit.Wash(picture, Color.White).Looping(3.2f, (clip, flash) => clip.Fade(flash, Curve.Linear((.7f, 0), (.76f, .55f), (1.2f, 0))));
    }

    private static void Overrun(Node picture)
    {
        Actor(picture, "monsters/troll", 0, -250, 380).Hopping(0, 1.4f);
        Actor(picture, "monsters/goblin", -300, -290, 300, facesRight: true).Hopping(30, .7f);
        Actor(picture, "monsters/bee", 310, -230, 260).Hopping(50, 1);
        Actor(picture, "monsters/mushroom", 220, -460, 320).Hopping(20, .9f);
        Actor(picture, "monsters/pink-slime", -170, -470, 320, facesRight: true).Hopping(70, .8f);
        picture.AddChild("embers", 0, -200).Add(new ParticleEmitter
        {
            Sprite = Sprite.Get("ui/glow"), InRealTime = true, Loop = true, Duration = 1, Rate = 14, Area = new Vector2(540, 300),
            Direction = (70, 110), Speed = (80, 220), Size = (24, 52), Life = (1.5f, 2.5f), Colors = [Palette.Fire, Palette.Yellow],
        });
    }

    private static void SettingSail(Node picture)
    {
        picture.Bobbing(14, 3);
        Kit.Rays(Kit.Box(picture, "sun").At(0, 320), 900, Color.White.WithAlpha(.25f));
        Actor(picture, "heroes/nana", 170, -420, 420).Hopping(36, .9f);
        Actor(picture, "heroes/red", -140, -440, 480, facesRight: true).Hopping(0, 1.6f);
        Kit.Sparkles(Kit.Box(picture, "sky").At(0, 300), 1000, 600);
    }

    /// <summary>A figure that stands with its feet on a point of the picture.</summary>
    private static Node Actor(Node picture, string figure, float x, float y, float size, bool facesRight = false)
    {
        var feet = Kit.Box(picture, "actor").At(x, y);
        var body = Kit.Icon(feet, null, size);
        body.Sprite = Figure.Get($"figures/{figure}").Still();
        (body.Node.Pivot, body.Node.LocalScale) = (Figure.Feet / body.Sprite.Size, new Vector2(facesRight ? -1 : 1, 1));
        return feet;
    }

    private static void Hopping(this Node actor, float height, float seconds) => actor.Looping(seconds, (clip, _) => clip
        .Nudge(actor, 0, Curve.Smooth((0, 0), (seconds / 2, height), (seconds, 0)))
        .Scale(actor, Curve.Smooth((0, 1.02f), (seconds / 2, .99f), (seconds, 1.02f)), Curve.Smooth((0, .97f), (seconds / 2, 1.02f), (seconds, .97f))));

    private static void SweptAway(Node actor, float x, float delay)
    {
        float end = delay + 2.4f;
        actor.Add(new ClipPlayer { PlayOnShow = true, InRealTime = true }).Add(new Clip("SweptAway", end)
            .Nudge(actor, Curve.Smooth((delay, 0), (end, x)), Curve.Smooth((delay, 0), (end, 700)))
            .Rotate(actor, Curve.Smooth((delay, 0), (end, -x / 2)))
            .Scale(actor, Curve.Linear((delay, 1), (end, .4f))));
    }
}
