/*
 * Builds the scenery behind a hero and returns the images whose look depends on the element as one
 * BgData. Sky, walls and floor go into the hall, while the two steps of the dais go onto the stage
 * and so move with the hero. Side makes one wall with its brazier, and a negative facing mirrors
 * it for the other end. Weather makes three emitters, hidden at first, in a fixed order that their
 * user relies on to tell them apart.
 */
namespace Driftward.Content;

/// <summary>The hall of the hero screen: an arch between two braziers, over a dais, all in the colours of the hero's element.</summary>
internal static class HeroHall
{
    private const float WallHeight = 960;

    /// <param name="stage">The place of the hero's feet, which carries the dais along.</param>
    public static UI_HeroInfo_Manager.BgData Build(Node hall, Node stage)
    {
        var sky = Kit.Wash(hall, Color.White).TopBand(WallHeight);
        // The rays are 1300 across, more than the wall's height of 960, so the clipper cuts them
        // off at the edges of the sky.
        var light = Kit.Icon(Kit.Layer(sky.Node, "light").Add(new Clipper()).Node, "ui/rays", 1300).At(0, -180).Spinning(40);
        var (left, right) = (Side(hall, 1), Side(hall, -1));
        Kit.Image(hall, "hall/floor", 1080, 400).Top(WallHeight);

        var lowerStep = Kit.Image(stage, "hall/dais", 860, 258).At(0, -66);
        var upperStep = HeroWidgets.Dais(stage, 620, Color.White);
        return new()
        {
            bgGrad = sky, backGraImg = light, wallImgArr = [left.Wall, right.Wall], fireGradArr = [left.Fire, right.Fire],
            stairGImgArr = [lowerStep], stairCImgArr = [upperStep],
        };
    }

    /// <summary>Embers that rise, snow and leaves that fall: Fire, Ice and Grass.</summary>
    public static ParticleEmitter[] Weather(Node parent) =>
    [
        Drift(parent, "effects/flame", 90, spin: 10),
        Drift(parent, "effects/snowflake", -90, spin: 60),
        Drift(parent, "effects/leaf", -60, spin: 120),
    ];

    private static (Image Wall, Image Fire) Side(Node hall, float facing)
    {
        var side = Kit.Box(hall, "side", 1080, WallHeight).Top(0);
        // The box spans the full width of 1080 and the wall fills its left half. A scale of -1
        // turns it about the middle, so the same wall and brazier land in the right half.
        side.LocalScale = new Vector2(facing, 1);
        var wall = Kit.Image(side, "hall/wall", 540, WallHeight).Left(0);
        wall.Fit = Image.Fitting.Stretch;

        var brazier = Kit.Box(side, "brazier").Left(108, 10);
        Kit.Icon(brazier, "ui/glow", 380).At(0, 70).Tinted(Color.White.WithAlpha(.35f)).Pulsing(.12f, 1.4f);
        // Each curve ends on the value it began with, 1 for the scales and -3 for the angle, so
        // the loop has no jump.
        var fire = Kit.Image(brazier, "hall/flame", 120, 160).Bottom(-16).Looping(.9f, (clip, node) => clip
            .Scale(node, Curve.Smooth((0, 1), (.25f, .92f), (.9f, 1)), Curve.Smooth((0, 1), (.25f, 1.12f), (.6f, .94f), (.9f, 1)))
            .Rotate(node, Curve.Smooth((0, -3), (.45f, 3), (.9f, -3))));
        Kit.Image(brazier, "hall/brazier", 150, 130).Top(-6);
        return (wall, fire);
    }

    /// <summary>
    /// The direction spreads by 20 degrees to each side: 90 gives 70 to 110, which is upwards, and
    /// -90 gives -110 to -70.
    /// </summary>
    private static ParticleEmitter Drift(Node parent, string art, float direction, float spin) =>
        parent.AddChild("weather", 0, 340).Hidden().Add(new ParticleEmitter
        {
            Sprite = Sprite.Get(art), InRealTime = true, Loop = true, Duration = 1, Rate = 4, Area = new Vector2(480, 340),
            Size = (22, 44), Life = (2, 3.2f), Speed = (40, 90), Direction = (direction - 20, direction + 20), Spin = (-spin, spin),
            OpacityOverLife = Curve.Linear((0, 0), (.2f, .9f), (.7f, .9f), (1, 0)),
        });
}
