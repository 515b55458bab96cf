using System.Diagnostics;
using System.Text.Json;

namespace Driftward.Dev;

/// <summary>Lets monkeys loose on the game, from each kind of record in turn, until their taps are used up or something breaks.</summary>
public static class MonkeyCommand
{
    private const int MostTapsPerPlayer = 10_000;

    /// <param name="output">Gets the script that repeats a failure, which <c>./dev play</c> takes as it is, and the totals.</param>
    /// <param name="common">What every game's setup is made from.</param>
    public static int Run(int seed, int taps, GameSetup common, TextWriter output)
    {
        var (seeds, starts, watch) = (new Random(seed), Enum.GetValues<PlayCommand.Start>(), Stopwatch.StartNew());
        int share = Math.Min(MostTapsPerPlayer, (taps + starts.Length - 1) / starts.Length), tapped = 0;
        ScriptFailure? failure = null;
        for (int player = 0; tapped < taps && failure is null; player++)
        {
            var start = starts[(int)((uint)(seed + player) % starts.Length)];
            var setup = PlayCommand.From(start, common with { Seed = seeds.Next(1_000_000) });
            using var folder = new TempFolder();
            string file = Path.Combine(folder.Path, "script");
            File.WriteAllText(file, "");
            failure = Script.Play(setup, new Monkey(setup.Seed, Math.Min(share, taps - tapped), file).NextLine);
            tapped += File.ReadLines(file).Count(Monkey.IsTap);
            if (failure is null) continue;

            output.Write(File.ReadAllText(file));
            output.WriteLine($"# {failure.Message.ReplaceLineEndings("\n# ")}");
            output.WriteLine($"# To repeat: ./dev play FILE --from {start} --seed {setup.Seed}");
        }

        var (errors, hangs) = (failure is { IsHang: false } ? 1 : 0, failure is { IsHang: true } ? 1 : 0);
        output.WriteLine(JsonSerializer.Serialize(new { seed, taps = tapped, errors, hangs, seconds = (int)watch.Elapsed.TotalSeconds }));
        return failure is null ? 0 : 1;
    }
}
