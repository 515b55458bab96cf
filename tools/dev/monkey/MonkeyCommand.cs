using System.Diagnostics;
using System.Text.Json;

namespace Driftward.Dev;

/// <summary>Lets monkeys loose on the game, from each kind of record in turn, until their taps are used up or something breaks.</summary>
public static class MonkeyCommand
{
    private const int MostTapsPerPlayer = 12_500;

    /// <summary>A line that takes this long on the wall clock is stuck in a loop.</summary>
    private static readonly TimeSpan LongestLine = TimeSpan.FromMinutes(3);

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
            var monkey = new Monkey(setup.Seed, Math.Min(share, taps - tapped));
            failure = Watch(monkey, setup);
            tapped += monkey.Taps;
            if (failure is null) continue;

            output.WriteLine($"# To repeat: ./dev play FILE --from {start} --seed {setup.Seed}");
            monkey.Script.ForEach(output.WriteLine);
            output.WriteLine($"# {failure.Message.ReplaceLineEndings("\n# ")}");
        }

        var (errors, hangs) = (failure is { IsHang: false } ? 1 : 0, failure is { IsHang: true } ? 1 : 0);
        output.WriteLine(JsonSerializer.Serialize(new { seed, taps = tapped, errors, hangs, seconds = (int)watch.Elapsed.TotalSeconds }));
        return failure is null ? 0 : 1;
    }

    private static ScriptFailure? Watch(Monkey monkey, GameSetup setup)
    {
        var game = Task.Factory.StartNew(() => Script.Play(setup, monkey.NextLine, TextWriter.Null), TaskCreationOptions.LongRunning);
        for (int lines = 0; Task.WaitAny([game], LongestLine) < 0; lines = monkey.Script.Count)
            if (monkey.Script.Count == lines) return new ScriptFailure($"Line {lines} never ended.", IsHang: true);
        return game.GetAwaiter().GetResult();
    }
}
