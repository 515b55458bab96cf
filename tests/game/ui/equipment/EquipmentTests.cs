using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Crew;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;

namespace Driftward.Tests;

public class EquipmentTests
{
    private const ItemType Scroll = ItemType.ScrollWeaponTankRare;

    private static DataBase_Manager.Equipment Table => Tables.equipment;

    [Fact]
    public void TheSlotIsLockedInTheFirstWorlds() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 1, record => record.userAdventureData.currentWorldID = UnlockWorld - 1), game =>
        {
            game.OpenHero(First);
            game.Tap("WeaponSlot");
            game.Until(Lcz.Format(Localize_ToastUnlockContentCondition, UnlockWorld), 1);
            Assert.False(game.Sees("Equipment"));

            game.Record.userAdventureData.currentWorldID++;
            game.Tap("NextHero");
            game.Tap("WeaponSlot");
            game.Until("Equipment", 1);
        });

    [Fact]
    public void WeaponsArePutOnSwappedAndTakenOff() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 1, record =>
        {
            record.AddWeapon(EquipmentType.Weapon_Melee_1);
            record.AddWeapon(EquipmentType.Weapon_Melee_2);
            record.AddWeapon(EquipmentType.Weapon_Melee_3);
            record.AddWeapon(EquipmentType.Weapon_Melee_1, wornBy: record.AddHero(HeroType.Anubis, HeroGrade.Rare));
            record.AddWeapon(EquipmentType.Weapon_Tank_1);
        }), game =>
        {
            const int WornByAnother = 4;
            int Panels() => Sight.Find("WeaponPanel").Count();
            OpenWeapons(game);
            Assert.Equal(4, Sight.Find("WeaponEntry").Count());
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
            var worn = Sight.Nodes.Select(node => node.Get<UI_EquipElem_Script>()).Where(entry => entry is { IsArmed: true });
            Assert.Equal([Second, WornByAnother], worn.Select(entry => entry!.GetUserEquipKey));

            game.Tap("Unequip");
            Assert.Equal((0, 0, barePower), (game.Saved.Hero(First).userEquipKey, Panels(), game.Read("HeroPower")));
        });

    [Fact]
    public void AFailedTryCostsAsMuchAndRaisesTheChanceOfTheNext() => GameDriver.Play(Forge(level: 30), game =>
    {
        Pin((Define_EQUIPLVUP_FAIL_ADDPERCENT, .15f));
        Pin(Table.GetUpCostData_Func(31), new { itemValue = 900, scrollValue = 4, scrollGrade = HeroGrade.Rare, upgradePer = .1f });
        var forge = UI_EquipUpgrade_Manager.Instance;
        OpenForge(game);
        foreach (var (shown, roll, level, fails, gold, scrolls) in new[]
        {
            ("20%", .22f, 30, 1, 700, 3), ("20% 15%", .37f, 30, 2, 1400, 6), ("20% 30%", .48f, 31, 0, 2100, 9),
            ("10%", .12f, 31, 1, 3000, 13), ("10% 15%", .23f, 32, 0, 3900, 17),
        })
        {
            game.Wait(1);
            bool hasBonus = game.Sees(Lcz.Text(Localize_UIEquipUpgradeBonusPer));
            Assert.Equal(shown, forge.successPerTmp.Text + (hasBonus ? $" {forge.bonusPerTmp.Text}" : ""));
            string next = $"Lv. {Weapon(game.Record).equipLv + 1}";
            Try(game, roll);
            Assert.False(game.CanTap("TryUpgrade") || game.CanTap("EquipUpgrade/Close"));
            game.Wait(.6);
            Assert.True(game.Sees("Forging") && !game.Sees(next));
            game.UntilGone("Forging", 3);

            var saved = game.Saved;
            Assert.Equal((level, fails), (Weapon(saved).equipLv, Weapon(saved).upgradeFailCnt));
            Assert.Equal((-gold, Plenty - scrolls), (saved.Surplus().gold, saved.Quantity(Scroll)));
        }

        Assert.True(game.Sees("WeaponEntry/Lv. 32") && game.Sees("WeaponSlot/Lv. 32") && game.Sees("WeaponPanel/Lv. 32"));
    });

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void ATryThatIsInterruptedCountsExactlyOnce(bool isLucky, bool quits) => GameDriver.Play(Forge(level: 30), game =>
    {
        OpenForge(game);
        Try(game, isLucky ? .18f : .22f);
        if (!quits) game.Away(TimeSpan.Zero);
        if (!quits) game.UntilGone("Forging", 3);
        game.Quit();

        var saved = game.Saved;
        Assert.Equal(isLucky ? (31, 0) : (30, 1), (Weapon(saved).equipLv, Weapon(saved).upgradeFailCnt));
        Assert.Equal(-700, saved.Surplus().gold);
    });

    [Fact]
    public void ATryNeedsItsGoldAndItsScrollsWhichMayLandWhileTheForgeIsOpen() => GameDriver.Play(Forge(level: 30), game =>
    {
        OpenForge(game);
        foreach (var (gold, scrolls) in new[] { (699, 3), (700, 2) })
        {
            User.item.SetItem_Func(ItemType.Gold, gold);
            User.item.SetItem_Func(Scroll, scrolls);
            game.Refuses("TryUpgrade", Localize_ToastLackResource);
            var stock = UI_EquipUpgrade_Manager.Instance.costDataArr.Select(cost => cost.valueTmp.Text);
            game.Until(() => stock.Select(RichText.Strip).SequenceEqual([$"700/{gold}", $"3/{scrolls}"]));
            Assert.Equal([gold < 700, scrolls < 3], stock.Select(text => text.StartsWith('<')));
        }

        UI_Curve_Manager.Instance.Activate_Wealth_Func(Canvas.Size / 2, Scroll, 1);
        game.Until(() => game.Sees("3/3"));
        Try(game, .18f);
        game.Until("WeaponPanel/Lv. 31");
    });

    [Theory]
    [InlineData(EquipmentType.Weapon_Tank_2, Define_EQUIP_MAXLV_RARE)]
    [InlineData(EquipmentType.Weapon_Tank_4, Define_EQUIP_MAXLV_LEGEND)]
    public void OtherGradesStopAtTheirCap(EquipmentType type, string cap) => GameDriver.Play(Forge(level: 7, type), game =>
    {
        Pin((cap, 8), (Define_EQUIPLVUP_INCREASE_RATE, .5f), (Define_EQUIPLVUP_INCREASE_MULTIPLE_VALUE, 1));
        Pin(Table.GetEquipData_Func(type), new { baseDmg = 10, baseHp = 60 });
        Pin((Define_EQUIP_OPTION_RATE_INTERVAL, 8), (Define_EQUIP_OPTION_RATE_DEFAULT, .5f));
        var option = Weapon(game.Record).optionDataArr[0] with { bonusValue = 3 };
        Weapon(game.Record).optionDataArr[0] = option;
        OpenForge(game);
        game.Wait(1);
        Assert.All((string[])["+40", "+45", "+240", "+270", "+50%"], stat => Assert.True(game.Sees($"EquipUpgrade/{stat}"), stat));

        Try(game, .18f);
        game.UntilGone("Forging", 3);
        game.Refuses("TryUpgrade", Localize_UIHeroInfoMaxLevel);
        Assert.Equal((type, 8), (Weapon(game.Saved).equipType, Weapon(game.Saved).equipLv));

        var panel = Sight.Nodes.Select(node => node.Get<UI_EquipInfo_Script>()).Single(found => found is not null)!;
        Assert.Equal(["8/8", "+45", "+270"], new[] { panel.lvTmp, panel.dmgTmp, panel.hpTmp }.Select(LastWord));
        Assert.Equal(Table.GetOptionData_Func(option.optionKey)!.GetLczDesc_Func(3, skillValue: .5f), panel.optionDescTmpArr[0].Text);

        static string LastWord(Label label) => RichText.Strip(label.Text).Split(' ')[^1];
    });

    [Fact]
    public void AnEpicAtItsCapBecomesALegendThatGrowsOn() => GameDriver.Play(Forge(level: 33), game =>
    {
        Pin((Define_EQUIP_MAXLV_EPIC, 33), (Define_EQUIP_MAXLV_LEGEND, 34));
        var options = Weapon(game.Record).optionDataArr;
        Pin((Define_EQUIPLVUP_INCREASE_RATE, 0), (Define_EQUIPLVUP_INCREASE_MULTIPLE_VALUE, 1));
        Pin(Table.GetEquipData_Func(EquipmentType.Weapon_Tank_4), new { baseDmg = 77 });
        OpenForge(game);
        game.Until("EquipUpgrade/+77", 1);
        game.Tap("TryUpgrade");
        string power = game.Read("HeroPower");
        var icons = Sight.Find("EquipEnhance").First().GetAllBelow<UI_ItemElem_Equip_Script>();
        Assert.Equal([EquipmentType.Weapon_Tank_3, EquipmentType.Weapon_Tank_4], icons.Select(icon => icon.GetEquipType));
        game.Tap("ConfirmEnhance");
        Assert.NotEqual(power, game.Read("HeroPower"));

        var saved = Weapon(game.Saved);
        Assert.Equal((EquipmentType.Weapon_Tank_4, 33, default), (saved.equipType, saved.equipLv, game.Saved.Surplus()));
        Assert.Equal(options, saved.optionDataArr[..^1]);
        Assert.Equal(OptionCategory.Conditional, Table.GetOptionData_Func(saved.optionDataArr[^1].optionKey)!.optionCategory);
        game.UntilGone("Forging", 2);
        game.Wait(1);
        Assert.Equal((33, "Upgrade"), (Weapon(game.Record).equipLv, game.Read("TryUpgrade")));
        Assert.True(game.Sees("WeaponPanel/" + saved.GetNameLcz_Func()));
    });

    [Fact]
    public void DismantlingPaysForTheWeaponAndItsLevel() => GameDriver.Play(
        Of(HeroType.Thebe, HeroGrade.Epic, 1, record =>
        {
            record.AddWeapon(EquipmentType.Weapon_Tank_1, wornBy: First);
            record.AddWeapon(EquipmentType.Weapon_Tank_2, 20);
            Pin(Table.GetEquipData_Func(EquipmentType.Weapon_Tank_2),
                new { dismatleRewardDataArr = new BaseItemData[] { new(ItemType.Gold, 100), new(Scroll, 3) } });
            EquipUpCostData.DismantleRewardData[] dismantleDataArr = [new(HeroGrade.Normal, 9), new(HeroGrade.Rare, 2)];
            Pin(Table.GetUpCostData_Func(20), new { dismantleReward_Gold = 50, dismantleDataArr });
        }), game =>
        {
            OpenWeapons(game);
            game.TapWeapon(Second);
            game.Tap("Dismantle");
            Assert.Equal([new(ItemType.Gold, 150), new(Scroll, 5), new(ItemType.ScrollWeaponTankNormal, 9)],
                Battles.ItemsOn("EquipDismantle"));
            game.Tap("ConfirmDismantle");
            game.TakeRewards();

            var saved = game.Saved;
            Assert.Equal((150, 9, 5), (saved.Surplus().gold, saved.Quantity(ItemType.ScrollWeaponTankNormal), saved.Quantity(Scroll)));
            Assert.Equal(First, Weapon(saved).userEquipKey);
            Assert.Single(Sight.Find("WeaponEntry"));
            Assert.Single(Sight.Find("WeaponPanel"));
        });

    [Fact]
    public void TheOptionTableCountsWhatEachGradeRolls() => GameDriver.Play(Forge(level: 1), game =>
    {
        const OptionCategory Common = OptionCategory.Common, Conditional = OptionCategory.Conditional;
        Pin(Table.GetEquipData_Func(EquipmentType.Weapon_Melee_2), new { optionCategoryArr = new[] { Common, Common } });
        OptionCategory[] optionCategoryArr = [Common, Conditional, Common, Common];
        Pin(Table.GetEquipData_Func(EquipmentType.Weapon_Melee_3), new { optionCategoryArr });
        OpenWeapons(game);
        game.Tap("OptionTable");

        var texts = LocalizationSystem_Manager.Instance;
        string[] lines = [.. Sight.Find("EquipOptions").First().GetAllBelow<Label>().Select(label => RichText.Strip(label.Text))];
        string Rolls(HeroGrade grade) =>
            lines.Single(line => line.Contains(" = ") && line.Contains(texts.GetLcz_Func(grade))).Split(" = ")[1];
        Assert.Equal($"{texts.GetLcz_Func(Common)} X 2", Rolls(HeroGrade.Rare));
        Assert.Equal($"{texts.GetLcz_Func(Common)} X 3, {texts.GetLcz_Func(Conditional)} X 1", Rolls(HeroGrade.Epic));
    });

    private static int UnlockWorld => Constant(Define_EQUIP_UNLOCK_WORLD);

    private static UserData_Equipment Weapon(UserData record) => record.equipmentData.userEquipDataList.Single();

    /// <summary>A tank whose weapon's next level costs 700 gold and 3 scrolls a try, of which one in five succeeds.</summary>
    private static GameSetup Forge(int level, EquipmentType type = EquipmentType.Weapon_Tank_3) =>
        Of(HeroType.Thebe, HeroGrade.Legend, 1, record =>
        {
            Pin(Table.GetUpCostData_Func(level), new { itemValue = 700, scrollValue = 3, scrollGrade = HeroGrade.Rare, upgradePer = .2f });
            record.AddWeapon(type, level, First);
            record.SetItem(Scroll, Plenty);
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

    /// <summary>Taps the forge's button with the next random value within a hundredth of the roll.</summary>
    private static void Try(GameDriver game, float roll)
    {
        int seed = Enumerable.Range(0, 10_000).First(candidate =>
        {
            Rng.Seed(candidate);
            return Math.Abs(Rng.Value - roll) < .01f;
        });
        game.Until(() => game.CanTap("TryUpgrade"));
        Sight.Find("TryUpgrade").First().Get<Button>()!.Tapped += () => Rng.Seed(seed);
        game.Tap("TryUpgrade");
    }
}
