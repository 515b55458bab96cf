/*
 * Plays the shop's hero and weapon draws, gift draws and hero stones, and checks prices, saved
 * results, guarantees and published rates. A draw is decided and saved when it is paid, and the
 * cards only reveal it, so tests compare the save before and after revealing. After the reveal
 * each new hero type brings a "Welcome" screen that has to be tapped away before the game goes on.
 * Results are random, so tests either count them, fix the rates in the tables or draw often enough
 * to compare frequencies.
 */
using System.Globalization;
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;
using static Driftward.Tests.Shopping;
using GachaType = Driftward.Game.GachaSystem_Manager.GachaType;

namespace Driftward.Tests;

/// <summary>
/// Tests that need no set prices use the default setup or Rich instead of Shop.
/// </summary>
public class DrawTests
{
    /// <summary>
    /// Sets the prices that the test data repeats: heroes for 70 or 650, chests for 3 or 25 keys.
    /// </summary>
    private static readonly GameSetup Shop = new()
    {
        Tables = tables => tables
            .Sells(Goods_Goods_Shop_Gacha1, "Once,OnceGacha_AllHero,1", 70).Sells(Goods_Goods_Shop_Gacha2, "Once,OnceGacha_AllHero,10", 650)
            .Sells(Goods_Goods_Shop_EquipGacha1, "Once,OnceGacha_Equip,1", 3)
            .Sells(Goods_Goods_Shop_EquipGacha2, "Once,OnceGacha_Equip,10", 25)
            .Row(Goods_Goods_Shop_EquipGachaAD, new { dailyLimit = 0 }),
    };

    [Theory]
    [InlineData("RecruitOne", 70, 1)]
    [InlineData("RecruitTen", 650, 10)]
    public void RecruitsAreSavedAtOnceAndNewOnesArePresented(string product, int price, int count) => GameDriver.Play(Shop, game =>
    {
        var (heroes, types) = (game.Record.haveHeroDataList.Count, game.Record.haveHeroTypeList.Count);
        // The 5 diamonds on top must remain, which shows that the price was taken exactly once.
        User.item.SetItem_Func(ItemType.Diamond, price + 5);
        game.Tap("ShopTab");
        game.Tap(product);
        game.Tap("Confirm/Buy");

        // Taken before a card is turned: the heroes are already saved while the way back is still
        // closed.
        var saved = game.Saved;
        Assert.Equal((heroes + count, 5), (saved.haveHeroDataList.Count, saved.Quantity(ItemType.Diamond)));
        Assert.Equal((count, false), (Sight.Find("DrawCard").Count(), game.Sees("Gacha/Back")));

        game.Tap("RevealAll");
        game.Until("Gacha/Back");
        // Makes sure that at least one new type was drawn. Otherwise the loop below would do
        // nothing and the welcome would go untested.
        Assert.NotEqual(types, saved.haveHeroTypeList.Count);
        for (int met = types; met < saved.haveHeroTypeList.Count; met++) game.Tap("Welcome");
        game.Tap("Gacha/Back");

        // Revealing must not add the heroes a second time.
        Assert.Equal(heroes + count, game.Settled().haveHeroDataList.Count);
    });

    /// <summary>
    /// Two gifts in a row show that the second has no card left over from the first.
    /// </summary>
    [Fact]
    public void AGiftShowsOnlyItsOwnHeroes() => GameDriver.Play(game =>
    {
        foreach (var hero in (HeroType[])[HeroType.Kiba, HeroType.Frigg])
        {
            new TutorialData_Action_HeroGacha(new DataBase_Manager.Hero.BaseHeroData(hero, HeroGrade.Legend)).Activate_Func();
            game.Until("RevealAll");
            Assert.Single(Sight.Find("DrawCard"));
            Assert.Single(game.Record.haveHeroDataList, owned => (owned.heroType, owned.heroGrade) == (hero, HeroGrade.Legend));
            // The collection book has to open the hero's page while the card is still face down.
            Assert.Contains(
                UI_HeroManagement_Manager.Instance.collectionBookClass.groupElemArr.SelectMany(group => group.elemClassArr),
                page => page.Hero.heroType == hero && !page.IsLock);
            foreach (string target in (string[])["RevealAll", "Welcome", "Gacha/Back"]) game.Tap(target);
        }
    });

