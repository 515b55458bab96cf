using static Driftward.Content.Cel;
using static Driftward.Platform.Curve;

namespace Driftward.Content;

// The motifs that the effects share. Heights are measured from the effect's own position, which is mostly the feet.
// In a lasting effect a count of particles means that many a second.
internal sealed partial class EffectDraft
{
    public const float Chest = .8f;

    private static readonly Curve Dwindle = Smooth((0, .5f), (.15f, 1), (.7f, .95f), (1, .2f));

    public EffectDraft Glow(Color color, float width, float y = Chest, float time = .4f) =>
        Show(new("glow", width, time) { Tint = color, Y = y, Lies = Depth.Behind, Size = isLasting ? Pulse : Pop });

    /// <summary>The star of an impact.</summary>
    public EffectDraft Flash(Color color, float width, float y = Chest, float delay = 0) => Show(new("burst", width, .24f)
    {
        Tint = color, Y = y, Delay = delay, Turn = Linear((0, -12), (1, 14)), Size = Smooth((0, .5f), (.3f, 1), (1, .35f)),
        Opacity = Linear((.8f, 1), (1, 0)),
    });

    /// <summary>A ring that runs out over the ground.</summary>
    public EffectDraft Shockwave(Color color, float width, float delay = 0) => Show(new("ring", width, .6f)
    {
        Tint = color, Delay = delay, Lies = Depth.OnGround, Size = Spread, Opacity = Linear((.35f, 1), (1, 0)),
    });

    /// <summary>A turning emblem on the ground.</summary>
    public EffectDraft Sigil(string art, Color color, float width, float time = .9f) => Show(new(art, width, time)
    {
        Tint = color, Lies = Depth.OnGround, Size = isLasting ? 1 : Pop, Turn = Linear((0, 0), (1, isLasting ? 360 : 70)),
    });

    /// <summary>What a blow leaves on the ground.</summary>
    public EffectDraft Scar(string art, Color color, float width) =>
        Show(new(art, width, 1.1f) { Tint = color, Lies = Depth.OnGround, Size = Linear((0, .5f), (.07f, 1)) });

    public EffectDraft Pillar(Color color, float width, float time = .7f) => Show(new("pillar", width, time)
    {
        Tint = color, Lies = Depth.Behind, IsRooted = true, Size = Smooth((0, .6f), (.2f, 1)),
        Stretch = Smooth((0, .2f), (.35f, 1), (1, 1.15f)),
    });

    /// <summary>A picture that pops up and drifts upwards.</summary>
    public EffectDraft Emblem(string art, float width, float y, float time = .9f, Depth lies = Depth.InFront) =>
        Show(new(art, width, time) { Lies = lies, Y = Smooth((0, y - .4f), (.3f, y), (1, y + .25f)), Opacity = Linear((.7f, 1), (1, 0)) });

    /// <summary>A picture that shoots out of the ground and sinks back.</summary>
    public EffectDraft Erupt(string art, float width, float x = 0, float y = 0, float delay = 0) => Show(new(art, width, .7f)
    {
        X = x, Y = y, Delay = delay, Lies = y > 0 ? Depth.Behind : Depth.InFront, IsRooted = true, Size = 1,
        Stretch = Smooth((0, .1f), (.12f, 1.18f), (.25f, 1), (.7f, 1), (1, .1f)), Opacity = Linear((.85f, 1), (1, 0)),
    });

    /// <summary>Eruptions all around an ellipse, one after another.</summary>
    public EffectDraft EruptAround(string art, float width, float radius, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var at = new Vector2(radius, 0).Rotated(20 + 360f * i / count);
            Erupt(art, width * (i % 2 == 0 ? 1 : .8f), at.X, at.Y * Slant, delay: .05f + .015f * i);
        }

        return this;
    }

    public EffectDraft Sparks(int count, float speed, float y, params Color[] colors) => Spray(new()
    {
        Sprite = Art("streak"), Burst = count, Colors = colors, Speed = (speed * .8f, speed * 1.3f), Drag = 6, Life = (.25f, .42f),
        Size = (speed * .06f, speed * .1f), FacesDirection = true, SizeOverLife = Linear((0, 1), (1, .3f)),
    }, y);

    /// <summary>Bits thrown up that fall again.</summary>
    public EffectDraft Debris(string art, int count, float size, float speed, float y = .3f, Color? color = null) => Spray(new()
    {
        Sprite = Art(art), Burst = count, Colors = [color ?? Color.White], Size = (size * .55f, size), Speed = (speed * .55f, speed),
        Direction = (25, 155), Gravity = new(0, -speed * 2), Life = (.6f, .85f), Rotation = (0, 360), Spin = (-400, 400),
        SizeOverLife = Dwindle,
    }, y);

    /// <summary>Bits blown out in all directions that hang in the air.</summary>
    public EffectDraft Scatter(string art, int count, float size, float reach, float y = Chest, Color? color = null) => Spray(new()
    {
        Sprite = Art(art), Burst = count, Colors = [color ?? Color.White], Size = (size * .6f, size),
        Speed = (reach * 2.8f, reach * 5), Drag = 5,
        Life = (.5f, .8f), Rotation = (0, 360), Spin = (-160, 160), SizeOverLife = Dwindle,
    }, y);

    /// <summary>Bits that float up from an area of the given width.</summary>
    public EffectDraft Rise(string art, int count, float size, float width, float y = .4f, Color? color = null) => Spray(new()
    {
        Sprite = Art(art), Rate = isLasting ? count : count / .4f, Duration = .4f, Colors = [color ?? Color.White],
        Size = (size * .6f, size),
        Area = new Vector2(1, Slant) * width / 2, Direction = (85, 95), Speed = (1.4f, 2.6f), Life = (.6f, .95f), SizeOverLife = Dwindle,
    }, y);

    /// <summary>Clouds that roll out along the ground to both sides.</summary>
    public EffectDraft Dust(Color color, float width)
    {
        foreach (var heading in (ReadOnlySpan<float>)[0, 180])
        {
            Spray(new()
            {
                Sprite = Art("puff"), Burst = 5, Colors = [color], Size = (width * .17f, width * .3f),
                Direction = (heading - 24, heading + 24),
                Speed = (width * 1.8f, width * 3.6f), Drag = 6, Gravity = new(0, 1.2f), Life = (.45f, .75f), Spin = (-90, 90),
                SizeOverLife = Dwindle,
            }, y: .1f);
        }

        return this;
    }

    /// <summary>Pictures that circle a point, spaced evenly.</summary>
    public EffectDraft Orbit(string art, int count, float size, float radius, float y, float lap)
    {
        var (across, along) = (Wave(t => radius * float.CosPi(2 * t)), Wave(t => y + radius * .3f * float.SinPi(2 * t)));
        for (var i = 0; i < count; i++)
            Show(new(art, size, lap) { Delay = lap * i / count, X = across, Y = along, Size = Wave(t => 1 - .2f * float.SinPi(2 * t)) });
        return this;
    }

    private static Curve Wave(Func<float, float> at) => Linear([.. Enumerable.Range(0, 17).Select(i => (i / 16f, at(i / 16f)))]);

    private static Sprite Art(string name) => Sprite.Get($"effects/{name}");
}
