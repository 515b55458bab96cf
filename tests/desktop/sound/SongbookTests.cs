/*
 * Tests how a Songbook reads scores into notes and renders them into samples. WithTune writes one
 * plain patch, sine, and the score under test into a temporary folder. Reading a broken score
 * throws with the place of the fault, while RecordingCache, used in play, gives null and reports
 * the fault.
 */
namespace Driftward.Tests;

public sealed class SongbookTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void APatternFollowsTheChordsAndTheFormHandsItToAnotherVoice()
    {
        var score = WithTune("""
            time tempo=60 beat=1 bar=2
            form A A,sine=high
            voice high patch=sine from=G4
            section A
            chords: Am | F G # the second bar is shared
            sine: 1 3
            """).Read("tune");

        // The pattern takes the root and third of whichever chord holds at that beat: A and C,
        // then F from F and B from G. The second time, the other voice plays the same notes twelve
        // semitones higher.
        Assert.Equal([57, 60, 65, 59, 69, 72, 77, 71], score.Notes.Select(note => note.Tone.Pitch));
        Assert.Equal([0, 1, 2, 3, 4, 5, 6, 7], score.Notes.Select(note => note.Start));
    }

    [Fact]
    public void ANoteSoundsAtConcertPitch()
    {
        // The note is held for longer than the second that is measured.
        var second = WithTune("sine: A4:30").Render("tune").Samples[..(Recording.SampleRate * Recording.Channels)];

        // Pairs each sample with the next of the same channel and counts the rises through zero.
        // Dividing by the channels gives cycles per second, 440 for A4.
        Assert.InRange(second.Zip(second.Skip(Recording.Channels)).Count(pair => pair is ( < 0, >= 0)) / Recording.Channels, 439, 441);
    }

    [Theory]
    [InlineData("\nsine: H4", "tune.score:2: 'H4'")]
    [InlineData("kazoo: C4", "tune.score:1: there is no voice or patch 'kazoo'")]
    [InlineData("time bar=4\nsine: C4:4 | D4:3", "tune.score:2: the bar 'D4:3'")]
    [InlineData("sine: C4:0", "tune.score:1: '0'")]
    [InlineData("voice sine levle=1", "tune.score:1: there is no setting 'levle'")]
    [InlineData("form B", "tune.score: there is no section 'B'")]
    [InlineData("sine: *", "tune.score: a voice follows chords")]
    [InlineData("", "tune.score: the score has no notes")]
    public void ABrokenScoreSaysWhereAndWhy(string text, string complaint) =>
        Assert.Contains(complaint, Assert.Throws<InvalidDataException>(() => WithTune(text).Read("tune")).Message);

    [Fact]
    public async Task InPlayABrokenScoreIsSilentAndReportedOnce()
    {
        var faults = new List<Exception>();
        var cache = new RecordingCache(WithTune("sine: H4"), faults.Add);

        Assert.Null(await cache.Get("tune"));
        // Asking again must not report the fault a second time.
        Assert.Null(await cache.Get("tune"));
        Assert.Single(faults);
    }

    private Songbook WithTune(string text)
    {
        File.WriteAllText(Path.Combine(folder.FullName, "instruments.patches"), "sine partials=1 sustain=1 wet=0");
        File.WriteAllText(Path.Combine(folder.FullName, "tune.score"), text);
        return new Songbook(folder.FullName);
    }
}