    /// <summary>
    /// With every draw normal, no epic resets the counters. Heroes have 30 − 7 = 23 to go and
    /// weapons 50 − 2 = 48, and ten draws of one kind take 10 off that kind alone.
    /// </summary>
    [Fact]
    public void EachDrawCountsDownToItsOwnSureEpic() => GameDriver.Play(
        Rich with
        {
            Tables = tables => tables.Constant(Define_DRAW_EPICCOUNT, 30).Constant(Define_DRAW_EQUIPMENT_EPICCOUNT, 50)
                .Rows(GachaRow.Schema, new { normalPer = 100, rarePer = 0, epicPer = 0, legendPer = 0, mythPer = 0 }),
        },
        game =>
        {
            // Makes the taps, given as names separated by spaces, and then reads both countdowns,
            // so that a change to the wrong one is noticed.
            void Draw(string taps, int heroesToGo, int weaponsToGo)
            {
                foreach (string target in taps.Split(' ')) game.Tap(target);
                game.Reads("Shop", Lcz.Format(Localize_UIShopEpicFixed, heroesToGo));
                game.Reads("Shop", Lcz.Format(Localize_UIShopEpicWeaponFixed, weaponsToGo));
            }

            // The total counts are set to 99, far from the counts without an epic, so a text that
            // used the wrong field would show another number.
            var record = game.Record;
            (record.gachaCount, record.noEpicCnt, record.gachaCount_Equip, record.noEpicCnt_Equip) = (99, 7, 99, 2);
            // Keys for the chests opened in the last step.
            Earn(ItemType.KeyEquipBox, 999);
            Draw("ShopTab", 23, 48);
            Draw("RecruitTen Confirm/Buy RevealAll Gacha/Back", 13, 48);
            Draw("OpenTen RevealAll Gacha/Back", 13, 38);
        });

    /// <summary>
    /// The roster is filled without notifying or saving on each hero. The refusal must come before
    /// the confirmation, while goods that need no slot can still be bought.
    /// </summary>
    [Fact]
    public void AFullRosterIsRefusedBeforeAnythingIsAskedAndMayBuyTheRest() => GameDriver.Play(Rich, game =>
    {
        while (!User.hero.IsHeroSlotFull_Func()) User.hero.AddHero_Func(HeroType.Red, isNotifyAndSave: false);
        game.Tap("ShopTab");
        foreach (string product in (string[])["RecruitOne", "RecruitTen"])
        {
            game.Refuses(product, Localize_ToastHeroSlotFull);
            Assert.False(game.Sees("Confirm"));
        }

        game.Tap("Supply1");
        game.Until("Confirm", 1);
    });

