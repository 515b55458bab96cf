using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;
using static Driftward.Tests.Shopping;

namespace Driftward.Tests;

public class ShopTests
{
    [Fact]
    public void ADailyProductIsSoldOnceADayAndOnlyForDiamondsThatAreThere() => GameDriver.Play(game =>
    {
        int price = (int)Goods(Goods_Goods_Shop_GoldBox1).price, boxes = game.Record.Quantity(ItemType.GoldBox2H);
        User.item.SetItem_Func(ItemType.Diamond, price - 1);
        game.Tap("ShopTab");
        game.Tap("Supply1");
        game.Refuses("Confirm/Buy", Localize_ToastLackDiamond);
        Assert.False(game.Settled().userShopData.isDailyProductPurchasedArr[0]);

        User.item.SetItem_Func(ItemType.Diamond, price + 5);
        game.Tap("Confirm/Buy");
        var saved = game.TakeRewards();
        Assert.Equal((5, boxes + 1), (saved.Quantity(ItemType.Diamond), saved.Quantity(ItemType.GoldBox2H)));
        Assert.Equal([true, false, false], saved.userShopData.isDailyProductPurchasedArr);
        game.Refuses("Supply1", Localize_ToastAlreadyPurchased);

        game.Away(TimeSpan.FromDays(1));
        Assert.False(game.Sees("Supply1/soldOut"));
        game.Tap("Supply1");
        game.Until("Confirm");
    });

    [Theory]
    [InlineData("Buy", 1)]
    [InlineData("Cancel", 0)]
    public void DiamondsForMoneyArriveOnlyWhenTheStoreAgrees(string answer, int heaps) => GameDriver.Play(game =>
    {
        int before = game.Record.Quantity(ItemType.Diamond);
        game.Tap("ShopTab");
        game.Tap("Diamonds3");
        game.Tap($"StoreDialog/{answer}");

        var saved = heaps > 0 ? game.TakeRewards() : game.Settled();
        Assert.Equal(before + heaps * Goods(Goods_Goods_Shop_Dia3).AmountOf(ItemType.Diamond), saved.Quantity(ItemType.Diamond));
    });

    [Fact]
    public void AHeapGivesItsAmountAndItsBonusAndAKitItsWeapon() => GameDriver.Play(Rich, game =>
    {
        int Number(Label label) => int.Parse(string.Concat(label.Text.Where(char.IsDigit)));
        var (diamonds, weapons) = (game.Record.Quantity(ItemType.Diamond), game.Record.equipmentData.userEquipDataList.Count);
        game.Tap("ShopTab");
        int promised = Sight.Find("Diamonds6").Single().GetAllBelow<Label>().Where(label => !label.Text.Any(char.IsLetter)).Sum(Number);
        game.BuyForMoney("Diamonds6");
        Assert.Equal(diamonds + promised, game.TakeRewards().Quantity(ItemType.Diamond));

        game.Tap("MainLobbyTab");
        game.Record.userShopData.packageKeyList.Add(Package_Pack_Shop_EquipKeyTank3);
        game.Tap("ShopTab");
        game.BuyForMoney("BuyBundle");
        var owned = game.TakeRewards().equipmentData.userEquipDataList;
        Assert.Equal((weapons + 1, 1), (owned.Count, owned.Count(weapon => weapon.equipType == EquipmentType.Weapon_Tank_4)));
    });

    [Fact]
    public void FreeDiamondsNeedAnAdvertisementAndRunOutUntilMidnight() => ScriptedServices.Play((game, services) =>
    {
        var goods = Goods(Goods_Goods_Shop_Dia1);
        int before = game.Record.Quantity(ItemType.Diamond);
        game.Tap("ShopTab");
        services.HasAdvertisement = false;
        game.Refuses("FreeDiamonds", Localize_ToastRVnotReady);

        services.HasAdvertisement = true;
        for (int view = 0; view < goods.dailyLimit; view++)
        {
            game.Tap("FreeDiamonds");
            services.Ads.OnRewarded();
            game.TakeRewards();
        }

        game.Refuses("FreeDiamonds", Localize_ToastAlreadyCollected);
        Assert.Equal(before + goods.dailyLimit * goods.AmountOf(ItemType.Diamond), game.Saved.Quantity(ItemType.Diamond));

        game.Away(TimeSpan.FromDays(1));
        Assert.False(game.Sees("FreeDiamonds/soldOut"));
    });

    [Fact]
    public void TheFreeChestGivesWayToThePaidOneAndItsBadgeReturnsTheNextDay() => GameDriver.Play(Rich, game =>
    {
        int weapons = User.shop.GetGachaCount_Func(GachaSystem_Manager.GachaType.ShopGachaCommonEquip);
        int limit = Goods(Goods_Goods_Shop_EquipGachaAD).dailyLimit;
        game.Tap("ShopTab");
        for (int view = 0; view < limit; view++)
        {
            Assert.Equal((true, false), (game.Sees("ShopTab/notice"), game.Sees("OpenOne")));
            game.WatchAd("FreeChest");
            game.Tap("RevealAll");
            game.Tap("Gacha/Back");
        }

        Assert.Equal((false, false, true), (game.Sees("ShopTab/notice"), game.Sees("FreeChest"), game.Sees("OpenOne")));
        Assert.Equal(weapons + limit, game.Settled().gachaCount_Equip);

        game.Tap("MainLobbyTab");
        game.Away(TimeSpan.FromDays(1));
        Assert.True(game.Sees("ShopTab/notice"));
    });

