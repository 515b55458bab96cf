/*
 * Draws heroes, weapons and scrolls through the gacha singleton of a running game and checks which
 * grades and types come out. A test pins the constants or table rows it depends on, draws in bulk,
 * then compares the distinct results, their counts or their exact sequence. Miss counters, owned
 * heroes and pinned rows carry over from one statement to the next within a test, so the order of
 * statements matters. Table fetches the row that Pin overwrites and the gacha reads, and Draws
 * repeats a draw into a list.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;
using GachaType = Driftward.Game.GachaSystem_Manager.GachaType;

namespace Driftward.Tests;

public class GachaTests
{
    private static GachaSystem_Manager Gacha => GachaSystem_Manager.Instance;

    [Fact]
    public void TheFirstDrawIsFixedAndAnEpicIsNeverLongInComing() => GameDriver.Play(game =>
    {
        // A 3 means that two misses are followed by a certain Epic, and a 4 that three misses are.
        Pin((Define_DRAW_EPICCOUNT, 3), (Define_DRAW_EQUIPMENT_EPICCOUNT, 4));
        Gacha.Activate_HeroStone_Func(Gacha_Gacha_HeroStone_Normal, 4, HeroGrade.Normal);
        Gacha.Activate_Equip_Func(Gacha_Gacha_Weapon_ALL_Normal, 2);
        Gacha.Activate_AllHero_Func(Gacha_Gacha_HeroStone_Normal, 2);
        // Key 7 fits two starting heroes, four from the stones and then the first of the shop's
        // two, so the stones drawn earlier did not use up the fixed draw.
        var epic = Assert.Single(User.hero.GetUserHeroData_Func(HeroGrade.Epic));
        Assert.Equal((7, HeroType.Kiba, 1), (epic.userHeroKey, epic.heroType, epic.level));

        // The shop's heroes have missed once by now, and its weapons twice.
        foreach (var (source, table, grades) in new[]
        {
            (GachaType.HeroStone, Gacha_Gacha_HeroStone_Normal, "Normal Normal Normal Normal"),
            (GachaType.ShopGachaCommonHero, Gacha_Gacha_HeroStone_Normal, "Normal Epic Normal Normal Epic Normal"),
            (GachaType.GachaItem, Gacha_Gacha_Weapon_ALL_Normal, "Normal Normal Normal Normal"),
            (GachaType.ShopGachaCommonEquip, Gacha_Gacha_Weapon_ALL_Rare, "Rare Epic Rare Rare Rare Epic"),
            (GachaType.ShopGachaCommonHero, Gacha_Gacha_HeroStone_Epic, "Epic"),
            (GachaType.ShopGachaCommonHero, Gacha_Gacha_HeroStone_Legend, "Legend Legend Epic"),
        })
        {
            // The rows depend on their order, because the shop's miss counts run on between them.
            // Heroes start at one miss: Normal makes two, so Epic is forced, and the last Normal
            // leaves one again. The draw from the Epic table resets that to zero. Legends count as
            // misses, so the third draw is Epic even from the Legend table.
            Assert.Equal(grades.Split(' '), Draws(grades.Split(' ').Length, () =>
            {
                Gacha.SelectGrade_Func(out var grade, source, Table(table));
                return $"{grade}";
            }));
        }
    });

    [Fact]
    public void LowGradesRepeatKnownHeroesAndTicketsBringOnlyNewOnes() => GameDriver.Play(game =>
    {
        List<HeroType> Heroes(HeroGrade grade, HeroType[] pool, HeroType pick = HeroType.None)
        {
            var table = Table(Gacha_Gacha_HeroSummon_All);
            // The pin stays on the row after the call, so a later use of this table draws from the
            // last pool given.
            Pin(table, new { poolData = new GachaData.HeroTypePoolData(pool) });
            return Draws(4000, () =>
            {
                Gacha.SelectHero_Func(out var type, GachaType.HeroStone, grade, table, pick);
                return type;
            });
        }

        HeroType[] mixed = [HeroType.Red, HeroType.Kiba, HeroType.Horus], unknown = mixed[1..];
        // At Rare, a pool holding an owned hero yields just that one, here Red. The next line
        // shows that a pool of strangers is used whole, and the one after it that Epic ignores
        // ownership.
        Assert.Equal([HeroType.Red], Heroes(HeroGrade.Rare, mixed).Distinct());
        Assert.Equal(unknown, Heroes(HeroGrade.Rare, unknown).Distinct().Order());
        Assert.Equal(mixed, Heroes(HeroGrade.Epic, mixed).Distinct().Order());

        Assert.Equal([HeroType.Red, HeroType.Nana], Draws(50, Gacha.DrawKnownHero).Distinct().Order());

        Pin((Define_PICKUPGACHA_RATE, .2f));
        // Frigg is not in the pool, so each one comes from the pickup rate: .2 of 4000 is 800, and
        // the range allows for about four standard deviations either way.
        Assert.InRange(Heroes(HeroGrade.Normal, mixed, pick: HeroType.Frigg).Count(type => type == HeroType.Frigg), 700, 900);

        var ticket = Table(Gacha_Gacha_NewHero_Legend);
        // The player starts with two hero types, so this many tickets exhaust the rest. The draw
        // itself grants nothing: without AddHero_Func the same type could come up again.
        foreach (int _ in Enumerable.Range(0, DataBase_Manager.Hero.AllHeroTypeArr.Length - 2))
        {
            Assert.True(Gacha.TryGetGachaResult_NewHeroType_Func(ticket, out var hero));
            Assert.Equal((HeroGrade.Legend, false), (hero.heroGrade, User.hero.IsHeroHave_Func(hero.heroType)));
            User.hero.AddHero_Func(hero);
        }

        Assert.False(Gacha.TryGetGachaResult_NewHeroType_Func(ticket, out _));

        Pin((Define_PICKUPGACHA_RATE, 1));
        Gacha.Activate_AllHero_Func(Gacha_Gacha_HeroStone_Normal, 4, HeroType.Frigg);
        // One Frigg came from the tickets. At a pickup rate of 1 the four draws add three, because
        // the fixed first draw ignores the pick.
        Assert.Equal(1 + 3, User.hero.GetUserHeroData_Func(HeroType.Frigg).Count);
    });

    [Fact]
    public void AStoneBreaksOpenUpToItsBestHeroAndANewcomerIsWelcomedOnce() => GameDriver.Play(game =>
    {
        var poolData = new GachaData.HeroTypePoolData([HeroType.Frigg]);
        Pin(Table(Gacha_Gacha_HeroStone_Normal), new { normalPer = 9, rarePer = 0, epicPer = 1, legendPer = 0, totalPer = 10, poolData });
        // At one Epic in ten, 30 draws would hold none about 4 times in 100, so the seed makes the
        // batch repeatable.
        Rng.Seed(1);
        Gacha.Activate_HeroStone_Func(Gacha_Gacha_HeroStone_Normal, 30, HeroGrade.Normal);
        var drawn = User.hero.GetUserHeroData_Func(HeroType.Frigg);
        Assert.Equal((30, HeroGrade.Normal, HeroGrade.Epic), (drawn.Count, drawn[0].heroGrade, drawn.Max(hero => hero.heroGrade)));

        var stone = UI_StoneUse_Manager.Instance;
        // More touches than the stone needs: the surplus must not carry the revealed grade past
        // the best hero drawn.
        for (int touch = 0; touch < 100; touch++) stone.CallBtn_Touch_Func();
        Assert.Equal(HeroGrade.Epic, stone.RevealedGrade);

        game.Until($"NewHero/{Lcz.Text(Localize_HeroNameFrigg)}");
        game.Tap("Welcome");
        Assert.False(UI_HeroInfo_Manager.Instance.IsActive);
    });

    [Fact]
    public void WeaponsAndScrollsHaveTheirTablesGradeAndAnyOfItsJobs() => GameDriver.Play(game =>
    {
        Assert.Equal(EquipmentType.Weapon_Tank_4, Gacha.GetGachaItemResult_Equip_Func(Table(Gacha_Gacha_Weapon_Tank_Legend)));
        var scrolls = Draws(100, () => Gacha.GetGachaItemResult_Func(Table(Gacha_Gacha_Scroll_ALL_Rare)));
        Assert.Equal(
            "ScrollWeaponMeleeRare ScrollWeaponSupportRare ScrollWeaponRangedRare ScrollWeaponTankRare",
            string.Join(' ', scrolls.Distinct().Order()));
        Assert.Equal(scrolls.Distinct().Order(), Draws(100, () => Gacha.DrawItem(ItemType.GachaScrollWeaponRare)).Distinct().Order());
        var icon = Gacha.GetGachaResult_ItemElem_Func(Table(Gacha_Gacha_Scroll_ALL_Rare), UI_Lobby_Manager.Instance.Node, 3);
        var shown = Assert.IsType<UI_ItemElem_Common_Script>(icon).GetBaseItemData;
        // The icon shows a drawn scroll and its quantity, but drawing it puts nothing in the
        // inventory.
        Assert.True(scrolls.Contains(shown.itemType) && shown.quantity == 3 && Held(shown.itemType) == 0);

        Pin((Define_EQUIP_OPTION_RANDOMVALUE_MIN, 2), (Define_EQUIP_OPTION_RANDOMVALUE_MAX, 3));
        // Pin finds fields by property name, so this variable has to be called the same as the
        // row's field.
        OptionCategory[] optionCategoryArr = [OptionCategory.Conditional, OptionCategory.Common];
        Pin(Tables.equipment.GetEquipData_Func(EquipmentType.Weapon_Ranged_3), new { optionCategoryArr });
        Gacha.Activate_Equip_Func(Gacha_Gacha_Weapon_Ranged_Epic, 10);

        Assert.Equal(10, game.Record.equipmentData.userEquipDataList.Count);
        foreach (var weapon in game.Record.equipmentData.userEquipDataList)
        {
            Assert.Equal((EquipmentType.Weapon_Ranged_3, 1), (weapon.equipType, weapon.equipLv));
            var options = weapon.optionDataArr.Select(option => Tables.equipment.GetOptionData_Func(option.optionKey)!);
            Assert.Equal(optionCategoryArr, options.Select(option => option.optionCategory));
        }

        Gacha.Activate_Equip_Func(Gacha_Gacha_Weapon_Tank_Legend, 1, GachaType.GachaItem);
        Assert.Equal(EquipmentType.Weapon_Tank_4, User.equipment.GetUserEquipData_Func()[0].equipType);
        // The count stays at the ten shop draws, as a weapon drawn with the GachaItem source is
        // not added to it.
        Assert.Equal(10, User.shop.GetGachaCount_Func(GachaType.ShopGachaCommonEquip));

        var bonuses = Draws(1000, () => UserData_Equipment.GenerateOptionData_Func(OptionCategory.Common).bonusValue);
        Assert.Equal((2, 3), (MathF.Round(bonuses.Min(), 1), MathF.Round(bonuses.Max(), 1)));
    });

    private static GachaData Table(string key) => Tables.gacha.GetGachaData_Func(key);

    /// <summary>
    /// The spread runs the draws at once and keeps their results. A lazy sequence would draw again,
    /// and change the game again, whenever it was enumerated.
    /// </summary>
    private static List<T> Draws<T>(int count, Func<T> draw) => [.. Enumerable.Range(0, count).Select(_ => draw())];
}