    [Theory]
    [InlineData("OpenOne", 3, 1)]
    [InlineData("OpenTen", 25, 10)]
    public void ChestsCostKeysAndAnOpenedCardTellsOfItsWeapon(string product, int price, int count) => GameDriver.Play(Shop, game =>
    {
        static int Weapons(UserData record) => record.equipmentData.userEquipDataList.Count;
        int weapons = Weapons(game.Record);
        // Weapon draws open only from a certain world on, so the player is placed there.
        game.Record.StandAt(Constant(Define_EQUIP_UNLOCK_WORLD), 0);
        // One key short: the draw must be refused without giving a weapon. Below, the exact price
        // must do and leave none.
        User.item.SetItem_Func(ItemType.KeyEquipBox, price - 1);
        game.Tap("ShopTab");
        game.Reads(product, $"{price}");
        game.Reads("WeaponDraws", $"{price - 1}");
        game.Refuses(product, Localize_ToastLackResource);
        Assert.Equal(weapons, Weapons(game.Record));

        User.item.SetItem_Func(ItemType.KeyEquipBox, price);
        game.Tap(product);
        Assert.Equal((weapons + count, 0), (Weapons(game.Saved), game.Saved.Quantity(ItemType.KeyEquipBox)));

        game.Wait(2);
        // The cards are copied to an array first, because the taps change the scene that is being
        // searched.
        foreach (var card in Sight.Find("TurnCard").ToArray())
        {
            game.Tap(card);
            // A second tap during the reveal must not open the weapon's details. Only after all
            // cards are turned does a tap do that, as checked at the end.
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
        // Enough stones for exactly two uses. "More" then raises the chosen amount from one to
        // two.
        User.item.SetItem_Func(ItemType.StoneEpic, 2 * Tables.item.GetItemData_Func(ItemType.StoneEpic).requireQuantity);
        Tables.ui.heroStoneTouchCnt = 2;
        game.Tap("OpenInventory");
        game.TapItem(ItemType.StoneEpic);
        game.Tap("More");
        game.Tap("ItemUse/Use");

        List<HeroGrade> broken = [];
        // Each tap is followed by a note of the grade shown, until the stones are done and the
        // screen closes by itself.
        while (game.Sees("StoneUse"))
        {
            game.Tap("StoneUse/Stone");
            broken.Add(UI_StoneUse_Manager.Instance.RevealedGrade);
        }

        // With two touches per grade, every second tap raises it: None, Normal, Normal, Rare,
        // Rare, Epic. Only the first six taps are compared, as the later ones include the second
        // stone.
        Assert.Equal("None Normal Normal Rare Rare Epic", string.Join(' ', broken.Take(6)));
        // Neither stone may go beyond its own grade.
        Assert.Equal(HeroGrade.Epic, broken.Max());
        Assert.Equal(2, Sight.Find("RewardPopUp/HeroCard").Count());
        Assert.NotEqual(types, game.Record.haveHeroTypeList.Count);
        for (int met = types; met < game.Record.haveHeroTypeList.Count; met++) game.Tap("Welcome");
        var saved = game.TakeRewards();
        Assert.Equal((heroes + 2, 0), (saved.haveHeroDataList.Count, saved.Quantity(ItemType.StoneEpic)));
        Assert.True(game.Sees("ShopTab"));

        // A single stone right after the pair must give one card, so nothing may be left from the
        // earlier two.
        GachaSystem_Manager.Instance.Activate_HeroStone_Func(Gacha_Gacha_HeroStone_Normal, 1, HeroGrade.Normal);
        while (game.Sees("StoneUse")) game.Tap("StoneUse/Stone");
        Assert.Single(Sight.Find("RewardPopUp/HeroCard"));
    });

    /// <summary>
    /// Gives each stone a different normal rate, its position in the list, so a pop-up that read
    /// another stone's row would be found out. Each row adds up to 100: ice has 1 + 59 + 30.5 + 9 +
    /// .5.
    /// </summary>
    [Fact]
    public void EachStoneListsTheRatesOfItsOwnDraw() => GameDriver.Play(
        new GameSetup
        {
            Tables = tables => "Fire Ice Grass Normal Rare Epic Legend Myth".Split(' ').Index().Aggregate(tables, (_, stone) => tables.Row(
                $"Gacha_HeroStone_{stone.Item}",
                new { normalPer = stone.Index, rarePer = 60 - stone.Index, epicPer = 30.5, legendPer = 9, mythPer = .5 })),
        },
        game =>
        {
            string[] Listed(ItemType stone)
            {
                var popUp = UI_GachaPerInfo_Manager.Instance;
                popUp.Activate_HeroStone_Func(stone);
                // The visible rows are listed before the pop-up is closed, since a query run later
                // would look at a closed one.
                var rows = popUp.elemClassArr.Where(row => row.Node.Shown).ToList();
                game.Tap("GachaRates/Okay");
                return [.. rows.Select(row => $"{row.gradeTmp.Text} {row.perTmp.Text}")];
            }

            Assert.Equal(["Normal 1.0%", "Rare 59.0%", "Epic 30.5%", "Legend 9.0%", "Myth 0.5%"], Listed(ItemType.StoneIce));
            // Fire has a normal rate of 0, and a grade that can't come is left out of the list.
            Assert.Equal(["Rare 60.0%", "Epic 30.5%", "Legend 9.0%", "Myth 0.5%"], Listed(ItemType.StoneFire));
            // The other six stones follow each other in the enum in the order of the table, so
            // their normal rates run from 2 to 7.
            Assert.Equal(
                ["Normal 2.0%", "Normal 3.0%", "Normal 4.0%", "Normal 5.0%", "Normal 6.0%", "Normal 7.0%"],
                Enum.GetValues<ItemType>().Where(item => item is >= ItemType.StoneGrass and <= ItemType.StoneMistic)
                    .Select(stone => Listed(stone)[0]));
        });

    /// <summary>
    /// Compares the rates shown to the player with the grades that are really drawn, for heroes and
    /// for weapons.
    /// </summary>
    [Theory]
    [InlineData("HeroRates", Gacha_Gacha_HeroSummon_All, GachaType.ShopGachaCommonHero)]
    [InlineData("WeaponRates", Gacha_Gacha_WeaponDraw_ALL, GachaType.ShopGachaCommonEquip)]
    public void GradesComeAsOftenAsTheRatesSay(string button, string gachaKey, GachaType gachaType) => GameDriver.Play(Rich, game =>
    {
        const int Draws = 20_000;
        game.Tap("ShopTab");
        game.Tap(button);
        // The invariant culture reads the point in a text like "30.5%" as a decimal point on every
        // machine.
        var promised = UI_GachaPerInfo_Manager.Instance.elemClassArr.Where(row => row.Node.Shown)
            .ToDictionary(row => row.gradeTmp.Text, row => double.Parse(row.perTmp.Text.TrimEnd('%'), CultureInfo.InvariantCulture));

        var drawn = Enumerable.Range(0, Draws).CountBy(_ =>
        {
            // Resetting the count before each draw keeps the sure epic from ever falling due,
            // which would raise the share of high grades above the listed rates.
            User.shop.SetNoEpicCount_Func(gachaType, 0, isSave: false);
            GachaSystem_Manager.Instance.SelectGrade_Func(out var grade, gachaType, Tables.gacha.GetGachaData_Func(gachaKey));
            return LocalizationSystem_Manager.Instance.GetLcz_Func(grade);
        }).ToDictionary();

        // Each listed grade must have come at least once, and no unlisted one.
        Assert.Equal(promised.Keys.Order(), drawn.Keys.Order());
        // The tolerance is one percentage point. At a rate of 50%, 20,000 draws scatter by a
        // standard deviation of about .35 points, and less at other rates.
        Assert.All(promised, rate => Assert.Equal(rate.Value, 100.0 * drawn[rate.Key] / Draws, tolerance: 1));
    });
}
