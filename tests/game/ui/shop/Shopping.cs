using static Driftward.Tests.Player;

namespace Driftward.Tests;

/// <summary>What the tests of the shop, the quests, the offers and the pass have in common.</summary>
internal static class Shopping
{
    public static GameSetup Rich => new() { Record = Records.MidGame };

    public static GoodsData Goods(string key) => Tables.goods.GetGoodsData_Func(key);

    public static int AmountOf(this GoodsData goods, ItemType item) =>
        (int)goods.rewardDataArr.OfType<GoodsData.RewardData_Item>().Where(reward => reward.itemType == item)
            .Sum(reward => reward.rewardValue);
}
