/*
 * Follows a purchase from the request to its grant, its toast, its events and the money recorded.
 * Buy starts a request through InAppSystem_Manager, and the test then plays the store by calling
 * the listener that ScriptedServices holds, with products taken from its Asked list. Nothing is
 * answered until the test does so, which lets it answer late, twice, or for another product. The
 * last test uses the simulated store's dialog instead.
 */
namespace Driftward.Tests;

public class PurchaseTests
{
    private const string Pass = "Goods_Pass_Hero1", MeleeKit = "Goods_Pack_EquipKeyMelee1", TankKit = "Goods_Pack_EquipKeyTank1";

    /// <summary>
    /// The three prices differ so that a total tells which goods were paid for: 10.5 can only be
    /// the tank kit at 3 and the pass at 7.5.
    /// </summary>
    private static readonly GameSetup Priced = new()
    {
        Tables = tables => tables.Row(Pass, new { price = 7.5 }).Row(MeleeKit, new { price = 2 }).Row(TankKit, new { price = 3 }),
    };

    private static bool IsBlocked => InAppSystem_Manager.Instance.loadingClass.group.Shown;

    private static float Spent => UserSystem_Manager.Instance.monetization.GetTotalInAppCost_Func();

    [Fact]
    public void AProductIsRegisteredUnderEachStoresOwnIdentifier() => ScriptedServices.Play(
        new GameSetup { Tables = tables => tables.Row($"Consumable_{Pass}", new { appleID = "for.ios", googleID = "for.android" }) },
        (_, services) => Assert.Equal(
            new Dictionary<string, string> { ["AppleAppStore"] = "for.ios", ["GooglePlay"] = "for.android" },
            services.Registered.Single(product => product.Id == $"Consumable_{Pass}").StoreIds));

    [Theory]
    [InlineData(StoreFlavour.Android)]
    [InlineData(StoreFlavour.Ios)]
    public void ASuccessGrantsRecordsAndReports(StoreFlavour flavour) => ScriptedServices.Play(Priced, (game, services) =>
    {
        var granted = Buy(Pass);
        Assert.True(IsBlocked);
        // Single also checks that one tap on the goods led to exactly one request to the store.
        var product = services.Asked.Single();

        services.Store.ProcessPurchase(product);

        Assert.Equal([Pass], granted);
        // The product must be handed back through Finish as well as granted, and the block must be
        // lifted by then.
        Assert.Equal((7.5m, 7.5f, false, product), (product.Price, Spent, IsBlocked, services.Finished[^1]));
        game.Until(() => ScriptedServices.Shows(GameDataKeys.Localize_ToastPruchaseSuccess), 1);
        Assert.Equal(["IAP_Try", "IAP_Success", "IAP_Goods_Pass_1", "IAP_FirstBuy"], services.EventNames);
        Assert.Equal(["Value", "Param_IAP_Product", "UserLV"], services.Events[1].Parameters.Take(3).Select(parameter => parameter.Name));
        Assert.Equal(21, services.Events[1].Parameters.Count);
        // Revenue goes to the attribution service under the iOS flavour and not under the Android
        // one.
        Assert.Equal(flavour == StoreFlavour.Ios, services.Attributed.Contains("revenue"));

        // The same product arrives again with no request left open for it, so it logs an error and
        // neither grants nor adds to the total. The wait of 16 outlasts the 15 seconds or so after
        // which an unanswered request gives up, so a forgotten timer would show its failure toast
        // here.
        services.Store.ProcessPurchase(product);
        LoggedErrors.Expect("?");
        Assert.Equal((1, 7.5f), (granted.Count, Spent));
        Assert.False(game.TryUntil(() => ScriptedServices.Shows(GameDataKeys.Localize_ToastPruchaseFail), 16));
    }, flavour);

