using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;
using LvCostData = Driftward.Game.DataBase_Manager.Hero.LvCostData;

namespace Driftward.Tests;

/// <summary>A small crew for the tests of the hero and equipment screens.</summary>
internal static class Crew
{
    /// <summary>Heroes and weapons get their keys from 1 in the order in which they are added.</summary>
    public const int First = 1, Second = 2, Third = 3;

    public const int Plenty = 5_000_000;

    /// <summary>A rich player with every menu open and only these heroes, of whom the first is deployed.</summary>
    public static GameSetup Of(HeroType type, HeroGrade grade, int level, Action<UserData>? more = null) => new()
    {
        Record = record =>
        {
            (record.userAdventureData.currentWorldID, record.userHeroCnt) = (6, 0);
            record.SetParty(grade, level, type);
            foreach (var item in (ItemType[])[ItemType.Gold, ItemType.Meat, ItemType.Star, ItemType.Diamond]) record.SetItem(item, Plenty);
            more?.Invoke(record);
        },
    };

    /// <summary>Gives Red 40 HP, 8 damage and 16 defence, and 10, 4 and 2 more a level. The grade multiplies the first two.</summary>
    public static void PinRed(HeroGrade grade, float factor)
    {
        Pin((Define_HERO_HP_INCREASERATE, .25f), (Define_HERO_ATK_INCREASERATE, .5f), (Define_HERO_ARMOR_INCREASERATE, .125f));
        Pin((Define_HERO_HP_POW, 1), (Define_HERO_ATK_POW, 1));
        Pin(Tables.hero.GetHeroData_Func(HeroType.Red), new { healthPoint = 40, attackDamage = 8, defencePoint = 16 });
        Pin(Tables.hero.GetHeroGradeData_Func(grade), new { GradeRate = factor });
        for (int level = 1; level <= 30; level++) Pin(Tables.skill.GetSkillUnlockData_Func(level), new { starBonusRate = 1 });
    }

    /// <summary>HP, damage and defence, each with its gain.</summary>
    public static string Read(this UI_StatGainInfo info) => string.Join(
        ' ', new[] { info.hpTmp, info.plusHpTmp, info.dmgTmp, info.plusDmgTmp, info.defTmp, info.plusDefTmp }.Select(label => label.Text));

    public static UserData_Hero Hero(this UserData record, int key) => record.haveHeroDataList.Single(hero => hero.userHeroKey == key);

    /// <summary>How much more than <see cref="Plenty"/> the record holds.</summary>
    public static LvCostData Surplus(this UserData record) =>
        new(record.Quantity(ItemType.Gold) - Plenty, record.Quantity(ItemType.Meat) - Plenty, record.Quantity(ItemType.Star) - Plenty);

    /// <summary>What it costs to raise a hero from level 1 to each of these.</summary>
    public static LvCostData CostOfReaching(params int[] levels)
    {
        var rows = levels.SelectMany(level => Enumerable.Range(1, level - 1)).Select(Tables.hero.GetLvUpCostData_Func)
            .ToList();
        return new(rows.Sum(row => row.Gold), rows.Sum(row => row.Meat), rows.Sum(row => row.Star));
    }
}
