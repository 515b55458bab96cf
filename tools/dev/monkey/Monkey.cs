using System.Runtime.CompilerServices;
using static System.FormattableString;

namespace Driftward.Dev;

/// <summary>
/// A player who does anything at any time, and writes it down as a script. It only ever looks at the game and acts through that
/// script, with a random generator of its own, so the script alone repeats the run.
/// </summary>
/// <param name="file">Gets each line before it is played, so that the script survives the death of the game's process.</param>
internal sealed class Monkey(int seed, int taps, string file)
{
    private const int TapsPerLaunch = 6000;

    private readonly Random random = new(seed);
    private readonly Queue<string> planned = [];
    private readonly MonkeyAim aim = new(seed + 1);
    private readonly StrongBox<int> tapped = new();

    /// <summary>What it may do, and how often in ten thousand.</summary>
    private static readonly (int Weight, Func<Monkey, GameDriver, string[]> Lines)[] Moves =
    [
        (5450, (monkey, _) => [$"touch {monkey.Aim()}", monkey.Wait(.8)]),
        (1200, (monkey, _) => [$"touch {monkey.Aim()}"]),
        (600, (monkey, _) => monkey.DoubleTap()),
        (400, (monkey, _) => [$"touch {monkey.Anywhere()}"]),
        (300, (monkey, _) => monkey.Hold()),
        (600, (monkey, _) => [Invariant($"drag {monkey.Aim()} {monkey.Anywhere()} {monkey.random.NextDouble() / 2:0.##}")]),
        (400, (monkey, _) => monkey.Flick()),
        (400, (monkey, _) => [monkey.Wait(4)]),
        (100, (monkey, _) => [monkey.Wait(WayHome.IsInBattle ? 60 : 10)]),
        (60, (monkey, game) => monkey.PassTime(game)),
        (40, (_, _) => ["pause", "resume"]),
        (30, (monkey, _) => [$"service {monkey.Pick(MoodyServices.Names)} {monkey.Pick([.. MoodyServices.Moods, "working"])}"]),
        (250, (_, _) => ["check"]),
        (150, (monkey, _) => [$"touch {monkey.Aim()}", monkey.Wait(monkey.Pick([0, 1, 4])), "settle"]),
        (20, (_, _) => ["home"]),
    ];

    /// <summary>Holds and drags count as taps too.</summary>
    public static bool IsTap(string line) => line.Split(' ')[0] is "touch" or "press" or "drag";

    public string? NextLine(GameDriver game)
    {
        if (planned.Count == 0 && tapped.Value < taps) Plan(game);
        if (!planned.TryDequeue(out string? line)) return null;
        File.AppendAllLines(file, [line]);
        if (IsTap(line)) CountTap();
        return line;
    }

    private static string Span(TimeSpan span) => $"{(span < TimeSpan.Zero ? "-" : "")}{(int)span.Duration().TotalHours:00}:{span:mm\\:ss}";

    private static string Point(Vector2 point) => Invariant($"{point.X:0} {point.Y:0}");

    private void Plan(GameDriver game)
    {
        int roll = random.Next(Moves.Sum(move => move.Weight));
        foreach (string line in Moves.First(move => (roll -= move.Weight) < 0).Lines(this, game)) planned.Enqueue(line);
    }

    private void CountTap()
    {
        int launches = 2 + taps / TapsPerLaunch;
        if (++tapped.Value == taps) Array.ForEach(["home", "check"], planned.Enqueue);
        else if (tapped.Value % (taps / launches + 1) == 0)
            planned.Enqueue($"{Pick(["restart", "crash"])} {Span(AnySpan() * Pick([0, 1, 1, -1]))}");
    }

    private string[] DoubleTap()
    {
        string point = Aim();
        return [$"touch {point}", Wait(.15), $"touch {point}"];
    }

    private string[] Hold()
    {
        string point = Aim();
        return [$"press {point}", Wait(3), .. Pick<string[]>([[], [], [], ["pause", "resume"]]), $"release {point}", "wait 0.05"];
    }

    /// <summary>Mostly upwards, as lists open at their top.</summary>
    private string[] Flick() => [$"drag 540 {random.Next(400, 900)} 540 {random.Next(200, 1900)} 0.1", Wait(.5)];

    private string[] PassTime(GameDriver game) => random.Next(4) switch
    {
        0 => [$"away {Span(AnySpan())}"],
        1 => [$"clock {Span(AnySpan())}"],
        2 => [$"clock {Span(-AnySpan())}"],
        _ => [$"clock {Span(TimeSpan.FromDays(1) - game.Now.TimeOfDay - TimeSpan.FromSeconds(random.Next(5)))}"],
    };

    /// <summary>From a minute to six weeks, each order of magnitude as likely as the next.</summary>
    private TimeSpan AnySpan() => TimeSpan.FromMinutes(Math.Pow(60_000, random.NextDouble()));

    private string Wait(double most) => Invariant($"wait {random.NextDouble() * most:0.##}");

    private T Pick<T>(T[] choices) => choices[random.Next(choices.Length)];

    private string Anywhere() => Point(aim.Within(Canvas.Bounds));

    private string Aim() => Point(aim.Choose(tapped.Value));
}
