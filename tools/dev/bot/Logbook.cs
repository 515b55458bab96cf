namespace Driftward.Dev;

/// <summary>What the bot has seen. It outlasts restarts, so it holds nothing but .NET's own types.</summary>
public sealed class Logbook
{
    /// <summary>Every try at a stage. Stages count from 1 through all worlds, and a fight's seconds are those of normal speed.</summary>
    public List<(int Day, int Stage, bool IsWon, double FightSeconds, double PlayedSeconds)> Stages { get; } = [];

    public List<(int WorldsCleared, int Heroes, bool IsAllOpen)> Days { get; } = [];

    /// <summary>The numbers of the stages that ended a world.</summary>
    public List<int> WorldEnds { get; } = [];

    public List<string> Errors { get; } = [];
    public List<string> Hangs { get; } = [];

    /// <summary>Counts from 1.</summary>
    public int Today => Days.Count + 1;

    public int StagesCleared => Stages.Where(stage => stage.IsWon).Select(stage => stage.Stage).DefaultIfEmpty().Max();

    public double? FirstWorldMinutes => MinutesToWin(WorldEnds.FirstOrDefault());

    /// <summary>The longest run of whole days without a new stage.</summary>
    public int LongestWallDays
    {
        get
        {
            int[] wins = [0, .. Stages.Where(stage => stage.IsWon).DistinctBy(stage => stage.Stage).Select(stage => stage.Day), Today];
            return wins.Zip(wins.Skip(1), (before, after) => after - before - 1).Append(0).Max();
        }
    }

    /// <summary>Null when the stage was never won.</summary>
    public double? MinutesToWin(int stage) =>
        Stages.Find(each => each.IsWon && each.Stage == stage) is { IsWon: true } win ? Math.Round(win.PlayedSeconds / 60, 1) : null;

    /// <summary>The length that this share of the won stages stayed within.</summary>
    public int FightSeconds(double share)
    {
        double[] lengths = [.. Stages.Where(stage => stage.IsWon).Select(stage => stage.FightSeconds).Order()];
        return (int)lengths.ElementAtOrDefault((int)(share * (lengths.Length - 1)));
    }
}
