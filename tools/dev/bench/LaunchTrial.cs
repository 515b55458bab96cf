namespace Driftward.Dev;

/// <summary>./run, seen from outside: how soon a returning player has the window and the lobby, and what it uses minimised.</summary>
internal static class LaunchTrial
{
    private const int Launches = 5;

    private static readonly TimeSpan Building = TimeSpan.FromMinutes(15);

    /// <summary>Just after a launch, compiling and painting still go on in the background.</summary>
    private static readonly TimeSpan Settling = TimeSpan.FromSeconds(15), Minimised = TimeSpan.FromSeconds(10);

    /// <summary>Pixels of the window. The curtain sinks, so the foot of the bottom menu is the last thing that it uncovers.</summary>
    private static readonly Vector2 AdventureButton = new(390, 835), MenuFoot = new(30, 958);

    public static void Run(Results results)
    {
        using var folder = new TempFolder();
        GameDriver.Play(new GameSetup { Folder = folder.Path, Record = Records.MidGame, Now = DateTimeOffset.UtcNow }, _ => { });

        string[] run = [Path.Combine(Assets.Root, "..", "run")];
        using (var build = new GameProcess(["--version"], run))
        {
            if (build.Ending(Building) is (not 0, var problems)) throw new DriverException(problems);
        }

        Timings windows = new(), starts = new();
        for (int launch = 1; launch <= Launches; launch++)
        {
            using var game = new GameProcess(["--data-dir", folder.Path], run);
            game.UntilWindow();
            windows.Add(game.Age);
            game.UntilPixel(AdventureButton, color => color is { R: > .9f, G: > .6f, B: < .4f });
            game.UntilPixel(MenuFoot, color => color is { G: < .3f, B: < .5f });
            starts.Add(game.Age);
            if (launch == Launches)
            {
                results.Note("windowSeconds", windows.Median / 1000);
                results.Note("startSeconds", starts.Median / 1000);
                results.Note("minimisedCpuPercent", 100 * ShareOfACoreWhenMinimised(game));
            }
            game.Signal("TERM");
            if (game.Ending() is (not 0, var errors)) throw new DriverException(errors);
        }
    }

    private static double ShareOfACoreWhenMinimised(GameProcess game)
    {
        game.Minimise();
        Thread.Sleep(Settling);
        var before = game.ProcessorTime;
        Thread.Sleep(Minimised);
        return (game.ProcessorTime - before) / Minimised;
    }
}
