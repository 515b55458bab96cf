namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The tuning of the ship, the sea and the monsters that board. Times are seconds.</summary>
    public sealed class Lobby
    {
        public float jumpTime = 1, jumpHeight = 1, jumpWarningArea = 1;
        public float floatingSpeed = 3, floatingBoosterSpeed = 10, boostingTime = 1, shipEffSpdRevisionPer = 1;
        public float monsterAssasultRadius = 0.5f;

        /// <summary>How fast islands drift, relative to the sea.</summary>
        public float islandSpeedOffset = 1.25f;

        public float blendingTime = 1, timeWarpDuration = 1;

        /// <summary>The shares of a full storage at which its pile grows, ascending.</summary>
        public required float[] idleBoxPerArr;

        public float monsterSpawnPer { get; private set; }
        public int maxMonsterNum { get; private set; }

        public void Init_Func()
        {
            monsterSpawnPer = Tuning.Value(GameDataKeys.Define_IDLE_MONSTER_REGENPER);
            maxMonsterNum = Tuning.Count(GameDataKeys.Define_IDLE_MONSTER_MAXCOUNT);
        }

        public int GetStoragePerID_Func(float per) => idleBoxPerArr.TakeWhile(threshold => threshold < per).Count();
    }
}
