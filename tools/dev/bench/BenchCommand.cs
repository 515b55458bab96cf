/*
 * Runs one trial in this process if one is named, and otherwise starts the same assembly once for
 * each trial and gathers the figures that the children print. Parent and child speak through
 * standard output, whose last line is the JSON of the results, so nothing may be printed after it.
 * Once an error has been logged the exit code is 1, which is also how a child tells its parent
 * that it failed.
 */
using System.Diagnostics;
using System.Text.Json;

namespace Driftward.Dev;

/// <summary>Measures the real game. Each trial has its own process, so that none finds code or pictures made ready.</summary>
public static class BenchCommand
{
    public enum Trial { Launch, Steps, Battle, Sprites, Tour }

    /// <param name="height">The window's, in pixels.</param>
    public static int Run(Trial? only, int height)
    {
        LoggedErrors.Watch();
        var results = new Results();
        try
        {
            if (only is { } trial)
            {
                // The width follows from the height, so the window keeps the proportions of the
                // canvas.
                Measure(trial, Canvas.Size * height / Canvas.Size.Y, results);
                Aim.Print(AimsOf(results));
            }
            else foreach (var each in Enum.GetValues<Trial>()) MeasureApart(each, height, results);
        }
        catch (DriverException problem) { Log.Error(problem.Message); }

        if (LoggedErrors.Count > 0) Console.Error.WriteLine(LoggedErrors.Describe());
        Console.WriteLine(JsonSerializer.Serialize(results));
        return LoggedErrors.Count == 0 ? 0 : 1;
    }

    /// <summary>
    /// Most is an upper limit, and a figure without one gets infinity. The limit of stepMs200 reads
    /// stepMs, which BattleTrial notes earlier in the same run: a step of .2 ms allows 3 ms.
    /// </summary>
    private static IEnumerable<Aim> AimsOf(Results results) =>
        results.Select(result => new Aim(result.Key, result.Value, Most: result.Key switch
        {
            "windowSeconds" => 1.5,
            "startSeconds" => 3,
            "minimisedCpuPercent" => 2,
            "stepMs" => .3,
            "bytesPerStep" => 2000,
            "stepMs200" => 15 * results["stepMs"],
            "frameP99Ms" => 16.7,
            "spritesFrameMs" => 10,
            "worstFrameMs" => 50,
            "peakMb" => 400,
            _ => double.PositiveInfinity,
        }));

    private static void Measure(Trial trial, Vector2 windowSize, Results results)
    {
        var watched = new GameSetup { IsWatched = true, IsPaced = true, WindowSize = windowSize, BeforeStart = UnheardSpeaker.Install };
        Action run = trial switch
        {
            Trial.Launch => () => LaunchTrial.Run(results),
            Trial.Steps => () => BattleTrial.RunSteps(results),
            Trial.Battle => () => BattleTrial.RunFrames(watched, results),
            Trial.Sprites => () => SpriteTrial.Run(windowSize, results),
            Trial.Tour => () => TourTrial.Run(watched, results),
        };
        run();
    }

    private static void MeasureApart(Trial trial, int height, Results results)
    {
        string[] arguments = [typeof(BenchCommand).Assembly.Location, "bench", "--only", $"{trial}", "--height", $"{height}"];
        using var process = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
        // Reading to the end comes before waiting, because a child whose pipe is full would block
        // and never exit.
        string[] lines = process.StandardOutput.ReadToEnd().TrimEnd().Split('\n');
        process.WaitForExit();
        Console.WriteLine($"{trial}\n  {string.Join("\n  ", lines)}");
        if (process.ExitCode != 0) Log.Error($"The trial {trial} failed.");
        else foreach (var (name, value) in JsonSerializer.Deserialize<Results>(lines[^1])!) results[name] = value;
    }
}
