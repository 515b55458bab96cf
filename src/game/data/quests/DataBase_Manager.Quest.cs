/*
 * Loads the quests, their reward boxes and the achievements, and serves them by key, by period and
 * slot, or by position. Init_Func fills every index and must run before the getters. The boxes lie
 * in one array for each period, and the index that GetEnumID_Func gives the period selects the
 * array for writing and reading alike. QuestRewardData has already checked period and box number,
 * so Init_Func uses them as indexes directly.
 */
namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The daily and weekly quests with their reward boxes, and the achievements.</summary>
    public sealed class Quest
    {
        /// <summary>
        /// Sets the length of both box arrays and the limit that QuestRewardData checks against, so
        /// box numbers run from 0 to 4.
        /// </summary>
        public const int RewardBoxNum = 5;
        public const int QuestSlotNum = 9;

        /// <summary>The top of the quest-point gauge.</summary>
        public required int questPointMax;

        private Dictionary<string, QuestData> questDataDic_sortedByKey = [];
        /// <summary>
        /// Period, then slot, then the quests that compete for that slot.
        /// </summary>
        private Dictionary<LogPeriod, Dictionary<int, List<QuestData>>> questDataDic_SortedBySlotID = [];
        private QuestRewardData[][] questRewardDataArrArr = [];
        private AcheiveData[] acheiveDataArr = [];

        public void Init_Func()
        {
            var quests = GameData.Rows(QuestRow.Schema, key => new QuestData(key));
            questDataDic_sortedByKey = quests.IndexBy(row => row.key);
            questDataDic_SortedBySlotID = quests.GroupBy(row => row.questPeriod)
                .ToDictionary(period => period.Key, period => period.ListsBy(row => row.slotID));

            // Unlike anywhere else, the later of two rows for one box wins.
            questRewardDataArrArr = [new QuestRewardData[RewardBoxNum], new QuestRewardData[RewardBoxNum]];
            // The arrays must exist before this loop, since it writes through the getter. A box
            // without a row stays null.
            foreach (var box in GameData.Rows(QuestRewardRow.Schema, key => new QuestRewardData(key)))
                GetQuestRewardDataArr_Func(box.questPeriod)[box.boxID] = box;

            // Achievements are found by their position in the table, so moving a row changes which
            // slotID it answers to.
            acheiveDataArr = GameData.Rows(QuestAchieveRow.Schema, key => new AcheiveData(key));
        }

        /// <summary>The candidates for a slot.</summary>
        public List<QuestData> GetQuestDataList_Func(LogPeriod period, int slotID) =>
            questDataDic_SortedBySlotID.Required(period).Required(slotID);

        public QuestData GetQuestData_Func(string key) => questDataDic_sortedByKey.Required(key);

        public bool IsContainQuestData_Func(string key) => questDataDic_sortedByKey.ContainsKey(key);

        public QuestRewardData[] GetQuestRewardDataArr_Func(LogPeriod period) => questRewardDataArrArr[EnumChange.GetEnumID_Func(period)];

        public QuestRewardData GetQuestRewardData_Func(LogPeriod period, int boxID) => GetQuestRewardDataArr_Func(period)[boxID];

        public AcheiveData GetAcheiveData_Func(int slotID) => acheiveDataArr[slotID];

        public int GetAcheiveDataNum_Func() => acheiveDataArr.Length;
    }
}
