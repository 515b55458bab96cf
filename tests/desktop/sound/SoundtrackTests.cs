/*
 * Renders the songbook's recordings and checks them as numbers, without playing them. Names that
 * IsMusic accepts go to the theory and the rest to the second test, so a new name is covered
 * unasked. Both measure through the two helpers at the end.
 */
namespace Driftward.Tests;

public class SoundtrackTests
{
    public static TheoryData<string> Pieces => [.. Speaker.Songbook.Names.Where(Songbook.IsMusic)];

    [Theory]
    [MemberData(nameof(Pieces))]
    public void APieceIsLongEvenlyLoudAndJoinsWithoutAClick(string name)
    {
        var recording = Speaker.Songbook.Render(name);
        var samples = recording.Samples;

        Assert.InRange(recording.Seconds, 30, 90);
        Assert.InRange(Decibels(samples), -19.5, -16);
        Assert.InRange(Peak(samples), 0.3, 0.95);

        // A click is a sharper bend at the join than any in the 10 ms before it.
        short[] left = [.. samples[^882..].Concat(samples[..4]).Where((_, i) => i % 2 == 0)];
        // Only the last two of the 443 left samples come from the piece's start, so just the last
        // two bends touch the join.
        var bends = left.Skip(2).Select((sample, i) => Math.Abs(sample - 2 * left[i + 1] + left[i])).ToArray();
        Assert.InRange(bends[^2..].Max(), 0, 2 * bends[..^2].Max() + 100);
    }

    [Fact]
    public void EffectsAreShortAudibleUnclippedAndEndInSilence() =>
        Assert.All(Speaker.Songbook.Names.Where(name => !Songbook.IsMusic(name)), name =>
        {
            var recording = Speaker.Songbook.Render(name);

            Assert.InRange(recording.Seconds, 0.05, 4);
            // Judges the loudest fifth of a second, since the silent tail would pull down an
            // average over the whole.
            Assert.InRange(recording.Samples.Chunk(Recording.SampleRate / 5 * Recording.Channels).Max(Decibels), -26, -12);
            Assert.InRange(Peak(recording.Samples), 0.1, 0.95);
            Assert.InRange(Peak(recording.Samples[^20..]), 0, 0.005);
        });

    /// <summary>
    /// Dividing first matters: Math.Abs(short.MinValue) would overflow, while -32768 gives 1 here.
    /// </summary>
    private static double Peak(short[] samples) => samples.Max(sample => Math.Abs(sample / 32768.0));

    /// <summary>
    /// The mean square in decibels: a steady half of full scale gives .25, about -6 dB, and pure
    /// silence gives minus infinity.
    /// </summary>
    private static double Decibels(short[] samples) => 10 * Math.Log10(samples.Average(sample => sample / 32768.0 * sample / 32768.0));
}
