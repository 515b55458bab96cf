/*
 * Tests that saved preferences outlive damaged files, failed writes and a killed process. Several
 * tests write values, spoil the save or the backup on disk, and read what a new PreferenceFile
 * makes of it. Write and Read each open and dispose their own instance, because a folder refuses a
 * second one while the first is open. Damaged files are expected to be kept under another name,
 * where SetAside finds them.
 */
using System.Diagnostics;

namespace Driftward.Tests;

public sealed class PreferenceFileTests : IDisposable
{
    private readonly TempFolder folder = new();

    private string Save => Path.Combine(folder.Path, PreferenceFile.FileName);

    private string Backup => Path.Combine(folder.Path, PreferenceFile.BackupName);

    /// <summary>
    /// Sorted by path, so that the contents can be compared as a list in a fixed order.
    /// </summary>
    private string[] SetAside => [.. Directory.GetFiles(folder.Path, "*damaged*").Order().Select(File.ReadAllText)];

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("")]
    [InlineData("""{ "key": "seco""")]
    [InlineData("""{ "key": 2 }""")]
    [InlineData("[]")]
    [InlineData("null")]
    [InlineData("\0\0\0\0")]
    public void ADamagedFileIsKeptAndTheBackupServesUntilTheNextGoodWrite(string damage)
    {
        // The second save moves "first" into the backup, which the readings below rely on.
        Write("first", "second");
        File.WriteAllText(Save, damage);

        Assert.Equal("first", Read());
        // Reading again shows that recovery does not use up the backup; SetAside must still hold
        // the damaged text just once.
        Assert.Equal("first", Read());
        Write("third");

        Assert.Equal("third", Read());
        // The damaged save must not have replaced the good backup during the write.
        Assert.Contains("first", File.ReadAllText(Backup));
        Assert.Equal([damage], SetAside);
    }

    [Fact]
    public void AnyChangedCharacterOfAValueAndAnyCutGiveTheBackup()
    {
        const string value = """{ "level": 20, "crew": ["Red", "Nana"] }""";
        Write("first", value);
        string whole = File.ReadAllText(Save);
        // Everything before the last brace is cut in turn, since the file is incomplete without
        // it.
        int start = whole.IndexOf("key", StringComparison.Ordinal), end = whole.LastIndexOf('}');
        for (int at = 0; at < end; at++)
        {
            File.WriteAllText(Save, whole[..at]);
            Assert.Equal("first", Read());
            // Before the key, or where only white space is left, a changed character need not
            // touch the value, so only the cut is tried.
            if (at < start || whole[at..end].Trim() == "") continue;

            // Flipping the lowest bit turns the 2 of 20 into a 3, which is still well-formed, so
            // parsing alone would not notice.
            File.WriteAllText(Save, whole[..at] + (char)(whole[at] ^ 1) + whole[(at + 1)..]);
            // The position is compared too, so that a failure names the character.
            Assert.Equal((at, "first"), (at, Read()));
        }
    }

    [Fact]
    public void NoDamagedFileIsEverOverwritten()
    {
        File.WriteAllText(Save, "one");
        File.WriteAllText(Backup, "two");
        Write("new");
        File.WriteAllText(Save, "three");
        // The write of "new" had no good save to back up, so nothing is left to fall back on.
        Assert.Null(Read());
        Write("newer");

        Assert.Equal(["one", "two", "three"], SetAside);
    }

    [Fact]
    public void ASaveDoesNotWaitForABackupThatCannotBeRenewed()
    {
        Write("first");
        // A folder in the backup's place blocks its renewal, yet Write still demands that each
        // save succeeds.
        Directory.CreateDirectory(Backup);
        Write("second", "third");
        Assert.Equal("third", Read());
    }

    [Fact]
    public void AFailedWriteIsLoggedOnceAndRepeatedAfterAPause()
    {
        string path = folder.Path;
        Fresh.Run(() =>
        {
            using var file = new PreferenceFile(path);
            Preferences.Open(file);
            // Often what is printed goes to a file on the same disk.
            Console.SetError(new StreamWriter("/dev/full") { AutoFlush = true });
            // A folder of this name makes saving fail until it is deleted.
            var obstacle = Directory.CreateDirectory(Path.Combine(path, "preferences.tmp"));
            Preferences.Set("key", "kept");
            Steps.Run(3);
            Assert.Equal(1, LoggedErrors.Count);
            LoggedErrors.Expect("could not be saved");

            obstacle.Delete();
            // With the obstacle gone, four seconds of steps must not yet bring a retry, but one
            // further second and a step must.
            Steps.Run(4 * Time.StepsPerSecond);
            Assert.True(Preferences.IsFailing);
            Steps.Run(Time.StepsPerSecond + 1);
        });

        Assert.Equal("kept", Read());
    }

    [Fact]
    public void ASecondCopyIsRefusedWhileTheFirstIsOpen()
    {
        using (new PreferenceFile(folder.Path))
            Assert.Contains("already running", Assert.Throws<StartupException>(() => new PreferenceFile(folder.Path)).Message);

        // Opening again succeeds only if disposing has released the folder.
        new PreferenceFile(folder.Path).Dispose();
    }

    [Fact]
    public void AProcessKilledWhileSavingLosesNothingThatItHadSaved()
    {
        for (int round = 0; round < 20; round++)
        {
            // The assembly that holds EndlessSaver is run as a program on the same folder, so the
            // count carries on from round to round.
            string[] arguments = [typeof(EndlessSaver).Assembly.Location, folder.Path];
            string dotnet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
            using var saver = Process.Start(new ProcessStartInfo(dotnet, arguments) { RedirectStandardOutput = true })!;
            // Waiting for a printed count ensures that at least one save is complete before the
            // kill.
            int saved = int.Parse(saver.StandardOutput.ReadLine()!);

            // Each round strikes at another point of a write.
            Thread.SpinWait(round * 5000);
            saver.Kill();
            saver.WaitForExit();

            // The saver may have saved further counts after the line that was read, so a higher
            // number is also right.
            Assert.InRange(int.Parse(Read("count")!), saved, int.MaxValue);
            Assert.Empty(SetAside);
        }
    }

    private void Write(params string[] values)
    {
        using var file = new PreferenceFile(folder.Path);
        // Loads before saving, as the game would find the folder, so damage is dealt with before
        // anything is written.
        file.Load();
        foreach (string value in values) Assert.True(file.TrySave(new Dictionary<string, string> { ["key"] = value }));
    }

    private string? Read(string key = "key")
    {
        using var file = new PreferenceFile(folder.Path);
        return file.Load().GetValueOrDefault(key);
    }
}
