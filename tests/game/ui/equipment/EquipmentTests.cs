using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Crew;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class EquipmentTests
{
    private static DataBase_Manager.Equipment Table => Tables.equipment;

    [Fact]
    public void TheSlotIsLockedInTheFirstWorlds() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 1, record => record.userAdventureData.currentWorldID = UnlockWorld - 1), game =>
        {
            game.OpenHero(First);
            game.Tap("WeaponSlot");
            game.Until(Lcz.Format(Localize_ToastUnlockContentCondition, UnlockWorld), 1);
            Assert.False(game.Sees("Equipment"));
        });

    [Fact]
    public void WeaponsArePutOnSwappedAndTakenOff() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare_Plus, 1, record =>
        {
            record.AddWeapon(EquipmentType.Weapon_Melee_1);
            record.AddWeapon(EquipmentType.Weapon_Melee_2);
            record.AddWeapon(EquipmentType.Weapon_Melee_3);
            record.AddWeapon(EquipmentType.Weapon_Melee_1, wornBy: record.AddHero(HeroType.Anubis, HeroGrade.Rare));
        }), game =>
        {
            const int WornByAnother = 4;
            int Panels() => Sight.Find("WeaponPanel").Count();
            OpenWeapons(game);
            string barePower = game.Read("HeroPower");
            game.TapWeapon(WornByAnother);
            Assert.False(game.Sees("Equip"));
            game.TapWeapon(Third);
            game.Refuses("Equip", Localize_ToastNotEnoughHeroGrade);

            game.TapWeapon(First);
            game.Tap("Equip");
            Assert.Equal(First, game.Saved.Hero(First).userEquipKey);
            Assert.NotEqual(barePower, game.Read("HeroPower"));

            foreach (int panels in (int[])[2, 1, 2])
            {
                game.TapWeapon(Second);
                Assert.Equal(panels, Panels());
            }

            game.Tap("Equip");
            Assert.Equal((Second, 1), (game.Saved.Hero(First).userEquipKey, Panels()));
            Assert.False(User.equipment.IsArmed_Func(First));

            game.Tap("Unequip");
            Assert.Equal((0, 0, barePower), (game.Saved.Hero(First).userEquipKey, Panels(), game.Read("HeroPower")));
        });

    [Fact]
    public void AFailedTryCostsAsMuchAndRaisesTheChanceOfTheNext() => GameDriver.Play(Forge(level: 30), game =>
    {
        OpenForge(game);
        var cost = Table.GetUpCostData_Func(30);
        foreach (var (tries, isLucky) in new[] { (1, false), (2, true) })
        {
            Try(game, isLucky);
            Assert.False(game.CanTap("TryUpgrade") || game.CanTap("EquipUpgrade/Close"));
            game.Wait(.6);
            Assert.True(game.Sees("Forging") && !game.Sees("Lv. 31"));
            game.UntilGone("Forging", 3);

            var saved = game.Saved;
            Assert.Equal(isLucky ? (31, 0) : (30, 1), (Weapon(saved).equipLv, Weapon(saved).upgradeFailCnt));
            Assert.Equal(-tries * cost.itemValue, saved.Surplus().gold);
            Assert.Equal(Plenty - tries * cost.scrollValue, saved.Quantity(cost.GetScrollType_Func(HeroJob.Melee)));
            Assert.Equal(!isLucky, game.Sees(Lcz.Text(Localize_UIEquipUpgradeBonusPer)));
        }

        Assert.True(game.Sees("WeaponEntry/Lv. 31") && game.Sees("WeaponSlot/Lv. 31") && game.Sees("WeaponPanel/Lv. 31"));
    });

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void ATryThatIsInterruptedCountsExactlyOnce(bool isLucky, bool quits) => GameDriver.Play(Forge(level: 30), game =>
    {
        OpenForge(game);
        Try(game, isLucky);
        if (!quits) game.Away(TimeSpan.Zero);
        if (!quits) game.UntilGone("Forging", 3);
        game.Quit();

        var saved = game.Saved;
        Assert.Equal(isLucky ? (31, 0) : (30, 1), (Weapon(saved).equipLv, Weapon(saved).upgradeFailCnt));
        Assert.Equal(-Table.GetUpCostData_Func(30).itemValue, saved.Surplus().gold);
    });

    [Fact]
    public void ATryNeedsItsScrollsWhichMayLandWhileTheForgeIsOpen() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Epic, 1, record => record.AddWeapon(EquipmentType.Weapon_Melee_3, 30, First)), game =>
        {
            OpenForge(game);
            game.Refuses("TryUpgrade", Localize_ToastLackResource);

            var (scroll, need) = Table.GetUpCostData_Func(30).GetCostScroll_Func(HeroJob.Melee);
            UI_Curve_Manager.Instance.Activate_Wealth_Func(Canvas.Size / 2, scroll, need);
            game.Until($"{need}/{need}");
            Try(game, isLucky: true);
            game.Until("WeaponPanel/Lv. 31");
        });

    [Fact]
    public void AnEpicAtItsCapBecomesALegendThatGrowsOn() => GameDriver.Play(Forge(level: null), game =>
    {
        var (level, options) = (Weapon(game.Record).equipLv, Weapon(game.Record).optionDataArr.Length);
        OpenForge(game);
        game.Tap("TryUpgrade");
        game.Tap("ConfirmEnhance");

        var saved = Weapon(game.Saved);
        Assert.Equal((EquipmentType.Weapon_Melee_4, level, options + 1), (saved.equipType, saved.equipLv, saved.optionDataArr.Length));
        game.UntilGone("Forging", 2);
        game.Wait(1);
        Assert.Equal((level, "Upgrade"), (Weapon(game.Record).equipLv, game.Read("TryUpgrade")));
        Assert.True(game.Sees("WeaponPanel/" + saved.GetNameLcz_Func()));
    });

    [Fact]
    public void DismantlingPaysForTheWeaponAndItsLevel() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Epic, 1, record =>
        {
            record.AddWeapon(EquipmentType.Weapon_Melee_1, wornBy: First);
            record.AddWeapon(EquipmentType.Weapon_Melee_2, 20);
        }), game =>
        {
            OpenWeapons(game);
            game.TapWeapon(Second);
            game.Tap("Dismantle");
            game.Tap("ConfirmDismantle");
            game.TakeRewards();

            var saved = game.Saved;
            var returns = Table.GetEquipData_Func(EquipmentType.Weapon_Melee_2).dismatleRewardDataArr
                .Concat(Table.GetUpCostData_Func(20).GetDismantleRewardDataArr_Func(HeroJob.Melee)).Where(item => item.quantity > 0);
            Assert.All(returns.GroupBy(item => item.itemType), same =>
                Assert.Equal(same.Sum(item => item.quantity) + (same.Key == ItemType.Gold ? Plenty : 0), saved.Quantity(same.Key)));
            Assert.Equal(First, Weapon(saved).userEquipKey);
            Assert.Single(Sight.Find("WeaponEntry"));
            Assert.Single(Sight.Find("WeaponPanel"));
        });

    private static int UnlockWorld => Constant(Define_EQUIP_UNLOCK_WORLD);

    private static UserData_Equipment Weapon(UserData record) => record.equipmentData.userEquipDataList.Single();

    /// <param name="level">Null for the highest.</param>
    private static GameSetup Forge(int? level) => Of(HeroType.Red, HeroGrade.Epic, 1, record =>
    {
        record.AddWeapon(EquipmentType.Weapon_Melee_3, level ?? Table.GetMaxLv_Func(HeroGrade.Epic), First);
        record.SetItem(Table.GetUpCostData_Func(Weapon(record).equipLv).GetScrollType_Func(HeroJob.Melee), Plenty);
    });

    private static void OpenWeapons(GameDriver game)
    {
        game.OpenHero(First);
        game.Tap("WeaponSlot");
    }

    private static void OpenForge(GameDriver game)
    {
        OpenWeapons(game);
        game.Tap("Upgrade");
    }

    /// <summary>Taps the forge's button with the next random value near one end of its range.</summary>
    private static void Try(GameDriver game, bool isLucky)
    {
        int seed = Enumerable.Range(0, 10_000).First(candidate =>
        {
            Rng.Seed(candidate);
            return isLucky ? Rng.Value < .01f : Rng.Value > .99f;
        });
        game.Until(() => game.CanTap("TryUpgrade"));
        Sight.Find("TryUpgrade").First().Get<Button>()!.Tapped += () => Rng.Seed(seed);
        game.Tap("TryUpgrade");
    }
}
