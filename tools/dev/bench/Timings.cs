namespace Driftward.Dev;

/// <summary>The times of a run of steps or frames.</summary>
internal sealed class Timings(int expected = 0)
{
    private readonly List<double> milliseconds = new(expected);

    public double Median => Percentile(50);

    /// <summary>Of the steps that a driver takes for a while.</summary>
    public static Timings Of(GameDriver game, int steps)
    {
        var timings = new Timings(steps);
        game.Stepped += timings.Add;
        game.Step(steps);
        game.Stepped -= timings.Add;
        return timings;
    }

    public void Add(TimeSpan time) => milliseconds.Add(time.TotalMilliseconds);

    public double Percentile(double percent) => milliseconds.Order().ElementAt((int)Math.Ceiling(milliseconds.Count * percent / 100) - 1);
}
