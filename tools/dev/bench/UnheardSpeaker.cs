using Driftward.Desktop;

namespace Driftward.Dev;

/// <summary>Renders and keeps every sound as the real speaker does, so that its time and memory count without a sound device.</summary>
internal sealed class UnheardSpeaker : IAudioOutput
{
    private readonly RecordingCache recordings = new(Speaker.Songbook, Log.Exception);

    private UnheardSpeaker() => _ = recordings.Prepare();

    public static void Install() => AudioChannel.Output = new UnheardSpeaker();

    public void Start(AudioChannel channel, Sound sound) => recordings.Get(sound.Name);

    public void Stop(AudioChannel channel) { }
}
