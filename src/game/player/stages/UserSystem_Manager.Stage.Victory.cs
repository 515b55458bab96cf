/*
 * Records victories and entries into stages. SetStageClear_Func hands a victory to the method for
 * its stage type, which updates progress, counts, quests and analytics, and then saves once for
 * all of it. Normal stages move on through Advance, towers and the equipment dungeon through
 * WinFloor, which also spends the keys. Subscribers are told of finished worlds and new floors
 * during that call, before the save. Which kinds have offered their victory advertisement is
 * remembered in memory only, and SetVictoryAD_Func has to be called to mark one.
 */
using BaseStageData = Driftward.Game.DataBase_Manager.Stage.BaseStageData;

namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    public sealed partial class Stage
    {
        private readonly Observer_Action<BaseStageData, int> stageClearObs = new();
        private readonly Observer_Action<int> worldClearObs = new();

        /// <summary>The kinds of stage that have offered their victory advertisement in this run.</summary>
        private readonly HashSet<BaseStageData> victoryAdKinds = [];

        /// <summary>Counts the entry into a normal stage.</summary>
        public void SetEnterStage_Func()
        {
            Record.userLogData.enterStage++;
            Instance.quest.OnProgressQuestSlot_Func(LogType.EnterStage, 1);
            // Logs the victories so far. If no other win comes between, the victory that follows
            // logs the same number, as WinStage also sends the count before its own win.
            LogSystem_Manager.Instance.SetEnterStage_Func(Record.userLogData.clearStage);
            Saving.Soon();
        }

        /// <param name="isFirstVictoryAD">Whether this kind of stage has already offered its victory advertisement in this run.</param>
        public void SetStageClear_Func(
            StageType stageType, string clearStageKey, out bool isWorldClear, out bool isFirstVictoryAD, bool isSave = true)
        {
            // Only a normal stage can change this; the other types leave it false.
            isWorldClear = false;
            BaseStageData? kind = stageType switch
            {
                StageType.Normal => WinStage(clearStageKey, out isWorldClear),
                StageType.InfiniteTower => WinTower(clearStageKey),
                StageType.EquipDungeon => WinEquipDungeon(clearStageKey),
                _ => null,
            };
            // False only for a handled kind that is not yet marked. A stage type without a case
            // above gives true. Nothing is marked here, so further wins keep giving false until
            // SetVictoryAD_Func is called.
            isFirstVictoryAD = kind is not { } won || victoryAdKinds.Contains(won);
            Saving.AtOnce(isSave);
        }

        public void SetStageClear_NormalStage_Func(string clearStageKey, out bool isWorldClear, out bool isFirstVictoryAD) =>
            SetStageClear_Func(StageType.Normal, clearStageKey, out isWorldClear, out isFirstVictoryAD);

        public void SetStageClear_Tower_Func(string clearStageKey, out bool isFirstVictoryAD) =>
            SetStageClear_Func(StageType.InfiniteTower, clearStageKey, out _, out isFirstVictoryAD);

        public void SetStageClear_EquipDungeon_Func(string clearStageKey, out bool isFirstVictoryAD) =>
            SetStageClear_Func(StageType.EquipDungeon, clearStageKey, out _, out isFirstVictoryAD);

        /// <summary>
        /// Towers are remembered per element. Other types are stored without an element, since that
        /// is the kind their victories look up.
        /// </summary>
        public void SetVictoryAD_Func(BaseStageData baseStageData) =>
            victoryAdKinds.Add(baseStageData.stageType == StageType.InfiniteTower ? baseStageData : KindOf(baseStageData.stageType));

        /// <summary>Raised with the floor when a tower or dungeon floor is won for the first time.</summary>
        public void Subscribe_StageClear_Func(Action<BaseStageData, int> del) => stageClearObs.Subscribe_Func(del);

        public void Unsubscribe_StageClear_Func(Action<BaseStageData, int> del) => stageClearObs.Unsubscribe_Func(del);

        public void Subscribe_WorldClear_Func(Action<int> del) => worldClearObs.Subscribe_Func(del);

        public void Unsubscribe_WorldClear_Func(Action<int> del) => worldClearObs.Unsubscribe_Func(del);

        private static BaseStageData KindOf(StageType stageType) => BaseStageData.Generate_Func(stageType, ElementalType.None);

        private BaseStageData WinStage(string stageKey, out bool isWorldClear)
        {
            // Read before Advance, which may move on to the next world; the quest, the subscribers
            // and the log need the world that was just finished.
            int worldID = GetCurrentWorldID_Func();
            isWorldClear = Advance(stageKey);

            int earlierWins = Record.userLogData.clearStage++;
            Instance.quest.OnProgressQuestSlot_Func(LogType.ClearStage, 1);
            if (isWorldClear)
            {
                Instance.quest.OnProgressQuestSlot_Func(LogType.WorldClear, worldID);
                // Progress has already moved on here, so the ID passed is that of the finished
                // world, not of the one now entered.
                worldClearObs.Notify_Func(worldID);
            }

            var analytics = LogSystem_Manager.Instance;
            // One set of parameters serves both log entries.
            var parameters = analytics.GetDefaultParamArr_Func();
            analytics.SetClearStage_Func(earlierWins, parameters);
            if (isWorldClear) analytics.SetClearWold_Func(worldID, parameters);
            return KindOf(StageType.Normal);
        }

        /// <summary>Moves on by one stage and tells whether that entered a new world. The very last stage is played again.</summary>
        private bool Advance(string wonStageKey)
        {
            var adventure = GetAdvUserData;
            var world = GetCurrentWorldData_Func();
            // Stage IDs start at 0: in a world of 10 stages, ID 9 is the last, as 9 + 1 reaches
            // 10. The won key decides this, while the step below starts from the saved stage.
            bool isLastStage = world.GetStageDataID_Func(wonStageKey) + 1 >= world.StageNum;
            // World IDs start at 0 too: with 5 worlds, ID 4 has no successor, so its last stage
            // stays in this branch.
            if (!isLastStage || adventure.currentWorldID + 1 >= Tables.world.GetWorldDataNum_Func())
            {
                // Once true, it stays true when earlier stages are won later.
                adventure.isLastStageWon |= isLastStage;
                // Min holds the player on the last stage: with 10 stages, stage 9 gives the
                // smaller of 10 and 9.
                adventure.currentStageID = Math.Min(adventure.currentStageID + 1, world.StageNum - 1);
                return false;
            }

            adventure.currentWorldID++;
            adventure.currentStageID = 0;
            return true;
        }

        private BaseStageData WinTower(string floorKey)
        {
            var row = Tables.stage.GetTowerData_Func(floorKey);
            var element = row.GetElementalType_Func();
            var kind = BaseStageData.Generate_Func(StageType.InfiniteTower, element);
            // Has to be read before WinFloor, which raises the current floor and would make the
            // comparison fail.
            bool wasNextFloor = row.floorID == GetCurrentDungeonFloor_Func(kind);
            WinFloor(kind, row.floorID, Tables.stage.towerKeyCost);

            // Counted before it is logged, so the log includes this victory, unlike the one for
            // normal stages.
            int wins = ++Record.userLogData.clearTowerArr[EnumChange.GetEnumID_Func(element)];
            Instance.quest.OnProgressQuestSlot_Func(LogType.ClearTower, element, 1);
            // Sent only when the won floor was the current one, so repeating a lower floor does
            // not report the total.
            if (wasNextFloor) Instance.quest.OnProgressQuestSlot_Func(LogType.ClearHighestTowerTotal, GetInfiniteTowerClearTotal_Func());
            LogSystem_Manager.Instance.SetClearTower_Func(element, wins);
            return kind;
        }

        private BaseStageData WinEquipDungeon(string floorKey)
        {
            var kind = KindOf(StageType.EquipDungeon);
            int floor = Tables.stage.GetEquipDungeonData_Func(floorKey).floorID;
            bool isNewRecord = WinFloor(kind, floor, Tables.stage.equipDungeon_EnterCost);

            Instance.quest.OnProgressQuestSlot_Func(LogType.ClearEquipDungeon, 1);
            LogSystem_Manager.Instance.SetClearEquipDungeon_Func(floor, isNewRecord);
            return kind;
        }

        /// <summary>Keys are paid on victory, so a defeat costs none; a victory counts even when they are short.</summary>
        private bool WinFloor(BaseStageData kind, int floor, int keyCost)
        {
            // Left unsaved here, since SetStageClear_Func saves the keys and the progress
            // together.
            Instance.item.TryControlItem_Func(ValueControlType.Spend, EnumChange.GetDungeonKeyItemType_Func(kind), keyCost, isSave: false);

            // The kind must have an entry in the record; without one the next line throws.
            var dungeon = DungeonOf(kind)!;
            // With current floor 5, winning floor 3 again spends the keys but gives false and
            // moves nothing. Winning floor 5 raises the current floor to 6 and gives true.
            if (floor < dungeon.currentFloorID) return false;

            dungeon.currentFloorID++;
            // Subscribers get the floor that was won, while the record already holds the next one.
            stageClearObs.Notify_Func(kind, floor);
            return true;
        }
    }
}
