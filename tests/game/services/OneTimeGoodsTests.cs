namespace Driftward.Tests;

public class OneTimeGoodsTests
{
    [Fact]
    public void EveryBenefitChangesTheRecord() => GameDriver.Play(game =>
    {
        var user = UserSystem_Manager.Instance;
        void Grants(string onceKey, float value, Func<float> read, float gain)
        {
            var before = read();
            OnceSystem_Manager.Instance.SetOnce_Func(new GoodsData.RewardData_Once(onceKey, value));
            game.Step();
            Assert.Equal(gain, read() - before, .001f);
        }

        Grants("OnceIdleGold", .1f, () => user.idle.GetBonusValue_Func(ItemType.Gold), .1f);
        Grants("OnceIdleMeat", .2f, () => user.idle.GetBonusValue_Func(ItemType.Meat), .2f);
        Grants("OnceIdleStar", .3f, () => user.idle.GetBonusValue_Func(ItemType.Star), .3f);
        Grants("OnceIdleMaxTime", 60.7f, () => game.Record.userIdleData.idleRewardBonusTime, 60);
        Grants("OncePassExpUP", .2f, user.pass.GetPassPoinBonus_Func, .2f);
        Grants("OncePass", 1, () => user.pass.IsPremiumBuied_Func() ? 1 : 0, 1);
        Grants("OnceLVResetFree", 1, () => game.Saved.isLvResetFree ? 1 : 0, 1);
        Grants("OnceGacha_AllHero", 10, () => game.Record.haveHeroDataList.Count, 10);
        Grants("OnceGacha_Equip", 10, () => user.shop.GetGachaCount_Func(GachaSystem_Manager.GachaType.ShopGachaCommonEquip), 10);
    });
}
