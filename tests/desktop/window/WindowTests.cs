/*
 * Runs the game as a separate process and judges it from outside: by pixels, log lines, exit code,
 * error output and the files it leaves. Each test hands the process a temporary folder through
 * --data-dir, which keeps the runs apart. Tests that need an earlier save get one from SaveIn,
 * which plays inside the test process, and compare its text before and after with ReadSave. Tests
 * of a damaged installation start a copy made by CopyInto, so that the build under test stays
 * whole.
 */
using System.Net;
using System.Net.Sockets;

namespace Driftward.Tests;

public class WindowTests
{
    [Theory]
    [InlineData("TERM", 540, 960)]
    [InlineData("INT", 900, 640)]
    public void ARealClickReachesAButtonAtAnyWindowSizeAndASignalEndsTheGameCleanly(string signal, int width, int height)
    {
        // Plays the first launch inside the test process just to learn where the button lies on
        // the canvas; the real window is then clicked at the matching pixel.
        var onCanvas = GameDriver.Ask(GameSetup.FirstLaunch, game =>
        {
            game.Until("Agree");
            game.Wait(1);
            var button = Sight.Find("Agree").Last().WorldRect;
            return button.Center with { X = button.X + 40 };
        });
        var view = GameWindow.Letterbox(new Vector2(width, height));
        // Canvas Y grows upwards and window Y downwards, hence the flip: a point at the canvas's
        // top edge lands on view.Min.Y. Dividing by the canvas size and multiplying by the view's
        // scales it to any window.
        var pixel = view.Min + new Vector2(onCanvas.X, Canvas.Size.Y - onCanvas.Y) / Canvas.Size * view.Size;

        using var folder = new TempFolder();
        using var game = new GameProcess(["--data-dir", folder.Path]);
        game.Resize(new Vector2(width, height));
        game.UntilPixel(pixel, IsButtonGreen);
        // A release without a press must not count as a click. The check below that no preference
        // file exists would catch an agreement given here.
        game.ReleaseAlone(pixel);
        using (var second = new GameProcess(["--data-dir", folder.Path])) Assert.Contains("already", second.Ending().Errors);
        // Nobody has agreed to anything yet.
        Assert.False(File.Exists(Path.Combine(folder.Path, PreferenceFile.FileName)));

        if (signal == "TERM") game.Click(pixel);
        else game.ClickInPassing(pixel);
        // The signal waits for this log line, which shows that the click was taken; sent earlier,
        // it would end the game before the click had proved anything.
        game.UntilLogged("@ MainScene Load 7", folder);
        game.Signal(signal);
        Assert.Equal((0, ""), game.Ending());
        Assert.DoesNotContain(" Error ", File.ReadAllText(Path.Combine(folder.Path, "game.log")));
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void ASilentTimeServerGetsItsNoticeAndLosingTheDisplayOrTheTerminalSaves(bool losesDisplay, int exitCode)
    {
        using var folder = new TempFolder();
        string before = SaveIn(folder);
        // Port 0 lets the system pick a free port. The socket stays bound but nothing here reads
        // or answers, so the game's request meets silence and not a refusal.
        using var server = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0));
        File.WriteAllText(Path.Combine(folder.Path, Settings.FileName), $$"""{ "timeServer": "{{server.Client.LocalEndPoint}}" }""");

        // At the notice, what the new day has changed in the record is not written yet.
        using var game = new GameProcess(["--data-dir", folder.Path]);
        game.UntilPixel(new Vector2(210, 595), IsButtonGreen);
        Assert.Equal(before, ReadSave(folder));
        if (losesDisplay) game.CutOffDisplay();
        else game.Signal("HUP");

