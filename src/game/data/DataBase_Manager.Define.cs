/*
 * Keeps the tunable numbers and works out what idle time pays. Init_Func has to run before
 * GetValue_Func, which finds nothing in the empty dictionary until then. Idle rewards come from
 * the per-minute rates of a stage and are returned as a value that callers can scale.
 */
namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The tunable numbers, by key.</summary>
    public sealed class Define
    {
        public const string PercentSymbol = "%";
        public const float WhiteOutTime = 2;

        public required int timeWarpCntMax;

        /// <summary>The first world whose victories may offer an advertisement.</summary>
        public int victoryAdCondition_NormalStageWorldClear = 2;

        private Dictionary<string, DefineRow> defineDataDic = [];

        public void Init_Func() => defineDataDic = RowIndex.ByKey(DefineRow.Schema, key => new DefineRow(key));

        /// <summary>
        /// An unknown key gives 0, which a caller cannot tell from a row whose value is 0.
        /// </summary>
        public float GetValue_Func(string key) => defineDataDic.GetValue_Func(key)?.Value ?? 0;

        public int GetTimeWarpCntMax_Func() => timeWarpCntMax;

        public int GetVictoryAd_EnableWorldCondition_Func() => victoryAdCondition_NormalStageWorldClear;

        /// <param name="idleTime">Whole minutes.</param>
        public IdleRewardData GetIdleRewardData_Func(int worldOrder, int stageOrder, int idleTime)
        {
            var stage = Instance.world.GetWorldData_Func(worldOrder).GetStageData_Func(stageOrder);
            // As a long, the minutes cannot overflow int when multiplied by a whole-number rate:
            // 100000 minutes at 30000 make 3 billion.
            long minutes = idleTime;
            return new IdleRewardData(
                Round(minutes * stage.goldPerMin), Round(minutes * stage.meatPerMin),
                Round(minutes * stage.expPerMin), Round(minutes * stage.starPerMin));

            // Halves go to the even neighbour, so 2.5 becomes 2 and 3.5 becomes 4. Amounts beyond
            // the range of int stop at its limit instead of wrapping round.
            static int Round(float amount) => int.CreateSaturating(MathF.Round(amount));
        }

        /// <summary>What a span of idle time pays.</summary>
        public record struct IdleRewardData(int gold, int meat, int exp, int star)
        {
            public readonly int Gold => gold;
            public readonly int Meat => meat;
            public readonly int Exp => exp;
            public readonly int Star => star;
            public readonly bool IsHaveStar => star > 0;

            /// <summary>
            /// The casts drop the fraction instead of rounding, so 5 gold times 1.5 gives 7. The
            /// result is a new value, and this one stays as it was.
            /// </summary>
            public readonly IdleRewardData SetMultiple_Func(float multiple) =>
                new((int)(gold * multiple), (int)(meat * multiple), (int)(exp * multiple), (int)(star * multiple));

            public readonly int GetItemQuantity_Func(ItemType itemType) => itemType switch
            {
                ItemType.Gold => gold,
                ItemType.Meat => meat,
                ItemType.Star => star,
                ItemType.Exp => exp,
                _ => 0,
            };
        }
    }
}
