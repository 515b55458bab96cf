namespace Driftward.Tests;

/// <summary>What the tests of the shop, the quests, the offers and the pass do over and over.</summary>
internal static class Shopping
{
    /// <summary>Long enough for rewards to fly home and a deferred save to be written.</summary>
    private const double SettleSeconds = 7;

    public static GameSetup Rich => new() { Record = Records.MidGame };

    public static UserSystem_Manager User => UserSystem_Manager.Instance;

    public static DataBase_Manager Tables => DataBase_Manager.Instance;

    public static GoodsData Goods(string key) => Tables.goods.GetGoodsData_Func(key);

    public static int Constant(string key) => (int)Tables.define.GetValue_Func(key);

    public static int AmountOf(this GoodsData goods, ItemType item) =>
        (int)goods.rewardDataArr.OfType<GoodsData.RewardData_Item>().Where(reward => reward.itemType == item)
            .Sum(reward => reward.rewardValue);

    extension(GameDriver game)
    {
        /// <summary>The saved record, once everything under way has arrived.</summary>
        public UserData Settled()
        {
            game.Wait(SettleSeconds);
            return game.Saved;
        }

        public UserData TakeRewards()
        {
            game.Tap("RewardPopUp/Outside");
            return game.Settled();
        }

        public void BuyForMoney(string target)
        {
            game.Tap(target);
            game.Tap("StoreDialog/Buy");
        }
    }
}
