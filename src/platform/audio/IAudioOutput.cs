namespace Driftward.Platform;

/// <summary>Turns the channels' sounds into something audible. Called on the main thread.</summary>
public interface IAudioOutput
{
    void Start(AudioChannel channel, Sound sound, bool loop);

    /// <summary>Ends everything that the channel plays.</summary>
    void Stop(AudioChannel channel);
}