    [Fact]
    public void AFreeProductThatStaysOnItsShelfIsCoveredUntilTheNextDay() => GameDriver.Play(Rich, game =>
    {
        var chest = UI_Shop_Manager.Instance.EquipGachaGroup!.adElemClass;
        var stamp = Kit.Text(chest.Node, 40, 200).Named("Stamp");
        chest.remainDoneResult = new UI_ShopElem_AD_Script.SoldOut { soldOutObj = stamp.Node, soldOutTmp = stamp };
        while (chest.RemainingViews > 1) User.shop.SetAdView_Func(chest.adType);
        game.Tap("ShopTab");
        Assert.False(game.Sees("Stamp"));

        game.WatchAd("FreeChest");
        Assert.True(game.Sees("FreeChest/Stamp"));
        game.Away(TimeSpan.FromDays(1));
        Assert.False(game.Sees("Stamp"));
    });

    [Fact]
    public void AProductCountsAsSeenOnlyAfterAMomentAndAMineReportsItsDay() => ScriptedServices.Play((game, services) =>
    {
        game.Tap("ShopTab");
        string seen = Tables.package.GetPackageData_Func(User.shop.GetPackageKey_Func()!).impressionLogKey;
        game.Tap("MainLobbyTab");
        game.Wait(4);
        Assert.DoesNotContain(seen, services.EventNames);
        game.Tap("ShopTab");
        game.Wait(4);
        Assert.Single(services.EventNames, seen);

        game.Tap("NormalMine");
        services.Store.ProcessPurchase(services.Asked.Single());
        game.TakeRewards();
        game.Away(TimeSpan.FromDays(2));
        game.Tap("NormalMine");
        var take = services.Events.Single(sent => sent.Name == "Game_DiaMine_Normal");
        Assert.Equal("3", $"{take.Parameters.Single(parameter => parameter.Name == "DiaMine_Day").Value}");
    });

    [Fact]
    public void TheBundleRotatesWhenBoughtOrStaleAndRepeatsNoRecentOne() => GameDriver.Play(game =>
    {
        game.Tap("ShopTab");
        List<string> offered = [User.shop.GetPackageKey_Func()!];
        game.BuyForMoney("BuyBundle");
        offered.Add(game.TakeRewards().userShopData.packageKeyList[^1]);
        for (int rotation = 0; rotation < 20; rotation++)
        {
            game.Away(TimeSpan.FromMinutes(Tables.shop.resetPackageTimeMin));
            offered.Add(User.shop.GetPackageKey_Func()!);
        }

        int remembered = Tables.package.packageHistoryNum;
        Assert.All(offered.Index(), shown => Assert.DoesNotContain(shown.Item, offered.Take(shown.Index).TakeLast(remembered)));
        Assert.True(game.Sees(Tables.package.GetPackageData_Func(offered[^1]).GetTitleLczStr_Func()!));
    });

    [Fact]
    public void ALateAnswerGrantsTheBundleThatWasAskedFor() => ScriptedServices.Play((game, services) =>
    {
        game.Tap("ShopTab");
        var asked = Tables.package.GetPackageData_Func(User.shop.GetPackageKey_Func()!).GetGoodsData_Func();
        var items = asked.rewardDataArr.Cast<GoodsData.RewardData_Item>().Select(reward => reward.itemType).ToArray();
        int[] expected = [.. items.Select(item => game.Record.Quantity(item) + asked.AmountOf(item))];
        game.Tap("BuyBundle");
        game.Away(TimeSpan.FromMinutes(Tables.shop.resetPackageTimeMin));
        string? next = User.shop.GetPackageKey_Func();

        services.Store.ProcessPurchase(services.Asked.Single());

        Assert.Equal(expected, items.Select(game.TakeRewards().Quantity));
        Assert.Equal(next, User.shop.GetPackageKey_Func());
    });

    [Fact]
    public void AMineYieldsOnEveryDayOfItsTermAndIsThenForSaleAgain() => GameDriver.Play(game =>
    {
        int term = Constant(Define_DIAMINE_TERM), before = game.Record.Quantity(ItemType.Diamond);
        game.Tap("ShopTab");
        game.BuyForMoney("PremiumMine");
        Assert.Equal([false, true], game.TakeRewards().userShopData.userDiaMineArr.Select(mine => mine.isPurchase));

        for (int day = 1; day <= term; day++)
        {
            if (day > 1) game.Away(TimeSpan.FromDays(1));
            game.Tap("PremiumMine");
            game.Tap("RewardPopUp/Outside");
            if (day > 1) continue;
            game.Settled();
            game.Refuses("PremiumMine", Localize_ToastAlreadyCollected);
        }

        var saved = game.Settled();
        int yield = Goods(Goods_Goods_Shop_DiaMinePremium).AmountOf(ItemType.Diamond)
            + term * Constant(Define_DIAMINE_PREMIUM_REPEATREWARD);
        Assert.Equal((before + yield, false), (saved.Quantity(ItemType.Diamond), saved.userShopData.userDiaMineArr[1].isPurchase));

        game.BuyForMoney("PremiumMine");
        game.TakeRewards();
        game.Away(TimeSpan.FromDays(term));
        Assert.False(game.Saved.userShopData.userDiaMineArr[1].isPurchase);
        game.Tap("PremiumMine");
        game.Until("StoreDialog");
    });
}
