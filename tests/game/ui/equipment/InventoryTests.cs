using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Crew;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class InventoryTests
{
    private static int StonesAUse => Tables.item.GetItemData_Func(ItemType.StoneFire).requireQuantity;

    [Fact]
    public void StonesDrawHeroesAndLeaveTheRemainder() => GameDriver.Play(Holding(stoneUses: 2, spareStones: 5), game =>
    {
        Assert.True(UI_InventoryBtn_Manager.Instance.IsNoticeMarkOn);
        Open(game, ItemType.StoneFire);
        game.Tap("More");
        Assert.Equal("2/2", game.Read("Uses"));
        game.Tap("Use");

        var saved = game.Saved;
        Assert.Equal((5, 3), (saved.Quantity(ItemType.StoneFire), saved.haveHeroDataList.Count));
        Assert.All(saved.haveHeroDataList, hero => Assert.Equal(ElementalType.Fire, hero.GetElementalType));
        Assert.True(game.Sees("Inventory/5"));
        Assert.False(UI_InventoryBtn_Manager.Instance.IsNoticeMarkOn);
    });

    [Fact]
    public void TooFewStonesDrawNobody() => GameDriver.Play(Holding(stoneUses: 1, spareStones: -1), game =>
    {
        Open(game, ItemType.StoneFire);
        game.Refuses("Use", Localize_ToastLockQuantity);
    });

    [Fact]
    public void AFullRosterKeepsItsStones() => GameDriver.Play(Holding(stoneUses: 1, spareStones: 0), game =>
    {
        var heroes = User.hero;
        while (!heroes.IsHeroSlotFull_Func()) heroes.AddHero_Func(HeroType.Nana);
        Open(game, ItemType.StoneFire);
        game.Refuses("Use", Localize_ToastHeroSlotFull);
    });

    [Theory]
    [InlineData(ItemType.GoldBox6H, ItemType.Gold, 360)]
    [InlineData(ItemType.MeatBox48H, ItemType.Meat, 2880)]
    [InlineData(ItemType.StarBox2H, ItemType.Star, 120)]
    public void TimeBoxesPayTheirHoursAndTheLastLeavesTheGrid(ItemType box, ItemType currency, int minutes) => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 1, record => record.SetItem(box, 3)), game =>
        {
            int each = User.idle.GetIdleRewardData_Func(minutes).GetItemQuantity_Func(currency);
            Open(game, box);
            game.Tap("Fewer");
            game.Tap("Use");
            game.TakeRewards();
            Assert.Equal((1, Plenty + 2 * each), (game.Saved.Quantity(box), game.Saved.Quantity(currency)));

            game.TapItem(box);
            game.Tap("Use");
            Assert.False(game.Sees("Inventory/TimeBox"));
            game.TakeRewards();
            game.Tap("WeaponsTab");
        });

    [Fact]
    public void OnlyAWeaponThatNobodyWearsCanBeDismantled() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 1, record =>
        {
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

    private static GameSetup Holding(int stoneUses, int spareStones) =>
        Of(HeroType.Red, HeroGrade.Rare, 1, record => record.SetItem(ItemType.StoneFire, stoneUses * StonesAUse + spareStones));

    private static void Open(GameDriver game, ItemType item)
    {
        game.Tap("OpenInventory");
        game.TapItem(item);
    }
}
