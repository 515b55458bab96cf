namespace Driftward.Game;

/// <summary>One achievement: a ladder of goals over a lifetime total, of which only the steps collected are saved.</summary>
public sealed class UserData_Achieve(int slotID) : IQuestElem
{
    public readonly record struct ProgressData(LogType logType, int progresss, int goal, string titleLczKey, QuestState questState);

    public int slotID = slotID;
    public int collectCount;

    private UserData_Achieve() : this(0) { }

    public string GetQuestKey => $"업적_{slotID}";
    public LogType GetLogType => Row.conditionLogType;

    private AcheiveData Row => DataBase_Manager.Instance.quest.GetAcheiveData_Func(slotID);

    public void OnProgress_Func(out bool isProgressDone, int addValue) =>
        isProgressDone = GetProgressData_Func().questState == QuestState.Reward;

    public ProgressData GetProgressData_Func(int progress = 0)
    {
        var row = Row;
        progress = Measure(row.conditionLogType, progress);
        int goal = int.CreateSaturating(row.conditionCount + (long)row.increaseCount * collectCount);
        if (row.endConditionCount != 0 && goal > row.endConditionCount)
            return new ProgressData(row.conditionLogType, progress, row.endConditionCount, row.titleKey, QuestState.Collected);
        var state = progress < goal ? QuestState.Progress : QuestState.Reward;
        return new ProgressData(row.conditionLogType, progress, goal, row.titleKey, state);
    }

    private static int Measure(LogType logType, int given)
    {
        var user = UserSystem_Manager.Instance;
        return logType switch
        {
            LogType.ClearStage => user.log.GetClearStage_Func(),
            LogType.ReachedEquipLV => user.equipment.GetBestEquipLv,
            LogType.ReachedWatchAD => user.monetization.GetShowAdDoneCount_Func(),
            _ when given != 0 => given,
            LogType.UnlockHero => user.hero.GetUnlockHeroTypeList_Func().Count,
            LogType.ReachedHeroLv => user.hero.GetHighestUserHeroLv_Func(),
            LogType.ReachedHeroGrade => EnumChange.GetHeroGradeDetailID_Func(user.hero.GetHighestUserHeroGrade_Func()),
            LogType.WorldClear => user.stage.GetCurrentWorldID_Func(),
            LogType.ClearHighestTowerTotal => user.stage.GetInfiniteTowerHighestClearTotal_Func(),
            LogType.UserLvUp => user.common.UserLv,
            LogType.ReachedUserPower => user.common.GetUserPower_Func(),
            _ => 0,
        };
    }
}
