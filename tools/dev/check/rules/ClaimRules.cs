/*
 * Works out again what the shop claims and compares it with the stored numbers: the value of each
 * package, the value of the battle pass, and the extra that each heap gives. PriceList.Multiple
 * weighs contents against price for the first two, while the heaps are measured against the
 * smallest one. A changed price or reward therefore needs its claim changed with it.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Dev;

/// <summary>What the shop says of its goods follows from its own prices (<see cref="PriceList"/>).</summary>
public sealed class ClaimRules : ContentRules
{
    public override void Check()
    {
        var packages = GameData.Rows(PackageRow.Schema, key => new PackageData(key));
        // Only packages whose goods key has a row go on, because CheckPackage reads price and
        // rewards from that row.
        foreach (var package in packages.Where(row => GameData.Keys(GoodsRow.Schema).Contains(row.goodsDataKey)))
            CheckPackage(package);

        var premium = GameData.Rows(PassRow.Schema, key => new PassData(key))
            .Select(level => (level.passRewardType, (float)level.passRewardQuantity));
        double multiple = PriceList.Multiple(premium, Data.goods.GetGoodsData_Func(Goods_Goods_Pass_Hero1).price);
        // The cast drops the fraction, so a pass worth 7.9x must claim 7x.
        Require(Data.ui.battlePassValueMultiple == (int)multiple, "src/content/data/ScreenLooks.cs", "battlePassValueMultiple",
            $"claims {Data.ui.battlePassValueMultiple}x and is worth {multiple:0.00}x");

        var smallest = PriceList.Heaps[0];
        foreach (var heap in PriceList.Heaps)
        {
            // Prices are rounded first. If the smallest heap gives 100 for 0.99 and another gives
            // 600 for 4.99, plain is 5 * 100 / 1 = 500 and addReward must be 100. The smallest
            // heap compared with itself must have 0.
            float plain = MathF.Round(heap.price) * smallest.rewardDataArr[0].rewardValue / MathF.Round(smallest.price);
            Require(heap.addReward == heap.rewardDataArr[0].rewardValue - plain, heap,
                $"addReward is not what it gives above the {plain} of the smallest heap's rate");
        }
    }

    private void CheckPackage(PackageData package)
    {
        var goods = package.GetGoodsData_Func();
        // Rewards of other kinds are left out of the multiple.
        var items = goods.rewardDataArr.OfType<GoodsData.RewardData_Item>().ToArray();
        double multiple = PriceList.Multiple(items.Select(item => (item.itemType, item.rewardValue)), goods.price);
        Require(package.valuation == (int)multiple, package, $"claims {package.valuation}x and is worth {multiple:0.00}x");
        // The two claims must agree: 5x needs a discountRate of 0.8, since 5 * (1 - 0.8) is 1. The
        // tolerance absorbs float rounding.
        Require(Math.Abs(package.valuation * (1 - package.discountRate) - 1) < .0001f, package,
            $"{package.valuation}x is a discountRate of {1 - 1f / package.valuation:0.#####}");

        if (items.Any(item => item.IsHero))
        {
            var sure = items.Max(item => PriceList.SureGrade(Data.item.GetItemData_Func(item.itemType)));
            Require(package.heroGrade <= sure, package, $"pictures a {package.heroGrade} hero and is sure to give only {sure}");
        }
    }
}
