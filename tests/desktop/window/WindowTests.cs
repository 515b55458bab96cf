namespace Driftward.Tests;

public class WindowTests
{
    [Theory]
    [InlineData("TERM", 540, 960)]
    [InlineData("INT", 900, 640)]
    public void ARealClickReachesAButtonAtAnyWindowSizeAndASignalEndsTheGameCleanly(string signal, int width, int height)
    {
        var onCanvas = GameDriver.Ask(GameSetup.FirstLaunch, game =>
        {
            game.Until("Agree");
            game.Wait(1);
            var button = Sight.Find("Agree").Last().WorldRect;
            return button.Center with { X = button.X + 40 };
        });
        var view = GameWindow.Letterbox(new Vector2(width, height));
        var pixel = view.Min + new Vector2(onCanvas.X, Canvas.Size.Y - onCanvas.Y) / Canvas.Size * view.Size;
        static bool IsButtonGreen(Color color) => color.G > color.R + .2f && color.G > color.B + .2f;

        using var folder = new TempFolder();
        using var game = new GameProcess(["--data-dir", folder.Path]);
        game.Resize(new Vector2(width, height));
        game.UntilPixel(pixel, IsButtonGreen);
        Assert.Contains("already", new GameProcess(["--data-dir", folder.Path]).Ending().Errors);

        game.Click(pixel);
        game.UntilPixel(pixel, color => !IsButtonGreen(color));
        game.Signal(signal);
        Assert.Equal((0, ""), game.Ending());
        string log = File.ReadAllText(Path.Combine(folder.Path, "game.log"));
        Assert.Contains("@ MainScene Load 7", log);
        Assert.DoesNotContain(" Error ", log);
    }

    [Theory]
    [InlineData("--fast", null, "{}", "--fast")]
    [InlineData(null, ":9876", "{}", "no display")]
    [InlineData(null, null, "{ broken", "settings.json")]
    [InlineData("--data-dir", null, "{}", "cannot be used")]
    public void BadInputGetsOneClearLineAndChangesNoFile(string? option, string? display, string settings, string expected)
    {
        using var folder = new TempFolder();
        string file = Path.Combine(folder.Path, Settings.FileName);
        File.WriteAllText(file, settings);
        string[] arguments = option switch
        {
            null => ["--data-dir", folder.Path],
            "--data-dir" => [option, Path.Combine(file, "inside-a-file")],
            _ => ["--data-dir", folder.Path, option],
        };

        using var game = new GameProcess(arguments, display);
        var (code, errors) = game.Ending();
        Assert.NotEqual(0, code);
        Assert.Contains(expected, Assert.Single(errors.Trim().Split('\n')));
        Assert.Equal([settings], Directory.GetFileSystemEntries(folder.Path).Select(File.ReadAllText));
    }
}
