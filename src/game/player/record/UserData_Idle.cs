namespace Driftward.Game;

/// <summary>When the idle reward was last taken, and the bought bonuses on it.</summary>
public sealed class UserData_Idle
{
    public long idleRewardTimeTick;
    public float idleRewardBonusValue_Gold = 1;
    public float idleRewardBonusValue_Meat = 1;
    public float idleRewardBonusValue_Star = 1;

    /// <summary>Minutes added to the idle time cap.</summary>
    public int idleRewardBonusTime;

    public DateTime idleRewardTime
    {
        get => DateTimeTick.ToTime(idleRewardTimeTick);
        set => idleRewardTimeTick = value.Ticks;
    }
}
