/*
 * Drives the inventory screen through stones that draw heroes, boxes that pay hours of idle
 * income, and the dismantling of weapons. GameDriver.Play takes a starting record, built by
 * Holding or by Of, and a body that taps named controls and then checks the screen, the live
 * record or the saved one. Open brings up an item's use panel and starts with a tap on
 * OpenInventory, so a loop that calls it closes the inventory at the end of a pass. Expected
 * amounts rest on pinned table rows and on Plenty, which Surplus subtracts.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Crew;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class InventoryTests
{
    /// <summary>
    /// Looked up in the item table at each read, so the quantities follow the table's current row
    /// and not a copied number.
    /// </summary>
    private static int StonesAUse => Tables.item.GetItemData_Func(ItemType.StoneFire).requireQuantity;

    [Fact]
    public void StonesDrawHeroesAndLeaveTheRemainder() => GameDriver.Play(Holding(stoneUses: 2, spareStones: 5), game =>
    {
        Assert.True(UI_InventoryBtn_Manager.Instance.IsNoticeMarkOn);
        Open(game, ItemType.StoneFire);
        game.Tap("More");
        // The panel opens at the largest number of uses that the stones pay for, so More has to
        // leave it at two.
        Assert.Equal("2/2", game.Read("Uses"));
        game.Tap("Use");

        var saved = game.Saved;
        // Two uses leave the 5 spare stones, too few for another use, and Red plus two drawn
        // heroes make 3.
        Assert.Equal((5, 3), (saved.Quantity(ItemType.StoneFire), saved.haveHeroDataList.Count));
        Assert.All(saved.haveHeroDataList, hero => Assert.Equal(ElementalType.Fire, hero.GetElementalType));
        Assert.True(game.Sees("Inventory/5"));
        Assert.False(UI_InventoryBtn_Manager.Instance.IsNoticeMarkOn);
    });

    [Fact]
    public void EveryStoneGivesItsOwnGradeOrElement() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 1, record => record.haveHeroTypeList = [.. DataBase_Manager.Hero.AllHeroTypeArr]), game =>
        {
            foreach (var (stone, kind) in new (ItemType, Enum)[]
            {
                (ItemType.StoneNormal, HeroGrade.Normal), (ItemType.StoneRare, HeroGrade.Rare), (ItemType.StoneEpic, HeroGrade.Epic),
                (ItemType.StoneLegend, HeroGrade.Legend), (ItemType.StoneMistic, HeroGrade.Myth), (ItemType.StoneFire, ElementalType.Fire),
                (ItemType.StoneIce, ElementalType.Ice), (ItemType.StoneGrass, ElementalType.Grass),
            })
            {
                // Hero keys rise as heroes join, so the ones drawn in this pass are those with
                // keys above this count.
                int known = game.Record.userHeroCnt;
                Pin(Tables.item.GetItemData_Func(stone), new { requireQuantity = 7 });
                Earn(stone, 6);
                // Stones from earlier passes are left at 6, one short of a use, so the mark can
                // only come on through the stone under test.
                Assert.False(UI_InventoryBtn_Manager.Instance.IsNoticeMarkOn);
                Earn(stone, 1);
                Assert.True(UI_InventoryBtn_Manager.Instance.IsNoticeMarkOn);
                Earn(stone, 20);
                Open(game, stone);
                // 6 + 1 + 20 stones make 27, which pays for three uses of 7 and leaves 6.
                Assert.True(game.Sees("27/7"));
                game.Tap("Use");
                while (game.Sees("StoneUse")) game.Tap("StoneUse/Stone");
                game.Wait(1);
                // The setup lists all hero types as already owned, so none of the drawn heroes may
                // be welcomed as new.
                Assert.False(game.Sees("Welcome"));
                game.Tap("RewardPopUp/Outside");
                game.Tap("Inventory/Close");

                var drawn = game.Record.haveHeroDataList.Where(hero => hero.userHeroKey > known);
                Assert.Equal([kind, kind, kind], drawn.Select(hero => kind is HeroGrade ? hero.heroGrade : (Enum)hero.GetElementalType));
                // Element stones have a count for each element. For a grade stone the 3 only fills
                // the tuple, as its uses are checked in the total after the loop.
                int used = kind is ElementalType element ? User.log.GetUseHeroStone_Func(element) : 3;
                Assert.Equal((6, 3), (Held(stone), used));
            }

            // Five grade stones with three uses each share this one counter.
            Assert.Equal(15, game.Record.userLogData.useGradeHeroStone);
        });

    /// <summary>
    /// With -1 the player is one stone short of a single use. With 0 one use is affordable, and
    /// Fewer takes the chosen number from 1 down to 0.
    /// </summary>
    [Theory]
    [InlineData(-1, Localize_ToastLackResource)]
    [InlineData(0, Localize_ToastChooseQuantity)]
    public void UsingNoneSaysWhatIsWrong(int spareStones, string toast) => GameDriver.Play(Holding(1, spareStones), game =>
    {
        Open(game, ItemType.StoneFire);
        game.Tap("Fewer");
        game.Refuses("Use", toast);
    });

    [Fact]
    public void AFullRosterKeepsItsStones() => GameDriver.Play(Holding(stoneUses: 1, spareStones: 0), game =>
    {
        // Fills the roster through the game's own check, so the test doesn't depend on the number
        // of slots.
        var heroes = User.hero;
        while (!heroes.IsHeroSlotFull_Func()) heroes.AddHero_Func(HeroType.Nana);
        Earn(ItemType.GoldBox2H, 1);
        Open(game, ItemType.StoneFire);
        game.Refuses("Use", Localize_ToastHeroSlotFull);

        game.Tap("ItemUse/Close");
        // A box adds no hero, so the full roster that stops the stone must not stop it.
        game.TapItem(ItemType.GoldBox2H);
        game.Tap("Use");
        Assert.Equal(0, Held(ItemType.GoldBox2H));
    });

    [Fact]
    public void TimeBoxesPayTheirHoursAndTheLastLeavesTheGrid() => GameDriver.Play(Of(HeroType.Red, HeroGrade.Rare, 1), game =>
    {
        PinIdleRates(game.Record);
        User.idle.AddIdleBonus_Func(ItemType.Star, .5f);
        // The amounts are for one box: gold comes to 300 an hour, meat to 180 and stars to 45, so
        // 6 hours of gold pay 1800.
        foreach (var (box, gold, meat, stars) in new[]
        {
            (ItemType.GoldBox6H, 1800, 0, 0), (ItemType.GoldBox48H, 14_400, 0, 0), (ItemType.MeatBox2H, 0, 360, 0),
            (ItemType.MeatBox48H, 0, 8640, 0), (ItemType.StarBox2H, 0, 0, 90), (ItemType.StarBox24H, 0, 0, 1080),
        })
        {
            // Surplus measures from Plenty, so without this reset the payouts of earlier boxes
            // would be counted again.
            foreach (var currency in (ItemType[])[ItemType.Gold, ItemType.Meat, ItemType.Star]) User.item.SetItem_Func(currency, Plenty);
            Earn(box, 3);
            Open(game, box);
            // Three boxes are preselected. One fewer uses two, which pays double and leaves one
            // for the second half of the pass.
            game.Tap("Fewer");
            game.Tap("Use");
            var saved = game.TakeRewards();
            Assert.Equal((1, new(2 * gold, 2 * meat, 2 * stars)), (saved.Quantity(box), saved.Surplus()));

            game.TapItem(box);
            game.Tap("Use");
            Assert.False(game.Sees("Inventory/TimeBox"));
            game.TakeRewards();
            // Closes the inventory on the weapons tab. The next pass taps its box straight after
            // opening, so the screen has to come back on the items.
            game.Tap("WeaponsTab");
            game.Tap("Inventory/Close");
        }
    });

    [Fact]
    public void OnlyAWeaponThatNobodyWearsCanBeDismantled() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 1, record =>
        {
            // Heroes and weapons are numbered separately, so First is both the key of this weapon
            // and that of Red, who wears it.
            record.AddWeapon(EquipmentType.Weapon_Melee_1, wornBy: First);
            record.AddWeapon(EquipmentType.Weapon_Tank_1);
        }), game =>
        {
            game.Tap("OpenInventory");
            game.Tap("WeaponsTab");
            game.TapWeapon(First);
            Assert.False(game.Sees("Dismantle"));
            game.Tap("EquipInfo/Outside");

            game.TapWeapon(Second);
            game.Tap("Dismantle");
            game.Tap("ConfirmDismantle");
            Assert.False(game.Sees("EquipInfo"));
            Assert.Single(Sight.Find("Inventory/Weapon"));
        });

    /// <summary>
    /// A negative spareStones takes stones away from the last use: Holding(1, -1) is one stone
    /// short of a use.
    /// </summary>
    private static GameSetup Holding(int stoneUses, int spareStones) =>
        Of(HeroType.Red, HeroGrade.Rare, 1, record => record.SetItem(ItemType.StoneFire, stoneUses * StonesAUse + spareStones));

    /// <summary>
    /// Leaves the item's panel open, ready for Fewer, More or Use.
    /// </summary>
    private static void Open(GameDriver game, ItemType item)
    {
        game.Tap("OpenInventory");
        game.TapItem(item);
    }
}
