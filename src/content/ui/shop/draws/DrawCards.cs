/*
 * Builds the cards that are turned over to show what was drawn. Hero and Equipment each make a
 * Look, which holds the parts they share: the halo, the turning card, the particles by grade and
 * two opening clips. They then put their own script on it through Wired. A click goes to that
 * script; while a clip plays, it reads the grade from the script, lights the halo to match and
 * calls the script back when the card is edge on and at the end.
 */
namespace Driftward.Content;

/// <summary>The templates of the cards of a draw. The better the grade, the more light comes out when one is turned over.</summary>
public static class DrawCards
{
    private const float TurnTime = .14f, SettleTime = .36f;

    private static LocalizationSystem_Manager Texts => LocalizationSystem_Manager.Instance;

    public static Node Hero()
    {
        // The function for the name is only stored here. It runs while a clip plays, when the
        // front bears the drawn hero.
        var look = new Look(HeroCards.CardSize, "shop/card-back", front => Texts.GetLcz_Func(Shown<UI_HeroCard_Script>(front).GetHeroType));
        look.Name.Sized(196, 44).Bottom(8);
        return look.Wired(new UI_GachaElem_Hero_Script
        {
            elemTrf = look.Front, anim = look.Anim, openAni = look.Quick, openAni2 = look.Slow,
            backPsDic = look.Rings, openPsDic = look.Sparks, openDonePsDic = look.Fireworks,
        });
    }

    public static Node Equipment()
    {
        var look = new Look(
            ItemIcons.Cell * 1.5f, "ui/slot-rare", front => Texts.GetLcz_Func(Shown<UI_ItemElem_Equip_Script>(front).GetEquipType));
        // The name hangs outside the card: at 96 high and 100 below the bottom edge, it starts 4
        // under the card.
        look.Name.Sized(300, 96).Aligned(.5f, 1).Bottom(-100).Size = 38;
        // The chest is a child of the back, so it vanishes with it when the card turns.
        Kit.Icon(look.Back.Node, "shop/chest-normal", 240);
        return look.Wired(new UI_GachaElem_Equip_Script
        {
            elemTrf = look.Front, anim = look.Anim, openAni = look.Quick, openAni2 = look.Slow,
            backPsDic = look.Rings, openPsDic = look.Sparks, openDonePsDic = look.Fireworks,
        });
    }

    /// <summary>
    /// Throws if the front holds no such script, so the result must be on the front before a clip
    /// reaches the turn.
    /// </summary>
    private static T Shown<T>(Node front) where T : class => front.GetAllBelow<T>().First();

    private static Color ColorOf(HeroGrade grade) => DataBase_Manager.Instance.ui.GetHeroGradeColor_Func(grade);

    /// <param name="describe">Is given the grade's rank, from 0 for Normal, and its colour.</param>
    private static Dictionary<HeroGrade, ParticleEmitter> ByGrade(
        Node parent, HeroGrade least, Func<int, Color, ParticleEmitter> describe) =>
        HeroCards.BaseGrades.Index().Where(grade => grade.Item >= least).ToDictionary(
            grade => grade.Item, grade => parent.AddChild("particles").Hidden().Add(describe(grade.Index, ColorOf(grade.Item))));

    /// <summary>
    /// The script needs the clips and the clips need the script. The clips therefore refer to the
    /// card field, which is read only when they play, and Wired fills it in after the Look is
    /// built.
    /// </summary>
    private sealed class Look
    {
        private readonly Node root, turning;
        private readonly KitButton button;
        private readonly Image rays, glow, flash;
        private readonly Func<Node, string> nameOf;
        private UI_GachaElem_Script card = null!;