    [Theory]
    [InlineData(PurchaseFailure.UserCancelled, "IAP_Canceled")]
    [InlineData(PurchaseFailure.PaymentDeclined, "IAP_Failed")]
    public void AFailureGrantsNothingThenOrLater(PurchaseFailure reason, string eventName) => ScriptedServices.Play((game, services) =>
    {
        var granted = Buy(Pass);

        services.Store.OnPurchaseFailed(services.Asked[0], reason);
        game.Until(() => ScriptedServices.Shows(GameDataKeys.Localize_ToastPruchaseFail), 1);
        // The failure has closed the request, so a success that follows for the same product finds
        // nothing to grant.
        services.Store.ProcessPurchase(services.Asked[0]);

        LoggedErrors.Expect("?");
        Assert.Equal((0, 0f, false), (granted.Count, Spent, IsBlocked));
        Assert.Equal(["IAP_Try", eventName], services.EventNames);
    });

    [Fact]
    public void APurchaseWhoseGrantThrowsIsAFailureAndStaysOpenWithTheStore() => ScriptedServices.Play((game, services) =>
    {
        // The grant callback runs while the store's answer is being processed, so its exception
        // surfaces there and turns the success into a failure. Finish must not be called in that
        // case, which is why Finished stays empty.
        InAppSystem_Manager.Instance.OnPurchase_Func(Pass, () => throw new InvalidOperationException("Planted"));

        services.Store.ProcessPurchase(services.Asked.Single());

        LoggedErrors.Expect("Planted");
        game.Until(() => ScriptedServices.Shows(GameDataKeys.Localize_ToastPruchaseFail), 1);
        Assert.Equal((0, 0f, false), (services.Finished.Count, Spent, IsBlocked));
        Assert.Equal(["IAP_Try", "IAP_Failed"], services.EventNames);
    });

    [Fact]
    public void LateAnswersGoToTheOldestRequestForTheirProduct() => ScriptedServices.Play(Priced, (game, services) =>
    {
        var granted = new List<string>();
        foreach (var goods in new[] { MeleeKit, TankKit, Pass })
        {
            Buy(goods, granted);
            // The block lifts between 14.9 and 15.1 seconds after the request. Giving up ends only
            // the block: the request itself stays open and can still be answered below.
            game.Wait(14.9);
            Assert.True(IsBlocked);
            game.Wait(.2);
            Assert.False(IsBlocked);
        }
        game.Until(() => ScriptedServices.Shows(GameDataKeys.Localize_ToastPruchaseFail), 1);

        var (kitProduct, passProduct) = (services.Asked[0], services.Asked[2]);
        // Both kits are sold as one store product, so an answer can't say which kit it means. The
        // oldest open request takes it: the failure goes to the melee kit and the success that
        // follows to the tank kit.
        Assert.Equal(kitProduct, services.Asked[1]);
        services.Store.OnPurchaseFailed(kitProduct, PurchaseFailure.PaymentDeclined);
        services.Store.ProcessPurchase(kitProduct);
        services.Store.ProcessPurchase(passProduct);

        Assert.Equal([TankKit, Pass], granted);
        game.Until(() => ScriptedServices.Shows(GameDataKeys.Localize_ToastPruchaseSuccess), 1);
        Assert.Equal((2, 10.5f), (game.Saved.userMonetData.inAppSuccessCnt, Spent));
        // One IAP_Failed in the list shows that the three timeouts report no event of their own;
        // it comes from the declined payment.
        Assert.Equal(
            "IAP_Failed IAP_Success IAP_Pack_Shop_EquipKeyTank1 IAP_FirstBuy IAP_Success IAP_Goods_Pass_1 IAP_SecondBuy",
            string.Join(' ', services.EventNames.Where(name => name.StartsWith("IAP_") && name != "IAP_Try")));
    });

    [Fact]
    public void AnAnswerReachesOnlyTheRequestThatItIsFor() => ScriptedServices.Play((game, services) =>
    {
        // These goods log an error and never reach the store, so the melee kit below is the first
        // entry in Asked.
        var granted = Buy(GameDataKeys.Goods_Goods_Shop_Gacha1);
        LoggedErrors.Expect(GameDataKeys.Goods_Goods_Shop_Gacha1);
        Assert.False(IsBlocked);

        foreach (string goods in (string[])[MeleeKit, Pass, TankKit]) Buy(goods, granted);
        // A product that no request matches is finished with the store but grants nothing, and the
        // three open requests are left alone.
        services.Store.ProcessPurchase(services.Asked[0] with { Id = "Unknown" });
        Assert.Equal((0, "Unknown"), (granted.Count, services.Finished.Single().Id));

        // A failure without a product is the latest request's.
        services.Store.OnPurchaseFailed(null, PurchaseFailure.Unknown);
        services.Store.ProcessPurchase(services.Asked[1]);
        // The melee and tank kits share a product, so this answer shows which one the failure
        // without a product has closed. Had it closed the oldest request, the tank kit would be
        // granted here.
        services.Store.ProcessPurchase(services.Asked[0]);
        Assert.Equal([Pass, MeleeKit], granted);

        // The pass is now reported as unavailable, so buying it adds no fourth request to Asked,
        // though the block is shown.
        services.Store.OnInitialized([services.Asked[1] with { IsAvailable = false }]);
        Buy(Pass);
        Assert.Equal((3, true), (services.Asked.Count, IsBlocked));
    });

