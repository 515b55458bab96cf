/*
 * Follows the items from the places that give them. Check subtracts from all ItemType values what
 * Sources lists, widened by WithContents to what an item can turn into, and reports the rest. The
 * two advertisement checks then go through stages, world bosses, tower floors and vault floors,
 * and require there the items that the victory advertisement multiplies. They report through
 * RequirePaid. WithContents serves both halves, so a change to it alters which items have a source
 * and which vault floors pass.
 */
namespace Driftward.Dev;

/// <summary>Every item can be had somewhere, and every place pays what its victory advertisement may choose to multiply.</summary>
public sealed class RewardRules : ContentRules
{
    /// <summary>The idle chest pays these, or they refill by themselves.</summary>
    private static readonly ItemType[] ComeWithTime =
    [
        ItemType.Gold, ItemType.Meat, ItemType.Star, ItemType.Exp,
        ItemType.KeyFireTower, ItemType.KeyIceTower, ItemType.KeyGrassTower, ItemType.KeyEquipDungeon,
    ];

    private static EquipDungeonData[] VaultFloors => GameData.Rows(DungeonEquipRow.Schema, Data.stage.GetEquipDungeonData_Func);

    public override void Check()
    {
        foreach (var item in Every.Value<ItemType>().Except(Sources().SelectMany(WithContents)))
            Require(false, FileOf(ItemRow.Schema), item, "has no source");

        CheckStageAdvertisements();
        CheckDungeonAdvertisements();
    }

    /// <summary>
    /// Floor IDs run from 0 to one below the number of floors, separately for each tower.
    /// </summary>
    private static IEnumerable<InfiniteTowerData> TowerFloors(ElementalType tower) =>
        Enumerable.Range(0, Data.stage.GetTowerFloorNum_Func(tower)).Select(floorID => Data.stage.GetTowerData_Func(tower, floorID));

    /// <summary>
    /// A new way of earning items has to be added here, or items that come from it alone are
    /// reported as having no source. Tower floors count with their one-time rewards, as a single
    /// payment is enough to be a source.
    /// </summary>
    private static IEnumerable<ItemType> Sources() =>
    [
        .. ComeWithTime,
        .. GameData.Rows(GoodsRow.Schema, Data.goods.GetGoodsData_Func)
            .SelectMany(goods => goods.rewardDataArr.OfType<GoodsData.RewardData_Item>(), (_, reward) => reward.itemType),
        .. GameData.Rows(PassRow.Schema, key => new PassData(key))
            .SelectMany(level => new[] { level.freeRewardType, level.passRewardType }),
        .. GameData.Rows(QuestRewardRow.Schema, key => new QuestRewardData(key))
            .SelectMany(box => box.rewardDataArr, (_, reward) => reward.itemType),
        .. Every.Value<ElementalType>().SelectMany(TowerFloors)
            .SelectMany(floor => floor.rewardDataArr.Concat(floor.rewardDataArr_Once), (_, reward) => reward.itemType),
        .. VaultFloors.SelectMany(floor => floor.rewardDataTotalArr, (_, reward) => reward.itemType),
    ];

    /// <summary>An item, and the other items that it can turn out to be.</summary>
    private static IEnumerable<ItemType> WithContents(ItemType item)
    {
        // A hero item also stands for UnknownHero, which gets its source this way.
        if (Data.item.GetItemData_Func(item).itemCategory == ItemCategory.Hero) return [item, ItemType.UnknownHero];

        // An item with a scroll draw over hero jobs yields itself and one scroll per job, at the
        // grade that a roll of 0 gives. Other items, including those that have no draw, yield just
        // themselves.
        return Data.gacha.GetGachaDataKey_Func(item) is { } key
            && new GachaData(key) is { poolCategory: GachaData.PoolCategory.Scroll, poolData: GachaData.HeroJobPoolData jobs } draw
            ? [item, .. jobs.poolArr.Select(job => EnumChange.GetScrollType_Func(job, draw.GetGachaGrade_Func(roll: 0)))]
            : [item];
    }

    private void CheckStageAdvertisements()
    {
        foreach (var stage in GameData.Rows(StageRow.Schema, Data.stage.GetStageData_Func))
            RequirePaid(stage is { goldPerMin: > 0, meatPerMin: > 0 }, stage, "Gold or Meat");
        // The last world is left out, in line with ShopRules, which counts it as one that is not
        // left. The boss is the last stage, at StageNum - 1.
        foreach (var boss in Data.world.GetWorldDataArr_Func()[..^1].Select(world => world.GetStageData_Func(world.StageNum - 1)))
            RequirePaid(boss.gemReward > 0, boss, ItemType.Diamond);
    }

    private void CheckDungeonAdvertisements()
    {
        foreach (var tower in Every.Value<ElementalType>())
        {
            // The items are asked of the victory screen itself, so this check follows whatever it
            // multiplies.
            var (currency, stone) = UI_Result_Victory_Script.GetTowerAdItems_Func(tower);
            foreach (var item in new[] { currency, stone })
            {
                // Finds the first floor that does not pay the item, so a tower gives at most one
                // report per item. One-time rewards do not count here, unlike in Sources, because
                // the advertisement can be offered on a later win as well.
                var lacking = TowerFloors(tower)
                    .FirstOrDefault(floor => !floor.rewardDataArr.Any(reward => reward.itemType == item && reward.quantity > 0));
                RequirePaid(lacking is null, lacking!, item);
            }
        }

        foreach (var floor in VaultFloors)
        {
            // Contents are included, so a floor that pays a box of scrolls passes the scroll test
            // without naming a scroll.
            var paid = floor.rewardDataArr.SelectMany(reward => WithContents(reward.itemType)).ToList();
            RequirePaid(paid.Contains(ItemType.KeyEquipBox), floor, ItemType.KeyEquipBox);
            RequirePaid(paid.Intersect(Data.item.GetItemTypeList_Func(ItemCategory.Scroll) ?? []).Any(), floor, "a scroll");
        }
    }

    /// <summary>
    /// The place is passed on just when the test fails. Callers may therefore hand in null for a
    /// place that was not found, as the tower check does when no floor is lacking.
    /// </summary>
    private void RequirePaid(bool isPaid, DataRow place, object item)
    {
        if (!isPaid) Require(false, place, $"its advertisement multiplies {item}, which it does not always pay");
    }
}