        // Losing the display ends with code 1 and the hang-up signal with 0, but both must have
        // written the save by then.
        Assert.Equal(exitCode, game.Ending().Code);
        Assert.NotEqual(before, ReadSave(folder));
    }

    [Theory]
    [InlineData("--fast", null, "{}", "--fast")]
    [InlineData(null, "DISPLAY=:9876", "{}", "no display")]
    [InlineData(null, null, "{ broken", "settings.json")]
    [InlineData("inside-a-file", null, "{}", "cannot be used")]
    [InlineData("", null, "{}", "--data-dir needs a folder")]
    public void BadInputGetsOneClearLineAndChangesNoFile(string? argument, string? variable, string settings, string expected)
    {
        using var folder = new TempFolder();
        string file = Path.Combine(folder.Path, Settings.FileName);
        File.WriteAllText(file, settings);
        // Picks what follows --data-dir: the folder itself, an empty value, the folder plus an
        // unknown option, or a path below settings.json, which is a file and so cannot hold a
        // folder.
        string[] arguments = argument switch
        {
            null => [folder.Path],
            "" => [""],
            ['-', ..] => [folder.Path, argument],
            _ => [Path.Combine(file, argument)],
        };

        using var game = new GameProcess(["--data-dir", .. arguments], variable is null ? null : [variable, .. GameProcess.Built]);
        AssertFailsInOneLine(game, expected);
        // Reads whatever lies in the folder and expects the one settings text. An extra file adds
        // an entry, and an extra folder makes ReadAllText throw, so either fails the test.
        Assert.Equal([settings], Directory.GetFileSystemEntries(folder.Path).Select(File.ReadAllText));
    }

    [Theory]
    [InlineData("assets/art/figures/heroes/red.svg", null, "red.svg: the file is missing")]
    [InlineData("Svg.Skia.dll", null, "Svg.Skia")]
    [InlineData(null, "MESA_GL_VERSION_OVERRIDE=2.1", "needs OpenGL 3.3")]
    [InlineData(null, "FONTCONFIG_FILE=FOLDER/fonts.conf", "no font")]
    public void ACopyThatCannotStartSaysWhyAndLeavesTheSave(string? lost, string? variable, string expected)
    {
        using var folder = new TempFolder();
        string before = SaveIn(folder);
        // An empty font configuration, used just by the case whose variable points at it; FOLDER
        // is replaced below because the path is not known until the test runs.
        File.WriteAllText(Path.Combine(folder.Path, "fonts.conf"), "<fontconfig/>");

        string[] variables = variable is null ? [] : [variable.Replace("FOLDER", folder.Path)];
        using var game = new GameProcess(["--data-dir", folder.Path], [.. variables, "dotnet", CopyInto(folder, lost)]);
        AssertFailsInOneLine(game, expected);
        Assert.Equal(before, ReadSave(folder));
    }

    [Fact]
    public void ACopyInAnOddFolderStartsWithoutItsIcon()
    {
        using var folder = new TempFolder();
        using var game = new GameProcess(["--data-dir", folder.Path], ["dotnet", CopyInto(folder, "assets/art/app-icon.svg")]);
        game.UntilLogged("@ MainScene Load 6", folder);
        var errors = File.ReadLines(Path.Combine(folder.Path, "game.log")).Where(line => line.Contains(" Error "));
        Assert.All(errors, error => Assert.Contains("app-icon.svg: the file is missing", error));
        // Assert.All passes on an empty sequence, so this makes sure that the missing icon was
        // reported at all.
        Assert.NotEmpty(errors);
    }

    [Theory]
    [InlineData("game.log")]
    [InlineData("game.old.log")]
    public void TheGameDoesWithoutItsLogAndContinuesOneThatCannotBeRenamed(string blocked)
    {
        using var folder = new TempFolder();
        string log = Path.Combine(folder.Path, "game.log");
        // Puts a folder with something in it where a log file belongs, so that the game can
        // neither open the path as a file nor simply replace it.
        Directory.CreateDirectory(Path.Combine(folder.Path, blocked, "in the way"));
        Directory.CreateDirectory(Path.Combine(folder.Path, EventFile.FileName));
        // Writes an old log only in the game.old.log case; in the other case the folder made above
        // already holds this path.
        if (!Path.Exists(log)) File.WriteAllText(log, "The last run.\n");

        SaveIn(folder);
        // With the rename blocked, the old first line must still be there with new lines after it.
        // In the game.log case the path is a folder and this check is skipped; that SaveIn could
        // read a save is the proof there.
        if (File.Exists(log)) Assert.True(File.ReadLines(log) is var lines && lines.First() == "The last run." && lines.Skip(1).Any());
    }

    /// <summary>
    /// Green must lead both red and blue by more than .2, so white, grey and black do not pass.
    /// </summary>
    private static bool IsButtonGreen(Color color) => color.G > color.R + .2f && color.G > color.B + .2f;

    /// <summary>
    /// Waits for the process to end, and demands exit code 1 or 2 and exactly one line of errors,
    /// so a stack trace fails even if it holds the expected words.
    /// </summary>
    private static void AssertFailsInOneLine(GameProcess game, string expected)
    {
        var (code, errors) = game.Ending();
        Assert.InRange(code, 1, 2);
        Assert.Contains(expected, Assert.Single(errors.Trim().Split('\n')));
    }

    /// <summary>Leaves the save of a player who was last here two days ago, and gives its text.</summary>
    private static string SaveIn(TempFolder folder)
    {
        // The two days matter to the caller that expects a new day to change the record; the empty
        // action is enough, as the play itself leaves the save.
        GameDriver.Play(new GameSetup { Folder = folder.Path, Now = DateTimeOffset.UtcNow.AddDays(-2) }, _ => { });
        return ReadSave(folder);
    }

    /// <summary>Copies the game, but for one file, to a folder whose name a URI or a pattern would spoil. Gives the program's path.</summary>
    private static string CopyInto(TempFolder folder, string? lost)
    {
        string copy = Path.Combine(folder.Path, "é%20 #1 [+]*?");
        Copy(AppContext.BaseDirectory, copy, SearchOption.TopDirectoryOnly);
        // The art is copied and not linked, because the deletion below would otherwise reach
        // through the link and remove the build's own file.
        Copy(Assets.PathOf("art"), Path.Combine(copy, "assets/art"), SearchOption.AllDirectories);
        Directory.CreateSymbolicLink(Path.Combine(copy, "runtimes"), Path.Combine(AppContext.BaseDirectory, "runtimes"));
        if (lost is not null) File.Delete(Path.Combine(copy, lost));
        return Path.Combine(copy, "Driftward.dll");
    }

    private static string ReadSave(TempFolder folder) => File.ReadAllText(Path.Combine(folder.Path, PreferenceFile.FileName));

    /// <summary>
    /// Keeps each file's path relative to the source and makes folders as needed. File.Copy throws
    /// if the target exists, so the destination must be fresh.
    /// </summary>
    private static void Copy(string from, string to, SearchOption depth)
    {
        foreach (string file in Directory.GetFiles(from, "*", depth))
        {
            var copy = new FileInfo(Path.Combine(to, Path.GetRelativePath(from, file)));
            copy.Directory!.Create();
            File.Copy(file, copy.FullName);
        }
    }
}
