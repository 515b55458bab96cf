/*
 * Manages the daily and weekly sets and the achievements held in Record. Init_Func enters the
 * saved slots as listeners, renews expired sets and then subscribes to midnight, when
 * CheckExpired_Func runs again. A renewal rolls new quests through Roll and moves each slot to the
 * waiting list of its new action. The remaining methods read progress, add quest points and mark
 * slots and boxes as collected.
 */
namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>Rolls the daily and weekly quests and records what has been collected. The screens grant the rewards.</summary>
    public sealed partial class Quest
    {
        /// <summary>Rolls every set whose time is up, and tells whether there was one.</summary>
        public bool CheckExpired_Func(bool isInit)
        {
            var now = TimeSystem_Manager.Now;
            // The expired sets are gathered before any is renewed, so their number still answers
            // the caller after Renew has moved the expiry times.
            var expired = Array.FindAll(Record.questUserDataArr, set => set.expireTime <= now);
            foreach (var set in expired) Renew(set, now, isInit);

            // At start-up no save is asked for here, because Init_Func asks for one itself.
            Saving.Soon(!isInit && expired.Length > 0);
            return expired.Length > 0;
        }

        public void CallDel_OnMidnight_Func() => CheckExpired_Func(isInit: false);

        /// <param name="currentWorldID">Decides which quests are unlocked; -1 stands for the player's world.</param>
        public UserData_Quest.UserSlotData SetUserQuestSlotData_Func(
            LogPeriod logPeriod, int slotID, int currentWorldID = -1, bool isInit = false)
        {
            if (currentWorldID == -1) currentWorldID = Instance.stage.GetCurrentWorldID_Func();
            // Only fills the slot. The waiting lists are left as they are, so the caller must take
            // the slot out before and enter it again after, as Renew does.
            var slot = Roll(GetUserQuestData_Func(logPeriod), slotID, currentWorldID);
            if (isInit) Platform.Log.Info($"@ _randQuestData : {slot.questKey}, _goal : {slot.questGoal}");
            return slot;
        }

        public void SetUserQuestData_Func(LogPeriod period, QuestData questData, int slotID, int goal, bool isSave = true)
        {
            var slot = GetUserQuestSlotData_Func(period, slotID);
            // The order matters: the slot leaves the list of its old action, gets its new quest,
            // and is then entered under the new action. Were the data set first, the old entry
            // could no longer be found by its LogType.
            StopListening(slot);
            slot.SetData_Func(questData, slotID, goal);
            AddUserSlotData_Func(slot);
            Saving.Soon(isSave);
        }

        public UserData_Quest GetUserQuestData_Func(LogPeriod period) => Record.questUserDataArr[EnumChange.GetEnumID_Func(period)];

        public UserData_Quest.UserSlotData GetUserQuestSlotData_Func(LogPeriod period, int slotID) =>
            GetUserQuestData_Func(period).slotDataArr[slotID];

        public UserData_Quest.UserBoxData GetUserBoxData_Func(LogPeriod period, int boxID) =>
            GetUserQuestData_Func(period).boxDataArr[boxID];

        public UserData_Achieve GetUserAchieveData_Func(int slotID) => Record.achieveUserDataArr[slotID];

        public UserData_Achieve[] GetUserAchieveDataAll_Func() => Record.achieveUserDataArr;

        public int GetQuestPoint_Func(LogPeriod period) => GetUserQuestData_Func(period).questPoint;

        public void SetAddQuestPoint_Func(LogPeriod period, int questPoint, out int currentPoint, bool isSave = true)
        {
            // Hands out the new total: 30 points and 20 more give 50.
            currentPoint = GetUserQuestData_Func(period).questPoint += questPoint;
            Saving.Soon(isSave);
        }

        /// <summary>Collects a finished quest, or one step of an achievement.</summary>
        public void SetSlotCollected_Func(LogPeriod period, int slotID, bool isSave = true)
        {
            // Any period other than Daily and Weekly is taken as the achievements. A quest moves
            // on only from the Reward state; one still in progress or already collected stays as
            // it is.
            if (period is not (LogPeriod.Daily or LogPeriod.Weekly)) GetUserAchieveData_Func(slotID).collectCount++;
            else if (GetUserQuestSlotData_Func(period, slotID) is { questState: QuestState.Reward } slot) slot.SetCollected_Func();
            Saving.Soon(isSave);
        }

        public void SetRewardCollected_Func(LogPeriod period, int boxID, bool isSave = true)
        {
            var box = GetUserBoxData_Func(period, boxID);
            // A second collection changes nothing and asks for no save.
            if (box.isCollected) return;

            box.isCollected = true;
            Saving.Soon(isSave);
        }

        public bool IsRewardable_Func() =>
            IsRewardable_Func(LogPeriod.Daily) || IsRewardable_Func(LogPeriod.Weekly) || IsRewardable_Func(LogPeriod.Achieve);

        /// <summary>
        /// A quest set counts as rewardable through a finished quest or through a box that its
        /// points can open.
        /// </summary>
        public bool IsRewardable_Func(LogPeriod period) => period switch
        {
            LogPeriod.Daily or LogPeriod.Weekly =>
                GetUserQuestData_Func(period) is var set && (set.IsRewardable_Func() || HasBoxToOpen(set)),
            LogPeriod.Achieve => Record.achieveUserDataArr.Any(achieve => achieve.GetProgressData_Func().questState == QuestState.Reward),
            _ => false,
        };

        /// <summary>Fills a slot with a random one of its quests that the world has unlocked.</summary>
        internal static UserData_Quest.UserSlotData Roll(UserData_Quest set, int slotID, int worldID)
        {
            var rows = Tables.quest.GetQuestDataList_Func(set.logPeriod, slotID);
            // If the draw yields nothing, the first row is used even though the world may not have
            // unlocked it, so the slot is always filled. The list must therefore hold at least one
            // row.
            var row = rows.FindAll(candidate => candidate.unlockConditionWorld <= worldID).GetRandItem_Func() ?? rows[0];
            var slot = set.slotDataArr[slotID];
            // The + 1 lets countMax itself come up: for goals of 3 to 5, Range gets 3 and 6.
            slot.SetData_Func(row, slotID, Rng.Range(row.countMin, row.countMax + 1));
            return slot;
        }

        internal void Init_Func()
        {
            // Starts from empty lists, so that elements entered by an earlier call do not go on
            // receiving reports.
            userQuestSlotDataDic.Clear();
            // The slots are entered before the expiry check, because Renew takes each one out and
            // enters it again. Entering them afterwards would add the renewed slots a second time.
            foreach (var slot in Record.questUserDataArr.SelectMany(set => set.slotDataArr)) AddUserSlotData_Func(slot);
            bool hasExpired = CheckExpired_Func(isInit: true);
            foreach (var achieve in Record.achieveUserDataArr) AddUserSlotData_Func(achieve);

            Saving.AtOnce(hasExpired);
            TimeSystem_Manager.Subscribe_Midnight_Func(CallDel_OnMidnight_Func);
        }

        /// <summary>
        /// Pairs rows and boxes by position. With 50 points, an uncollected box that asks for 50
        /// can be opened, one that asks for 60 cannot.
        /// </summary>
        private static bool HasBoxToOpen(UserData_Quest set) => Tables.quest.GetQuestRewardDataArr_Func(set.logPeriod)
            .Zip(set.boxDataArr, (row, box) => !box.isCollected && set.questPoint >= row.conditionQuestPoint).Contains(true);

        private void Renew(UserData_Quest set, DateTime now, bool isInit)
        {
            // The new end is worked out from the present moment, not from the old end, so a player
            // who was away for several periods gets one renewal.
            set.expireTimeTick = set.EndFrom(now).Ticks;
            set.questPoint = 0;
            foreach (var box in set.boxDataArr) box.isCollected = false;

            foreach (var (slotID, slot) in set.slotDataArr.Index())
            {
                // Must come before the roll, which changes the quest and with it the list the slot
                // belongs to.
                StopListening(slot);
                AddUserSlotData_Func(SetUserQuestSlotData_Func(set.logPeriod, slotID, isInit: isInit));
            }
        }
    }
}
