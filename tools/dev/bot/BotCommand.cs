/*
 * Plays the days, then measures the log against a list of aims. Play launches the game once a day
 * on the same folder, so progress lives in the save, while the one Logbook handed to each day's
 * new Bot gathers what is measured. Run prints the problems to the error stream, and the aims and
 * a JSON summary to the output.
 */
using System.Text.Json;

namespace Driftward.Dev;

/// <summary>Has the <see cref="Bot"/> play for some days on one data folder, restarting the game each morning.</summary>
public static class BotCommand
{
    /// <summary>
    /// The summary reads the last entry of log.Days, so at least one day has to be played.
    /// </summary>
    public static int Run(int seed, int days)
    {
        var log = Play(seed, days, Console.Out);
        foreach (string problem in log.Errors.Concat(log.Hangs).Distinct()) Console.Error.WriteLine(problem);
        // Without a defeat Find gives a tuple of zeros. Stages count from 1, so stage 0 stands for
        // none.
        var firstDefeat = log.Stages.Find(stage => !stage.IsWon);
        // FindIndex counts from 0 and gives -1 for no match, so adding 1 makes it a day number, or
        // 0 for never.
        int allOpenDay = log.Days.FindIndex(day => day.IsAllOpen) + 1;
        // Three fitting wins out of four give 0.75; with no win at all the share is 0.
        double fitting = Math.Round(log.Stages.Where(stage => stage.IsWon)
            .Select(stage => stage.FightSeconds is >= 20 and <= 60 ? 1 : 0).DefaultIfEmpty().Average(), 2);
        // Null when the run was shorter than that, so a run of 7 days has no figure for day 30.
        double? WorldsBy(int day) => log.Days.Count < day ? null : log.Days[day - 1].WorldsCleared;
        Aim.Print(
            new("Minutes to the first victory", log.MinutesToWin(1), Most: 3),
            new("Minutes to the end of world 1", log.FirstWorldMinutes, Most: 15),
            new("Stage of the first defeat", firstDefeat.Stage > 0 ? firstDefeat.Stage : null, Least: 6),
            new("Worlds cleared on day 1", WorldsBy(1), Least: 3),
            new("Worlds cleared by day 7", WorldsBy(7), Least: 7),
            new("Worlds cleared by day 30", WorldsBy(30), 14, 30),
            new("Most whole days without a new stage", log.LongestWallDays, Most: 3),
            new("Day on which everything is open", allOpenDay > 0 ? allOpenDay : null, Most: 7),
            new("Median seconds of a won stage", log.FightSeconds(.5), 20, 60),
            new("Share of won stages of 20 to 60 seconds", fitting, Least: 1));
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
            allOpenDay,
            stagesOf20To60Seconds = fitting,
            stageSeconds = new { p5 = log.FightSeconds(.05), median = log.FightSeconds(.5), p95 = log.FightSeconds(.95) },
        }));
        // Missed aims leave the exit code alone; only errors and hangs make it 1.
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
            // Seed 2 gives 2000 on the first day and 2001 on the next, so days differ, yet a run
            // can be repeated. The clock moves on by whole days from the same start, which leaves
            // room for the two breaks of six hours in PlayDay.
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
