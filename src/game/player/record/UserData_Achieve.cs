/*
 * Works out how far the player is on one achievement from live totals and the number of steps
 * already collected. The table row of the slot gives the log type and the goals, and Totals maps
 * that type to the reader of its total. GetProgressData_Func joins them into a state, and
 * OnProgress_Func asks it whether a reward is waiting. No progress is stored here, so the answer
 * moves with the player's totals.
 */
namespace Driftward.Game;

/// <summary>One achievement: a ladder of goals over a lifetime total, of which only the steps collected are saved.</summary>
public sealed class UserData_Achieve(int slotID) : IQuestElem
{
    public readonly record struct ProgressData(LogType logType, int progresss, int goal, string titleLczKey, QuestState questState);

    private static readonly Dictionary<LogType, Func<UserSystem_Manager, int>> Totals = new()
    {
        [LogType.ClearStage] = user => user.log.GetClearStage_Func(),
        [LogType.WorldClear] = user => user.stage.GetCurrentWorldID_Func(),
        [LogType.ClearHighestTowerTotal] = user => user.stage.GetInfiniteTowerHighestClearTotal_Func(),
        [LogType.UnlockHero] = user => user.hero.GetUnlockHeroTypeList_Func().Count,
        [LogType.ReachedHeroLv] = user => user.hero.GetHighestUserHeroLv_Func(),
        [LogType.ReachedHeroGrade] = user => EnumChange.GetHeroGradeDetailID_Func(user.hero.GetHighestUserHeroGrade_Func()),
        [LogType.ReachedEquipLV] = user => user.equipment.GetBestEquipLv,
        [LogType.ReachedWatchAD] = user => user.monetization.GetShowAdDoneCount_Func(),
        [LogType.ReachedUserPower] = user => user.common.GetUserPower_Func(),
        [LogType.UserLvUp] = user => user.common.UserLv,
    };

    public int slotID = slotID;
    public int collectCount;

    private UserData_Achieve() : this(0) { }

    public string GetQuestKey => $"업적_{slotID}";
    public LogType GetLogType => Row.conditionLogType;

    private AcheiveData Row => DataBase_Manager.Instance.quest.GetAcheiveData_Func(slotID);

    /// <summary>True for what an achievement can be about.</summary>
    public static bool Measures(LogType logType) => Totals.ContainsKey(logType);

    /// <summary>
    /// The added value is not used because the total is read afresh, and the result is true again
    /// on later reports while the reward waits.
    /// </summary>
    public void OnProgress_Func(out bool isProgressDone, int addValue) =>
        isProgressDone = GetProgressData_Func().questState == QuestState.Reward;

    /// <param name="progress">0 stands for the total so far, which always counts for stages, weapons and advertisements.</param>
    public ProgressData GetProgressData_Func(int progress = 0)
    {
        var row = Row;
        bool isMeasured = progress == 0 || row.conditionLogType is LogType.ClearStage or LogType.ReachedEquipLV or LogType.ReachedWatchAD;
        if (isMeasured && Totals.TryGetValue(row.conditionLogType, out var total)) progress = total(UserSystem_Manager.Instance);
        // Each collected step raises the goal by one increase: a count of 10, an increase of 5 and
        // 3 steps give 25. The sum is made in long and capped to int, as a wrapped negative goal
        // would count as reached.
        int goal = int.CreateSaturating(row.conditionCount + (long)row.increaseCount * collectCount);
        // An end of 0 leaves the ladder open. With an end of 25 the goal 25 can still be earned,
        // while 30 closes the ladder.
        if (row.endConditionCount != 0 && goal > row.endConditionCount)
            return new ProgressData(row.conditionLogType, progress, row.endConditionCount, row.titleKey, QuestState.Collected);
        var state = progress < goal ? QuestState.Progress : QuestState.Reward;
        return new ProgressData(row.conditionLogType, progress, goal, row.titleKey, state);
    }
}
