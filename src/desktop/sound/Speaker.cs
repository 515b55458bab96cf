using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Sound = Driftward.Platform.Sound;

namespace Driftward.Desktop;

/// <summary>Plays the engine's audio channels on the sound device.</summary>
public sealed unsafe class Speaker : IAudioOutput
{
    // What the library leaves of a sound that is panned to neither side.
    private const float CentreLevel = 0.6875f;

    private static readonly TimeSpan LongestClosing = TimeSpan.FromSeconds(.5);

    private static readonly Mixer Mixer = new();

    private readonly RecordingCache recordings = new(Songbook, Log.Exception);
    private readonly Dictionary<AudioChannel, Fader> faders = [];

    private Speaker()
    {
        Engine.PauseChanged += isPaused => Mixer.IsPaused = isPaused;
        Engine.Quitting += () => Mixer.IsPaused = true;
    }

    public static Songbook Songbook { get; } = new(Assets.PathOf("sound"));

    /// <summary>Has the channels play here, unless there turns out to be no sound device.</summary>
    public static void Install()
    {
        var speaker = new Speaker();
        AudioChannel.Output = speaker;
        // The library waits a minute for a sound server that hangs.
        Task.Run(speaker.OpenDevice);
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

    private void OpenDevice()
    {
        if (OperatingSystem.IsLinux())
        {
            // The sound library would print a page of complaints for every device that it tries and does not find.
            if (NativeLibrary.TryLoad("libasound.so.2", out nint alsa)
                && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out nint set))
                ((delegate* unmanaged<delegate* unmanaged<void>, int>)set)(&Ignore);
            // By default the server is sent 20 ms ahead, and a busy moment longer than that is a crack. Much more, and a click sounds late.
            setenv("PULSE_LATENCY_MSEC", "40", 0);
        }

        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            AudioChannel.Output = null;
            Log.Info("There is no sound device, so the game plays silently.");
            return;
        }

        var stream = Raylib.LoadAudioStream(Recording.SampleRate, 32, Recording.Channels);
        // Closing waits for the sound server, for ever if that has gone.
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Task.Run(() =>
        {
            Raylib.PauseAudioStream(stream);
            Raylib.CloseAudioDevice();
        }).Wait(LongestClosing);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.SetAudioStreamVolume(stream, 1 / CentreLevel);
        Raylib.PlayAudioStream(stream);
        _ = recordings.Prepare("music/lobby", "music/shop");
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* frames, uint count) => Mixer.Mix(new Span<Vector2>(frames, (int)count));

    [UnmanagedCallersOnly]
    private static void Ignore() { }

    [DllImport("libc")] private static extern int setenv(string name, string value, int overwrite);

    private sealed class Fader(AudioChannel channel) : Mixer.IFader
    {
        public float Gain => channel.Gain;

        public bool Loops => channel.Loop;
    }
}