        /// <param name="nameOf">Is given the front, with the result on it.</param>
        public Look(Vector2 size, string backArt, Func<Node, string> nameOf)
        {
            this.nameOf = nameOf;
            root = new Node("DrawCard") { SizeDelta = size };
            var halo = root.AddChild("halo");
            glow = Kit.Image(halo, "ui/glow", size.X * 2.3f, size.Y * 2.3f);
            rays = Kit.Icon(halo, "ui/rays", size.Y * 2.2f).Spinning(10);
            // Rings close in on the card, shrinking to a quarter. Rank 1 has a rate of 0 and so
            // gets just the single burst; rank 2 adds 3 a second. Grades below Rare have no entry,
            // so a lookup must allow for that. Made before the card, the rings lie behind it.
            Rings = ByGrade(root, HeroGrade.Rare, (rank, color) => new()
            {
                Sprite = Sprite.Get("effects/ring"), Colors = [color], Burst = 1, Rate = 3 * (rank - 1), Duration = .5f,
                Life = (.4f, .4f), Size = (700, 700), SizeOverLife = Curve.Smooth((0, 1), (1, .25f)),
                OpacityOverLife = Curve.Linear((0, 0), (.5f, 1), (1, 0)),
            });

            button = Kit.Tappable(root, "TurnCard", size.X, size.Y);
            // What hangs on this node swells, trembles and turns as one, while the halo beside it
            // has its own scale.
            turning = Kit.Layer(button.Face, "turning");
            Back = Kit.Back(turning, backArt);
            Back.ShineInterval = 2;
            Front = Kit.Layer(turning, "front");
            Name = Kit.Text(turning, 32, 0);
            flash = Kit.Rounded(turning, Color.White, 0, 0).Stretched(4);

            // Every base grade from Normal has an entry here, and the burst grows by 5 a rank: 6,
            // 11, 16. Sparks and fireworks are made after the card and so fly in front of it.
            Sparks = ByGrade(root, HeroGrade.Normal, (rank, color) => new()
            {
                Sprite = Sprite.Get("ui/sparkle"), Colors = [color, Color.White], Burst = 6 + 5 * rank, Area = size / 2,
                Life = (.5f, .9f), Size = (24, 44 + 8 * rank), Speed = (250, 500 + 120 * rank), Drag = 4,
            });
            // Starts at Epic; lower grades have no entry. At rank 2 there are 18 stars, with a top
            // speed of 1400.
            Fireworks = ByGrade(root, HeroGrade.Epic, (rank, color) => new()
            {
                Sprite = Sprite.Get("effects/star"), Colors = [color, Palette.Gold, Color.White], Burst = 18 * (rank - 1),
                Life = (.9f, 1.6f), Size = (28, 64), Speed = (600, 500 * rank + 400), Drag = 3.5f, Gravity = new Vector2(0, -360),
                Spin = (-360, 360),
            });

            Anim = root.Add(new ClipPlayer());
            Quick = Anim.Add(Opening("Open", halo, windUp: .12f, swell: 1.1f));
            Slow = Anim.Add(Opening("OpenEpic", halo, windUp: .7f, swell: 1.3f));
        }

        public Image Back { get; }

        public Node Front { get; }

        public Label Name { get; }

        public ClipPlayer Anim { get; }

        public Clip Quick { get; }

        public Clip Slow { get; }

        public Dictionary<HeroGrade, ParticleEmitter> Rings { get; }

        public Dictionary<HeroGrade, ParticleEmitter> Sparks { get; }

        public Dictionary<HeroGrade, ParticleEmitter> Fireworks { get; }

        /// <summary>
        /// Must be called before a clip plays, since the clips use the card set here. It returns
        /// the root, which is the finished template.
        /// </summary>
        public Node Wired(UI_GachaElem_Script script)
        {
            card = root.Add(script);
            button.Clicked += script.CallBtn_Func;
            return root;
        }

        /// <summary>The card swells and trembles, turns on its edge, and settles face up in its grade's light.</summary>
        private Clip Opening(string name, Node halo, float windUp, float swell)
        {
            // Quick, with a wind-up of .12, is edge on at .26, face up at .40 and done at .76;
            // Slow, with .7, at .84, .98 and 1.34. The turn is drawn flat: the width goes to 0 at
            // the edge while the height does not, and at that moment the back gives way to the
            // front and the name. The trembling grows with time and stops when the wind-up ends.
            float edgeOn = windUp + TurnTime, faceUp = edgeOn + TurnTime, end = faceUp + SettleTime;
            return new Clip(name, end)
                .Scale(turning,
                    Curve.Smooth((0, 1), (windUp, swell), (edgeOn, 0), (faceUp, swell + .1f), (end, 1)),
                    Curve.Smooth((0, 1), (windUp, swell), (faceUp, swell + .1f), (end, 1)))
                .Drive(time => turning.LocalRotation = time < windUp ? 10 * time * MathF.Sin(time * 70) : 0)
                .Show(Back.Node, 0, edgeOn)
                .Show(Front, edgeOn)
                .Show(Name.Node, edgeOn)
                .Event(edgeOn, () => Name.Text = nameOf(Front))
                .Fade(flash.Node, Curve.Linear((windUp / 2, 0), (edgeOn, .9f), (end, 0)))
                .Scale(halo, Curve.Smooth((0, 0), (windUp, swell - .6f), (faceUp, 1.5f), (end, 1)))
                .Drive(_ => LightUp(card.Grade))
                .Event(edgeOn, () => card.CallAni_OpenStart_Func())
                .OnEnd(() => card.CallAni_OpenDone_Func());
        }

        private void LightUp(HeroGrade grade)
        {
            // Runs again and again while a clip plays, so the light follows the card's present
            // grade even when the object is used for another draw. Normal glows faintly at .25 and
            // other grades at .8; rays show from Epic up, their colour drawn 30 percent towards
            // white.
            glow.Color = ColorOf(grade).WithAlpha(grade == HeroGrade.Normal ? .25f : .8f);
            (rays.Node.Shown, rays.Color) = (grade >= HeroGrade.Epic, Color.Lerp(ColorOf(grade), Color.White, .3f));
        }
    }
}
