/*
 * Reads and updates the player's adventure record: the current world and stage, the floors and key
 * refill times of the towers and the equipment dungeon, and two daily advertisement counts. The
 * world getters build on each other, from the stored IDs through the world table to the stage
 * data. Whatever concerns one dungeon goes through DungeonOf, which picks the saved data by stage
 * type and element. Init_Func first catches up on due resets and then subscribes to midnight, so
 * the counts also reset while the game runs.
 */
using BaseStageData = Driftward.Game.DataBase_Manager.Stage.BaseStageData;

namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>How far the player has come in the worlds, the towers and the equipment dungeon.</summary>
    public sealed partial class Stage
    {
        public UserData_Adventure GetAdvUserData => Record.userAdventureData;

        public UserData.InfiniteTowerData GetUserEquipDungeonData => GetAdvUserData.equipDungeonData;

        public int GetCurrentWorldID_Func() => GetAdvUserData.currentWorldID;

        public int GetCurrentStageID_Func() => GetAdvUserData.currentStageID;

        /// <summary>
        /// Decides whether the current stage counts as won: with stage ID 4, false makes
        /// GetWonStageNum_Func return 4 and true makes it return 5.
        /// </summary>
        public bool IsLastStageWon_Func() => GetAdvUserData.isLastStageWon;

        /// <summary>How many stages of the current world have been won.</summary>
        public int GetWonStageNum_Func() => GetCurrentStageID_Func() + (IsLastStageWon_Func() ? 1 : 0);

        public WorldData GetCurrentWorldData_Func() => Tables.world.GetWorldData_Func(GetCurrentWorldID_Func());

        public StageData GetCurrentStageData_Func() => GetCurrentWorldData_Func().GetStageData_Func(GetCurrentStageID_Func());

        public WorldType GetCurrentWorldType_Func() => GetCurrentWorldData_Func().worldType;

        public int GetCurrentWorldGrade_Func() => GetCurrentWorldData_Func().worldGrade;

        public ElementalType GetCurrentWorldElementalType_Func() => EnumChange.GetElementalType_Func(GetCurrentWorldType_Func());

        /// <summary>The highest floor that may be played, from 0.</summary>
        public int GetCurrentDungeonFloor_Func(StageType stageType, ElementalType elemType = ElementalType.None) =>
            GetCurrentDungeonFloor_Func(BaseStageData.Generate_Func(stageType, elemType));

        /// <summary>
        /// A kind that DungeonOf does not know, such as a tower without an element, reads as floor
        /// 0.
        /// </summary>
        public int GetCurrentDungeonFloor_Func(BaseStageData baseDungeonData) => DungeonOf(baseDungeonData)?.currentFloorID ?? 0;

        /// <summary>All tower victories, replays included.</summary>
        public int GetInfiniteTowerClearTotal_Func() => Record.userLogData.clearTowerArr.Sum();

        /// <summary>
        /// Adds up the floor reached in each element's tower, so replays do not raise it: floors 3,
        /// 5 and 2 give 10. An element without a tower adds 0.
        /// </summary>
        public int GetInfiniteTowerHighestClearTotal_Func() =>
            DataBase_Manager.Battle.GetAllElementalTypeArr.Sum(element => GetCurrentDungeonFloor_Func(StageType.InfiniteTower, element));

        public int GetTowerKeyEarnCnt_Func() => GetAdvUserData.towerKeyEarnCnt;

        public int GetDefeatRvCnt_Func() => GetAdvUserData.defeatRvCnt;

        public void SetAddTowerKeyEarnRemainCnt_Func()
        {
            // A negative count is left alone until ResetIfDue sets it back to 0.
            if (GetAdvUserData.towerKeyEarnCnt >= 0) GetAdvUserData.towerKeyEarnCnt++;
            Saving.Soon();
        }

        public void SetAddDefeatRvCnt_Func()
        {
            GetAdvUserData.defeatRvCnt++;
            Saving.Soon();
        }

        /// <summary>Resets the daily advertisement counts whose midnight has come.</summary>
        public void CheckTime_Func()
        {
            // Each count has its own reset time, so one can be reset while the other is kept. They
            // are passed by ref because ResetIfDue writes the new values into the record.
            ResetIfDue(ref GetAdvUserData.towerKeyEarnCnt, ref GetAdvUserData.towerKeyEarnRemainResetTimeTick);
            ResetIfDue(ref GetAdvUserData.defeatRvCnt, ref GetAdvUserData.defeatRvCntResetTimeTick);
        }

        public void CallDel_Midnight_Func() => CheckTime_Func();

        public bool TryGetDungeonKeyRefillBeginTime_Func(BaseStageData baseDungeonData, out DateTime beginTime)
        {
            // Set first because the call below is skipped when DungeonOf returns null, and an out
            // parameter must have a value by then.
            beginTime = default;
            return DungeonOf(baseDungeonData)?.TryGetKeyRefillBeginTime_Func(out beginTime) ?? false;
        }

        public DateTime GetKeyRefillBeginTime_Func(BaseStageData baseDungeonData) =>
            DungeonOf(baseDungeonData)?.GetKeyRefillBeginTime_Func() ?? default;

        public bool IsKeyFillBeginTime_Func(BaseStageData baseDungeonData) =>
            DungeonOf(baseDungeonData)?.IsKeyFillBeginTime_Func() ?? false;

        public void SetKeyRefillBeginTime_Func(BaseStageData baseDungeonData, DateTime beginTime, bool isSave = true)
        {
            DungeonOf(baseDungeonData)?.SetKeyRefillBeginTime_Func(beginTime);
            Saving.AtOnce(isSave);
        }

        public void SetKeyRefillBeginTimeOff_Func(BaseStageData baseDungeonData, bool isSave = true)
        {
            DungeonOf(baseDungeonData)?.SetKeyRefillBeginTimeOff_Func();
            Saving.AtOnce(isSave);
        }

        internal void Init_Func()
        {
            CheckTime_Func();
            TimeSystem_Manager.Subscribe_Midnight_Func(CallDel_Midnight_Func);
        }

        private static void ResetIfDue(ref int count, ref DateTimeTick resetTime)
        {
            var now = TimeSystem_Manager.Now;
            // A reset time equal to now is already due, so a call exactly at midnight resets the
            // count.
            if (resetTime.GetTime > now) return;

            count = 0;
            // Worked out from the present and not from the old reset time, so it comes out the
            // same however many midnights were missed.
            resetTime = now.GetMidNight_Func();
            Saving.Soon();
        }

        /// <summary>
        /// The element is ignored for the equipment dungeon but chooses among the towers. Callers
        /// must allow for null, which they turn into 0, false, a default time or no change.
        /// </summary>
        private UserData.InfiniteTowerData? DungeonOf(BaseStageData kind) => (kind.stageType, kind.elementalType) switch
        {
            (StageType.EquipDungeon, _) => GetUserEquipDungeonData,
            (StageType.InfiniteTower, ElementalType.Fire) => GetAdvUserData.fireTowerData,
            (StageType.InfiniteTower, ElementalType.Ice) => GetAdvUserData.iceTowerData,
            (StageType.InfiniteTower, ElementalType.Grass) => GetAdvUserData.grassTowerData,
            _ => null,
        };
    }
}