    [Fact]
    public void WithoutAStoreThePriceIsProvisionalAndNothingBlocks() => GameDriver.Play(
        Priced with { BeforeStart = () => new ScriptedServices { AnswersSetUp = false }.Install() },
        game =>
        {
            // The store never answers its set-up, so the price text comes from the goods table's
            // 7.5 and not from a store product.
            var goods = Player.Tables.goods.GetGoodsData_Func(Pass);
            Assert.Equal("!7.5$", InAppSystem_Manager.Instance.GetLocalizedPriceStr_Func(goods));
            Assert.Empty(Buy(Pass));
            game.Until(() => ScriptedServices.Shows(GameDataKeys.Localize_ToastPruchaseFail), 1);
            Assert.False(IsBlocked);
        });

    [Fact]
    public void RestoringNamesEarlierPurchasesWithoutGrantingThem() => ScriptedServices.Play((game, services) =>
    {
        var restored = new List<string>();

        // The scripted store restores by sending its first catalogue product through the same
        // ProcessPurchase call as a real purchase. The product must come out as a name for the
        // callback, with nothing added to the money spent.
        InAppSystem_Manager.Instance.RestorePurchases(restored.Add);
        game.Wait(1);

        Assert.Equal([services.Catalogue[0].Id], restored);
        Assert.Equal(0, Spent);
    }, StoreFlavour.Ios);

    [Fact]
    public void APurchaseMadeWhileTheStoreStillRestoresIsGranted() => GameDriver.Play(
        new GameSetup
        {
            BeforeStart = () =>
            {
                // The flavour and the services have to be in place before the game starts, as
                // start-up already talks to the store.
                Services.Settings.Flavour = StoreFlavour.Ios;
                new ScriptedServices { EndsRestoring = false }.Install();
            },
        },
        _ =>
        {
            var services = (ScriptedServices)Services.Store;
            var granted = Buy(Pass);
            services.Store.ProcessPurchase(services.Asked.Single());
            Assert.Equal([Pass], granted);
        });

    [Theory]
    [InlineData("Buy", 1)]
    [InlineData("Cancel", 0)]
    public void TheSimulatedStoreWaitsAsLongAsThePlayerLikes(string answer, int grants) => GameDriver.Play(game =>
    {
        var granted = Buy(Pass);
        // Twenty seconds is longer than the limit for an unanswered request, yet the block must
        // hold while the dialog is open.
        game.Wait(20);
        Assert.True(IsBlocked && ScriptedServices.Shows(GameDataKeys.Localize_StoreNoCharge));

        game.Tap(answer);
        // No scripted analytics are installed here, so the events are read from the file in the
        // game's folder.
        Assert.Contains(answer == "Buy" ? "IAP_Success" : "IAP_Canceled", File.ReadAllText(Path.Combine(game.Folder, EventFile.FileName)));

        Assert.Equal((grants, false, false), (granted.Count, IsBlocked, game.Sees("StoreDialog")));
        Assert.Equal(grants, game.Saved.userMonetData.inAppSuccessCnt);
    });

    /// <summary>
    /// The returned list fills only when the grant callback runs, so it's empty until the store
    /// answers. Passing one list to several calls records the order of the grants.
    /// </summary>
    private static List<string> Buy(string goodsKey, List<string>? granted = null)
    {
        granted ??= [];
        InAppSystem_Manager.Instance.OnPurchase_Func(goodsKey, () => granted.Add(goodsKey));
        return granted;
    }
}
