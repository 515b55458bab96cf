using System.Collections.Immutable;

namespace Driftward.Content;

/// <summary>A key pose: how far each part stands from its drawing, in degrees, pixels and shares of its size.</summary>
internal sealed class Stance
{
    public static readonly Stance Rest = new(ImmutableDictionary<(string, Channel), float>.Empty);

    private readonly ImmutableDictionary<(string Part, Channel Channel), float> offsets;

    private Stance(ImmutableDictionary<(string, Channel), float> offsets) => this.offsets = offsets;

    private enum Channel { Turn, X, Y, Width, Height, Opacity }

    /// <summary>The same pose, weaker or exaggerated.</summary>
    public static Stance operator *(Stance stance, float strength) =>
        new(stance.offsets.ToImmutableDictionary(offset => offset.Key, offset => offset.Value * strength));

    /// <summary>A clip that eases from each key pose to the next.</summary>
    public static PoseClip Clip(string name, params (float Time, Stance Stance)[] keys)
    {
        var clip = new PoseClip(name, keys[^1].Time);
        foreach (var part in keys.SelectMany(key => key.Stance.offsets.Keys).Select(offset => offset.Part).Distinct())
        {
            Curve Track(Channel channel, float rest = 0) =>
                Curve.Smooth([.. keys.Select(key => (key.Time, rest + key.Stance.offsets.GetValueOrDefault((part, channel))))]);

            clip.Turn(part, Track(Channel.Turn))
                .Move(part, Track(Channel.X), Track(Channel.Y))
                .Scale(part, Track(Channel.Width, 1), Track(Channel.Height, 1))
                .Fade(part, Track(Channel.Opacity, 1));
        }

        return clip;
    }

    public Stance Turn(string part, float degrees) => Add(part, Channel.Turn, degrees);

    /// <summary>Forward is negative X.</summary>
    public Stance Move(string part, float x, float y = 0) => Add(part, Channel.X, x).Add(part, Channel.Y, y);

    public Stance Grow(string part, float width, float height) => Add(part, Channel.Width, width).Add(part, Channel.Height, height);

    /// <summary>Lower and wider, keeping its bulk; a negative share stretches.</summary>
    public Stance Squash(float share) => Grow(Limb.Root, share, -share);

    public Stance Vanished() => Add(Limb.Root, Channel.Opacity, -1);

    private Stance Add(string part, Channel channel, float value) =>
        new(offsets.SetItem((part, channel), offsets.GetValueOrDefault((part, channel)) + value));
}
