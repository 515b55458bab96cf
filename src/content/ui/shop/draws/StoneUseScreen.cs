/*
 * Builds the screen on which a stone is struck until grades break out of it. Build assembles the
 * stone, its two clips, the rays and the particle bursts, and hands them to the manager, which
 * gets the touches and the end of each hit through its callbacks. GradeGlow works the other way:
 * it watches the manager's RevealedGrade and recolours the stone, cracks, aura and shards when
 * that changes. The emitters are built hidden, and nested ones are marked as shown so that they
 * appear along with their parent.
 */
namespace Driftward.Content;

/// <summary>A great stone over an altar. It takes the colour of each grade that breaks out of it, and cracks further.</summary>
public static class StoneUseScreen
{
    private const int RayCount = 9;

    public static UI_StoneUse_Manager Build(Node parent)
    {
        var page = Kit.Screen(parent, "StoneUse", Color.Hex(0x140E2E), Color.Hex(0x43307F));
        var centre = Kit.Box(page.Body, "centre").At(0, 120);
        var aura = Kit.Icon(centre, "ui/glow", 1300).Pulsing(.12f, 2);
        Kit.Icon(centre, "effects/rune-circle", 940).Tinted(Color.White.WithAlpha(.18f)).Spinning(40);
        UI_StoneUse_Manager.ShineElem[] rays = [.. Enumerable.Range(0, RayCount).Select(_ => Ray(centre))];
        Kit.Image(centre, "shop/stone-altar", 720, 320).At(0, -480);
        Kit.Sparkles(centre, 900, 1000);

        // The clips animate this box, while GradeGlow scales the rock inside it. Keeping the two
        // nodes apart lets a hit and the swell of a reveal run together without overwriting each
        // other's scale.
        var stone = Kit.Box(centre, "stone");
        var rock = Kit.Image(stone, "shop/hero-stone", 520, 600);
        var cracks = Kit.Back(rock.Node, "shop/hero-stone-cracks");
        cracks.FillFrom = Image.FillWay.Clockwise;

        var anim = stone.Add(new ClipPlayer());
        // Besides the float of 28 units, the clip holds scale at 1 and rotation at 0, which clears
        // any pose left by a hit that was cut short.
        var idle = anim.Add(new Clip("Idle", 2.4f) { Loop = true }
            .Move(stone, 0, Curve.Smooth((0, 0), (1.2f, 28), (2.4f, 0))).Scale(stone, 1).Rotate(stone, 0));
        // A squash and rebound: at .06 seconds the stone is 1.14 wide and .86 tall, at .16 it is
        // .95 by 1.06, and at .3 it is back at rest. Every curve ends on the resting value, so
        // Idle can follow without a jump.
        var hit = anim.Add(new Clip("Hit", .3f)
            .Move(stone, 0, Curve.Smooth((0, 0), (.06f, -24), (.3f, 0)))
            .Scale(stone,
                Curve.Smooth((0, 1), (.06f, 1.14f), (.16f, .95f), (.3f, 1)),
                Curve.Smooth((0, 1), (.06f, .86f), (.16f, 1.06f), (.3f, 1)))
            .Rotate(stone, Curve.Smooth((0, 0), (.07f, 6), (.17f, -4), (.3f, 0))));

        var description = Kit.Text(page.Body, 56, 960, 160).Bottom(200).Pulsing(.05f);
        var screen = page.Root.Add(new UI_StoneUse_Manager
        {
            groupObj = page.Group, descTmp = description, stoneAnim = anim, idleClip = idle, hitClip = hit, shineElemArr = rays,
            hitPs = Shards(centre, count: 7, size: 44, speed: 900), crushPs = Shockwave(Shards(centre, count: 34, size: 84, speed: 1800)),
            shinePs = Flare(centre, "ui/glow", size: 900, life: .3f, Curve.Linear((0, .8f), (1, 0))),
            whiteOutPs = WhiteOut(Kit.Box(page.Group, "light").At(0, 120)),
        });
        hit.OnEnd(screen.CallAni_HitDone_Func);
        // Needs the finished manager, since it reads RevealedGrade and tints hitPs and crushPs
        // through it.
        stone.Add(new GradeGlow(screen, rock, cracks, aura));
        Kit.Layer(page.Group, "Stone").Add(new Button()).Clicked += screen.CallBtn_Touch_Func;
        return screen;
    }

