namespace Driftward.Platform;

/// <summary>Plays one clip at a time, and any number of one-off sounds beside it, at one volume.</summary>
public sealed class AudioChannel
{
    /// <summary>Where all channels play; without one they are silent.</summary>
    public static IAudioOutput? Output { get; set; }

    public Sound? Clip { get; set; }
    public bool Loop { get; set; }
    public bool Mute { get; set; }
    public float Volume { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>What the output multiplies this channel's sounds by, also while they play.</summary>
    public float Gain => Mute ? 0 : Volume;

    /// <summary>Starts <see cref="Clip"/> from its beginning in place of the one before.</summary>
    public void Play()
    {
        Stop();
        if (Clip is not null) Output?.Start(this, Clip);
    }

    public void PlayOnce(Sound sound) => Output?.Start(this, sound);

    public void Stop() => Output?.Stop(this);
}
