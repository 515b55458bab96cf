/*
 * Builds the opening story as one clip for each entry of Pages. Build makes a hidden layer per
 * entry, lets the entry's stage method fill the picture with figures and effects, and stores the
 * clip in the manager's array under the same index. The manager receives the taps and the end of
 * each clip, so the turning of pages is in its hands. The stage methods share Actor for placing
 * figures, and Storm also uses SweptAway.
 */
namespace Driftward.Content;

/// <summary>The story's opening in four moving pictures. A tap turns the page early.</summary>
public static class Prologue
{
    /// <summary>
    /// A caption has 6 - .5 = 5.5 seconds to appear, which is 330 letters at this pace. A longer
    /// text would still be incomplete when its page ends.
    /// </summary>
    private const float PageSeconds = 6, FadeSeconds = .5f, LettersASecond = 60;

    /// <summary>
    /// The order here fixes the clip indices that the manager is given, and the length sizes its
    /// array, so a page is added by adding an entry.
    /// </summary>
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
            // The stage fills the picture and not the page, so the figures share its slow zoom
            // while the caption keeps still.
            stage(picture);
            var caption = Caption(page, textKey);
            // Letters wait for the fade: Math.Max holds the count at 0 until .5 seconds, and at
            // 1.5 seconds 60 are visible. The index is fresh in each turn of the loop, so the end
            // callback reports its own page.
            var clip = new Clip(art, PageSeconds)
                .Show(page, 0)
                .Fade(page, Curve.Linear((0, 0), (FadeSeconds, 1)))
                .Scale(picture, Curve.Linear((0, 1.12f), (PageSeconds, 1.05f)))
                .Drive(time => caption.VisibleCount = (int)(Math.Max(0, time - FadeSeconds) * LettersASecond))
                .OnEnd(() => prologue.CallAni_GroupOpenDone_Func(index));
            // The page before stays visible during the fade, so the new one appears over it and
            // not over an empty screen. The first page has none before it.
            if (previous is not null) clip.Show(previous, 0, until: FadeSeconds);
            prologue.groupAniClipArr[index] = player.Add(clip);
            previous = page;
        }

        Kit.Text(group, 34, 960, 88).Bottom(20).Saying(GameDataKeys.Localize_UIPrologueNext);
        // Added after the pages, so it lies over them and catches a tap anywhere. The rest time
        // keeps a hurried double tap from turning two pages.
        Kit.Layer(group, "NextPage").Add(new Button { RestTime = Pointer.QuickDoubleClickTime }).Clicked += prologue.CallBtn_Next_Func;
        return prologue;
    }

    /// <summary>
    /// Returns the label, not the parchment, because Build reveals its letters over time. The
    /// margins leave 872 by 216 for the text.
    /// </summary>
    private static Label Caption(Node page, string textKey) =>
        Kit.InkText(Kit.Image(page, "map/parchment", 1016, 320).Bottom(112).Node, 46, 0).Stretched(72, 52, 72, 52).Saying(textKey);

    /// <summary>
    /// Figures are added from back to front, with the nearest ones lowest and last.
    /// </summary>
    private static void Harbour(Node picture)
    {
        Actor(picture, Hero(HeroType.Ragnar), 350, -290, 290);
        Actor(picture, Hero(HeroType.Robin), -360, -290, 290, facesRight: true).Bobbing(24, 1.1f);
        Actor(picture, Hero(HeroType.Thebe), 230, -420, 300).Bobbing(40, .8f);
        Actor(picture, Hero(HeroType.Nana), -240, -420, 310, facesRight: true);
        Actor(picture, Hero(HeroType.Red), 0, -450, 360);
        Kit.Sparkles(Kit.Box(picture, "water").At(200, 60), 600, 240);
    }

    private static void Storm(Node picture)
    {
        // The picture itself rocks, so the crew, the rain and the lightning tilt with it. The
        // page's clip only scales this node, so the two motions do not clash.
        picture.Looping(2.6f, (clip, deck) => clip.Rotate(deck, Curve.Smooth((0, -1.3f), (1.3f, 1.3f), (2.6f, -1.3f))));
        // Robin is gone by 3.4 seconds and Thebe by 4.4, both well within the six seconds of the
        // page.
        SweptAway(Actor(picture, Hero(HeroType.Robin), -120, -120, 260, clip: ClipNames.Move), x: -900, delay: 1);
        SweptAway(Actor(picture, Hero(HeroType.Thebe), 200, -160, 260, clip: ClipNames.Move), x: 800, delay: 2);
        Actor(picture, Hero(HeroType.Nana), 180, -420, 330, clip: ClipNames.Move);
        Actor(picture, Hero(HeroType.Red), -150, -450, 360, facesRight: true);
        // Both ends of the direction are 255 degrees, so the drops fall on one slant, down and a
        // little to the left.
        picture.AddChild("rain", 200, 1000).Add(new ParticleEmitter
        {
            Sprite = Sprite.Get("prologue/raindrop"), InRealTime = true, Loop = true, Duration = 1, Rate = 90, Area = new Vector2(900, 40),
            Direction = (255, 255), FacesDirection = true, Speed = (2000, 2600), Size = (70, 130), Life = (.9f, .9f),
        });
        // Last, so that the flash covers everything. It peaks at .76 seconds, is gone by 1.2, and
        // then rests for two seconds before the loop starts again.
        Kit.Wash(picture, Color.White).Looping(3.2f, (clip, flash) => clip.Fade(flash, Curve.Linear((.7f, 0), (.76f, .55f), (1.2f, 0))));
    }

    private static void Overrun(Node picture)
    {
        // The troll comes first and so stands behind the others.
        Actor(picture, Monster(MonsterType.Troll), 0, -250, 330);
        Actor(picture, Monster(MonsterType.Goblin), -310, -290, 260, facesRight: true, ClipNames.Attack);
        Actor(picture, Monster(MonsterType.Bee), 320, -230, 230).Bobbing(50, 1);
        Actor(picture, Monster(MonsterType.Mushroom), 220, -450, 280, clip: ClipNames.Move);
        Actor(picture, Monster(MonsterType.PinkSlime), -170, -460, 280, facesRight: true, ClipNames.Move);
        picture.AddChild("embers", 0, -200).Add(new ParticleEmitter
        {
            Sprite = Sprite.Get("ui/glow"), InRealTime = true, Loop = true, Duration = 1, Rate = 14, Area = new Vector2(540, 300),
            Direction = (70, 110), Speed = (80, 220), Size = (24, 52), Life = (1.5f, 2.5f), Colors = [Palette.Fire, Palette.Yellow],
        });
    }

    private static void SettingSail(Node picture)
    {
        // The whole scene rises and falls together, and Nana's own bobbing comes on top of that.
        picture.Bobbing(14, 3);
        Kit.Rays(Kit.Box(picture, "sun").At(0, 320), 900, Color.White.WithAlpha(.25f));
        Actor(picture, Hero(HeroType.Nana), 190, -420, 360).Bobbing(36, .9f);
        Actor(picture, Hero(HeroType.Red), -160, -440, 410, facesRight: true);
        Kit.Sparkles(Kit.Box(picture, "sky").At(0, 300), 1000, 600);
    }

    private static SkeletonData Hero(HeroType hero) => Figures.Of(hero, HeroGrade.Normal);

    private static SkeletonData Monster(MonsterType monster) => Figures.Of(monster, MonsterGrade.Normal);

    /// <summary>A figure that stands with its feet on a point of the picture.</summary>
    private static Node Actor(
        Node picture, SkeletonData figure, float x, float y, float height, bool facesRight = false, string clip = ClipNames.Idle)
    {
        // Figures look to the left unless mirrored, which is why those on the left of a scene ask
        // to face right.
        var actor = Figures.Show(picture, height, figure).At(x, y);
        actor.ScaleX = facesRight ? -1 : 1;
        actor.Play(clip, loop: true);
        return actor.Node;
    }

    /// <summary>
    /// Starts when the figure is shown and waits for the delay. With x = -900 and a delay of 1, the
    /// figure flies 900 left and 700 up between 1 and 3.4 seconds, turns by 450 degrees and shrinks
    /// to .4. The sign of x sets the direction of the spin too.
    /// </summary>
    private static void SweptAway(Node actor, float x, float delay)
    {
        float end = delay + 2.4f;
        actor.OnShow(new Clip("SweptAway", end)
            .Nudge(actor, Curve.Smooth((delay, 0), (end, x)), Curve.Smooth((delay, 0), (end, 700)))
            .Rotate(actor, Curve.Smooth((delay, 0), (end, -x / 2)))
            .Scale(actor, Curve.Linear((delay, 1), (end, .4f))));
    }
}
