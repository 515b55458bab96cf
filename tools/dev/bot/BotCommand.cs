using System.Text.Json;

namespace Driftward.Dev;

/// <summary>Has the <see cref="Bot"/> play for some days on one data folder, restarting the game each morning.</summary>
public static class BotCommand
{
    public static int Run(int seed, int days)
    {
        var log = Play(seed, days, Console.Out);
        foreach (string problem in log.Errors.Concat(log.Hangs).Distinct()) Console.Error.WriteLine(problem);
        var firstDefeat = log.Stages.Find(stage => !stage.IsWon);
        Console.WriteLine(JsonSerializer.Serialize(new
        {
            world = log.Days[^1].WorldsCleared + 1,
            stagesCleared = log.StagesCleared,
            longestWallDays = log.LongestWallDays,
            heroes = log.Days[^1].Heroes,
            errors = log.Errors.Count,
            hangs = log.Hangs.Count,
            firstStageMinutes = log.MinutesToWin(1),
            firstWorldMinutes = log.FirstWorldMinutes,
            firstDefeat = new { day = firstDefeat.Day, stage = firstDefeat.Stage },
            allOpenDay = log.Days.FindIndex(day => day.IsAllOpen) + 1,
            stagesOf20To60Seconds = Math.Round(log.Stages.Where(stage => stage.IsWon)
                .Select(stage => stage.FightSeconds is >= 20 and <= 60 ? 1 : 0).DefaultIfEmpty().Average(), 2),
            stageSeconds = new { p5 = log.FightSeconds(.05), median = log.FightSeconds(.5), p95 = log.FightSeconds(.95) },
        }));
        return log.Errors.Count + log.Hangs.Count == 0 ? 0 : 1;
    }

    /// <param name="output">Gets a row a day.</param>
    public static Logbook Play(int seed, int days, TextWriter output)
    {
        using var folder = new TempFolder();
        var log = new Logbook();
        output.WriteLine("day  stage  won lost  towers       vault heroes diamonds  party");
        for (int day = 0; day < days; day++)
        {
            var launch = GameSetup.FirstLaunch with
            {
                Folder = folder.Path,
                Seed = seed * 1000 + day,
                Now = GameSetup.DefaultNow.AddDays(day),
            };
            output.WriteLine(GameDriver.Ask(launch, game => new Bot(game, log).PlayDay()));
        }

        return log;
    }
}
