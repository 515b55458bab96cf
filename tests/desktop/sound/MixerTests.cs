/*
 * Tests the Mixer with recordings that hold one constant level, so that gain, fades, loops and
 * limiting can be read straight from the mixed samples. Steady makes such a recording, Fader holds
 * the gain and looping that a test sets, and Mix draws a number of frames and returns their X
 * values. Frames drawn stand for time, so a test places its changes between calls to Mix.
 */
namespace Driftward.Tests;

public class MixerTests
{
    private const int Second = Recording.SampleRate;

    private readonly Mixer mixer = new();
    private readonly Fader fader = new();

    [Fact]
    public void ACrowdOfLoudEffectsIsTurnedDownAndThenLetGo()
    {
        mixer.Play(fader, Steady(0.2f, 10 * Second));
        Mix(1000);
        // Each effect is a recording of its own rather than a repeat of one. Unrestrained, a
        // hundred at 0.9 would add up to 90.
        for (var i = 0; i < 100; i++) mixer.PlayOnce(fader, Steady(0.9f, Second / 2));

        Assert.InRange(Mix(Second).Max(), 0.8f, 1);
        // The effects ended after half a second, so the quiet piece must be back at its own level.
        Assert.Equal(0.2f, Mix(2 * Second)[^1], 0.005f);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(Second / 10, 4)]
    public void RepeatsOfOneEffectAreCapped(int framesApart, int copiesHeard)
    {
        // At ten seconds long, no copy ends during the test. Thirty uncapped copies would give 3,
        // against 0.1 or 0.4 here.
        var hit = Steady(0.1f, 10 * Second);
        for (var i = 0; i < 30; i++)
        {
            mixer.PlayOnce(fader, hit);
            Mix(framesApart);
        }

        Assert.Equal(0.1f * copiesHeard, Mix(Second / 10)[^1], 0.005f);
    }

    [Theory]
    [InlineData(true, 0.5f)]
    [InlineData(false, 0)]
    public async Task APieceWaitsForItsRenderingThenLoopsOrEnds(bool loops, float afterItsEnd)
    {
        var rendering = new TaskCompletionSource<Recording?>();
        fader.Loops = loops;
        mixer.Play(fader, rendering.Task);
        Assert.Equal(0, Mix(2000).Max());

        rendering.SetResult(await Steady(0.5f, 700));

        // Frame 500 lies within the 700 of the piece; the next call starts at frame 1000, past its
        // end, so it hears the loop or silence.
        Assert.Equal(0.5f, Mix(1000)[500], 0.005f);
        Assert.All(Mix(2000), sample => Assert.Equal(afterItsEnd, sample, 0.005f));
    }

    [Fact]
    public void PullingTheFaderDownSilencesWhatIsPlayingWithoutAJump()
    {
        mixer.PlayOnce(fader, Steady(0.5f, Second));
        Mix(1000);
        fader.Gain = 0;

        var heard = Mix(Second / 10);

        // A hard cut would drop 0.5 between two frames.
        Assert.InRange(heard.Zip(heard.Skip(1), (before, after) => before - after).Max(), 0, 0.01f);
        Assert.Equal(0, heard[^1], 0.0001f);
    }

    [Fact]
    public void APieceWhoseFaderIsNeededForTheNextStillFadesOut()
    {
        mixer.Play(fader, Steady(0.5f, 10 * Second));
        Mix(Second);
        fader.Gain = 0;
        // The fader passes to a new piece while the old one sounds. A quarter of a second later
        // the old one must be partly faded, neither cut nor at full level.
        mixer.Play(fader, Steady(0.5f, 10 * Second));

        var heard = Mix(4 * Second);

        Assert.InRange(heard[Second / 4], 0.1f, 0.4f);
        Assert.Equal(0, heard[^1], 0.0001f);
    }

    [Fact]
    public void APauseComesWithoutAJumpAndLosesNothing()
    {
        mixer.Play(fader, Steady(0.5f, Second));
        Mix(1000);

        mixer.IsPaused = true;
        // The pause outlasts the one-second piece, so if it ran on unheard, nothing would be left
        // to hear afterwards.
        var heard = Mix(Second / 10).Concat(Mix(2 * Second)).ToArray();
        mixer.IsPaused = false;

        Assert.InRange(heard.Zip(heard.Skip(1), (before, after) => before - after).Max(), 0, 0.01f);
        Assert.Equal(0, heard[^1]);
        Assert.Equal(0.5f, Mix(Second / 2)[^1], 0.005f);
    }

    /// <summary>
    /// Samples are interleaved, so a frame takes one for each channel. The task is already
    /// complete, so the mixer need not wait for it.
    /// </summary>
    private static Task<Recording?> Steady(float level, int frames) =>
        Task.FromResult<Recording?>(new([.. Enumerable.Repeat((short)(level * short.MaxValue), frames * Recording.Channels)]));

    private float[] Mix(int frames)
    {
        var mixed = new Vector2[frames];
        mixer.Mix(mixed);
        return [.. mixed.Select(frame => frame.X)];
    }

    private sealed class Fader : Mixer.IFader
    {
        public float Gain { get; set; } = 1;
        public bool Loops { get; set; }
    }
}
