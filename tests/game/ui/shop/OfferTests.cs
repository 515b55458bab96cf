using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;
using BeginCondition = Driftward.Game.DataBase_Manager.Package.BeginCondition;

namespace Driftward.Tests;

public class OfferTests
{
    private static List<UserData_FrontPackage> Offers => User.monetization.GetUserPackageDataList_Func();

    private static string Page => UI_FrontPackage_Manager.Instance.positionTmp.Text;

    [Fact]
    public void ALevelUpBringsAnOfferThatEndsWhenBought() => GameDriver.Play(
        new GameSetup { Record = record => record.userLv = Packages(BeginCondition.UserLVUP)[0].beginConditionDataArr[0].min - 1 },
        game =>
        {
            UI_Curve_Manager.Instance.Activate_Wealth_Func(Canvas.Size / 2, ItemType.Exp, User.common.NeedUserLvUpExp);
            game.Until("LevelUp");
            game.Wait(3);
            game.Tap("LevelUp/Outside");
            game.Tap("OfferBadge");
            var goods = Offers.Single().GetPackageData_Func().GetGoodsData_Func();
            game.Tap("BuyOffer");
            game.Tap("StoreDialog/Cancel");
            int before = game.Settled().Quantity(ItemType.Diamond);
            Assert.Single(game.Saved.frontPackageData.userPackageDataList);

            game.BuyForMoney("BuyOffer");
            var saved = game.TakeRewards();
            Assert.Equal(before + goods.AmountOf(ItemType.Diamond), saved.Quantity(ItemType.Diamond));
            Assert.Empty(saved.frontPackageData.userPackageDataList);
            Assert.Equal((false, false), (game.Sees("Offers"), game.Sees("OfferBadge")));
        });

    [Fact]
    public void BuyingOneOfThreeShowsTheNextEvenAfterAnEagerTap() => GameDriver.Play(game =>
    {
        foreach (var package in Packages(BeginCondition.UserLVUP).Take(3)) Begin(package);
        int[] keys = [.. Offers.Select(offer => offer.userPackageKey)];
        UI_FrontPackage_Manager.Instance.Activate_Reserve_Func(-1);
        game.Step();
        game.Tap("OfferBadge");
        game.Wait(2);
        Assert.Equal("3/3", Page);

        game.Tap("NextOffer");
        Assert.Equal("1/3", Page);
        game.Tap("PreviousOffer");
        game.Tap("PreviousOffer");
        game.BuyForMoney("BuyOffer");

        Assert.Equal([keys[0], keys[2]], game.TakeRewards().frontPackageData.userPackageDataList.Select(offer => offer.userPackageKey));
        Assert.Equal(("2/2", 2), (Page, Sight.Find("OfferBadge").Count()));
    });

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnExpiredOfferGoesButNotFromUnderThePlayersEyes(bool isOpen) => GameDriver.Play(game =>
    {
        var package = Begin(Packages(BeginCondition.EquipDungeonClear)[0]);
        game.Step();
        if (isOpen) game.Tap("OfferBadge");
        game.Away(TimeSpan.FromSeconds(package.GetGoodsData_Func().expireTimeSec));
        Assert.Equal((isOpen ? 1 : 0, false), (game.Settled().frontPackageData.userPackageDataList.Count, game.Sees("OfferBadge")));

        if (isOpen) game.Tap("Offers/Close");
        Assert.Empty(game.Settled().frontPackageData.userPackageDataList);
    });

    [Fact]
    public void ASavedOfferOpensOnTheNextStart()
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        GameDriver.Play(setup, _ => Begin(Packages(BeginCondition.UserLVUP)[0]));
        GameDriver.Play(setup, game => game.Until("BuyOffer", 5));
    }

    [Fact]
    public void AHeroAloneIsGrantedThoughTheStoreAnswersAfterThePanelMovedOn() => ScriptedServices.Play((game, services) =>
    {
        var rewards = Begin(Packages(BeginCondition.WorldClear)[0]).GetGoodsData_Func().rewardDataArr;
        Array.Fill(rewards, rewards.OfType<GoodsData.RewardData_Item>().First(reward => reward.IsHero));
        Assert.True(Offers.Single().data.TryGetBaseHeroData_Func(out var hero));
        game.Step();
        game.Tap("OfferBadge");
        game.Tap("BuyOffer");
        game.Wait(16);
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
    public void FreeResetsAreGrantedThoughTheirPopUpHasClosed() => ScriptedServices.Play((game, services) =>
    {
        UI_Package_Manager.Instance.Activate_Func(Package_Pack_HeroInfo_LVReset1);
        game.Tap("BuyPackage");
        services.Store.OnPurchaseFailed(services.Asked[0], PurchaseFailure.UserCancelled);
        game.Tap("BuyPackage");
        game.Wait(16);
        game.Tap("LevelResetPackage/Close");
        Assert.False(game.Record.isLvResetFree);

        services.Store.ProcessPurchase(services.Asked[1]);

        Assert.True(game.TakeRewards().isLvResetFree);
    });

    [Fact]
    public void AWorldClearBringsAnOfferWhoseHeroIsPresentedOnceBought() => GameDriver.Play(game =>
    {
        var adventure = game.Record.userAdventureData;
        adventure.currentWorldID = Packages(BeginCondition.WorldClear)[0].beginConditionDataArr[0].min;
        adventure.currentStageID = User.stage.GetCurrentWorldData_Func().StageNum - 1;
        game.Fight("Normal_01");
        Voyage.Disarm();
        game.Win();
        game.Tap("Victory/Lobby");

        game.Until("BuyOffer", 60);
        Assert.True(Offers.Single().data.TryGetBaseHeroData_Func(out var hero));
        game.BuyForMoney("BuyOffer");
        game.Tap("RewardPopUp/Outside");
        game.Until($"NewHero/{LocalizationSystem_Manager.Instance.GetLcz_Func(hero.heroType)}", 2);
        game.Tap("Welcome");
        Assert.True(game.CanTap("Adventure"));
    });

    [Theory]
    [InlineData(1, Package_Pack_Front_EquipDungeonClear1)]
    [InlineData(9, Package_Pack_Front_EquipDungeonClear9)]
    public void AVaultDepthBringsItsOwnOffer(int depth, string packageKey) => GameDriver.Play(Shopping.Rich, game =>
    {
        var adventure = game.Record.userAdventureData;
        adventure.equipDungeonData.currentFloorID = depth - 1;
        adventure.equipDungeonData.deploiedHeroData = adventure.deploiedHeroData_normalStage;
        Earn(ItemType.KeyEquipDungeon, 1);
        foreach (string target in (string[])["DungeonTab", "Vault", $"Depth{depth}/Challenge"]) game.Tap(target);
        game.EnterAndFight();
        game.Win();
        game.Tap("Victory/Lobby");

        game.Until("BuyOffer");
        Assert.Equal(packageKey, Offers.Single().packageKey);
    });

    private static List<PackageData> Packages(BeginCondition condition) => Tables.package.GetPackageData_BeginCondition_Func(condition)!;

    private static PackageData Begin(PackageData package)
    {
        var milestone = package.beginConditionDataArr[0];
        UI_FrontPackage_Manager.Instance.CheckBeginCondition_Func(milestone.beginCondition, milestone.min);
        return package;
    }
}
