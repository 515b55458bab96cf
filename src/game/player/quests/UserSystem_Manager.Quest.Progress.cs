/*
 * Carries reports of the player's actions to the quests and achievements that wait for them. The
 * dictionary holds the waiting elements by LogType; AddUserSlotData_Func enters them and
 * StopListening takes them out. A report finds its list, passes through a filter if it names a
 * grade, element or job, and ends in the overload for a single element, which notifies the
 * subscribers when that element becomes collectable.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    public sealed partial class Quest
    {
        private readonly Dictionary<LogType, List<IQuestElem>> userQuestSlotDataDic = [];
        private readonly Observer_Action questClearObs = new();

        /// <summary>Reports an action to every quest and achievement that waits for it.</summary>
        public void OnProgressQuestSlot_Func(LogType logType, int value)
        {
            if (!TryGetUserSlotDataList_Func(logType, out var waiting)) return;
            // The live list is enumerated, so nothing called from here may add or remove an
            // element of this LogType; the enumeration would throw.
            foreach (var element in waiting) OnProgressQuestSlot_Func(element, value);
        }

        public void OnProgressQuestSlot_Func(LogType logType, HeroGrade heroGrade, int value) =>
            ReportFiltered(logType, value, heroGrade, static (QuestData.ParamData_HeroGrade param) => param.heroGrade);

        public void OnProgressQuestSlot_Func(LogType logType, MonsterGrade monsterGrade, int value) =>
            ReportFiltered(logType, value, monsterGrade, static (QuestData.ParamData_MonsterGrade param) => param.monsterGrade);

        public void OnProgressQuestSlot_Func(LogType logType, ElementalType logElemType, int value) =>
            ReportFiltered(logType, value, logElemType, static (QuestData.ParamData_ElementalType param) => param.elementalType);

        public void OnProgressQuestSlot_Func(LogType logType, HeroJob heroJob, int value) =>
            ReportFiltered(logType, value, heroJob, static (QuestData.ParamData_HeroJob param) => param.heroJob);

        public void OnProgressQuestSlot_Func(IQuestElem iSlotData, int value)
        {
            iSlotData.OnProgress_Func(out bool isDone, value);
            // Notified once per element, so one report that completes two quests raises it twice.
            if (isDone) questClearObs.Notify_Func();
        }

        public void AddUserSlotData_Func(IQuestElem iQuestElem) =>
            userQuestSlotDataDic.GetOrNew(iQuestElem.GetLogType).AddNewItem_Func(iQuestElem);

        public bool TryGetUserSlotDataList_Func(LogType logType, [NotNullWhen(true)] out List<IQuestElem>? waiting) =>
            userQuestSlotDataDic.TryGetValue(logType, out waiting);

        /// <summary>Raised when a report makes something collectable.</summary>
        public void Subscribe_QuestClear_Func(Action del) => questClearObs.Subscribe_Func(del);

        public void Unsubscribe_QuestClear_Func(Action del) => questClearObs.Unsubscribe_Func(del);

        /// <summary>
        /// Finds the list by the element's present LogType, so it must run before a slot is given
        /// another quest. An element that is not listed is ignored.
        /// </summary>
        private void StopListening(IQuestElem element) => userQuestSlotDataDic.GetValueOrDefault(element.GetLogType)?.Remove(element);

        /// <summary>Reaches the quests that ask for the reported kind or for None, which means any; never an achievement.</summary>
        private void ReportFiltered<TParam, TKind>(LogType logType, int value, TKind reported, Func<TParam, TKind> askedFor)
            where TParam : QuestData.ParamData where TKind : struct, Enum
        {
            // No list means that nothing waits for this action, and the report is dropped.
            if (!TryGetUserSlotDataList_Func(logType, out var waiting)) return;
            foreach (var slot in waiting.OfType<UserData_Quest.UserSlotData>())
            {
                // A quest without parameters of the expected type is passed over, not treated as
                // asking for any kind.
                if (!slot.GetQuestData_Func().TryGetParamData_Func(out TParam? param) || param is null) continue;

                int asked = askedFor(param).ToInt();
                // A quest asking for 0 takes every report, one asking for 2 only reports of 2. The
                // value is handed on in full.
                if (asked == 0 || asked == reported.ToInt()) OnProgressQuestSlot_Func(slot, value);
            }
        }
    }
}
