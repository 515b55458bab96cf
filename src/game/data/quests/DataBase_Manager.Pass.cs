using static Driftward.Game.GameDataKeys;

namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The levels of the battle pass.</summary>
    public sealed class Pass
    {
        private PassData[] passDataArr = [];

        public void Init_Func() => passDataArr = GameData.Rows(PassRow.Schema, key => new PassData(key));

        /// <param name="passID">The level - 1.</param>
        public PassData GetPassData_Func(int passID) => passDataArr[passID];

        public int GetPassDataNum_Func() => passDataArr.Length;

        /// <summary>The pass points that it takes to leave a level.</summary>
        public int GetConditionLvUpExp_Func(int passLv) => Math.Min(
            Tuning.Count(Define_PASS_LVUP_EXP_MAX),
            Tuning.Count(Define_PASS_LVUP_EXP) + Tuning.Count(Define_PASS_LVUP_EXP_INCREASE) * (passLv - 1));
    }
}
