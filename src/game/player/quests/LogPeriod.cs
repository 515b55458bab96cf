namespace Driftward.Game;

/// <summary>The two quest sets and the achievements. The numbers are saved.</summary>
public enum LogPeriod
{
    None = 0,
    Daily = 1,
    Weekly = 2,
    Achieve = 3,
}
