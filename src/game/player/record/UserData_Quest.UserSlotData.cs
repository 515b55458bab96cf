/*
 * Carries one quest from Progress through Reward to Collected. SetData_Func starts it with a goal
 * of its own and no progress, OnProgress_Func adds the reports, and SetCollected_Func ends it.
 */
namespace Driftward.Game;

public sealed partial class UserData_Quest
{
    /// <summary>One quest of a set: it adds up reports until its goal is reached.</summary>
    public sealed class UserSlotData(LogPeriod period) : IQuestElem
    {
        public string questKey = "";
        public LogType logType;
        public int slotID;
        public int questGoal;
        public int progress;
        public QuestState questState;
        public LogPeriod period = period;

        public string GetQuestKey => questKey;
        public LogType GetLogType => logType;

        public void SetData_Func(QuestData questData, int slotID, int goal)
        {
            questKey = questData.key;
            logType = questData.conditionLogType;
            this.slotID = slotID;
            questGoal = goal;
            progress = 0;
            questState = QuestState.Progress;
        }

        public QuestData GetQuestData_Func() => DataBase_Manager.Instance.quest.GetQuestData_Func(questKey);

        public void OnProgress_Func(out bool isProgressDone, int addValue)
        {
            progress = Saturating.Add(progress, addValue);
            // True only on the report that reaches the goal: with a goal of 10 and a progress of
            // 8, adding 3 gives 11 and true. Later reports still add up but give false, as the
            // state has moved on.
            isProgressDone = questState == QuestState.Progress && progress >= questGoal;
            if (isProgressDone) questState = QuestState.Reward;
        }

        /// <summary>
        /// Does not look at the current state, so ask IsRewardable_Func first.
        /// </summary>
        public void SetCollected_Func() => questState = QuestState.Collected;

        public bool IsRewardable_Func() => questState == QuestState.Reward;
    }
}
