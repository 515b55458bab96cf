using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Sound = Driftward.Platform.Sound;

namespace Driftward.Desktop;

/// <summary>Plays the engine's audio channels on the sound device.</summary>
public sealed unsafe class Speaker : IAudioOutput, IDisposable
{
    private static readonly Mixer Mixer = new();

    private readonly RecordingCache recordings = new(Songbook, Log.Exception);
    private readonly Dictionary<AudioChannel, Fader> faders = [];
    private readonly AudioStream stream = Raylib.LoadAudioStream(Recording.SampleRate, 32, Recording.Channels);

    private Speaker()
    {
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
        Engine.PauseChanged += Pause;
        _ = recordings.Prepare("music/lobby", "music/shop");
    }

    public static Songbook Songbook { get; } = new(Assets.PathOf("sound"));

    /// <summary>Null when there is no sound device.</summary>
    public static Speaker? Open()
    {
        // The sound library of Linux would print a page of complaints for every device that it tries and does not find.
        if (NativeLibrary.TryLoad("libasound.so.2", out nint alsa)
            && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out nint set))
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)set)(&Ignore);
        Raylib.InitAudioDevice();
        if (Raylib.IsAudioDeviceReady()) return new Speaker();
        Log.Info("There is no sound device, so the game plays silently.");
        return null;
    }

    public void Start(AudioChannel channel, Sound sound)
    {
        if (!faders.TryGetValue(channel, out var fader)) faders[channel] = fader = new Fader(channel);
        if (Songbook.IsMusic(sound.Name)) Mixer.Play(fader, recordings.Get(sound.Name));
        else Mixer.PlayOnce(fader, recordings.Get(sound.Name));
    }

    public void Stop(AudioChannel channel)
    {
        if (faders.TryGetValue(channel, out var fader)) Mixer.Play(fader, Task.FromResult<Recording?>(null));
    }

    public void Dispose()
    {
        Engine.PauseChanged -= Pause;
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* frames, uint count) => Mixer.Mix(new Span<Vector2>(frames, (int)count));

    [UnmanagedCallersOnly]
    private static void Ignore() { }

    private void Pause(bool isPaused)
    {
        if (isPaused) Raylib.PauseAudioStream(stream);
        else Raylib.ResumeAudioStream(stream);
    }

    private sealed class Fader(AudioChannel channel) : Mixer.IFader
    {
        public float Gain => channel.Gain;

        public bool Loops => channel.Loop;
    }
}
