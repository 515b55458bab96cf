using static Driftward.Tests.Player;

namespace Driftward.Tests;

/// <summary>What the tests of the shop, the quests, the offers and the pass have in common.</summary>
internal static class Shopping
{
    public static GameSetup Rich => new() { Record = Records.MidGame };

    public static GoodsData Goods(string key) => Tables.goods.GetGoodsData_Func(key);

    /// <param name="rewards">As the table has them: "Item,Gold,5; Once,OncePass,1".</param>
    public static DataFixture Sells(this DataFixture tables, string goodsKey, string rewards, float price = 1) =>
        tables.Row(goodsKey, new { price, rewardDataArr = rewards.Split("; ") });
}
