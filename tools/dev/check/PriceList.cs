using static Driftward.Game.GameDataKeys;

namespace Driftward.Dev;

/// <summary>What things cost in the shop, in diamonds and at its best price. What it has no price for counts as nothing.</summary>
public static class PriceList
{
    /// <summary>The heaps of diamonds that are sold for money, the cheapest first.</summary>
    public static GoodsData[] Heaps =>
        [.. new[] { Goods_Goods_Shop_Dia2, Goods_Goods_Shop_Dia3, Goods_Goods_Shop_Dia4, Goods_Goods_Shop_Dia5, Goods_Goods_Shop_Dia6 }
            .Select(Data.goods.GetGoodsData_Func)];

    private static DataBase_Manager Data => DataBase_Manager.Instance;

    /// <summary>How many times the items are worth the diamonds that the same money buys.</summary>
    public static double Multiple(IEnumerable<(ItemType Item, float Quantity)> items, float dollars)
    {
        var heap = Heaps.LastOrDefault(heap => heap.price <= dollars) ?? Heaps[0];
        return items.Sum(each => Of(each.Item) * each.Quantity) / (dollars * heap.rewardDataArr[0].rewardValue / heap.price);
    }

    /// <summary>The hero that a stone or a ticket is sure to bring. A ticket brings an Epic one once every hero has been met.</summary>
    public static HeroGrade SureGrade(ItemData item) => item.itemCategory switch
    {
        ItemCategory.Stone => DrawOf(item).GetGachaGrade_Func(roll: 0),
        ItemCategory.Hero or ItemCategory.Common => HeroGrade.Epic,
        ItemCategory.Wealth or ItemCategory.Box or ItemCategory.Key or ItemCategory.Scroll => HeroGrade.None,
        ItemCategory.Equipment or ItemCategory.Gacha or ItemCategory.None => HeroGrade.None,
    };

    private static double Of(ItemType type)
    {
        var item = Data.item.GetItemData_Func(type);
        return item.itemCategory switch
        {
            ItemCategory.Wealth => type == ItemType.Diamond ? 1 : 0,
            ItemCategory.Box => OfHours(HoursOf(type)),
            ItemCategory.Stone => OfNormalHero() * NormalsIn(DrawOf(item)) / item.requireQuantity,
            ItemCategory.Hero or ItemCategory.Common => OfNormalHero() * NormalsIn(SureGrade(item)),
            ItemCategory.Key or ItemCategory.Scroll or ItemCategory.Equipment or ItemCategory.Gacha or ItemCategory.None => 0,
        };
    }

    /// <summary>Any time box costs what as many hours of the daily supplies do.</summary>
    private static double OfHours(int hours) => GameData.Rows(GoodsRow.Schema, Data.goods.GetGoodsData_Func).Min(goods =>
        goods is { currencyType: CurrencyType.Diamond, rewardDataArr: [GoodsData.RewardData_Item box] }
        && Data.item.GetItemData_Func(box.itemType).itemCategory == ItemCategory.Box
            ? Math.Ceiling(hours / (HoursOf(box.itemType) * box.rewardValue)) * goods.price
            : double.MaxValue);

    /// <summary>A hero costs what the Normal heroes do that evolve into it, in the tenfold draw with its guaranteed Epics.</summary>
    private static double OfNormalHero()
    {
        var ten = Data.goods.GetGoodsData_Func(Goods_Goods_Shop_Gacha2);
        var draw = new GachaData(Gacha_Gacha_HeroSummon_All);
        double epic = NormalsIn(HeroGrade.Epic), chance = draw.epicPer / draw.totalPer;
        double other = (NormalsIn(draw) - chance * epic) / (1 - chance);
        int guarantee = (int)Data.define.GetValue_Func(Define_DRAW_EPICCOUNT);
        double drawsToAnEpic = Enumerable.Range(0, guarantee).Sum(misses => Math.Pow(1 - chance, misses));
        return ten.price / ten.rewardDataArr[0].rewardValue / (other + (epic - other) / drawsToAnEpic);
    }

    private static double NormalsIn(GachaData draw) =>
        (draw.normalPer + draw.rarePer * NormalsIn(HeroGrade.Rare) + draw.epicPer * NormalsIn(HeroGrade.Epic)
            + draw.legendPer * NormalsIn(HeroGrade.Legend) + draw.mythPer * NormalsIn(HeroGrade.Myth)) / draw.totalPer;

    private static int NormalsIn(HeroGrade grade)
    {
        if (grade == HeroGrade.Normal) return 1;

        var below = Data.hero.GetHeroGradeData_Func(Every.Value<HeroGrade>().Last(other => other < grade));
        return NormalsIn(below.heroGrade) + (below.ingredientCount - 1) * NormalsIn(below.ingredientGrade);
    }

    private static GachaData DrawOf(ItemData stone) => new(stone.consumableKey);

    private static int HoursOf(ItemType box) => EnumChange.GetTimeBoxTimer_Func(box, EnumChange.TimeBoxTimerType.Hour);
}
