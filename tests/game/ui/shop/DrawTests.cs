using System.Globalization;
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;
using static Driftward.Tests.Shopping;
using GachaType = Driftward.Game.GachaSystem_Manager.GachaType;

namespace Driftward.Tests;

public class DrawTests
{
    [Theory]
    [InlineData("RecruitOne", Goods_Goods_Shop_Gacha1, 1)]
    [InlineData("RecruitTen", Goods_Goods_Shop_Gacha2, 10)]
    public void RecruitsAreSavedAtOnceAndNewOnesArePresented(string product, string goodsKey, int count) => GameDriver.Play(game =>
    {
        var (heroes, types) = (game.Record.haveHeroDataList.Count, game.Record.haveHeroTypeList.Count);
        User.item.SetItem_Func(ItemType.Diamond, (int)Goods(goodsKey).price);
        game.Tap("ShopTab");
        game.Tap(product);
        game.Tap("Confirm/Buy");

        var saved = game.Saved;
        Assert.Equal((heroes + count, 0), (saved.haveHeroDataList.Count, saved.Quantity(ItemType.Diamond)));
        Assert.Equal((count, false), (Sight.Find("DrawCard").Count(), game.Sees("Gacha/Back")));

        game.Tap("RevealAll");
        game.Until("Gacha/Back");
        Assert.NotEqual(types, saved.haveHeroTypeList.Count);
        for (int met = types; met < saved.haveHeroTypeList.Count; met++) game.Tap("Welcome");
        game.Tap("Gacha/Back");

        int untilEpic = Constant(Define_DRAW_EPICCOUNT) - saved.noEpicCnt;
        Assert.True(game.Sees(Lcz.Format(Localize_UIShopEpicFixed, untilEpic)));
        Assert.Equal(heroes + count, game.Settled().haveHeroDataList.Count);
    });

    [Fact]
    public void AFullRosterIsRefusedBeforeAnythingIsAsked() => GameDriver.Play(Rich, game =>
    {
        while (!User.hero.IsHeroSlotFull_Func()) User.hero.AddHero_Func(HeroType.Red, isNotifyAndSave: false);
        game.Tap("ShopTab");
        game.Refuses("RecruitTen", Localize_ToastHeroSlotFull);
        Assert.False(game.Sees("Confirm"));
    });

    [Theory]
    [InlineData("OpenOne", Goods_Goods_Shop_EquipGacha1, 1)]
    [InlineData("OpenTen", Goods_Goods_Shop_EquipGacha2, 10)]
    public void ChestsCostKeysAndAnOpenedCardTellsOfItsWeapon(string product, string goodsKey, int count) => GameDriver.Play(Rich, game =>
    {
        static int Weapons(UserData record) => record.equipmentData.userEquipDataList.Count;
        int price = (int)Goods(goodsKey).price, weapons = Weapons(game.Record);
        for (int view = 0; view < Goods(Goods_Goods_Shop_EquipGachaAD).dailyLimit; view++)
            User.shop.SetAdView_Func(UI_ShopElem_AD_Script.AdType.EquipGacha);
        User.item.SetItem_Func(ItemType.KeyEquipBox, price - 1);
        game.Tap("ShopTab");
        game.Refuses(product, Localize_ToastLackResource);
        Assert.Equal(weapons, Weapons(game.Record));

        User.item.SetItem_Func(ItemType.KeyEquipBox, price);
        game.Tap(product);
        Assert.Equal((weapons + count, 0), (Weapons(game.Saved), game.Saved.Quantity(ItemType.KeyEquipBox)));

        game.Wait(2);
        foreach (var card in Sight.Find("TurnCard").ToArray())
        {
            game.Tap(card);
            game.Tap(card);
        }

        game.Until("Gacha/Back");
        Assert.Equal((false, false), (game.Sees("EquipInfo"), game.Sees("RevealAll")));
        game.Tap("TurnCard");
        game.Until("EquipInfo", 1);
    });

    [Fact]
    public void TwoStonesBreakUpToTheirGradeAndGiveExactlyTwoHeroes() => GameDriver.Play(game =>
    {
        var (heroes, types) = (game.Record.haveHeroDataList.Count, game.Record.haveHeroTypeList.Count);
        User.item.SetItem_Func(ItemType.StoneEpic, 2 * Tables.item.GetItemData_Func(ItemType.StoneEpic).requireQuantity);
        game.Tap("OpenInventory");
        game.TapItem(ItemType.StoneEpic);
        game.Tap("More");
        game.Tap("ItemUse/Use");

        List<HeroGrade> broken = [];
        while (game.Sees("StoneUse"))
        {
            game.Tap("StoneUse/Stone");
            broken.Add(UI_StoneUse_Manager.Instance.RevealedGrade);
        }

        Assert.Equal([HeroGrade.None, HeroGrade.Normal, HeroGrade.Rare, HeroGrade.Epic], broken.Distinct());
        Assert.Equal(2, Sight.Find("RewardPopUp/HeroCard").Count());
        Assert.NotEqual(types, game.Record.haveHeroTypeList.Count);
        for (int met = types; met < game.Record.haveHeroTypeList.Count; met++) game.Tap("Welcome");
        var saved = game.TakeRewards();
        Assert.Equal((heroes + 2, 0), (saved.haveHeroDataList.Count, saved.Quantity(ItemType.StoneEpic)));
    });

    [Theory]
    [InlineData("HeroRates", Gacha_Gacha_HeroSummon_All, GachaType.ShopGachaCommonHero)]
    [InlineData("WeaponRates", Gacha_Gacha_WeaponDraw_ALL, GachaType.ShopGachaCommonEquip)]
    public void GradesComeAsOftenAsTheRatesSay(string button, string gachaKey, GachaType gachaType) => GameDriver.Play(Rich, game =>
    {
        const int Draws = 20_000;
        UI_GachaPerInfo_Manager.Instance.Activate_HeroStone_Func(ItemType.StoneMistic);
        game.Tap("GachaRates/Okay");
        game.Tap("ShopTab");
        game.Tap(button);
        var promised = UI_GachaPerInfo_Manager.Instance.elemClassArr.Where(row => row.Node.Shown)
            .ToDictionary(row => row.gradeTmp.Text, row => double.Parse(row.perTmp.Text.TrimEnd('%'), CultureInfo.InvariantCulture));

        var drawn = Enumerable.Range(0, Draws).CountBy(_ =>
        {
            User.shop.SetNoEpicCount_Func(gachaType, 0, isSave: false);
            GachaSystem_Manager.Instance.SelectGrade_Func(out var grade, gachaType, Tables.gacha.GetGachaData_Func(gachaKey));
            return LocalizationSystem_Manager.Instance.GetLcz_Func(grade);
        }).ToDictionary();

        Assert.Equal(promised.Keys.Order(), drawn.Keys.Order());
        Assert.All(promised, rate => Assert.Equal(rate.Value, 100.0 * drawn[rate.Key] / Draws, tolerance: 1));
    });
}
