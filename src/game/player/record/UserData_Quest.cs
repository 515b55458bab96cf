using static Driftward.Game.DataBase_Manager.Quest;

namespace Driftward.Game;

/// <summary>The daily or the weekly quest set.</summary>
public sealed partial class UserData_Quest(LogPeriod logPeriod)
{
    public sealed class UserBoxData
    {
        public bool isCollected;
    }

    public long expireTimeTick;
    public int questPoint;
    public LogPeriod logPeriod = logPeriod;
    public UserSlotData[] slotDataArr = [.. Enumerable.Range(0, QuestSlotNum).Select(_ => new UserSlotData(logPeriod))];
    public UserBoxData[] boxDataArr = [.. Enumerable.Range(0, RewardBoxNum).Select(_ => new UserBoxData())];

    public DateTime expireTime => DateTimeTick.ToTime(expireTimeTick);

    /// <summary>Whether a quest waits to be collected; the boxes are not considered.</summary>
    public bool IsRewardable_Func() => Array.Exists(slotDataArr, slot => slot.IsRewardable_Func());

    /// <summary>The last day of a week is the next Sunday after its start, so a week rolled on a Sunday has eight days.</summary>
    internal DateTime EndFrom(DateTime start) =>
        (logPeriod == LogPeriod.Weekly ? start.GetNextDayOfWeek_Func(DayOfWeek.Sunday) : start).GetMidNight_Func();
}
