namespace Driftward.Platform;

/// <summary>Turns the channels' sounds into something audible. Called on the main thread.</summary>
public interface IAudioOutput
{
    void Start(AudioChannel channel, Sound sound);

    /// <summary>Ends the channel's music; effects play out.</summary>
    void Stop(AudioChannel channel);
}
