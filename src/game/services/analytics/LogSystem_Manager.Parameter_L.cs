/*
 * Builds the parameters that events carry: a single one named Value, or the set that describes the
 * player's state. GetDefaultParamArr_Func reads that set afresh from UserSystem_Manager at each
 * call, so the user data must be there first, and a caller with several events should build it
 * once and pass it on.
 */
namespace Driftward.Game;

public sealed partial class LogSystem_Manager
{
    /// <summary>Builds the events' parameters.</summary>
    public static class Parameter_L
    {
        private const string Value = "Value";

        public static AnalyticsParameter GetParam(double value) => new(Value, value);

        /// <summary>
        /// Chosen for an int too, because C# prefers long to double there, so whole numbers are
        /// sent as whole numbers.
        /// </summary>
        public static AnalyticsParameter GetParam(long value) => new(Value, value);

        public static AnalyticsParameter GetParam(string value) => new(Value, value);

        public static AnalyticsParameter[] GetDefaultParamArr_Func()
        {
            var user = UserSystem_Manager.Instance;
            // Sent below as its detail ID, or as -1 when it is HeroGrade.None.
            var bestGrade = user.hero.GetHighestUserHeroGrade_Func();
            return
            [
                new("UserLV", user.common.UserLv),
                new("BestEquipmentLV", user.equipment.GetBestEquipLv),
                new("BestStage", user.stage.GetCurrentStageData_Func().Index),
                .. Enumerable.Range(0, 4).Select(rank => new AnalyticsParameter($"HeroLV{rank + 1}", GetHeroLv(rank))),
                new("BestHeroGrade", bestGrade == HeroGrade.None ? -1 : EnumChange.GetHeroGradeDetailID_Func(bestGrade)),
                new("TotalPower", user.log.GetUserPower_Func()),
                new("PartyPower", user.stage.GetRecentDeployHeroPower_Func()),
                new("DrawCount", user.shop.GetGachaCount_Func(GachaSystem_Manager.GachaType.ShopGachaCommonHero)),
                new("WatchADS", user.monetization.GetShowAdDoneCount_Func()),
                new("PlayTimeDay", user.common.GetPlayTimeDay_Func()),
                new("TotalIAP", ToDouble(user.monetization.GetTotalInAppCost_Func())),
                new("TotalUsedGem", user.common.GetTotalUseDia_Func()),
                new("CurrentGold", user.item.GetItemQuantity_Func(ItemType.Gold)),
                new("CurrentMeat", user.item.GetItemQuantity_Func(ItemType.Meat)),
                new("CurrentStar", user.item.GetItemQuantity_Func(ItemType.Star)),
                new("CurrentGem", user.item.GetItemQuantity_Func(ItemType.Diamond)),
            ];
        }

        /// <summary>Keeps 4.99 from becoming 4.9899997711.</summary>
        internal static double ToDouble(float money) => (double)(decimal)money;

        /// <summary>
        /// The rank counts from 0 in order of level, and a rank without a hero gives 0: with two
        /// heroes, HeroLV3 and HeroLV4 are 0.
        /// </summary>
        private static int GetHeroLv(int rank) =>
            UserSystem_Manager.Instance.hero.TryGetUserHeroData_LvOrder_Func(rank, out var hero) ? hero.Level : 0;
    }
}
