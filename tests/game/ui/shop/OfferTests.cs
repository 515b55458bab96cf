/*
 * Plays the timed package offers of the shop from first appearance to purchase, expiry or restart.
 * A test either earns its offer through play or calls Begin, which reports a package's own
 * milestone to the offer manager, and then taps through the screen and compares the gain with the
 * saved record. Shop pins the amounts and times that are asserted. Where the store has to answer
 * late, ScriptedServices hands the test the store, and the test gives the answer itself at the
 * chosen moment.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;
using BeginCondition = Driftward.Game.DataBase_Manager.Package.BeginCondition;

namespace Driftward.Tests;

public class OfferTests
{
    /// <summary>
    /// The level-up package asks for user level 3, and 5400 seconds give the dungeon offer a life
    /// of 90 minutes. The tests below count on both numbers, so change them together.
    /// </summary>
    private static readonly GameSetup Shop = new()
    {
        Tables = tables => tables
            .Row(Package_Pack_Front_UserLVUP1, new { beginConditionDataArr = new[] { "UserLVUP,3,0" } })
            .Sells(Goods_Goods_FrontPack_UserLVUP1, "Item,Diamond,120; Item,Meat,45")
            .Row(Goods_Goods_FrontPack_EquipDungeonClear1, new { expireTimeSec = 5400 })
            .Sells(Goods_Goods_FrontPack_NewHero1, "Item,NewHeroEpic,1; Item,Diamond,80")
            .Sells(Goods_Goods_Pack_LVReset1, "Once,OnceLVResetFree,1; Item,Diamond,640"),
    };

    /// <summary>
    /// Reads the running game's own list on each use, so a test can also alter an offer through it.
    /// </summary>
    private static List<UserData_FrontPackage> Offers => User.monetization.GetUserPackageDataList_Func();

    private static string Page => UI_FrontPackage_Manager.Instance.positionTmp.Text;

    [Fact]
    public void ALevelUpBringsAnOfferThatEndsWhenBought() => GameDriver.Play(Shop, game =>
    {
        // The values are the offers expected after each level-up: none after the first, one after
        // the second, which reaches the level 3 set in Shop.
        foreach (int offers in (int[])[0, 1])
        {
            // Grants exactly the experience still needed, so that each round gains a single level.
            UI_Curve_Manager.Instance.Activate_Wealth_Func(Canvas.Size / 2, ItemType.Exp, User.common.NeedUserLvUpExp);
            game.Until("LevelUp");
            game.Wait(3);
            game.Tap("LevelUp/Outside");
            Assert.Equal(offers, game.Settled().frontPackageData.userPackageDataList.Count);
        }

        game.Tap("OfferBadge");
        game.Reads("Offers", "120", "45");
        game.Tap("BuyOffer");
        // Cancelling in the store dialog must pay nothing and leave the offer in the saved record,
        // so it can still be bought below.
        Assert.Equal("", game.Gain(() => game.Tap("StoreDialog/Cancel")));
        Assert.Single(game.Saved.frontPackageData.userPackageDataList);

        Assert.Equal("Diamond +120, Meat +45", game.Reward(() => game.BuyForMoney("BuyOffer")));
        Assert.Empty(game.Saved.frontPackageData.userPackageDataList);
        Assert.Equal((false, false), (game.Sees("Offers"), game.Sees("OfferBadge")));
    });

    [Fact]
    public void AnOfferThatRolledItemsForItsHeroShowsAndGivesThose() => GameDriver.Play(Shop, game =>
    {
        int heroes = game.Record.haveHeroDataList.Count;
        Begin(Tables.package.GetPackageData_Func(Package_Pack_Front_NewHero1));
        // Puts 33 epic stones in the place of the hero that the table sells. The page and the
        // payout must follow this data on the offer, while the 80 diamonds still come from the
        // table.
        Offers.Single().data = UserData_FrontPackage.Data.Generate_Func(new DataBase_Manager.Item.BaseItemData(ItemType.StoneEpic, 33));
        game.Step();
        game.Tap("OfferBadge");
        game.Reads("Offers", "33", "80");

        Assert.Equal("Diamond +80, StoneEpic +33", game.Reward(() => game.BuyForMoney("BuyOffer")));
        // An unchanged hero count shows that the stones replaced the hero instead of being added
        // to it.
        Assert.Equal(heroes, game.Saved.haveHeroDataList.Count);
    });

    [Fact]
    public void BuyingOneOfThreeShowsTheNextEvenAfterAnEagerTap() => GameDriver.Play(game =>
    {
        foreach (var package in Packages(BeginCondition.UserLVUP).Take(3)) Begin(package);
        // Keeps the order of the list, since the pages are matched to it by position below.
        int[] keys = [.. Offers.Select(offer => offer.userPackageKey)];
        UI_FrontPackage_Manager.Instance.Activate_Reserve_Func(-1);
        game.Step();
        game.Tap("OfferBadge");
        game.Wait(2);
        Assert.Equal("3/3", Page);

        // The panel opened on the last page, so this wraps from 3 to 1. The two steps back then go
        // from 1 to 3 and from 3 to 2, which makes keys[1] the offer that is bought.
        game.Tap("NextOffer");
        Assert.Equal("1/3", Page);
        game.Tap("PreviousOffer");
        game.Tap("PreviousOffer");
        game.BuyForMoney("BuyOffer");

        Assert.Equal([keys[0], keys[2]], game.TakeRewards().frontPackageData.userPackageDataList.Select(offer => offer.userPackageKey));
        // With the second of three gone, the page that was third moves up and becomes 2/2, and one
        // badge is left for each remaining offer.
        Assert.Equal(("2/2", 2), (Page, Sight.Find("OfferBadge").Count()));
    });

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnExpiredOfferGoesButNotFromUnderThePlayersEyes(bool isOpen) => GameDriver.Play(Shop, game =>
    {
        Begin(Tables.package.GetPackageData_Func(Package_Pack_Front_EquipDungeonClear1));
        // 88 of the 90 minutes pass, which leaves the last minutes on the clock and the offer
        // alive.
        game.Away(TimeSpan.FromMinutes(88));
        game.Reads("OfferBadge", "00h 01m");
        game.Tap("OfferBadge");
        game.Reads("Offers", "00h 01m");
        if (!isOpen) game.Tap("Offers/Close");
        Assert.Single(Offers);

        game.Away(TimeSpan.FromMinutes(2));
        // The 90 minutes are now used up. A closed offer is dropped at once, but an open one stays
        // in the record until the player closes it, although its badge is already gone.
        Assert.Equal((isOpen ? 1 : 0, false), (game.Settled().frontPackageData.userPackageDataList.Count, game.Sees("OfferBadge")));

        if (isOpen) game.Tap("Offers/Close");
        Assert.Empty(game.Settled().frontPackageData.userPackageDataList);
    });

    [Fact]
    public void ASavedOfferOpensOnceOnTheNextStart()
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        // Both games share one folder, so the second starts from what the first saved.
        GameDriver.Play(setup, _ => Begin(Packages(BeginCondition.UserLVUP)[0]));
        GameDriver.Play(setup, game =>
        {
            game.Until("BuyOffer", 5);
            game.Tap("Offers/Close");
            // Asking for the panel again must not bring it back, because the offer has already
            // opened by itself once in this run.
            UI_FrontPackage_Manager.Instance.Activate_Reserve_Func(0);
            Assert.False(game.TryUntil(() => game.Sees("BuyOffer"), 3));
        });
    }

    [Fact]
    public void AHeroAloneIsGrantedThoughTheStoreAnswersAfterThePanelMovedOn() => ScriptedServices.Play((game, services) =>
    {
        var rewards = Begin(Packages(BeginCondition.WorldClear)[0]).GetGoodsData_Func().rewardDataArr;
        // Overwrites each reward with the same hero, so the product pays nothing but a hero and
        // the grant can't lean on an item beside it.
        Array.Fill(rewards, rewards.OfType<GoodsData.RewardData_Item>().First(reward => reward.IsHero));
        Assert.True(Offers.Single().data.TryGetBaseHeroData_Func(out var hero));
        game.Step();
        game.Tap("OfferBadge");
        game.Tap("BuyOffer");
        game.Wait(16);
        // A second offer begins and the panel is closed, called up and closed again, all while the
        // first purchase is still unanswered. The late answer must therefore find its own offer,
        // not the one last shown.
        var other = Begin(Packages(BeginCondition.UserLVUP)[0]);
        game.Tap("Offers/Close");
        UI_FrontPackage_Manager.Instance.Activate_Reserve_Func(0);
        game.Tap("Offers/Close");

        services.Store.ProcessPurchase(services.Asked.Single());

        var saved = game.TakeRewards();
        Assert.Single(saved.haveHeroDataList, owned => (owned.heroType, owned.heroGrade) == (hero.heroType, hero.heroGrade));
        Assert.Equal(other.key, saved.frontPackageData.userPackageDataList.Single().packageKey);
    });

    [Fact]
    public void FreeResetsAreGrantedThoughTheirPopUpHasClosed() => ScriptedServices.Play(Shop, (game, services) =>
    {
        UI_Package_Manager.Instance.Activate_Func(Package_Pack_HeroInfo_LVReset1);
        game.Reads("LevelResetPackage", "640");
        game.Tap("BuyPackage");
        // The test answers three requests in turn: the first is cancelled, the second is paid
        // after the pop-up has closed, and the third is paid while it is open.
        services.Store.OnPurchaseFailed(services.Asked[0], PurchaseFailure.UserCancelled);
        game.Tap("BuyPackage");
        game.Wait(16);
        game.Tap("LevelResetPackage/Close");
        Assert.False(game.Record.isLvResetFree);

        // The gain text lists the diamonds only, so the free reset is checked through its flag,
        // which was still false before the store answered.
        Assert.Equal("Diamond +640", game.Reward(() => services.Store.ProcessPurchase(services.Asked[1])));
        Assert.True(game.Saved.isLvResetFree);

        UI_Package_Manager.Instance.Activate_Func(Package_Pack_HeroInfo_LVReset1);
        game.Tap("BuyPackage");
        services.Store.ProcessPurchase(services.Asked[2]);
        Assert.False(game.Sees("LevelResetPackage"));
    });

    [Fact]
    public void AWorldClearBringsAnOfferWhoseHeroIsPresentedOnceBought() => GameDriver.Play(game =>
    {
        var adventure = game.Record.userAdventureData;
        // Stands on the last stage of the world the package asks for. The world is set first
        // because the stage count is read from the current world.
        adventure.currentWorldID = Packages(BeginCondition.WorldClear)[0].beginConditionDataArr[0].min;
        adventure.currentStageID = User.stage.GetCurrentWorldData_Func().StageNum - 1;
        game.Fight("Normal_01");
        Voyage.Disarm();
        game.Win();
        game.Tap("Victory/Lobby");

        game.Until("BuyOffer", 60);
        Assert.True(Offers.Single().data.TryGetBaseHeroData_Func(out var hero));
        // The page must show the very hero rolled for this offer, which is also the one presented
        // and owned after the purchase.
        Assert.Equal(hero, Sight.Find("OfferPage").Single().GetAllBelow<UI_ItemElem_Hero_Script>().Single().GetBaseHeroData);
        game.BuyForMoney("BuyOffer");
        game.Tap("RewardPopUp/Outside");
        game.Until($"NewHero/{LocalizationSystem_Manager.Instance.GetLcz_Func(hero.heroType)}", 2);
        game.Tap("Welcome");
        Assert.True(game.CanTap("Adventure"));
        Assert.Single(game.Saved.haveHeroDataList, owned => (owned.heroType, owned.heroGrade) == (hero.heroType, hero.heroGrade));
    });

    [Theory]
    [InlineData(1, Package_Pack_Front_EquipDungeonClear1)]
    [InlineData(9, Package_Pack_Front_EquipDungeonClear9)]
    public void AVaultDepthBringsItsOwnOffer(int depth, string packageKey) => GameDriver.Play(Shopping.Rich, game =>
    {
        var adventure = game.Record.userAdventureData;
        // Floor IDs count from zero, so depth 1 is floor 0 and depth 9 is floor 8.
        adventure.equipDungeonData.currentFloorID = depth - 1;
        adventure.equipDungeonData.deploiedHeroData = adventure.deploiedHeroData_normalStage;
        Earn(ItemType.KeyEquipDungeon, 1);
        adventure.iceTowerData.currentFloorID = depth - 1;
        // Clearing the tower floor with the same number must bring no offer. Without this check, a
        // mix-up of the two kinds of floor would go unnoticed.
        string sameFloor = Tables.stage.GetTowerData_Func(ElementalType.Ice, depth - 1).key;
        User.stage.SetStageClear_Func(StageType.InfiniteTower, sameFloor, out _, out _);
        Assert.Empty(Offers);

        foreach (string target in (string[])["DungeonTab", "Vault", $"Depth{depth}/Challenge"]) game.Tap(target);
        game.EnterAndFight();
        game.Win();
        game.Tap("Victory/Lobby");

        game.Until("BuyOffer");
        Assert.Equal(packageKey, Offers.Single().packageKey);
    });

    private static List<PackageData> Packages(BeginCondition condition) => Tables.package.GetPackageData_BeginCondition_Func(condition)!;

    /// <summary>
    /// Reports the package's first condition at its minimum, as if the player had just reached it,
    /// and returns the package so that calls can be chained. The package needs at least one
    /// condition, or the index throws.
    /// </summary>
    private static PackageData Begin(PackageData package)
    {
        var milestone = package.beginConditionDataArr[0];
        UI_FrontPackage_Manager.Instance.CheckBeginCondition_Func(milestone.beginCondition, milestone.min);
        return package;
    }
}
