namespace Driftward.Platform;

/// <summary>Throws out small sprites, on the field or in a screen. Lengths are in the node's own units, angles in degrees.</summary>
public sealed class ParticleEmitter : Visual, IAnimated
{
    private static readonly Curve FadeOut = Curve.Linear((.6f, 1), (1, 0));

    private readonly List<Particle> particles = [];
    private double clock;
    private float elapsed, owed;
    private bool isEmitting, reportsEnd;

    /// <summary>Raised when the last particle dies after the emission ran out by itself; never after <see cref="Stop"/>.</summary>
    public event Action? Ended;

    public required Sprite Sprite { get; set; }
    public bool PlayOnShow { get; set; } = true;
    public bool InRealTime { get; set; }

    /// <summary>How many particles appear at once at the start of each run.</summary>
    public int Burst { get; set; }

    /// <summary>How many appear a second during <see cref="Duration"/>.</summary>
    public float Rate { get; set; }

    public float Duration { get; set; }
    public bool Loop { get; set; }

    /// <summary>Half the width and height of the ellipse in which particles appear.</summary>
    public Vector2 Area { get; set; }

    public (float Min, float Max) Life { get; set; } = (.4f, .7f);
    public (float Min, float Max) Speed { get; set; }

    /// <summary>Anticlockwise from the X axis: 90 is up.</summary>
    public (float Min, float Max) Direction { get; set; } = (0, 360);

    /// <summary>The width of a particle.</summary>
    public (float Min, float Max) Size { get; set; } = (.2f, .3f);

    public (float Min, float Max) Rotation { get; set; }
    public (float Min, float Max) Spin { get; set; }
    public Vector2 Gravity { get; set; }

    /// <summary>How quickly the starting speed dies away, a second.</summary>
    public float Drag { get; set; }

    /// <summary>Turns each particle's X axis along its starting direction.</summary>
    public bool FacesDirection { get; set; }

    /// <summary>Leaves particles where they appeared when the node moves, as a trail.</summary>
    public bool StaysBehind { get; set; }

    /// <summary>Each particle takes one of these at random.</summary>
    public Color[] Colors { get; set; } = [Color.White];

    /// <summary>Over a particle's life, from 0 to 1.</summary>
    public Curve SizeOverLife { get; set; } = 1;

    public Curve OpacityOverLife { get; set; } = FadeOut;

    public bool IsPlaying => isEmitting || particles.Count > 0;

    /// <summary>Starts a run of this emitter and of those under its node.</summary>
    public void Play()
    {
        foreach (var emitter in Node.GetAllBelow<ParticleEmitter>()) emitter.Begin();
    }

    /// <summary>Stops this emitter and those under its node; living particles fly on unless cleared.</summary>
    public void Stop(bool clear = false)
    {
        foreach (var emitter in Node.GetAllBelow<ParticleEmitter>()) emitter.End(clear);
    }

    void IAnimated.Animate()
    {
        if (!IsPlaying) return;
        float delta = InRealTime ? Time.RealDelta : Time.Delta;
        if (isEmitting && delta > 0) Emit(delta);
        clock += delta;
        int kept = 0;
        for (int i = 0; i < particles.Count; i++)
            if (clock - particles[i].Birth < particles[i].Life) particles[kept++] = particles[i];
        particles.RemoveRange(kept, particles.Count - kept);
        if (!IsPlaying && reportsEnd) Callback.Raise(Ended);
    }

    protected internal override void Draw(Painter painter)
    {
        foreach (var particle in particles)
        {
            float age = (float)(clock - particle.Birth), t = age / particle.Life;
            float travel = Drag > 0 ? (1 - MathF.Exp(-Drag * age)) / Drag : age;
            var origin = StaysBehind ? Node.ToLocal(particle.Origin) : particle.Origin;
            var placement = Matrix3x2.CreateTranslation(-Sprite.Pivot)
                * Matrix3x2.CreateScale(particle.Size * SizeOverLife.At(t) / Sprite.Size.X)
                * Matrix3x2.CreateRotation(float.DegreesToRadians(particle.Rotation + particle.Spin * age))
                * Matrix3x2.CreateTranslation(origin + particle.Velocity * travel + Gravity * (age * age / 2));
            painter.Picture(Sprite, placement, Color * particle.Color.WithAlpha(particle.Color.A * OpacityOverLife.At(t)));
        }
    }

    protected override void OnShown()
    {
        if (PlayOnShow) Begin();
    }

    protected override void OnHidden() => End(clear: true);

    private static float Roll((float Min, float Max) range) => range.Min == range.Max ? range.Min : Rng.Range(range.Min, range.Max);

    private void Begin() => (isEmitting, reportsEnd, elapsed, owed) = (true, true, 0, Burst);

    private void End(bool clear)
    {
        (isEmitting, reportsEnd) = (false, false);
        if (clear) particles.Clear();
    }

    private void Emit(float delta)
    {
        elapsed += delta;
        for (owed += Rate * delta; owed >= 1; owed--)
        {
            var origin = Area == Vector2.Zero ? Area : Rng.InsideUnitCircle * Area;
            float direction = Roll(Direction);
            particles.Add(new Particle(
                clock, Roll(Life), StaysBehind ? Node.ToWorld(origin) : origin, new Vector2(Roll(Speed), 0).Rotated(direction), Roll(Size),
                Roll(Rotation) + (FacesDirection ? direction : 0), Roll(Spin), Colors[Rng.Range(0, Colors.Length)]));
        }
        if (elapsed < Duration) return;
        if (Loop) (elapsed, owed) = (0, Duration > 0 ? owed + Burst : owed);
        else isEmitting = false;
    }

    private readonly record struct Particle(
        double Birth, float Life, Vector2 Origin, Vector2 Velocity, float Size, float Rotation, float Spin, Color Color);
}
