namespace Driftward.Desktop;

/// <summary>An instrument: sine partials and a band of noise under one envelope. Times are in seconds, intervals in semitones.</summary>
public sealed record Patch
{
    /// <summary>A sine at a multiple of the note's frequency.</summary>
    public readonly record struct Partial(float Ratio, float Level);

    public required IReadOnlyList<Partial> Partials { get; init; }
    public float Level { get; init; }
    public float Attack { get; init; }

    /// <summary>Time constant of the fall towards <see cref="Sustain"/>.</summary>
    public float Decay { get; init; }
    public float Sustain { get; init; }
    public float Release { get; init; }

    /// <summary>How much sooner the upper partials die, as on a string or a bar.</summary>
    public float Damping { get; init; }

    /// <summary>How much later the upper partials speak, as in brass.</summary>
    public float Bloom { get; init; }
    public float Vibrato { get; init; }

    /// <summary>Distance to a second, quieter copy of the note, which beats against the first.</summary>
    public float Detune { get; init; }

    /// <summary>How far above its pitch a note starts, as a struck drum skin does.</summary>
    public float Drop { get; init; }
    public float Noise { get; init; }

    /// <summary>Centre of the noise as a multiple of the note's frequency.</summary>
    public float NoiseRatio { get; init; }
    public float NoiseWidth { get; init; }

    /// <summary>The share of the sound that is sent to the reverb.</summary>
    public float Wet { get; init; }

    /// <summary>The note that a plain hit plays.</summary>
    public int HitPitch { get; init; }
}