    /// <summary>
    /// The pivot at the middle of the lower edge makes the ray grow outwards from the stone's
    /// centre. It flares to 1.9 times its width at .12 seconds, then narrows to 1 while its length
    /// stays full.
    /// </summary>
    private static UI_StoneUse_Manager.ShineElem Ray(Node centre)
    {
        var ray = Kit.Image(centre, "shop/stone-ray", 320, 1280);
        (ray.Node.Pivot, ray.Additive) = (new Vector2(.5f, 0), true);
        var anim = ray.Node.Add(new ClipPlayer());
        anim.Add(new Clip("Shine", .6f).Scale(ray.Node, Curve.Smooth((0, 0), (.12f, 1.9f), (.6f, 1)), Curve.Smooth((0, 0), (.15f, 1))));
        return new() { image = ray, shineAnim = anim };
    }

    /// <summary>
    /// Size and speed range from half the given value up to the whole: a size of 84 yields chips of
    /// 42 to 84.
    /// </summary>
    private static ParticleEmitter Shards(Node centre, int count, float size, float speed) => centre.AddChild("shards").Hidden().Add(
        new ParticleEmitter
        {
            Sprite = Sprite.Get("shop/stone-chip"), Burst = count, Area = new Vector2(180), Size = (size / 2, size),
            Speed = (speed / 2, speed), Life = (.6f, 1), Drag = 2, Gravity = new Vector2(0, -1800),
            Rotation = (0, 360), Spin = (-540, 540),
        });

    private static ParticleEmitter Shockwave(ParticleEmitter shards)
    {
        // The ring is a child of the shards and its own node is switched on, so showing the shards
        // is enough to show both.
        Flare(shards.Node, "effects/ring", size: 1800, life: .5f, Curve.Linear((0, 1), (1, 0))).Node.Shown = true;
        return shards;
    }

    private static ParticleEmitter WhiteOut(Node centre)
    {
        // It outlives the reveal, so that the screen is still white when it is hidden.
        const float Life = DataBase_Manager.Define.WhiteOutTime + .2f;
        // Opacity is keyed to the share of life that has passed. The glow reaches full strength at
        // .6, and the larger circle joins from .5 and is opaque at .85, covering what the soft
        // edge of the glow leaves visible.
        var glow = Flare(centre, "ui/glow", size: 3600, Life, Curve.Linear((.1f, 0), (.6f, 1)));
        Flare(glow.Node, "ui/circle", size: 4800, Life, Curve.Linear((.5f, 0), (.85f, 1))).Node.Shown = true;
        return glow;
    }

    /// <summary>
    /// A single particle that grows from a quarter of its size to the whole: 900 starts at 225.
    /// </summary>
    private static ParticleEmitter Flare(Node parent, string art, float size, float life, Curve opacity) =>
        parent.AddChild("flare").Hidden().Add(new ParticleEmitter
        {
            Sprite = Sprite.Get(art), Burst = 1, Size = (size, size), Life = (life, life),
            SizeOverLife = Curve.Linear((0, .25f), (1, 1)), OpacityOverLife = opacity,
        });

    private sealed class GradeGlow(UI_StoneUse_Manager screen, Image rock, Image cracks, Image aura) : Component, IUpdated
    {
        private static readonly Color Unbroken = Color.Hex(0xB9B0DC);

        /// <summary>
        /// The grade now on display. Update compares against it, so the colours are set on a change
        /// and not in each frame.
        /// </summary>
        private HeroGrade shown;

        public void Update()
        {
            if (screen.RevealedGrade == shown) return;
            Show(screen.RevealedGrade);
            // Show has just set the rock to 1.3 for a real grade, and this springs it back to 1
            // over half a second.
            rock.Node.ScaleTo(1, .5f).Eased(Ease.OutElastic);
        }

        /// <summary>
        /// Starts each showing with a whole, uncracked stone, whatever grade was displayed before.
        /// </summary>
        protected override void OnShown() => Show(HeroGrade.None);

        private void Show(HeroGrade grade)
        {
            // Stores the grade and tests it in one step. None takes the Unbroken colour and skips
            // the lookup of a grade colour and id.
            bool isWhole = (shown = grade) == HeroGrade.None;
            var color = isWhole ? Unbroken : DataBase_Manager.Instance.ui.GetHeroGradeColor_Func(grade);
            screen.hitPs.Color = screen.crushPs.Color = Color.Lerp(color, Color.White, .3f);
            (rock.Color, aura.Color) = (Color.Lerp(color, Color.White, .15f), color.WithAlpha(.7f));
            // The share of the crack picture to reveal. With a highest id of 4, id 0 gives 1/5 and
            // id 4 gives 5/5, so even the lowest grade leaves a crack.
            cracks.Fill = isWhole ? 0 : (EnumChange.GetEnumID_Func(grade) + 1f) / (DataBase_Manager.Hero.MaxGradeID + 1);
            rock.Scaled(isWhole ? 1 : 1.3f);
        }
    }
}
