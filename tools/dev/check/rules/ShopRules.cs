/*
 * Checks the sales tables in three steps: products through CheckProduct, packages through
 * CheckPackage, and then the packages as a group. The group checks need the whole list, since they
 * ask whether each trigger in OfferTriggers starts an offer and whether the shop rotation has
 * enough to choose from. Whether a package can be shown is settled by CanAppear, which tries its
 * conditions against the values that ValuesOf says can occur in the game.
 */
using BeginCondition = Driftward.Game.DataBase_Manager.Package.BeginCondition;

namespace Driftward.Dev;

/// <summary>Products, packages and timed offers.</summary>
public sealed class ShopRules : ContentRules
{
    private static readonly BeginCondition[] OfferTriggers =
        [BeginCondition.EquipDungeonClear, BeginCondition.UserLVUP, BeginCondition.WorldClear];

    public override void Check()
    {
        foreach (var product in GameData.Rows(GoodsRow.Schema, Data.goods.GetGoodsData_Func))
            CheckProduct(product);
        // For equipment draws value1 is a key into the gacha table; other kinds of once rows are
        // left out of this test.
        foreach (var benefit in GameData.Rows(OnceRow.Schema, key => new OnceData(key))
            .Where(row => row.onceType == OnceType.Gacha_Equip))
            RequireKeys(benefit, GachaRow.Schema, benefit.value1);

        var packages = GameData.Rows(PackageRow.Schema, key => new PackageData(key));
        foreach (var package in packages)
            CheckPackage(package);
        var triggers = packages.Where(row => row.dataType == PackageData.DataType.Front)
            .SelectMany(offer => offer.beginConditionDataArr, (_, condition) => condition.beginCondition);
        // An offer may have several conditions, which were flattened above, so one mention in one
        // Front package is enough for a trigger.
        foreach (var trigger in OfferTriggers.Except(triggers))
            Require(false, FileOf(PackageRow.Schema), trigger, "begins no timed offer");

        // The comparison is strict so that a package outside the history remains: with a history
        // of 3, at least 4 packages without conditions are needed. Those with conditions are not
        // counted, as a player may not meet them.
        var alwaysEligible = Data.package.GetAllShopPackageData_Func().Count(row => row is { floatingPer: > 0, beginConditionDataArr: [] });
        Require(alwaysEligible > Data.package.packageHistoryNum, FileOf(PackageRow.Schema), "packageHistoryNum",
            $"the rotation remembers as many packages as the {alwaysEligible} that have no condition");
    }

    private void CheckProduct(GoodsData product)
    {
        var isCash = product.currencyType == CurrencyType.Cash;
        RequireTexts(product, product.nameKey);
        // A cash price may be a fraction, such as 0.99, while other currencies start at 1.
        Require(isCash ? product.price > 0 : product.price >= 1, product, "costs nothing");
        Require(product.rewardDataArr.Length > 0 && product.rewardDataArr.All(reward => reward.rewardValue > 0),
            product, "has an empty reward");
        Require(product.currencyType != CurrencyType.AD || product.dailyLimit > 0, product, "needs a dailyLimit");
        RequireKeys(product, OnceRow.Schema,
            product.rewardDataArr.OfType<GoodsData.RewardData_Once>().Select(reward => reward.onceDataKey));
        if (isCash)
            RequireKeys(product, InAppRow.Schema, product.inappTableID);
    }

    private void CheckPackage(PackageData package)
    {
        RequireTexts(package, package.descLczKey);
        RequireKeys(package, GoodsRow.Schema, package.goodsDataKey);
        RequireKeys(package, "LogEvent", package.impressionLogKey);
        Require(package.discountRate is >= 0 and < 1, package, "discountRate is a share below 1");
        // The key is looked up before the product is fetched, so an unknown key is left to
        // RequireKeys above.
        if (package.dataType == PackageData.DataType.Front && GameData.Keys(GoodsRow.Schema).Contains(package.goodsDataKey))
            Require(package.GetGoodsData_Func().expireTimeSec > 0, package, "its product expires at once");
        Require(package.dataType != PackageData.DataType.Front || package.heroType.IsKnown(), package, "needs a hero to picture");
        Require(CanAppear(package), package, "can never appear");
    }

    /// <summary>
    /// A Front package needs one condition that is among the triggers and can be met, so an empty
    /// list fails. Other packages pass if they are shown separately; failing that, they need a
    /// floatingPer above 0 and conditions that can all be met, and an empty list passes.
    /// </summary>
    private static bool CanAppear(PackageData package) => package.dataType == PackageData.DataType.Front
        ? package.beginConditionDataArr.Any(condition => OfferTriggers.Contains(condition.beginCondition) && CanBeMet(condition))
        : package.packageBgType == PackageBgType.Separately || package.floatingPer > 0 && package.beginConditionDataArr.All(CanBeMet);

    /// <summary>
    /// Tries the possible values until one satisfies the condition. With a top user level of 50,
    /// UserLVUP is tried from 2 to 50; with 10 worlds, WorldClear from 0 to 8. None has no values
    /// and so cannot be met. A new BeginCondition needs an arm in ValuesOf, as the switch throws on
    /// a value it does not list.
    /// </summary>
    private static bool CanBeMet(PackageData.BeginConditionData condition) => ValuesOf(condition.beginCondition).Any(condition.IsDone_Func);

    /// <summary>Floors and worlds count from 0, no player rises to level 1, and the last world is never left.</summary>
    private static IEnumerable<int> ValuesOf(BeginCondition condition) => condition switch
    {
        BeginCondition.EquipDungeonClear => Enumerable.Range(0, GameData.Keys(DungeonEquipRow.Schema).Count),
        BeginCondition.UserLVUP => Enumerable.Range(2, (int)Constant(GameDataKeys.Define_USERLEVEL_MAX) - 1),
        BeginCondition.MaxEquipLevel => Enumerable.Range(0, (int)Constant(GameDataKeys.Define_EQUIP_MAXLV_LEGEND) + 1),
        BeginCondition.WorldOver => Enumerable.Range(0, Data.world.GetWorldDataNum_Func()),
        BeginCondition.WorldClear => Enumerable.Range(0, Data.world.GetWorldDataNum_Func() - 1),
        BeginCondition.None => [],
    };
}
