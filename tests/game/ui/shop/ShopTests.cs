/*
 * Plays the shop tab shelf by shelf: daily supplies, diamonds for money, advertisements, chests,
 * the rotating bundle and the diamond mines. Prices sets the amounts, limits and terms that most
 * assertions repeat, so a number in a test is best looked up there. Tests buy by tapping, move the
 * clock with Away, and then check the gain, what the shelf shows and the saved shop data.
 * ScriptedServices is used where the test must control advertisements, store answers or logged
 * events. OpenOnTheKit puts a known bundle on the shelf that would otherwise be picked at random.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;
using static Driftward.Tests.Shopping;

namespace Driftward.Tests;

public class ShopTests
{
    /// <summary>
    /// RichShop keeps the rest of Rich and replaces only its tables, so both setups sell at the
    /// same prices.
    /// </summary>
    private static readonly GameSetup Shop = new() { Tables = Prices }, RichShop = Rich with { Tables = Prices };

    [Fact]
    public void ADailyProductIsSoldOnceADayAndOnlyForDiamondsThatAreThere() => GameDriver.Play(Shop, game =>
    {
        string Buy(string product) => game.Reward(() =>
        {
            game.Tap(product);
            game.Tap("Confirm/Buy");
        });

        // One diamond less than the price of 70, to test the refusal right at its edge.
        User.item.SetItem_Func(ItemType.Diamond, 69);
        game.Tap("ShopTab");
        game.Reads("Supplies", "14h 59m");
        game.Reads("Supply2", "70", "3", "6h");
        game.Tap("Supply2");
        game.Reads("Confirm", "70", Lcz.Text(Localize_ItemBoxGold6H));
        game.Refuses("Confirm/Buy", Localize_ToastLackDiamond);
        game.Tap("Confirm/Outside");

        User.item.SetItem_Func(ItemType.Diamond, 1000);
        Assert.Equal("Diamond -70, GoldBox6H +3", Buy("Supply2"));
        // Supply2 is entry 1 of the saved array, and buying it must leave its neighbours for sale.
        Assert.Equal([false, true, false], game.Saved.userShopData.isDailyProductPurchasedArr);
        Assert.Equal((false, true), (game.Sees("Supply1/soldOut"), game.Sees("Supply2/soldOut")));
        Assert.Equal("Diamond -30, GoldBox2H +2", Buy("Supply1"));
        Assert.Equal("Diamond -110, GoldBox24H +4", Buy("Supply3"));
        game.Reported("Purchase_Dia_Goods_Shop_GoldBox1", "Purchase_Dia_Goods_Shop_GoldBox3", "Purchase_Dia_All");

        game.Tap("MainLobbyTab");
        // The shelf showed 14h 59m left, so 14.9 hours later it is still the same day and the
        // product is refused. The remaining 0.1 hours reach the reset.
        game.Away(TimeSpan.FromHours(14.9));
        game.Tap("ShopTab");
        game.Refuses("Supply2", Localize_ToastAlreadyPurchased);
        game.Away(TimeSpan.FromHours(.1));
        Assert.False(game.Sees("Supplies/soldOut"));
        Assert.Equal("Diamond -70, GoldBox6H +3", Buy("Supply2"));
    });

    [Fact]
    public void DiamondsForMoneyArriveOnlyWhenTheStoreAgrees() => GameDriver.Play(Shop, game =>
    {
        game.Tap("ShopTab");
        game.Tap("Diamonds3");
        Assert.Equal("", game.Gain(() => game.Tap("StoreDialog/Cancel")));

        // Range(2, 5) gives the sizes 2 to 6. The sequence is lazy, so the purchases are made one
        // by one while Assert.Equal compares them.
        Assert.Equal(
            ["Diamond +200", "Diamond +300", "Diamond +400", "Diamond +500", "Diamond +600"],
            Enumerable.Range(2, 5).Select(size => game.Reward(() => game.BuyForMoney($"Diamonds{size}"))));
    });

    [Fact]
    public void AHeapShowsItsBonusApartAndAKitGivesItsWeapon() => GameDriver.Play(RichShop, game =>
    {
        int weapons = game.Record.equipmentData.userEquipDataList.Count;
        OpenOnTheKit(game);
        // The heap pays 600 in all, of which 150 are the bonus, so the shelf shows 450 and +150.
        game.Reads("Diamonds6", "450", "+150");
        // The struck value is the price times the valuation, 6.01 * 4 = 24.04, and the discount
        // rate of .75 is written as 75%.
        game.Reads("Bundle", Lcz.Format(Localize_UIMultipleValue, 4), "75%", "24.04", "9", "250");
        Assert.Contains("6.01", game.Read("BuyBundle"));

        // The weapon isn't part of the gain text, so it is looked for in the saved equipment
        // below.
        Assert.Equal("Gold +250, KeyEquipBox +9", game.Reward(() => game.BuyForMoney("BuyBundle")));
        var owned = game.Saved.equipmentData.userEquipDataList;
        Assert.Equal((weapons + 1, 1), (owned.Count, owned.Count(weapon => weapon.equipType == EquipmentType.Weapon_Tank_4)));
        Assert.False(game.Sees("Bundle/250"));
    });

    [Fact]
    public void FreeDiamondsNeedAnAdvertisementAndRunOutUntilMidnight() => ScriptedServices.Play(RichShop, (game, services) =>
    {
        // The test itself reports the advertisement as watched, since the scripted service does
        // nothing until told to.
        string Watch() => game.Reward(() =>
        {
            game.Tap("FreeDiamonds");
            services.Ads.OnRewarded();
        });

        game.Tap("ShopTab");
        services.HasAdvertisement = false;
        game.Refuses("FreeDiamonds", Localize_ToastRVnotReady);

        services.HasAdvertisement = true;
        // The daily limit is 2, so one view is left after the first round and none after the
        // second, when the product must be marked as sold out.
        foreach (int left in (int[])[1, 0])
        {
            Assert.Equal("Diamond +35", Watch());
            game.Reads("FreeDiamonds", Lcz.Format(Localize_UIRemainingCnt, left, 2));
            Assert.Equal(left == 0, game.Sees("FreeDiamonds/soldOut"));
        }

        game.Refuses("FreeDiamonds", Localize_ToastAlreadyCollected);
        // Diamonds and chests keep separate counts of views, and only the first may have moved.
        Assert.Equal((2, 0), (game.Saved.userShopData.adDiaTakeCnt, game.Saved.userShopData.adEquipTakeCnt));

        game.Away(TimeSpan.FromDays(1));
        Assert.False(game.Sees("FreeDiamonds/soldOut"));
        Assert.Equal("Diamond +35", Watch());
    });

    [Fact]
    public void TheFreeChestGivesWayToThePaidOneAndReturnsTheNextDay() => GameDriver.Play(RichShop, game =>
    {
        (bool Mark, bool Free, bool Paid) Shelf() => (game.Sees("ShopTab/notice"), game.Sees("FreeChest"), game.Sees("OpenOne"));
        int weapons = game.Record.equipmentData.userEquipDataList.Count;
        game.Tap("ShopTab");
        // The text shows the views left before each tap. The shop mark and the free chest stay
        // through the third, then the paid chest takes their place.
        foreach (string left in (string[])["(3/3)", "(2/3)", "(1/3)"])
        {
            Assert.Equal((true, true, false), Shelf());
            game.Reads("FreeChest", left);
            game.WatchAd("FreeChest");
            game.Tap("RevealAll");
            game.Tap("Gacha/Back");
        }

        Assert.Equal((false, false, true), Shelf());
        var saved = game.Settled();
        // Each view gave one weapon, and none was counted as a view for diamonds.
        Assert.Equal((weapons + 3, 0), (saved.equipmentData.userEquipDataList.Count, saved.userShopData.adDiaTakeCnt));
        game.Reported("ADS_ShopEquipGacha_Impression", "ADS_ShopEquipGacha_Watch", "ADS_ShopDia_Impression");
        game.Away(TimeSpan.FromDays(1));
        Assert.Equal((true, true, false), Shelf());

        game.Tap("MainLobbyTab");
        // Uses up the three views without opening the shop, so the mark has to be refreshed by
        // hand. A day later it must return although the player has stayed in the lobby.
        for (int view = 0; view < 3; view++) User.shop.SetAdView_Func(UI_ShopElem_AD_Script.AdType.EquipGacha);
        UI_BottomMenu_Manager.Instance.CheckNoticeState_Func(UI_BottomMenu_Manager.MenuType.Shop);
        Assert.False(game.Sees("ShopTab/notice"));
        game.Away(TimeSpan.FromDays(1));
        Assert.True(game.Sees("ShopTab/notice"));
    });

    [Fact]
    public void ChestsAreCoveredUntilTheirWorld() => GameDriver.Play(Shop, game =>
    {
        // The unlock world is set to 4, so world 3 is the last one covered and world 4 itself is
        // already open. While covered, the chest must not raise the shop mark either.
        game.Record.StandAt(3, 0);
        game.Tap("ShopTab");
        game.Reads("WeaponsLocked", Lcz.Format(Localize_ToastUnlockContentCondition, 4));
        Assert.False(game.Sees("ShopTab/notice"));

        game.Tap("MainLobbyTab");
        game.Record.StandAt(4, 0);
        game.Tap("ShopTab");
        game.Until("FreeChest");
        Assert.Equal((false, true), (game.Sees("WeaponsLocked"), game.Sees("ShopTab/notice")));
    });

    [Fact]
    public void AFreeProductThatStaysOnItsShelfIsCoveredUntilTheNextDay() => GameDriver.Play(Rich, game =>
    {
        var chest = UI_Shop_Manager.Instance.EquipGachaGroup!.adElemClass;
        var stamp = Kit.Text(chest.Node, 40, 200).Named("Stamp");
        // Replaces what happens when the views run out: the chest now stays on its shelf under a
        // stamp instead of giving way to the paid one. It is set before the tab opens so that the
        // first drawing already uses it.
        chest.remainDoneResult = new UI_ShopElem_AD_Script.SoldOut { soldOutObj = stamp.Node, soldOutTmp = stamp };
        while (chest.RemainingViews > 1) User.shop.SetAdView_Func(chest.adType);
        // One view is left at this point, so the stamp must still be hidden.
        game.Tap("ShopTab");
        Assert.False(game.Sees("Stamp"));

        game.WatchAd("FreeChest");
        Assert.True(game.Sees("FreeChest/Stamp"));
        game.Away(TimeSpan.FromDays(1));
        Assert.False(game.Sees("Stamp"));
    });

    [Fact]
    public void AProductCountsAsSeenOnlyAfterAMomentAndAMineReportsItsDay() => ScriptedServices.Play(Shop, (game, services) =>
    {
        game.Tap("ShopTab");
        string seen = Tables.package.GetPackageData_Func(User.shop.GetPackageKey_Func()!).impressionLogKey;
        // Leaves at once and waits in the lobby, where the time must not count. Only the second
        // visit, which lasts for the whole wait, may log the product, and only once.
        game.Tap("MainLobbyTab");
        game.Wait(4);
        Assert.DoesNotContain(seen, services.EventNames);
        game.Tap("ShopTab");
        game.Wait(4);
        Assert.Single(services.EventNames, seen);

        game.Tap("NormalMine");
        services.Store.ProcessPurchase(services.Asked.Single());
        game.TakeRewards();
        // The day of purchase is day 1, so taking two days later is reported as day 3. Single also
        // shows that the purchase itself sent no such event.
        game.Away(TimeSpan.FromDays(2));
        game.Tap("NormalMine");
        var take = services.Events.Single(sent => sent.Name == "Game_DiaMine_Normal");
        Assert.Equal("3", $"{take.Parameters.Single(parameter => parameter.Name == "DiaMine_Day").Value}");
    });

    [Fact]
    public void TheBundleRotatesWhenBoughtOrStaleAndRepeatsNoRecentOne() => GameDriver.Play(game =>
    {
        (Tables.shop.resetPackageTimeMin, Tables.package.packageHistoryNum) = (90, 3);
        game.Tap("ShopTab");
        game.Reads("Bundle", "01h");
        List<string> offered = [User.shop.GetPackageKey_Func()!];
        game.BuyForMoney("BuyBundle");
        // The last key in the saved list is the bundle now on offer, which a purchase must have
        // replaced.
        offered.Add(game.TakeRewards().userShopData.packageKeyList[^1]);

        game.Tap("MainLobbyTab");
        // One minute short of the 90 after which a bundle is stale, so the same one must still be
        // there.
        game.Away(TimeSpan.FromMinutes(89));
        game.Tap("ShopTab");
        Assert.Equal(offered[^1], User.shop.GetPackageKey_Func());
        for (int rotation = 0; rotation < 20; rotation++)
        {
            // The first round adds the missing minute to the 89 already passed, and later rounds
            // need the full 90.
            game.Away(TimeSpan.FromMinutes(rotation == 0 ? 1 : 90));
            offered.Add(User.shop.GetPackageKey_Func()!);
        }

        // Compares each bundle with the three offered before it, so entry 5 is checked against
        // entries 2, 3 and 4. Three is the history length set above.
        Assert.All(offered.Index(), shown => Assert.DoesNotContain(shown.Item, offered.Take(shown.Index).TakeLast(3)));
        Assert.True(game.Sees(Tables.package.GetPackageData_Func(offered[^1]).GetTitleLczStr_Func()!));
    });

    [Fact]
    public void BundlesArePickedByWeightAmongThoseWhoseEveryConditionIsMet() => GameDriver.Play(
        new GameSetup
        {
            Tables = tables => tables.Rows(PackageRow.Schema, new { floatingPer = 0 })
                .Row(Package_Pack_Shop_Fire1, new { floatingPer = 1, beginConditionDataArr = Array.Empty<string>() })
                .Row(Package_Pack_Shop_Fire2, new { floatingPer = 5, beginConditionDataArr = new[] { "WorldOver,0,0", "WorldOver,2,0" } })
                .Row(Package_Pack_Shop_Ice1, new { floatingPer = 4, beginConditionDataArr = new[] { "WorldOver,0,0" } }),
        },
        game =>
        {
            // Draws 5000 bundles and gives each share in rounded tenths, so 500 picks count as 1.
            // Rounding lets a share stray by nearly 250 picks before the test fails. Sorting makes
            // the text independent of which key was drawn first.
            string InTenths(int world)
            {
                game.Record.StandAt(world, 0);
                var picks = Enumerable.Range(0, 5000).CountBy(_ => UI_ShopGroup_Package_Script.GetNewPackageKey_Func());
                return string.Join(", ", picks.Select(pick => $"{pick.Key.Split('_')[^1]} {pick.Value / 500.0:0}").Order());
            }

            // WorldOver means strictly beyond. In world 0 only Fire1 is free to appear, in world 2
            // Ice1 joins it with weights 1 to 4, and in world 3 Fire2 meets both its conditions,
            // which makes 1, 5 and 4 out of 10.
            Assert.Equal(["Fire1 10", "Fire1 2, Ice1 8", "Fire1 1, Fire2 5, Ice1 4"], ((int[])[0, 2, 3]).Select(InTenths));
        });

    [Fact]
    public void ALateAnswerGrantsTheBundleThatWasAskedFor() => ScriptedServices.Play(Shop, (game, services) =>
    {
        OpenOnTheKit(game);
        game.Tap("BuyBundle");
        // Lets the bundle go stale while its purchase is unanswered. The late answer must pay for
        // the kit that was asked for and must not rotate the bundle that followed it.
        game.Away(TimeSpan.FromMinutes(Tables.shop.resetPackageTimeMin));
        string? next = User.shop.GetPackageKey_Func();

        Assert.Equal("Gold +250, KeyEquipBox +9", game.Reward(() => services.Store.ProcessPurchase(services.Asked.Single())));
        Assert.Equal(next, User.shop.GetPackageKey_Func());
    });

    [Theory]
    [InlineData("Normal", 0, 500, 11)]
    [InlineData("Premium", 1, 900, 47)]
    public void AMineYieldsOnEveryDayOfItsTermAndIsThenForSaleAgain(string grade, int slot, int atOnce, int daily) =>
        GameDriver.Play(Shop, game =>
        {
            string mine = $"{grade}Mine";
            // Gives the positions of the mines under contract in the saved array, which tells the
            // normal mine, 0, from the premium one, 1.
            int[] Running() => [.. game.Saved.userShopData.userDiaMineArr.Index().Where(at => at.Item.isPurchase).Select(at => at.Index)];
            // Leaves and re-enters the shop, so that the mine is tested after a return as well as
            // on a screen left open.
            void Reopen()
            {
                game.Tap("MainLobbyTab");
                game.Tap("ShopTab");
            }

            game.Tap("ShopTab");
            game.Reads("Mines", Lcz.Format(Localize_UIShopMineTerm, 4), $"+{atOnce}", $"+{daily}");
            Assert.Equal($"Diamond +{atOnce}", game.Reward(() => game.BuyForMoney(mine)));
            // The term is 4 days and counts the day of purchase, so there are four yields on top
            // of the amount paid at once.
            for (int day = 1; day <= 4; day++)
            {
                Assert.Equal([slot], Running());
                // Day 3 reopens before the yield is taken and day 2 after it, which covers both
                // states of the mine.
                if (day == 3) Reopen();
                Assert.Equal($"Diamond +{daily}", game.Reward(() => game.Tap(mine)));
                // The fourth yield ends the term, so there is no countdown or refusal left to
                // check.
                if (day == 4) break;
                if (day == 2) Reopen();
                game.Reads(mine, "14h");
                game.Refuses(mine, Localize_ToastAlreadyCollected);
                game.Away(TimeSpan.FromDays(1));
            }

            Assert.Empty(Running());
            Assert.Equal($"Diamond +{atOnce}", game.Reward(() => game.BuyForMoney(mine)));
            // Nothing is taken this time. The term must run out by the calendar alone, and the
            // next tap must lead to the store instead of a yield.
            game.Away(TimeSpan.FromDays(4));
            Assert.Empty(Running());
            game.Tap(mine);
            game.Until("StoreDialog");
        });

    /// <summary>
    /// Amounts differ from product to product, so a wrong grant shows up in the gain text. The last
    /// argument of Sells is the price, in diamonds for the gold boxes and in money for the kit. Row
    /// and Constant then add the limits, bonus and terms on which the tests base their sums.
    /// </summary>
    private static DataFixture Prices(DataFixture tables) => tables
        .Sells(Goods_Goods_Shop_GoldBox1, "Item,GoldBox2H,2", 30)
        .Sells(Goods_Goods_Shop_GoldBox2, "Item,GoldBox6H,3", 70)
        .Sells(Goods_Goods_Shop_GoldBox3, "Item,GoldBox24H,4", 110)
        .Sells(Goods_Goods_Shop_Dia1, "Item,Diamond,35").Row(Goods_Goods_Shop_Dia1, new { dailyLimit = 2 })
        .Sells(Goods_Goods_Shop_Dia2, "Item,Diamond,200").Sells(Goods_Goods_Shop_Dia3, "Item,Diamond,300")
        .Sells(Goods_Goods_Shop_Dia4, "Item,Diamond,400").Sells(Goods_Goods_Shop_Dia5, "Item,Diamond,500")
        .Sells(Goods_Goods_Shop_Dia6, "Item,Diamond,600").Row(Goods_Goods_Shop_Dia6, new { addReward = 150 })
        .Row(Goods_Goods_Shop_EquipGachaAD, new { dailyLimit = 3 }).Constant(Define_EQUIP_UNLOCK_WORLD, 4)
        .Sells(Goods_Goods_Shop_DiaMineNormal, "Item,Diamond,500").Constant(Define_DIAMINE_BASIC_REPEATREWARD, 11)
        .Sells(Goods_Goods_Shop_DiaMinePremium, "Item,Diamond,900").Constant(Define_DIAMINE_PREMIUM_REPEATREWARD, 47)
        .Constant(Define_DIAMINE_TERM, 4)
        // The kits of a tier share a product, which takes the price of the first.
        .Row(Goods_Goods_Pack_EquipKeyMelee3, new { price = 6.01 })
        .Sells(Goods_Goods_Pack_EquipKeyTank3, "Item,GachaEquipWeaponTankLegend,1; Item,KeyEquipBox,9; Item,Gold,250", 6.01f)
        .Row(Package_Pack_Shop_EquipKeyTank3, new { valuation = 4, discountRate = .75 });

    /// <summary>
    /// Adds the kit's key while the shop is closed and after a first visit, so that it is the last
    /// in the list and therefore the bundle on offer when the tab opens again.
    /// </summary>
    private static void OpenOnTheKit(GameDriver game)
    {
        game.Tap("ShopTab");
        game.Tap("MainLobbyTab");
        game.Record.userShopData.packageKeyList.Add(Package_Pack_Shop_EquipKeyTank3);
        game.Tap("ShopTab");
    }
}
